import { html, type TemplateResult } from "lit-html";
import type { Content } from "#ui/markup";
import "./tabRow.css";

export interface TabLabel {
  name: string;
  title: Content;
}

/** A tap on ".clickableTab" tells the tab's name in `dataset.tabname`. */
export const tabRow = (
  tabs: readonly TabLabel[],
  active: string | undefined,
): TemplateResult => html`
  <nav class="tabRow" aria-label="Tabs">
    ${tabs.map(
      ({ name, title }) => html`
        <button type="button" class="clickableTab ${name === active ? "active" : ""}"
          data-tabname=${name} aria-pressed=${name === active}>${title}</button>`,
    )}
  </nav>`;
