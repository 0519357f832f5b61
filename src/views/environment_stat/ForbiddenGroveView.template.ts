/*
 * Renders the grove's scene, a notice with the time left, and a card of items. `isOpen` switches
 * the scene, the notice and its class together.
 */
import { html, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import place from "#scenes/forbidden_grove";
import { drawing } from "#ui/art";
import { itemCard } from "#ui/placePieces";
import { sceneFrame } from "#ui/scene";
import "./ForbiddenGroveView.css";

interface Grove {
  isOpen: boolean;
  /**
   * A live element, not text: the view's countdown owns it and keeps it up to date, and the
   * template merely places it in the heading.
   */
  countdown: HTMLElement;
  items: OwnedItem[];
}

export const forbiddenGrove = ({ isOpen, countdown, items }: Grove): TemplateResult => html`
  ${sceneFrame(drawing(place({ isOpen })))}
  <section class="card notice ${isOpen ? "" : "closed"}">
    <h2>${isOpen ? "Open for:" : "Closed for:"} <b>${countdown}</b></h2>
    ${
      isOpen
        ? html`<p>Collect Runes before the Grove closes! When it does, you'll be transported to another realm.</p>`
        : html`<p><b>Realm Ripper is on the loose!</b><br>Capture one to be transported to another realm.</p>`
    }
  </section>
  ${itemCard(items)}`;
