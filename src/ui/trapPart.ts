import { html, type TemplateResult } from "lit-html";
import type { ItemModel } from "#models/ItemModel";
import type { TrapSlot } from "#models/TrapModel";
import { drawing, pictureOf } from "#ui/art";
import bait from "~icons/game-icons/cheese-wedge";
import base from "~icons/game-icons/flat-platform";
import trinket from "~icons/game-icons/gem-pendant";
import skin from "~icons/game-icons/large-paint-brush";
import weapon from "~icons/game-icons/wolf-trap";
import "./trapPart.css";

const SIGNS: Record<TrapSlot, string> = { weapon, base, bait, trinket, skin };

export const partNames: Record<TrapSlot, string> = {
  weapon: "Weapon",
  skin: "Skin",
  base: "Base",
  trinket: "Charm",
  bait: "Cheese",
};

/** The trap's parts in the order in which a setup shows them. */
export const parts = Object.keys(partNames) as TrapSlot[];

/** The picture of a part of the trap or, without an item, the outline of what is missing. */
export const trapPart = (slot: TrapSlot, item: ItemModel | undefined): TemplateResult =>
  item
    ? pictureOf(item.attributes)
    : html`<span class="tile missingPart">${drawing(SIGNS[slot])}</span>`;
