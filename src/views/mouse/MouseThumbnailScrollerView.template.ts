/*
 * Draws one tile per mouse and stores its position as "data-key", which the scroller reads when a
 * tile is tapped.
 */
import type { TemplateResult } from "lit-html";
import type { MouseModel } from "#models/MouseModel";
import { mouseTile } from "#ui/mouse";
import "./MouseThumbnailScrollerView.css";

export const mouseStrip = (
  mice: readonly { mouse: MouseModel; isCaught: boolean }[],
): (TemplateResult | undefined)[] =>
  mice.map(({ mouse, isCaught }, key) =>
    mouseTile(mouse, { look: isCaught ? "colour" : "grey", data: { key } }),
  );
