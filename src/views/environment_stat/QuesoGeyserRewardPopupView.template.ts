/*
 * Draws the popup that lists the loot of the nest: a title, the scene in its claim stage, a row
 * for each mouse, and a panel for dusted loot if there is some. The caller resolves mice and items
 * beforehand, so the template only lays them out.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { MouseModel } from "#models/MouseModel";
import type { OwnedItem } from "#models/ownedItem";
import geyser from "#scenes/queso_geyser";
import { aquaButton } from "#ui/aqua_button";
import { drawing, pictureOf } from "#ui/art";
import { itemTile } from "#ui/item";
import { popupTitle } from "#ui/popupTitle";
import { row } from "#ui/row";
import { sceneFrame } from "#ui/scene";
import { formatShortHand } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import "./QuesoGeyserRewardPopupView.css";

interface Catch {
  /**
   * Undefined when the mouse's id can't be resolved; the row is still drawn, with its count and
   * loot.
   */
  mouse: MouseModel | undefined;
  caught: number;
  items: OwnedItem[];
  /** Items that only the tonic brings. */
  tonicItems: OwnedItem[];
}

export const geyserRewards = (
  mice: readonly Catch[],
  dusted: readonly OwnedItem[],
): TemplateResult => html`
  ${popupTitle("Dragon Nest")}
  ${sceneFrame(drawing(geyser({ stage: "claim", size: 5 })))}
  ${mice.map(({ mouse, caught, items, tonicItems }) =>
    row(
      pictureOf(mouse?.attributes, "wood"),
      html`${markup(mouse?.get("name"))} <b class="caught">x${caught}</b>`,
      { below: html`<div class="loot">${tiles(items)} ${tiles(tonicItems, "wildTonic")}</div>` },
    ),
  )}
  ${
    dusted.length > 0
      ? html`<section class="panel"><h3>Dusted Loot</h3> <div class="loot">${tiles(dusted, "dusted")}</div></section>`
      : nothing
  }
  ${aquaButton({ text: "Ok", class_name: "gold medium fluid okButton" })}`;

/**
 * Serves the three kinds of loot, which differ only in the class: none for plain items, wildTonic
 * or dusted for the others. Quantities pass through formatShortHand.
 */
const tiles = (items: readonly OwnedItem[], class_name = ""): TemplateResult[] =>
  items.map(item => itemTile(item, { format: formatShortHand, class_name }));
