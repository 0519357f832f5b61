/*
 * Renders the giveaway's banner with the prize key's picture and name, then either the number of
 * keys or the news that the giveaway has ended.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { type CountedItem, eventBanner, wideButton } from "#templates/views/camp_banners/banner";
import { picture } from "#ui/art";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import crown from "~icons/gold/jewel-crown";
import present from "~icons/things/gift";

/**
 * "Open Prize Packs!" looks like a button but is a plain span, so a tap on it belongs to the wide
 * title button.
 */
export const kingsGiveawayBanner = (
  { name, thumbnail, quantity }: CountedItem,
  isOver: boolean,
): TemplateResult =>
  eventBanner({
    className: "kingsGiveaway",
    title: wideButton("kingsGiveawayContainer", "King's Giveaway"),
    scenery: [crown, present, present],
    content: html`
      <div class="row">
        ${picture(thumbnail, name, "gold")}
        <p class="text"><b>${markup(name)}</b><br>${isOver ? "The King's Giveaway has ended." : `You have ${numberFormat(quantity)}`}</p>
      </div>
      ${isOver ? nothing : html`<span class="aquaButton gold small fluid">Open Prize Packs!</span>`}`,
  });
