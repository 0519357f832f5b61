/*
 * Puts the text of a journal page under its pictures and marks it with a class while the page is
 * turning.
 */
import { html, type TemplateResult } from "lit-html";
import { type Content, markup } from "#utils/markup";
import "./TornPageView.css";

export const tornPage = (
  pictures: Content,
  text: string | undefined,
  isTurning: boolean,
): TemplateResult =>
  html`${pictures} <p class="pageText ${isTurning ? "turning" : ""}">${markup(text)}</p>`;
