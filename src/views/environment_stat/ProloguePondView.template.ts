/*
 * Draws a boat on a pond, with weather, fish and the gear that the player has built. `pond` turns
 * the name of the boat's place into a step for the style, adds the optional layers by their flags,
 * and hands the picture to `forestScene` along with a sign for the loot. It keeps no state, so the
 * same data gives the same picture.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import boat from "#scenes/prologue_pond_boat";
import layer from "#scenes/prologue_pond_layer";
import { forestScene } from "#templates/views/environment_stat/FolkloreForestView";
import { drawing, pictureOf } from "#ui/art";
import { diorama, type Standing } from "#ui/diorama";
import { sceneSign } from "#ui/scene";
import fish from "~icons/game-icons/circling-fish";
import "./ProloguePondView.css";

interface Pond {
  /** The boat's place. */
  state: string;
  /**
   * Brings the storm clouds and the rain, whereas the bolts depend on `hasLightning` alone.
   */
  hasClouds: boolean;
  hasLightning: boolean;
  hasChum: boolean;
  /** Types of the upgrades that the player has built. */
  gear: string[];
  /** The loot of a catch. */
  loot: { item: OwnedItem; min: number; max: number } | undefined;
}

/** The boat's places, from the shore on. */
const STEPS = ["shore", "shallow_water", "deep_water", "stormy_water"];

/** Upgrades in the boat or beside it, by their types. */
const GEAR: Record<string, Standing> = {
  tackle_box: [() => import("~icons/cloth/toolbox"), 17, 37, 2.2],
  fridge_bait_box: [() => import("~icons/ice/cooler"), 60, 37, 2.2],
  fish_net: [() => import("~icons/iron/fishing-net"), 6, 22, 3],
  fishing_line: [() => import("~icons/petal/yarn"), 48, 35, 1.5],
  steam_reel: [() => import("~icons/gold/gears"), 57, 47, 1.8],
};

/**
 * Gear is drawn in the order of `GEAR`, and types that it lacks are passed over. The fishing rod
 * is such a type: it changes the boat's own drawing from "wood" to "carbon". Without loot,
 * `forestScene` gets undefined in place of a sign.
 */
export function pond({ state, ...data }: Pond): TemplateResult {
  const { hasClouds, hasLightning, hasChum, gear, loot } = data;
  // "deep_water" gives 2. An unknown place gives -1 from `indexOf`, which is raised to 0, so the
  // boat stays at the shore.
  const step = Math.max(0, STEPS.indexOf(state));
  return forestScene(
    html`
      <div class="pond ${hasClouds ? "showStormClouds" : ""}" style="--step: ${step}"
        role="img" aria-label="Your boat floating in the pond.">
        <i class="far">${drawing(layer({ layer: "far" }))}</i>
        <i class="clouds">${drawing(layer({ layer: "clouds" }))}</i>
        ${hasLightning ? html`<i class="bolt"></i><i class="small bolt"></i>` : nothing}
        <i class="middle">${drawing(layer({ layer: "middle" }))}</i>
        ${hasChum ? html`<i class="chumFish">${drawing(fish)}</i>` : nothing}
        <div class="boat">
          ${drawing(boat({ rod: gear.includes("fishing_rod") ? "carbon" : "wood" }))}
          ${diorama(Object.entries(GEAR).flatMap(([type, thing]) => (gear.includes(type) ? [thing] : [])))}
        </div>
        <i class="near">${drawing(layer({ layer: "near" }))}</i>
        ${hasClouds ? html`<i class="rain"></i>` : nothing}
      </div>`,
    loot &&
      sceneSign(
        html`<span class="loot">${pictureOf(loot.item)}
          <small>Per Catch</small> ${loot.min}-${loot.max}</span>`,
      ),
  );
}
