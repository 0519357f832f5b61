/*
 * Draws the one big landmark that rises behind a place and fits it into that place's air. A table
 * keyed by place holds functions that return SVG text in the coordinates of the scene, where
 * negative heights lie above its upper edge. `afar` calls the matching one, swaps the ink for a
 * colour taken from the sky, and shrinks the whole towards a fixed point near the ground. Helpers
 * that draw around their own 0, 0 need a `move` before they join the rest. A place without an
 * entry gives an empty string.
 */
import {
  battlement,
  box,
  fade,
  flat,
  glow,
  hang,
  INK,
  line,
  lit,
  move,
  piece,
  planks,
  roof,
  round,
  shadow,
  steam,
  stones,
  tower,
} from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";
import type { Look } from "#models/places/lookBy";
import { mix } from "./colours";
import { flag } from "./crowns";

/** A guardian that a tribe has carved out of a whole rock. It stands at 0, 0, and is 250 high. */
const idol = (rock: MaterialName, cap: MaterialName, eyes: string): string =>
  piece("M-104 40L-76-104q8-30 76-30t76 30L104 40z", rock, {
    inside:
      stones(-90, -100, 180, 140, 5) + line("M-44-92q-14 50-4 130M44-92q14 50 4 130", INK, 2, 0.4),
  }) +
  piece(round(-62, -206, 42) + round(62, -206, 42), rock) +
  flat(round(-60, -203, 27) + round(64, -203, 27), INK, 0.28) +
  piece("M0-214q58 2 60 52q-4 40-40 52q-20 10-40 0q-36-12-40-52q2-50 60-52z", rock) +
  flat(round(0, -126, 25, 18), "#fffaee", 0.45) +
  flat(round(-25, -166, 13, 10) + round(25, -166, 13, 10), INK, 0.9) +
  flat(round(-25, -165, 7, 6) + round(25, -165, 7, 6), eyes) +
  piece(round(0, -141, 11, 8), cap) +
  piece("M-8-117h16v15h-16z", "bone") +
  line("M0-117v15M0-133v9M-18-120q9 6 18 0q9 6 18 0", INK, 1.8, 0.8) +
  line("M-24-132l-46-9M-24-125l-46 5M24-132l46-9M24-125l46 5", INK, 2, 0.6) +
  piece("M-56-186q56-26 112 0v-15q-56-28-112 0z", cap) +
  piece("M-12-206l12-36 12 36-12 8z", cap) +
  piece("M-50-86q50 20 100 0l-8 22q-42 14-84 0z", cap);

/** A cooling tower of the factory, of which one sees only the outermost hall. */
const cooling = (x: number, top: number, half: number): string =>
  fade(
    round(x, top - 14, half * 0.5) +
      round(x + half * 0.6, top - half * 0.9, half * 0.66) +
      round(x + half * 1.5, top - half * 1.6, half * 0.86),
    ["#6a7038", "#a8b060"],
  ) +
  piece(
    `M${x - half * 0.7} ${top}h${half * 1.4}Q${x + half * 0.7} ${top + 90} ${x + half * 1.2} 176H${x - half * 1.2}Q${x - half * 0.7} ${top + 90} ${x - half * 0.7} ${top}z`,
    "bone",
    { inside: stones(x - 90, top, 180, 180 - top, 4) },
  ) +
  piece(`M${x - half * 0.78} ${top - 6}h${half * 1.56}v11h${-half * 1.56}z`, "cloth");

/** A giant book that lies on its side, its back to us. */
const book = (x: number, foot: number, width: number, height: number, cover: MaterialName) =>
  piece(`M${x - width / 2} ${foot - height}h${width}v${height}h${-width}z`, cover, {
    inside: line(
      `M${x - width / 2 + 14} ${foot - height}v${height}M${x + width / 2 - 14} ${foot - height}v${height}`,
      "#f3d27a",
      4,
      0.9,
    ),
  });

/** A small temple with three roofs. */
const temple = (x: number, foot: number): string =>
  [0, 1, 2]
    .map(storey => {
      // Each storey sits 24 higher and is 12 narrower than the one below: half widths 30, 24, 18
      // give walls 44, 32 and 20 wide. The walls of a storey reach 2 below its own level and so
      // cover the ridge of the roof beneath, which is why the storeys are drawn from the bottom
      // up. The eaves add up to 16 + (2 * half - 24) + 16, exactly the 2 * half + 8 by which the
      // last curve returns.
      const [at, half] = [foot - storey * 24, 30 - storey * 6];
      return (
        piece(box(x - half + 8, at - 16, 2 * half - 16, 18), storey === 1 ? "bone" : "cloth") +
        piece(
          `M${x - half - 4} ${at - 14}q12-2 16-13h${2 * half - 24}q4 11 16 13q${-half - 4} 6-${2 * half + 8} 0z`,
          "night",
        )
      );
    })
    .join("") +
  piece(`M${x - 4} ${foot - 73}l4-18 4 18z`, "gold") +
  lit(x, foot, 9);

/** What towers up behind a place whose own scene is low. Its foot lies behind the scene's hills. */
const AFAR: Record<string, ((state: Look) => string) | undefined> = {
  // The king's castle, to which every young hunter looks up.
  meadow: () =>
    flat("M60 160q60-10 84-46q40-26 84 0q30 40 92 46z", "#8fc0a4") +
    tower(150, -2, 24, 120, "bone") +
    roof(150, -48, 38, -4, "night") +
    tower(226, 8, 24, 120, "bone") +
    roof(226, -38, 38, 6, "night") +
    tower(188, -46, 32, 120, "bone") +
    flag(187, -104, 22, "gold") +
    roof(188, -106, 50, -48, "cloth") +
    battlement(188, 52, 96, 122, "bone") +
    lit(188, -14, 10) +
    lit(150, 30) +
    lit(226, 40) +
    lit(188, 90, 15),
  // Fifteen courses, 21 apart, run from -136 to 158. Their lines go from -50 to 310, a little
  // wider than the pyramid's foot from -44 to 300, so that none ends short of a side. The darker
  // triangle shares the apex and the right corner and makes the shaded face. The golden tip comes
  // last, because at its lower edge it has to cover the full width of the stone, about 20 on the
  // right.
  sand_dunes: () =>
    piece("M128-150L300 170H-44z", "cheese", {
      inside:
        line(
          Array.from({ length: 15 }, (_, row) => `M-50 ${row * 21 - 136}h360`).join(""),
          "#8a5f30",
          1.3,
          0.4,
        ) + flat("M128-150L300 170H156z", "#8a4a24", 0.34),
    }) + piece("M128-152l21 39q-22 8-42 0z", "gold"),
  // The harvest of the plains has a giant as its guard.
  queso_plains: () =>
    flat("M70 150Q110 112 170 112T274 150z", "#cf7c48") +
    line("M70 150Q110 112 170 112T274 150", "#f4b27c", 1.6) +
    shadow(174, 125, 112) +
    piece(
      "M138 122V-86q0-36 32-36t32 36V22h16q10 0 10-12v-46q0-18 18-18t18 18v58q0 36-34 36h-28V122q-32 10-64 0zM138 70h-26q-34 0-34-36V-4q0-18 18-18t18 18v28q0 12 10 12h14z",
      "leaf",
      {
        inside: line(
          "M154 125V-96M170 127v-239M186 125V-96M246-40v60q0 22-22 22M96-8v34q0 22 18 26",
          "#2c5518",
          1.8,
          0.6,
        ),
      },
    ) +
    hang("chili-pepper", "cloth", 170, -108, 46) +
    hang("chili-pepper", "ember", 246, -48, 34) +
    hang("chili-pepper", "cloth", 96, -18, 32),
  // A siege tower of the army.
  desert_warpath: () =>
    flag(206, -104, 40, "cloth") +
    piece("M162 160L176-74h60l14 234z", "wood", { inside: planks(150, -74, 110, 240, 13) }) +
    piece("M158 62h96v9h-96zM164-8h84v9h-84z", "iron") +
    battlement(206, -102, 84, -70, "wood") +
    piece("M186-56h40v56l-20 14-20-14z", "cloth") +
    hang("crossed-swords", "gold", 206, -16, 28) +
    flat("M192 56V32q14-14 28 0v24z", "#2a1512") +
    flag(92, 20, 60, "gold") +
    piece("M58 160L66 30h52l8 130z", "wood", { inside: planks(50, 30, 80, 130, 12) }) +
    battlement(92, 10, 70, 34, "wood"),
  // Who fishes for words here reads them up there.
  prologue_pond: () =>
    move(
      [
        book(2, 170, 150, 34, "wood"),
        book(-8, 136, 128, 30, "cloth"),
        book(6, 106, 116, 34, "night"),
        book(-4, 72, 124, 28, "gold"),
        book(2, 44, 98, 32, "leaf"),
        book(-4, 12, 104, 28, "cloth"),
        book(0, -16, 82, 30, "bone"),
        flag(0, -100, 26, "gold"),
        roof(0, -104, 96, -46, "night"),
        lit(0, -22, 10),
        lit(-16, 38, 13),
        lit(20, 38, 13),
        lit(6, 98, 15),
      ].join(""),
      106,
      24,
      0.86,
    ),
  // The nearer tower is drawn second, as the two overlap between 198 and 237 at the foot. Both end
  // at 176, whatever their top, and the smoke of the large one climbs to about -157.
  pollution_outbreak: () => cooling(196, 22, 34) + cooling(258, -34, 50),
  // The temple's foot, -84, is the height at which the left corner of the summit lies, so a change
  // to the rock's outline has to move the temple too. Its golden point at -175 comes down to -123
  // once the size of 0.84 is applied.
  rift_furoma: () =>
    piece("M20 170q24-60 34-128l14-30 8-62 20-34 26-6 22 30 6 58 16 32 4 60 26 80z", "petal", {
      inside:
        flat("M122-88l22 28 6 58 16 32 4 60 26 80h-70q-20-150-2-258z", "#3f2760", 0.35) +
        line("M78-40q10 40-4 90M100-70q12 60 0 120M66 40q6 40-12 100", INK, 1.6, 0.35),
    }) + temple(110, -84),
  // Moving the idol down by 130 puts its foot, drawn at 40, at 170, while the ears end at -118.
  // `derr_dunes` uses the same height with other materials.
  elub_shore: () => move(idol("bone", "ice", "#8ff0ff"), 186, 130),
  // The crown follows the trunk because it has to hide the tips of the four boughs, which end
  // between -72 and -22.
  nerg_plains: () =>
    piece(
      "M134 170q26-50 16-110q-10-54-66-84q44 2 70 30q-2-40-22-70q34 20 42 60q14-46 50-68q-20 40-22 84q30-30 66-34q-54 34-58 88q-4 56 20 104z",
      "wood",
      { inside: line("M162 160q12-70 2-120M180 160q-4-60 4-130", "#3a2010", 2, 0.5) },
    ) +
    piece(
      "M18-24q-14-34 34-40q4-38 56-32q20-38 72-24q50-24 80 14q48-4 50 34q38 18 12 46q-34 20-74 2q-30 22-64 4q-32 20-66 0q-60 24-100-4z",
      "leaf",
    ),
  // The glow goes first, so that it shines from behind the idol and does not lie on its face.
  derr_dunes: () =>
    glow(176, -40, 150, "#ff8a3c", 0.6) + move(idol("ember", "night", "#ffe14a"), 176, 130),
  // The bare summit repeats the rim of the green mountain, from 134, -76 to 218, -72, curve for
  // curve. Change one and the other must follow, or green shows along the edge. The steam starts
  // just above that rim.
  cape_clawed: () =>
    piece("M20 170Q110 70 134-76q10 8 22 2t22 0 22 6 18-4Q250 70 350 170z", "leaf", {
      inside:
        flat(
          "M134-76q10 8 22 2t22 0 22 6 18-4l26 84-22-18-12 40-24-48-22 56-16-42-22 24z",
          "#8f5730",
          0.75,
        ) + line("M120 20q-20 70-60 130M224 30q16 60 60 120M176 40v120", INK, 1.6, 0.25),
    }) +
    steam([
      [178, -88, 10],
      [192, -104, 14],
    ]),
  // The tower is symmetrical about 176, and so are the windows, with the pair at 160 and 192. A
  // window is as wide as its size and twice as high: size 12 at -56 stands from -44 up to a point
  // at -68. Each glow precedes its own window, which therefore stays bright.
  acolyte_realm: () =>
    glow(176, -60, 170, "#4ae0a0", 0.4) +
    piece(
      "M122 170L140-20l-24-34 26-10 4-44 18 24 12-66 12 66 18-24 4 44 26 10-24 34 18 190z",
      "night",
      { inside: stones(120, -60, 110, 220, 4) },
    ) +
    [
      [176, -56, 12],
      [160, 0, 9],
      [192, 0, 9],
      [176, 46, 12],
    ]
      .map(
        ([x = 0, y = 0, size = 0]) =>
          glow(x, y, size * 2.4, "#5affb0", 0.7) +
          flat(
            `M${x - size / 2} ${y + size}v${-size}l${size / 2}-${size} ${size / 2} ${size}v${size}z`,
            "#b8ffd8",
          ),
      )
      .join(""),
  // Tower, roof and window of each pair share one x, 206 or 118, and have to be moved together.
  mousoleum: () =>
    tower(206, -6, 44, 150, "iron") +
    piece("M174-2h64v10h-64z", "iron") +
    roof(206, -128, 64, -10, "night") +
    lit(206, 36, 15) +
    tower(118, 40, 32, 150, "iron") +
    roof(118, -42, 48, 36, "night") +
    lit(118, 70, 10),
  // The palace above the market.
  desert_city: () =>
    [
      [84, -40],
      [266, -40],
    ]
      .map(
        ([x = 0, y = 0]) =>
          piece(`M${x - 9} 150V${y}h18V150z`, "bone") +
          piece(`M${x - 14} ${y + 40}h28v7h-28zM${x - 13} ${y - 2}h26v6h-26z`, "gold") +
          piece(`M${x - 12} ${y - 2}q-8-16 12-34q20 18 12 34z`, "ice"),
      )
      .join("") +
    piece("M104 150V40h142v110z", "bone", { inside: stones(104, 44, 142, 106, 4) }) +
    piece("M122 40q-26-50 53-112q79 62 53 112z", "gold", {
      inside: line("M175-72q-34 50-30 112M175-72q34 50 30 112M175-72v112", INK, 1.4, 0.35),
    }) +
    piece("M173-72v-22h4v22z", "gold") +
    piece("M98 36h154v10H98z", "ice") +
    [130, 175, 220].map(x => lit(x, 84, 16)).join(""),
  // The tree of the feast, which the whole village has decked.
  winter_hunt_grove: () =>
    piece("M166 170V90h24v80z", "wood") +
    [
      [110, 96, 86],
      [62, 78, 78],
      [10, 62, 70],
      [-38, 46, 60],
      [-80, 30, 50],
    ]
      .map(
        ([foot = 0, half = 0, height = 0]) =>
          piece(
            `M178 ${foot - height}L${178 + half} ${foot}q-${half / 2} 14-${half} 4t-${half}-4z`,
            "leaf",
          ) +
          flat(
            `M178 ${foot - height}l${half * 0.42} ${height * 0.44}q-${half * 0.2} 0-${half * 0.3} 10q-${half * 0.14}-12-${half * 0.3}-2q-${half * 0.1}-6-${half * 0.24}-8z`,
            "#ffffff",
            0.9,
          ) +
          [-0.6, -0.2, 0.2, 0.6]
            .map((at, index) =>
              flat(
                round(178 + half * at, foot - 5 + (index % 3) * 3, 4),
                ["#ff6a5a", "#ffd24a", "#7ad0ff"][(index + half) % 3] ?? "",
              ),
            )
            .join(""),
      )
      .join("") +
    glow(178, -132, 40, "#ffe27a", 0.8) +
    piece("M178-152l6 13 14 2-10 10 2 14-12-7-12 7 2-14-10-10 14-2z", "gold"),
  // The dark patches lie along the right side of both rocks, so the light falls from the left, as
  // on the pyramid of `sand_dunes`.
  claw_shot_city: () =>
    piece(
      "M54 170L78 34l10-8 4-100 18-12 34 6 16-10 22 8 6 78 14 18 20-14 30 6 12 60 34 104z",
      "ember",
      {
        inside:
          flat("M168-86l18 0 6 80 14 18-10 160h-60zM254 6l14 8 10 60 40 110h-60z", "#842a0b", 0.3) +
          line("M80 30q60 14 126-6M90-20q50 12 98-4M70 90q80 20 220-4", "#842a0b", 2, 0.4),
      },
    ),
  // One tree is drawn around its own middle and used twice. The trunks run down to 260 and 279,
  // and even at 0.84 they end below 220, the lower edge of a scene.
  rift_whisker_woods: () =>
    [
      [74, -40, 1],
      [280, -66, 1.15],
    ]
      .map(([x = 0, y = 0, size = 1]) =>
        move(
          piece(
            "M-28 300l6-70q16-90 2-190q-10-24-34-40q30 2 44 22q4-20-2-40h24q-4 22 4 42q14-22 42-26q-26 20-32 46q-10 90 10 186l4 70z",
            "wood",
          ) +
            piece(
              "M-62 10q-34-18-12-46q-6-40 34-40q22-34 58-10q40-10 44 26q32 22 8 50q-14 30-48 16q-24 18-44 0q-22 18-40 4z",
              "petal",
            ),
          x,
          y,
          size,
        ),
      )
      .join(""),
};

/** What would reach up to the horn is smaller. */
const SIZES: Record<string, number | undefined> = {
  acolyte_realm: 0.9,
  desert_warpath: 0.92,
  queso_plains: 0.9,
  rift_furoma: 0.84,
  rift_whisker_woods: 0.84,
  sand_dunes: 0.9,
  winter_hunt_grove: 0.84,
};

/**
 * The landmark behind a place, in the air between it and us. Its sky has these colours. `size`: less than 1 where
 * there is less room above the place.
 */
export function afar(
  place: string,
  sky: readonly string[],
  state: Look = {},
  size = SIZES[place] ?? 1,
): string {
  // The first colour is the top of the sky and the last its horizon. An empty sky counts as white,
  // and a single colour serves as both.
  const [high = "#ffffff"] = sky;
  // Ink keeps 28 parts in a hundred of the middle colour of the sky, which makes the outlines look
  // distant. With "#4fa3da" above "#fdf1d3" that middle is "#a6cad7".
  const ink = mix(mix(sky.at(-1) ?? high, high, 0.5), INK, 0.72);
  // This works on the finished text, so it reaches every outline written with `INK`, while colours
  // given directly stay as they are. For an unknown place the whole chain stops and leaves
  // undefined.
  const drawn = AFAR[place]?.(state).replaceAll(INK, ink);
  // The offsets keep the point 175, 150 in its place at any size, so the landmark shrinks towards
  // its foot and does not drift. At 0.84 they are 28 and 24, and a peak at -150 comes to -102.
  return drawn ? move(drawn, 175 * (1 - size), 150 * (1 - size), size) : "";
}
