/*
 * Draws the message about mice caught in the player's absence, first as a waiting title and then
 * with its rows and button.
 */
import { html, type TemplateResult } from "lit-html";
import { aquaButton } from "#templates/snippets/aqua_button";
import type { Content } from "#ui/markup";
import "./MessagePassiveHuntsView.css";

/** `rows`: journal entries, as soon as they are here. */
export const passiveHunts = (rows: Content[] | undefined): TemplateResult => {
  // Only undefined means waiting; an empty array goes on to the full message, with the plural
  // title.
  if (!rows) return html`<h2 class="title" id="messageBoxTitle">Reading...</h2>`;
  const mice = rows.length === 1 ? "This mouse" : "These mice";
  return html`
    <h2 class="title" id="messageBoxTitle">${mice} visited your trap while you were away!</h2>
    <div id="passiveJournalScrollerContent">${rows}</div>
    ${aquaButton({ text: "Ok", class_name: "gold medium okButton" })}`;
};
