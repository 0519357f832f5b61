/*
 * Draws the King's Giveaway in one of three states: a pack being opened, what was found in it, or
 * the packs with the key count. `prizePacks` chooses the state from the data alone. The view
 * recognises a tap by the class `prizePack` and the number in `data-index`, so the buttons for
 * closed and mini packs have to carry both.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { ifDefined } from "lit-html/directives/if-defined.js";
import type { OwnedItem } from "#models/ownedItem";
import { aquaButton } from "#ui/aqua_button";
import { drawing, drawnTile, pictureOf } from "#ui/art";
import { itemTile } from "#ui/item";
import { type ItemReward, itemRewards } from "#ui/itemRewards";
import { popupTitle } from "#ui/popupTitle";
import { itemHref } from "#utils/link";
import { formatShortHand, numberFormat } from "#utils/MathUtil";
import { markup, plainText } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";
import crown from "~icons/things/crown-gold";
import giftOpen from "~icons/things/gift-open";
import blue from "~icons/things/prize-pack-blue";
import gold from "~icons/things/prize-pack-gold";
import green from "~icons/things/prize-pack-green";
import lilac from "~icons/things/prize-pack-lilac";
import red from "~icons/things/prize-pack-red";
import "./MessagePrizePackView.css";

interface PrizePacks {
  /**
   * Index of the pack, or -1 for a mini one; 0 is a pack too, so test against undefined.
   */
  opening: number | undefined;
  result: { isMini: boolean; items: ItemReward[] } | undefined;
  key: OwnedItem;
  isWarning: boolean;
  /** The packs; null for a closed one. */
  packs: (OwnedItem | null)[];
  isActive: boolean;
  end: string | undefined;
}

const WRAPPINGS = [red, blue, green, lilac];

/**
 * `opening` comes before `result`: a result that has already arrived stays hidden until `opening`
 * is undefined again.
 */
export function prizePacks(giveaway: PrizePacks): TemplateResult {
  const { opening, result } = giveaway;
  if (opening !== undefined)
    return html`${popupTitle("Opening...")}<i class="beingOpened">${drawing(wrappingOf(opening))}</i>`;
  return result ? found(result) : packs(giveaway);
}

/**
 * The wrappings repeat after four: index 5 gives 5 % 4 = 1, blue. The mini pack's -1 stays -1 in
 * JavaScript, finds no entry and falls back to gold.
 */
const wrappingOf = (index: number): string => WRAPPINGS[index % WRAPPINGS.length] ?? gold;

const found = ({ isMini, items }: NonNullable<PrizePacks["result"]>): TemplateResult => html`
  ${popupTitle("Congrats! You've found")}
  <i class="wasOpened">${drawing(giftOpen)}</i>
  ${itemRewards(items)}
  <p>${
    isMini
      ? html`Keep collecting keys to open <b>Mini Prize Packs</b> -- open as many as you can while the event is on!`
      : "Collect more keys to open all 10 Prize Packs!"
  }</p>
  ${aquaButton({ text: "Ok", class_name: "okButton gold medium fluid" })}`;

function packs({ key, isWarning, packs, isActive, end }: PrizePacks): TemplateResult {
  // Null stands for a closed pack, so the mini pack appears as soon as no null is left; an empty
  // list counts as finished too.
  const isOver = !packs.includes(null);
  const keys = pluralize(plainText(key.name));
  const hint = html`<p class="caption">(tap to open)</p>`;
  return html`
    ${popupTitle("King's Giveaway")}
    <a class="keyBox panel ${isWarning ? "warning" : ""}" href=${ifDefined(itemHref(key.id))}>
      <b>${numberFormat(key.quantity)}</b> ${pictureOf(key, "gold")} <span>${keys}</span>
    </a>
    <div class="packs">
      ${packs.map((pack, index) => (pack ? openedPack(pack) : closedPack(index)))}
    </div>
    ${
      isOver
        ? html`
          <button type="button" class="prizePack mini ${key.quantity > 0 ? "pulses" : ""}" data-index="-1">
            ${drawing(gold)} <b>Mini Prize Pack!</b>
          </button>
          ${hint}`
        : hint
    }
    <div class="kingSays">${drawnTile(crown, "berry")}<p>${describe(isActive, isOver, keys)}</p></div>
    ${end ? html`<p class="caption">The King's Giveaway will end on ${markup(end)}</p>` : nothing}`;
}

/**
 * The end of the event outranks the rest: an inactive giveaway gives the same words whether or not
 * packs are still closed.
 */
function describe(isActive: boolean, isOver: boolean, keys: string): TemplateResult {
  if (!isActive)
    return html`The King's Giveaway <b>has ended</b>. Use up your keys now before they expire!`;
  return isOver
    ? html`You've opened all 10 prize packs! Loot more keys to open mini prize packs!`
    : html`Hunt mice all around Duvidaz to loot ${keys} and open Prize Packs!`;
}

/**
 * The index counts from 0 and is what a tap hands on, the label counts from 1 for people: index 0
 * is read out as "Prize pack 1".
 */
const closedPack = (index: number): TemplateResult => html`
  <button type="button" class="prizePack" data-index=${index} aria-label="Prize pack ${index + 1}">${drawing(wrappingOf(index))}</button>`;

/** An opened pack. One that the catalogue doesn't know is left out. */
const openedPack = (pack: OwnedItem) =>
  pack.id === undefined
    ? nothing
    : itemTile(pack, { href: itemHref(pack.id), format: formatShortHand });
