import { html, nothing, type TemplateResult } from "lit-html";
import type { Content } from "#utils/markup";

/** To a page of somebody else's, which gets no hold of the game's. Nothing without an address. */
export const outsideLink = (address: string, text: Content): TemplateResult | typeof nothing =>
  address ? html`<a href=${address} target="_blank" rel="noopener">${text}</a>` : nothing;

/** The same for a button that has something else to do, too. */
export const openOutside = (address: string): void => {
  window.open(address, "_blank", "noopener");
};
