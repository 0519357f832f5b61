/*
 * Draws a charm as a string of SVG shapes: a red cord, a body hanging from it and a sign on the
 * body. The type without its ending is looked up in a table of short descriptions, whose words
 * choose the body, its colour, the sign and the sign's colour. A body is a function of the colour
 * together with the spot where the sign goes, so any body can be joined with any sign. A type that
 * the table lacks goes through the same steps with a description made up on the spot.
 */
import { flat, inked, lighter, line, lit, part, round } from "#drawings/kit";
import { type Spot, sign } from "./sign.ts";

/**
 * Written without "#", as lit takes it. The colours in the table below follow the same rule, while
 * a colour handed straight to part, flat or line carries its "#".
 */
const GOLD = "e9b13a";
/**
 * The same path is drawn 9 wide and then 4 wide on top, which leaves a border of 2.5 on either
 * side of the red. It starts at -12, above the square, and ends at 24, where the bodies begin to
 * cover it.
 */
const CORD =
  line("M36-12L46 24M64-12L54 24", "", 9) + line("M36-12L46 24M64-12L54 24", "#d2402f", 4);

const BODIES: Record<string, { draw: (colour: string) => string; spot: Spot }> = {
  medal: {
    // The gold disc of 36 under the coloured one of 26 leaves a rim of 10. The sign shares their
    // centre, 50 60, so all three have to move together.
    draw: colour =>
      part(lit(GOLD), round(50, 24, 6)) +
      part(lit(GOLD), round(50, 60, 36)) +
      part(lit(colour), round(50, 60, 26)),
    spot: { x: 50, y: 60, size: 36 },
  },
  gem: {
    // The white rhombus shares the two upper edges of the inner hexagon, from 25 46 over 50 32 to
    // 75 46. If one path changes, the other must follow.
    draw: colour =>
      part(lit(GOLD), "M50 20l36 20v40L50 99 14 80V40z") +
      part(lit(colour), "M50 32l25 14v27L50 87 25 73V46z") +
      flat("#fff", "M50 32l25 14-25 14-25-14z", 0.25),
    spot: { x: 50, y: 60, size: 36 },
  },
  flask: {
    // The glass has a fixed colour, and the table's colour fills only the liquid. The sign sits
    // lower than on the other bodies, at 72, to lie on the liquid, whose surface is at about 66.
    draw: colour =>
      part(
        "#e6f5fc",
        "M41 30v13C27 47 15 58 15 72c0 16 14 24 35 24s35-8 35-24c0-14-12-25-26-29V30z",
      ) +
      part(lit(colour), "M16 66q17-7 34 0t34 0c4 20-12 30-34 30S12 86 16 66z") +
      part(lit("a5693c"), "M37 18h26v14H37z") +
      line("M27 62q4-8 11-11", "#fff", 3),
    spot: { x: 50, y: 72, size: 34 },
  },
  tag: {
    // The hole is a dark dot painted over the tag, not a gap, so the cord behind it doesn't show
    // through.
    draw: colour =>
      part(lit(colour), "M38 16h24l15 16v60q0 5-5 5H28q-5 0-5-5V32z") +
      part("#2b1a10", round(50, 28, 3)),
    spot: { x: 50, y: 64, size: 40 },
  },
};

/** The name without its ending: its body, its colour, its sign and the sign's colour. The red cord says charm. */
const CHARMS: Record<string, string> = {
  weak_power: "tag c98f5a power-lightning ffe477",
  power: "medal d2402f power-lightning ffe477",
  super_power: "gem d2402f power-lightning ffe477",
  soap: "medal 6fc3e2 soap",
  super_soap: "gem 6fc3e2 soap",
  wax: "tag f2cf6a candlebright",
  sticky: "flask f2b632 magnet f4553a",
  staling: "tag b9a27a sliced-bread ffd9a0",
  super_staling: "gem b9a27a sliced-bread ffd9a0",
  anchor: "medal 3f7fb4 anchor",
  water_jet: "flask 4f9fe0 water-drop",
  rotten: "flask 7fbf3a death-skull",
  super_rotten: "gem 7fbf3a death-skull",
  eggstra: "tag f5b8cf big-egg",
  eggstra_charge: "gem f5b8cf power-lightning ffe477",
  birthday_factory: "medal e58fb6 cog ffe477",
  sponge: "tag 7fc9b4 water-drop",
  red_sponge: "tag e06a55 water-drop",
  yellow_sponge: "tag f0cc4e water-drop",
  searcher: "tag a5693c magnifying-glass bfe8ff",
  bravery: "flask a78be0 hearts f4553a",
  clarity: "gem 9fdcf2 sunken-eye",
  shine: "gem f2b632 sun fff3b0",
  grubling_chow: "tag a9c25a earth-worm ffc2a8",
  grub_salt: "flask f1efe6 earth-worm ffc2a8",
  grub_scent: "flask b08fd8 earth-worm ffc2a8",
  forgotten: "medal 5f8f7a rune-stone c8f2d4",
  book_warmer: "tag d86a3c open-book",
  calming: "flask 7fc9e8 lotus-flower",
  cherry: "tag f3dccf cherry f4553a",
  gnarled: "tag 8a6a44 tree-roots d8b98a",
  wicked_gnarly: "gem 5d4a78 tree-roots c6ea7a",
  flame_march_archer: "gem e8762c bow-arrow",
  flame_march_cavalry: "medal e8762c horseshoe",
  super_flame_march_cavalry: "gem e8762c horseshoe",
  flame_march_general: "medal e8762c crown ffe477",
  flame_march_mage: "medal e8762c wizard-staff d9b8ff",
  super_flame_march_mage: "gem e8762c wizard-staff d9b8ff",
  flame_march_scout: "medal e8762c spyglass",
  flame_march_warrior: "medal e8762c crossed-swords",
  rift_furoma_energy: "gem 35b59c yin-yang",
  train_black_powder: "tag 5d5568 powder-bag",
  train_coal: "tag 5d5568 coal-pile c3ccd8",
  train_magmatic_crystal: "gem 5d5568 crystal-growth ff8a4a",
  trouble_area_door: "tag 6f8fa8 locked-door ffd9a0",
  trouble_area_rails: "tag 6f8fa8 rail-road",
  trouble_area_roof: "tag 6f8fa8 cave-entrance ffd9a0",
  gilded: "medal f2b632 crown-coin fff3b0",
  snowball: "medal a5d8f2 snowflake-1",
  festive_ultimate_luck_power: "gem 3f9a5a clover c6ea7a",
  2023: "medal 6448b4 party-popper ffe477",
  rift_2023: "gem 35b59c party-popper ffe477",
  firecracker: "gem 7679c6 flame ff9a4a",
  cny_nitropop: "flask d2402f firework-rocket ffe477",
  cny_dragon_breath: "medal 9c1f2e dragon-breath ffb04a",
  snakebite: "flask 9bcf4a snake-tongue",
  horse_power: "medal a5693c horse-head ffd9a0",
  ramming_speed: "medal 8d9bab ram-profile",
  monkey_fling: "medal e0b060 monkey c98f5a",
};

/** In a square of 100. One that is new to the table is a medal with the given sign. */
export function drawCharm(type: string, spare = "round-star"): string {
  const name = type.replace(/_(trinket|charm)$/, "");
  // Only the table's own keys count: a name like "constructor" would otherwise find something
  // inherited that is no description.
  const words = Object.hasOwn(CHARMS, name) ? CHARMS[name] : undefined;
  // "super_soap_charm" becomes "gem 6fc3e2 soap", which has no fourth word, so its sign gets the
  // pale default colour. An unknown charm becomes "medal 4f9fc4 round-star" unless the caller
  // gives another sign. That spare must be a single word, since a second one would be read as the
  // sign's colour.
  const [kind = "", colour = "", mark = "", markColour = lighter("f1efe6")] = (
    words ?? `medal 4f9fc4 ${spare}`
  ).split(" ");
  // The cast hides a missing body from the compiler: a first word in the table that is no key of
  // BODIES throws here.
  const { draw, spot } = BODIES[kind] as (typeof BODIES)[string];
  return inked(CORD + draw(colour) + sign(mark, markColour, spot), 3.6);
}
