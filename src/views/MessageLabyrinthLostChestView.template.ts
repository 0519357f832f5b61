/*
 * Draws the puzzle box event in one of four states. The exported template puts a title and the end
 * date around the body that `STATES` picks by `event.state`, and the bodies share the box and the
 * shop row. The codes in `AREAS` tie the parts together: they are compared with the pieces that
 * the player has found, and they choose the drawing for each slot of the box.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { DonationRewardRecord } from "#models/DonationRewardModel";
import scene from "#scenes/labyrinth_lost_chest";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture, pictureOf } from "#ui/art";
import { linkRow } from "#ui/linkRow";
import { popupTitle } from "#ui/popupTitle";
import { type Content, markup } from "#utils/markup";
import "./MessageLabyrinthLostChestView.css";

interface LabyrinthLostChest {
  /**
   * The key into `STATES`. A new state needs an entry there, which the `Record` type enforces.
   */
  state: "collecting" | "ready" | "opening" | "claimed";
  /** Codes of the pieces that the player has found. Undefined: the server doesn't tell. */
  pieces: string[] | undefined;
  end: string | undefined;
  /** The time that is left of the aura. */
  time: string;
  /** The aura's picture. */
  aura: string;
  /** The trap skin that can be found. */
  skin: string | undefined;
  /**
   * The product in the shop. Without it the link is left out, but the heading above it stays.
   */
  offer: Partial<DonationRewardRecord> | undefined;
}

/** The districts, with two pieces each. */
const AREAS = [
  { name: "Fealty", pieces: ["f1", "f2"] },
  { name: "Scholar", pieces: ["s1", "s2"] },
  { name: "Tech", pieces: ["h1", "h2"] },
] as const;
/**
 * Flattened in the order of the districts: f1, f2, s1, s2, h1, h2. Its length gives the total in
 * the box's label, while the 6 in the "collecting" text is written by hand.
 */
const PIECES = AREAS.flatMap(({ pieces }) => pieces);

export const labyrinthLostChest = (event: LabyrinthLostChest): TemplateResult => html`
  ${popupTitle(event.state === "opening" ? "Opening..." : "Labyrinth Puzzle Box")}
  ${STATES[event.state](event)}
  ${event.state === "opening" ? nothing : html`<p class="caption">Event ends ${markup(event.end)}</p>`}`;

/**
 * A piece has its slot whether it is found or not, but only a found one gets a drawing. With "f1"
 * and "s2" found, the label reads "2 of 6 pieces" and four slots stay empty.
 */
const puzzleBox = (found: readonly string[], className = ""): TemplateResult => html`
  <div class="puzzleBox ${className}" role="img" aria-label="${found.length} of ${PIECES.length} pieces">
    ${drawing(scene({ part: "box" }))}
    ${PIECES.map(part => html`<i class="puzzlePiece ${found.includes(part) ? "collected" : ""}">${found.includes(part) ? drawing(scene({ part })) : nothing}</i>`)}
  </div>`;

const STATES: Record<LabyrinthLostChest["state"], (event: LabyrinthLostChest) => Content> = {
  // An unknown list of pieces draws the same empty box as an empty list. Only a known one gets the
  // list of districts below it, so nothing is said about single pieces when the server hasn't
  // told.
  collecting: ({ pieces, offer }) => html`
    <p>Find the 6 puzzle pieces!</p>
    ${puzzleBox(pieces ?? [])}
    <p>Unlock the puzzle box to get the <b>A-MAZE-ing Aura</b><br><i>(+5 luck, reduces dead ends, adds bonus loot)</i></p>
    ${pieces ? pieceList(pieces) : nothing}
    ${offerRow(offer)}`,

  // Passes all of `PIECES` and not the player's own list, because the state alone says that the
  // box is whole, even if no codes came with it.
  ready: () => html`
    <p>You've completed the puzzle box!</p>
    ${puzzleBox(PIECES, "isWhole")}
    ${aquaButton({ text: "OPEN!", class_name: "claimButton gold medium fluid inviting" })}`,

  // Has no button, so a second claim can't be tapped while the first one runs.
  opening: () => puzzleBox(PIECES, "isWhole opens"),

  claimed: ({ aura, time, skin, offer }) => html`
    <p>You have the A-MAZE-ing Aura!</p>
    <div class="aura">${picture(aura, "A", "night")}</div>
    <p>Time Remaining: <b class="auraTime" role="timer">${time}</b></p>
    <div class="panel">
      <h3>Aura Effects</h3>
      <p>+5 Luck<br>Reduces Dead Ends</p>
    </div>
    <div class="panel">
      <h3>Dovur District Leaders now drop: </h3>
      <p>New ${skin ? markup(skin) : " trap skin for the Infinite Labyrinth Trap!"}<br>Bonus Powercore Hammers, Infused Plates, and Sacred Scripts</p>
    </div>
    ${offerRow(offer)}`,
};

/**
 * The district's name in lower case is also a class of its dots ("Fealty" gives `fealty`), so a
 * new name there changes what the stylesheet must match.
 */
const pieceList = (found: readonly string[]): TemplateResult => html`
  <ul class="pieceList panel">
    ${AREAS.map(
      ({ name, pieces }) => html`
        <li>
          ${pieces.map(piece => html`<i class="pieceDot ${name.toLowerCase()} ${found.includes(piece) ? "collected" : ""}"></i>`)}
          <span>These pieces can be found in Labyrinth ${name} Hallways and Districts</span>
        </li>`,
    )}
  </ul>`;

const offerRow = (offer: LabyrinthLostChest["offer"]): TemplateResult => html`
  <h3>Limited Time Only!</h3>
  ${
    offer
      ? linkRow({
          href: `#/shops/premium/${offer.donation_reward_type_id}`,
          text: markup(offer.name),
          image: pictureOf(offer, "gold"),
        })
      : nothing
  }`;
