import { html, nothing } from "lit-html";
import { aquaButton } from "#ui/aqua_button";
import type { TapTarget } from "#ui/row";
import { setData } from "#ui/setData";
import type { Content } from "#utils/markup";
import "./advice.css";

/**
 * A fault of the trap in this place. A tap mends it: `href` leads there, or the screen answers `class_name`.
 */
export interface Advice extends TapTarget {
  text: Content;
  /** The text of a button that mends it. Without one the whole card can be tapped. */
  button?: string;
}

/**
 * Shows the first fault that holds: `advice(!bait && { text: "No bait armed!", href: "#/inventory/hint/bait"
 * }, …)`.
 */
export function advice(...checks: (Advice | false | undefined)[]): Content {
  const first = checks.find(check => check !== false && check !== undefined);
  if (!first) return nothing;
  const { text, button, class_name = "", href, data } = first;
  if (button)
    return html`
      <section class="card advice">
        <p>${text}</p>
        ${aquaButton({ text: button, class_name: `gold small ${class_name}`, href, data })}
      </section>`;
  if (href !== undefined)
    return html`<a class="card advice leadsOn ${class_name}" href=${href} ${setData(data)}><span>${text}</span></a>`;
  return class_name
    ? html`<button type="button" class="card advice leadsOn ${class_name}" ${setData(data)}><span>${text}</span></button>`
    : html`<p class="card advice">${text}</p>`;
}
