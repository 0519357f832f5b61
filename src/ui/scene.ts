import { html, type TemplateResult } from "lit-html";
import { diorama, type Standing } from "#ui/diorama";
import type { Content } from "#ui/markup";
import "./scene.css";

/**
 * The land round the player, in the colours of his place, with things standing in it from the farthest to
 * the nearest. `more` lies over them: a gauge, a sign, a light.
 */
export const scene = (things: readonly Standing[], more?: Content): TemplateResult =>
  sceneFrame(html`
    <svg class="hills" viewBox="0 0 300 200" preserveAspectRatio="none" aria-hidden="true">
      <path class="far" d="M0 118c40-22 84-22 124-8s92 14 176-16v106H0z"/>
      <path class="near" d="M0 142c56-16 112-14 164 0s92 4 136-8v66H0z"/>
      <path class="ground" d="M0 172c70-18 152-16 300-2v30H0z"/>
    </svg>
    ${diorama(things)} ${more}`);

/** For a picture that is no landscape. */
export const sceneFrame = (content: Content): TemplateResult =>
  html`<div class="scene">${content}</div>`;

/** In the upper right corner of a scene: what one looks at first. `more`: a bar below the words. */
export const sceneSign = (words: Content, more?: Content): TemplateResult =>
  html`<p class="sceneSign">${words} ${more}</p>`;

/** Lies over what stands in a scene. `level`: how much of its height, from 0 to 1. */
export const water = (level: number): TemplateResult =>
  html`<i class="water" style="--level: ${level}"></i>`;
