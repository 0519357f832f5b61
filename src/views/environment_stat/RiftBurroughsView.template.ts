import { html, nothing, type TemplateResult } from "lit-html";
import type { look } from "#models/locationStats/rift_burroughs";
import { getMistZone } from "#models/locationStats/rift_burroughs";
import type { OwnedItem } from "#models/ownedItem";
import burrow from "#scenes/rift_burroughs";
import { aquaButton } from "#ui/aqua_button";
import { drawing, type Packed } from "#ui/art";
import { itemTile } from "#ui/item";
import { sceneFrame } from "#ui/scene";
import { itemHref } from "#utils/link";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup, plainText } from "#utils/markup";
import type { Tip } from "#views/environment_stat/HeadsUpDisplayView";
import wedge from "~icons/game-icons/cheese-wedge";
import cog from "~icons/game-icons/cog";
import gauntlet from "~icons/game-icons/gauntlet";
import flask from "~icons/game-icons/round-bottom-flask";
import spray from "~icons/game-icons/spray";
import "./RiftBurroughsView.css";

export const CANISTER = "mist_canister_stat_item";
const CIRCUITRY = "rift_circuitry_stat_item";

const MOST_MIST = 20;

/** What belongs into the slot of a missing supply, unless it is a potion. */
const OUTLINES: Record<string, Packed> = {
  null_gauntlet_stat_item: gauntlet,
  [CIRCUITRY]: cog,
};

export interface Lamp {
  label: string;
  light: "green" | "yellow" | "red" | "off";
  tip: string;
}

interface Burrow {
  look: ReturnType<typeof look>;
  /** The level of the mist, from 0 to 20. */
  level: number;
  isOn: boolean;
  lamps: readonly Lamp[];
  canister: OwnedItem;
  /** The armed bait. Undefined if none is armed that works here. */
  bait: OwnedItem | undefined;
  isBaitArmed: boolean;
  supplies: readonly OwnedItem[];
}

export const riftBurroughs = (data: Burrow): TemplateResult => {
  const { level, look } = data;
  return html`
    <section class="analyzer">
      <h2>SPECTOGRAPHIC MIST ANALYZER 3000</h2>
      ${sceneFrame([
        drawing(burrow(look)),
        html`<i class="fog ${look.mist}"></i>`,
        html`<button type="button" class="tipButton view" data-tiptype="hint_misting" aria-label="About the mist"></button>`,
      ])}
      ${mistGauge(level)}
      <div class="lamps">${data.lamps.map(lamp)}</div>
    </section>
    <section class="analyzer">
      <h2>CONTROL PANEL</h2>
      ${itemBar(data.canister, spray, "MIST", data.isOn, mistButtons(data))}
      ${itemBar(data.bait, wedge, "BAIT", true, baitButtons(data))}
    </section>
    <section class="analyzer">
      <h2>SCIENCE SUPPLIES</h2>
      <div class="supplies">${data.supplies.map(supply)}</div>
      <p class="inscription">science is fun<br>especially when<br>everything blows up<br>no regrets</p>
    </section>`;
};

const mistGauge = (level: number): TemplateResult => html`
  <button type="button" class="mistGauge tipButton" data-tiptype="hint_misting" aria-label="Mist level: ${level} of ${MOST_MIST}">
    ${Array.from(
      { length: MOST_MIST },
      (_, index) => html`<i class="${getMistZone(index + 1)} ${index < level ? "lit" : ""}"></i>`,
    )}
    <b>${level}</b>
  </button>`;

const lamp = ({ label, light, tip }: Lamp): TemplateResult => html`
  <button type="button" class="lamp ${light} tipButton" data-tiptype=${tip} aria-label="${label}: ${light}">${label}</button>`;

/** The slot of an item. Where it is missing, a faint `outline` shows what belongs there. */
const slot = (
  item: OwnedItem | undefined,
  outline: Packed,
  quantity: number | string = "",
): TemplateResult => html`
  <div class="slot">${item?.quantity ? itemTile({ ...item, quantity }, { href: itemHref(item.id) }) : drawing(outline)}</div>`;

/** A row of items. `isCovered`: they are in the machine, behind glass. */
function itemBar(
  item: OwnedItem | undefined,
  outline: Packed,
  label: string,
  isCovered: boolean,
  buttons: Content,
): TemplateResult {
  const isThere = item !== undefined && item.quantity > 0;
  return html`
    <div class="itemBar ${isThere && isCovered ? "covered" : ""}">
      ${slot(item, outline)}
      <p><span>${isThere ? markup(item.name) : ""}</span> <b>${numberFormat(isThere ? item.quantity : 0)}</b></p>
      <strong>${label}</strong>
      <div class="buttons">${buttons}</div>
    </div>`;
}

const infoButton = (tip: string, name: string): TemplateResult =>
  aquaButton({
    text: "Info",
    class_name: "tipButton small fluid blue",
    data: { tiptype: tip },
    aria_label: name,
  });

const mistButtons = ({ isOn, canister }: Burrow): Content => [
  isOn
    ? aquaButton({ text: "Stop Misting", class_name: "mistControlButton small fluid red" })
    : aquaButton({
        text: "Start Misting",
        class_name: `mistControlButton small fluid ${canister.quantity > 0 ? "green" : "disabled explains"}`,
      }),
  infoButton(CANISTER, "Mist"),
];

const baitButtons = ({ isBaitArmed }: Burrow): Content => [
  aquaButton({
    text: isBaitArmed ? "Change" : "Select",
    class_name: "small fluid gold",
    href: "#/inventory/hint/bait",
  }),
  infoButton("hint_bait", "Bait"),
];

const supply = (item: OwnedItem): TemplateResult => html`
  <div class="supply">
    ${slot(item, OUTLINES[item.type] ?? flask, item.quantity)}
    <span class="name" aria-hidden="true">${item.quantity > 0 ? markup(item.name) : nothing}</span>
    ${supplyButton(item)}
  </div>`;

function supplyButton(item: OwnedItem): Content {
  const name = plainText(item.name);
  if (item.quantity === 0 || item.type === CIRCUITRY) return infoButton(item.type, name);
  const isPotion = item.type.endsWith("_potion");
  return aquaButton({
    text: isPotion ? "Use" : "View",
    class_name: "small fluid gold",
    href: itemHref(item.id),
    aria_label: name,
  });
}

const misting: Tip = {
  message: html`Hunt here using string cheese to stock up on Mist Canisters, then <b>start misting</b> to build up the concentration of mist in the area.<br/><br/>If you run out of Mist Canisters, or if you stop misting, the concentration will <b>drop</b> as you hunt. Stay in the green zone for safe results, or gear up and brave the red danger zone for greater rewards!`,
};

export const tips: Record<string, Tip | undefined> = {
  hint_bait: {
    message: html`Any type of <b>string cheese</b> will work well here. Any bait created by using any <b>potions</b> found here will also be effective.<br/><br/>The scent from the new bait, <b>mixed in</b> with generous amounts of <b>mist</b>, can result in some interesting effects...`,
  },
  hint_weapon: {
    message:
      "You'll need to arm a rift type trap if you want any chance of catching mice in this area.",
    button: { buttonText: "Change Weapon", buttonHref: "#/inventory/hint/weapon" },
  },
  hint_trinket: {
    message: html`Arm Rift Charms to give you a better chance at catching the more difficult mice in this area.<br/><br/>Can't arm these charms? You'll need a special item to handle these powerful charms. Try searching for this item with the mist concentration up in the red danger zone.`,
    button: { buttonText: "Change Charm", buttonHref: "#/inventory/hint/trinket" },
  },
  hint_misting: misting,
  [CANISTER]: misting,
  hint_danger: {
    message: html`When the light on this panel is <b>red</b>, you're in the danger zone! Either <b>stop misting</b> before you hit the <b>red zone</b>, or prepare yourself for a real challenge!`,
  },
  hint_regulator_on: {
    message: html`Your Mist Meter Regulator Base is active! While in the <b>green zone</b>, you will consume two Mist Canisters per hunt and the Mist Meter will remain steady at the current mist level.`,
  },
  hint_regulator_off: {
    message: html`While misting in the <b>green zone</b>, your Mist Meter Regulator Base will consume two Mist Canisters per hunt and the Mist Meter will remain steady at the current mist level.`,
  },
  hint_regulator_warning: {
    message: html`Your Mist Meter Regulator Base is armed! Once the Mist Meter reaches the <b>green zone</b>, your Mist Meter Regulator Base will consume two Mist Canisters per hunt and the Mist Meter will remain steady at the current mist level.`,
  },
  terre_ricotta_potion: {
    message: html`Hunt here using any type of <b>string cheese</b> to increase your chances at finding this item.`,
  },
  polluted_parmesan_potion: {
    message: "Hunt here using Terre Ricotta Cheese to increase your chances at finding this item.",
  },
  null_gauntlet_stat_item: {
    message: html`You'll need this special item in order to purchase and equip the more powerful <b>Rift Charms</b>.<br/><br/>This item belongs to the dangerous Menace of the Rift. Release mist until the mist concentration is in the <b>red zone</b>, then hunt (with Polluted Parmesan, for preference) to catch him.`,
  },
  [CIRCUITRY]: {
    message: html`To loot this item, release mist until the mist concentration is in the <b>red zone</b>, then hunt! Beware - the high density mist is sure to attract mice of overwhelming power.`,
  },
};
