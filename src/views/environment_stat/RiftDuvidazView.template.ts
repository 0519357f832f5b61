import { html, nothing, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import town from "#scenes/rift_duvidaz";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { itemRow } from "#ui/item";
import { helpLink, suggestion } from "#ui/placePieces";
import { sceneFrame } from "#ui/scene";
import { brewButton, recipeButton, slotRow } from "#ui/slotRow";
import { itemHref, link } from "#utils/link";
import type { Content } from "#utils/markup";
import "./RiftDuvidazView.css";

interface Rift {
  /** The mice that the armed cheese attracts. */
  lured: "none" | "rift" | "miniboss" | "boss";
  /** The armed string cheese. */
  string: OwnedItem | undefined;
  /** The string cheese isn't the magical one. */
  isPlainString: boolean;
  riftiago: OwnedItem;
  potion: OwnedItem;
  resonator: OwnedItem;
  crystal: OwnedItem;
  tower: OwnedItem;
  bags: OwnedItem;
}

export const riftDuvidaz = (data: Rift): TemplateResult => html`
  ${sceneFrame([
    drawing(town({ bait: data.lured })),
    data.lured === "none" ? nothing : html`<i class="openRift ${data.lured}"></i>`,
    helpLink,
  ])}
  ${step(
    1,
    "Hunt using any type of string cheese",
    data.lured === "rift" ? "selected" : data.lured === "none" ? "red" : "",
    html`
      ${slotRow(data.string, {
        slot: "bait",
        kind: "string cheese",
        canChoose: true,
        isLink: true,
        buttons: aquaButton({
          text: "Shoppe",
          class_name: "small fluid gold",
          href: "#/shops/bait",
        }),
      })}
      ${data.isPlainString ? promotion : nothing}`,
  )}
  ${step(
    2,
    "Hunt using Riftiago Cheese",
    data.lured === "miniboss" ? "selected" : "",
    cheeseRow(data.riftiago, brewButton(data.potion)),
  )}
  ${step(
    3,
    "Hunt using Resonator Cheese",
    data.lured === "boss" ? "selected" : "",
    cheeseRow(data.resonator, [
      recipeButton("duvidaz_boss_cheese_recipe", { colour: "brown" }),
      recipeButton("duvidaz_boss_cheese_plus_recipe", { text: "Craft+", colour: "brown" }),
    ]),
  )}
  ${step(4, "Trade in collected Raw Rift Crystals", "", crystalRow(data))}`;

/**
 * A step to the next cheese. `state`: "selected" for the player's present one, "red" while they haven't
 * begun.
 */
const step = (
  number: number,
  title: string,
  state: string,
  content: Content,
): TemplateResult => html`
  <section class="card step ${state}" aria-current=${state === "selected" ? "step" : nothing}>
    <h2><b>${number}</b> ${title}</h2>
    ${content}
  </section>`;

const cheeseRow = (cheese: OwnedItem, buttons: Content): TemplateResult =>
  slotRow(cheese, { slot: "bait", kind: "cheese", isLink: true, buttons });

const promotion: TemplateResult = suggestion(
  html`Have you tried using <b>Magical String Cheese</b>? Its the favorite cheese of both the Dream Drifter Mouse and the Micro Mouse!`,
  { text: "Buy", href: "#/shops/premium/rift_duvidaz" },
);

const crystalRow = ({ crystal, tower, bags }: Rift): TemplateResult =>
  itemRow(crystal, {
    href: itemHref(crystal.id),
    below: html`
      <div class="slotButtons">
        ${buyButton("Buy Crystal Tower", "weapon", tower, crystal.quantity > 0)}
        ${buyButton("Buy Bags", "convertible", bags, crystal.quantity + tower.quantity > 0)}
      </div>`,
  });

const buyButton = (
  text: string,
  shop: string,
  { id }: OwnedItem,
  canBuy: boolean,
): TemplateResult =>
  aquaButton({
    text,
    class_name: `small fluid ${canBuy && id !== undefined ? "gold" : "disabled"}`,
    href: link`#/shops/${shop}/${id}`,
  });
