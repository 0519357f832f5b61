import { html, nothing, type TemplateResult } from "lit-html";
import { drawing, type Packed, picture } from "#ui/art";
import { shieldStatus } from "#ui/shieldStatus";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import "../ui/editTrap.css";
import "../ui/trapPart.css";
import "./CampView.css";

/** Stands for the bait when none is armed. */
const cheese = () => import("~icons/game-icons/cheese-wedge");
const charm = () => import("~icons/game-icons/gem-pendant");

interface Camp {
  parts: CampParts;
  shieldSeconds: number;
  /** Tells why the weapon or the bait does nothing here. */
  trapWarning?: string;
  baitWarning?: string;
  bait: Component;
  charm: Component;
  hasCharmSlot: boolean;
}

/** Sections that are views of their own. */
export type CampParts = Record<"land" | "trapImage" | "areaProgress" | "news", HTMLElement>;

/** The armed item of one kind. Without a name none is armed. */
export interface Component {
  name?: string;
  thumbnail?: string;
  quantity: number;
}

export const camp = ({ parts, ...data }: Camp): TemplateResult => html`
  <section class="trapSummary card">
    ${trapBox(parts, data)}
    ${component("bait", "Cheese", cheese, data.bait, data.baitWarning)}
    ${data.hasCharmSlot ? component("trinket", "Charms", charm, data.charm) : html`<span class="component panel hidden">${drawing(charm)}</span>`}
  </section>
  <div class="news">${parts.areaProgress} ${parts.news}</div>`;

/** The box of the trap. All of it leads to the trap, except for the shield on it. */
const trapBox = (
  { land, trapImage }: CampParts,
  { shieldSeconds, trapWarning }: Omit<Camp, "parts">,
) => html`
  <div class="goldWrapper panel ${trapWarning ? "warning" : ""}">
    <div class="trapLand">${land}</div>
    <a class="goldenShieldLink" href="#/shield">${shieldStatus(shieldSeconds)}</a>
    ${trapImage}
    ${trapWarning ? html`<span class="state warning">${trapWarning}</span>` : nothing}
    <a class="editTrap wide" href="#/trap">Tap to edit trap</a>
  </div>`;

const component = (
  classification: string,
  label: string,
  icon: Packed,
  { name, thumbnail, quantity }: Component,
  warning?: string,
): TemplateResult => html`
  <a class="component panel ${classification} ${warning ? "warning" : ""}"
    href="#/inventory/hint/${classification}">
    <span class="count"><span class="caption">${label}</span> <b>${numberFormat(quantity)}</b></span>
    ${
      name === undefined
        ? html`<span class="tile missingPart" role="img" aria-label="Unknown Item">${drawing(icon)}</span>`
        : picture(thumbnail, name, "gold")
    }
    ${
      warning
        ? html`<span class="state warning">${warning}</span>`
        : html`<span class="armed">${name === undefined ? "None armed" : markup(name)}</span>`
    }
  </a>`;
