/*
 * Draws the two forms of the Sand Dunes display, the open dunes and the crypts, and holds the card
 * for King Grub and the help texts. Both scenes come from the same drawing, whose look follows the
 * stats; the dunes add a herd and a news line, the crypts a salt gauge. The names passed to
 * sceneHelp() and news() are keys of the tips table at the end.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { look, type SandDunesLocationStats } from "#models/locationStats/sand_dunes";
import type { MouseModel } from "#models/MouseModel";
import dunes from "#scenes/sand_dunes";
import grubling from "#scenes/sand_dunes_grubling";
import { news, sceneHelp } from "#templates/views/environment_stat/LivingGardenBaseView";
import { drawing, picture } from "#ui/art";
import { diorama, type Standing } from "#ui/diorama";
import { gauge } from "#ui/gauge";
import { row } from "#ui/row";
import { sceneFrame } from "#ui/scene";
import { markup } from "#utils/markup";
import "./SandDunesView.css";

/**
 * The number of salt charms that moves the gauge over its whole scale, also shown after the slash
 * in its label.
 */
const MOST_SALT = 50;
/** The salt gauge in degrees: where it begins, and how far it goes, counterclockwise. */
const NO_SALT = 120;
/**
 * Subtracted from NO_SALT, so the scale runs from 120 down to -110 degrees.
 */
const SALT_SCALE = 230;

/** The mice of the herd, from the farthest to the nearest. */
const HERD: Standing[] = [
  [grubling({ fur: "bone" }), 88, 33, 3],
  [grubling({ fur: "fur" }), 76, 31, 3.2],
  [grubling({ fur: "fur" }), 64, 32, 3.4],
  [grubling({ fur: "bone" }), 93, 22, 4.1],
  [grubling({ fur: "fur" }), 79, 20, 4.4],
  [grubling({ fur: "fur" }), 63, 18, 4.8],
  [grubling({ fur: "bone" }), 47, 17, 5],
];

/**
 * A stampede changes two things together: the herd appears over the scene, and the news line
 * counts the hunts that remain. Without one, the herd is left out altogether and the line says
 * that all is quiet.
 */
export const sandDunes = (stats: SandDunesLocationStats): TemplateResult => html`
  ${sceneFrame([
    drawing(dunes(look(stats))),
    stats.is_stampede ? html`<div class="herd">${diorama(HERD)}</div>` : nothing,
    sceneHelp("help_general", true),
  ])}
  ${news(
    "help_general",
    stats.is_stampede
      ? `Stampede for ${stats.stampede_turns_remaining} more hunts! Arm Grubling Chow Charms!`
      : "All quiet for now...",
  )}`;

/**
 * The angle falls as salt is used. With 10 charms, 10 / 50 * 230 is 46, so the gauge stands at 120
 * - 46 = 74 degrees; with 50 it reaches the end at -110. Rounding keeps the angle a whole number.
 */
export const sandCrypts = (stats: SandDunesLocationStats): TemplateResult =>
  sceneFrame([
    drawing(dunes(look(stats))),
    gauge(
      NO_SALT - Math.round((stats.charms_used / MOST_SALT) * SALT_SCALE),
      html`${stats.charms_used}/${MOST_SALT}<em>Salt Used</em>`,
      { from: NO_SALT, to: NO_SALT - SALT_SCALE },
    ),
    sceneHelp("help_general_corrupted", true),
  ]);

/** King Grub. `isLured`: the charm that attracts him is armed. */
export const kingGrub = (king: MouseModel, isLured: boolean): TemplateResult => html`
  <section class="card">
    ${row(
      picture(king.get(isLured ? "thumbnail" : "thumbnail_grey"), king.get("name"), "wood"),
      markup(king.get("name")),
      { href: `#/mice/${king.get("group")}/${king.get("type")}` },
    )}
  </section>`;

/**
 * The button shared by both collecting tips, since each sends the player on to another place.
 */
const map = { buttonText: "View Map", buttonHref: "#/map" };

/**
 * The keys are the names by which the display asks for a tip. help_general and
 * help_general_corrupted are also written out in the templates above, so renaming one means
 * changing both places. The messages are built once, when the module loads, and so can't depend on
 * the player's stats.
 */
export const tips = {
  help_general: {
    title: "Grubling Mice",
    message: html`There's a lot of competition for <b>food</b> and <b>Garden Essences</b> here in the empty desert, and the top competitor is the <b>Grubling Mouse</b>. Champions of the Dunes, they travel in packs around this vast expanse, gobbling up anything they can find.<br><br>Whenever the hordes of hungry Grubling Mice pass by your position, try equipping <b>Grubling Chow Charms</b> to swipe some <b>essences</b> off those greedy mice!`,
  },
  help_general_corrupted: {
    title: "King Grub Mouse",
    message: html`There don't seem to be any grublings in these crypts. How could there be, with the huge and powerful <b>King Grub Mouse</b> looming in the back!<br><br>The King is far <b>too strong</b> for you to take head-on. Instead, build up layers of salt on your trap by equipping <b>Grub Salt Charms</b> to give yourself a better chance against this monster.<br><br>When you feel ready, equip a <b>Grub Scent Charm</b> and brace yourself for a battle!`,
  },
  help_collect: {
    title: "Collecting",
    message: html`Collect equal numbers of <b>Duskshade Petals</b> and <b>Dreamfluff Herbs</b> to craft the all-important <b>Duskshade Camembert</b>.<br><br>Once you've stocked up enough Duskshade Petals from here, head on down to the <b>Lost City</b> to start collecting Dreamfluff Herbs!`,
    button: map,
  },
  help_collect_corrupted: {
    title: "Collecting",
    message: html`Collect equal numbers of <b>Lunaria Petals</b> and <b>Plumepearl Herbs</b> to craft the all-important <b>Lunaria Camembert</b>.<br><br>Once you've stocked up enough Lunaria Petals from here, head on down to the <b>Cursed City</b> to start collecting Plumepearl Herbs!`,
    button: map,
  },
};
