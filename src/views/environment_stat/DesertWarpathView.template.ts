/*
 * Draws the desert warpath page from one plain record: the scene with its wave sign, the army, the
 * streak, the offered actions and the counters. desertWarpath is the entry and passes the whole
 * record on to streakCard and counters, while single mice and items become cells through
 * soldierCell and actionCell. Taps are not handled here: the class names and data attributes in
 * the markup are what the view's tap table selects and reads, so a change to one needs the same
 * change in the other.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { type DesertWarpathLocationStats, look } from "#models/locationStats/desert_warpath";
import type { OwnedItem } from "#models/ownedItem";
import warpath from "#scenes/desert_warpath";
import { drawing, drawnTile, pictureOf } from "#ui/art";
import { itemTile } from "#ui/item";
import { itemCell, itemCells } from "#ui/itemCell";
import { helpLink } from "#ui/placePieces";
import { progressBar } from "#ui/progressBar";
import { sceneFrame } from "#ui/scene";
import { markup, plainText } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";
import swords from "~icons/iron/crossed-swords";
import "./DesertWarpathView.css";

export interface Soldier {
  id: number | undefined;
  name: string | undefined;
  thumbnail: string | undefined;
  /** The number of mice that are left in the wave. */
  quantity: number | undefined;
}

interface Warpath {
  stats: DesertWarpathLocationStats;
  /** The mouse that the player has caught several times in a row. */
  streak: Soldier | undefined;
  /**
   * Drawn in the order given, as the view lists the mice of the current wave.
   */
  army: readonly Soldier[];
  support: readonly Soldier[];
  victories: OwnedItem;
  /** The special action that is offered now. */
  strike: OwnedItem | undefined;
  /**
   * Undefined hides the button. The view fills in at most one of strike and projector, because the
   * first needs a wave before the fourth and the second needs the fourth.
   */
  projector: OwnedItem | undefined;
}

/**
 * The wave is either a number or the word "portal", so each use tests for "portal" first. The
 * actions card is left out altogether when it would have no button in it.
 */
export function desertWarpath(data: Warpath): TemplateResult {
  const { stats, army, support, strike, projector } = data;
  const { wave, support_available } = stats;
  return html`
    ${sceneFrame([
      drawing(warpath(look(stats))),
      helpLink,
      wave === "portal" ? nothing : waveSign(wave),
    ])}
    <section class="card">
      <h2>${wave === "portal" ? "Command Tent" : `Wave ${wave}`}</h2>
      ${itemCells(army.map(soldierCell))}
    </section>
    ${streakCard(data)}
    ${
      strike || projector || support_available
        ? html`
          <section class="card actions">
            ${strike ? actionCell(strike, "artilleryStrikeThumbnail", "Clear the wave!") : nothing}
            ${projector ? actionCell(projector, "portalProjectorContainer", "Enter the Command Tent!") : nothing}
            ${support_available ? supportMice(support) : nothing}
          </section>`
        : nothing
    }
    ${counters(data)}`;
}

/** The sign that tells the number of the wave, from 1 to 4. */
const waveSign = (wave: number): TemplateResult => html`
  <p class="sceneSign waves" role="img" aria-label="Wave ${wave} of 4">
    ${[1, 2, 3, 4].map(each => html`<i class=${each < wave ? "won" : each === wave ? "now inviting" : ""}>${each}</i>`)}
  </p>`;

/**
 * Only a count of exactly 0 marks the mouse as done. An undefined count, for a mouse that the
 * wave's population doesn't list, leaves the cell unmarked.
 */
const soldierCell = ({ id, name, thumbnail, quantity }: Soldier): TemplateResult =>
  itemCell(
    { name, thumbnail, quantity },
    {
      class_name: `mouseContainer ${quantity === 0 ? "zero" : ""}`,
      data: { mouseid: id },
      tint: "wood",
      mark: quantity === 0 ? "done" : undefined,
    },
  );

/** The number of notches in the bar for the streak. */
const LONGEST_STREAK = 9;

/**
 * The notice replaces the card only if there is no streak mouse as well. In wave 2 without a
 * streak the card says "No streak yet" with a count of 0, in wave 4 the notice appears, and a
 * streak mouse in wave 4 still gets its card.
 */
function streakCard({ stats, streak }: Warpath): TemplateResult {
  const { wave, streak_count } = stats;
  if (!streak && (wave === 4 || wave === "portal"))
    return html`<p class="news">Streaks unavailable for this wave.</p>`;
  // Without a mouse to show, the count is 0 whatever the stats say, so that text, bar and class
  // name agree.
  const count = streak ? streak_count : 0;
  return html`
    <section class="card streak streak${count}">
      ${
        streak
          ? html`
            <button type="button" class="mouseContainer pictureTile" data-mouseid=${streak.id}
              aria-label=${plainText(streak.name)}>${pictureOf(streak, "wood")}</button>`
          : html`<span class="pictureTile none">${drawnTile(swords, "steel")}</span>`
      }
      <div>
        <p><b>${streak ? markup(streak.name) : "No streak yet"}</b> <span>Streak: <b class="big">${count}</b></span></p>
        ${progressBar(count, LONGEST_STREAK, { steps: LONGEST_STREAK })}
      </div>
    </section>`;
}

/**
 * The class name is the selector by which the view recognises the action, so it must match a key
 * of its taps. An item with a quantity of 0 is still drawn as a button; the view then explains
 * what is needed.
 */
const actionCell = (item: OwnedItem, class_name: string, text: string): TemplateResult =>
  itemCell(item, { class_name, data: { type: item.type }, text });

/**
 * The button carries no mouse id, since a tap opens the box without options, which tells about
 * both mice together.
 */
const supportMice = (mice: readonly Soldier[]): TemplateResult => html`
  <button type="button" class="supportMice itemCell">
    <span class="pair">${mice.map(mouse => pictureOf(mouse, "berry"))}</span>
    <span class="name">Support Mice</span>
    <small>They are near!</small>
  </button>`;

/**
 * The tile's own quantity is removed because the number stands in the text beside it. A quantity
 * of 1 reads "1 victory", while 0 reads "0 victories".
 */
function counters({ stats, victories }: Warpath): TemplateResult {
  const { friends_in_area: friends } = stats;
  return html`
    <section class="card counters">
      ${itemTile({ ...victories, quantity: undefined })}
      <p>${victories.quantity} ${victories.quantity === 1 ? "victory" : "victories"}<br>
        <span class="caption">${friends} ${pluralize("friend", friends)} in the area</span></p>
    </section>`;
}
