/*
 * Lists auras as rows of one card, each with its picture, name, effect and expiry.
 */
import { html, type TemplateResult } from "lit-html";
import type { Aura } from "#models/getActiveAuras";
import { picture } from "#ui/art";
import { row } from "#ui/row";
import { markup } from "#utils/markup";
import "./AuraView.css";

/**
 * The order is that of the array, and an empty one leaves an empty card.
 */
export const auraList = (auras: readonly Aura[]): TemplateResult => html`
  <section class="card">
    ${auras.map(({ thumbnail, name, activeDescription, expiry }) =>
      row(picture(thumbnail, name, "gold"), markup(name), {
        text: html`<span>${markup(activeDescription)}</span> Expires on ${expiry}`,
      }),
    )}
  </section>`;
