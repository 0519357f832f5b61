/*
 * Renders the popup for a flight to the palace: the sky with the vault and the airship above, the
 * choices below. One flag switches the whole popup into its take-off state.
 */
import { html, type TemplateResult } from "lit-html";
import type {
  FloatingIslandsAirship,
  FloatingIslandsBoardCell,
} from "#models/locationStats/floating_islands";
import air from "#scenes/floating_islands_sky";
import { dirigible } from "#templates/views/environment_stat/FloatingIslandsDirigibleView";
import { islandPicture } from "#templates/views/environment_stat/FloatingIslandsIslandLayersView";
import { modRow } from "#templates/views/environment_stat/FloatingIslandsSigns";
import {
  launchButton,
  setupSwitch,
} from "#templates/views/environment_stat/MessageFloatingIslandsTravelConfirmView";
import { drawing } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import rocket from "./airship/rocket.svg";
import "./MessageFloatingIslandsSkyPalaceTravelConfirmView.css";

/**
 * The whole object is also handed to setupSwitch, so the setup fields are not read here directly.
 */
interface PalaceTravel {
  airship: FloatingIslandsAirship;
  /** The island type of the vault. */
  vault: string;
  /**
   * Shown as a row among the choices; the palace picture itself is drawn with no mods.
   */
  mods: readonly FloatingIslandsBoardCell[];
  hasSetup: boolean;
  usesSetup: boolean;
  /**
   * The view sets this and renders again when the launch begins.
   */
  isTakingOff: boolean;
}

/**
 * During take-off the sky gets the "active" class and the choices become inert, so neither the
 * setup switch nor the launch button can be used until the popup is rendered without the flag.
 */
export const palaceTravel = (travel: PalaceTravel): TemplateResult => html`
  ${popupTitle("Sky Palace")}
  <div class="sky ${travel.isTakingOff ? "active" : ""}">
    ${drawing(air({ height: "palace" }))}
    <span class="palace">${islandPicture({ mods: {}, power: travel.vault, isVault: true, width: 150 })}</span>
    <span class="clouds"></span>
    <span class="stage">
      ${dirigible({ airship: travel.airship, width: 200 })}
      ${["left", "right"].map(side => html`<img class="booster ${side}" src=${rocket} alt="">`)}
    </span>
  </div>
  <div class="choices" ?inert=${travel.isTakingOff}>
    ${modRow(travel.mods)}
    ${setupSwitch(travel)}
    ${launchButton}
  </div>`;
