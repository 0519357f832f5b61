/*
 * Maps types of titles to functions that load a frame. Titles of similar rank share one function,
 * and a frame's module is imported only when its function is called, so frames that nobody shows
 * aren't fetched.
 */
import type { Packed } from "#ui/art";

const wood = () => import("~icons/things/frame-wood");
const silver = () => import("~icons/things/frame-silver");
const gold = () => import("~icons/things/frame-gold");
const royal = () => import("~icons/things/frame-royal");

/** Frames round a hunter's picture, by the type of their title. */
export const FRAMES: Record<string, Packed> = {
  novice: wood,
  recruit: wood,
  apprentice: wood,
  initiate: wood,
  journeyman: wood,
  master: silver,
  grandmaster: silver,
  legendary: silver,
  hero: silver,
  knight: silver,
  lord_lady: gold,
  baron_baroness: gold,
  count_countess: gold,
  duke_dutchess: gold,
  grand_duke: gold,
  archduke_archduchess: royal,
  viceroy: royal,
  elder: royal,
  sage: royal,
  fabled: royal,
};
