/*
 * Composes a sky with an island at the right and, if wanted, the airship at the left. The site is
 * either the launch pad or a key of `KINDS`; since the list of sites is made from those keys, a
 * new kind becomes a site by its entry alone. `pad` and `island` both build on `rock`, and their
 * result goes as one part into the outer scene. The ship and the pad are fixed strings made at
 * load, while an island is drawn anew from its site and warden. A warden shows as a fierce mouse
 * on an island, but as a flag on the pad.
 */
import {
  air,
  bank,
  cloud,
  flat,
  glow,
  INK,
  line,
  lit,
  mirror,
  mouse,
  move,
  peep,
  piece,
  planks,
  rod,
  roof,
  round,
  scene,
  sky,
  stand,
  states,
  thing,
  tower,
} from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";
import { waterfall } from "#scenes/parts/waterfall";

/**
 * Three stripes, each about 20 wide, in the ship's own coordinates. They run from 0 to 64, the
 * full height of the balloon they go into, so both paths must be resized together. `ship` reads
 * this constant while the module loads, so it has to stay above it.
 */
const STRIPES = flat(
  "M26 0q-18 30 0 64h20q-16-32 0-64zM66 0q-4 32 0 64h20q4-32 0-64zM106 0q18 32 2 64h20q18-34 0-64z",
  "#fff6e2",
  0.9,
);

/** The player's own ship, 170 wide. */
const ship = [
  piece("M146 22l22-14 2 46-24-12z", "gold"),
  rod("M40 58l10 34M112 58l-10 34M76 64v28", 2, "#8f5730", "#e9ba8a"),
  piece("M0 32q6-32 74-32t78 32q-10 32-78 32T0 32z", "cloth", { inside: STRIPES }),
  peep(84, 78, 34, "fur"),
  piece("M18 86h116q-4 30-28 34H50Q26 116 18 86z", "wood", {
    inside: planks(10, 86, 130, 40, 9, true),
  }),
  flat(round(56, 103, 4) + round(76, 103, 4) + round(96, 103, 4), "#ffe07a"),
  line(round(56, 103, 4) + round(76, 103, 4) + round(96, 103, 4), INK, 1.6),
  piece("M134 96l18-8 4 10-4 12-18-6z", "gold"),
].join("");

/** An island far away, pale in the colour of its sky. */
const far = (x: number, y: number, size: number): string =>
  move(
    flat("M-20 0h40l-9 7-3 7-7 2-3 7-5-8-5-2-2-6z", "#6f8fc0", 0.5) +
      flat("M-22 1q2-6 10-6 2-6 8-4l1-9 4-5 4 5v9q8-2 10 5 6 0 7 5-22 4-44 0z", "#b4dcd8", 0.6),
    x,
    y,
    size,
  );

/** The things on each kind of island, on ground of its colour. */
const KINDS = {
  arcane_island: ["petal", "petal", "crystal-shrine", "crystal-growth"],
  draconic_island: ["ember", "ember", "volcano", "dragon-head"],
  forgotten_island: ["leaf", "bone", "castle-ruins", "ancient-columns"],
  hydro_island: ["leaf", "ice", "water-fountain", "palm-tree"],
  law_island: ["leaf", "gold", "greek-temple", "scales"],
  physical_island: ["leaf", "wood", "viking-longhouse", "oak"],
  shadow_island: ["night", "night", "evil-tower", "dead-wood"],
  tactical_island: ["leaf", "cloth", "pagoda", "bonsai-tree"],
} as const satisfies Record<
  string,
  [ground: MaterialName, thing: MaterialName, subject: string, growth: string]
>;

/**
 * Only the top layer takes the colour of `ground`; the stone below is the same for all sites. The
 * top comes second to cover the stone's flat upper edge at 132, and it reaches 6 further out on
 * both sides. Buildings and trees are placed with their foot near 130 to match it, so moving this
 * surface means moving them too.
 */
const rock = (ground: MaterialName): string =>
  piece(
    "M176 132q20 2 78 2t84-2q-6 22-30 30l-18 26-16 4-10 24-18-26-26-4-14-24q-24-8-30-30z",
    "fur",
    {
      inside: line("M210 146l14 24M250 150l8 40M290 148l-8 30", INK, 1.2, 0.3),
    },
  ) + piece("M170 130q40-14 84-14t90 14q-8 12-24 10t-24 6-26-2-28 6-30-6-24 4-18-18z", ground);

/**
 * The wooden landing begins at x 146, well left of the grass edge at 170, to meet the airship. The
 * line that ties up the ship ends at 148, 132, so it must follow if the landing moves.
 */
const pad = scene(
  rock("leaf"),
  tower(282, 70, 30, 130, "bone"),
  roof(282, 36, 46, 66, "cloth"),
  lit(282, 96),
  piece("M222 106h34v22h-34z", "bone"),
  piece("M216 108l10-14h26l10 14z", "cloth"),
  stand("oak", "leaf", 322, 130, 34),
  piece("M146 126h50v7h-50z", "wood", { inside: planks(146, 126, 50, 7, 9) }),
  stand("barrel", "wood", 206, 128, 15),
);

/**
 * The type of `site` shuts out the launch pad, which has no row in `KINDS`; the caller tests for
 * the pad first.
 */
const island = (site: keyof typeof KINDS, hasEnemy: boolean): string => {
  // For `physical_island` this gives leaf ground, with a longhouse and an oak in wood.
  const [ground, material, subject, growth] = KINDS[site];
  // Growth shares the material of the building, except that cloth turns to leaf: on
  // `tactical_island` the pagoda is cloth and the bonsai green. The guardian comes last and stands
  // at 136, a little lower than the rest, so he is in front of both.
  return scene(
    rock(ground),
    stand(subject, material, 276, 130, 74),
    stand(growth, material === "cloth" ? "leaf" : material, 206, 130, 38),
    hasEnemy
      ? mirror(
          mouse(
            "iron",
            240,
            136,
            48,
            { hat: thing("winged-scepter", "gold"), behind: thing("cloak", "night") },
            "fierce",
          ),
          240,
        )
      : "",
  );
};

/**
 * A mouse in its airship comes to an island above the clouds.
 * `site`: the pad from which it starts, or the kind of island. `warden`: its guardian has come.
 * `ship`: false leaves the room at the left to a ship of another look.
 */
export default states(
  {
    site: ["launch_pad_island", ...(Object.keys(KINDS) as (keyof typeof KINDS)[])],
    warden: [false, true],
    ship: [true, false],
  },
  ({ site, warden, ship: hasShip }) =>
    scene(
      site === "shadow_island"
        ? sky("#2a2a66", "#7a6ab0", "#f0c0c8")
        : sky("#2f86d8", "#8ecbf0", "#f4f8fb"),
      glow(26, 8, 150, "#ffffff", 0.75),
      far(192, 66, 0.9),
      far(316, 34, 0.7),
      cloud(196, 36, 48),
      bank(3, 150, 18, "#ffffff", "#cfe0f2"),
      air("#ffffff", 120, 0.3),
      flat(round(100, 196, 66, 6), "#7f9cc8", 0.45),
      site === "launch_pad_island" ? pad : island(site, warden),
      site === "launch_pad_island" && warden ? stand("flying-flag", "cloth", 240, 106, 22) : "",
      site === "hydro_island" || site === "launch_pad_island" ? waterfall(231, 138, 18, 66) : "",
      hasShip ? move(ship, 6, 24, 0.94) : "",
      hasShip && site === "launch_pad_island" ? line("M132 132q8 8 16 0", "#6a3f22", 2) : "",
      bank(9, 194, 15, "#ffffff", "#dbe8f6"),
    ),
);
