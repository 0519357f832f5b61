/*
 * Builds what a high picture shows above a scene without a sky of its own: a house, tent, castle
 * or layer of earth, with a sky behind it. `vista` calls `roofed`, which takes the place's entry
 * in `HALLS`, or else a plain vault in the ground of its land, and paints its drawing over a sky
 * from `SKIES` and `heavens`. All drawings share one measure: y 0 is the upper edge of the scene,
 * and what is above it is negative. Later strings cover earlier ones, so the order in each sum
 * decides what hides what.
 */
import {
  battlement,
  box,
  cut,
  dice,
  fade,
  fir,
  flat,
  glow,
  ground,
  hang,
  INK,
  line,
  lit,
  moon,
  move,
  piece,
  planks,
  rod,
  roof,
  round,
  scene,
  silhouette,
  sky,
  steam,
  stones,
  tower,
} from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";
import { LANDS, type LandName } from "#vars/lands";
import { landOf } from "#vars/places";
import { brightness, mix } from "./colours";
import { crowned, flag } from "./crowns";
import { TOP } from "./frame";
import { heavens } from "./heavens";

/** Skies over a roof, from above to the horizon. */
const SKIES = {
  day: ["#4fa3da", "#a9d9e8", "#fdf1d3"],
  evening: ["#3a3478", "#9a6aa0", "#f6b48a"],
  night: ["#14123c", "#3a3474", "#8a6aa0"],
  winter: ["#4f78c0", "#a8b8e4", "#f6d8dc"],
  rift: ["#3a2a78", "#8a60b0", "#e8b0c8"],
} as const;

/** How dark the land lies under them. */
const DUSK: Partial<Record<keyof typeof SKIES, number>> = { evening: 0.3, night: 0.5 };

const ROWS = 12;

/** A long roof whose eaves lie on the room's ceiling. */
function tiles(material: MaterialName, height: number): string {
  let rows = "";
  // The first row lies one step below the ridge and the last one still above 0, so a height of 74
  // gives six rows, from -62 to -2. Each has 36 curves of 12, enough to pass the roof's right end
  // at 390.
  for (let y = -height + ROWS; y < 0; y += ROWS)
    rows += `M${(y / ROWS) % 2 ? -36 : -30} ${y}${"q6 6 12 0".repeat(36)}`;
  // The cap covers the upper edge of the slope, and the beam its lower edge. The beam goes from -4
  // to 6, so it also hides the topmost strip of the room.
  return (
    piece(`M-40 4Q24-14 44 ${-height}H306Q326-14 390 4z`, material, {
      inside: line(rows, INK, 1.1, 0.32),
    }) +
    piece(`M36 ${-height - 5}H314v9H36z`, material) +
    piece("M-10-4h370v10H-10z", "wood", { inside: planks(-10, -4, 370, 10, 40) })
  );
}

/** The upper storey of a pagoda, under a roof with turned-up eaves. */
const storey = (material: MaterialName): string =>
  piece("M100-40h150v-30H100z", "bone", {
    inside: line("M100-54h150M125-70v30M150-70v30M175-70v30M200-70v30M225-70v30", "#8f5730", 2),
  }) +
  piece("M66-66q30-4 42-34h134q12 30 42 34q-108 14-218 0z", material, {
    inside: line("M78-72h194M92-82h166M102-92h146", INK, 1, 0.3),
  }) +
  piece("M168-98l7-24 7 24z", "gold");

/**
 * The shaft simply ends at `foot`, so a hall adds its chimneys before the roof and chooses a foot
 * below the roof's upper edge: -50 under tiles that are 74 high, for example.
 */
const chimney = (x: number, top: number, foot: number): string =>
  steam([
    [x + 2, top - 14, 6],
    [x + 9, top - 30, 9],
    [x + 4, top - 50, 12],
  ]) +
  piece(`M${x - 10} ${foot}V${top}h20V${foot}z`, "bone", {
    inside: stones(x - 10, top, 20, foot - top),
  }) +
  piece(`M${x - 13} ${top - 4}h26v7h-26z`, "bone");

/** A window in the roof, with a roof of its own. */
const dormer = (x: number, foot: number, material: MaterialName): string =>
  piece(`M${x - 15} ${foot}v-26h30v26z`, "bone") +
  piece(`M${x - 22} ${foot - 24}l22-20 22 20z`, material) +
  lit(x, foot - 4, 13);

/** The earth over a vault, and what stands on it. */
function earth(
  height: number,
  [grass, soil]: readonly [string, string],
  above: string,
  buried: readonly (readonly [icon: string, x: number, y: number, size: number])[],
): string {
  const roll = dice(height);
  // Each pebble rolls for x, then y, then its width. With a height of 64 and rolls from 0 to 1
  // they lie between -6 and -44, well under the surface, whose lowest point is -58.
  const pebbles = Array.from({ length: 26 }, () =>
    round(
      Math.round(roll() * 350),
      Math.round(-6 - roll() * (height - 26)),
      2 + Math.round(roll() * 4),
      2,
    ),
  ).join("");
  // What stands on the earth is painted first, so that the ground covers its feet. The ground is
  // cut off at 4, because this drawing lies over the scene and would hide the room if it went on.
  // The soil gets `00` added to become transparent, so it has to be a colour of six hex digits.
  // The ragged dark edge comes last and covers the seam to the room.
  return scene(
    above,
    cut(
      ground(
        [
          [-10, -height + 6],
          [90, -height - 8],
          [210, -height + 4],
          [360, -height - 6],
        ],
        [grass, soil],
        mix(grass, "#ffffff", 0.35),
      ),
      box(0, -height - 20, 350, height + 24),
    ),
    fade(box(0, -height + 14, 350, height - 10), [`${soil}00`, soil, mix(soil, "#000000", 0.45)]),
    flat(pebbles, mix(soil, "#ffffff", 0.24), 0.5),
    ...buried.map(([icon, x, y, size]) => silhouette(icon, mix(soil, "#ffffff", 0.3), x, y, size)),
    fade("M0 5V-10q30 10 60 0t60 0 60 0 60 0 60 0 60 0V5z", ["#0c0a18", "#0c0a18"]),
  );
}

interface Hall {
  sky: keyof typeof SKIES;
  land: LandName;
  /**
   * A function, so that a hall is drawn only when `roofed` asks for it, and not all of them at
   * loading.
   */
  above: () => string;
}

/** What is over a room or a cave: the picture shows the house, or the ground, cut open. */
const HALLS: Record<string, Hall | undefined> = {
  kings_arms: {
    sky: "evening",
    land: "town",
    above: () => chimney(274, -104, -50) + tiles("cloth", 74) + dormer(150, -16, "cloth"),
  },
  tournament_hall: {
    sky: "day",
    land: "town",
    // A roof's last number belongs to its tower's second: -86 lies just above the top at -84. Move
    // both together, or the roof floats or sinks. The beam at the end covers the towers' feet.
    above: () =>
      flag(175, -40, 56, "cloth") +
      battlement(175, -44, 380, 6, "bone") +
      tower(70, -84, 46, 6, "bone") +
      roof(70, -140, 66, -86, "cloth") +
      tower(280, -84, 46, 6, "bone") +
      roof(280, -140, 66, -86, "night") +
      piece("M-10-2h370v9H-10z", "bone"),
  },
  laboratory: {
    sky: "night",
    land: "night",
    above: () =>
      moon(284, -150, 20) + chimney(66, -110, -50) + tiles("night", 70) + dormer(190, -14, "night"),
  },
  bazaar: {
    sky: "evening",
    land: "desert",
    // Each dome spans its size around x, from -20 up by 0.9 of that size. The middle one, with 82,
    // goes from 135 to 217 and up to -93.8. The battlement comes last and hides the open feet.
    above: () =>
      [
        [80, 54],
        [176, 82],
        [276, 54],
      ]
        .map(
          ([x = 0, size = 0]) =>
            piece(
              `M${x - size * 0.5} -20q${-size * 0.12}-${size * 0.6} ${size * 0.5}-${size * 0.9}q${size * 0.62} ${size * 0.3} ${size * 0.5} ${size * 0.9}z`,
              x === 176 ? "gold" : "ice",
            ) + rod(`M${x} ${-18 - size * 0.9}v-14`, 2, "#cc8a1d", "#ffeaa2"),
        )
        .join("") + battlement(175, -30, 380, 7, "bone"),
  },
  // The commander's tent.
  desert_warpath: {
    sky: "evening",
    land: "desert",
    above: () =>
      flag(175, -116, 46, "gold") +
      piece("M-30 0Q112-26 164-120h22Q238-26 380 0z", "cloth", {
        inside: flat(
          "M168-120Q142-30 70 4h56Q164-40 173-120zM182-120Q208-30 280 4h-56Q186-40 177-120z",
          "#ffd27a",
          0.7,
        ),
      }) +
      piece(`M-10-6h370V4${"q-12 18-24 0".repeat(15)}H-10z`, "gold"),
  },
  dojo: {
    sky: "day",
    land: "spring",
    // The wall of the storey ends at -40, and the cap of a roof 36 high begins at -41, so it just
    // covers that edge. With a roof lower than 35 a gap would show.
    above: () => storey("night") + tiles("night", 36),
  },
  meditation_room: {
    sky: "evening",
    land: "spring",
    above: () => storey("cloth") + tiles("cloth", 36),
  },
  super_brie_factory: {
    sky: "day",
    land: "town",
    // Eight teeth of 48 run from -10 to 374, past both sides of the picture. The windows keep the
    // same step, each 12 to the right of where its tooth begins, so both paths have to change
    // together.
    above: () =>
      chimney(96, -124, -30) +
      chimney(250, -100, -30) +
      piece(`M-10 6V-30${"l48-34v34".repeat(8)}V6z`, "iron") +
      flat(
        "M50-34l22-15v15zM98-34l22-15v15zM146-34l22-15v15zM194-34l22-15v15zM242-34l22-15v15zM290-34l22-15v15z",
        "#ffe07a",
        0.9,
      ),
  },
  winter_hunt_workshop: {
    sky: "winter",
    land: "snow",
    // The snow has a path of its own, with its ridge at -72, 10 above the tiles' 62. Another
    // height for the tiles needs another path here.
    above: () =>
      chimney(96, -104, -40) +
      chimney(214, -112, -40) +
      tiles("wood", 62) +
      piece(
        "M-40 0Q24-18 44-72H306Q326-18 390 0q-14 10-24-2t-26 2-24-2-28 4-26-6-30 6-28-8-30 8-26-6-28 6-30-4-26 4-28-6-26 4-30-4z",
        "snow",
      ),
  },
  zugzwang_library: {
    sky: "evening",
    land: "rock",
    above: () =>
      tower(80, -80, 50, 6, "bone") +
      roof(80, -150, 72, -82, "petal") +
      lit(80, -30, 12) +
      tower(270, -56, 50, 6, "bone") +
      roof(270, -126, 72, -58, "petal") +
      lit(270, -12, 12) +
      piece("M118 6v-40h114v40z", "bone", { inside: stones(118, -34, 114, 40) }) +
      hang("crystal-growth", "ice", 175, -32, 46) +
      piece("M-10-3h370v10H-10z", "wood"),
  },
  catacombs: {
    sky: "night",
    land: "night",
    // Feet are set deeper than the surface: near x 110 the ground is at about -70, but the
    // graveyard stands at -60, so the earth closes over its base.
    above: () =>
      moon(290, -170, 18) +
      earth(
        64,
        ["#3c4a3c", "#2c2838"],
        silhouette("graveyard", "#1c2430", 110, -60, 70) +
          silhouette("dead-wood", "#1c2430", 262, -58, 96) +
          silhouette("tombstone", "#1c2430", 190, -58, 30),
        [
          ["crossed-bones", 130, -16, 20],
          ["pirate-skull", 226, -22, 18],
        ],
      ),
  },
  labyrinth: {
    sky: "night",
    land: "night",
    above: () =>
      moon(66, -176, 18) +
      earth(
        58,
        ["#38503c", "#3a3048"],
        [60, 126, 196, 262, 320]
          .map((x, index) => fir("#16243a", x, -52, 66 + (index % 2) * 26))
          .join(""),
        [["key", 214, -18, 18]],
      ),
  },
  ancient_city: {
    sky: "night",
    land: "rock",
    above: () =>
      earth(
        76,
        ["#4c5a78", "#2a2848"],
        silhouette("ancient-ruins", "#1c2044", 170, -72, 100) + fir("#1c2044", 284, -70, 76),
        [["amphora", 226, -26, 20]],
      ),
  },
  fungal_cavern: {
    sky: "evening",
    land: "forest",
    above: () =>
      earth(
        70,
        ["#4c7a5a", "#26304c"],
        [40, 104, 250, 316]
          .map((x, index) => fir("#243a54", x, -62, 70 + (index % 2) * 34))
          .join(""),
        [["mushrooms", 136, -22, 22]],
      ),
  },
  iceberg: {
    sky: "winter",
    land: "snow",
    above: () =>
      earth(
        86,
        ["#f4f9ff", "#5f9dcb"],
        rod("M160-80L175-140L190-80M166-104h18", 3.6, "#8f5730", "#e9ba8a") +
          fir("#8fb4dc", 92, -80, 54),
        [["fossil", 226, -30, 20]],
      ),
  },
  sunken_city: {
    sky: "day",
    land: "sea",
    above: () =>
      fade("M-10-84q30-8 60 0t60 0 60 0 60 0 60 0 60 0V1H-10z", ["#a4f0ea", "#56c5d5"]) +
      line("M-10-84q30-8 60 0t60 0 60 0 60 0 60 0 60 0", "#ffffff", 2.2, 0.9) +
      hang("tropical-fish", "gold", 104, -30, 24) +
      hang("tropical-fish", "cloth", 246, -46, 20),
  },
  sand_dunes_corrupted: {
    sky: "evening",
    land: "desert",
    above: () =>
      earth(
        54,
        ["#d8a468", "#7a5230"],
        flat("M40-44L166-196 292-44z", "#c98a5a") + flat("M166-196L292-44H196z", "#8e5a4c"),
        [["desert-skull", 120, -16, 18]],
      ),
  },
  rift_furoma_pagoda: {
    sky: "rift",
    land: "rift",
    above: () => storey("petal") + tiles("petal", 52),
  },
  // In the hollow trunk, below the crown.
  rift_bristle_woods: {
    sky: "rift",
    land: "rift",
    // The crown goes on last, over the upper end of the trunk. Scaled by 1.25, its middle at 175
    // would move to 218.75, and the -44 brings it back to 174.75.
    above: () =>
      piece("M-10 6Q44-20 62-110H288Q306-20 360 6z", "wood", {
        inside: line(
          "M104-110q-6 60-50 116M142-110q4 60-12 116M176-110q-8 50 4 116M214-110q0 60 18 116M250-110q4 60 50 116",
          "#3a2010",
          2,
          0.5,
        ),
      }) +
      lit(118, -44, 13) +
      lit(236, -52, 13) +
      move(crowned("rift_bristle_woods"), -44, -64, 1.25),
  },
  // The tower goes on above each of its floors.
  rift_valour: {
    sky: "rift",
    land: "rift",
    above: () =>
      piece("M66 4L78-150H272L284 4z", "bone", { inside: stones(70, -146, 210, 150, 7) }) +
      piece("M58-70H292v13H58z", "gold") +
      lit(126, -90, 15) +
      lit(224, -90, 15) +
      hang("swords-emblem", "petal", 175, -12, 34) +
      roof(175, -262, 250, -150, "petal") +
      [40, 310]
        .map(x => tower(x, -52, 44, 4, "bone") + roof(x, -124, 64, -56, "petal") + lit(x, -20, 11))
        .join("") +
      piece("M-10-4h370v11H-10z", "gold"),
  },
  // The giant's castle, and the end of the stalk on which one came.
  bountiful_beanstalk: {
    sky: "day",
    land: "clouds",
    // The battlement hides the lower part of the middle tower, whose window is therefore higher,
    // at -78. The side towers come after the battlement and can have theirs at -48.
    above: () =>
      tower(175, -128, 70, 4, "bone") +
      roof(175, -214, 100, -130, "cloth") +
      lit(175, -78, 17) +
      battlement(175, -56, 250, 6, "bone") +
      [66, 290]
        .map(x => tower(x, -92, 50, 6, "bone") + roof(x, -166, 74, -94, "cloth") + lit(x, -48, 13))
        .join("") +
      hang("knight-banner", "gold", 130, -8, 32) +
      hang("knight-banner", "gold", 222, -8, 32) +
      rod("M6 10q-20-40 8-70t8-70q-14-24 10-46", 9, "#4c8a2c", "#a8d868") +
      piece("M12-62q14-22 40-10q-12 22-40 10z", "leaf") +
      piece("M20-132q-18-16-34 2q14 16 34-2z", "leaf") +
      piece("M-10-3h370v10H-10z", "bone"),
  },
  // The crater of the meteor.
  fort_rox: {
    sky: "night",
    land: "desert",
    above: () =>
      moon(66, -176, 17, "#ff9a62") +
      earth(
        62,
        ["#a8603c", "#3a1c2c"],
        silhouette("dead-wood", "#3a2040", 286, -58, 76) +
          glow(176, -62, 90, "#ff8a3c", 0.8) +
          flat("M96-54q24-8 34-30l22 12 26-16 22 14 26-10q8 22 34 30z", "#5a2c38"),
        [["burning-meteor", 130, -18, 22]],
      ),
  },
  rift_burroughs: {
    sky: "rift",
    land: "rift",
    above: () =>
      earth(
        64,
        ["#7a5a9c", "#34204c"],
        silhouette("crystal-growth", "#4a2f78", 92, -58, 60) +
          silhouette("dead-wood", "#4a2f78", 256, -56, 84),
        [["crystal-growth", 206, -18, 22]],
      ),
  },
};

/** A vault in the ground of its land. */
const vault = (land: LandName): Hall => ({
  sky: "day",
  land,
  above: () => earth(60, [LANDS[land].near, LANDS[land].ground], "", []),
});

/** What is over a scene that has no sky of its own, and the land outside. */
export function roofed(place: string, seed: number) {
  const hall = HALLS[place] ?? vault(landOf(place));
  const colours = SKIES[hall.sky];
  // So high up the torn moon would hang behind the horn.
  const land = hall.land === "rift" ? "night" : hall.land;
  // The sky moves up by 140, since its foot is now the ceiling of the room. The tall clouds of
  // `heavens`, which stand at 108 and 116, come to -32 and -24, low enough for a roof to cover
  // their feet.
  const air = move(sky(...colours) + heavens(colours, land, seed), 0, -140);
  const horizon = flat(box(0, -2, 350, 2), colours[2]);
  // Only the sky is cut, between `TOP` and 0. The hall comes after it uncut, so that its beams can
  // reach below 0 over the seam. `land` goes back as the hall names it: a rift stays a rift for
  // the ground outside, though its sky was drawn as one of the night.
  return {
    above: cut(air + horizon, box(0, TOP, 350, -TOP)) + hall.above(),
    sky: colours,
    land: hall.land,
    // Some lands have the colours of the night themselves.
    dusk: brightness(LANDS[hall.land].near) < 0.4 ? 0 : (DUSK[hall.sky] ?? 0),
  };
}
