/*
 * Draws a popup to choose power types and one stat to sort by. The chosen state is passed in and
 * shown through aria-pressed; nothing is kept here. The view finds the taps by data-power,
 * data-stat and the classes of the two buttons at the bottom, so these names have to match its
 * handlers.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { PowerTypeRecord } from "#models/PowerTypeModel";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { STATS, type Stat } from "#ui/statBar";
import "./MessageInventoryComponentFilterView.css";

interface Filter {
  /**
   * Several can be chosen at once, as each has its own flag. An empty list removes the whole
   * section and shortens the title to "Sort by".
   */
  powerTypes: (Partial<PowerTypeRecord> & { isChosen: boolean })[];
  /**
   * At most one stat is pressed; undefined leaves all of them unpressed.
   */
  sortStat: Stat | undefined;
}

/**
 * The stat buttons follow the entries of STATS, so a new entry there gets a button here. Only
 * cheese_effect has its label replaced.
 */
export const componentFilter = ({ powerTypes, sortStat }: Filter): TemplateResult => html`
  ${popupTitle(powerTypes.length > 0 ? "Filter and Sort" : "Sort by")}
  ${
    powerTypes.length > 0
      ? html`
        <section>
          <h3>Power Types</h3>
          <div class="powerTypes">
            ${powerTypes.map(
              ({ type, name, icon, isChosen }) => html`
                <button type="button" class="panel choice" data-power=${type} aria-pressed=${isChosen}>
                  ${picture(icon, name, "medal")} ${name}
                </button>`,
            )}
          </div>
        </section>`
      : nothing
  }
  <section>
    ${powerTypes.length > 0 ? html`<h3>Sort</h3>` : nothing}
    <div class="stats">
      ${Object.entries(STATS).map(
        ([stat, { label, sign }]) => html`
          <button type="button" class="panel choice" data-stat=${stat} aria-pressed=${stat === sortStat}>
            ${drawing(sign)} ${stat === "cheese_effect" ? "Freshness" : label}
          </button>`,
      )}
    </div>
  </section>
  <div class="buttons">
    ${aquaButton({ text: "Clear", class_name: "clearButton medium blue fluid" })}
    ${aquaButton({ text: "Ok", class_name: "okButton medium gold fluid" })}
  </div>`;
