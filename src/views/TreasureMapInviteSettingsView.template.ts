/*
 * Draws the popup for a map's settings: a button for each invite mode, the switch for the listing,
 * and the buttons to cancel or save. It keeps no state, so the view draws it again after each
 * change. The view finds taps by class names such as modeRow and listedSwitch, and reads the
 * chosen mode from data-mode.
 */
import { html, type TemplateResult } from "lit-html";
import type { TreasureMapRecord } from "#models/TreasureMapRecord";
import { aquaButton } from "#ui/aqua_button";
import { popupTitle } from "#ui/popupTitle";
import { switchRow } from "#ui/switch";
import { markup } from "#utils/markup";
import "./TreasureMapInviteSettingsView.css";

interface Settings {
  model: TreasureMapRecord;
  /**
   * The mode picked in the popup. It can differ from the model's invite_mode until the settings
   * are saved.
   */
  mode: string;
  isListed: boolean;
  /**
   * False disables the switch.
   */
  canList: boolean;
}

/**
 * A mode that equals none of the model's keys leaves every button unselected.
 */
export const mapSettings = ({ model, mode, isListed, canList }: Settings): TemplateResult => html`
  ${popupTitle("Map Settings")}
  <div class="modes" role="group" aria-label="Who may join">
    ${model.invite_modes.map(
      key => html`
        <button type="button" class="modeRow panel ${key === mode ? "selected" : ""}" data-mode=${key}
          aria-pressed=${key === mode}>
          <b>${model.invite_mode_names[key]}</b>
          <span class="caption">${markup(model.invite_mode_descriptions[key])}</span>
        </button>`,
    )}
  </div>
  ${switchRow({
    label: html`<b>${isListed ? "Listed" : "Unlisted"}</b><br>
      <span class="caption">Listed maps will appear in the<br>Community Map Listing.</span>`,
    isOn: isListed,
    isDisabled: !canList,
    class_name: "listedSwitch",
  })}
  <div class="buttons">
    ${aquaButton({ text: "Cancel", class_name: "cancelButton blue medium" })}
    ${aquaButton({ text: "Save Settings", class_name: "saveButton gold medium" })}
  </div>`;
