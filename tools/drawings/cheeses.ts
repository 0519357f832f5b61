/*
 * Draws a cheese as a string of SVG shapes, from a short description of its body, its colour and
 * what marks it. The mark is either a sign laid on the body or a change, which may add shapes
 * behind the body as well as in front of it. Descriptions come from a table, and for a type that
 * isn't there one is computed from its letters, so the same name looks the same each time. The
 * body is told whether there is a mark, so that it can leave out the holes that would lie under
 * it.
 */
import { darker, flat, inked, lighter, line, lit, part, round } from "#drawings/kit";
import { type Spot, sign } from "./sign.ts";

/** Its family: how it is shaped, where its sign sits, and what is inside where it is cut. */
interface Body {
  /**
   * Each body takes from these what it needs: the wheel and the ball show the inside, the wedge,
   * the ball and the slice heed the mark, and the spool and the bowl use the colour alone. Colours
   * come without "#".
   */
  draw: (colour: string, inside: string, isMarked: boolean) => string;
  /**
   * Used for signs only. A change has its own fixed coordinates and ignores it.
   */
  spot: Spot;
}

/**
 * The colour of a sign whose description names none, as the peaks on "swiss".
 */
const CREAM = "fdf3d4";
/**
 * What a cut shows, unless it is a ball with a sign, which is its own colour inside.
 */
const YELLOW = "f7cf5a";
const BARK = "a5693c";

const holes = (colour: string, path: string): string => part(`#${darker(colour)}`, path);

/**
 * The melted cheese reaches from 8 to 92, four further on each side than the bowl, whose rim runs
 * from 12 to 88. It has to be drawn after the bowl to hang over that rim.
 */
const drips = (colour: string): string =>
  part(
    lit(colour),
    "M8 44c0-12 18-17 42-17s42 5 42 17c0 9-8 9-10 3-2 12-12 12-14 2-3 21-15 19-17 3-3 8-9 8-11 0-3 13-14 12-15-1-4 6-17 6-17-7z",
  ) + line("M24 39q10-5 22-5", "#fff", 3);

const BODIES: Record<string, Body> = {
  wedge: {
    // The hole on the top face stays in any case. On the front, three holes make way for a sign
    // around 48 64, and a small one at 83 72 remains beside it.
    draw: (colour, _, isMarked) =>
      part(lit(colour), "M8 50l84-9v39q-44 0-84 9z") +
      part(`#${lighter(colour)}`, "M8 50L65 19q24 2 27 22z") +
      holes(colour, round(62, 32, 7, 4)) +
      (isMarked
        ? holes(colour, round(83, 72, 4))
        : holes(colour, `${round(30, 68, 8)}${round(68, 61, 9)}${round(48, 78, 3)}`)),
    spot: { x: 48, y: 64, size: 34 },
  },
  wheel: {
    // The cut face comes first, then the top and the side, which overlap its edges. There is no
    // test for a mark, because the only hole is at 74 54 in the cut, well to the right of the sign
    // at 33 65.
    draw: (colour, inside) =>
      part(lit(inside), "M50 35l41 2v34L56 64z") +
      part(`#${lighter(colour)}`, "M50 33l41 3c0-12-18-20-41-20S9 24 9 35s21 19 47 19z") +
      part(lit(colour), "M9 35v35c0 11 21 20 47 20V54C30 54 9 46 9 35z") +
      holes(inside, round(74, 54, 4)),
    spot: { x: 33, y: 65, size: 34 },
  },
  ball: {
    // The rind is a disc of 40 with one of 28 on it, so a ring of 12 stays visible. Without a mark
    // the ball shows a dark cut and three holes. With one, the inner disc turns lighter and stays
    // empty as a ground for the sign.
    draw: (colour, inside, isMarked) =>
      part(lit(colour), round(50, 52, 40)) +
      part(lit(isMarked ? lighter(inside) : inside), round(50, 52, 28)) +
      (isMarked
        ? ""
        : part(`#${darker(colour)}`, "M50 52l27-8q3 14-8 26z") +
          holes(inside, `${round(38, 42, 5)}${round(42, 66, 4)}${round(56, 34, 3)}`)) +
      line("M18 44q4-16 18-22", "#fff", 3),
    spot: { x: 50, y: 52, size: 38 },
  },
  spool: {
    // The loose end of the string is drawn first, so that the body hides where it begins, at 76
    // 66. The wooden ends come last and cover the body's upper and lower edge by 2 each.
    draw: colour =>
      line("M76 66c12-4 4 18 17 14", "", 9) +
      line("M76 66c12-4 4 18 17 14", `#${lighter(colour)}`, 3) +
      part(lit(colour), "M22 20h56v60H22z") +
      line("M23 30l54 5M23 42l54 5M23 54l54 5M23 66l54 5", `#${darker(colour)}`, 2) +
      part(
        lit(BARK),
        "M17 8h66q6 0 6 7t-6 7H17q-6 0-6-7t6-7zM17 78h66q6 0 6 7t-6 7H17q-6 0-6-7t6-7z",
      ),
    spot: { x: 50, y: 50, size: 38 },
  },
  slice: {
    // The darker shape below the face gives the slice its thickness. Both holes vanish under a
    // mark, as the sign's spot in the middle comes close to them.
    draw: (colour, _, isMarked) =>
      part(`#${darker(colour)}`, "M10 33l11 56q2 6 8 4l58-14q5-2 4-8l-4-13z") +
      part(
        lit(colour),
        "M15 22l42-10c0 7 7 10 11 6 1 8 9 9 13 5l8 41q1 6-5 7l-54 13q-6 1-7-5L10 29q-1-6 5-7z",
      ) +
      (isMarked ? "" : holes(colour, `${round(34, 38, 6)}${round(62, 60, 7)}`)),
    spot: { x: 49, y: 49, size: 40 },
  },
  bowl: {
    draw: colour => part(lit(BARK), "M12 44h76c1 30-14 48-38 48S11 74 12 44z") + drips(colour),
    spot: { x: 50, y: 70, size: 32 },
  },
};

/** What changes the body itself, and so is no sign. */
const CHANGES: Record<string, (colour: string) => [behind: string, before: string]> = {
  // Darkened twice, because the edge of the slice already has the colour darkened once, and the
  // stripes must stand out from it.
  grilled: colour => [
    "",
    line("M28 30l9 44M46 26l9 44M64 30l7 35", `#${darker(darker(colour))}`, 8),
  ],
  // The spots are placed for the wheel: three flattened ones on its top, three round ones on its
  // side. On another body they would have to move.
  mouldy: () => [
    "",
    part(
      "#2fb8a0",
      `${round(27, 30, 4, 3)}${round(52, 24, 4, 3)}${round(74, 28, 4, 3)}${round(20, 56, 5)}${round(42, 66, 5)}${round(22, 76, 4)}`,
    ),
  ],
  cloud: () => [
    "",
    part("#fffaf0", "M34 61c-12 1-12-15-1-16 1-13 18-15 23-5 9-4 17 5 13 12 8 2 6 9-1 9z"),
  ],
  // The only change that draws behind the body: the flames rise from behind the bowl, and the bowl
  // hides their lower ends.
  flaming: () => [
    part(
      lit("f07a24"),
      "M22 40C14 22 26 20 26 8c8 4 10 10 10 14C40 14 44 8 50 1c4 9 12 13 12 21 4-3 5-6 5-11 12 9 14 20 9 29z",
    ) + flat("#ffd75e", "M36 38c-4-10 4-14 6-20 4 6 6 8 8 10 2-4 3-6 3-9 8 8 10 12 8 19z"),
    "",
  ],
};

/**
 * The name without "_cheese": its body, its colour, then its one sign and the sign's colour, or a change.
 * Two may share two of the three, never all.
 */
const CHEESES: Record<string, string> = {
  cheddar: "wedge f2b632",
  marble: "wedge e98d4e oily-spiral",
  swiss: "wedge f5e08c peaks",
  brie: "wheel f6ead0",
  gouda: "ball d2402f",
  super_brie: "wheel f6ead0 crown ffcf3d",
  grilled: "slice e8762c grilled",
  cheddore: "wedge 9aa7b6 gold-bar ffcf3d",
  abominable_asiago: "wedge a5d8f2 snowflake-1",
  radioactive_blue: "wheel e4f0ec mouldy",
  magical_radioactive_blue: "wheel 3fc0ae round-star ffe477",
  super_radioactive_blue: "wheel 3fc0ae power-lightning ffe477",
  crimson: "ball 8e1c30 water-drop ef5350",
  moon: "wedge 7679c6 moon ffe477",
  crescent: "ball 3f4690 moon ffe477",
  ancient: "wedge b08d5c column-vase f0c98a",
  vanilla_stilton: "wheel f3dc9c vanilla-flower",
  vengeful_vanilla_stilton: "wheel d85a45 vanilla-flower",
  fusion_fondue: "bowl f2b632 atom 7ddcf2",
  fishy_fromage: "wedge 5fb3b8 flatfish e4f4f2",
  glowing_gruyere: "wedge b6e04e sun fff59a",
  mineral: "slice 8d9bab minerals",
  gemstone: "ball 3f98cc amethyst e86fd8",
  diamond: "ball cfe9f7 cut-diamond 6fd8f2",
  polluted_parmesan: "bowl 7fbf3a death-skull",
  bland_queso: "bowl f6ead0",
  mild_queso: "bowl f6d75c solid-leaf 9bd05a",
  medium_queso: "bowl f2a02e chili-pepper ffb03d",
  hot_queso: "bowl dc4a2c chili-pepper f4553a",
  flaming_queso: "bowl f2a02e flaming",
  queso_river_boss: "bowl b02a3c crown ffcf3d",
  brie_string: "spool f6ead0",
  swiss_string: "spool f5e08c peaks",
  marble_string: "spool e98d4e oily-spiral",
  magical_string: "spool 9565c4 round-star ffe477",
  ancient_string: "spool b08d5c column-vase f0c98a",
  runic_string: "spool 6fb9d8 rune-stone 8ff5d4",
  maki_string: "spool 4f8a4a sushis",
  gauntlet_string: "spool 8d9bab gauntlet",
  riftiago: "wedge 35b59c magic-portal",
  duvidaz_boss: "ball 8b5cb0 musical-notes",
  lactrodectus_lancashire: "wedge 4b4352 spider-alt f4553a",
  rift_combat: "slice c08a4e crossed-swords",
  rift_glutter: "slice f2b632 knife-fork",
  rift_susheese: "slice f1efe6 sushis ffa58a",
  rift_master: "slice 5d5568 yin-yang",
  rift_rumble: "slice d2502f fist ffd9a0",
  rift_onyx: "slice 3a3346 cut-diamond b48cf2",
  terre_ricotta: "wheel b98455 mushroom-gills f4a58a",
  rain: "slice 6f9fd0 water-drop bfe8ff",
  wind: "slice bfe3dc whirlwind",
  dragonvine: "wheel 5f9a3a spiked-dragon-head c6ea7a",
  dewthief_camembert: "wheel 9fd8ea water-drop",
  duskshade_camembert: "wheel 6b4b92 evil-moon f2a6e0",
  graveblossom_camembert: "wheel 8a93a4 tombstone",
  lunaria_camembert: "wheel dfe2a6 lotus-flower",
  fort_rox_lair: "wedge ef7d3a sunrise ffe477",
  sky: "slice 3f93d6 cloud",
  extra_rich_sky: "slice 3f93d6 round-star ffcf3d",
  sky_pirate: "slice 33476b skull-crossed-bones",
  first_draft_derby: "wedge e6cfa0 feather",
  second_draft_derby: "wedge c99f66 two-feathers",
  final_draft_derby: "wedge c99f66 wax-seal f4553a",
  grubbeen: "ball a9885a earth-worm ffc2a8",
  clamembert: "wheel f0b9a8 scallop",
  stormy_clamembert: "wheel 76839c power-lightning ffe477",
  beanster: "ball 86b944 jelly-beans c6ea7a",
  lavish_beanster: "ball d6609c jelly-beans ffc4e2",
  leaping_lavish_beanster: "ball d6609c frog b6ea6a",
  royal_beanster: "ball 6448b4 crown ffcf3d",
  toxic_brie: "wheel a3d04a death-skull",
  toxic_super_brie: "wheel a3d04a crown ffcf3d",
  coggy_colby: "wedge e07a30 cog d3dbe4",
  speed_coggy_colby: "wedge e07a30 feathered-wing",
  lunar_new_year_2017: "bowl f6ead0 dumpling",
  lunar_new_year_2018: "bowl d2402f dumpling",
  pecan_pecorino: "wedge a86a3c acorn ffd9a0",
  glazed_pecan_pecorino: "ball a86a3c acorn ffd9a0",
  ghastly_galleon: "wedge 7fc7b4 sailboat",
  cauldron_tier_1: "wedge c3dcea ghost",
  cauldron_tier_2: "wedge 7d62a8 ghost",
  cauldron_tier_3: "wheel 6f8496 screaming",
  cauldron_tier_4: "slice 2f2c5c bat f2a6e0",
};

/**
 * The order of the bodies matters here: adding or moving one changes how cheeses outside the table
 * look.
 */
const KINDS = Object.keys(BODIES);
/**
 * There are as many colours as bodies. That is why describe shifts the number by three bits before
 * it picks a colour: with the same remainder by 6 for both, each body would have just one colour.
 */
const SPARE = ["f2b632", "d2502f", "5fb3b8", "8b5cb0", "86b944", "e98d4e"];

/** One that is new to the table gets a body and a colour by the letters of its name. */
function describe(type: string): string {
  // The name "a" gives 7 * 31 + 97 = 314. 314 % 6 is 2, the ball, and 314 >> 3 is 39, whose
  // remainder 3 is the colour 8b5cb0.
  const number = [...type].reduce((sum, letter) => sum * 31 + letter.charCodeAt(0), 7) % 9973;
  return `${KINDS[number % KINDS.length]} ${SPARE[(number >> 3) % SPARE.length]}`;
}

/** In a square of 100. */
export function drawCheese(type: string): string {
  const name = type.replace(/_cheese$/, "");
  const words = Object.hasOwn(CHEESES, name) ? CHEESES[name] : undefined;
  // A plain cheese like "wedge f2b632" has no third word, so mark stays undefined, and the steps
  // below rely on that.
  const [kind = "", colour = "", mark, markColour = CREAM] = (words ?? describe(name)).split(" ");
  const { draw, spot } = BODIES[kind] as Body;
  // Changes are looked up before signs, so a sign that had the name of a change could never be
  // shown.
  const change = mark ? CHANGES[mark]?.(colour) : undefined;
  const inside = mark && !change ? colour : YELLOW;
  // Only the ball gets the computed inside. A wheel is cut open even under a sign, and
  // "super_brie" keeps its yellow there. A change counts as a mark too, so the grilled slice has
  // no holes.
  const drawn = draw(colour, kind === "ball" ? inside : YELLOW, mark !== undefined);
  // A sign lies in front and leaves nothing behind, so both kinds of mark end up as the same pair.
  const [behind, before] = change ?? ["", mark ? sign(mark, markColour, spot) : ""];
  return inked(behind + drawn + before, 3.6);
}
