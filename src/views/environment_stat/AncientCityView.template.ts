/*
 * Draws the page of the ancient city from data that is already prepared, and keeps no state of its
 * own. `ancientCity` lays out the whole page and chooses between the lair and an ordinary district
 * by `district_type`; the smaller functions each draw one piece of it. The class names and data
 * attributes on the buttons and cells are the link back to the view, whose tap handlers look for
 * them, so both sides must change together. The `texts` at the end are not part of the page: the
 * view picks one of them when a tap opens a box.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { type AncientCityLocationStats, LAIR, look } from "#models/locationStats/ancient_city";
import type { OwnedItem } from "#models/ownedItem";
import city from "#scenes/ancient_city";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture } from "#ui/art";
import { itemCell, itemCells } from "#ui/itemCell";
import { progressBar } from "#ui/progressBar";
import { sceneFrame } from "#ui/scene";
import { type Content, markup, plainText } from "#utils/markup";
import { getArticle } from "#utils/StringUtil";
import hood from "~icons/game-icons/hood";
import bag from "~icons/game-icons/swap-bag";
import "./AncientCityView.css";

/**
 * What a boss cell needs, worked out by the view from the stats, so that the template only has to
 * choose words and classes.
 */
export interface Boss {
  type: string;
  /**
   * Undefined when the mouse type isn't known to the object factory.
   */
  name: string | undefined;
  thumbnail: string | undefined;
  /** The player is in the boss's own district. */
  isHere: boolean;
  /**
   * Both "cleared" and "active" imply `isHere`. A boss of another district is "inactive", whatever
   * the progress.
   */
  state: "cleared" | "active" | "inactive";
  /**
   * The catches required minus the progress, so it can be zero or negative. It is shown only for a
   * boss that is here and inactive, and there the progress is still below the requirement.
   */
  catchesLeft: number;
}

/**
 * `isAvailable` tells whether the present district can yield the item. It says nothing about
 * whether the player owns any of it.
 */
export interface Find extends OwnedItem {
  isAvailable: boolean;
}

interface City {
  stats: AncientCityLocationStats;
  advice: Content;
  bosses: readonly Boss[];
  /** Things that can be found, in three groups. */
  finds: readonly (readonly Find[])[];
  /**
   * Undefined leaves the whole card out: the player has no thief base, or stands in the lair.
   */
  thiefBase: OwnedItem | undefined;
}

/**
 * The lair replaces the alert sign with the Minotaur's strength and puts the moods under the
 * district's name. The lists of bosses and finds, the advice and the retreat button stay the same
 * in both cases.
 */
export function ancientCity(data: City): TemplateResult {
  const { stats, thiefBase } = data;
  const { district_type } = stats;
  const isLair = district_type === LAIR;
  return html`
    ${sceneFrame([
      drawing(city(look(stats))),
      html`<button type="button" class="helpButton" aria-label="Help"></button>`,
      isLair ? minotaur(stats) : alertLevel(stats),
    ])}
    ${thiefBase ? thiefBaseCard(thiefBase, stats) : nothing}
    ${
      isLair
        ? html`<section class="card notice"><h2>${markup(stats.district_name)}</h2> ${moods(stats)}</section>`
        : html`<h2 class="news">${markup(stats.district_name)}</h2>`
    }
    ${data.advice}
    <section class="card">${itemCells(data.bosses.map(bossCell))}</section>
    <section class="card">${data.finds.map(group => itemCells(group.map(findCell)))}</section>
    ${aquaButton({ text: "Return to The Labyrinth", class_name: "small red fluid retreatButton" })}`;
}

/** The part of the stealth below which the player is nearly found out. */
const WARNING = 0.15;

/**
 * Draws the stealth as a percentage rounded to one decimal. With 100 of 300 left, `left` is
 * 0.3333, which becomes 333 after rounding and 33.3 on the bar. With 45 of 300 it is exactly 0.15,
 * which already counts as low and makes the sign inviting.
 */
function alertLevel(stats: AncientCityLocationStats): TemplateResult {
  const { stealth_remaining, stealth_initial, district_type, district_tier } = stats;
  // An initial stealth of zero would make the division yield NaN or Infinity, so the bar is then
  // simply empty.
  const left = stealth_initial > 0 ? stealth_remaining / stealth_initial : 0;
  // The first test keeps the warning off when there was no stealth to begin with, although `left`
  // is 0 in that case.
  const isLow = stealth_initial > 0 && left <= WARNING;
  return html`
    <button type="button" class="sceneSign alertLevelButton ${isLow ? "inviting" : ""}">
      <span class="level${district_tier}">Alert Level ${district_tier}</span>
      ${progressBar(Math.round(left * 1000) / 10, 100, {
        class_name: `stealth code-${district_type}`,
        text: `Stealth ${stealth_remaining}`,
      })}
    </button>`;
}

/** The number of catches that take all of the boss's strength. */
const STRENGTH = 10;

/**
 * The bar runs down as the progress rises: a progress of 3 shows 7 of 10. The button shares its
 * class with the alert sign, so one tap handler serves both and tells them apart by the district.
 */
const minotaur = ({ progress }: AncientCityLocationStats): TemplateResult => html`
  <button type="button" class="sceneSign alertLevelButton">
    Minotaur Strength ${progressBar(STRENGTH - progress, STRENGTH, { class_name: "strength" })}
  </button>`;

/**
 * Shown in this order. In lower case each word has to equal a value of `boss_status`, or its mood
 * is never marked as active.
 */
const MOODS = ["Reckless", "Enraged", "Awake", "Napping"];

const moods = ({ boss_status }: AncientCityLocationStats): TemplateResult => html`
  <p class="moods">
    ${MOODS.map(mood => html`<span class=${mood.toLowerCase() === boss_status ? "active" : ""}>${mood}</span>`)}
  </p>`;

/**
 * The order of the tests matters. `catchesLeft` is counted from the progress in the present
 * district, so it means nothing for a boss of another district, and that case has to leave first.
 * The last line gives "1 catch" but "4 catches".
 */
function describeBoss({ isHere, state, catchesLeft }: Boss): Content {
  if (!isHere) return "Not in this district!";
  if (state === "cleared") return "Caught!";
  if (state === "active") return "On the scene!";
  return html`Arrives in <span class="big">${catchesLeft}</span> catch${catchesLeft === 1 ? "" : "es"}`;
}

/**
 * The `mousetype` in the data is what the tap handler uses to find the boss again, so it has to
 * stay the raw type and not the name on display.
 */
function bossCell(boss: Boss): TemplateResult {
  const { type, name, thumbnail, isHere, state } = boss;
  return itemCell(
    { name, thumbnail },
    {
      class_name: `bossContainer ${state} ${isHere ? "highlight" : ""} ${state === "active" ? "inviting" : ""}`,
      data: { mousetype: type },
      text: describeBoss(boss),
      tint: isHere ? "wood" : "steel",
      mark: state === "cleared" ? "done" : undefined,
    },
  );
}

/**
 * Hands over the item type as `itemtype`, from which the tap handler decides which box to open.
 */
const findCell = (find: Find): TemplateResult =>
  itemCell(find, {
    class_name: `itemContainer ${find.isAvailable ? "highlight" : "faint"}`,
    data: { itemtype: find.type },
    format: String,
    text: find.isAvailable ? "Available!" : "not available",
  });

/**
 * An unarmed base is "canArm" whatever the other two flags say. For an armed base stealth mode is
 * tested first, so it would win if both flags were set.
 */
function getMode(city: AncientCityLocationStats): keyof typeof MODES {
  if (!city.is_thief_base_armed) return "canArm";
  if (city.is_stealth_mode) return "stealthMode";
  return city.is_heist_mode ? "heistMode" : "";
}

/**
 * Draws the base as one button, with the mode as a class on the card and as a small sign on the
 * picture.
 */
function thiefBaseCard(
  { name = "", thumbnail }: OwnedItem,
  city: AncientCityLocationStats,
): TemplateResult {
  const mode = getMode(city);
  // Every mode has an entry, so that the lookup is complete for the type of `getMode`. Undefined
  // means that no sign is drawn over the picture.
  const sign = { stealthMode: hood, heistMode: bag, canArm: undefined, "": undefined }[mode];
  return html`
    <section class="card thiefBase ${mode}">
      <button type="button" class="thiefBaseButton pictureTile" aria-label=${plainText(name)}>
        ${picture(thumbnail, name)}
        ${sign ? html`<span class="mode">${drawing(sign)}</span>` : nothing}
      </button>
      <p>${MODES[mode]}</p>
    </section>`;
}

const UNARMED = "Arm this base for unique advantages in Dovur.";
/**
 * The keys of this table are also the return type of `getMode`. A new mode therefore needs a text
 * here and an entry in the table of signs in `thiefBaseCard`.
 */
const MODES = {
  canArm: UNARMED,
  "": UNARMED,
  stealthMode: html`<b>Stealth Mode:</b> Provides a 50% chance to not lose Stealth. <i>(Tap button to swap to Heist Mode)</i>`,
  heistMode: html`<b>Heist Mode:</b> Doubles Stealth lost but also doubles Fealty, Tech, and Scholar district loot gained. <i>(Tap button to swap to Stealth Mode)</i>`,
};

/**
 * Names as they come from the game's data. The texts below pass them through `markup` themselves,
 * so callers hand them over unprepared.
 */
interface Names {
  mouse: string;
  item: string;
}

/** "a Soul Binder". */
const one = (name: string) => html`${getArticle(name)} <b>${markup(name)}</b>`;

/**
 * District codes and the words for them. Treasure districts have no entry, because the text that
 * mentions them has the word written out.
 */
const WORDS: Record<string, string> = { h: "Tech", y: "Fealty", s: "Scholar", f: "Farming" };
/**
 * Keyed by the district's tier, which starts at 1.
 */
const SECURITY: Record<number, string> = { 1: "low security", 2: "restricted", 3: "high security" };

/** Texts of the boxes. */
export const texts = {
  help: html`You've made it! The clues relevant to this district that you collected in the Labyrinth can be used as <b>stealth</b> here to avoid detection by the mouse population.<br><br>You'll <b>lose stealth</b> as you hunt and encounter mice here though - when you run out, you'll find yourself back in the Labyrinth.`,
  lair: html`You've found the hidden lair of the <b>Retired Minotaur</b>! The Minotaur is being carefully protected by some of the most powerful mice of the Labyrinth.<br><br>Each mouse you capture will <b>weaken</b> the Minotaur and grab his attention, making a <b>confrontation</b> more likely!<br><br>Upon capturing the Minotaur, the entrance to the lair will begin to close and you'll be forced to leave.`,
  // The tier serves twice: it selects the wording and it is the stealth lost for a missed mouse.
  // Tier 3 reads "high security" and a loss of 3, while a catch costs 1 in every tier.
  alert: (tier: number, city: string) =>
    html`You are currently in a <b>${SECURITY[tier]}</b> area of ${city}<br><br>Each mouse that you <b>fail to catch</b> will <b>reduce</b> your stealth <b>by ${tier}</b>, and each mouse that you do catch will <b>reduce</b> your stealth <b>by 1</b>.<br><br>Upon <b>running out</b> of stealth, you will be unceremoniously <b>booted</b> out of ${city}, back to the entrance to the Labyrinth.`,
  farming: html`You'll be able to find this item in <b>Farming</b> districts.`,
  // Takes the code of the item's own district. The text adds the Treasure districts for every such
  // item.
  district: (code: string) =>
    html`You'll be able to find this item in <b>${WORDS[code]}</b> and <b>Treasure</b> districts.`,
  // For a boss that has been caught in the present district. Only the mouse's name is used.
  bossCaught: ({ mouse }: Names) =>
    html`Congratulations, you caught ${one(mouse)}!<br><br>You'll be able to collect <b>extra loot</b> from other mice that you catch in this area from now until your stealth <b>runs out</b>!`,
  bossThere: ({ mouse, item }: Names) =>
    html`Looking for ${one(item)}? All you need to do now is catch that <b>${markup(mouse)}</b>!`,
  // `catches` is the full number required and not what remains, hence the words "at least".
  bossToCome: ({ mouse, item }: Names, catches: number) =>
    html`Looking for ${one(item)}? You'll have to track down ${one(mouse)} first!<br><br>Now that you've found the right district, <b>make your presence known</b> by catching <b>at least ${catches}</b> mice!`,
  // `code` is the boss's district, where the player should go, not the district where he stands.
  bossElsewhere: ({ mouse, item }: Names, code: string) =>
    html`You'll need to find your way to a <b>${WORDS[code]} district</b> of the <b>highest level</b> if you want to track down ${one(mouse)} and start your search for ${one(item)}!`,
};
