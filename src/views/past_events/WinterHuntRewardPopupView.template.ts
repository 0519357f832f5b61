/*
 * Renders the loot of a snow golem, one panel for each quality, followed by a panel for the Winter
 * Aura and a button to close. A group without rows says "None" instead of showing an empty list.
 */
import { html, type TemplateResult } from "lit-html";
import { aquaButton } from "#ui/aqua_button";
import { drawnTile, picture } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import aura from "~icons/ice/aura";
import "./WinterHuntRewardPopupView.css";

/**
 * Name and thumbnail are undefined for an item that isn't found; its quantity is still shown.
 */
export interface LootRow {
  name: string | undefined;
  thumbnail: string | undefined;
  quantity: number;
}

/**
 * The quality serves as a class of the panel and the name as its heading.
 */
interface LootGroup {
  quality: string;
  name: string;
  rows: LootRow[];
}

/**
 * The hat changes just the aura panel: its heading, and "+10 Hours" instead of "+5 Hours".
 */
export const golemLoot = (groups: LootGroup[], hasHat: boolean): TemplateResult => html`
  ${popupTitle("The Snow Golem returned with the following loot:")}
  <div class="lootGroups boxList" tabindex="0">
    ${groups.map(
      ({ quality, name, rows }) => html`
        <section class="panel ${quality}">
          <h3>${name}</h3>
          <ul>
            ${rows.length === 0 ? html`<li>None</li>` : rows.map(row)}
          </ul>
        </section>`,
    )}
    <section class="panel winter_aura">
      <h3>${hasHat ? "Aura (Magical Hat)" : "Aura"}</h3>
      <ul><li>${drawnTile(aura, "sky")} <b>Winter Aura</b> <span>${hasHat ? "+10 Hours" : "+5 Hours"}</span></li></ul>
    </section>
  </div>
  ${aquaButton({ text: "Ok", class_name: "gold medium okButton fluid" })}`;

const row = ({ name, thumbnail, quantity }: LootRow): TemplateResult =>
  html`<li>${picture(thumbnail, name)} <b>${markup(name)}</b> <span>(${numberFormat(quantity)})</span></li>`;
