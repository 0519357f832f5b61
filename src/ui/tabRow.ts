import { html, type TemplateResult } from "lit-html";
import { ifDefined } from "lit-html/directives/if-defined.js";
import type { Content } from "#utils/markup";
import "./tabRow.css";

export interface TabLabel {
  name: string;
  title: Content;
  /** What a screen reader says, where the title alone says too little. */
  label?: string;
  /** The tab can be seen, but not opened. */
  isDisabled?: boolean;
}

/** A row of tabs. A tap on ".clickableTab" tells the tab's name in `dataset.tabname`. */
export const tabRow = (
  tabs: readonly TabLabel[],
  active: string | undefined,
): TemplateResult => html`
  <nav class="tabRow" aria-label="Tabs">
    ${tabs.map(
      ({ name, title, label, isDisabled = false }) => html`
        <button type="button" class="clickableTab ${name === active ? "active" : ""}" ?disabled=${isDisabled}
          data-tabname=${name} aria-label=${ifDefined(label)} aria-pressed=${name === active}>${title}</button>`,
    )}
  </nav>`;
