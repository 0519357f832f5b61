/*
 * Draws the card of a hunter's location and trap: a header with the place, the picture of the
 * whole trap, tiles for the armed parts, and the bar of stats. `trapBlock` lays out the card, and
 * `part` turns one item into a linked tile, or into nothing for an empty slot. The trap's picture
 * comes in as a ready element and is only put in its place here.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { EnvironmentRecord } from "#models/EnvironmentModel";
import type { ItemModel } from "#models/ItemModel";
import type { TrapSlot } from "#models/TrapModel";
import type { TrapRecord } from "#models/UserRecord";
import {
  type Airship,
  dirigible,
} from "#templates/views/environment_stat/FloatingIslandsDirigibleView";
import { pictureOf } from "#ui/art";
import { itemTile } from "#ui/item";
import { statBar } from "#ui/statBar";
import { itemHref } from "#utils/link";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import "./trapBlock.css";

export interface TrapBlock {
  place: Partial<EnvironmentRecord> | undefined;
  /** The hunter's airship, with the address of its hangar. */
  airship?: { parts: Airship | undefined; href: string } | undefined;
  trapImage: HTMLElement;
  parts: Record<TrapSlot, ItemModel | undefined>;
  /** The number of pieces of bait that are left. */
  numBait: number | undefined;
  numCharms: number | undefined;
  stats: Partial<TrapRecord>;
}

/**
 * The rest `left` holds the two counts, `numBait` and `numCharms`. `encodeURI` turns a double
 * quote in the header's address into %22, so that it can't end the quoted `url` early. Only
 * missing bait gets a line of text; the other empty slots leave no tile.
 */
export const trapBlock = ({
  place,
  airship,
  trapImage,
  parts,
  stats,
  ...left
}: TrapBlock): TemplateResult => html`
  <section class="card trapBlock">
    <header style="background-image: ${place?.mobile_header ? `url("${encodeURI(place.mobile_header)}")` : "none"}">
      ${pictureOf(place)}
      <h2>${markup(place?.name)}</h2>
      ${
        airship
          ? html`<a class="airship" href=${airship.href} aria-label="Airship Hangar">${dirigible({ airship: airship.parts, width: 60 })}</a>`
          : nothing
      }
    </header>
    ${parts.weapon || parts.base ? html`<div class="trapSetup" role="img" aria-label="Trap setup">${trapImage}</div>` : nothing}
    <div class="slots">
      ${part(parts.weapon)} ${part(parts.base)}
      ${parts.bait ? part(parts.bait, left.numBait) : html`<p class="caption noBait">No bait armed.</p>`}
      ${part(parts.trinket, left.numCharms)} ${part(parts.skin)}
    </div>
    ${statBar(stats, { stats: ["power", "luck", "attraction_bonus", "cheese_effect"] })}
  </section>`;

/**
 * The count is tested against undefined, not for truth: 0 is still formatted and passed on as a
 * quantity, while weapon, base and skin come without a count and get none.
 */
function part(item: ItemModel | undefined, count?: number): TemplateResult | typeof nothing {
  if (!item) return nothing;
  const { name, thumbnail, item_id } = item.attributes;
  const quantity = count === undefined ? undefined : numberFormat(count);
  return itemTile({ name, thumbnail, quantity }, { href: itemHref(item_id) });
}
