/*
 * Draws the question before a flight: the island seen through the oculus, its mods, the switch for
 * the saved setup and the launch button. `islandTravel` joins these pieces from one plain object
 * and keeps no state. The switch and the button are exported on their own, so another template can
 * use them without the island's data.
 */
import { html, type TemplateResult } from "lit-html";
import type { FloatingIslandsBoardCell } from "#models/locationStats/floating_islands";
import { islandPicture } from "#templates/views/environment_stat/FloatingIslandsIslandLayersView";
import { modRow, oculusLens } from "#templates/views/environment_stat/FloatingIslandsSigns";
import { aquaButton } from "#ui/aqua_button";
import { popupTitle } from "#ui/popupTitle";
import { switchRow } from "#ui/switch";
import { countMods } from "#views/environment_stat/FloatingIslandsUtil";
import "./MessageFloatingIslandsTravelConfirmView.css";

interface IslandTravel {
  name: string;
  power: string;
  mods: readonly FloatingIslandsBoardCell[];
  oculusLevel: number | undefined;
  isHigh: boolean;
  hasSetup: boolean;
  usesSetup: boolean;
}

export const islandTravel = (travel: IslandTravel): TemplateResult => html`
  ${popupTitle(html`${travel.name} Island`)}
  <div class="sight ${travel.isHigh ? "paragon" : ""}">
    ${oculusLens(
      travel.oculusLevel,
      islandPicture({
        mods: countMods(travel.mods.map(({ type }) => type)),
        power: travel.power,
        isHigh: travel.isHigh,
        width: 150,
        animate: true,
      }),
      "Looking at island through the oculus",
    )}
  </div>
  ${modRow(travel.mods)}
  ${setupSwitch(travel)}
  ${launchButton}`;

/**
 * Built once when the module loads. `islandTravel` stands above it but reads it only when called,
 * after this line has run.
 */
export const launchButton = aquaButton({
  text: "Launch",
  class_name: "launchButton gold medium fluid",
});

/**
 * Without a setup the switch is disabled and its visible label says "No Setup Found", while the
 * spoken label still begins with "Use saved setup".
 */
export const setupSwitch = ({
  hasSetup,
  usesSetup,
}: Pick<IslandTravel, "hasSetup" | "usesSetup">): TemplateResult =>
  switchRow({
    label: hasSetup ? "Use Saved Setup" : "No Setup Found",
    aria_label: `Use saved setup${hasSetup ? "" : ": No Setup Found"}`,
    isOn: usesSetup,
    isDisabled: !hasSetup,
    class_name: "useSetup",
  });
