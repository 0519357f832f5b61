import { html, svg, type TemplateResult } from "lit-html";
import "./PullToRefresh.css";

/** Pixels on a page that is 320 wide. All teeth have the same size, so that the gears mesh. */
const TOOTH = 1.4;

/** A gear. Its ring of teeth is a dashed line: as many dashes as gaps, and a tooth points to the right. */
const gear = (teeth: number, x: number): TemplateResult => svg`
  <g transform="translate(${x} 40)">
    <g class="gear gear${teeth}">
      <circle class="teeth" r=${teeth * TOOTH - 0.6} pathLength=${teeth * 2} />
      <circle class="rim" r=${teeth * TOOTH - 5.6} />
      <path class="spokes" d="M${7 - teeth * TOOTH} 0H${teeth * TOOTH - 7}M0 ${7 - teeth * TOOTH}V${teeth * TOOTH - 7}" />
      <circle class="hub" r=${teeth * TOOTH * 0.3} />
    </g>
  </g>`;

export const gears = html`
  <svg viewBox="0 0 320 80" aria-hidden="true">${gear(12, 104)} ${gear(16, 143.2)} ${gear(24, 199.2)}</svg>`;
