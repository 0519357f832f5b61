/*
 * Draws the sheet about one location: its name, pin and way to travel on top, and below them
 * either an overview or the friends who are there. `locationSheet` takes everything in one object,
 * which MapLocationDetailedView puts together for each drawing from the location's attributes and
 * the result of `findWay`. Nothing is remembered here: whether `friends` is present decides both
 * the marked tab and the content under it.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { Cost } from "#models/cost";
import type { EnvironmentRecord } from "#models/EnvironmentModel";
import type { Way } from "#models/EnvironmentStats";
import { pin } from "#templates/views/map/MapLocationPointerView";
import { aquaButton } from "#ui/aqua_button";
import { drawing, drawnTile, type Packed, picture } from "#ui/art";
import { costLine } from "#ui/cost";
import { type Hunter, hunterRow } from "#ui/hunter";
import { tabRow } from "#ui/tabRow";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";
import cheese from "~icons/cheeses/cheddar";
import padlock from "~icons/game-icons/padlock";
import charm from "~icons/ice/gem-pendant";
import trap from "~icons/iron/wolf-trap";
import map from "~icons/things/map";
import general from "~icons/wood/barrel";
import "./MapLocationDetailedView.css";

/**
 * `status` and `description` come from `Way`, as the view spreads the way over the attributes. The
 * way's own `cost` gives place to a `Cost`, which `costLine` can draw.
 */
interface Sheet
  extends Partial<Omit<EnvironmentRecord, "status" | "description">>,
    Omit<Way, "cost"> {
  /**
   * Absent if the player is already there, or if the location is locked and the title too low.
   */
  cost: Cost | undefined;
  numMice: number;
  /**
   * Absent: the overview is shown. An empty list still counts as present, and opens the friends
   * tab with its own message.
   */
  friends: Friend[] | undefined;
}

export interface Friend extends Hunter {
  title: string | undefined;
  env_caught: number;
}

const TABS = [
  { name: "overview", title: "Overview", label: "Location overview" },
  { name: "friends", title: "Friends", label: "Location friends" },
];

/** The number of friends that the server sends at first. If there are fewer, they are all. */
export const FIRST_FRIENDS = 20;

export const locationSheet = (sheet: Sheet): TemplateResult => html`
  <div class="closeArea">
    <h2>${markup(sheet.name)}</h2>
    <span class="spot">${pin(sheet.mobile_header)}</span>
    <div class="way">${way(sheet)}</div>
  </div>
  <section class="sheetBody parchment">
    ${tabRow(TABS, sheet.friends ? "friends" : "overview")}
    <div class="sheetContent">${sheet.friends ? friendList(sheet.friends, sheet.numMice) : overview(sheet)}</div>
  </section>
  <button type="button" class="closeButton" aria-label="Close detailed location overlay"></button>`;

/**
 * A locked location keeps its Travel button, even for a player who is there. The button gets
 * `disabled` as a class, not as an attribute, so that a tap can still reach the view, which hands
 * it to `travelTo`.
 */
const way = ({ isCurrent, isLocked, cost }: Sheet): Content =>
  isCurrent && !isLocked
    ? html`<b class="state good">You are here</b>`
    : html`${aquaButton({ text: html`${isLocked ? drawing(padlock) : nothing} Travel`, class_name: `travelButton gold medium ${isLocked ? "disabled explains" : ""}` })}
        ${cost ? costLine(cost) : nothing}`;

/** A title that can take two lines, such as "Archduke/Archduchess". */
const breakable = (name: string | undefined): Content => markup(name?.replace("/", "/<wbr>"));

/**
 * A shop that the location lacks stays in the list, without the class `available` and hidden from
 * screen readers. A number of hunters that is null or absent reads "Unavailable", while 0 is shown
 * as a number.
 */
const overview = (sheet: Sheet): TemplateResult => html`
  <dl>
    <div class="panel requiredTitle">
      <dt>Title Required:</dt>
      <dd>${picture(sheet.titleRequired?.get("icon"), sheet.titleRequired?.get("name"))} <b>${breakable(sheet.titleRequired?.get("name"))}</b></dd>
    </div>
    <div class="panel">
      <dt>Hunters in Area:</dt>
      <dd><b>${sheet.num_users == null ? "Unavailable" : numberFormat(sheet.num_users)}</b></dd>
      <dd class="caption">${numberFormat(sheet.numFriends)} ${pluralize("Friend", sheet.numFriends)} Active</dd>
    </div>
  </dl>
  <h3>Shops Available</h3>
  <ul class="shops">
    ${SHOPS.map(([flag, name, drawing]) => {
      const isAvailable = sheet[flag];
      return html`<li class=${isAvailable ? "available" : ""} aria-hidden=${!isAvailable}>${drawnTile(drawing)} <span>${name}</span></li>`;
    })}
  </ul>
  <div class="description">${markup(sheet.description)}</div>`;

const SHOPS = [
  ["has_cheese_shop", "Cheese", cheese],
  ["has_trapsmith", "Trapsmith", trap],
  ["has_trinket_shop", "Charms", charm],
  ["has_general_store", "General Store", general],
  ["has_cartographer", "Cartographer", map],
] as const satisfies [keyof EnvironmentRecord, string, Packed][];

function friendList(friends: Friend[], numMice: number): Content {
  if (friends.length === 0) return html`<h3>No friends in this area</h3>`;
  // A full first batch may not be everyone: 19 friends are "All", but 20 are "First 20", even if
  // there are no more.
  return html`
    <h3>${friends.length < FIRST_FRIENDS ? "All" : `First ${FIRST_FRIENDS}`} friends in this area</h3>
    <div>
      ${friends.map(friend =>
        hunterRow(friend, {
          text: html`${markup(friend.title)}<br>Area mice caught: ${friend.env_caught} / ${numMice}`,
        }),
      )}
    </div>`;
}
