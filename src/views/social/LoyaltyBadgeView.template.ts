/*
 * Draws a round badge as inline SVG, with a toothed edge, a face and the number of years. The
 * level picks the count of teeth and adds ornaments step by step, while the years appear only in
 * the texts.
 */
import { html, nothing, svg, type TemplateResult } from "lit-html";
import { pluralize } from "#utils/StringUtil";
import "./LoyaltyBadgeView.css";

interface Badge {
  /** The badge's level in years, which makes it richer: 1, 3, 5, 10 or 15. */
  level: number;
  /**
   * The number shown and read aloud. It is passed apart from the level and has no effect on the
   * drawing.
   */
  years: number;
}

/** The number of teeth round the edge, by the badge's level. */
const TEETH: Record<number, number> = { 1: 8, 3: 12, 5: 12, 10: 16, 15: 20 };

/**
 * Gives the points of a star polygon around 50, 46, two for each tooth. With 8 teeth there are 16
 * points, which begin with "50.0 3.0 64.2 11.8".
 */
const star = (teeth: number): string =>
  Array.from({ length: 2 * teeth }, (_, index) => {
    const angle = (Math.PI * index) / teeth;
    // Even points are tips and odd ones notches.
    const radius = index % 2 ? 37 : 43;
    const [x, y] = [50 + radius * Math.sin(angle), 46 - radius * Math.cos(angle)];
    return `${x.toFixed(1)} ${y.toFixed(1)}`;
  }).join(" ");

/** A badge for a hunter's years in the kingdom. */
export const loyaltyBadge = ({ level, years }: Badge): TemplateResult => html`
  <span class="loyaltyBadge badgeLevel${level}" role="img" aria-label="${years} ${pluralize("year", years)} of hunting">
    <svg viewBox="0 0 100 112" aria-hidden="true">
      ${level >= 3 ? svg`<path class="ribbon" d="M30 70 18 108l15-7 9 9 8-26 8 26 9-9 15 7-12-38z"/>` : nothing}
      <polygon class="edge" points=${star(TEETH[level] ?? 12)}/>
      <circle class="face" cx="50" cy="46" r="30"/>
      ${level >= 5 ? svg`<path class="laurel" d="M27 58c-7-10-7-20 0-29M73 58c7-10 7-20 0-29"/>` : nothing}
      ${level >= 10 ? svg`<path class="crown" d="m34 15-5-14 12 7 9-8 9 8 12-7-5 14z"/>` : nothing}
      ${level >= 15 ? svg`<circle class="gem" cx="50" cy="79" r="5"/>` : nothing}
    </svg>
    <span class="age"><b>${years}</b> ${pluralize("year", years)}</span>
  </span>`;
