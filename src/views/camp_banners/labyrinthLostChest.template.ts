/*
 * Renders the puzzle box's banner: one jigsaw piece for each known code, marked when the player
 * has it, then the count and a label that says what a tap leads to.
 */
import { html, type TemplateResult } from "lit-html";
import { eventBanner, wideButton } from "#templates/views/camp_banners/banner";
import { drawing } from "#ui/art";
import jigsaw from "~icons/gold/jigsaw-piece";
import maze from "~icons/iron/maze";
import chest from "~icons/things/chest-silver";
import "./labyrinthLostChest.css";

/** The pieces, two of each district: fealty, tech and scholar. */
const PIECES = ["f1", "f2", "h1", "h2", "s1", "s2"];

interface LostChest {
  /** The codes of the pieces that the player has found. */
  collected: string[];
  canOpen: boolean;
}

/**
 * The pieces keep the order of `PIECES`, whatever the order in `collected`. With `["s2", "f1"]`
 * the first and last are marked and the count reads 2/6. The count is the length of `collected`,
 * so each code should occur there once.
 */
export const labyrinthLostChestBanner = ({ collected, canOpen }: LostChest): TemplateResult =>
  eventBanner({
    className: "labyrinthLostChest",
    title: wideButton("labyrinthLostChestContainer", "Labyrinth Puzzle Box"),
    scenery: [maze, chest],
    content: html`
      <div class="row">
        <span class="pieces">
          ${PIECES.map(
            piece =>
              html`<i class="piece ${collected.includes(piece) ? "collected" : ""}">${drawing(jigsaw)}</i>`,
          )}
        </span>
        <b>${collected.length}/6</b>
        ${canOpen ? html`<span class="aquaButton gold small show">Open!</span>` : html`<span class="state">Info</span>`}
      </div>`,
  });
