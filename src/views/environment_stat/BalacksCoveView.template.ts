/*
 * Draws the cove's page: the scene, a card about the present tide and the items of the place. The
 * level of the tide selects the title and the warning, and is also a class on the card.
 */
import { html, type TemplateResult } from "lit-html";
import type { look, Tide } from "#models/locationStats/balacks_cove";
import type { OwnedItem } from "#models/ownedItem";
import place from "#scenes/balacks_cove";
import { drawing } from "#ui/art";
import { helpLink, itemCard } from "#ui/placePieces";
import { sceneFrame } from "#ui/scene";
import "./BalacksCoveView.css";

interface Cove extends Pick<Tide, "level" | "turn"> {
  look: ReturnType<typeof look>;
  /**
   * A finished element that belongs to the view's countdown. The template only places it in the
   * sentence.
   */
  countdown: HTMLElement;
  items: OwnedItem[];
}

/**
 * Needs an entry for each level that a `Tide` can have, because `balacksCove` reads from it
 * without a fallback.
 */
const TIDES = {
  low: {
    title: "Low Tide",
    message: "The waters are calm. It's safe to hunt here until the water levels rise.",
  },
  medium: {
    title: "Medium Tide",
    message:
      "Be careful! If you catch a Riptide Mouse, you will be washed out to the Jungle of Dread.",
  },
  high: {
    title: "High Tide",
    message:
      "Hunt at your own risk! If you catch a Riptide Mouse, you will be washed out to the Jungle of Dread!",
  },
};

export function balacksCove({ look, level, turn, countdown, items }: Cove): TemplateResult {
  const { title, message } = TIDES[level];
  return html`
    ${sceneFrame([drawing(place(look)), helpLink])}
    <section class="card notice tide ${level}">
      <h2>${title}</h2>
      <p><b class="countdown">${countdown}</b> until water level <b>${turn}</b></p>
      <p>${message}</p>
    </section>
    ${itemCard(items)}`;
}
