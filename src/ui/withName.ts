import { html, type TemplateResult } from "lit-html";
import { markup } from "#utils/markup";
import "./withName.css";

/** A tile with its name below. Screen readers have the name from the tile. */
export const withName = (tile: TemplateResult, name: string | undefined): TemplateResult => html`
  <span class="tileWithName">${tile} <span aria-hidden="true">${markup(name)}</span></span>`;
