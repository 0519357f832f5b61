import { html, type TemplateResult } from "lit-html";
import type { Content } from "#utils/markup";
import "./scene.css";

/** The picture of a place, and what lies over it: something that moves, a gauge, a sign. */
export const sceneFrame = (content: Content): TemplateResult =>
  html`<div class="scene">${content}</div>`;

/** In the upper right corner of a scene: what one looks at first. `more`: a bar below the words. */
export const sceneSign = (words: Content, more?: Content): TemplateResult =>
  html`<p class="sceneSign">${words} ${more}</p>`;
