import { flat, glow, INK, line, piece, stand, states } from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";
import { waterfall } from "#scenes/parts/waterfall";

/** Code of the power type → the ground, and the thing on it. */
const KINDS: Record<string, [ground: MaterialName, thing: MaterialName, subject: string]> = {
  phscl: ["leaf", "wood", "viking-longhouse"],
  arcn: ["petal", "petal", "crystal-shrine"],
  drcnc: ["ember", "ember", "volcano"],
  frgttn: ["leaf", "bone", "castle-ruins"],
  hdr: ["leaf", "ice", "water-fountain"],
  law: ["leaf", "gold", "greek-temple"],
  shdw: ["night", "night", "evil-tower"],
  tctcl: ["leaf", "cloth", "pagoda"],
};

/**
 * An island by itself, 160 × 120; its mods lie over it. `power`: the code of its power type.
 * `isHigh`: one of high altitude, with snow and gold on its edge.
 */
export default states(
  {
    power: Object.keys(KINDS),
    isHigh: [false, true],
  },
  ({ power, isHigh }) => {
    const [ground, material, subject] = KINDS[power] ?? ["leaf", "wood", "oak"];
    return [
      isHigh ? glow(80, 60, 58, "#fff0b0", 0.65) : "",
      piece(
        "M18 74q30 2 62 2t62-2q-4 14-22 20l-12 16-14 2-10 5-16-9-18-4-10-12Q22 88 18 74z",
        "fur",
        { inside: line("M46 84l10 14M74 88l4 22M104 86l-6 18", INK, 1.1, 0.3) },
      ),
      piece("M10 72q30-12 70-12t70 12q-6 8-18 7t-20 5-24-2-24 5-22-5-18 3-14-13z", ground),
      isHigh ? piece("M14 70q30-10 66-10t66 10q-30-4-66-4t-66 4z", "gold", { line: 1.2 }) : "",
      power === "hdr" ? waterfall(112, 76, 12, 38) : "",
      stand(subject, material, 80, 74, 50),
      isHigh
        ? flat("M30 30l2-6 2 6 6 2-6 2-2 6-2-6-6-2zM128 22l2-5 2 5 5 2-5 2-2 5-2-5-5-2z", "#ffffff")
        : "",
    ].join("");
  },
  [160, 120],
);
