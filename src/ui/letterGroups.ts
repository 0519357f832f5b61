import { html, nothing, type TemplateResult } from "lit-html";
import { guard } from "lit-html/directives/guard.js";
import type { Content } from "#utils/markup";
import "./letterGroups.css";

/**
 * Groups rows by their first letters. Each letter has one title, before its first row. A later row of the
 * same letter stays in its order. `version`: what the rows were made from. While it stays the same, a group
 * is drawn again only when it grows: far down a long list, what is above costs nothing.
 */
export function letterGroups<Row extends { group: string }>(
  rows: readonly Row[],
  version: unknown,
  drawRow: (row: Row, index: number) => Content,
): TemplateResult {
  const starts = new Map<string, number>();
  for (const [index, { group }] of rows.entries()) if (!starts.has(group)) starts.set(group, index);
  const ends = [...starts.values()].slice(1);
  const draw = ([title, start]: [string, number], groupIndex: number) => {
    const end = ends[groupIndex] ?? rows.length;
    return guard(
      [version, end],
      () => html`
        <section class="letterGroup" style="--rows: ${end - start}">
          ${title ? html`<h2 class="groupTitle">${title}</h2>` : nothing}
          ${rows.slice(start, end).map((row, index) => drawRow(row, start + index))}
        </section>`,
    );
  };
  return html`<div class="genericSearchList">${[...starts].map(draw)}</div>`;
}
