/*
 * Builds an SVG feast scene as one string, from layers of path text that are painted in the order
 * in which they are joined. The background, the crowd, the table and the confetti are made once,
 * when the module loads; a call of `feast` draws only the hero and the four nearest friends before
 * it joins everything. All layers share one coordinate system, whose middle is 400 wide, and wider
 * layers repeat a group through `use` by its id.
 */
import { coatOf, drawHunter, type Face, faceOf, skinOf } from "#drawings/hunter";
import { darker, flat, INK, inked, lighter, lights, line, lit, part, round } from "#drawings/kit";

/**
 * The scale applies inside the translation, so `x` and `y` stay unscaled: with scale 0.66, a point
 * at 10 lands at `x` + 6.6.
 */
const at = (x: number, y: number, scale: number, content: string, opacity = 1): string =>
  `<g transform="translate(${x} ${y}) scale(${scale})" opacity="${opacity}">${content}</g>`;

/**
 * Gradients in user space stay fixed to the scene, whatever shape they fill. "glow" has no such
 * units, so it fits itself to each circle, from a lamp's 26 to a burst's 62.
 */
const SKY = `<linearGradient id="sky" gradientUnits="userSpaceOnUse" x2="0" y1="-240" y2="300"><stop stop-color="#1d1c46"/><stop offset=".44" stop-color="#2f2c66"/><stop offset=".78" stop-color="#7a5a9e"/><stop offset="1" stop-color="#ef9f6c"/></linearGradient><radialGradient id="beam" gradientUnits="userSpaceOnUse" cx="200" cy="72" r="400"><stop stop-color="#ffe9a8" stop-opacity=".5"/><stop offset="1" stop-color="#ffe9a8" stop-opacity="0"/></radialGradient><linearGradient id="dusk" x2="0" y2="1"><stop stop-color="#2a1c4a" stop-opacity="0"/><stop offset=".5" stop-color="#2a1c4a" stop-opacity=".6"/></linearGradient><linearGradient id="cloth" gradientUnits="userSpaceOnUse" x2="0" y1="292" y2="418"><stop stop-color="#b93b2e"/><stop offset="1" stop-color="#6b1f1c"/></linearGradient><radialGradient id="glow"><stop stop-color="#ffe9a8" stop-opacity=".75"/><stop offset="1" stop-color="#ffe9a8" stop-opacity="0"/></radialGradient>`;

/** Light from behind the crest. */
const rays = Array.from({ length: 12 }, (_, index) => {
  const reach = (turn: number) => {
    // Twelve wedges stand 30° apart, and each is 15° wide, so the gaps are as wide as the rays.
    // The quarter turn back centres them: wedge 0 runs from -7.5° to 7.5°, which gives "M200
    // 72L656 12 656 132z".
    const angle = ((index + turn - 0.25) * Math.PI) / 6;
    return `${Math.round(200 + Math.cos(angle) * 460)} ${Math.round(72 + Math.sin(angle) * 460)}`;
  };
  return `M200 72L${reach(0)} ${reach(0.5)}z`;
}).join("");

/**
 * The steps to the right add up to 400, so copies set 400 apart meet without a gap.
 */
const MOUNTAINS = "M0 200l44-70 30 40 40-62 46 80 30-34 36 40 40-84 44 74 30-44 60 80v60H0z";

/** Garlands to both sides of the crest, each with two lamps. */
const LAMPS: [x: number, y: number, colour: string][] = [
  [38, 47, "f2b632"],
  [98, 52, "e2533f"],
];
const garland =
  line("M-4 20q66 60 144 6", INK, 3) +
  LAMPS.map(
    ([x, y, colour]) =>
      `<circle cx="${x}" cy="${y}" r="26" fill="url(#glow)" stroke="none"/>` +
      part(lit(colour), round(x, y, 9, 11)) +
      part("#5d3418", `M${x - 5} ${y - 15}h10v6h-10z`),
  ).join("");
/**
 * The string is 144 wide, from -4 to 140, hence the steps of 144. These copies go left; `feast`
 * mirrors them for the right side.
 */
const garlands = `<g id="garland">${garland}</g>${[-144, -288, -432, -576].map(x => `<use href="#garland" x="${x}"/>`).join("")}`;

/** Fireworks high above the table: the middle, the size and the colour. */
const BURSTS: [x: number, y: number, size: number, colour: string][] = [
  [86, -72, 44, "ffd75e"],
  [322, -118, 56, "f2705a"],
  [196, -196, 40, "8fe0c8"],
  [-150, -60, 62, "8fc6f2"],
  [560, -40, 60, "f2a6e0"],
  [-420, -120, 54, "ffd75e"],
  [800, -130, 58, "8fe0c8"],
];
const fireworks = BURSTS.map(([x, y, size, colour]) => {
  const rays = Array.from({ length: 14 }, (_, index) => {
    const angle = (index * Math.PI) / 7;
    // Hides the outer `at` within this callback, as `part` hides the import. It gives the point at
    // a share of the burst's size: spoke 0 of the first burst runs from 0.42 to 1, "M104 -72L130
    // -72".
    const at = (part: number) =>
      `${Math.round(x + Math.cos(angle) * size * part)} ${Math.round(y + Math.sin(angle) * size * part)}`;
    return index % 2 ? `M${at(0.3)}L${at(0.72)}` : `M${at(0.42)}L${at(1)}`;
  });
  return `<circle cx="${x}" cy="${y}" r="${size}" fill="url(#glow)" stroke="none" opacity=".5"/>${line(rays.join(""), `#${colour}`, 4)}`;
}).join("");

/** How far the picture goes on beside and above its middle, which is 400 wide and 420 high. */
const LEFT = -800;
/**
 * The scalloped hem of the table needs a multiple of 20. The copies of the mountains are placed by
 * hand to fill exactly -800 to 1200, so they must change along with this.
 */
const WIDTH = 2000;

const CONFETTI = ["ffd75e", "f2705a", "8fe0c8", "8fc6f2", "f2a6e0"];
/**
 * Remainders scatter the pieces without chance, so the picture is the same each time. Piece 10
 * gets x = -800 + 4310 % 2000 = -490 and y = 5470 % 385 - 170 = -90. No piece starts below y 214,
 * which keeps the table clear.
 */
const confetti = Array.from({ length: 260 }, (_, index) => {
  const x = LEFT + ((index * index * 37 + index * 61) % WIDTH);
  const y = ((index * index * 53 + index * 17) % 385) - 170;
  const colour = CONFETTI[index % CONFETTI.length];
  return `<path d="M${x} ${y}l${3 + (index % 3) * 2} ${5 - (index % 4) * 3}" stroke="#${colour}" stroke-width="4"/>`;
}).join("");

/**
 * The wider ink line under the coat leaves an outline of 3.5 on both sides.
 */
const arm = (face: Face, path: string, hand: [x: number, y: number]): string =>
  line(path, INK, 25) + line(path, coatOf(face), 18) + part(skinOf(face), round(...hand, 10));

/**
 * The handle comes first, so that the body covers its ends.
 */
const mug = (x: number, y: number): string =>
  at(
    x,
    y,
    1,
    line("M14 2q12-1 11 9t-12 9") +
      part(lit("b9793f"), "M-13-6h28v30h-28z") +
      line("M-4-4v27M6-4v27", "#7d4a22", 2) +
      part("#fffaf0", "M-16-4c-5-8 4-14 10-10 4-8 14-6 15 0 8-2 12 6 8 11q-16 4-33-1z"),
  );

/** A guest with a full mug in the outer hand. */
const guest = (id: string, x: number, y: number, side: -1 | 0 | 1): string => {
  const face = faceOf(id);
  const hand: [number, number] = [x + 50 + side * 62, y + 34];
  // The sleeve ends 10 below the hand's centre, on the rim of its circle. For "friend-4" at (264,
  // 156), the hand is at (376, 190) and the sleeve runs from (348, 262) to (376, 200).
  const sleeve = `M${x + 50 + side * 34} ${y + 106}q${side * 26}-6 ${side * 28}-62`;
  return (
    at(x, y, 1, drawHunter(face)) +
    (side ? arm(face, sleeve, hand) + mug(hand[0], hand[1] - 12) : "")
  );
};

const wheel =
  part(lit("f2b632"), "M148 252v26c0 20 104 20 104 0v-26z") +
  part(`#${lighter("f2b632")}`, round(200, 252, 52, 15)) +
  part(`#${darker("f2b632")}`, `${round(176, 274, 6)}${round(222, 278, 7)}${round(203, 270, 3)}`) +
  [172, 200, 228]
    .map(
      x =>
        part("#f4f0e4", `M${x - 3} 232h6v18h-6z`) + part("#ffb53c", `M${x} 218q9 9 0 14-9-5 0-14z`),
    )
    .join("");

const food =
  part(lit("b9793f"), "M84 262c10-12 42-18 50-10 6 8-34 28-46 24-6-2-8-8-4-14z") +
  line("M98 262l5 8M110 257l5 9M122 253l4 8", "#f0cf9a", 3) +
  [
    [42, 262],
    [54, 262],
    [48, 271],
    [60, 271],
    [36, 271],
    [48, 281],
  ]
    .map(([x = 0, y = 0]) => part(lit("8b5cb0"), round(x, y, 7)))
    .join("") +
  part(lit("d2402f"), "M272 262l44-10 6 20-46 8z") +
  part("#fdf0cf", "M272 262l44-10-3-8z") +
  part(lit("e0a05c"), round(352, 268, 20, 10)) +
  line("M338 266q14-10 28 0", "#fff3d0", 3);

/**
 * The front cloth and its hem come after the food and cover the wheel's lower edge, which reaches
 * y 293. The hem runs back from right to left in 100 scallops of 20.
 */
const table =
  part("#fff6e2", `M${LEFT} 250h${WIDTH}v44h${-WIDTH}z`) +
  wheel +
  food +
  `<g id="loaves">${part(lit("b9793f"), "M-132 262c10-12 42-18 50-10 6 8-34 28-46 24-6-2-8-8-4-14z")}${part(lit("d2402f"), round(-34, 264, 11, 12))}${part(lit("f2b632"), "M-236 272v-16l54-10v26z")}</g><use href="#loaves" x="-260"/><use href="#loaves" x="664"/><use href="#loaves" x="924"/>` +
  part("url(#cloth)", `M${LEFT} 292h${WIDTH}v140h${-WIDTH}z`) +
  part("#f4c64e", `M${LEFT} 288h${WIDTH}v10${"q-10 16-20 0".repeat(WIDTH / 20)}z`);

/** The crowd behind the friends, in the dark. */
const crowd = `<g id="crowd">${["a7", "b2", "c1", "d9", "e3", "f4", "g5"]
  .map((id, index) => at(-14 + index * 62, 138 + (index % 2) * 8, 0.66, drawHunter(faceOf(id))))
  .join("")}</g>${[-434, -868, 434, 868].map(x => `<use href="#crowd" x="${x}"/>`).join("")}`;

/** Friends further along the table, of whom one sees more on a wide page. */
const others = [-146, -262, -372, -486, 446, 560, 672, 784]
  .map((x, index) => guest(`other-${index}`, x, 140 + (index % 2) * 14, x < 0 ? -1 : 1))
  .join("");

/**
 * The picture for a new title: the hunter holds up a crest among friends. The crest's place, round (200, 72), the hunter's
 * head, round (200, 172), and the cloth below y 305 stay empty: there the app shows the badge and the player's
 * picture, and writes. The middle of 400 × 420 is always in sight; beside and above it, a larger frame shows more
 * of the feast.
 */
export function feast(id: string): string {
  const hero = faceOf(id);
  // The order is the depth. The dusk lies over the crowd but under the friends, the hero's coat
  // covers the shoulder ends of both arms, and the table hides where the bodies stop.
  const content =
    flat("url(#sky)", `M${LEFT}-900h${WIDTH}v1200h${-WIDTH}z`) +
    fireworks +
    flat("url(#beam)", rays) +
    [-800, -400, 0, 400, 800].map(x => at(x, 0, 1, flat("#3c3570", MOUNTAINS, 0.55))).join("") +
    garlands +
    `<use href="#garland" transform="matrix(-1 0 0 1 400 0)"/>${[-144, -288, -432, -576].map(x => `<use href="#garland" transform="matrix(-1 0 0 1 ${400 - x} 0)"/>`).join("")}` +
    at(0, 0, 1, crowd) +
    flat("url(#dusk)", `M${LEFT} 100h${WIDTH}v160h${-WIDTH}z`) +
    others +
    guest("friend-1", -46, 140, 0) +
    guest("friend-2", 346, 140, 0) +
    guest("friend-3", 36, 156, -1) +
    guest("friend-4", 264, 156, 1) +
    arm(hero, "M164 240Q128 196 154 122", [155, 110]) +
    arm(hero, "M236 240Q272 196 246 122", [245, 110]) +
    part(coatOf(hero), "M146 264c0-40 22-54 54-54s54 14 54 54z") +
    table +
    confetti;
  // Spare room in the frame goes equally to both sides, or all to the top: a frame of 800 × 420
  // shows x from -200 to 600. `lights` and `inked` both take the finished content, so a new layer
  // belongs in there.
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 400 420" preserveAspectRatio="xMidYMax"><defs>${SKY}${lights(content)}</defs>${inked(content, 3.6)}</svg>`;
}
