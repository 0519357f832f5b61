/*
 * Draws the list of hunts made in the player's absence. Undefined `rows` mean that it is still
 * loading, with no button yet. An empty array counts as loaded: it gets the plural title, an empty
 * list and the Ok button.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { aquaButton } from "#ui/aqua_button";
import { popupTitle } from "#ui/popupTitle";
import type { Content } from "#utils/markup";
import "./MessagePassiveHuntsView.css";

/** `rows`: journal entries, as soon as they are here. */
export const passiveHunts = (rows: Content[] | undefined): TemplateResult => {
  const mice = rows?.length === 1 ? "This mouse" : "These mice";
  return html`
    ${popupTitle(rows ? `${mice} visited your trap while you were away!` : "Reading...")}
    <div id="passiveJournalScrollerContent" class="boxList">${rows ?? "..."}</div>
    ${rows ? aquaButton({ text: "Ok", class_name: "gold medium okButton" }) : nothing}`;
};
