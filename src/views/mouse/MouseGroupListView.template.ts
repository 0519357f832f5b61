/*
 * Draws a mouse group as a link with its banner, name and counter.
 */
import { html, type TemplateResult } from "lit-html";
import { drawing, picture } from "#ui/art";
import { markup } from "#utils/markup";
import check from "~icons/game-icons/check-mark";
import "./MouseGroupListView.css";

interface Row {
  href: string;
  name: string | undefined;
  banner: string | undefined;
  /**
   * Left out of the counter when the group is completed; then only the mark and the total remain.
   */
  shown: number;
  total: number;
  /** Every breed of the group is caught: a mark stands in place of the count. */
  isCompleted: boolean;
  /**
   * Adds the "increment" class, which MouseGroupListView requests once its delayed catch has been
   * counted.
   */
  isIncremented: boolean;
}

export const mouseGroupRow = (row: Row): TemplateResult => html`
  <a class="clickableArea card ${row.isCompleted ? "completed" : ""} ${row.isIncremented ? "increment" : ""}"
    href=${row.href}>
    ${picture(row.banner, row.name)}
    <span class="text">${markup(row.name)}</span>
    <span class="counter">
      ${row.isCompleted ? drawing(check) : html`<b class="shown">${row.shown}</b> / `}${row.total}
    </span>
  </a>`;
