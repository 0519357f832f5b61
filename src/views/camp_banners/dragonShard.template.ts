/*
 * Renders the Dragonshard banner: a wide title button above a row with one link for the eggs and
 * one for the shards. Both links come from a local helper that borrows the look of the shared
 * counter but navigates by address instead of waiting for a tap handler.
 */
import { html, type TemplateResult } from "lit-html";
import { type CountedItem, eventBanner, wideButton } from "#templates/views/camp_banners/banner";
import { picture } from "#ui/art";
import { itemHref } from "#utils/link";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import dragon from "~icons/leaf/dragon-head";
import crystal from "~icons/petal/crystal-growth";

interface DragonShard {
  egg: CountedItem & { id: number | undefined };
  shard: CountedItem;
}

const link = (
  className: string,
  address: string,
  { name, thumbnail, quantity }: CountedItem,
) => html`
  <a class="counter ${className}" href=${address}>
    ${picture(thumbnail, name)} <span class="name">${markup(name)}</span> <b>${numberFormat(quantity)}</b>
  </a>`;

/**
 * The egg link needs an `id` to build its address; when that is `undefined`, lit-html renders
 * nothing in its place. The shard link has a fixed address and stays even at quantity 0.
 */
export const dragonShardBanner = ({ egg, shard }: DragonShard): TemplateResult =>
  eventBanner({
    className: "dragonShard",
    title: wideButton("dragonShardBannerContainer", "Dragonshard Event"),
    scenery: [dragon, crystal],
    content: html`
      <div class="row">
        ${egg.id && link("dragonShardEggContainer", itemHref(egg.id), egg)}
        ${link("dragonShardContainer", "#/shops", shard)}
      </div>`,
  });
