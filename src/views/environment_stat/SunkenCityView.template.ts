/*
 * Draws the city's screen from one plain object that the view fills: the chart or the docks,
 * warnings, the list of zones, the oxygen with the dive button, and cards for items, loot and the
 * record. Nothing here keeps state; isDiving and shownZone choose between the variants. The
 * classes chart, zone and diveControl and the data-index attribute are what the view's taps rely
 * on, so they must change on both sides together.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import type { SunkenCityLocationStats } from "#models/locationStats/sunken_city";
import type { OwnedItem } from "#models/ownedItem";
import place from "#scenes/sunken_city";
import boat from "#scenes/sunken_city_boat";
import { advice } from "#ui/advice";
import { aquaButton } from "#ui/aqua_button";
import { armButton } from "#ui/armButton";
import { drawing, picture, pictureOf } from "#ui/art";
import { diorama } from "#ui/diorama";
import { viewButton } from "#ui/placePieces";
import { row } from "#ui/row";
import { sceneFrame } from "#ui/scene";
import { itemWithName } from "#ui/withName";
import { itemHref } from "#utils/link";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import submarine from "~icons/gold/submarine";
import "./SunkenCityView.css";

/**
 * Derived from the stats, so a change to their zones is checked here by the compiler.
 */
type Zone = SunkenCityLocationStats["zones"][number];

interface SunkenCity {
  isDiving: boolean;
  /** Metres, as all distances. */
  distance: number;
  /**
   * Metres as well; at 0 an invitation to complete a dive stands in place of the record.
   */
  record: number;
  zones: readonly Zone[];
  /**
   * Index into zones. 0 is the zone where the player is, and only its chart shows the submarine.
   */
  shownZone: number;
  oxygen: OwnedItem;
  /**
   * The shop is the address for buying the item; undefined means that no Buy button is drawn.
   */
  items: (OwnedItem & { shop: string | undefined })[];
  loot: OwnedItem[];
  sandDollars: OwnedItem;
  needsHydro: boolean;
  /**
   * Undefined means that the bait needs no warning.
   */
  baitWarning: string | undefined;
}

/**
 * Canisters that a dive takes. The view's question before a dive has the same number written in
 * its text, so both must change together.
 */
const DIVE_COST = 10;

/** Item type → the tip about it. */
export const tips: Record<string, string> = {
  general:
    "Collect <b>Oxygen Canisters</b> while hunting in the city and prepare for an adventure like no other! Arm <b>Fishy Fromage</b> here to maximize your effectiveness.<br/><br/>Once you have some Oxygen Canisters saved up, <b>dive into the ocean</b>! While exploring, <b>catching mice</b> will move you forward through <b>underwater zones</b> containing a variety of treasure, monsters, and <b>valuable crafting ingredients</b>.<br/><br/>Each hunt taken while diving will <b>consume an Oxygen Canister</b>. The further away from home you get, the more treasures - and monsters - you're likely to find!",
  oxygen_stat_item:
    "Collect Oxygen Canisters while hunting in the city, then dive into the deep!<br/><br/>While diving, each hunt you take will consume 1 Oxygen Canister. Catching mice will move your sub forward. Attracting mice will move you forward as well, but you won't go as far.<br/><br/>When you run out of oxygen, you will return automatically to the city center.",
  anchor_trinket:
    "Arm this charm to reduce your speed to 10m per catch while diving in the Sunken City.",
  water_jet_trinket:
    "Arm this charm to increase your speed to 500m per catch while diving in the Sunken City.",
  fishy_fromage_cheese:
    "Mice in the sunken city find this bait especially tempting - it's the best bait for gathering Oxygen Canisters while surfaced at the Sunken City dock.<br/><br/>Buy some from the shop or craft some yourself, and get hunting!<br/><br/>While submerged, the damp environment renders this bait useless - make sure you arm some other bait when you dive!",
};

/**
 * Built once for the module, since the docks look the same whatever the player's state.
 */
const DOCKS = sceneFrame([
  drawing(place({ boat: "free" })),
  diorama([[boat(), 57.5, 56, 11.4, "afloat"]]),
]);

export const sunkenCity = (city: SunkenCity): TemplateResult => {
  const { isDiving, zones, shownZone } = city;
  // Undefined when the index lies beyond the list, for example with no zones at all; the docks are
  // then drawn even during a dive.
  const zone = zones[shownZone];
  return html`
    <div class=${isDiving ? "diving" : "surfaced"}>
      <button type="button" class="chart" aria-label="Chart">
        ${isDiving && zone ? chart(zone, shownZone === 0) : DOCKS}
      </button>
      <button type="button" class="tipButton helpButton" data-tiptype="general" aria-label="Help"></button>
    </div>
    ${advice(
      city.needsHydro && {
        text: "You'll need to arm a hydro trap if you want any chance of catching mice in this area.",
        button: "Change",
        href: "#/inventory/hint/weapon",
      },
    )}
    ${advice(
      city.baitWarning !== undefined && {
        text: city.baitWarning,
        button: "Change",
        href: "#/inventory/hint/bait",
      },
    )}
    ${isDiving && zones.length > 0 ? html`<nav class="card zones">${zones.map((each, index) => zoneBar(city, each, index))}</nav>` : nothing}
    <section class="card console">
      ${oxygen(city)}
      <button type="button" class="diveControl">${isDiving ? html`RETURN<br>TO CITY` : "DIVE"}</button>
    </section>
    ${city.items.map(item => html`<section class="card">${itemWithTips(item)}</section>`)}
    <section class="card tileRow">${city.loot.map(item => itemWithName(item, { href: itemHref(item.id) }))}</section>
    <section class="card">
      ${row(picture(city.sandDollars.thumbnail, "Sand Dollars"), "Sand Dollars", {
        href: itemHref(city.sandDollars.id),
        side: html`<b>${city.sandDollars.quantity}</b>`,
      })}
      <p class="record">${
        city.record > 0
          ? html`Your distance record is <b>${numberFormat(city.record)}m</b>`
          : "Complete a dive to set a new record!"
      }</p>
    </section>`;
};

/** Distances from which on the water is darker. */
const STAGES = [0, 2000, 10_000];

/** The chart of a zone: its three pictures stand before the open water. */
function chart({ type, start, length }: Zone, hasSubmarine: boolean): TemplateResult {
  // The last stage whose distance isn't beyond the zone's start: a start of 2500 gives 1, and
  // exactly 10000 gives 2. A start below 0 would find nothing and give -1, which the maximum turns
  // into 0.
  const stage = Math.max(
    0,
    STAGES.findLastIndex(distance => distance <= start),
  );
  const images = `${globals.callbackurl}images/ui/hud/sunken_city/`;
  // The picture's file name is made of the zone's type and the part, so a new type needs three
  // pictures with the endings start, middle and end.
  const part = (name: string) => html`<img src="${images}${type}_${name}.png" alt="">`;
  return sceneFrame(html`
    <div class="sea" style="background-image: url('${images}background.png'); --stage: ${stage}">
      ${part("start")}${part("middle")}${part("end")}
    </div>
    ${hasSubmarine ? html`<i class="submarine">${drawing(boat())}</i>` : nothing}
    <span class="length">Length: ${numberFormat(length)}m</span>`);
}

/**
 * The first bar shows how far the player has come; the others show where their zone starts and how
 * far that still is. At a distance of 1800, a zone starting at 2500 is 700m away. The index in
 * data-index comes back to the view as the zone to show.
 */
const zoneBar = (city: SunkenCity, { name, start }: Zone, index: number): TemplateResult => html`
  <button type="button" class="zone ${index === 0 ? "current" : ""}" data-index=${index}
    aria-pressed=${index === city.shownZone}>
    ${
      index === 0
        ? html`<span>${markup(name)}</span> <b>${numberFormat(city.distance)}m ${drawing(submarine)}</b>`
        : html`<span>${numberFormat(start)}m - ${markup(name)}</span>
          <i>(${numberFormat(start - city.distance)}m away)</i>`
    }
  </button>`;

/**
 * Fewer than 10 canisters count as low: 9 is marked, 10 isn't. At the docks the mark falls on the
 * line with the dive's price, since that is what the player can't pay; during a dive that line is
 * gone and the count itself turns red.
 */
function oxygen({ isDiving, oxygen: item }: SunkenCity): TemplateResult {
  const isLow = item.quantity < DIVE_COST;
  const count = numberFormat(item.quantity);
  return html`<button type="button" class="tipButton oxygen" data-tiptype=${item.type}>
    ${pictureOf(item)}
    <span><b>Oxygen</b><br>You have ${isDiving && isLow ? html`<b class="red">${count}</b>` : count}
      ${isDiving ? nothing : html`<br><b class=${isLow ? "red" : ""}>Diving will use ${DIVE_COST}</b>`}</span>
  </button>`;
}

/**
 * An item gets Tips or Buy, never both, and the tip comes first. Fishy Fromage has a tip and a
 * shop, so it shows Tips, and its shop is reached through the button that the view adds to the
 * tip. An item with a shop but no tip, such as super_brie_cheese, shows Buy. With a quantity of 0
 * the arm button is disabled.
 */
const itemWithTips = (item: OwnedItem & { shop: string | undefined }): TemplateResult =>
  row(pictureOf(item), html`${numberFormat(item.quantity)} ${markup(item.name)}`, {
    below: html`<span class="buttons">
      ${armButton(item, { isDisabled: item.quantity === 0 })}
      ${
        tips[item.type]
          ? aquaButton({
              text: "Tips",
              class_name: "tipButton blue small",
              data: { tiptype: item.type },
            })
          : item.shop
            ? aquaButton({ text: "Buy", class_name: "gold small", href: item.shop })
            : nothing
      }
      ${viewButton(item)}</span>`,
  });
