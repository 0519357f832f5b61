/*
 * Draws a row of boxes, one for each requested stat, with its sign, value and label. `STATS`
 * supplies the label, sign and formatter, and the order of its keys is the default order of the
 * boxes. `statBox` decides by the numeric value whether a box is paler and whether the formatter
 * is used at all.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { drawing } from "#ui/art";
import { numberFormat, toPercent } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import cheese from "~icons/game-icons/cheese-wedge";
import clover from "~icons/game-icons/clover";
import fist from "~icons/game-icons/fist";
import magnet from "~icons/game-icons/magnet";
import strongArm from "~icons/game-icons/muscle-up";
import "./statBar.css";

/** A value as the catalogue writes it: a number, a number as text, or nothing. */
type Value = number | string | null | undefined;

const percent = (fraction: Value): string => `${toPercent(Number(fraction ?? 0))}%`;

/**
 * `satisfies` checks the entries but keeps their exact keys, from which `Stat` is made; a `Record`
 * annotation would widen them to any string.
 */
export const STATS = {
  power: { label: "Power", sign: fist, format: numberFormat },
  power_bonus: { label: "Power Bonus", sign: strongArm, format: percent },
  luck: { label: "Luck", sign: clover, format: numberFormat },
  attraction_bonus: { label: "Attraction Bonus", sign: magnet, format: percent },
  cheese_effect: { label: "Cheese Effect", sign: cheese, format: value => String(value ?? "") },
} satisfies Record<string, { label: string; sign: string; format: (value: Value) => string }>;

export type Stat = keyof typeof STATS;

interface StatBar {
  /** Default: all. */
  stats?: readonly Stat[];
  isSmall?: boolean;
  title?: Content;
}

/** The strengths of a trap's part. Those that it doesn't have are paler. */
export const statBar = (
  item: { readonly [Key in Stat]?: Value },
  { stats = Object.keys(STATS) as Stat[], isSmall = false, title }: StatBar = {},
): TemplateResult => html`
  <div class="statBar ${isSmall ? "small" : ""}">
    ${title ? html`<h3>${title}</h3>` : nothing}
    <dl>${stats.map(stat => statBox(stat, item[stat]))}</dl>
  </div>`;

function statBox(stat: Stat, value: Value): TemplateResult {
  const { label, sign, format } = STATS[stat];
  // A missing value counts as 0, so its box is paler. The text "12" gives 12 and goes through the
  // formatter; a word such as "Fresh" gives NaN and is shown as markup instead.
  const number = Number(value ?? 0);
  return html`
    <div class="statBox ${number === 0 ? "disabled" : ""}">
      ${drawing(sign)}
      <dd>${Number.isNaN(number) ? markup(String(value)) : format(value)}</dd>
      <dt>${label}</dt>
    </div>`;
}
