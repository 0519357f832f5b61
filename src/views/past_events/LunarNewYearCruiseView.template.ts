/*
 * Draws the cruise: a moving sea with the ship and its buoys, a log of speed and position, the
 * fireworks, the collectibles and a link to the shop. `cruise` takes finished figures and turns
 * kilometres into pixels, so that the buoys and the water move on the same scale. The buttons of
 * class `tipButton` name a tip in `data-tiptype`, and those names are the keys of the record that
 * `tips` returns. A new button of that kind therefore needs an entry there.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import { LOOP_LENGTH, PHASE_LENGTH, PHASE_NAMES } from "#models/places/cruise";
import sea from "#scenes/special_event_location_cruise";
import ship from "#scenes/special_event_location_ship";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture, pictureOf } from "#ui/art";
import { itemTile } from "#ui/item";
import { linkRow } from "#ui/linkRow";
import { sceneFrame, sceneSign } from "#ui/scene";
import { brewButton, slotRow } from "#ui/slotRow";
import { itemHref } from "#utils/link";
import { numberFormat } from "#utils/MathUtil";
import { markup, plainText } from "#utils/markup";
import type { Tip } from "#views/environment_stat/HeadsUpDisplayView";
import buoy from "~icons/cloth/buoy";
import cart from "~icons/gold/shopping-cart";
import "./LunarNewYearCruiseView.css";

/**
 * A charm for the ship and the way to get more of it. The potion is looked at first: if there is
 * one, the row has a brew button, and only without one does it have a buy button for the product.
 */
interface Firework {
  charm: OwnedItem;
  /** The potion that makes more of them. */
  potion?: OwnedItem;
  /** The product that the store sells instead, without the store's ending. */
  product?: string;
}

interface Cruise {
  /**
   * Kilometres sailed in the loop, shown against `LOOP_LENGTH`.
   */
  progress: number;
  /**
   * The index of the current zone in `PHASE_NAMES`. It starts at 0, so the sign adds 1: zone 0
   * reads "Zone 1".
   */
  zone: number;
  /**
   * The index of the zone ahead, whose name stands on the coming buoy.
   */
  next: number;
  /** Kilometres to the next zone. */
  distance: number;
  /** Kilometres that a catch brings. */
  speed: number;
  trousers: OwnedItem;
  bux: OwnedItem;
  /**
   * The type of each charm is also the name of its tip, so a charm added here needs an entry in
   * `tips`.
   */
  charms: Firework[];
  /**
   * A collectible that the player lacks belongs in the list too: a quantity of 0 gives its tile
   * the class "none".
   */
  miniatures: OwnedItem[];
}

/** The ship's look at each speed. */
const LOOKS: Record<number, 1 | 2 | 3 | 4 | undefined> = { 1: 1, 3: 2, 9: 3, 25: 4 };

/** Pixels for a kilometre: the loop's picture is 4400 pixels long on a page that is 320 wide. */
const PIXELS = 4400 / LOOP_LENGTH;
/** The distance from the left at which the ship meets the next buoy. */
const BOW = 130;

export function cruise(data: Cruise): TemplateResult {
  const { progress, zone, next, distance, speed, charms, miniatures } = data;
  // Where the next buoy stands, in pixels from the left. At 4 pixels a kilometre, 20 km to go
  // would give 130 + 80 = 210, and at 0 km the buoy meets the bow at 130. It is drawn once its
  // position is 340 or less. The buoy of the current zone stands one phase length further left, so
  // it slides out of the picture soon after the zone begins, and `buoyWith` leaves it out below
  // -40.
  const buoyAt = Math.round(BOW + distance * PIXELS);
  // A speed of 9 gives look 3. A speed that isn't in `LOOKS` gets the look of the slowest ship, so
  // the class and the drawing have a valid number.
  const look = LOOKS[speed] ?? 1;
  return html`
    ${sceneFrame([
      drawing(sea({ zone })),
      buoyWith(buoyAt - PHASE_LENGTH * PIXELS, PHASE_NAMES[zone] ?? ""),
      buoyWith(buoyAt, html`${PHASE_NAMES[next]}<br>in ${distance} km`),
      html`
        <div class="boat speed${look}">${drawing(ship({ speed: look }))}</div>
        <i class="water" style="--offset: ${Math.round(progress * PIXELS)}"></i>`,
      sceneSign(`Zone ${zone + 1} of ${PHASE_NAMES.length}`),
      html`<button type="button" class="tipButton helpButton" data-tiptype="help" aria-label="Help"></button>`,
    ])}
    <section class="card log">
      <h2>Now visiting: <b>${PHASE_NAMES[zone]}</b></h2>
      <button type="button" class="tipButton panel" data-tiptype="trinkets">Speed: <b>${speed}km/catch</b></button>
      <button type="button" class="tipButton panel" data-tiptype="progress">Position: <b>${numberFormat(progress)} km / ${numberFormat(LOOP_LENGTH)}km</b></button>
      ${trousersButton(data.trousers)}
      <button type="button" class="tipButton panel" data-tiptype="bux">
        ${pictureOf(data.bux)} <b>${numberFormat(data.bux.quantity)}</b> ${markup(data.bux.name)}
      </button>
    </section>
    <section class="card">
      <h3>Firecrackers - arm for a boost!</h3>
      ${charms.map(({ charm, potion, product }) =>
        slotRow(charm, {
          slot: "trinket",
          kind: "charm",
          tip: charm.type,
          buttons: potion
            ? brewButton(potion)
            : aquaButton({
                text: "Buy",
                class_name: "buyButton small fluid gold",
                data: { product },
                aria_label: plainText(charm.name),
              }),
        }),
      )}
    </section>
    <section class="card">
      <h3>Collectibles - get 'em all!</h3>
      <div class="miniatures">
        ${miniatures.map(item =>
          itemTile(
            { ...item, quantity: undefined },
            { href: itemHref(item.id), class_name: item.quantity > 0 ? "" : "none" },
          ),
        )}
      </div>
    </section>
    <nav class="card">
      ${linkRow({ href: "#/shops/premium", text: "Shop specials", image: html`<span class="tile gold">${drawing(cart)}</span>` })}
    </nav>`;
}

/** A buoy with words. Beyond the picture's sides it isn't drawn. */
const buoyWith = (left: number, words: TemplateResult | string): TemplateResult | typeof nothing =>
  left >= -40 && left <= 340
    ? html`<span class="buoy" style="--left: ${left}">${drawing(buoy)} <b>${words}</b></span>`
    : nothing;

/** Leads to the page of the trousers, or tells how to get them. */
const trousersButton = ({ type, name = "", thumbnail, quantity }: OwnedItem): TemplateResult => {
  // Made once, since both the link and the button show it.
  const image = picture(thumbnail, name);
  // The button opens the tip called "coat", which tells how to earn the trousers. Once they are
  // owned there is nothing to explain, and the link leads to the item.
  return quantity > 0
    ? html`<a class="panel collected" href=${itemHref(type)}>${image} <b>Collected</b></a>`
    : html`<button type="button" class="tipButton panel" data-tiptype="coat">${image} Not collected</button>`;
};

/**
 * Shared by the general help and the tip about the trousers, so both lead to the same shop page.
 */
const HEAD_START = { buttonText: "Get a head start!", buttonHref: "#/shops/premium" };

/** The tips by their names. `nameOf`: returns an item's name by its type. */
export const tips = (nameOf: (type: string) => string): Record<string, Tip | undefined> => ({
  help: {
    title: "Calamity Duzo's Cruise",
    message: html`
      <p>Welcome aboard! There are mice in the buffet, and they were there first.</p>
      <p>Standard bait catches them, and each catch powers the ship. Arm a Firecracker, a Nitropop or the ${markup(nameOf("monkey_fling_trinket"))} to go faster.</p>
      <p>You earn Cruise Bux whenever the cruise completes an area.</p>`,
    button: HEAD_START,
  },
  trinkets: {
    title: "Cruising Speed",
    message:
      "Firecracker, Nitropop and Monkey Fling charms go off at each catch and give the cruise a boost.",
  },
  progress: {
    title: "Cruise Progress",
    message:
      "Protect the cruise, area by area, and collect a reward in each. A limited collectible waits at the end of a full loop.",
  },
  firecracker_trinket: {
    title: markup(nameOf("firecracker_trinket")),
    message: html`Each catch boosts the cruise at <b>3km/catch</b>. Not fast enough? Nitropop potions are the next step.`,
  },
  cny_nitropop_trinket: {
    title: markup(nameOf("cny_nitropop_trinket")),
    message: html`Each catch boosts the cruise at <b>9km/catch</b>. Not fast enough? ${markup(nameOf("monkey_fling_potion"))}s are the next step.`,
  },
  monkey_fling_trinket: {
    title: markup(nameOf("monkey_fling_trinket")),
    message: html`Without it the Costumed Monkey Mouse stays away. Each catch boosts the cruise at <b>25km/catch</b>.`,
  },
  coat: {
    title: markup(nameOf("captains_trousers_collectible")),
    message:
      "A pair of pants for whoever completes a full loop. Some things in the shops are sold only to those who wear them.",
    button: HEAD_START,
  },
  bux: {
    title: markup(nameOf("cruise_bux_stat_item")),
    message: "Visit more locations to earn more of them, then spend them in the shops.",
    button: { buttonText: "Spend Cruise Bux!", buttonHref: "#/shops" },
  },
});
