/*
 * Draws the city in its two states, along with a row of curse squares for the corrupted one. Both
 * scenes share the same drawing call and differ in their help topic and news line. The topic names
 * are keys of the tips exported here, so renaming one means changing it in the scenes as well.
 * Squares are buttons as long as any curse is active, and carry the curse's name for the view's
 * tap handler.
 */
import { html, type TemplateResult } from "lit-html";
import { type LostCityLocationStats, look } from "#models/locationStats/lost_city";
import city from "#scenes/lost_city";
import { news, sceneHelp } from "#templates/views/environment_stat/LivingGardenBaseView";
import { drawing, drawnTile, type Packed } from "#ui/art";
import { sceneFrame } from "#ui/scene";
import mist from "~icons/ice/fog";
import darkness from "~icons/night/eclipse";
import fear from "~icons/petal/terror";
import "./LostCityView.css";

export interface Curse {
  /**
   * The name serves as label, as key into SIGNS and as the data-name by which the view finds the
   * curse again. A new name must therefore be added to all of these places.
   */
  name: "Fear Curse" | "Mist Curse" | "Darkness Curse";
  /** Tells what to do about the curse. */
  text: string;
  isActive: boolean;
  /** The charm against the curse is armed. */
  isFought: boolean;
}

/**
 * The Record type demands a picture for each name in the union, so a curse added there without a
 * sign fails to compile.
 */
const SIGNS: Record<Curse["name"], Packed> = {
  "Fear Curse": fear,
  "Mist Curse": mist,
  "Darkness Curse": darkness,
};

/**
 * The ordinary city has a single curse, read straight from is_cursed, so no list of curses is
 * needed.
 */
export const lostCity = (stats: LostCityLocationStats): TemplateResult => html`
  ${sceneFrame([drawing(city(look(stats))), sceneHelp("help_curse", true)])}
  ${news("help_curse", stats.is_cursed ? "Cursed! Arm Searcher Charms to dispel!" : "Curse lifted!")}`;

/**
 * Zero means that the curses are over. It decides both the news line and whether the squares are
 * still buttons.
 */
const countActive = (curses: readonly Curse[]): number =>
  curses.filter(({ isActive }) => isActive).length;

/**
 * Unlike lostCity, the news depends on the list of curses: with one of three still active the
 * count is 1 and the call to arm charms remains. Only at 0 does the Guardian's return appear.
 */
export const cursedCity = (
  stats: LostCityLocationStats,
  curses: readonly Curse[],
): TemplateResult => html`
  ${sceneFrame([drawing(city(look(stats))), sceneHelp("help_curse_corrupted", true)])}
  ${news(
    "help_curse_corrupted",
    countActive(curses) > 0
      ? "Arm the correct charms to lift the 3 curses!"
      : html`Curses lifted! The <b>Essence Guardian</b> has returned!`,
  )}`;

/**
 * Whether all is over is a matter of the whole list, so it is worked out here and handed to each
 * square. With one curse left, the lifted squares stay buttons too.
 */
export const squares = (curses: readonly Curse[]): TemplateResult => html`
  <section class="card curses">${curses.map(curse => square(curse, countActive(curses) === 0))}</section>`;

/**
 * Renders one curse, with isOver telling that no curse in the list is active. The content is the
 * same in both forms; only the element around it changes.
 */
function square({ name, isActive, isFought }: Curse, isOver: boolean): TemplateResult {
  const content = html`
    ${drawnTile(SIGNS[name], isActive ? "night" : "parchment")}
    <span>${name}</span>
    <span class="state ${isActive ? "warning" : "good"}">${isActive ? "cursed" : "lifted!"}</span>`;
  // Holds class names and hides the imported look() inside this function. A lifted curse whose
  // charm is still armed gets both "lifted" and "selected" while another curse is active; once all
  // are gone, "selected" is dropped.
  const look = `panel curse ${isActive ? "" : "lifted"} ${isFought && !isOver ? "selected" : ""}`;
  // When all curses are gone, no text is needed.
  return isOver
    ? html`<div class=${look}>${content}</div>`
    : html`<button type="button" class="curseButton ${look}" data-name=${name}>${content}</button>`;
}

/**
 * Shared by both collecting tips, so the link to the map is kept in one place.
 */
const map = { buttonText: "View Map", buttonHref: "#/map" };

/**
 * The keys are topic names: help_curse and help_curse_corrupted are the ones that the two scenes
 * above pass to sceneHelp and news.
 */
export const tips = {
  help_curse: {
    title: "The Curse of the Lost City",
    message: html`Looking for Garden Essences? The <b>Essence Collectors</b> of the Lost City have gone into hiding because of a mysterious <b>Lost Curse</b>! To lure them out, you'll need to dispel the curse by arming <b>Searcher Charms</b> and hunting in this area.<br><br>Beware! Should you encounter the <b>Cursed Mouse</b>, the curse will descend once more over the Lost City, and you'll have to dispel it all over again!`,
  },
  help_curse_corrupted: {
    title: "Cursed City",
    message: html`Curses! Not one, not two, but <b>three</b> separate curses! Arm the <b>correct charm</b> to dispel each curse and clear the way for the <b>Essence Guardian</b> to return to the streets.<br><br>Then, go in and nick some <b>essences</b> off of this powerful mouse!`,
  },
  help_collect: {
    title: "Collecting",
    message: html`Collect equal numbers of <b>Dreamfluff Herbs</b> and <b>Duskshade Petals</b> to craft the all-important <b>Duskshade Camembert</b>.<br><br>Once you've stocked up enough Dreamfluff Herbs from here, head on down to the <b>Sand Dunes</b> to start collecting Duskshade Petals!`,
    button: map,
  },
  help_collect_corrupted: {
    title: "Collecting",
    message: html`Collect equal numbers of <b>Plumepearl Herbs</b> and <b>Lunaria Petals</b> to craft the all-important <b>Lunaria Camembert</b>.<br><br>Once you've stocked up enough Plumepearl Herbs from here, head on down to the <b>Sand Crypts</b> to start collecting Lunaria Petals!`,
    button: map,
  },
};
