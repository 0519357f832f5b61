/*
 * Composes a fort from three separate choices: the time, the state of the wall and the tower in
 * the middle. The time picks the backdrop, the ground colours and perhaps a shade, and having a
 * shade is what counts as dark: it brings the lit windows, the lurkers and the spears. The wall
 * goes through `drawWall`, which works out a breach and has `wallPart` draw what stands on either
 * side. Parts run from back to front, and whatever must shine at night comes after the `light`
 * that darkens the fort.
 */
import {
  air,
  battlement,
  cast,
  cloud,
  flat,
  glow,
  ground,
  hang,
  INK,
  light,
  line,
  lit,
  moon,
  mouse,
  piece,
  ridge,
  rod,
  roof,
  round,
  scene,
  silhouette,
  sky,
  stand,
  stars,
  states,
  stones,
  thing,
  tower,
} from "#drawings/scene";
import { door } from "#scenes/parts/furniture";

/**
 * Each list opens the scene, so its own order counts too: at dawn the sun precedes the mesas,
 * which then hide its lower part. The ridge has the same numbers at all times, so that only its
 * colours change.
 */
const BACKDROPS = {
  day: [
    sky("#4fa3da", "#a9d9e8", "#fdf1d3"),
    cloud(42, 50, 56),
    cloud(146, 32, 32),
    ridge("mesas", 4, 92, 40, "#e0a878", "#cf9160"),
    air("#fdf1d3", 92, 0.45),
  ],
  night: [
    sky("#1a1848", "#4c3f88", "#e58a78"),
    stars(5, 40, 104),
    ridge("mesas", 4, 92, 40, "#5d4486", "#4a3674"),
    air("#e58a78", 96, 0.34),
  ],
  pitch: [
    sky("#0e0f34", "#3a2560", "#b8505a"),
    stars(5, 30, 96),
    ridge("mesas", 4, 92, 40, "#43265c", "#341d4c"),
    air("#b8505a", 98, 0.32),
  ],
  dark: [
    sky("#07061c", "#1a1440", "#6e3a5e"),
    stars(5, 22, 90),
    ridge("mesas", 4, 92, 40, "#2a1e4c", "#1d1538"),
    air("#6e3a5e", 100, 0.3),
  ],
  dawn: [
    sky("#3d3a86", "#e07a7e", "#ffd98a"),
    stars(5, 12, 50),
    glow(300, 132, 92, "#fff0a8", 0.9),
    flat(round(300, 134, 20), "#fff3c8"),
    ridge("mesas", 4, 92, 40, "#a85a74", "#8e4866"),
    air("#ffd98a", 92, 0.4),
  ],
} as const;

/**
 * The order is bright, deep, crest, as the scene unpacks it. The first two colour both layers of
 * ground, the crest only the front one. Each time of the scene needs a row here and in
 * `BACKDROPS`.
 */
const GROUNDS = {
  day: ["#e3b277", "#a9713c", "#f6d8a4"],
  night: ["#7d5a8c", "#33244f", "#b690bc"],
  pitch: ["#5e3a62", "#221634", "#a86a78"],
  dark: ["#3c2a54", "#140e28", "#6a4f80"],
  dawn: ["#c98a72", "#6c3f4e", "#ffd2a0"],
} as const;

/**
 * The ends of the wall. The two battlements stand 8 units outside them and hide the joints.
 */
const LEFT = 92;
const RIGHT = 250;
const TOP = 108;
/**
 * The ground line shared by the wall, its gate and the tower in the middle.
 */
const FOOT = 167;

/** A part of the wall, with a notched top. `falls`: the side on which it is broken. */
const wallPart = (from: number, to: number, falls: "" | "left" | "right"): string => {
  // The outline runs up the left side, along the notches and down the right side.
  let d = `M${from} ${FOOT}`;
  // The broken edge climbs 52 units and ends 7 to the right of `from`, at y 115. The first notch
  // then rises to `TOP`.
  d += falls === "left" ? "l-5-11 7-9-6-10 8-9-2-7 5-6" : `V${TOP}`;
  // This 7 is the sideways sum of the broken edge above; change them together.
  const start = falls === "left" ? from + 7 : from;
  const end = falls === "right" ? to - 12 : to;
  // Each turn draws 7 units at full height and up to 7 units 5 lower. A rest of 7 or less gets no
  // notch: the whole wall, from 92 to 250, has its last one end at 246.
  for (let x = start; x + 7 < end; x += 14) d += `V${TOP}H${x + 7}v5H${Math.min(x + 14, end)}`;
  // The steps down add up to 36 + 15 = 51 from `TOP + 8`, which lands exactly on `FOOT`. The 44 is
  // the 8 plus those first 36.
  d += falls === "right" ? `V${TOP + 8}l6 9-5 8 9 10-4 9 8 ${FOOT - TOP - 44}z` : `V${FOOT}z`;
  // The stones start 8 further left and end 8 further right, since the broken edges lean out of
  // the part's own range.
  return piece(d, "bone", { inside: stones(from - 8, TOP + 6, to - from + 16, FOOT - TOP - 6) });
};

const crack = (x: number, y: number): string => line(`M${x} ${y}l5 9-6 8 8 10-4 9`, INK, 1.8, 0.85);

/** The wall. With each stone that it loses, the breach in its middle grows. `health`: in percent. */
function drawWall(health: number | "none"): string {
  // This must come before the sums, which need a number. It is not the same as 0, which keeps the
  // gate and the ragged ends.
  if (health === "none")
    return stand("brick-pile", "bone", 138, 162, 30) + stand("brick-pile", "bone", 214, 164, 24);
  const gate = door(138, FOOT, 22, 28, "wood");
  // A whole wall needs its own case, because the sums below leave a gap from 203 to 207 even when
  // nothing is lost.
  if (health === 100) return wallPart(LEFT, RIGHT, "") + gate;
  const lost = 100 - health;
  // The breach eats further to the left than to the right: health 65 gives 189 to 216, 30 gives
  // 175 to 225, and 0 gives 163 to 232.
  const from = 203 - Math.round(lost * 0.4);
  const to = 207 + Math.round(lost * 0.25);
  // Height of the stump left in the breach: 26 at health 65, 12 at 30. At 0 it fails the test for
  // more than 8 and is left out.
  const rest = Math.round(health * 0.4);
  return [
    wallPart(LEFT, from, "right"),
    wallPart(to, RIGHT, "left"),
    rest > 8
      ? piece(`M${from - 6} ${FOOT}v-${rest}l6-5 ${to - from - 6} 4 8-3V${FOOT}z`, "bone")
      : "",
    crack(106, 115),
    health < 50 ? crack(160, 122) : "",
    gate,
    stand("brick-pile", "bone", 200, 174, 10 + Math.round(lost * 0.18)),
    health < 50 ? stand("brick-pile", "bone", 226, 176, 15) : "",
  ].join("");
}

/** Somebody in the dark, whose eyes one sees. */
const lurker = (x: number, foot: number, size: number): string => {
  // `foot` is the middle of the body, so its lower half sinks into the foreground, which has the
  // same dark colour. The eyes come last, or the body would cover them.
  const ear = size * 0.28;
  return (
    flat(
      `${round(x, foot, size * 0.62, size * 0.7)}${round(x - size * 0.5, foot - size * 0.68, ear)}${round(x + size * 0.5, foot - size * 0.68, ear)}`,
      "#0b0820",
    ) +
    flat(
      `${round(x - size * 0.2, foot - size * 0.26, size * 0.09)}${round(x + size * 0.2, foot - size * 0.26, size * 0.09)}`,
      "#ffe14a",
    )
  );
};

/**
 * The point starts 2 units below the end of the shaft, so no gap shows between them.
 */
const spear = (x: number, foot: number): string =>
  rod(`M${x} ${foot}V${foot - 44}`, 1.6, "#0b0820", "#0b0820") +
  flat(`M${x - 4} ${foot - 42}l4-14 4 14z`, "#0b0820");

/** How dark the night lies over all that no fire lights. */
const SHADES: Partial<Record<keyof typeof BACKDROPS, number>> = {
  night: 0.56,
  pitch: 0.66,
  dark: 0.78,
};

/**
 * A fort in the badlands: by day its mouse keeps watch, by night they come out of the dark. The moon of the late
 * hours is low and red, and before dawn there is none.
 * `wall`: what is left of it, in percent. `mage`: the tower in its middle, which shines while it is at work.
 */
export default states(
  {
    time: ["day", "night", "pitch", "dark", "dawn"],
    wall: [100, 65, 30, 0, "none"],
    mage: ["idle", "active", "none"],
  },
  ({ time, wall, mage }) => {
    const [bright, deep, crest] = GROUNDS[time];
    const shade = SHADES[time];
    // A constant, so that TypeScript knows `shade` is a number wherever this holds.
    const isDark = shade !== undefined;
    // Kept as a path because it is drawn twice: in ice on the tower, and again in a pale colour
    // after the darkness while the mage is active.
    const gem = "M178 76l7 10-7 11-7-11z";
    // The campfire needs darkness and a wall of 30 or 0, where the breach is wide enough around x
    // 198. Night has three lurkers, pitch four and dark five.
    return scene(
      ...BACKDROPS[time],
      ground(
        [
          [-10, 146],
          [120, 138],
          [360, 148],
        ],
        [bright, deep],
      ),
      mage === "none"
        ? ""
        : tower(178, 66, 26, FOOT, "bone") + roof(178, 18, 42, 62, "petal") + piece(gem, "ice"),
      battlement(LEFT - 8, 86, 34, FOOT + 2, "bone"),
      battlement(RIGHT + 8, 86, 34, FOOT + 2, "bone"),
      time === "day"
        ? rod("M84 84V34", 1.8, "#8f5730", "#e9ba8a") +
            piece("M85 34q12-5 20 0t16-1v14q-8 4-16 0t-20 1z", "cloth")
        : "",
      drawWall(wall),
      ground(
        [
          [-10, 172],
          [110, 164],
          [240, 166],
          [360, 174],
        ],
        [bright, deep],
        crest,
      ),
      isDark ? "" : cast(270, 166, 30, 46),
      time === "day"
        ? mouse("fur", 66, 202, 50, { held: thing("broadsword", "iron") }) +
            stand("cactus", "leaf", 318, 196, 44)
        : "",
      isDark
        ? light(196, 140, 240, "#0a0826", shade, "#ff9a4a") + lit(84, 124) + lit(258, 124)
        : "",
      time === "night" ? moon(108, 40, 15) : "",
      time === "pitch"
        ? moon(48, 74, 19, "#ff9a62") +
            flat(`${round(42, 68, 4.6)}${round(55, 80, 3.4)}${round(54, 65, 2.4)}`, "#d9683a", 0.6)
        : "",
      isDark && wall !== "none" && wall < 33
        ? glow(198, 152, 44, "#ff9a3c", 0.7) + hang("campfire", "ember", 198, 160, 24)
        : "",
      mage === "active" ? glow(178, 86, 40, "#8ff0ff", 0.85) + flat(gem, "#e6fdff") : "",
      time === "dawn"
        ? mouse(
            "iron",
            290,
            206,
            66,
            { hat: thing("horned-helm", "ember"), held: thing("burning-meteor", "ember") },
            "fierce",
          )
        : "",
      isDark
        ? [
            flat("M-10 220v-26q40-14 90 6t120 6 160-16v30z", "#0b0820"),
            lurker(46, 206, 22),
            lurker(266, 204, 28),
            lurker(304, 208, 22),
            spear(286, 206),
            spear(242, 210),
            silhouette("dead-wood", "#0b0820", 338, 200, 66),
            time === "night" ? "" : lurker(120, 214, 24) + spear(140, 216),
            time === "dark" ? lurker(196, 216, 20) : "",
          ].join("")
        : flat("M-10 220v-16l40 8 20 8z", deep, 0.9),
    );
  },
);
