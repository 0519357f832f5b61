/*
 * Draws the page on which a vine is planted: the stock, the vines, the embellishments, the bait
 * setting for afterwards and the buttons. The view has already decided what is chosen, open or
 * short of items, and this code turns these flags into classes and ARIA states. The tiles carry
 * their type in `data-type`, which is how a tap finds its way back to the view's choice.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { BeanstalkVine, CastleEmbellishment } from "#models/locationStats/bountiful_beanstalk";
import type { BaitSetting } from "#models/locationStats/folklore_forest";
import type { OwnedItem } from "#models/ownedItem";
import { kindPicture } from "#templates/views/environment_stat/bountiful_beanstalk/castleParts";
import { baitSettingOptions } from "#templates/views/environment_stat/MessageBaitSettingView";
import { aquaButton } from "#ui/aqua_button";
import { costLine } from "#ui/cost";
import { itemTile } from "#ui/item";
import { itemInfo } from "#ui/placePieces";
import { markup } from "#utils/markup";
import "./BountifulBeanstalkPlantVineView.css";

/**
 * A vine as the stats give it, with the player's choice added by the view.
 */
interface Vine extends BeanstalkVine {
  isChosen: boolean;
}

export interface Embellishment extends CastleEmbellishment {
  item: OwnedItem;
  /**
   * The price in units of `item`, shown next to what the player has.
   */
  needed: number;
  /**
   * Whether it can be used with the chosen vine. It is separate from `isChosen` and from `error`,
   * so a tile may be closed without a message.
   */
  isOpen: boolean;
  isChosen: boolean;
  error: string;
}

interface Vines {
  stock: OwnedItem[];
  /**
   * Every vine's price is shown against this one item.
   */
  fertilizer: OwnedItem;
  vines: Vine[];
  embellishments: Embellishment[];
  setting: BaitSetting;
  /**
   * Decides between the green and the disabled look of the Plant button.
   */
  canPlant: boolean;
}

/**
 * Stock without an id is left out of the first card, as it has no tile to show. All vine tiles
 * receive the whole data, because they need the fertilizer for their price.
 */
export const plantVine = (data: Vines): TemplateResult => html`
  <section class="card vineStock acrossColumns">${data.stock.map(item => (item.id === undefined ? nothing : itemTile(item, itemInfo(item))))}</section>
  <section class="vineChoice">
    <h2>Select Your Vine</h2>
    ${data.vines.map(vine => vineTile(vine, data))}
  </section>
  <section class="vineChoice">
    <h2>Select Your Embellishments</h2>
    <p>Each one that you activate will provide a unique bonus for the duration of this visit to the castle.</p>
    ${data.embellishments.map(embellishmentTile)}
  </section>
  <section class="card baitAfterwards">
    <h2>Automatic Bait Setting</h2>
    <p>After leaving the castle, I want to automatically:</p>
    ${baitSettingOptions(data.setting)}
  </section>
  <nav class="plantButtons acrossColumns">
    ${aquaButton({ text: "Cancel", class_name: "cancelButton medium fluid blue" })}
    ${aquaButton({ text: "Plant", class_name: `plantButton medium fluid ${data.canPlant ? "green active" : "disabled"}` })}
  </nav>`;

/**
 * Closed comes before chosen: a tile that can't be used looks disabled even if it is still marked
 * as chosen.
 */
const stateOf = (isOpen: boolean, isChosen: boolean): string =>
  !isOpen ? "disabled" : isChosen ? "active" : "";

/**
 * The words "Floor" and "Room" are cut from the names to save space, the first occurrence only. A
 * mystery room keeps its full name.
 */
function vineTile(vine: Vine, { fertilizer }: Vines): TemplateResult {
  // Takes the first entry of the cost. A vine with an empty cost list needs 0.
  const [{ quantity: needed } = { quantity: 0 }] = vine.cost;
  return html`
    <button type="button" class="card vineTile ${stateOf(vine.can_plant, vine.isChosen)}" data-type=${vine.type} aria-pressed=${vine.isChosen}
      aria-disabled=${!vine.can_plant}>
      <b class="vineName">${markup(vine.name)}</b>
      <span class="destination">${markup(vine.destination_name.replace("Floor", ""))}</span>
      ${costLine({ ...fertilizer, needed })}
      <span>Max Noise: <b>${vine.max_noise_level}</b></span>
      <span class="vineRooms">
        ${vine.rooms.map(
          ({ type, name, rarity }) => html`
            <span class=${rarity === "Guaranteed" ? "guaranteed" : ""}>
              ${kindPicture(type)} <b>${markup(type === "mystery" ? name : name.replace("Room", ""))}</b> <small>${rarity}</small>
            </span>`,
        )}
      </span>
    </button>`;
}

/**
 * An error is added below the description and doesn't replace it. As with the vines,
 * `aria-disabled` only announces the state: the button can still receive a click.
 */
const embellishmentTile = (each: Embellishment): TemplateResult => html`
  <button type="button" class="card embellishmentTile ${stateOf(each.isOpen, each.isChosen)}" data-type=${each.type} aria-pressed=${each.isChosen}
    aria-disabled=${!each.isOpen}>
    <b class="vineName">${markup(each.name)}</b>
    ${costLine({ ...each.item, needed: each.needed })}
    <span class="embellishmentWords">${markup(each.description)}</span>
    ${each.error ? html`<span class="embellishmentWords error">${markup(each.error)}</span>` : nothing}
  </button>`;
