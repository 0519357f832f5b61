/*
 * Draws the upgrade page: golem tiles with the price of their next level, a strip of levels, a
 * panel for the level under the pointer, and the button to upgrade. Two things here are relied on
 * by the view: it counts and measures the level tiles to learn which one is under the pointer, and
 * it scrolls to the tile with the class "active". So the strip must hold one tile per level, in
 * ascending order, with nothing else of that class.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import type { Golem } from "#models/locationStats/winter_hunt";
import type { OwnedItem } from "#models/ownedItem";
import { golemTiles } from "#templates/views/environment_stat/winter_hunt/WinterHuntGolemLauncherView";
import { aquaButton } from "#ui/aqua_button";
import { picture, pictureOf } from "#ui/art";
import { itemTile } from "#ui/item";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";
import {
  type GolemLevel,
  HAILSTONE,
  SHARD,
} from "#views/environment_stat/winter_hunt/WinterHuntUtil";
import "./WinterHuntGolemUpgradeView.css";

interface Upgrades {
  golems: Golem[];
  golem: Golem;
  /**
   * Level 1 comes first, so that level n stands at index n - 1.
   */
  levels: GolemLevel[];
  /** The level under the strip's pointer. */
  shown: GolemLevel | undefined;
  /**
   * Undefined stands for a golem without a further level; the button then reads "Max" in place of
   * a price.
   */
  nextCost: number | undefined;
  shards: OwnedItem;
}

/**
 * The item types whose totals the panel lists, in this order, after the two that it places itself.
 */
const BONUS = [
  "snowball_trinket",
  "2014_throwable_snowball_stat_item",
  "super_brie_cheese",
  "festive_ultimate_luck_power_trinket",
  "winter_hunt_2016_floating_crate_convertible",
];

export const golemUpgrades = (data: Upgrades): TemplateResult => {
  const { golems, golem, levels, shown, nextCost, shards } = data;
  const { name = "", quantity } = shards;
  return html`
    ${golemTiles(
      golems,
      golem.slot,
      ({ can_upgrade, next_slot_requirement }) => html`
        <span class="nextCost ${can_upgrade ? "canUpgrade" : ""}">
          ${can_upgrade ? "▲ " : ""}${numberFormat(next_slot_requirement)} ${picture(shards.thumbnail, name)}
        </span>`,
    )}
    <section class="card">
      <div class="pointer">
        <div class="levels" tabindex="0" aria-label="Levels">${levels.map(level => tile(level, golem, shards))}</div>
      </div>
      ${shown ? panel(shown, golem) : nothing}
      ${aquaButton({
        text: html`
          <span>${nextCost === undefined ? "Max" : numberFormat(nextCost)} ${picture(shards.thumbnail, name)}</span>
          Upgrade to Level ${golem.level + 1}!`,
        class_name: `upgradeButton medium fluid ${golem.can_upgrade ? "green" : "brown"}`,
        aria_label: `Upgrade to Level ${golem.level + 1}`,
      })}
      <p class="caption">(You have ${numberFormat(quantity)} ${markup(pluralize(name, quantity))})</p>
    </section>`;
};

/**
 * A level in the strip. The strip comes to rest on the next level, if the player can pay for it, else on the
 * golem's own.
 */
function tile({ level, cost, bonus, state }: GolemLevel, golem: Golem, shards: OwnedItem) {
  // For a golem of level 4 that can be upgraded, the tile in the state "next" is active; if the
  // shards don't suffice, it is the one of level 4 itself.
  const isActive = state === (golem.can_upgrade ? "next" : "current");
  return html`
    <div class="levelTile ${state} ${isActive ? "active" : ""}">
      <span>${cost ? html`${numberFormat(cost)} ${pictureOf(shards)}` : nothing}</span>
      <b>Lv. ${level}</b>
      ${bonus[0] ? html`<span>+ ${picture(bonus[0].thumb_transparent)}</span>` : nothing}
    </div>`;
}

/**
 * Panels up to the golem's own level get no special look. At level 4 with an upgrade possible, the
 * next level looks like an upgrade and those beyond it are locked; without one, the next level is
 * locked as well.
 */
function panel({ level, state, totals }: GolemLevel, golem: Golem): TemplateResult {
  const look =
    state === "next" && golem.can_upgrade ? "upgrade" : level > golem.level ? "locked" : "";
  return html`
    <div class="panel ${look}" aria-live="polite">
      <h3>Level ${level}: ${level} Area Loot</h3>
      <div class="bonus">
        ${bonusTile(HAILSTONE, totals[HAILSTONE])}
        ${bonusTile(SHARD, level)}
        ${BONUS.map(type => bonusTile(type, totals[type]))}
      </div>
    </div>`;
}

/**
 * A bonus that the level doesn't bring is still drawn, without a number and with the class "none",
 * so the row keeps its tiles from level to level. A type that the object factory doesn't know is
 * left out.
 */
const bonusTile = (type: string, quantity = 0) => {
  const item = globals.objectFactory.getItem(type);
  return item
    ? itemTile(
        { name: item.get("name"), thumbnail: item.get("thumbnail"), quantity: quantity || "" },
        { class_name: `winterItem ${quantity ? "" : "none"}`, data: { type } },
      )
    : nothing;
};
