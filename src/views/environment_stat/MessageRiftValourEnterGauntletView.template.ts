/*
 * Draws the entrance of the tower: the highest floor, the augmentations as checkboxes, the price
 * of those chosen and the enter button. The caller works out the state and the costs of each
 * augmentation. `choice` turns the state into classes and ARIA values, and carries the code in
 * `data-type` for the tap handler.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { Cost } from "#models/cost";
import type { RiftValourAugmentation } from "#models/locationStats/rift_valour";
import { augmentationPicture } from "#templates/views/environment_stat/RiftValourSigns";
import { aquaButton } from "#ui/aqua_button";
import { costLine } from "#ui/cost";
import { popupTitle } from "#ui/popupTitle";
import { formatShortHand } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import "./MessageRiftValourEnterGauntletView.css";

/**
 * The raw `cost` is replaced by `costs`, a list ready to be drawn.
 */
interface Choice extends Omit<RiftValourAugmentation, "cost"> {
  code: string;
  costs: Cost[];
  /** "required": the player can't pay it on top of the other choices. */
  state: "locked" | "active" | "required" | "available";
}

interface Choices {
  highestFloor: number;
  augmentations: Choice[];
  total: Cost[];
}

/**
 * An empty total gives way to a hint about augmentations, so a choice without any cost leaves the
 * hint in place.
 */
export const enterTower = ({ highestFloor, augmentations, total }: Choices): TemplateResult => html`
  ${popupTitle("Tower Entrance")}
  <p>Highest floor: <b>${highestFloor}</b></p>
  <div class="choices boxList">${augmentations.map(choice)}</div>
  <div class="total panel">
    ${
      total.length > 0
        ? total.map(cost => costLine(cost, { format: formatShortHand }))
        : "As you reach higher floors, you'll unlock powerful augmentations that alter your journey through the tower."
    }
  </div>
  ${aquaButton({ text: "Enter Tower", class_name: "enterTowerButton gold medium fluid" })}`;

/**
 * Locked and required both look disabled, but only a locked one hides its price and shows the
 * unlock floor instead of the description. For the other states `nothing` removes `aria-disabled`
 * altogether.
 */
const choice = ({
  code,
  name,
  description,
  unlock_floor,
  costs,
  state,
}: Choice): TemplateResult => html`
  <button type="button" role="checkbox" aria-checked=${state === "active"} data-type=${code}
    class="augmentation ${state} ${state === "locked" || state === "required" ? "disabled" : ""}"
    aria-disabled=${state === "locked" || state === "required" || nothing}>
    ${augmentationPicture(code)}
    <span class="about">
      <b>${markup(name)}</b>
      <span>${state === "locked" ? `Unlock at Floor ${unlock_floor}` : markup(description)}</span>
      ${state === "locked" ? nothing : costs.map(cost => costLine(cost, { format: formatShortHand }))}
    </span>
  </button>`;
