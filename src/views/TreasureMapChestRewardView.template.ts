/*
 * Draws what a map's chest may hold: the offer of dust, the auras, and the rewards grouped by
 * rarity. A map that can't be previewed gets a card without contents instead. The dust section
 * depends on both the map and the player's inventory, so it has to be drawn again when either
 * changes.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { ownedItem } from "#models/ownedItem";
import { findSeat, type TreasureMapRecord } from "#models/TreasureMapRecord";
import type { UserModel } from "#models/UserModel";
import { aquaButton } from "#ui/aqua_button";
import { drawnTile, picture } from "#ui/art";
import { itemTile } from "#ui/item";
import { markup } from "#utils/markup";
import { groupBy } from "#utils/ObjectUtil";
import chest from "~icons/things/chest";
import "./TreasureMapChestRewardView.css";

/**
 * Headings by the rarity key of a reward. A key that isn't listed gives undefined, which lit-html
 * draws as empty text, so its group appears without a heading.
 */
const RARITIES: Record<string, string | undefined> = {
  guaranteed: "Guaranteed",
  very_likely: "Very Likely",
  common: "Common",
  uncommon: "Uncommon",
  rare: "Rare",
  very_rare: "Very Rare",
  extremely_rare: "Extremely Rare",
};

export function chestContents(map: TreasureMapRecord, user: UserModel): TemplateResult {
  // Returns before the rewards, auras and upsell are read, so none of them reach the page for such
  // a map.
  if (!map.can_preview)
    return html`
      <section class="card mystery">
        ${drawnTile(chest, "night")}
        <h2>The contents of this chest are a mystery!</h2>
      </section>`;
  const isOnMap = findSeat(map, user.get("sn_user_id")) !== undefined;
  // Gives pairs of a rarity and its rewards. The key serves twice below: as a class of the card
  // and to find the heading.
  const rewards = groupBy(map.rewards, ({ rarity }) => rarity);
  // A player on the map sees the dust section whether or not the map is rare. Anyone else sees it
  // just for a rare map, and then without a button, as `dust` leaves the button out there. So a
  // player who has no seat is not offered an upgrade.
  return html`
    ${isOnMap || map.is_rare ? dust(map, user) : nothing}
    <h2 class="inside">Inside this chest you might find: </h2>
    ${map.auras.map(
      ({ name, duration, icon, description }) => html`
        <section class="card aura">
          ${picture(icon, name, "sky")}
          <p><b>${markup(name)}(${duration})</b><br>${markup(description)}</p>
        </section>`,
    )}
    ${rewards.map(
      ([rarity, group]) => html`
        <section class="card rewards ${rarity}">
          <h3>${RARITIES[rarity]}</h3>
          <ul>
            ${group.map(({ thumb, name }) => html`<li>${picture(thumb, name)} <span>${markup(name)}</span></li>`)}
          </ul>
        </section>`,
    )}`;
}

function dust(map: TreasureMapRecord, user: UserModel): TemplateResult {
  // The quantity chooses the button's text: 0 gives "Buy", 1 or more gives "Upgrade". The class
  // stays `dustButton` in both cases, so the same tap handler serves them.
  const item = ownedItem(user, "rare_map_dust_stat_item");
  // An empty list drops the heading and the list together. Otherwise the heading speaks of what
  // the chest has or would have, depending on `is_rare`.
  const upsell = map.upsell;
  return html`
    <section class="card dust">
      <div class="dustOffer">
        ${itemTile(item)}
        <h2>Get More Treasure!</h2>
        ${
          map.is_rare
            ? nothing
            : aquaButton({
                text: item.quantity > 0 ? "Upgrade" : "Buy",
                class_name: "dustButton gold small",
              })
        }
      </div>
      <p>An upgraded treasure chest has DOUBLE the points, gold, ancient charms and more rewards are given to all hunters!</p>
      ${
        upsell.length > 0
          ? html`
              <h3>${map.is_rare ? "This chest is upgraded and will now have:" : "An upgraded chest will have:"}</h3>
              <ul>
                ${upsell.map(({ name, image, description }) => html`<li>${picture(image, name)} <span>${markup(description)}</span></li>`)}
              </ul>`
          : nothing
      }
    </section>`;
}
