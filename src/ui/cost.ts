import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import { type Cost, isMissing } from "#models/cost";
import { GOLD, POINTS } from "#models/ownedItem";
import { drawing, drawnTile, picture } from "#ui/art";
import { goldHeap } from "#ui/gold";
import { itemHref } from "#utils/link";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup, spaced } from "#utils/markup";
import tick from "~icons/game-icons/check-mark";
import cross from "~icons/game-icons/cross-mark";
import "./cost.css";

const medal = () => import("~icons/gold/rank-3");

/** Gold and points stand in the header, and have no pages. */
const isInHeader = ({ type }: Cost): boolean => type === GOLD || type === POINTS;

interface Look {
  /** Adds how many the player has, except for gold and points, which stand in the header. */
  showsOwned?: boolean;
  /** The cost has been paid, so nothing is missing. */
  isPaid?: boolean;
  /** Default: with separators. */
  format?: (quantity: number) => string;
}

/** "60 Flour", in red when the player has less. */
export function costLine(
  cost: Cost,
  { showsOwned = false, isPaid = false, format = numberFormat }: Look = {},
): TemplateResult {
  const { type, name = "", thumbnail, quantity, needed } = cost;
  const isShort = !isPaid && isMissing(cost);
  const owned =
    showsOwned && !isInHeader(cost)
      ? html`<span class="owned"> (Own: ${format(quantity)})</span>`
      : nothing;
  return html`
    <span class="costLine ${isShort ? "missing" : ""}">
      ${
        type === POINTS
          ? drawnTile(medal, "gold")
          : type === GOLD
            ? drawnTile(goldHeap(needed))
            : picture(thumbnail, name)
      }
      <span><b>${spaced(format(needed))}</b>${markup(name)}${owned}</span>
    </span>`;
}

export const costList = (costs: readonly Cost[], look?: Look): TemplateResult =>
  html`<ul class="costList">${costs.map(cost => html`<li>${costLine(cost, look)}</li>`)}</ul>`;

/**
 * Costs on a field of their own, each with a mark for whether the player has enough. A tap tells about the
 * item.
 */
export const checkList = (title: Content, costs: readonly Cost[]): TemplateResult => html`
  <section class="checkList panel">
    <h3>${title}</h3>
    ${costs.map(cost => {
      const line = html`
        ${costLine(cost, { showsOwned: true })}
        <span class="check" role="img" aria-label=${isMissing(cost) ? "missing" : "enough"}>${drawing(isMissing(cost) ? cross : tick)}</span>`;
      return cost.id === undefined || isInHeader(cost)
        ? html`<div class="checked">${line}</div>`
        : html`<a class="checked" href=${costPage(cost)}>${line}</a>`;
    })}
  </section>`;

const costPage = ({ id, type }: Cost): string | undefined =>
  globals.objectFactory.getItem(type)?.get("classification") === "adventure"
    ? `#/adventurebook/adventure/${type}`
    : itemHref(id);
