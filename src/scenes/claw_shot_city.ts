/*
 * Draws one western street in five phases. The street, the hall and both house fronts stay in
 * place, while a row of separate checks on `phase` adds the rest, each giving an empty string when
 * it has nothing to show. The outlaws appear when lawless or when the poster is active, the mouse
 * with the scroll while a poster is needed or still sealed, and the cage only with the reward. A
 * new phase must therefore be weighed in every check, since most of them end in a fallback that
 * would silently take it.
 */
import {
  flat,
  ground,
  hang,
  INK,
  line,
  mirror,
  mouse,
  move,
  peep,
  piece,
  planks,
  rod,
  round,
  scene,
  somebody,
  stand,
  states,
  thing,
  walking,
} from "#drawings/scene";
import { canyon } from "#scenes/parts/canyon";

/** A house front with its false gable and porch. */
const front = (
  x: number,
  width: number,
  top: number,
  material: "wood" | "cloth" | "leaf",
  sign: string,
): string => {
  // `x` is the middle of the house, so both sides are measured from here. For a width of 92 at x
  // 62 the wall runs from 16 to 108. The gable spans 12 + 76 + 12 = 100, which makes it stand out
  // 4 beyond the wall on both sides.
  const half = width / 2;
  // Only the upper part follows `top`: the gable, the name board and the sign on it. The porch at
  // 118, its posts and the door down to 170 are fixed, so houses of different height share one
  // street level, and `top` has to stay well above the porch. The board is 20 narrower than the
  // house, so the width must be more than that. Wall and gable come first because board, sign and
  // door lie on them.
  return [
    piece(`M${x - half} 170V${top + 16}h${width}V170z`, material, {
      inside: planks(x - half, top + 16, width, 170, 8, true),
    }),
    piece(
      `M${x - half - 4} ${top + 18}V${top + 4}h12q${half - 10}-20 ${2 * half - 16} 0h12v14z`,
      material,
    ),
    piece(`M${x - half + 10} ${top + 2}h${width - 20}v13h${20 - width}z`, "bone", { line: 1.3 }),
    hang(sign, "night", x, top + 14, 11),
    piece(`M${x - half - 6} 118h${width + 12}l6 9h${-width - 24}z`, "bone"),
    rod(`M${x - half} 127v43M${x + half} 127v43`, 3, "#8f5730", "#e9ba8a"),
    flat(`M${x - 12} 170v-32h24v32z`, "#2a1610"),
    piece(`M${x - 12} 160v-16h11v16zM${x + 1} 160v-16h11v16z`, "wood", { line: 1.2 }),
  ].join("");
};

/** The hall at the end of the street. Its clock has stopped just before high noon. */
const townHall = [
  piece("M148 172V92h76v80z", "bone", { inside: planks(148, 92, 76, 80, 8, true) }),
  piece("M140 94l46-24 46 24z", "cloth"),
  piece("M170 82V34h32v48z", "bone", { inside: planks(170, 34, 32, 48, 8, true) }),
  piece("M162 36l24-30 24 30z", "cloth"),
  piece(round(186, 53, 10), "gold"),
  flat(round(186, 53, 7), "#fffaee"),
  line("M183 48l3 5v-6", INK, 1.6),
  flat("M158 120v-14h12v14zM202 120v-14h12v14z", "#3a2a3c"),
  flat("M176 172v-30q10-10 20 0v30z", "#2a1610"),
].join("");

/** A wanted mouse; the seal is still on it, or it is crossed out. */
const poster = (x: number, y: number, size: number, look: "sealed" | "open" | "done"): string =>
  move(
    piece("M-22-30h44l2 58-46 2z", "bone") +
      (look === "sealed"
        ? piece("M-14-26h28v50h-28z", "cheese", { line: 1.3 }) +
          piece(round(0, 0, 9), "cloth") +
          hang("skull-crossed-bones", "bone", 0, 5, 10)
        : line("M-15-22h30M-12 18h24M-12 23h18", INK, 2.6) +
          peep(0, 2, 32, "iron") +
          line("M-13-2h26", INK, 4)) +
      (look === "done" ? line("M-18-20l36 40M18-20l-36 40", "#c8352c", 4.4) : ""),
    x,
    y,
    size / 60,
  );

/**
 * The figure is mirrored about its own x, so it turns round without leaving its place and faces
 * the sheriff on the left. Both calls need the same x: a figure at 232 mirrored about 240 would
 * end up at 248. What is held is always made of iron, whatever its name.
 */
const outlaw = (x: number, foot: number, size: number, held: string): string =>
  mirror(
    walking("iron", x, foot, size, {
      hat: thing("outback-hat", "night"),
      held: thing(held, "iron"),
    }),
    x,
  );

/**
 * On the main street a sheriff faces the gang of the poster.
 * `phase`: the record's own; from a town without law to the outlaw behind bars.
 */
export default states(
  { phase: ["need_poster", "lawless", "has_poster", "active_poster", "has_reward"] },
  ({ phase }) =>
    scene(
      canyon("plain", 7),
      townHall,
      front(62, 92, 66, "cloth", "beer-stein"),
      front(290, 104, 58, "wood", phase === "lawless" ? "skull-crossed-bones" : "barbed-star"),
      ground(
        [
          [-10, 172],
          [180, 166],
          [360, 172],
        ],
        ["#e0a868", "#9a5c30"],
        "#ffdca4",
      ),
      line("M140 172q20 20-20 50M224 172q-10 20 30 50", "#b87a44", 2, 0.7),
      phase === "has_reward"
        ? piece("M244 204v-60h84v60z", "iron") +
            flat("M250 199v-50h72v50z", "#2a1c20") +
            mouse("iron", 286, 200, 46, { hat: thing("outback-hat", "night") }) +
            rod(
              "M258 148v52M272 148v52M286 148v52M300 148v52M314 148v52",
              2.4,
              "#7f8894",
              "#f2f4f7",
            )
        : "",
      phase === "lawless"
        ? outlaw(232, 204, 58, "revolver") +
            outlaw(286, 210, 62, "dynamite") +
            line("M198 176l-14-3M198 184l-14 1", "#fff0a0", 2.4)
        : "",
      phase === "active_poster"
        ? outlaw(240, 200, 52, "revolver") + outlaw(290, 208, 62, "revolver")
        : "",
      phase === "need_poster" || phase === "has_poster"
        ? mirror(
            mouse("bone", 276, 206, 60, {
              hat: thing("top-hat", "night"),
              held: thing("scroll-unfurled", "bone"),
            }),
            276,
          )
        : "",
      phase === "need_poster" || phase === "lawless"
        ? ""
        : rod("M176 210v-46", 4, "#8f5730", "#e9ba8a"),
      phase === "need_poster" || phase === "lawless"
        ? ""
        : poster(
            176,
            158,
            50,
            phase === "has_poster" ? "sealed" : phase === "has_reward" ? "done" : "open",
          ),
      phase === "lawless"
        ? peep(88, 180, 36, "fur") + stand("barrel", "wood", 88, 214, 32)
        : walking("fur", 96, 212, 66, { hat: thing("western-hat", "gold") }) +
            somebody(piece("M97 186l3 5 6 1-4 4 1 6-6-3-5 3 1-6-4-4 6-1z", "gold", { line: 1 })),
      stand("cactus", "leaf", 324, 214, 32),
      stand("desert-skull", "bone", 30, 206, 22),
    ),
);
