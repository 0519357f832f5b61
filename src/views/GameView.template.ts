/*
 * Arranges elements that GameView owns. Gears and scroller share `main`, which GameView reaches as
 * the scroller's parent.
 */
import { html, type TemplateResult } from "lit-html";
import "./GameView.css";

type Frame = Record<
  "header" | "title" | "gears" | "scroller" | "navigationBar" | "tray",
  HTMLElement
>;

export const gameFrame = (frame: Frame): TemplateResult => html`
  ${frame.header} ${frame.title}
  <main class="scrollerArea">${frame.gears} ${frame.scroller}</main>
  ${frame.navigationBar} ${frame.tray}`;
