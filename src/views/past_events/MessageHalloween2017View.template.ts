/*
 * Draws the popup that explains the ghostship event as a numbered list of steps. Each step in
 * `STEPS` has either an item's type or a fixed drawing, and that choice decides which kind of tile
 * stands beside its text.
 */
import { html, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import { drawnTile } from "#ui/art";
import { itemTile } from "#ui/item";
import { popupTitle } from "#ui/popupTitle";
import shots from "~icons/iron/cannon-shot";
import aura from "~icons/petal/aura";
import chest from "~icons/things/chest-gold";
import "./MessageHalloween2017View.css";

/** The steps: an item's type or a picture, and a text. */
const STEPS: [what: { type: string } | { drawing: string }, text: string][] = [
  [
    { type: "ghastly_galleon_cheese" },
    "Hunt in Haunted Ghostship Locations to gather Ghastly Galleon.",
  ],
  [
    { type: "ethereal_cannonball_stat_item" },
    "Halloween mice will drop Ethereal Cannonballs that can attack the Grand Ghostship!",
  ],
  [
    { type: "long_range_cannonball_stat_item" },
    "Ghostfire Cannonballs earn +1 ship part each hunt!",
  ],
  [
    { type: "spooky_supplies_stat_item" },
    "Use cannonballs to blast Spooky Ship Parts from the ghostship.",
  ],
  [{ drawing: aura }, "Earn the Spooky Aura to gain a 30% Power Bonus and extra loot."],
  [
    { drawing: shots },
    "Earn 30 Boosted Cannonball shots every new Vurazedu Day. Boosted shots add +1 supply each hunt.",
  ],
  [
    { drawing: chest },
    "Keep firing after raiding the cargo hold to earn more supplies which can be exchanged for shop rewards!",
  ],
];

/**
 * Takes a function instead of a list of items, so `STEPS` alone decides which items are looked up.
 * The test for a `type` key tells the two kinds of step apart, also for the compiler. A step with
 * a drawing doesn't call `owned` at all.
 */
export const ghostship = (owned: (type: string) => OwnedItem): TemplateResult => html`
  ${popupTitle("The Grand Ghostship Rises")}
  <ol>
    ${STEPS.map(
      ([what, text]) => html`
        <li class="panel">
          ${"type" in what ? itemTile(owned(what.type)) : drawnTile(what.drawing, "night")} <p>${text}</p>
        </li>`,
    )}
  </ol>`;
