/*
 * Draws the labyrinth: the rooms, the lantern, the compass of clues and the items. The player is
 * either at doors or in a hallway, and `isAtDoors` makes that distinction for the scene, the signs
 * and the status text. At doors, the room with the doors stands before the hallway from which the
 * player came; otherwise the hallway stands alone. `stepsOf` turns the recorded results of hunts
 * into steps, and `clueBar` scales each kind of clue against the others. The texts at the end say
 * where to look for certain items.
 */
import { html, nothing, svg, type TemplateResult } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import type { LabyrinthDoor, LabyrinthLocationStats } from "#models/locationStats/labyrinth";
import type { OwnedItem } from "#models/ownedItem";
import maze from "#scenes/labyrinth";
import mazeDoor from "#scenes/labyrinth_door";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { itemCell, itemCells } from "#ui/itemCell";
import { helpLink } from "#ui/placePieces";
import { sceneFrame, sceneSign } from "#ui/scene";
import { clamp, formatShortHand, safeMathOperation } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";
import paw from "~icons/game-icons/paw-print";
import "./LabyrinthView.css";

interface Labyrinth {
  stats: LabyrinthLocationStats;
  /**
   * `fuel` is the number shown on the lantern's cell; `quantity` merely tells whether the player
   * owns a lantern.
   */
  lantern: OwnedItem & { fuel: number };
  /** Items that can be used here. */
  tools: readonly OwnedItem[];
  /** Items that can be found here. */
  finds: readonly OwnedItem[];
  advice: Content;
}

/**
 * `position` has two forms: a word at doors, and the number of the step within a hallway. Code
 * that calculates with it has to ask here first.
 */
export const isAtDoors = ({ position }: Pick<LabyrinthLocationStats, "position">): boolean =>
  position === "intersection" || position === "exit";

export function labyrinth(data: Labyrinth): TemplateResult {
  const { stats, lantern, tools, finds } = data;
  const { position, tiles_length: length } = stats;
  // An intersection without a hallway behind it is the start. There the title differs and the
  // button for returning is left out.
  const isEntrance = position === "intersection" && length === 0;
  const huntsLeft = isAtDoors(stats) ? "" : wayLeft(stats);
  // Gives the class and the label of the lantern. A burning one is "Lit", an owned one "Out";
  // without a lantern the list has one entry, so `news` is undefined.
  const [state, news] = stats.lantern_active
    ? ["lit", "Lit"]
    : lantern.quantity > 0
      ? ["", "Out"]
      : ["disabled"];
  return html`
    ${sceneFrame([
      // New rooms are drawn anew, so that they show their doors: the old element would stay scrolled to the
      // hallway.
      keyed(
        isAtDoors(stats),
        html`
          <div class="rooms ${isEntrance ? "arriving" : ""}">
            ${isAtDoors(stats) ? doorRoom(stats) : nothing} ${hallway(stats)}
          </div>`,
      ),
      helpLink,
      huntsLeft ? sceneSign(huntsLeft) : nothing,
    ])}
    ${data.advice}
    <section class="card controls">
      ${itemCell(
        { name: "Lantern", thumbnail: lantern.thumbnail, quantity: lantern.fuel },
        {
          class_name: `itemContainer lantern ${state}`,
          data: { itemtype: lantern.type },
          text: news,
          format: formatShortHand,
        },
      )}
      <div class="status">
        <h2>${titleOf(stats, isEntrance)}</h2>
        ${isAtDoors(stats) ? html`<p class="pulse">${doorNews(stats)}</p>` : nothing}
      </div>
    </section>
    ${compass(stats)}
    <section class="card">
      ${itemCells(tools.map(container))} ${itemCells(finds.map(container))}
    </section>
    ${
      isEntrance
        ? nothing
        : aquaButton({ text: "Return to Entrance", class_name: "small red fluid retreatButton" })
    }`;
}

const container = (item: OwnedItem): TemplateResult =>
  itemCell(item, {
    class_name: "itemContainer",
    data: { itemtype: item.type },
    format: formatShortHand,
  });

function titleOf({ position, hallway_name }: LabyrinthLocationStats, isEntrance: boolean): Content {
  // Has to be tested first, because the entrance is also an "intersection".
  if (isEntrance) return "Entrance to the Labyrinth";
  if (position === "intersection") return "Intersection";
  return position === "exit" ? "Labyrinth Exit" : markup(`${hallway_name} Hallway`);
}

const doorNews = ({ position }: LabyrinthLocationStats): string =>
  position === "exit" ? "You've found an exit chamber!" : "Tap one of the doors above!";

function wayLeft({ position, tiles_length }: LabyrinthLocationStats): string {
  // Steps count from 0, so in a hallway of 10 tiles the position 4 leaves 6 hunts. At 0 or below
  // the text is empty, and the scene gets no sign.
  const left = tiles_length - Number(position);
  return left > 0 ? `${left} ${pluralize("hunt", left)} left` : "";
}

function doorRoom(stats: LabyrinthLocationStats): TemplateResult {
  // The doors may be missing from the record. The room still draws its fixed number, 5 at an exit
  // and 3 at a crossing, and `doorOf` receives undefined for the gaps.
  const { position, doors = [], lantern_active: lantern } = stats;
  const isExit = position === "exit";
  return html`
    <section class="room doors ${isExit ? "exitMode" : ""} ${lantern ? "" : "dark"}">
      ${drawing(maze({ room: isExit ? "exit" : "crossing", lantern }))}
      ${isExit ? nothing : crossing(doors)}
      ${stats.tiles_length ? lookButton("Look back into the hallway") : nothing}
      ${Array.from({ length: isExit ? 5 : 3 }, (_, index) => doorOf(doors[index], index, isExit))}
    </section>`;
}

/**
 * `index` is the door's identity: it sets the place in the row and goes out as `data-doorid`, so
 * the doors must stay in the record's order.
 */
function doorOf(door: LabyrinthDoor | undefined, index: number, isExit: boolean): TemplateResult {
  // A missing door is treated like one with the code "b", which reads "Broken" at a crossing and
  // "Locked" at an exit.
  const { code = "b", key, name, length = 0 } = door ?? {};
  const isBroken = code === "b";
  // Only exit doors can be locked; a missing `key` at a crossing has no effect.
  const isLocked = isExit && !key;
  return html`
    <button type="button" class="door code-${code} ${isBroken ? "" : "inviting"} ${isLocked ? "locked" : ""}" style="--index: ${index}" data-doorid=${index}>
      ${drawing(mazeDoor(door ?? { code: "b" }))}
      <span class="plate">
        ${isBroken ? (isExit ? "Locked" : "Broken") : markup(name)}
        ${isExit || isBroken ? nothing : html`<i class="length-${length}" title="${length} hunts"></i>`}
      </span>
    </button>`;
}

/** A door's picture, for a box. */
export const doorPicture = (door: LabyrinthDoor): TemplateResult =>
  html`<span class="mazeDoorPicture">${drawing(mazeDoor(door))}</span>`;

/**
 * Used in both directions, into the hallway and back to the doors. The button has no text, so the
 * label is what a screen reader has to tell them apart.
 */
const lookButton = (label: string): TemplateResult =>
  html`<button type="button" class="lookButton" aria-label=${label}></button>`;

/** A plan of the crossing, with the hallways behind the three doors. */
const crossing = (doors: readonly LabyrinthDoor[]): TemplateResult => html`
  <svg class="crossing" viewBox="0 0 60 60" aria-hidden="true">
    <path d="M22 4h16v18h18v16H38v18H22V38H4V22h18z"></path>
    ${["M22 2h16v6H22z", "M52 22h6v16h-6z", "M22 52h16v6H22z"].map(
      (d, index) => svg`<path class="mark code-${doors[index]?.code ?? "b"}" d=${d}></path>`,
    )}
    <circle cx="30" cy="30" r="4"></circle>
  </svg>`;

/** The hallway where the player is, or from which they came. */
function hallway(stats: LabyrinthLocationStats): TemplateResult {
  // Without a `hallway_code` there is no door to draw at the far end, and the hallway stands
  // without one.
  const { hallway_code: code, hallway_tier: tier, tiles_length } = stats;
  return html`
    <section class="room hallway">
      ${drawing(maze({ room: "hallway", lantern: stats.lantern_active }))}
      ${code ? html`<span class="farDoor">${drawing(mazeDoor({ code, tier }))}</span>` : nothing}
      ${isAtDoors(stats) ? lookButton("Back to the doors") : nothing}
      <div class="steps length${tiles_length}">${stepsOf(stats)}</div>
    </section>`;
}

/**
 * The keys double as class names of the steps, and `step` accepts no other kind.
 */
const NEWS = {
  active: "You are here.",
  red: "You picked up a dead end clue here.",
  green: "You picked up some clues here!",
  grey: "Nothing interesting happened here.",
};

/** The steps of a hallway, one for each hunt, with their loot. */
function stepsOf({ position, tiles_length, tiles }: LabyrinthLocationStats) {
  // Turns the record around, from result → steps to step → result. For example, { "2": [0, 3],
  // "-1": [1] } becomes 0 → 2, 3 → 2 and 1 → -1. `Number` is needed because object keys are
  // strings.
  const results = new Map<number, number>();
  for (const [code, steps] of Object.entries(tiles))
    for (const step of steps) results.set(step, Number(code));
  // At doors `position` is a word; -1 then matches no index, so no step is marked as the player's.
  const current = typeof position === "number" ? position : -1;
  // One more than the last step with a result: in the example above, 3 gives 4. The -1 covers a
  // hallway without results, where the maximum of nothing would be -Infinity; `walked` is then 0.
  const walked = Math.max(-1, ...results.keys()) + 1;
  return Array.from({ length: tiles_length }, (_, index) => {
    // A step before `walked` that has no entry counts as 0 and is drawn grey, like step 2 in the
    // example.
    const result = results.get(index) ?? 0;
    // Comes before the test for steps ahead, since the player's own step may have no result yet
    // and would otherwise be drawn as one still to come.
    if (index === current) return step("active", drawing(paw));
    if (index >= walked) return html`<i class="ahead"></i>`;
    // The sign shows the full number, while the style value stops at 8: a result of 12 reads "12"
    // with `--clues` at 8.
    if (result > 0) return step("green", result, Math.min(result, 8));
    if (result === 0) return step("grey", "");
    // What remains is negative: -1 is a dead end clue, and any other value becomes a plain mark
    // that is no button and has no news.
    return result === -1 ? step("red", "\u2715") : html`<i class="yellow">!</i>`;
  });
}

/**
 * The news goes out twice, as data for a tap and as the label for screen readers, because the sign
 * alone is a number, a symbol or empty.
 */
const step = (kind: keyof typeof NEWS, sign: Content, clues = 0): TemplateResult => html`
  <button type="button" class="step ${kind} ${kind === "active" ? "inviting" : ""}" style="--clues: ${clues}" data-news=${NEWS[kind]}
    aria-label=${NEWS[kind]}>${sign}</button>`;

/**
 * The keys are the kinds of clues as the record names them; they also form the class of each row
 * in the compass.
 */
const NAMES: Record<string, string> = {
  e: "Entrance",
  f: "Farming",
  h: "Technology",
  s: "Scholar",
  y: "Fealty",
  t: "Treasury",
  m: "Dead End",
};
/** Lines that a clue's sign leaves out, by the clue's kind. */
const UNMARKED: Record<string, readonly number[]> = { m: [0, 1, 2], t: [2], f: [0, 2] };

function compass(stats: LabyrinthLocationStats): TemplateResult {
  // The total comes from the record and is not added up here; `clueBar` uses the same number for
  // its shares.
  const { clues, total_clue_count: total } = stats;
  // The kinds of clues by their number. Of two that are equal, the later one stands first.
  const sorted = Object.entries(clues)
    .reverse()
    .sort(([, one], [, other]) => other - one);
  return html`
    <section class="card compass">
      ${sorted.map(([kind, count]) => clueBar(kind, count, stats))}
      <div class="clueRow total">
        ${aquaButton({
          text: "Compass",
          class_name: "tipButton small blue",
          data: { tiptype: "compass" },
        })}
        <b>Total</b>
        <b>${total}</b>
      </div>
    </section>`;
}

/**
 * The bar of one kind of clue. The other kinds take their part of the compass, and the rest can be filled.
 */
function clueBar(kind: string, count: number, stats: LabyrinthLocationStats): TemplateResult {
  const { total_clue_count: total, bar1, bar2, bar3 } = stats;
  // The divisor is at least 100, so up to that total a clue of another kind takes one percent.
  // With 20 of 50 clues, the others take 30 and 70 stays available. With 50 of 200, the others
  // take 75 and 25 stays. Rounding up favours the others: 1 of 300 leaves 0.
  const others = Math.ceil(safeMathOperation(((total - count) / Math.max(100, total)) * 100));
  const available = 100 - clamp(others, 0, 100);
  // The fill is a share of the available part, not of the whole bar, to one decimal: 20 of 70
  // gives 28.6. With 50 clues and 25 available it stops at 100. The test for 0 avoids a division
  // by zero.
  const fill = available > 0 ? Math.min(100, Math.round((count / available) * 1000) / 10) : 0;
  // Drops marks by their place in the list, so the three bars must keep their order. The kind "f"
  // keeps just `bar2`, "m" keeps none, and a kind without an entry keeps all three.
  const marks = [bar1, bar2, bar3].filter((_, index) => !UNMARKED[kind]?.includes(index));
  return html`
    <div class="clueRow cluetype${kind}">
      <span>${NAMES[kind]}</span>
      <span class="clueBar">
        <span class="available" style="width: ${available}%">
          <i class="fill" style="width: ${fill}%"></i>
          ${marks.map(mark => (mark === undefined ? nothing : html`<i class="mark" style="--at: ${mark}"></i>`))}
        </span>
      </span>
      <b>${count}</b>
    </div>`;
}

/**
 * Called while `sources` is being built, so each text is made once, when the module loads, and
 * then reused.
 */
const common = (kind: string) =>
  html`Looking for this item? Follow <b>${kind} doors</b> as far as you can go, and you just might find a few at the end of the line...`;
/**
 * For items behind exit doors; like `common`, it takes the kind by its displayed name, not by its
 * letter.
 */
const rare = (kind: string) =>
  html`Looking for this <b>hard to get</b> item? Legend has it that a <b>powerful mouse</b> lies behind a <b>special ${kind}</b> exit door. Make sure you bring <b>lots and lots</b> of clues!`;

/** Item → where it is found. */
export const sources: Record<string, TemplateResult> = {
  plate_of_fealty_crafting_item: common("Fealty"),
  tech_power_core_crafting_item: common("Technology"),
  ancient_scholar_scroll_crafting_item: common("Scholar"),
  infused_plate_crafting_item: rare("Fealty"),
  powercore_hammer_crafting_item: rare("Technology"),
  sacred_scroll_crafting_item: rare("Scholar"),
};
