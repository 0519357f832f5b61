/*
 * Draws the slides that explain the egg game, each a small field of three rows above a text and
 * buttons. The fields are written as strings, and `drawField` turns each character into a cell for
 * the `eggCell` of the real game, so the slides look like the board. The page number comes from
 * the popup's view, which uses `NUM_PAGES` as its limit.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { eggCell } from "#templates/views/environment_stat/ZurEriroriView";
import { aquaButton } from "#ui/aqua_button";
import { popupTitle } from "#ui/popupTitle";
import "./ZurEriroriHelpView.css";

/**
 * The slides, each with a part of the field: "." is grass, a number a hole, "o" an egg, "f" a flag, "-" a
 * place without an egg.
 */
const PAGES = [
  {
    field: [".....", "..o..", "....."],
    text: "Hidden in this field are ten eggs. Use a shovel to test the ground and see if there's an egg hiding there!",
  },
  {
    field: [".....", "..3..", "....."],
    text: "If you miss, a hint will display the number of eggs in neighbouring tiles.",
  },
  {
    field: ["..o..", ".o3..", "...o."],
    text: "With three eggs now revealed, this clue is satisfied and none of the remaining tiles will have eggs.",
  },
  {
    field: [".fof.", ".o3f.", ".ffo."],
    text: "Flag remaining tiles once you're sure there are no eggs underneath. You can add/remove as many as you like!",
  },
  {
    field: [".---.", ".-0-.", ".---."],
    text: "Finding a tile with 0 clues indicates there are no eggs in any of the surrounding tiles. These tiles will be automatically marked for you.",
  },
];
export const NUM_PAGES = PAGES.length;

/**
 * Digits are left out on purpose: a sign not found here is taken as a hole, with the digit as its
 * clue.
 */
const SIGNS: Record<string, string> = {
  ".": "available",
  f: "flagged",
  "-": "no_egg",
  o: "complete",
};
const LOOKS = ["pink_striped", "blue_spotted", "yellow_striped"];
/**
 * Shared by all cells of the slides. The sets stay empty because no move is ever sent from here.
 */
const still = { underWay: new Set<string>(), touched: new Set<string>(), areAsleep: true };

/**
 * Numbers the cells through all rows, so the "3" in the middle of a field has the value "7". Eggs
 * take the looks in turn, and the counter rises only at an "o". The third and fourth slides have
 * their eggs at 2, 6 and 13, so these keep their looks when the page turns.
 */
function drawField(rows: string[]): TemplateResult[] {
  let eggs = 0;
  return [...rows.join("")].map((sign, value) => {
    const status = SIGNS[sign] ?? "miss";
    return eggCell(
      {
        value: String(value),
        status,
        num_clues: status === "miss" ? Number(sign) : undefined,
        shape: (status === "complete" && LOOKS[eggs++ % LOOKS.length]) || "",
      },
      "",
      still,
    );
  });
}

/**
 * A page outside the list gives an empty field. The first slide has no Back, and the last has Play
 * in place of Next.
 */
export const eggHelp = (page: number): TemplateResult => html`
  ${popupTitle("Zurerirori")}
  <div class="helpField" aria-hidden="true">${drawField(PAGES[page]?.field ?? [])}</div>
  <p>${PAGES[page]?.text}</p>
  <div class="buttons">
    ${page > 0 ? aquaButton({ text: "Back", class_name: "backButton quickTaps blue medium fluid" }) : nothing}
    ${
      page < NUM_PAGES - 1
        ? aquaButton({ text: "Next", class_name: "nextButton quickTaps gold medium fluid" })
        : aquaButton({ text: "Play", class_name: "playButton gold medium fluid" })
    }
  </div>`;
