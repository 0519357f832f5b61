import { html, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import type { Tide } from "#models/places/balacksCove";
import { helpLink, itemCard } from "#templates/views/environment_stat/HeadsUpDisplayView";
import type { Standing } from "#ui/diorama";
import { scene, water } from "#ui/scene";
import grave from "~icons/iron/pirate-grave?raw";
import palm from "~icons/leaf/palm-tree?raw";
import wreck from "~icons/wood/ship-wreck?raw";
import "./BalacksCoveView.css";

interface Cove extends Pick<Tide, "level" | "turn"> {
  countdown: HTMLElement;
  items: OwnedItem[];
}

const TIDES = {
  low: {
    title: "Low Tide",
    depth: 0.12,
    message: "The waters are calm. It's safe to hunt here until the water levels rise.",
  },
  medium: {
    title: "Medium Tide",
    depth: 0.3,
    message:
      "Be careful! If you catch a Riptide Mouse, you will be washed out to the Jungle of Dread.",
  },
  high: {
    title: "High Tide",
    depth: 0.5,
    message:
      "Hunt at your own risk! If you catch a Riptide Mouse, you will be washed out to the Jungle of Dread!",
  },
};

const BEACH: Standing[] = [
  [palm, 88, 26, 10],
  [palm, 74, 22, 7],
  [wreck, 34, 16, 14],
  [grave, 64, 16, 4.6],
];

export function balacksCove({ level, turn, countdown, items }: Cove): TemplateResult {
  const { title, depth, message } = TIDES[level];
  return html`
    ${scene(BEACH, [water(depth), helpLink])}
    <section class="card notice tide ${level}">
      <h2>${title}</h2>
      <p><b class="countdown">${countdown}</b> until water level <b>${turn}</b></p>
      <p>${message}</p>
    </section>
    ${itemCard(items)}`;
}
