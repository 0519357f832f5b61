/*
 * Draws either a climb up a beanstalk or a giant behind a castle wall, depending on the type of
 * `place`. A number goes to `climb`; a name is looked up in `FLOORS` for the colours and stone of
 * a hall. The giant's mood works in both: on the climb it is only a pair of eyes above the distant
 * wall, while in the hall it changes his face, the light and the small mouse. `inBed` puts the
 * head and the strokes around it through the same shift and scale, so they stay together.
 */
import {
  bank,
  battlement,
  box,
  climbing,
  fade,
  flat,
  glow,
  hang,
  INK,
  light,
  line,
  lit,
  mouse,
  move,
  piece,
  rod,
  roof,
  round,
  scene,
  sky,
  states,
  stones,
  thing,
  tower,
} from "#drawings/scene";
import { torch } from "#scenes/parts/furniture";

/**
 * One path is stroked three times: ink, green, and a thin highlight moved to the left. With a
 * width of 16 the ink is 20 wide, which leaves an outline of 2 on both sides, and the highlight is
 * 4.8 wide and shifted by 2.56, so it stays inside the green.
 */
const stalk = (d: string, width: number): string =>
  `${line(d, INK, width + 4) + line(d, "#4c8a2c", width)}<g transform="translate(${-width * 0.16} 0)">${line(d, "#a8d868", width * 0.3, 0.9)}</g>`;

/**
 * The stem is at the origin and the tip at 42, -16, so x and y name the point where the leaf joins
 * the stalk. A turn near 0 points it right, one near 180 points it left.
 */
const leaf = (x: number, y: number, size: number, turn: number): string =>
  move(
    piece("M0 0q10-22 42-16q-6 24-42 16z", "leaf", {
      inside: line("M2-1q18-8 36-13", INK, 1, 0.4),
    }),
    x,
    y,
    size,
    turn,
  );

/** What is round the giant's head. Above it there is room for the gauge of the noise. */
const inBed = (content: string): string => move(content, 46, 43, 0.76);

/** The giant in his bed behind the wall; he hears every noise. */
const giant = (mood: "asleep" | "restless" | "awake"): string => {
  // Only the full "awake" gets wide eyes, slanted brows and bared teeth. "restless" lies between:
  // its eyes are open but 6 high instead of 13, and brows and mouth are those of the sleeper.
  const isAwake = mood === "awake";
  // The face is built around x 184, with the ears 66 and the eyes 34 to either side. These numbers
  // are from before `inBed`, which the caller must apply: the chin at 170 then lands at 43 + 170 *
  // 0.76, about 172, just above the wall's top at 174. The nightcap follows the head because it
  // has to cover the brow.
  return [
    piece(round(118, 74, 33), "iron"),
    piece(round(250, 74, 33), "iron"),
    flat(round(119, 76, 22) + round(249, 76, 22), "#f2b0a0"),
    piece("M184 38c52 0 80 32 80 70c0 40-36 62-80 62s-80-22-80-62c0-38 28-70 80-70z", "iron"),
    flat(round(184, 138, 42, 27), "#fff4e2", 0.8),
    mood === "asleep"
      ? line("M136 106q14 11 28 0M204 106q14 11 28 0", INK, 4)
      : flat(round(150, 102, 10, isAwake ? 13 : 6) + round(218, 102, 10, isAwake ? 13 : 6), INK) +
        flat(
          round(147, 98, 3.4, isAwake ? 3.4 : 2) + round(215, 98, 3.4, isAwake ? 3.4 : 2),
          "#ffffff",
        ),
    isAwake
      ? line("M130 78l30 12M238 78l-30 12", INK, 5)
      : line("M136 88q12-7 26-2M206 86q14-5 26 2", INK, 2.6, 0.6),
    piece(round(184, 122, 14, 11), "cloth"),
    isAwake
      ? piece("M162 144q22-10 44 0q2 22-22 22t-22-22z", "cloth") +
        flat("M170 144h10v8h-10zM184 144h10v8h-10z", "#ffffff")
      : flat(round(184, 150, 8, 7), "#6b1d1b") + flat("M179 143h10v5h-10z", "#ffffff"),
    mood === "asleep"
      ? flat(round(206, 144, 13), "#d8f0ff", 0.7) + line("M198 138q3-5 8-5", "#ffffff", 1.6)
      : "",
    line("M148 134l-34-6M148 142l-34 5M220 134l34-6M220 142l34 5", INK, 1.6, 0.5),
    piece("M112 78q4-50 66-58q50-4 104 40q-22 4-34-2 12 10 8 24-72-26-144-4z", "night", {
      inside: line("M126 60q50-22 112-4M150 36q44-8 80 10", "#ffffff", 2, 0.3),
    }),
    piece("M108 86q-2-10 6-12q70-20 142 2q8 4 4 14q-76-22-152-4z", "bone"),
    piece(round(284, 62, 9), "bone"),
  ].join("");
};

/**
 * The keys must match the floor names offered in `place`, as the callback uses the name directly
 * as an index.
 */
const FLOORS = {
  dungeon_floor: {
    wall: ["#3a3f58", "#6a708c"],
    stone: "iron",
    hanging: "chained-arrow-heads",
    glass: "#9aa8c8",
  },
  ballroom_floor: {
    wall: ["#6a3a6e", "#b06a9a"],
    stone: "bone",
    hanging: "lit-candelabra",
    glass: "#ffd8a0",
  },
  great_hall_floor: {
    wall: ["#6a2f2a", "#b8683e"],
    stone: "gold",
    hanging: "knight-banner",
    glass: "#ffe08a",
  },
} as const;

/**
 * The tops reach 167, above the wall's edge at 174, and the paws end below it. They must be drawn
 * after the wall, or it would hide them and the giant would no longer seem to hold on to it.
 */
const paws = (material: "iron"): string =>
  [142, 230]
    .map(x =>
      piece(`M${x - 18} 194q-4-26 18-27t18 27q-18 6-36 0z`, material, {
        inside: line(`M${x - 6} 180v16M${x + 6} 180v16`, INK, 1.6, 0.6),
      }),
    )
    .join("");

/** A mouse climbs past the clouds; high above waits the castle. `height`: in percent of its way. */
const climb = (height: number): string =>
  scene(
    sky("#4a86d8", "#a8d0f0", "#fbe8e0"),
    glow(250, 50, 120, "#fff6dc", 0.8),
    bank(2, 78, 13, "#ffffff", "#e8d8f0"),
    tower(240, 66, 22, 116, "bone"),
    roof(240, 40, 34, 64, "cloth"),
    tower(300, 70, 22, 116, "bone"),
    roof(300, 44, 34, 68, "cloth"),
    battlement(270, 86, 66, 118, "bone"),
    lit(240, 86),
    lit(300, 90),
    lit(270, 108, 9),
    bank(6, 112, 12, "#ffffff", "#d0e0f6"),
    fade(box(0, 122, 350, 98), ["#d0e0f600", "#a8cfee", "#8cc0e8", "#7ab06a"]),
    stalk("M136 230q-50-50-4-96t34-86q-14-40 30-60", 16),
    stalk("M150 230q60-46 10-92t-18-80q8-40 40-66", 9),
    leaf(104, 176, 1.3, 160),
    leaf(166, 150, 1.2, -10),
    leaf(122, 106, 1, 190),
    leaf(176, 78, 1, 10),
    leaf(160, 30, 0.8, 200),
    leaf(194, -8, 1.3, -40),
    leaf(194, -8, 1.2, -130),
    rod("M238 230V130", 2.4, "#c9a35e", "#fff0c0"),
    climbing("fur", 238, 212 - Math.round(height * 0.3), 60, {
      hat: thing("robin-hood-hat", "leaf"),
    }),
    mouse("iron", 66, 214, 44, {}, "up"),
    bank(12, 204, 10, "#ffffff", "#e0ecf8"),
  );

/**
 * A small mouse with a harp, and behind the castle's wall a giant who sleeps.
 * `place`: how high on the stalk, in percent, or the floor of the castle. `giant`: how much he has heard.
 */
export default states(
  {
    place: [0, 50, 100, "dungeon_floor", "ballroom_floor", "great_hall_floor"],
    giant: ["asleep", "restless", "awake"],
  },
  ({ place, giant: mood }) => {
    // This return also narrows `place` to the floor names, which the lookup below relies on. The
    // eyes sit 8 to either side of 270, the middle of the far wall, and are added after the
    // finished scene so that nothing covers them. Inside `climb`, a height of 100 lifts the
    // climber from 212 to 182.
    if (typeof place === "number")
      return (
        climb(place) +
        (mood === "asleep"
          ? ""
          : flat(
              round(262, 74, 3, 4) + round(278, 74, 3, 4),
              mood === "awake" ? "#ff5a3a" : "#ffe14a",
            ))
      );
    // `stone` is the material of the wall before the bed, except that "gold" is replaced by wood
    // there.
    const { wall, stone, hanging, glass } = FLOORS[place];
    // The giant comes before the wall, so it hides what is below his chin, and his paws come after
    // it. The torch follows `light` to stay bright. The Zs are in scene coordinates, but the
    // strokes of the awake giant go through `inBed`, so they follow his head if that is moved.
    return scene(
      fade(box(0, 0, 350, 220), wall),
      stones(0, 0, 350, 190, 5),
      ...[34, 318].map(
        x =>
          piece(`M${x - 15} 86V40a15 15 0 0 1 30 0v46z`, "bone") +
          flat(`M${x - 10} 82V40a10 10 0 0 1 20 0v42z`, glass) +
          line(`M${x} 30v52M${x - 10} 56h20`, INK, 1.4),
      ),
      piece("M236 190q-6-62 34-58t52 58z", "petal"),
      inBed(giant(mood)),
      battlement(176, 174, 384, 230, stone === "gold" ? "wood" : stone),
      paws("iron"),
      place === "dungeon_floor"
        ? rod("M300 0v34M312 0v26", 2.4, "#7f8894", "#f2f4f7")
        : hang(hanging, "gold", 316, 130, 40),
      light(
        184,
        120,
        260,
        mood === "awake" ? "#3a0610" : "#141038",
        0.5,
        mood === "awake" ? "#ff7a4a" : "#ffd08a",
      ),
      torch(84, 150, 24),
      mood === "asleep" ? line("M276 80h10l-10 13h10M289 62h7l-7 8h7", "#ffffff", 2.6) : "",
      mood === "awake"
        ? inBed(line("M84 44l-16-10M78 66l-18-2M300 84l20 0M296 104l18 8", "#ffe27a", 4))
        : "",
      mouse(
        "fur",
        46,
        212,
        46,
        { hat: thing("robin-hood-hat", "leaf"), held: thing("harp", "gold") },
        mood === "asleep" ? undefined : "up",
      ),
    );
  },
);
