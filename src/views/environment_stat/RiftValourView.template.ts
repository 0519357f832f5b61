import { html, nothing, type TemplateResult } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import type { Cost } from "#models/cost";
import { look, type RiftValourLocationStats } from "#models/locationStats/rift_valour";
import type { MouseModel } from "#models/MouseModel";
import type { OwnedItem } from "#models/ownedItem";
import tower from "#scenes/rift_valour";
import { augmentationPicture } from "#templates/views/environment_stat/RiftValourSigns";
import { aquaButton } from "#ui/aqua_button";
import { armButton } from "#ui/armButton";
import { drawing, drawnTile, type Packed, picture, pictureOf } from "#ui/art";
import { costLine } from "#ui/cost";
import { itemRow } from "#ui/item";
import { itemInfo } from "#ui/placePieces";
import { progressBar } from "#ui/progressBar";
import { row } from "#ui/row";
import { sceneFrame, sceneSign } from "#ui/scene";
import { itemWithName } from "#ui/withName";
import { type Content, markup, plainText } from "#utils/markup";
import {
  BOSS_FLOOR,
  type Climb,
  measureClimb,
  type Storey,
} from "#views/environment_stat/riftValourClimb";
import watch from "~icons/gold/pocket-watch";
import orb from "~icons/petal/extraction-orb";
import boot from "~icons/wood/walking-boot";
import "../../ui/table.css";
import "./RiftValourView.css";

export interface PowerUp {
  type: string;
  name: string;
  description: string;
  /** The index of the present level. */
  level: number;
  levels: { value: number; costs: Cost[] }[];
  isTop: boolean;
  canUpgrade: boolean;
}

interface Tower {
  stats: RiftValourLocationStats;
  /** The player's floor when the screen opened: it is shown without an animation. */
  firstFloor: number;
  boss: MouseModel | undefined;
  /** The address of the player's picture. */
  hunter: string | undefined;
  riftCheese: OwnedItem;
  gauntletCheese: OwnedItem;
  elixir: OwnedItem;
  fuel: OwnedItem;
  powerUps: PowerUp[];
  resources: OwnedItem[];
}

const POWER_UPS: Record<string, { name: string; unit: string; sign: Packed } | undefined> = {
  long_stride: { name: "Speed", unit: "Steps", sign: boot },
  hunt_limit: { name: "Sync", unit: "Hunts", sign: watch },
  boss_extension: { name: "Siphon", unit: "Hunts", sign: orb },
};

/** The number of hunts below which the player should think of leaving. */
const FEW_HUNTS = 10;

export const riftValour = (data: Tower): TemplateResult => html`
  ${data.stats.state === "tower" ? inTower(data) : atEntrance(data)}
  <section class="card">
    ${itemRow(data.fuel, {
      class_name: `fuel leadsOn ${data.stats.is_fuel_enabled ? "active" : ""}`,
      data: {},
      format: String,
      side: html`<span class="state ${data.stats.is_fuel_enabled ? "good" : ""}">${data.stats.is_fuel_enabled ? "On" : "Off"}</span>`,
    })}
  </section>
  ${cheeseCard(data)}
  <section class="card powerUps">${data.powerUps.map(powerUpTile)}</section>
  <section class="card tileRow">
    ${data.resources.map(item => itemWithName(item, itemInfo(item)))}
  </section>`;

const help = html`<button type="button" class="helpButton towerHelp" aria-label="Help"></button>`;

/** The hunts that are left, and the steps that were made. */
const counters = (hunts: number | string, steps: number | string): TemplateResult =>
  sceneSign(
    html`<span class="left ${Number(hunts) < FEW_HUNTS ? "lowHunts" : ""}"><b>${hunts}</b> HUNTS</span>`,
    html`<span class="left"><b>${steps}</b> STEPS</span>`,
  );

const atEntrance = ({ stats }: Tower): TemplateResult => html`
  ${sceneFrame([
    drawing(tower(look(stats))),
    stats.can_claim
      ? nothing
      : html`<button type="button" class="doorButton door inviting" aria-label="Enter the tower"></button>`,
    help,
    counters("-", "-"),
  ])}
  <section class="card notice">
    <h2>Tower Entrance</h2>
    ${
      stats.can_claim
        ? html`
          <p>You returned to the entrance of the Rift Gauntlet and found a cache of loot.</p>
          ${aquaButton({ text: "Claim", class_name: "claimButton gold medium fluid inviting" })}`
        : aquaButton({ text: "Enter", class_name: "doorButton gold medium fluid" })
    }
  </section>`;

function inTower({ stats, firstFloor, boss, hunter }: Tower): TemplateResult {
  const { floor, hunts_remaining, current_step, is_eclipse_mode, augmentations } = stats;
  const climb = measureClimb(stats);
  return html`
    <div class="climb ${is_eclipse_mode ? "ultimatumActive" : ""}">
      ${sceneFrame([
        keyed(
          floor,
          html`<div class="landing ${floor === firstFloor ? "" : "arriving"}">${drawing(tower(look(stats)))}</div>`,
        ),
        help,
        counters(hunts_remaining, current_step),
      ])}
      ${floorBar(stats, boss)} ${climb.floors.length > 0 ? stairs(climb, boss, hunter) : nothing}
    </div>
    <section class="card active">
      ${
        augmentations.length > 0
          ? html`<button type="button" class="augmentations" aria-label="Active Augmentations">${augmentations.map(augmentationPicture)}</button>`
          : nothing
      }
      ${aquaButton({ text: "Retreat", class_name: "retreatButton red medium fluid" })}
    </section>`;
}

/** The bar of the floor, with the boss at its end. */
const floorBar = (
  { floor, floor_prestige, floor_percent, num_floor_per_prestige }: RiftValourLocationStats,
  boss: MouseModel | undefined,
): TemplateResult => html`
  <button type="button" class="floorBar">
    <b>Floor ${floor}</b>
    ${progressBar(floor_prestige - 1 + floor_percent / 100, num_floor_per_prestige, { steps: num_floor_per_prestige })}
    ${pictureOf(boss?.attributes, "night")}
  </button>`;

/**
 * The stairs. When the record goes on to other floors, nothing moves. Each floor's last step reaches into the
 * next one.
 */
const stairs = (
  { height, floors, player }: Climb,
  boss: MouseModel | undefined,
  hunter: string | undefined,
): TemplateResult => html`
  <div class="stairs" aria-hidden="true">
    ${keyed(
      floors[0]?.id,
      html`
        <div class="shaft" style="--height: ${height}; --climbed: ${player?.bottom ?? 0}">
          ${floors.map(floor => storey(floor, boss)).reverse()}
          ${
            player
              ? html`<span class="climber" style="--left: ${player.left}; --bottom: ${player.bottom}">${picture(hunter, "?")}</span>`
              : nothing
          }
        </div>`,
    )}
  </div>`;

const storey = (
  { id, type, bottom, height, steps }: Storey,
  boss: MouseModel | undefined,
): TemplateResult => html`
  <div class="storey floor_${type}" style="--bottom: ${bottom}; --height: ${height}">
    <b>${id}</b>
    ${steps.map(
      step =>
        html`<i class=${step.state} style="--left: ${step.left}; --bottom: ${step.bottom}"></i>`,
    )}
    ${type === BOSS_FLOOR ? pictureOf(boss?.attributes, "night") : nothing}
  </div>`;

const cheeseCard = ({ riftCheese, gauntletCheese, elixir }: Tower): TemplateResult => html`
  <section class="card">
    ${itemRow(riftCheese, {
      class_name: "riftCheese leadsOn",
      data: {},
      side: riftCheese.isArmed ? html`<span class="state good">Armed</span>` : nothing,
    })}
    ${itemRow(gauntletCheese, { class_name: "gauntletCheese", data: {}, side: armButton(gauntletCheese) })}
    ${itemRow(elixir, {
      ...itemInfo(elixir),
      side: aquaButton({
        text: "Exchange",
        class_name: `small fluid ${elixir.quantity > 0 ? "exchangeButton gold" : "disabled"}`,
      }),
    })}
  </section>`;

const unitOf = (type: string): string => POWER_UPS[type]?.unit ?? "";

const powerUpTile = ({ type, level, levels, isTop, canUpgrade }: PowerUp): TemplateResult => {
  const { name = "", unit, sign } = POWER_UPS[type] ?? {};
  return html`
    <button type="button" class="powerUp ${canUpgrade ? "upgrade" : ""}" data-type=${type}>
      <small>Level ${isTop ? "Max" : level + 1}</small>
      ${sign ? drawnTile(sign, canUpgrade ? "gold" : "parchment") : nothing}
      <b>${name}</b>
      <span>${unit && `+${levels[level]?.value ?? 0} ${unit}`}</span>
    </button>`;
};

export const levelTable = ({ type, description, level, levels }: PowerUp): TemplateResult => html`
  <div class="levelTable">
    <p>${markup(description)}</p>
    <p>Current: <b>${levels[level]?.value ?? 0} ${unitOf(type)}</b></p>
    <table>
      <thead><tr><th>Level</th><th>${unitOf(type)}</th><th>Cost</th></tr></thead>
      ${levels.map(
        ({ value, costs }, index) => html`
          <tr class=${index < level ? "reachedLevel" : (["thisLevel", "nextLevel"][index - level] ?? "")}>
            <td>${index + 1}</td><td>${value}</td>
            <td>${costs.map(cost => costLine(index > level ? cost : { ...cost, quantity: cost.needed }))}</td>
          </tr>`,
      )}
    </table>
  </div>`;

export const activeAugmentations = ({
  augmentations,
  augmentation_data,
}: RiftValourLocationStats): Content =>
  augmentations.map(code => {
    const { name = "", description = "" } = augmentation_data[code] ?? {};
    return row(augmentationPicture(code), markup(name), { text: markup(description) });
  });

/** Texts of the boxes. */
export const texts = {
  help: html`The Valour Rift is home to the ghastly Rift Gauntlet Tower. Inside is an unending stairwell, spiraling forever into an abyss.<br><br>Hunters are tasked with tenaciously climbing this terrifying tower, reaching untold floors and defeating the monsters that lie within.<br><br>Collect Gauntlet Elixirs and exchange them for Gauntlet String Cheese, then head into the tower. The higher you climb, the more secrets you will learn, and the stronger you will become.`,
  retreat: html`Are you sure you want to retreat?<br><br>You will lose any active augmentations and must surpass at least Floor 1 in order to receive a cache reward.`,
  exchange:
    "Exchange Gauntlet Elixir for Gauntlet Cheese. Obtain even more Gauntlet Cheese with Magic Essence.",
  steps: (steps: number, boss = "the boss") =>
    `You are ${steps} steps away from ${plainText(boss)}`,
};
