import { html, type TemplateResult } from "lit-html";
import "./GameView.css";

type Frame = Record<
  "header" | "title" | "gears" | "scroller" | "columns" | "navigationBar" | "tray",
  HTMLElement
>;

export const gameFrame = (frame: Frame): TemplateResult => html`
  ${frame.header} ${frame.title}
  <main class="scrollerArea">${frame.gears} ${frame.scroller} ${frame.columns}</main>
  ${frame.navigationBar} ${frame.tray}`;
