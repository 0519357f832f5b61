/*
 * Builds the menus around treasure maps: one for the maps of others, one for scrolls, and one for
 * a player without a map. All three describe their rows as tuples and hand them to menu(), which
 * turns each into a link with a tinted tile. The exported functions take no arguments and keep no
 * state, so a view can use them directly as its content.
 */
import { html, type TemplateResult } from "lit-html";
import { drawnTile, type Packed, type Tint } from "#ui/art";
import { linkRow } from "#ui/linkRow";
import { pageHead } from "#ui/pageHead";
import letter from "~icons/bone/envelope";
import ink from "~icons/bone/quill-ink";
import scroll from "~icons/bone/tied-scroll";
import compass from "~icons/gold/compass";
import chest from "~icons/things/chest-gold";
import map from "~icons/things/map";
import half from "~icons/things/map-half";
import trophy from "~icons/things/trophy";
import shop from "~icons/wood/shop";
import "./TreasureMapMenus.css";

/**
 * The order counts: the first three entries are all strings, so the compiler doesn't notice when a
 * text and a caption are swapped. For example, the row "#/purchasetreasuremaps", "Scroll Shop",
 * "Buy scroll cases", shop, "gold" gives a link titled "Scroll Shop" with the shop drawn on a gold
 * tile.
 */
type Row = readonly [href: string, text: string, caption: string, drawing: Packed, tint: Tint];

/**
 * The label is read out by screen readers and isn't visible. Without a head, lit-html renders
 * nothing in its place.
 */
const menu = (label: string, rows: readonly Row[], head?: TemplateResult): TemplateResult => html`
  <nav class="card" aria-label=${label}>
    ${head}
    ${rows.map(([href, text, caption, drawing, tint]) =>
      linkRow({ href, text, caption, image: drawnTile(drawing, tint) }),
    )}
  </nav>`;

/**
 * Built once when the module loads and shared by the community and scroll menus, so a change shows
 * in both.
 */
const mapTable = pageHead("mapTable", [
  [ink, 9, 40, 4],
  [half, 34, 8, 8.6],
  [scroll, 57, 44, 4.6],
  [compass, 60, 8, 4],
  [chest, 82, 10, 7.6],
]);

export const communityMenu = (): TemplateResult =>
  menu(
    "Community",
    [
      [
        "#/treasuremap/communitymaps",
        "Community Map Listing",
        "View and join community maps",
        map,
        "moss",
      ],
      [
        "#/treasuremap/invites",
        "Invites and Requests",
        "Manage invites and sent requests",
        letter,
        "berry",
      ],
      [
        "#/treasuremap/seasonreward",
        "Seasonal Reward",
        "View current reward progress",
        trophy,
        "sky",
      ],
    ],
    mapTable,
  );

/**
 * Both addresses also stand in startMenu with other texts. If one of them changes, both menus need
 * it.
 */
export const scrollMenu = (): TemplateResult =>
  menu(
    "Scrolls",
    [
      [
        "#/inventory/browse/adventuring",
        "My Map Scrolls",
        "Start a new treasure map",
        scroll,
        "parchment",
      ],
      ["#/purchasetreasuremaps", "Scroll Shop", "Buy scroll cases", shop, "gold"],
    ],
    mapTable,
  );

/**
 * Brings its own header card, so menu() gets no head here. The invites link leads to the same page
 * as the one in the community menu.
 */
export const startMenu = (): TemplateResult => html`
  <header class="card">
    ${drawnTile(chest, "gold")}
    <div>
      <h2>Start a Treasure Map!</h2>
      <p>Open a scroll case to start a treasure map! Hunt down mice to find clues leading to treasure!</p>
    </div>
  </header>
  ${menu("Start a map", [
    [
      "#/inventory/browse/adventuring",
      "Open a Scroll Case",
      "Start a Treasure Map and hunt mice in search of clues leading to treasure!",
      scroll,
      "parchment",
    ],
    [
      "#/purchasetreasuremaps",
      "Buy Scroll Cases",
      "Buy Scroll Cases using your Ancient Relics!",
      shop,
      "gold",
    ],
    ["#/treasuremap/invites", "Join a Map", "Accept an invite from a friend!", map, "moss"],
  ])}`;
