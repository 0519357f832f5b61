/*
 * Fills three popups about the mice of a battle: the support mice, the last wave and a single
 * mouse. The first and the third also offer items to arm, and both leave the choice of button to
 * one function that goes by the item's state. Nothing is remembered here, so a change such as
 * “Arming...” appears only when the popup is drawn again with new flags.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import { aquaButton } from "#ui/aqua_button";
import { picture, pictureOf } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { link } from "#utils/link";
import { type Content, markup, plainText } from "#utils/markup";
import { ucfirst } from "#utils/StringUtil";
import "./DesertWarpathInfoMessageBoxView.css";

interface Portrait {
  name: string;
  image: string | undefined;
}

/**
 * An owned item with two facts added by the caller. `isCrafted` matters only when the player has
 * none left, because it decides where to get more.
 */
export interface Bait extends OwnedItem {
  /** The item is crafted, because no shop sells it. */
  isCrafted: boolean;
  /** The item is being armed. */
  isArming: boolean;
}

interface Soldier extends Portrait {
  /** The group's name: "archer". */
  group: string;
  /** The power type that is best against the mouse. */
  weakness: { name?: string; icon?: string } | undefined;
  /**
   * Charms have the same shape as bait, so that `itemButton` serves both.
   */
  charms: readonly Bait[];
}

const figure = ({ name, image }: Portrait, text: string): TemplateResult => html`
  <figure>${picture(image, name, "wood")}
    <figcaption><b>${markup(name)}</b><br>${text}</figcaption>
  </figure>`;

export const supportMice = (
  general: Portrait,
  supply: Portrait,
  bait: Bait,
): TemplateResult => html`
  ${popupTitle("Support Mice")}
  ${figure(general, "Will demoralize wave if caught!")}
  ${figure(supply, "Will strengthen wave if missed!")}
  <p>Arm VEZEV|orez+ to increase your chance of encountering the Crimson Commander Mouse and avoiding the Caravan Guard Mouse!</p>
  ${itemButton(bait)}`;

export const lastWave = (guard: Portrait, boss: Portrait): TemplateResult => html`
  ${popupTitle("Wave 4")} ${figure(guard, "Catch all 12 to ...")} ${figure(boss, "The boss...")}`;

/**
 * The weakness and the charms are optional: an undefined weakness or an empty list drops the whole
 * passage, including its introduction.
 */
export const aboutMouse = ({
  name,
  image,
  group,
  weakness,
  charms,
}: Soldier): TemplateResult => html`
  ${popupTitle(markup(name))}
  <p class="caption">${ucfirst(group)}</p>
  <div class="portrait">${picture(image, name, "wood")}</div>
  ${
    weakness
      ? html`<p class="weakness">Weak against: ${picture(weakness.icon, weakness.name, "medal")} <b>${markup(weakness.name)} Power Type</b></p>`
      : nothing
  }
  ${
    charms.length > 0
      ? html`
        <p>Arm one of these charms for a better chance to encounter this mouse!</p>
        <div class="charms">${charms.map(charmCell)}</div>`
      : nothing
  }`;

const charmCell = (charm: Bait): TemplateResult => html`
  <div class="panel">
    ${pictureOf(charm)} <b>${markup(charm.name)}</b> ${itemButton(charm)}
  </div>`;

/**
 * The tests run from top to bottom and the first match wins. The last item in use, with quantity 0
 * and `isArmed` set, still reads “Armed” and doesn't offer a purchase; with quantity 5 and neither
 * flag set it reads “Arm”.
 */
function itemButton({ id, type, name, quantity, isArmed, isCrafted, isArming }: Bait): Content {
  // The arm button and the shop link are both built from the id, so an item without one gets no
  // button.
  if (id === undefined) return nothing;
  const aria_label = plainText(name);
  if (isArmed || isArming)
    return aquaButton({
      text: isArmed ? "Armed" : "Arming...",
      class_name: "small fluid disabled",
      aria_label,
    });
  if (quantity > 0)
    return aquaButton({
      text: "Arm",
      class_name: "small green fluid clickToArmItem",
      data: { itemid: id },
      aria_label,
    });
  // Reached only when the player has none. A crafted item leads to its recipe by type, any other
  // to the trinket shop by id.
  return aquaButton({
    text: isCrafted ? "Craft" : "Buy",
    class_name: "small gold",
    href: isCrafted ? `#/crafting/recipe/${type}` : link`#/shops/trinket/${id}`,
    aria_label,
  });
}
