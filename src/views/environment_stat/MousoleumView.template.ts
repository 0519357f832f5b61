/*
 * Draws the panel of a graveyard with a barricade, along with the texts and recipes for its
 * popups. mousoleum chooses by health between a card to build the barricade and a card to repair
 * or destroy it, and gives the same test to the tombstones, so that they agree on whether it
 * stands. The view uses retreat and slats as questions before an action, and crimsonRecipes as the
 * content of the crafting popup. Buttons that can't act yet are marked "disabled explains", and
 * the view answers them with the reason.
 */
import { html, type TemplateResult } from "lit-html";
import type { Cost } from "#models/cost";
import type { look } from "#models/locationStats/mousoleum";
import type { OwnedItem } from "#models/ownedItem";
import place from "#scenes/mousoleum";
import { advice } from "#ui/advice";
import { aquaButton } from "#ui/aqua_button";
import { armButton } from "#ui/armButton";
import { drawing } from "#ui/art";
import { costList } from "#ui/cost";
import { itemTile } from "#ui/item";
import { itemInfo, stockRow } from "#ui/placePieces";
import { progressBar } from "#ui/progressBar";
import { sceneFrame } from "#ui/scene";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";
import "./MousoleumView.css";

interface Mousoleum {
  look: ReturnType<typeof look>;
  /** The barricade's health; 0: there is none. */
  health: number;
  maxHealth: number;
  hasWrongWeapon: boolean;
  hasWrongBait: boolean;
  slats: OwnedItem;
  curd: OwnedItem;
  cheeses: OwnedItem[];
}

/**
 * Each warning is independent: a false flag hands false to advice in place of a hint, so there can
 * be none, one or both.
 */
export function mousoleum(data: Mousoleum): TemplateResult {
  const { health, cheeses, curd } = data;
  return html`
    ${sceneFrame(drawing(place(data.look)))}
    ${advice(
      data.hasWrongWeapon && {
        text: "Shadow Traps are the most effective here!",
        href: "#/inventory/hint/weapon",
      },
      data.hasWrongBait && {
        text: "This bait is ineffective here!",
        href: "#/inventory/hint/bait",
      },
    )}
    ${health > 0 ? barricadeCard(data) : buildCard(data)}
    <div class="tombstones">${cheeses.map(cheese => stone(cheese, health > 0))}</div>
    <section class="card">
      ${stockRow(curd, {
        ...itemInfo(curd),
        side: aquaButton({ text: "Craft", class_name: "craftButton gold small fluid" }),
      })}
    </section>
    ${aquaButton({ text: "Travel to Laboratory", class_name: "travelButton medium fluid gold" })}`;
}

/**
 * Building takes as many slats as the barricade has health, so the stock is shown as progress
 * towards maxHealth. With a maximum of 30 and 45 slats the row gets 30 and the text says "You have
 * 45"; with 20 slats it gets 20, no text and a grey button. itemInfo is spread after text and
 * before side, so its values could replace the text but not the button.
 */
const buildCard = ({ slats, maxHealth }: Mousoleum): TemplateResult => html`
  <section class="card">
    ${stockRow(
      { ...slats, quantity: Math.min(slats.quantity, maxHealth) },
      {
        limit: maxHealth,
        format: String,
        text: slats.quantity > maxHealth ? `You have ${numberFormat(slats.quantity)}` : undefined,
        ...itemInfo(slats),
        side: aquaButton({
          text: "Build",
          class_name: `buildButton small fluid ${slats.quantity < maxHealth ? "disabled explains" : "gold inviting"}`,
        }),
      },
    )}
  </section>`;

function barricadeCard({ health, maxHealth, slats }: Mousoleum): TemplateResult {
  // A partial repair is allowed, so one slat is enough as long as some health is missing. At 20 of
  // 30 with 4 slats the button is gold; at 30 of 30, or without slats, it is grey.
  const canRepair = slats.quantity > 0 && health < maxHealth;
  return html`
    <section class="card barricade">
      <h2>Barricade</h2>
      ${progressBar(health, maxHealth, { text: `${health}/${maxHealth}` })}
      ${stockRow(slats, {
        ...itemInfo(slats),
        side: html`
          ${aquaButton({
            text: "Repair",
            class_name: `repairButton small fluid ${canRepair ? "gold" : "disabled explains"}`,
          })}
          ${aquaButton({ text: "X", class_name: "destroyButton red small fluid", aria_label: "Destroy Barricade" })}`,
      })}
    </section>`;
}

/**
 * The cheese's type doubles as a class name, which lets the stylesheet tell the stones apart.
 */
const stone = (cheese: OwnedItem, isBuilt: boolean): TemplateResult => html`
  <section class="stone ${cheese.type} ${isBuilt ? "built" : ""}">
    ${itemTile(cheese, itemInfo(cheese))}
    <h2>${markup(cheese.name)}</h2>
    ${armButton(cheese, { staysArmed: true })}
  </section>`;

/**
 * It depends on no data, so one template is made when the module loads and used for each question.
 */
export const retreat = html`Are you sure you want to retreat?<br>Your wall will be destroyed and you will need to rebuild it.`;

/** "Use 3 Cemetery Slats to repair the barricade?" */
export const slats = (count: number, verb: string): TemplateResult =>
  html`Use <b>${count}</b> ${pluralize("Cemetery Slat", count)} to ${verb} the barricade?`;

interface Recipe {
  pieces: number;
  costs: Cost[];
  recipe: string;
}

/**
 * The order of the recipes matters: the first is labelled "Craft+" and the rest "Craft", so the
 * one that yields more has to lead. The tile gets a copy of the cheese without its quantity, which
 * leaves the pieces made as the number to read.
 */
export const crimsonRecipes = (
  cheese: OwnedItem,
  recipes: readonly Recipe[],
): TemplateResult => html`
  ${recipes.map(
    ({ pieces, costs, recipe }, index) => html`
      <section class="panel">
        ${itemTile({ ...cheese, quantity: undefined })}
        <div><b>${pieces} pieces</b> ${costList(costs)}</div>
        ${aquaButton({
          text: index === 0 ? "Craft+" : "Craft",
          class_name: "gold small fluid",
          href: `#/crafting/recipe/${recipe}`,
        })}
      </section>`,
  )}`;
