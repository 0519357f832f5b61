import { html, type TemplateResult } from "lit-html";
import { aquaButton } from "#templates/snippets/aqua_button";
import { itemTile } from "#ui/item";
import { markup } from "#ui/markup";
import "./MessageItemPopupView.css";

interface Popup {
  name: string | undefined;
  picture: string | undefined;
  description: string | undefined;
  quantity: number | string | undefined;
}

export const itemPopup = (popup: Popup): TemplateResult => html`
  <h2 class="title" id="messageBoxTitle">${markup(popup.name)}</h2>
  ${itemTile({ ...popup, thumbnail: popup.picture })}
  <p class="description">${markup(popup.description)}</p>
  ${aquaButton({ text: "Ok", class_name: "okButton gold medium fluid center" })}`;
