/*
 * Draws the bar of five buttons and, behind the last one, a tray of further links. The view passes
 * the whole state in one record and draws again after each change, so nothing is remembered here.
 * The names of buttons and rows do much of the work: they serve as classes for styles and taps,
 * and as keys for the selection, the locks, the drawings and the badges.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { ifDefined } from "lit-html/directives/if-defined.js";
import { drawing } from "#ui/art";
import tent from "~icons/game-icons/camping-tent";
import compass from "~icons/game-icons/compass";
import menu from "~icons/game-icons/hamburger-menu";
import padlock from "~icons/game-icons/padlock";
import mouse from "~icons/game-icons/rat";
import hourglass from "~icons/game-icons/sands-of-time";
import shop from "~icons/game-icons/shop";
import "./NavigationBarView.css";

/**
 * These are also the class names by which the view finds the tapped button, so a name has to
 * change in both places.
 */
export type ButtonName = "travel" | "mice" | "camp" | "shoppes" | "more";

interface Bar {
  isTrayFull: boolean;
  isTrayOpen: boolean;
  /**
   * False until the tray is first opened. Until then the tray is an empty element.
   */
  hasTrayRows: boolean;
  /** Drawings by the names of the rows. They may come later than the rest. */
  trayDrawings: Record<string, string>;
  /** The name of the button or tray row to mark. */
  selected: string | undefined;
  /**
   * A name in this set gets a padlock and the class "locked" in place of "enabled".
   */
  locked: ReadonlySet<ButtonName>;
  hasLimitedOffer: boolean;
  /** The number of new friend requests and unread news. */
  friends: number;
  news: number;
}

/**
 * The name is the row's class and its key in trayDrawings. It is also what selected is compared
 * with.
 */
type Row = [name: string, text: string, href: string];

const INVENTORY: Row = ["inventory", "Inventory", "#/inventory/categories/"];
const SETTINGS: Row = ["settings", "Settings", "#/settings"];

/**
 * Shown while isTrayFull is false. Its friends row has another address than the one in the full
 * tray, though both bear the same name.
 */
const SIMPLE_TRAY: Row[] = [
  INVENTORY,
  ["gifts", "Gifts", "#/gifts/list"],
  ["friends", "Friends", "#/friends"],
  SETTINGS,
];

/**
 * The view answers the tap on "help" itself, by that class, so the address here only serves those
 * who come by it in another way.
 */
const FULL_TRAY: Row[] = [
  INVENTORY,
  ["crafting", "Crafting", "#/crafting"],
  ["myprofile", "My Profile", "#/profile/me"],
  ["friends", "Friends", "#/friendscategory"],
  ["scoreboard", "Scoreboard", "#/scoreboard"],
  ["teams", "Team & Tournament", "#/teamandtournament"],
  ["treasuremap", "Treasure Maps", "#/treasuremap"],
  ["news", "News", "#/news"],
  ["help", "Help and Support", "#/help"],
  SETTINGS,
];

export const navigationBar = (bar: Bar): TemplateResult => {
  // The badge on More sums up the badges inside the tray: 2 friend requests and 3 unread posts
  // give 5. The simple tray has no badges of its own, so its sum is 0 and no badge is drawn.
  const total = bar.isTrayFull ? bar.friends + bar.news : 0;
  // The backdrop and the tray take the same class, so that they appear and vanish together.
  const shown = bar.isTrayOpen ? "show" : "";
  return html`
    <nav class="navigationBar">
      ${button(bar, "travel", "Travel", compass, "#/map", "map navigation")}
      ${button(bar, "mice", "Mice", mouse, "#/mice", "mice navigation")}
      ${button(bar, "camp", "Camp", tent, "#/camp", "camp navigation")}
      ${button(bar, "shoppes", "Shops", shop, "#/shops", "shops navigation")}
      <button type="button" id="moreSettingsNavigationButton" class=${buttonClass(bar, "more")}
        aria-label="More Items" aria-expanded=${bar.isTrayOpen}>
        ${face(bar, "more", "More", menu)} ${badge(total)}
      </button>
    </nav>
    <div class="extendedNavigationBlackBg ${shown}"></div>
    <nav class="extendedNavigation ${bar.isTrayFull ? "full" : "simple"} ${shown}" aria-label="More">
      ${bar.hasTrayRows ? (bar.isTrayFull ? FULL_TRAY : SIMPLE_TRAY).map(row => trayRow(row, bar)) : nothing}
    </nav>`;
};

/**
 * A locked button loses its href altogether, since ifDefined removes the attribute for undefined.
 * In the same way aria-current is there only on the selected button. The hourglass marks a limited
 * offer in the shop and gives way to the lock.
 */
const button = (
  bar: Bar,
  name: ButtonName,
  text: string,
  icon: string,
  href: string,
  label: string,
): TemplateResult => html`
  <a class=${buttonClass(bar, name)} href=${ifDefined(bar.locked.has(name) ? undefined : href)}
    aria-label=${label} aria-current=${ifDefined(bar.selected === name ? "page" : undefined)}>
    ${face(bar, name, text, icon)}
    ${
      name === "shoppes" && bar.hasLimitedOffer && !bar.locked.has(name)
        ? html`<span class="badge limited">${drawing(hourglass)}</span>`
        : nothing
    }
  </a>`;

/**
 * The view opens the tray on ".more.enabled", so the word "enabled" decides whether a tap on More
 * has an effect.
 */
const buttonClass = (bar: Bar, name: ButtonName): string =>
  `btn ${name} ${bar.locked.has(name) ? "locked" : "enabled"} ${bar.selected === name ? "selected" : ""}`;

const face = (bar: Bar, name: ButtonName, text: string, icon: string): TemplateResult => html`
  <span class="icon">${drawing(bar.locked.has(name) ? padlock : icon)}</span>
  <span class="text">${text}</span>`;

/**
 * Until the drawings have loaded, a row is drawn without its own, and a later render fills it in.
 * The names "friends" and "news" are read as fields of the bar to get the counts, so they have to
 * match its field names.
 */
const trayRow = ([name, text, href]: Row, bar: Bar): TemplateResult => html`
  <a class="fauxLink ${name} ${bar.selected === name ? "selected" : ""}" href=${href}>
    <span class="icon">${drawing(bar.trayDrawings[name] ?? "")}</span> <span class="text">${text}</span>
    ${bar.isTrayFull && (name === "friends" || name === "news") ? badge(bar[name]) : nothing}
  </a>`;

/**
 * A count of 0 draws nothing, not a badge with a zero.
 */
const badge = (count: number) => (count > 0 ? html`<span class="badge">${count}</span>` : nothing);
