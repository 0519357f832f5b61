/*
 * Gives the notice for an item whose trade is frozen, marked as a status for screen readers.
 */
import { html, type TemplateResult } from "lit-html";

export const frozenWarning = (): TemplateResult => html`
  <p class="frozenWarning" role="status"><b>This item is temporaily not tradable.</b>
    If you have any active listings for this item, you can safely cancel them.</p>`;
