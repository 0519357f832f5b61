/*
 * Draws the launch pad, where the airship waits between journeys: the scene with the wardens
 * caught, the doors to map, palace and workshop, the shelves of cheese and the stores.
 * launchPadFace puts the parts together from one `LaunchPad`, whose `owned` turns an item type
 * into the item to show. Buttons carry no handlers, only class names and data attributes by which
 * a tap can be told apart. wardenPips and trapLibraryButton are exported because the island's
 * screen shows them too.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { FloatingIslandsLocationStats } from "#models/locationStats/floating_islands";
import type { OwnedItem } from "#models/ownedItem";
import pad from "#scenes/floating_islands";
import { dirigible } from "#templates/views/environment_stat/FloatingIslandsDirigibleView";
import { islandPicture } from "#templates/views/environment_stat/FloatingIslandsIslandLayersView";
import {
  modPicture,
  oculusLens,
  stockCell,
  stockTile,
} from "#templates/views/environment_stat/FloatingIslandsSigns";
import { aquaButton } from "#ui/aqua_button";
import { armButton } from "#ui/armButton";
import { drawing } from "#ui/art";
import { itemInfo } from "#ui/placePieces";
import { sceneFrame } from "#ui/scene";
import { type Content, plainText } from "#utils/markup";
import { ITEMS, SHIP_ITEMS } from "#views/environment_stat/FloatingIslandsUtil";
import "./FloatingIslandsCheeseFrameView.css";
import "./FloatingIslandsLaunchPad.css";

interface LaunchPad {
  stats: FloatingIslandsLocationStats;
  owned: (type: string) => OwnedItem;
  /** The choice of what to craft is shown. */
  isStripOpen: boolean;
  /**
   * Without this the palace door is left out altogether, not just disabled.
   */
  isPalaceKnown: boolean;
  /**
   * Extra class for the palace door, used only when that door is shown.
   */
  palaceLook: string;
  /** The workshop has an upgrade that the player can pay. */
  canImprove: boolean;
}

/**
 * Both the number of pips and the total in the "Wardens Caught" sign, so the two can't disagree.
 */
const WARDENS = 4;

export const launchPadFace = (data: LaunchPad): TemplateResult => {
  const { airship, hunting_site_atts: site, has_flight_log } = data.stats;
  const caught = site.sky_wardens_caught;
  return html`
    ${sceneFrame([
      drawing(pad({ site: "launch_pad_island", ship: false })),
      html`<a class="shipLink" href="#/tasks/floatingislands/workshop/customize" aria-label="Customize your airship">
        ${dirigible({ airship, width: 140, animate: true })}</a>`,
      html`<button type="button" class="helpButton tipsButton" aria-label="Rezuv's Tips"></button>`,
      html`<p class="sceneSign wardensCaught">Wardens Caught<br>${caught}/${WARDENS} <span class="wardenPips">${wardenPips(caught)}</span></p>`,
    ])}
    ${doors(data)}
    <div class="pair">
      ${trapLibraryButton(data.stats)}
      ${has_flight_log ? aquaButton({ text: "Flight Log", class_name: "flightLogButton gold small fluid" }) : nothing}
    </div>
    ${cheeses(data)} ${stores(data)}`;
};

/**
 * The row has a fixed length, and the first `caught` pips are filled: 2 gives two filled and two
 * empty. Zero leaves all empty, and a number above WARDENS fills the row without making it longer.
 */
export const wardenPips = (caught: number): Content =>
  Array.from(
    { length: WARDENS },
    (_, index) => html`<i class=${index < caught ? "caught" : ""}></i>`,
  );

/** The button to the saved trap. It warns when another trap is armed than the one saved for this place. */
export const trapLibraryButton = ({
  saved_trap_setup: { has_setup, is_active },
}: FloatingIslandsLocationStats): TemplateResult =>
  aquaButton({
    text: "Trap library",
    class_name: `trapLibraryButton blue small fluid ${is_active ? "active" : has_setup ? "warning" : ""}`,
  });

const doors = ({ stats, isPalaceKnown, palaceLook, canImprove }: LaunchPad): TemplateResult => {
  const { board_grid_data, airship, hunting_site_atts: site, sky_gate_data: gate } = stats;
  // Takes the first two cells of each row, of which the door shows the first four. On a board of
  // three rows by three, that is the upper left square of two by two: the third row is collected
  // but cut off by the later slice.
  const cells = board_grid_data.flatMap(row => row.slice(0, 2));
  // The island in the workshop's lens is a fixed sample, the same for each player; only the frame
  // around it follows the oculus level. The palace door, in contrast, takes its power from the sky
  // gate.
  return html`
    <nav class="doors">
      <a class="door skyMapButton ${site.is_high_altitude ? "highAltitude" : ""}"
        href="#/tasks/floatingislands/adventureboard" aria-label="Start adventure sky map">
        <span class="view cells">${cells.slice(0, 4).map(cell => modPicture(cell.type))}</span> <b>Sky Map</b>
      </a>
      ${
        isPalaceKnown
          ? html`<button type="button" class="door palaceButton ${palaceLook}" aria-label="Start adventure sky palace">
              <span class="view">${islandPicture({ mods: {}, power: gate.power_type.value, isVault: true, width: 88 })}</span>
              <b>Sky Palace</b>
            </button>`
          : nothing
      }
      <a class="door ${canImprove ? "inviting" : ""}" href="#/tasks/floatingislands/workshop" aria-label="Workshop">
        <span class="view">${oculusLens(
          airship.oculus_level,
          islandPicture({ mods: { ore_bonus: 2, loot_cache: 1 }, power: "phscl", width: 56 }),
        )}</span>
        <b>Workshop</b>
      </a>
    </nav>`;
};

/**
 * Every craft button shares the class "craftButton" and differs by its data type. The one beside
 * the curd carries "strip" instead of an item, as it stands for a choice between two cheeses, and
 * the buttons in the strip then carry the type of the cheese itself. Pirate curd makes a single
 * cheese, so its button names that cheese directly and needs no strip.
 */
const cheeses = ({ owned, isStripOpen }: LaunchPad): TemplateResult => {
  const skyCheese = owned(ITEMS.skyCheese);
  const richCheese = owned(ITEMS.richCheese);
  const pirateCheese = owned(ITEMS.pirateCheese);
  return html`
    <section class="cheeseShelf card">
      <div class="cheeseFrame">
        ${shelf(skyCheese, armButton(skyCheese))}
        ${shelf(
          owned(ITEMS.curd),
          aquaButton({
            text: "Craft",
            class_name: `craftButton skyCheese small fluid blue ${isStripOpen ? "active" : ""}`,
            data: { type: "strip" },
          }),
        )}
        ${shelf(richCheese, armButton(richCheese))}
      </div>
      <div class="cheeseFrame">
        ${shelf(pirateCheese, armButton(pirateCheese))}
        ${shelf(
          owned(ITEMS.pirateCurd),
          aquaButton({
            text: "Craft",
            class_name: "craftButton pirateCheese small fluid blue",
            data: { type: pirateCheese.type },
          }),
        )}
      </div>
      ${
        isStripOpen
          ? html`<div class="craftStrip panel">
              ${[skyCheese, richCheese].map(
                item => html`<button type="button" class="craftButton" data-type=${item.type}
                  aria-label="Craft ${plainText(item.name)}">${stockTile(item)}<b>${plainText(item.name)}</b></button>`,
              )}
            </div>`
          : nothing
      }
    </section>`;
};

/**
 * Pairs an item with whatever button belongs to it: a cheese gets one to arm it, a curd one to
 * craft with it.
 */
const shelf = (item: OwnedItem, button: Content): TemplateResult =>
  html`<div class="cheese">${stockCell(item, itemInfo(item))}${button}</div>`;

/**
 * Bottled wind stands apart from the list because its tile gets the class "windButton" in place of
 * itemInfo. FloatingIslandsLaunchPage listens for taps on that class, so the two names must stay
 * equal.
 */
const stores = ({ owned }: LaunchPad): TemplateResult => html`
  <section class="card tileRow">
    ${[...SHIP_ITEMS, ITEMS.glass, ITEMS.ore].map(owned).map(item => stockCell(item, itemInfo(item)))}
    ${stockCell(owned(ITEMS.wind), { class_name: "windButton", data: { type: ITEMS.wind } })}
  </section>`;
