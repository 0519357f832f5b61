import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import type { GolemLoot, GolemRewards } from "#models/locationStats/winter_hunt";
import { picture } from "#ui/art";
import { type ItemReward, itemRewards } from "#ui/itemRewards";
import { type Content, markup } from "#utils/markup";
import { HAILSTONE, SHARD } from "#views/environment_stat/winter_hunt/WinterHuntUtil";
import "./golemRewards.css";

/** The loot that a golem has brought from a place. `banner`: the address of the place's picture. */
export const golemRewards = (rewards: GolemRewards, banner?: string): TemplateResult => {
  const { items, bonus_items, num_hailstones, num_upgrade_items, num_gilded_charms } = rewards;
  // The golem has earned a bonus if any of it is said to be his.
  const hasBonus = bonus_items.some(({ is_unlocked }) => is_unlocked);
  return html`
    <div class="golemRewards">
      ${banner ? picture(banner, "", "header") : nothing}
      ${section("Magical Scarf Bonus", items.scarf)}
      ${section("Magical Hat Bonus", items.hat)}
      ${section("Area Loot", items.area)}
      ${hasBonus ? section("Bonus Loot", bonus_items) : nothing}
      ${counted(HAILSTONE, num_hailstones)}
      ${counted(SHARD, num_upgrade_items)}
      ${counted("gilded_trinket", num_gilded_charms, "Golden Shield")}
      <section class="aura">
        <h3>+${rewards.aura.num_hours} Hours</h3>
        <p>Your Golem ignited the Winter Aura!</p>
        <p class="caption">+5 Luck and a chance for mice to drop special festive loot!</p>
      </section>
    </div>`;
};

/** A part of the loot. It is left out if golems of this level don't bring it yet. */
function section(title: Content, loot: readonly GolemLoot[]): Content {
  const found = loot.filter(({ is_unlocked }) => is_unlocked !== false);
  return rows(
    title,
    found.map(({ name, thumb, quantity }) => ({ name, thumbnail: thumb, quantity })),
  );
}

function counted(type: string, quantity: number, title?: string): Content {
  const item = globals.objectFactory.getItem(type);
  if (!item || quantity <= 0) return nothing;
  const { name, thumbnail } = item.attributes;
  return rows(title ?? markup(name), [{ name, thumbnail, quantity: String(quantity) }]);
}

const rows = (title: Content, rewards: ItemReward[]): Content =>
  rewards.length
    ? html`<section class="panel"><h3>${title}</h3> ${itemRewards(rewards)}</section>`
    : nothing;
