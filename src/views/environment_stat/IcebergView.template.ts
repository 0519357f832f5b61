/*
 * Draws the iceberg: the scene with the depth as a sign, the present phase, the drill or the shop,
 * charms, bonus chests and the retreat button. The view works out the numbers beforehand, and
 * `iceberg` mostly chooses between texts and cards by them. Above all, `chargesBorne` decides
 * whether the player gets the drill card or the shop card. The two questions at the end are not
 * part of the page: the view hands them to its dialogs.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { look } from "#models/locationStats/iceberg";
import type { OwnedItem } from "#models/ownedItem";
import picture from "#scenes/iceberg";
import { aquaButton } from "#ui/aqua_button";
import { drawing, drawnTile } from "#ui/art";
import { itemRow } from "#ui/item";
import { helpLink, itemCard } from "#ui/placePieces";
import { progressBar } from "#ui/progressBar";
import { sceneFrame, sceneSign } from "#ui/scene";
import { link } from "#utils/link";
import { numberFormat } from "#utils/MathUtil";
import drill from "~icons/iron/drill";
import "../../ui/itemBox.css";
import "./IcebergView.css";

/**
 * Holds what the view has gathered from three sources: the place's record, the player's items and
 * the view's own tables of chests and drills.
 */
interface Iceberg {
  look: ReturnType<typeof look>;
  /** Feet below the surface. */
  depth: number;
  isBonusZone: boolean;
  phase: string;
  /**
   * Replaces the depth in the caption with "At a General!"; the sign in the scene shows the feet
   * regardless.
   */
  isAtGeneral: boolean;
  hunts: number;
  /**
   * Shown just in the bonus zone, and there only if the phase has a description.
   */
  huntsLeft: number;
  charges: OwnedItem;
  /**
   * Counts against `chargesBorne`, not against the charges that the player owns: someone with
   * charges left can still be maxed out.
   */
  chargesUsed: number;
  /** The number of times that the drill can be used in one run; 0 without a drill. */
  chargesBorne: number;
  laser: OwnedItem;
  firstDrill: OwnedItem;
  charms: OwnedItem[];
  /**
   * `deadline` is a number of hunts, not a time. After 300 hunts, a chest with the deadline 275 is
   * greyed out, while those with 350 and 425 can still be earned.
   */
  chests: (OwnedItem & { deadline: number })[];
}

/**
 * The keys have to match the phase names that the view passes in, letter for letter. A phase
 * without an entry shows its title and caption but no description.
 */
const DESCRIPTIONS: Record<string, string> = {
  "Treacherous Tunnels":
    "Tunnel Rats roam these halls, ever-expanding the Iceberg's tunnel network. Their tools can be put to use making your own tunnels, so catch as many of them as you can!",
  "Brutal Bulwark":
    "Dangerous Brutes live here, and they'll knock you silly! At the very least, they'll knock you back a few paces, slowing you drastically. If only you could find a way to stop them...",
  "Bombing Run":
    "Bomb Squad mice use high explosives to carve huge caverns and trip up intruders. But if you could turn their bombs against them, you could certainly speed up your descent.",
  "The Mad Depths":
    "The Mad Depths: Mad Zealot mice prowl here. They are both hard to catch and powerful – they will knock you back if you don't catch them. Avoiding them would be best.",
  "Icewing's Lair":
    "Icewing herself commands the Iceberg's deployment from here, deep in the heart of the Iceberg. Be brave in facing her, hunter, as she will give no quarter!",
  "Hidden Depths":
    "Welcome to the Hidden Depths! You only have a limited amount of hunts here before you'll be booted out, so make the most of it!",
  "The Deep Lair":
    "You've reached The Deep Lair of the Iceberg. Catch the Deep Mouse that lives in these icy depths before time runs out!",
};

export function iceberg(data: Iceberg): TemplateResult {
  const { depth, isBonusZone, phase, hunts, huntsLeft, chargesBorne, charms, chests } = data;
  // The unit follows the number: a depth of 1 gives "1 foot", while 0 and 2 give "0 feet" and "2
  // feet".
  const distance = data.isAtGeneral ? "At a General!" : `${depth} ${depth === 1 ? "foot" : "feet"}`;
  // The lookup can give undefined although the type says string, hence the tests of `description`
  // below.
  const description = DESCRIPTIONS[phase];
  return html`
    ${sceneFrame([drawing(picture(data.look)), sceneSign(`${numberFormat(depth)} ft`), helpLink])}
    <section class="card notice">
      <h2>${phase}</h2>
      <p class="caption">${distance} - Hunt #${hunts}</p>
      ${description ? html`<p>${description}</p>` : nothing}
      ${description && isBonusZone ? html`<b>Hunts Left: ${huntsLeft}</b>` : nothing}
    </section>
    ${chargesBorne > 0 ? drillCard(data) : shopCard(data)}
    ${itemCard(charms)}
    <section class="card">
      ${chests.map(chest => {
        const isGone = hunts >= chest.deadline;
        return itemRow(chest, {
          class_name: isGone ? "disabled" : "",
          text: isGone
            ? `You've gone past ${chest.deadline} hunts! This bonus is now gone...`
            : `Beat the Iceberg within ${chest.deadline} hunts to earn this bonus`,
        });
      })}
    </section>
    ${aquaButton({ text: "Retreat", class_name: "retreatButton red medium fluid" })}`;
}

/**
 * Drawn only if `chargesBorne` is above 0, so the bar has at least one step. With 5 charges borne,
 * 4 used still shows the stock, and 5 used shows "Maxed out!" even if charges remain.
 */
const drillCard = ({ charges, chargesUsed, chargesBorne }: Iceberg): TemplateResult => html`
  <section class="card">
    ${itemRow(charges, {
      text:
        chargesUsed < chargesBorne ? `You have ${numberFormat(charges.quantity)}` : "Maxed out!",
      side: aquaButton({ text: "Drill Down!", class_name: "drillButton gold small fluid" }),
    })}
    ${progressBar(chargesUsed, chargesBorne, { steps: chargesBorne, class_name: "heat" })}
  </section>`;

/**
 * Stands in for the drill card while the player owns no drill.
 */
const shopCard = ({ laser, firstDrill }: Iceberg): TemplateResult => {
  // Owning the laser swaps the two buttons: without it the laser can be bought and the drill is
  // disabled, with it the other way round.
  const hasLaser = laser.quantity > 0;
  return html`
    <section class="card shop">
      ${aquaButton({
        text: "Buy Steam Laser Mk. I",
        class_name: `gold medium fluid ${hasLaser ? "disabled" : ""}`,
        href: link`#/shops/weapon/${laser.id}`,
      })}
      ${aquaButton({
        text: "Buy Ice Drill Mk. I",
        class_name: `gold medium fluid ${hasLaser ? "" : "disabled"}`,
        href: link`#/shops/stat/${firstDrill.id}`,
      })}
    </section>`;
};

/**
 * The view asks this only after checking that both numbers are above zero. `heatLeft` is what the
 * drill still bears in this run, `charges` what the player has in stock.
 */
export const drillQuestion = (charges: number, heatLeft: number): TemplateResult => html`
  <div class="itemBox">${drawnTile(drill, "sky")}</div>
  <p><b>Cost</b> 1 Drill Charge<br>You have ${charges}</p>
  <p>Use Drill Charges to drill 20 feet down! You can use it ${heatLeft} more times during this Iceberg invasion.</p>
  <p><b>Caution: Drilling past Mouse Generals will skip them and their loot.</b></p>`;

/**
 * The view spreads this into `ask` and adds its callback as the last argument, so the order of
 * title, body and options matters. `as const` keeps it a tuple; as a plain array it could not be
 * spread into fixed parameters.
 */
export const retreatQuestion = [
  "Retreat?",
  html`
    <p>Are you sure you wish to retreat to the Slushy Shoreline? Doing so will reset all current Iceberg progress and forfeit any unlooted chests.</p>
    <p><b>THIS CANNOT BE UNDONE!</b></p>`,
  {
    yes: "Yes, I want to reset my Iceberg progress",
    yesClassName: "red medium fluid",
    no: "No! I want to stay!",
  },
] as const;
