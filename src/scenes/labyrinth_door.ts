/*
 * Draws a single door from a letter and a tier. The letter chooses the door's material and sign
 * through `KINDS`, the tier the arch and crest; a letter without an entry gives the broken door
 * instead.
 */
import { flat, glow, hang, INK, line, piece, planks, rod, round, states } from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";

/** Letters of the record → a door's colour and sign. */
const KINDS: Record<string, [material: MaterialName, sign: string]> = {
  y: ["cloth", "shield"],
  s: ["ice", "open-book"],
  h: ["ember", "gears"],
  t: ["gold", "two-coins"],
  f: ["leaf", "wheat"],
  n: ["petal", "key"],
};

/**
 * Shared by the whole and the broken door, so both fit the same arch. It spans x 10 to 68 and y 12
 * to 98.
 */
const OPENING = "M10 98V46Q10 12 39 12t29 34v52z";

/**
 * A door of the maze, 78 × 102. `code`: the record's own; "b" is a broken one. `tier`: the higher, the richer
 * its arch.
 */
export default states(
  { code: ["y", "s", "h", "t", "f", "n", "b"], tier: [1, 2, 3] },
  ({ code, tier }) => {
    const arch = piece(
      "M2 100V46Q2 4 39 4t37 42v54z",
      tier > 2 ? "gold" : tier > 1 ? "bone" : "iron",
      {
        inside: line(
          "M2 78h10M2 56h10M66 78h10M66 56h10M18 14l6 8M60 14l-6 8M39 2v12",
          INK,
          1.2,
          0.4,
        ),
      },
    );
    // Tier 1 has no crest, tier 2 one of ice, tier 3 one of cloth.
    const crest =
      tier > 1 ? piece("M39 1l7 7-7 8-7-8z", tier > 2 ? "cloth" : "ice", { line: 1.3 }) : "";
    // "b" is not in `KINDS`; the empty array leaves both names undefined, which leads to the
    // broken door below.
    const [material, sign] = KINDS[code] ?? [];
    if (!material || !sign)
      return `${arch}${flat(OPENING, "#120e1e")}${piece("M10 98V70l10 6 4-12 8 10v24z", "wood", { line: 1.4 })}${rod("M8 40l60 14M8 72l60-10", 6, "#8f5730", "#e9ba8a")}${crest}`;
    return [
      arch,
      piece(OPENING, material, { inside: planks(10, 12, 58, 90, 11.6) }),
      tier > 2 ? glow(39, 52, 34, "#fff0b0", 0.5) : "",
      hang(sign, "gold", 39, 68, 32),
      flat(round(60, 62, 2.4), "#ffe27a"),
      crest,
    ].join("");
  },
  [78, 102],
);
