/*
 * Draws the season page: the number of chests opened, the rewards with a mark on those obtained, a
 * text on the progress, and the hint about the Relic Hunter. The season supplies only the types of
 * the rewards, and their names and pictures come from the object factory. Each reward tile carries
 * its type, so that the view can find the item again after a tap.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import type { Season } from "#models/TreasureMapInfo";
import { relicHunter } from "#templates/views/RelicHunterView";
import { picture } from "#ui/art";
import { itemTile } from "#ui/item";
import { markup } from "#utils/markup";
import { yes } from "#utils/read";
import "./TreasureMapSeasonRewardView.css";

/**
 * The factory is read from globals on each call and not at import, so it has to be in place before
 * the first render.
 */
export function seasonReward(season: Season): TemplateResult {
  // rewards maps an item's type to whether the player has it. The flag goes through yes() instead
  // of being tested directly. A type that the factory doesn't know is left out of the list without
  // a message.
  const { rewards, has_completed, chests_opened, current_season, relic_hunter_hint } = season;
  const { objectFactory } = globals;
  // This item serves only for the picture beside the progress text. If it isn't found, picture()
  // gets undefined and the rest of the page is still drawn.
  const chest = objectFactory.getItem("arduous_treasure_chest_s6_convertible");
  return html`
    <header class="card">
      <h2>Relic Hunter</h2>
      <p class="season">Season ${current_season}</p>
      <p>Chests Opened: <b>${chests_opened}</b></p>
    </header>
    <section class="card">
      <h2>Rewards</h2>
      <ul>
        ${Object.entries(rewards).map(([type, isObtained]) => {
          const item = objectFactory.getItem(type);
          if (!item) return nothing;
          const { name, thumbnail } = item.attributes;
          const more = { class_name: "reward", data: { type } };
          return html`
            <li>
              ${itemTile({ name, thumbnail }, yes(isObtained) ? { ...more, mark: "done" } : more)}
              <span>${markup(name)}</span>
            </li>`;
        })}
      </ul>
    </section>
    <section class="card progress">
      ${picture(chest?.get("thumbnail"), "", "gold")}
      <p>${
        has_completed
          ? "Congratulations! You obtained all of this season's Limited Edition rewards. See you again next season!"
          : ` Each season ${current_season} chest opened increases your chance to earn LE rewards. At 30 chests, one of this season's rewards are guaranteed!`
      }</p>
    </section>
    ${relicHunter(
      "Looking to complete Relic Hunter maps? Track down the Relic Hunter Mouse as she moves around the Kingdom. Hunt in the right spot with Ancient Relics in your inventory and you may just attract this elusive mouse...",
      relic_hunter_hint,
    )}`;
}
