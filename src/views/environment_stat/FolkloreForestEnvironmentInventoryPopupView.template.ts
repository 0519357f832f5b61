/*
 * Draws the inventory of the Folklore Forest as one panel for each group of resources, in the
 * order given, with a button below that closes the popup.
 */
import { html, type TemplateResult } from "lit-html";
import type { Resource } from "#templates/views/environment_stat/FolkloreForestView";
import { aquaButton } from "#ui/aqua_button";
import { lootTile } from "#ui/namedTile";
import { popupTitle } from "#ui/popupTitle";
import "./FolkloreForestEnvironmentInventoryPopupView.css";

export interface ResourceGroup {
  name: string;
  /**
   * Highlights the panel of this group; its items are drawn in the same way as the others.
   */
  isHere: boolean;
  items: readonly Resource[];
}

export const forestInventory = (groups: readonly ResourceGroup[]): TemplateResult => html`
  ${popupTitle("Folklore Forest Inventory")}
  ${groups.map(
    ({ name, isHere, items }) => html`
      <section class="panel ${isHere ? "active" : ""}">
        <h3>${name}</h3>
        <div class="things">${items.map(item => lootTile(item))}</div>
      </section>`,
  )}
  ${aquaButton({ text: "Continue", class_name: "continueButton gold medium centered" })}`;
