/*
 * Draws the camp's link to the tasks: a picture, lines of text, and marks and a progress bar where
 * the data has them.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import { drawing, type Packed, picture } from "#ui/art";
import { progressBar } from "#ui/progressBar";
import { markup } from "#utils/markup";
import "./AreaProgressView.css";

interface AreaProgress {
  /** The name of the place. */
  name?: string;
  picture?: string;
  lines: (string | undefined)[];
  marks?: Mark[];
  progress?: [value: number | undefined, top: number | undefined];
  className?: string;
}

interface Mark {
  text: string | undefined;
  picture?: string;
  drawing?: Packed;
  className?: string;
}

export const areaProgress = (data: AreaProgress): TemplateResult => {
  // Missing and empty lines are dropped: `["A", undefined, ""]` leaves one line. The first line
  // left is also the key of the text block, so a change in it builds the block anew instead of
  // updating it in place.
  const lines = data.lines.filter(Boolean);
  return html`<a id="campHUDButton" class="card areaProgress ${data.className}" href="#/tasks">
    ${picture(data.picture, data.name)}
    ${keyed(
      lines[0],
      html`<span class="areaProgressText">
        ${lines.map(line => html`<span class="line">${markup(line)}</span> `)}
        ${data.marks ? html`<span class="marks">${data.marks.map(drawMark)}</span>` : nothing}
        ${data.progress ? bar(data.progress) : nothing}
      </span>`,
    )}
    <span class="visit">Visit</span>
  </a>`;
};

const drawMark = ({ text, picture: address, drawing: svg, className }: Mark): TemplateResult =>
  html`<span class="mark ${className}">
    ${address ? picture(address) : nothing}${svg ? drawing(svg) : nothing}
    ${markup(text)}
  </span>`;

/**
 * A value of 0 still gets a bar, but a top of 0 or an unknown number doesn't: `[0, 10]` is drawn,
 * `[5, 0]` isn't.
 */
const bar = ([value, top]: [number | undefined, number | undefined]) =>
  value != null && top ? progressBar(value, top) : nothing;
