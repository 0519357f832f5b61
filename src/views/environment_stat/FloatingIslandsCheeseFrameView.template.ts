/*
 * Draws the shelf of cheeses in frames, each with its stock and, where it applies, buttons to arm
 * and craft it. The caller decides by canArm whether cheeses can be armed; otherwise a cell only
 * shows its name.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import { nameTip, stockCell } from "#templates/views/environment_stat/FloatingIslandsSigns";
import { aquaButton } from "#ui/aqua_button";
import { plainText } from "#utils/markup";
import "./FloatingIslandsCheeseFrameView.css";

/**
 * Told by the ending of the type alone. A curd is an ingredient here, so it gets neither an arm
 * nor a craft button.
 */
const isCurd = ({ type }: OwnedItem): boolean => type.endsWith("crafting_item");

export const cheeseFrames = (
  frames: readonly (readonly OwnedItem[])[],
  canArm: boolean,
): TemplateResult => html`
  <div class="cheeseShelf card">
    ${frames.map(items => html`<div class="cheeseFrame">${items.map(item => cheese(item, canArm))}</div>`)}
    ${canArm ? html`<p class="caption">Tap a cheese to arm it.</p>` : nothing}
  </div>`;

/**
 * An unarmed cheese with a quantity of 0 is disabled, but an armed one stays enabled at 0 so that
 * it can still be disarmed.
 */
const cheese = (item: OwnedItem, canArm: boolean): TemplateResult => html`
  <div class="cheese">
    ${
      canArm && !isCurd(item)
        ? stockCell(item, {
            class_name: `armButton ${item.isArmed ? "armed active" : ""}`,
            isDisabled: !item.isArmed && item.quantity === 0,
            data: { itemid: item.id, action: item.isArmed ? "disarm" : "arm" },
            does: item.isArmed ? "Disarm" : "Arm",
            ...(item.isArmed && { mark: "done" }),
          })
        : html`<span class="named">${stockCell(item, { data: { type: item.type } })}${nameTip(item.name)}</span>`
    }
    ${
      isCurd(item)
        ? nothing
        : aquaButton({
            text: "Craft",
            class_name: "craftButton tiny fluid blue",
            data: { type: item.type },
            aria_label: plainText(item.name),
          })
    }
  </div>`;
