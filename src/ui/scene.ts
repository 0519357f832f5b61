import { html, type TemplateResult } from "lit-html";
import type { Content } from "#utils/markup";
import "./scene.css";

/**
 * The frame round the picture of a place. Things can lie over the picture: something that moves, a gauge, a
 * sign.
 */
export const sceneFrame = (content: Content): TemplateResult =>
  html`<div class="scene">${content}</div>`;

/**
 * A sign in the upper right corner of a scene, for its most important number. `more`: a bar below the words.
 */
export const sceneSign = (words: Content, more?: Content): TemplateResult =>
  html`<p class="sceneSign">${words} ${more}</p>`;
