/*
 * Draws the screen of an island that is being hunted: the scene, hints about bait and trap, the
 * mod panels, the loot, the supplies on board and the button to leave. islandFace takes one
 * `Island`, sets the order of the parts and hands each the piece of data it needs, mostly
 * `hunting_site_atts`. The functions keep no state of their own and attach no handlers. Flags of
 * the site choose the classes, words and pictures, so a single change can show in several places:
 * the meeting with the enemy alters both the scene and the leave button.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { ifDefined } from "lit-html/directives/if-defined.js";
import { globals } from "#globals";
import type {
  FloatingIslandsHuntingSiteAtts,
  FloatingIslandsLocationStats,
  FloatingIslandsModPanel,
} from "#models/locationStats/floating_islands";
import type { OwnedItem } from "#models/ownedItem";
import air from "#scenes/floating_islands_sky";
import { dirigible } from "#templates/views/environment_stat/FloatingIslandsDirigibleView";
import { islandPicture } from "#templates/views/environment_stat/FloatingIslandsIslandLayersView";
import {
  trapLibraryButton,
  wardenPips,
} from "#templates/views/environment_stat/FloatingIslandsLaunchPad";
import {
  modPicture,
  stockCell,
  stockTile,
} from "#templates/views/environment_stat/FloatingIslandsSigns";
import { advice } from "#ui/advice";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture } from "#ui/art";
import { itemInfo } from "#ui/placePieces";
import { sceneFrame } from "#ui/scene";
import { itemHref } from "#utils/link";
import { type Content, markup, plainText } from "#utils/markup";
import { getArticle } from "#utils/StringUtil";
import { countMods, EXPLORED, ITEMS } from "#views/environment_stat/FloatingIslandsUtil";
import "./FloatingIslandsIslandFace.css";

interface Island {
  stats: FloatingIslandsLocationStats;
  /**
   * Index into `island_mod_panels` of the panel whose tooltip is open. Undefined equals no index,
   * so every tooltip stays shut.
   */
  selectedPanel: number | undefined;
  owned: (type: string) => OwnedItem;
  /**
   * A finished element, inserted as it stands. A DOM node has only one place at a time, so
   * rendering it here takes it out of wherever it was. Undefined renders nothing.
   */
  cheeses: HTMLElement | undefined;
  /** The type of the armed bait. */
  bait: string | undefined;
  /** The code of the trap's power type. */
  powerType: string;
}

export const islandFace = (data: Island): TemplateResult => {
  const { stats, cheeses, owned } = data;
  const site = stats.hunting_site_atts;
  return html`
    ${scene(stats, site)}
    ${warning(site, data)}
    <section class="modPanels">${panels(site, data.selectedPanel)}</section>
    ${loot(site)}
    <section class="card onBoard">
      ${fuelButton(site, owned(ITEMS.wind))}
      ${[ITEMS.glass, ITEMS.ore].map(owned).map(item => stockCell(item, itemInfo(item)))}
      ${trapLibraryButton(stats)}
    </section>
    ${cheeses}
    ${leaveButton(site)}`;
};

function scene(
  { airship }: FloatingIslandsLocationStats,
  site: FloatingIslandsHuntingSiteAtts,
): TemplateResult {
  const { is_high_tier_island: isHigh, is_vault_island: isVault, hunts_remaining } = site;
  // High tier is tested before vault, here and for the sky. A site with both flags gets "paragon"
  // and the "high" sky, and islandPicture then draws layers instead of the vault, because it is
  // told `isVault` only when `isHigh` is false.
  const look = isHigh ? "paragon" : isVault ? "skyPalace" : "";
  const progress = `Player progress ${site.island_progress}, enemy progress ${site.enemy_progress}`;
  return html`
    <div class="island ${look} ${site.is_enemy_encounter ? "enemyEncountered" : ""}">
      ${sceneFrame([
        drawing(air({ height: isHigh ? "high" : isVault ? "palace" : "islands" })),
        html`
          <span class="land">${islandPicture({
            mods: countMods(site.island_mod_types),
            power: isVault ? site.island_type : site.island_power_type,
            isHigh: site.is_high_altitude,
            isVault: isVault && !isHigh,
            width: 186,
            animate: true,
          })}</span>
          <a class="shipLink" href="#/tasks/floatingislands/workshop/customize" aria-label="Customize your airship">
            ${dirigible({ airship, width: 84, animate: true })}</a>
          <p class="huntsLeft" role="img" aria-label="${hunts_remaining} hunts remaining. ${progress}">
            <b>${hunts_remaining}</b> Hunts Remaining</p>
          ${enemy(site)}`,
      ])}
    </div>`;
}

function enemy(site: FloatingIslandsHuntingSiteAtts): TemplateResult {
  // Both "no enemy" and "defeated" count as over, but only after an encounter. Without that first
  // test, an island whose enemy is still on its way could already read "Defeated!".
  const isOver = site.has_encountered_enemy && (!site.has_enemy || site.has_defeated_enemy);
  const [look, word, status] = !site.has_encountered_enemy
    ? ["hidden", "marching", "Marching"]
    : isOver
      ? ["defeated", "defeated", "Defeated!"]
      : ["visible", "engaging", "Engaging"];
  return html`
    <div class="warden ${look}">
      ${
        site.enemy
          ? html`<button type="button" class="wardenIcon" aria-label="${plainText(site.enemy.name)} ${word}">
              ${picture(site.enemy.thumb, site.enemy.name)}</button>`
          : nothing
      }
      <span class="wardenPips">${wardenPips(site.sky_wardens_caught)}</span>
      ${isOver ? reward(site, status) : html`<b class="wardenText">${status}</b>`}
    </div>`;
}

/** The reward for exploring the whole island. */
function reward(site: FloatingIslandsHuntingSiteAtts, status: string): TemplateResult {
  // Only the first reward is shown. With an empty list the status word takes its place; otherwise
  // the progress out of EXPLORED replaces that word.
  const [first] = site.one_time_reward;
  if (!first) return html`<b class="wardenText">${status}</b>`;
  return html`
    <a class="oneTimeReward ${site.is_island_fully_explored ? "fullyExplored inviting" : ""}" href=${ifDefined(itemHref(globals.objectFactory.getItem(first.type)?.get("item_id")))}>
      ${picture(first.thumb)} <b>${site.island_progress}/${EXPLORED}</b>
    </a>`;
}

/**
 * Passes `advice` three candidates, each of them false unless its condition holds. The advice on
 * the trap is withheld while pirate cheese is armed or pirates are active, so a player with that
 * cheese and no pirates about is told of the bait and not of the weapon as well.
 */
function warning(
  site: FloatingIslandsHuntingSiteAtts,
  { bait, powerType }: Pick<Island, "bait" | "powerType">,
): Content {
  const { island_name, island_power_type } = site;
  const hasPirates = site.activated_island_mod_types.includes("sky_pirates");
  const isForPirates = bait === ITEMS.pirateCheese;
  // The first word of the name serves as the power: "Arcane Island" gives "Arcane". An empty name
  // gives an empty word, which the test of `island_name` below keeps out of the sentence.
  const [power = ""] = island_name.split(" ");
  return advice(
    !bait && { text: "No bait armed!", href: "#/inventory/hint/bait" },
    isForPirates &&
      !hasPirates && {
        text: "Sky Pirate Swiss Cheese is only effective when Sky Pirate mice are nearby!",
        href: "#/inventory/hint/bait",
      },
    island_name !== "" &&
      powerType !== island_power_type &&
      !isForPirates &&
      !hasPirates && {
        text: markup(`Arm ${getArticle(power)} ${power} Trap in this area!`),
        href: "#/inventory/hint/weapon",
      },
  );
}

function panels(site: FloatingIslandsHuntingSiteAtts, selected: number | undefined): Content {
  const { island_mod_panels: all } = site;
  // One loot cache, active or complete, marks all panels that have rewards as boosted, so this is
  // worked out once for the whole row.
  const isBoosted = all.some(
    ({ type, is_active, is_complete }) => type === "loot_cache" && (is_active || is_complete),
  );
  return all.map((panel, index) => {
    const state = stateOf(panel);
    // Strictly greater, so a panel counts as passed only from the hunt after its last one. With 25
    // hunts per mod, the first panel (index 0) is passed at progress 26, not at 25, and the second
    // at 51.
    const isPassed = site.island_progress > (index + 1) * site.num_hunts_per_mod;
    // A lone panel is "first", since that test comes before the one for "last".
    const edge = index === 0 ? "first" : index === all.length - 1 ? "last" : "";
    const isOpen = index === selected;
    return html`
      <div class="modSlot ${state} ${edge} ${isPassed ? "showBezel" : ""}">
        <button type="button" class="modPanel ${isOpen ? "selected" : ""} ${isBoosted && panel.has_rewards ? "boosted" : ""}"
          data-index=${index} aria-expanded=${isOpen} aria-label="${plainText(panel.name)} ${state || "inactive"}">
          ${modPicture(panel.type)}
          <span class="pips">${panel.pips.map(
            pip =>
              html`<i class="${pip.owner} ${pip.has_changed ? "hasChanged" : ""} ${site.is_fuel_enabled ? "fuelEnabled" : ""}"></i>`,
          )}</span>
          <span class="modLoot">${panelLoot(panel)}</span>
        </button>
        ${isOpen ? tooltip(panel, site) : nothing}
      </div>`;
  });
}

/**
 * The order settles overlapping flags: complete wins over active, and active over failed. The
 * empty string means none of them; panels adds no class for it and reads it out as "inactive".
 */
function stateOf({ is_complete, is_active, is_failed }: FloatingIslandsModPanel): string {
  if (is_complete) return "completed";
  if (is_active) return "active";
  return is_failed ? "defeated" : "";
}

function panelLoot(panel: FloatingIslandsModPanel): Content {
  const { rewards } = panel;
  if (rewards.length === 0 && !panel.has_special_effect_description) return "--";
  // Rewards win over a special effect: a panel with both shows the sign and a 2 here, and its
  // effect only in the tooltip. The dashes above stand for a panel with neither reward pictures
  // nor an effect.
  const figure = panel.has_rewards
    ? `${panel.sign}2`
    : markup(panel.special_effect_description.short);
  return html`${figure} ${rewards.map(({ name, thumb }) => picture(thumb, name))}`;
}

function tooltip(
  panel: FloatingIslandsModPanel,
  site: FloatingIslandsHuntingSiteAtts,
): TemplateResult {
  const place = site.is_vault_island ? "Vault" : "Island";
  // Panels with a special effect, and empty sky, show their name without a level.
  const hasPlainName = panel.has_special_effect_description || panel.type === "empty_sky";
  const effect = (title: string, text: Content, look = "") =>
    html`<div class="effect ${look}"><h4>${title}</h4>${text}</div>`;
  // The four blocks below depend on separate flags, so a tooltip can hold none of them, all of
  // them or any mix.
  return html`
    <div class="modTip" role="status">
      <h3>${markup(panel.name)} ${hasPlainName ? "" : `Lvl. ${panel.level}`}</h3>
      <p>${markup(panel.description)}</p>
      ${
        panel.has_special_effect_description
          ? effect("Special Effect", markup(panel.special_effect_description.full))
          : nothing
      }
      ${
        panel.has_rewards
          ? effect(
              `${place} Loot Boost`,
              panel.rewards.map(
                ({ name, thumb }) =>
                  html`<p class="boost">${picture(thumb, name)} ${panel.sign}2 ${markup(name)}</p>`,
              ),
              "lootCacheMultiplier",
            )
          : nothing
      }
      ${
        site.is_fuel_enabled
          ? effect("Bottled Wind Boost", html`+1 ${place} Loot<br>+1 ${place} Speed`, "fuel")
          : nothing
      }
      ${
        panel.has_high_tier_island_multiplier
          ? effect("High Altitude Loot Boost", `x2 ${place} Loot`, "highAltitude")
          : nothing
      }
    </div>`;
}

/**
 * Renames `thumb` to `thumbnail`, the field that stockCell reads. A drop with quantity 0 keeps its
 * tile, which stockTile gives the class "none".
 */
const loot = ({ island_loot }: FloatingIslandsHuntingSiteAtts): TemplateResult => html`
  <section class="card drops">
    <h2>Mice Can Drop:</h2>
    <div class="tileRow">
      ${island_loot.map(({ name, thumb, quantity }) =>
        stockCell({ name, thumbnail: thumb, quantity }),
      )}
    </div>
  </section>`;

/**
 * The label tells the state when the wind is on ("active") and the action when it is off
 * ("activate"). `aria-pressed` carries the state in both cases.
 */
const fuelButton = (
  { is_fuel_enabled: isOn }: FloatingIslandsHuntingSiteAtts,
  wind: OwnedItem,
): TemplateResult => html`
  <button type="button" class="fuelButton ${isOn ? "active" : ""}" aria-pressed=${isOn}
    aria-label="Bottled wind ${isOn ? "active" : "activate"}">
    ${stockTile(wind)} <b>${isOn ? "Wind on" : "Wind off"}</b>
  </button>`;

const leaveButton = (site: FloatingIslandsHuntingSiteAtts): TemplateResult => {
  const isOver = site.has_encountered_enemy && (site.has_defeated_enemy || !site.enemy);
  // Grey until the enemy has been met, then red, and gold once the meeting is over. `isOver`
  // requires an encounter, so the grey look never goes with the text "Depart".
  const look = !site.has_encountered_enemy ? "grey red" : isOver ? "depart gold" : "red";
  return aquaButton({
    text: isOver ? "Depart" : "Retreat",
    class_name: `retreatButton small fluid ${look}`,
  });
};
