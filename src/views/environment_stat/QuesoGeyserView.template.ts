/*
 * Draws the geyser's screen and the texts of its boxes from data that the view has prepared.
 * quesoGeyser() lays out the frame that is common to the states, and state() picks the card in the
 * middle by stats.state: corks to build, pressure and eruption types, a running eruption, or the
 * nest to claim. The class names and data attributes written here are what the view's taps look
 * for, so the two must change together.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { type Cost, isMissing } from "#models/cost";
import type { Spice } from "#models/locationStats/queso_canyon";
import { CORKS, look, type QuesoGeyserLocationStats } from "#models/locationStats/queso_geyser";
import type { OwnedItem } from "#models/ownedItem";
import geyser from "#scenes/queso_geyser";
import {
  type Blend,
  quesoCheeses,
  quesoScene,
  tonicRow,
  type Wildfire,
} from "#templates/views/environment_stat/QuesoBaseView";
import { type Advice, advice } from "#ui/advice";
import { aquaButton } from "#ui/aqua_button";
import { drawing, drawnTile, picture, type Tint } from "#ui/art";
import { gauge } from "#ui/gauge";
import { itemTile } from "#ui/item";
import { itemInfo } from "#ui/placePieces";
import { row } from "#ui/row";
import { itemWithName } from "#ui/withName";
import { markup } from "#utils/markup";
import padlock from "~icons/game-icons/padlock";
import nest from "~icons/gold/nest-eggs";
import dust from "~icons/gold/sparkles";
import cork from "~icons/wood/champagne-cork";
import "./QuesoGeyserView.css";

export interface Cork {
  /**
   * The key of the cork in stats.corks. It also picks the tile's tint and returns to the view
   * through the row's data when the cork is tapped.
   */
  type: string;
  name: string;
  /**
   * Affects only the look of the row; the Build button in the cork's box is judged by the costs
   * instead.
   */
  canBuild: boolean;
  /**
   * Each cost holds both the owned quantity and the needed one.
   */
  costs: Cost[];
}

interface Geyser {
  stats: QuesoGeyserLocationStats;
  /**
   * Becomes a class of the scene's wrapper, next to the state, so the styles can follow both.
   */
  heat: Spice;
  warning: Advice | undefined;
  materials: OwnedItem[];
  corks: Cork[];
  tonic: OwnedItem;
  blends: readonly Blend[];
  /**
   * Required here, whereas the canyon passes it only once the player knows of the cheese.
   */
  wildfire: Wildfire;
}

/** The colours of the corks' tiles. */
const TINTS: Tint[] = ["parchment", "moss", "steel", "gold"];

export const quesoGeyser = (data: Geyser): TemplateResult => html`
  <div class="heat ${data.heat} ${data.stats.state ?? ""}">${quesoScene(geyser(look(data.stats)), [
    html`<button type="button" class="geyser" aria-label="Queso Geyser"></button>`,
    data.stats.state === "corked" ? pressureGauge(data.stats) : nothing,
  ])}</div>
  ${advice(data.warning)}
  <section class="card tileRow">
    ${data.materials.map(item => itemWithName(item, { format: String, ...itemInfo(item) }))}
  </section>
  ${state(data)}
  <section class="card">${tonicRow(data.tonic, data.stats.is_wild_tonic_enabled, String)}</section>
  ${quesoCheeses(data.blends, data.wildfire, false)}`;

/**
 * The gauge runs from -90 to 90, so a progress of 0 to 180 is shifted by 90: 0 points to the left
 * end, 90 to the middle, 180 to the right end. The label shows the real pressure, which is a
 * separate number from the progress.
 */
const pressureGauge = ({ pressure, max_pressure, pressure_gauge }: QuesoGeyserLocationStats) =>
  gauge(pressure_gauge.progress - 90, `${pressure} kPa`, {
    from: -90,
    to: 90,
    ends: ["0", max_pressure],
  });

/** The card for the geyser's present state. */
function state({ stats, corks }: Geyser) {
  // The meaning of state_data depends on the state: it is a key into stats.corks while corked, and
  // a key into stats.eruptions during an eruption. Don't read it before the state has been tested.
  const { state_data, nest_loot } = stats;
  if (stats.state === "collecting")
    return html`<section class="card corks">${corks.map(corkRow)}</section>`;
  if (stats.state === "corked") {
    // A key without a cork leaves this undefined; the card then has no name and says 0 kPa, and
    // the hunts are still shown.
    const built = stats.corks[state_data];
    return html`
      ${huntsLeft(stats, built?.name, `Max Pressure: ${built?.max_pressure ?? 0} kPa`)}
      ${eruptionTypes(stats)}`;
  }
  // An eruption shows the nest as well, but without a button, since claiming belongs to the next
  // state.
  if (stats.state === "eruption")
    return html`${huntsLeft(stats, stats.eruptions[state_data]?.name)} ${nestCard(nest_loot)}`;
  // The state alone isn't enough for the button: can_claim must be set too, otherwise the card
  // shows only the size of the nest.
  if (stats.state === "claim")
    return nestCard(
      nest_loot,
      stats.can_claim
        ? aquaButton({ text: "Claim", class_name: "claimButton gold medium fluid inviting" })
        : undefined,
    );
  // Reached when the state is absent or is none of the four above; the rest of the screen is drawn
  // as usual.
  return nothing;
}

/**
 * The tint is found by the cork's position in CORKS, so TINTS must keep the same order and length.
 * The shown quantity is capped at the need: 12 owned of 5 reads 5/5, while 3 owned reads 3/5. The
 * shortage is judged on the uncapped cost, before the quantity becomes text.
 */
const corkRow = ({ type, name, canBuild, costs }: Cork): TemplateResult =>
  row(drawnTile(cork, TINTS[CORKS.indexOf(type)]), markup(name), {
    class_name: `cork ${type} ${canBuild ? "canBuild" : ""}`,
    data: { type },
    side: html`
      <span class="requirements">${costs.map(cost => {
        const isShort = isMissing(cost);
        return itemTile(
          { ...cost, quantity: `${Math.min(cost.quantity, cost.needed)}/${cost.needed}` },
          { class_name: isShort ? "missing" : "obtained" },
        );
      })}</span>`,
  });

/**
 * Shared by the corked and the eruption state. Only the corked one passes a text, the greatest
 * pressure; the empty default leaves the paragraph out.
 */
const huntsLeft = (
  { hunts_remaining }: QuesoGeyserLocationStats,
  name: string | undefined,
  text = "",
): TemplateResult => html`
  <section class="card hunts">
    <div>
      <h2>${markup(name)}</h2>
      ${text ? html`<p>${text}</p>` : nothing}
    </div>
    <p class="left"><b>${hunts_remaining}</b> HUNTS REMAINING</p>
  </section>`;

/** The types of eruptions, with the largest on top. */
const eruptionTypes = ({ eruptions, pressure }: QuesoGeyserLocationStats) => html`
  <section class="card">
    <h2>Types of Eruptions</h2>
    <ol class="eruptions">
      ${Object.values(eruptions)
        .reverse()
        .map(
          ({ name, required_pressure, is_locked }) => html`
            <li class="${pressure >= required_pressure ? "reached" : ""} ${is_locked ? "locked" : ""}">
              <span>${markup(name.replace(" Eruption", ""))}</span>
              ${is_locked ? html`<span class="lock" role="img" aria-label="locked">${drawing(padlock)}</span>` : nothing}
              <b>${required_pressure} kPa</b>
            </li>`,
        )}
    </ol>
  </section>`;

/**
 * Without a button the slot is undefined, which lit-html renders as nothing. So one card serves
 * both the eruption, where the nest still grows, and the claim.
 */
const nestCard = (size: number, button?: TemplateResult): TemplateResult => html`
  <section class="card nest">
    ${row(drawnTile(nest, "wood"), "Dragon Nest", {
      side: html`<p class="left"><b>${size}</b> Nest Size</p>`,
    })}
    ${button}
  </section>`;

/** The text of the question. `dustItem`: the item that adds the rewards in the preview. */
export const claimText = (
  { nest_loot, dusted_loot_preview }: QuesoGeyserLocationStats,
  dustItem: OwnedItem,
): TemplateResult => html`
  <div class="nestClaim">
    <p>Your nest has grown to size <b>${nest_loot}</b></p>
    <section class="panel">
      <h3>Dusted Rewards</h3>
      <p>Use ${markup(dustItem.name)} to add special rewards!</p>
      <p>You have: ${dustItem.quantity}</p>
      <div>
        ${dusted_loot_preview.map(({ slot, thumb }) => html`<span class="slot ${slot}">${picture(thumb)}</span>`)}
        <span class="slot rare">${drawnTile(dust, "berry")}</span>
      </div>
    </section>
  </div>`;

/**
 * A constant, because the text needs nothing from the stats; getTonic() of the view hands it over
 * as it is.
 */
export const tonicText = html`
  <p>Activate Wild Tonic to gain an edge in the Queso Geyser!</p>
  <ul class="tonicEffects">
    <li>Double the Cork Bark looted from mice</li>
    <li>Double the pressure increased per catch</li>
    <li>Double the amount of Nest Size growth</li>
  </ul>`;

export const helpText = html`Collect materials to build a cork then plug the geyser to start building pressure. Every mouse caught will build pressure.<br><br>Once the cork pops, it will trigger an eruption! Hunt for Geyser Dragon mice during an eruption to make them drop loot into the nest.<br><br>Once the eruption safely ends, you can loot the nest for spicy rewards!`;

/** Tells what happens at the geyser now. */
export function geyserText({ state: stage, pressure, state_name }: QuesoGeyserLocationStats) {
  // The keys must match the values of stats.state. All four texts are built at each call, so they
  // may only use fields that can be read in every state.
  const texts = {
    collecting: "Collect bark from mice and build a cork to plug the geyser.",
    corked: html`Catch mice to build up pressure in the geyser to cause an eruption!<br><br>The current pressure is ${pressure} kPA.`,
    eruption: html`The geyser has erupted and caused a ${markup(state_name)}!<br><br>The airborne molten queso is attracting powerful dragon mice. Catch them to have their loot drop into the dragon nest to collect later!`,
    claim:
      "The eruption has ended and any mice caught have dropped loot into the nest. Claim it now!",
  };
  // Without a state there is nothing to tell, and the result is undefined.
  return stage ? texts[stage] : undefined;
}
