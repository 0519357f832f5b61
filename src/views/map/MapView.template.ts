/*
 * Lays out the map screen in two parts: `mapPage` is the frame with the controls, and `mapArea` is
 * the large picture with its pointers and event marks, which moves inside the surface. MapView
 * builds the area once and hands it to the surface, but draws the page again whenever the list or
 * a sheet opens or closes. The elements of the child views go in ready-made.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { until } from "lit-html/directives/until.js";
import { drawing, type Packed } from "#ui/art";
import { diorama, type Standing } from "#ui/diorama";
import type { Point } from "#views/map/camera";
import tent from "~icons/game-icons/camping-tent";
import scroll from "~icons/game-icons/scroll-unfurled";
import "./MapView.css";

interface Page {
  surface: HTMLElement;
  egg: HTMLElement;
  list: HTMLElement;
  sheet: HTMLElement | undefined;
  isListShown: boolean;
}

/** Things on the table, beside a map that is zoomed out. */
const TABLE: readonly Standing[] = [
  [() => import("~icons/bone/quill-ink"), 20, 20, 9.4],
  [() => import("~icons/cheese/cheese-wedge"), 52, 26, 7],
  [() => import("~icons/gold/spyglass"), 81, 17, 10.4],
];

/**
 * The list's button hides only for a sheet. Beside an open list it stays, since a tap on it closes
 * the list again.
 */
export const mapPage = (page: Page): TemplateResult => html`
  ${diorama(TABLE)} ${page.surface}
  <div class="mapControls ${page.sheet || page.isListShown ? "hidden" : ""}">
    <button type="button" class="mapCloseButton closeButton" aria-label="Close map"></button>
    ${page.egg}
    <a class="campButton" href="#/camp" aria-label="Return to camp">${drawing(tent)}</a>
  </div>
  <button type="button" id="travelMapLocationListButton" class="mapLocationListButton ${page.sheet ? "hidden" : ""}"
    aria-label="Map navigation" aria-expanded=${page.isListShown} aria-controls="mapLocationListView">
    ${drawing(scroll)}
  </button>
  ${page.list} ${page.sheet}`;

/** The size of the pieces of the map's picture, in pixels. */
export const TILE = { width: 625, height: 500 };

export interface Tile {
  address: string;
  row: number;
  column: number;
  /**
   * The tile overlaps a window centred on the player. If the window is 375 pixels wide and the
   * player is at x = 978, the limit is (625 + 375) / 2 = 500: column 1, with its middle at 937.5,
   * is near, and column 2, at 1562.5, is not.
   */
  isNear: boolean;
}

interface Area {
  tiles: Tile[];
  pointers: HTMLElement[];
  markers: { type: string | undefined; at: Point }[];
}

/** Marks of events at their locations or, if those move about, always in the same spot. */
const MARKERS: Record<string, { look: Packed; spot?: Point }> = {
  super_brie_factory: { look: () => import("~icons/cloth/stairs-cake") },
  ronzas_traveling_shoppe: {
    look: () => import("~icons/wood/old-wagon"),
    spot: { x: 978, y: 862 },
  },
};

/**
 * The pieces of the picture. Those far away load after the near ones, with which they would share the
 * connection.
 */
function drawTiles(tiles: Tile[]): TemplateResult[] {
  // Counts down to the moment when the far tiles may load. With four near tiles, the fourth `load`
  // or `error` brings it to 0; a tile that fails counts too, or it would hold up the rest. The far
  // tiles then take it below 0, so `showRest` runs just once.
  let numMissing = tiles.filter(({ isNear }) => isNear).length;
  let showRest = () => {};
  const areNearHere = new Promise<void>(resolve => (showRest = resolve));
  const onEnd = () => --numMissing === 0 && showRest();
  return tiles.map(
    ({ address, row, column, isNear }) => html`
      <img src=${isNear ? address : until(areNearHere.then(() => address))} alt="" draggable="false"
        decoding="async" style="left: ${column * TILE.width}px; top: ${row * TILE.height}px"
        @load=${onEnd} @error=${onEnd}>`,
  );
}

/**
 * An event type without an entry in `MARKERS`, or a location without a type, gets no mark.
 */
export const mapArea = ({ tiles, pointers, markers }: Area): TemplateResult => html`
  <div class="mapAreaWrapper">
    <div class="mapPicture">
      ${drawTiles(tiles)}
    </div>
    ${markers.map(({ type = "", at }) => {
      const marker = MARKERS[type];
      if (!marker) return nothing;
      const { x, y } = marker.spot ?? at;
      return html`<i class="eventThumbnail ${type}" style="left: ${x}px; top: ${y}px">${drawing(marker.look)}</i>`;
    })}
    ${pointers}
  </div>`;
