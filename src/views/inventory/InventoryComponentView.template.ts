import { html, nothing, type TemplateResult } from "lit-html";
import { guard } from "lit-html/directives/guard.js";
import type { TrapComponent } from "#models/trapComponent";
import { componentRow } from "#templates/views/inventory/componentRow";
import { emptyPage } from "#ui/emptyPage";
import { searchField } from "#ui/searchBar";
import "./InventoryComponentView.css";

interface ComponentList {
  term: string;
  /** The text of the button that opens the choices. */
  button: "Filter" | "Sort";
  /** Something has been chosen, so that the list is shorter or in another order. */
  isNarrowed: boolean;
  rows: TrapComponent[];
}

export const componentList = (list: ComponentList): TemplateResult => html`
  <div class="searchBar">
    ${searchField("Search", list.term)}
    <button type="button" class="filterBtn ${list.isNarrowed ? "active" : ""}">${list.button}</button>
  </div>
  <div class="rows">
    ${list.rows.map(component => {
      const { item, owned } = component;
      return guard([item, owned.quantity, owned.isArmed], () => componentRow(component, "full"));
    })}
    ${list.rows.length === 0 ? emptyPage("no matching items") : nothing}
  </div>
  <div class="scrollBottomDetector"></div>`;
