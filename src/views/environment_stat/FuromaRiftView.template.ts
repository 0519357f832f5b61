/*
 * Draws the rift as a scene, a droid card with its belt of batteries, the bait sets and the
 * materials. The droid card holds two pages side by side: the state of charging or discharging,
 * and the plan for a tapped battery; isPlanOpen swaps them and makes the hidden one inert. The
 * view computes all numbers, while this code picks words, classes and buttons. Buttons carry
 * data-index or data-mode, which the view's tap handlers read back.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { Cost } from "#models/cost";
import {
  type DroidBattery,
  type FuromaRiftLocationStats,
  getLights,
  look,
} from "#models/locationStats/rift_furoma";
import type { OwnedItem } from "#models/ownedItem";
import rift from "#scenes/rift_furoma";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { itemRow } from "#ui/item";
import { itemCell, itemCells } from "#ui/itemCell";
import { progressBar } from "#ui/progressBar";
import { sceneFrame, sceneSign } from "#ui/scene";
import { itemHref } from "#utils/link";
import { formatShortHand, numberFormat, toPercent } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import "./FuromaRiftView.css";

export interface Battery {
  /**
   * Counts from zero; the player sees index + 1.
   */
  index: number;
  /** The battery's charge in percent. */
  fill: number;
  /**
   * Serves as a CSS class too. The empty state covers batteries that are not built and cannot be
   * built now, as well as batteries above the starting charge in the pagoda.
   */
  state: "using" | "selected" | "spent" | "usable" | "purchasable" | "";
  isChosen: boolean;
  /** The battery would be charged by the action that is offered. */
  isPreview: boolean;
}

/** What the player can do with the battery that they have tapped. */
export type Plan = { index: number; isPreview?: boolean } & (
  | { kind: "spent" | "later" }
  | { kind: "construct"; costs: readonly Cost[]; power: number; luck: number }
  | { kind: "short" | "ready"; needed: number; missing: number }
);

export interface BaitSet {
  /**
   * The key of the set in the view's table; it returns through data-mode when the set is tapped.
   */
  mode: string;
  name: string;
  thumbnail: string | undefined;
  /**
   * Undefined if the set has several items and none is armed.
   */
  quantity: number | undefined;
  /** One of the items is armed. */
  isActive: boolean;
  isCharm: boolean;
}

interface Rift {
  stats: FuromaRiftLocationStats;
  enerchi: number;
  /** There is enough energy for all batteries that are built. */
  isCharged: boolean;
  /**
   * Both numbers count from the lower bound of the battery in use, not from zero energy.
   */
  usage: { left: number; capacity: number };
  batteries: readonly Battery[];
  /**
   * May still be set while isPlanOpen is false, so that the page keeps its text as it slides out.
   * Use isPlanOpen to tell whether a plan is open.
   */
  plan: Plan | undefined;
  isPlanOpen: boolean;
  sets: readonly BaitSet[];
  materials: readonly OwnedItem[];
}

/**
 * Both pages are rendered each time, and the class "swap" goes with the open plan. The recall
 * button exists only in the pagoda, where the charging page gives way to the discharging one.
 */
export function furomaRift(data: Rift): TemplateResult {
  const { stats, batteries } = data;
  const { in_pagoda } = stats;
  return html`
    ${sceneFrame([
      drawing(rift({ in_pagoda, charge: lightsOf(data) })),
      html`<button type="button" class="helpButton" aria-label="Help"></button>`,
      sceneSign(in_pagoda ? "Pagoda" : "Training Grounds"),
    ])}
    <section class="card droid">
      <h2>Stored Enerchi: ${data.enerchi}</h2>
      <div class="pages ${data.isPlanOpen ? "swap" : ""}">
        <div ?inert=${data.isPlanOpen}>${in_pagoda ? discharging(data) : charging(data)}</div>
        <div ?inert=${!data.isPlanOpen}>${data.plan ? planPage(data.plan) : nothing}</div>
      </div>
      <div class="belt" style="--columns: ${columnsOf(batteries.length)}">${batteries.map(batteryButton)}</div>
    </section>
    <section class="card">${itemCells(data.sets.map(setCell))}</section>
    <section class="card">
      ${data.materials.map(item => itemRow(item, { href: itemHref(item.id), format: formatShortHand }))}
    </section>
    ${in_pagoda ? aquaButton({ text: "Recall Droid From Pagoda", class_name: "leave-button medium fluid red" }) : nothing}`;
}

/** In the plan of a charge the droid shines as it will then. */
const lightsOf = ({ stats, plan, isPlanOpen, batteries }: Rift): number =>
  !stats.in_pagoda && isPlanOpen && plan?.isPreview
    ? getLights(plan.index + 1, batteries.length)
    : look(stats).charge;

/** Batteries stand in rows of the same length, with six at most. */
const columnsOf = (count: number): number => Math.ceil(count / Math.ceil(count / 6 || 1));

/**
 * The invitation to tap appears once the stored energy covers the highest battery that is built.
 */
const charging = ({ isCharged }: Rift): TemplateResult => html`
  <p>Hunt here to charge your batteries!${isCharged ? html`<br><br><b>Tap on a battery to continue!</b>` : nothing}</p>`;

/**
 * The bonus is that of the battery in use, looked up by charge_level; a level without an entry in
 * droid shows zero for both values.
 */
function discharging({ stats, usage: { left, capacity } }: Rift): TemplateResult {
  const { charge_level, droid } = stats;
  const { power = 0, luck = 0 } = droid[charge_level] ?? {};
  // A capacity of zero would make the division meaningless, so the bar stays empty then.
  const percent = capacity > 0 ? toPercent(left / capacity) : 0;
  return html`
    <p><b>Battery #${charge_level + 1} in use</b></p>
    ${progressBar(percent, 100, { text: `Usage: ${left}/${capacity}` })}
    <p class="bonus"><span><b>+${formatShortHand(power)}</b> Power</span> <span><b>+${formatShortHand(luck)}</b> Luck</span></p>`;
}

/**
 * The kind decides which fields exist: costs come only with "construct", needed and missing only
 * with "short" and "ready". A new kind needs its own case, or nothing is returned for it.
 */
function planPage(plan: Plan): Content {
  const { index } = plan;
  const title = html`<b>Battery #${index + 1}</b>`;
  switch (plan.kind) {
    case "spent":
      return html`<p>${title}<br>This battery is out of Enerchi!</p>`;
    case "later":
      return html`<p>${title}<br>You'll need to construct all smaller batteries before starting work on this one.</p>`;
    case "construct":
      // A material is marked as missing when the player has less than needed: 4/5 is marked, 5/5
      // is not. The button is drawn in either case.
      return html`
        <div class="building">
          <p class="number">${title}</p>
          ${plan.costs.map(
            ({ name, quantity, needed }) => html`
            <p class="material ${quantity < needed ? "missing" : ""}">${markup(name)} <b>${quantity}/${needed}</b></p>`,
          )}
          <p class="caption">${effects(plan)} while active</p>
          ${aquaButton({ text: "Construct!", class_name: "construct small gold", data: { index } })}
        </div>`;
    // Offers no button, so the pagoda cannot be entered from this page until the energy suffices.
    case "short":
      return html`<p>These batteries will need ${numberFormat(plan.needed)} total stored Enerchi. You'll need ${numberFormat(plan.missing)} more to fill them.</p>`;
    case "ready":
      // A charge takes in all smaller batteries, hence the plural: index 0 reads "this battery",
      // index 2 reads "these 3 batteries".
      return html`
        <div class="building">
          <p><i>Charge ${index === 0 ? "this battery" : `these ${index + 1} batteries`} with ${numberFormat(plan.needed)} total Enerchi and enter the Grand Pagoda?</i></p>
          ${aquaButton({ text: "Go!", class_name: "enter small gold", data: { index } })}
        </div>`;
  }
}

/**
 * A bonus of zero turns into false and is filtered out, so "and" appears only between two real
 * bonuses. If both are zero the result is an empty string.
 */
const effects = ({ power, luck }: Pick<DroidBattery, "power" | "luck">): string =>
  [power > 0 && `+${formatShortHand(power)} Power`, luck > 0 && `+${formatShortHand(luck)} Luck`]
    .filter(Boolean)
    .join(" and ");

/**
 * Words for the label that screen readers speak. "usable" is left empty on purpose of the fallback
 * in batteryButton, which then speaks the fill in percent. The Record type demands an entry for
 * each state.
 */
const STATES: Record<Battery["state"], string> = {
  using: "in use",
  selected: "full",
  spent: "out of Enerchi",
  usable: "",
  purchasable: "can be constructed",
  "": "not constructed",
};

/**
 * The fill reaches the stylesheet as --fill. A usable battery at 47 is labelled "Battery 1: 47%"
 * for index 0, while one in use is labelled "in use" without its percentage.
 */
const batteryButton = ({
  index,
  fill,
  state,
  isChosen,
  isPreview,
}: Battery): TemplateResult => html`
  <button type="button" class="battery level${index} ${state} ${state === "using" ? "inviting" : ""} ${isChosen ? "active" : ""} ${isPreview ? "preview" : ""}"
    data-index=${index} style="--fill: ${fill}%" aria-label="Battery ${index + 1}: ${STATES[state] || `${fill}%`}">
    <b>${index + 1}</b>
  </button>`;

/**
 * What remains in picture is the thumbnail and the quantity. Charms and armed items get the short
 * number format, other sets the plain number.
 */
const setCell = ({ mode, name, isActive, isCharm, ...picture }: BaitSet): TemplateResult =>
  itemCell(
    { name, ...picture },
    {
      class_name: `flag-set ${isActive ? "active" : ""}`,
      data: { mode },
      format: isActive || isCharm ? formatShortHand : String,
      text: isActive ? html`<span class="state good">Armed</span>` : nothing,
    },
  );

export const help = html`Hunt here using <b>String Cheese</b> to collect <b>Enerchi</b>! Charge up <b>batteries</b> with Enerchi to send your <b>Combat Droid</b> into the <b>Grand Pagoda</b>!<br><br>Once in the Pagoda, hunt for powerful mice by arming Rift <b>Combat, Sucheese, Glutter, Rumble, and Onyx Cheese</b>!<br><br>Want to collect faster? Arm <b>Enerchi Charms</b>! Hyyaaaaa!!`;
