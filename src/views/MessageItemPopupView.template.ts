/*
 * Draws an item's name, picture and description above an Ok button. The large picture is
 * preferred, and the thumbnail takes its place when it is missing or empty. An undefined quantity
 * goes to the tile as it is.
 */
import { html, type TemplateResult } from "lit-html";
import { aquaButton } from "#ui/aqua_button";
import { itemTile } from "#ui/item";
import { popupTitle } from "#ui/popupTitle";
import { markup } from "#utils/markup";
import type { Shown } from "#views/MessageItemPopupView";
import "./MessageItemPopupView.css";

export const itemPopup = (
  { name, description, large, thumbnail }: Shown,
  quantity: number | undefined,
): TemplateResult => html`
  ${popupTitle(markup(name))}
  <div class="portrait">${itemTile({ name, thumbnail: large || thumbnail, quantity })}</div>
  <p class="description">${markup(description)}</p>
  ${aquaButton({ text: "Ok", class_name: "okButton gold medium fluid" })}`;
