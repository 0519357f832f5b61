/*
 * Draws the harvest bin: a panel for each group of plants with its picture, count and loot tiles,
 * and a button to continue.
 */
import { html, type TemplateResult } from "lit-html";
import type { ForewordFarmHarvestGroup } from "#models/locationStats/foreword_farm";
import { plant } from "#templates/views/environment_stat/ForewordFarmPlotView";
import { aquaButton } from "#ui/aqua_button";
import { lootTile } from "#ui/namedTile";
import { popupTitle } from "#ui/popupTitle";
import { markup } from "#utils/markup";
import "./MessageForewordFarmHarvestSummaryView.css";

/**
 * The plant's `type` serves twice, as a class of the panel and as the key for its drawing. With no
 * groups, only the title and the button remain.
 */
export const harvestSummary = (groups: readonly ForewordFarmHarvestGroup[]): TemplateResult => html`
  ${popupTitle("Harvest Bin")}
  ${groups.map(
    ({ type, quantity, name, items }) => html`
      <section class="panel ${type}">
        <i class="plant">${plant(type)}</i>
        <h3>${quantity} x ${markup(name)}</h3>
        <div class="things">${items.map(lootTile)}</div>
      </section>`,
  )}
  ${aquaButton({ text: "Continue", class_name: "continueButton gold medium centered" })}`;
