/*
 * Draws the four layers of a wide valley and one separate portrait of a crowned mouse, each as a
 * string of SVG elements. The export looks up the asked name in one table, which holds the drawing
 * function and the size. The first layer fills its whole area with sky; the other three begin with
 * hills that reach down to the common height and leave the space above open. Within a layer, later
 * elements cover earlier ones. Feet and places are fixed numbers, so they must be adjusted by hand
 * when the hills change.
 */
import { type Costume, drawMouse, type Look } from "#drawings/mouse";
import { states } from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";
import { shadow, stand } from "#scenes/parts/valley";

/** Widths in px of a page that is 320 wide: the nearer a layer, the longer its way. */
const HEIGHT = 560;

type Point = readonly [x: number, y: number];

/** A soft line through the points, with all below it. */
function hill(fill: string, points: readonly Point[]): string {
  // The cast promises at least one point; an empty list would throw on the next line. A single
  // point gives no curves.
  const [first, ...rest] = points as [Point, ...Point[]];
  // The end of the previous curve. The callback below moves it on, so the points must be handled
  // in order.
  let [x, y] = first;
  const curves = rest.map(([nextX, nextY]) => {
    // Both handles lie halfway across, each at the height of its own end. The line is thus level
    // at every point and neighbouring curves meet without a kink. From 0, 300 to 100, 240 this
    // gives C50 300 50 240 100 240.
    const middle = (x + nextX) / 2;
    const curve = `C${middle} ${y} ${middle} ${nextY} ${nextX} ${nextY}`;
    // Only after the curve is built, which still needs the old height.
    [x, y] = [nextX, nextY];
    return curve;
  });
  // The outline closes at x 0, so the first point should lie there, as it does for `hills`;
  // otherwise the left edge would slant.
  return `<path fill="${fill}" d="M${first.join(" ")}${curves.join("")}V${HEIGHT}H0z" stroke="none"/>`;
}

/** Hills of even length, whose tops are so high. */
const hills = (fill: string, width: number, tops: readonly number[]): string =>
  hill(
    fill,
    tops.map((top, index) => [(index * width) / (tops.length - 1), top]),
  );

/**
 * `x` is the middle and `foot` the lower edge of a square of `size`, to which the drawing is
 * scaled from 512 units. A mouse of 92 at 300, 512 is moved to 254, 420 and scaled by 0.180. The
 * shadow comes first, to lie beneath.
 */
const mouse = (
  fur: MaterialName,
  x: number,
  foot: number,
  size: number,
  costume: Costume = {},
  look?: Look,
): string =>
  `${shadow(x, foot - 2, size * 0.3)}<g transform="translate(${x - size / 2} ${foot - size}) scale(${(size / 512).toFixed(3)})">${drawMouse(fur, costume, look)}</g>`;

/**
 * The opacity belongs to the group, so things that overlap inside it do not shine through one
 * another.
 */
const far = (opacity: number, ...things: string[]): string =>
  `<g opacity="${opacity}">${things.join("")}</g>`;

const pines = (places: readonly (readonly [x: number, foot: number, size: number])[]): string =>
  places.map(([x, foot, size]) => stand("pine-tree", "leaf", x, foot, size)).join("");

const thing = (drawing: string, material: MaterialName) => ({ drawing, material });

/**
 * `x` and `y` are the corner from which the outline is measured, not its middle. The flat base is
 * 76 wide and 30 below `y`, both times `size`: the cloud at 560, 90 with 1.3 has its base at y
 * 129.
 */
const cloud = (x: number, y: number, size: number): string =>
  `<path transform="translate(${x} ${y}) scale(${size})" fill="#fff" opacity=".6" d="M0 30a14 14 0 0 1 10-24 22 22 0 0 1 42-6 16 16 0 0 1 24 10 10 10 0 0 1 0 20z"/>`;

/** Night on the left, morning on the right: whoever walks through the valley sees the sun rise. */
const layerOne = (): string => {
  const stars = [
    [30, 60],
    [80, 130],
    [122, 40],
    [160, 92],
    [210, 150],
    [250, 58],
    [300, 110],
    [352, 36],
    [60, 190],
    [190, 210],
  ];
  // Two skies lie upon each other. The mask hides the day up to 30 percent of the width, x 249,
  // and shows it fully from 70 percent, x 581. Stars and moon come between the skies, so that the
  // morning fades them out; sun and clouds come after both.
  return [
    `<defs><linearGradient id="night-sky" x2="0" y2="1"><stop stop-color="#232552"/><stop offset=".34" stop-color="#6a4a86"/><stop offset=".56" stop-color="#e58a6c"/></linearGradient>`,
    `<linearGradient id="day-sky" x2="0" y2="1"><stop stop-color="#3f86b8"/><stop offset=".34" stop-color="#a9d3dc"/><stop offset=".56" stop-color="#ffe6a6"/></linearGradient>`,
    `<linearGradient id="dawn"><stop offset=".3" stop-color="#fff" stop-opacity="0"/><stop offset=".7" stop-color="#fff"/></linearGradient><mask id="morning"><rect width="830" height="560" fill="url(#dawn)"/></mask>`,
    `<radialGradient id="glow"><stop stop-color="#fff3c0"/><stop offset="1" stop-color="#fff3c0" stop-opacity="0"/></radialGradient></defs>`,
    `<rect width="830" height="560" fill="url(#night-sky)"/>`,
    ...stars.map(
      ([x, y], index) => `<circle cx="${x}" cy="${y}" r="${1 + (index % 3) / 2}" fill="#fff6dd"/>`,
    ),
    `<path d="M94.6 76A20 20 0 1 0 113 106.6A18 18 0 0 1 94.6 76z" fill="#fff6d4"/>`,
    `<rect width="830" height="560" fill="url(#day-sky)" mask="url(#morning)"/>`,
    `<circle cx="640" cy="236" r="190" fill="url(#glow)"/><circle cx="640" cy="236" r="46" fill="#fff6d4"/>`,
    cloud(430, 150, 1),
    cloud(560, 90, 1.3),
    cloud(720, 140, 0.9),
    hills("#7d7aa6", 830, [300, 246, 290, 236, 284, 262, 300, 250, 282]),
    hills("#8fa9a8", 830, [320, 300, 318, 284, 316, 296, 322, 290, 312]),
  ].join("");
};

/**
 * The feet do not follow the hills: the castle's 336 suits tops of 318 and 342 on either side of
 * it. The nearer hills are drawn last.
 */
const layerTwo = (): string =>
  [
    far(
      0.8,
      pines([
        [60, 330, 40],
        [92, 334, 52],
        [124, 336, 38],
        [505, 318, 42],
        [540, 322, 56],
        [574, 326, 40],
        [870, 316, 36],
        [902, 320, 50],
        [1090, 326, 56],
      ]),
    ),
    hills("#7ea06c", 1135, [340, 318, 342, 300, 336, 322, 344, 306, 330]),
    far(
      0.9,
      stand("castle-ruins", "bone", 226, 336, 90),
      stand("medieval-village-01", "wood", 420, 322, 96),
      stand("windmill", "bone", 700, 330, 112),
      stand("village", "wood", 960, 326, 88),
    ),
    hills("#86ad5e", 1135, [372, 362, 374, 350, 370, 356, 376, 352, 366]),
  ].join("");

/**
 * One sheep, the barn and the well carry mice. These are drawn after their seat, with feet higher
 * up, 342 against 428 at the well, so whoever moves a seat must move its mouse as well.
 */
const layerThree = (): string =>
  [
    hills("#76a04a", 1316, [420, 396, 416, 388, 412, 392, 418, 396, 408]),
    stand("fruit-tree", "leaf", 70, 412, 130),
    stand("sheep", "bone", 196, 414, 58),
    stand("sheep", "bone", 250, 424, 66),
    mouse("fur", 252, 376, 40, { hat: thing("crown", "gold") }),
    stand("barn", "wood", 410, 420, 150),
    mouse("iron", 372, 300, 40),
    mouse("fur", 412, 282, 42, { held: thing("flying-flag", "cloth") }),
    stand("wheat", "gold", 520, 432, 74),
    stand("wheat", "gold", 566, 440, 84),
    stand("fruit-tree", "leaf", 690, 414, 140),
    stand("cow", "bone", 800, 432, 92),
    stand("well", "wood", 930, 428, 96),
    mouse("iron", 930, 342, 40, {}, "fierce"),
    stand("old-wagon", "wood", 1070, 430, 116),
    stand("fruit-tree", "leaf", 1236, 416, 136),
  ].join("");

/**
 * The dusk covers the mice and things drawn before it and fades out at x 1250. The campfire
 * follows it and so stays bright, and the dark grass comes last, over everything. That edge is
 * made of 19 steps of 120 and one of 48, which is the layer's width of 2328; another width needs
 * another path.
 */
const layerFour = (): string =>
  [
    hills("#4f7c2f", 2328, [486, 470, 488, 472, 490, 474, 486, 470, 488, 474, 486, 476]),
    stand("high-grass", "leaf", 40, 506, 90),
    mouse("fur", 300, 512, 92, { hugged: thing("cheese-wedge", "cheese") }),
    mouse("iron", 120, 514, 88, { held: thing("fork-knife-spoon", "iron") }),
    stand("high-grass", "leaf", 430, 520, 100),
    stand("barrel", "wood", 560, 512, 92),
    mouse("fur", 560, 430, 76, { hat: thing("pirate-hat", "night") }, "fierce"),
    stand("wooden-sign", "wood", 740, 512, 110),
    mouse("bone", 860, 516, 96, { hat: thing("chef-toque", "bone") }),
    stand("cheese-wedge", "cheese", 950, 518, 90),
    mouse("iron", 1050, 516, 96, { hugged: thing("drum", "cloth") }),
    stand("high-grass", "leaf", 1160, 520, 100),
    mouse("fur", 1270, 514, 92, {
      hugged: thing("banjo", "wood"),
      hat: thing("western-hat", "wood"),
    }),
    stand("axe-in-stump", "wood", 1400, 514, 104),
    mouse(
      "iron",
      1520,
      516,
      96,
      { hat: thing("crown", "gold"), behind: thing("cloak", "cloth") },
      "fierce",
    ),
    stand("high-grass", "leaf", 1640, 520, 104),
    stand("camping-tent", "bone", 1790, 512, 150),
    stand("high-grass", "leaf", 2290, 524, 110),
    // It is still night where the walk begins, except round the fire.
    `<defs><linearGradient id="dusk"><stop stop-color="#1c1a48" stop-opacity=".55"/><stop offset="1" stop-color="#1c1a48" stop-opacity="0"/></linearGradient>`,
    `<radialGradient id="fire"><stop stop-color="#ffb45a" stop-opacity=".45"/><stop offset="1" stop-color="#ffb45a" stop-opacity="0"/></radialGradient></defs>`,
    `<rect width="1250" height="560" fill="url(#dusk)"/><circle cx="210" cy="470" r="150" fill="url(#fire)"/>`,
    stand("campfire", "ember", 210, 510, 74),
    `<path fill="#2c4a1c" d="M0 560v-24q60-16 120-4t120-4 120 2 120-4 120 6 120-6 120 4 120-4 120 4 120-2 120-4 120 6 120-6 120 4 120-4 120 4 120-2 120-4 120 6 48-2v38z"/>`,
  ].join("");

/**
 * The mouse's square of 470 leaves about 21 free on each side of the 512 canvas.
 */
const wanted = (): string =>
  mouse(
    "fur",
    256,
    490,
    470,
    { hat: thing("crown", "gold"), hugged: thing("cheese-wedge", "cheese") },
    "fierce",
  );

/**
 * The widths repeat those given to `hills` in each layer, and the two must agree. A new entry is
 * reachable only when its name is also in the list of the export.
 */
const LAYERS = {
  layerOne: { draw: layerOne, size: [830, HEIGHT] },
  layerTwo: { draw: layerTwo, size: [1135, HEIGHT] },
  layerThree: { draw: layerThree, size: [1316, HEIGHT] },
  layerFour: { draw: layerFour, size: [2328, HEIGHT] },
  wanted: { draw: wanted, size: [512, 512] },
} as const;

/** The walk through the valley, from the sky to the grass at one's feet, and whom the poster looks for. */
export default states(
  { layer: ["layerOne", "layerTwo", "layerThree", "layerFour", "wanted"] },
  ({ layer }) => LAYERS[layer].draw(),
  ({ layer }) => LAYERS[layer].size,
);
