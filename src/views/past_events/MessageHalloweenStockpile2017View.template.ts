/*
 * Renders a cruise of ghostships region by region, each panel with a ship, two lists of places and
 * the aura time to be earned. The buttons in the lists carry the environment id in data-place,
 * which the view's tap handler reads to travel there.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { EnvironmentRecord } from "#models/EnvironmentModel";
import { drawing, drawnTile, picture } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { markup, plainText } from "#utils/markup";
import longship from "~icons/ice/drakkar";
import galleon from "~icons/night/galleon";
import aura from "~icons/petal/aura";
import ship from "~icons/petal/caravel";
import "./MessageHalloweenStockpile2017View.css";

/**
 * Each attribute may be missing, which is why the list below gives the name a default.
 */
type Place = Partial<EnvironmentRecord>;

interface Region {
  key: string;
  name: string;
  description: string;
  haunted: Place[];
  ghostships: Place[];
  /** The time that is added to the aura. */
  aura: string;
}

/**
 * The order counts, because shipOf picks by index: it adds the character codes of the region's key
 * and takes the remainder by the number of ships. The key "ab" gives 97 + 98 = 195, and 195 % 3 =
 * 0, so the galleon. Adding or moving a drawing changes the ships of the regions.
 */
const SHIPS = [galleon, ship, longship];

/** The ship of a region, which is always the same. */
const shipOf = (key: string): string =>
  SHIPS[[...key].reduce((sum, letter) => sum + letter.charCodeAt(0), 0) % SHIPS.length] ?? galleon;

export const cursedCruise = (regions: Region[]): TemplateResult => html`
  ${popupTitle("Creepy Duzo’s Cursed Cruise")}
  <p>Hunt in the haunted ghostship locations to gather Ghastly Galleon Gouda and Ethereal Cannonballs. Fire the cannon from a listed location to sink a ghostship for Lockbox Limburger Cheese, Zodure Zuzavuv Tickets and the region's loot.</p>
  <div class="regions boxList" tabindex="0">
    ${regions.map(
      region => html`
        <section class="panel">
          <h3>${markup(region.name)}</h3>
          <i class="ship">${drawing(shipOf(region.key))}</i>
          <p>${markup(region.description)}</p>
          ${placeList("Haunted Ghostship Locations", region.haunted)}
          ${placeList("Ghostship Locations", region.ghostships)}
          <p class="auraLine">${drawnTile(aura, "night")} <span>You earn ${region.aura} of Spooky Aura</span></p>
        </section>`,
    )}
  </div>`;

/**
 * An empty list drops its heading too. The name goes through plainText for the label, which is an
 * attribute, and through markup for the visible text.
 */
const placeList = (title: string, places: Place[]) =>
  places.length > 0
    ? html`
      <h4>${title}</h4>
      <div class="placeTiles">
        ${places.map(
          ({ environment_id, name = "", thumbnail }) => html`
            <button type="button" class="travelHere" data-place=${environment_id} aria-label="Travel to ${plainText(name)}">
              ${picture(thumbnail, name)} <span>${markup(name)}</span>
            </button>`,
        )}
      </div>`
    : nothing;
