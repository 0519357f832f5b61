import { html, nothing, type TemplateResult } from "lit-html";
import type { Content } from "#utils/markup";

/**
 * A link to a page outside the game, which gets no access to the game's own. Nothing without an address.
 */
export const outsideLink = (address: string, text: Content): TemplateResult | typeof nothing =>
  address ? html`<a href=${address} target="_blank" rel="noopener">${text}</a>` : nothing;
