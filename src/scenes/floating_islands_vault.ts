/*
 * Joins a palace into one string of picture parts, with a power code as its only input. The code
 * picks a pair from the table: the first value colours the four tower roofs and the curved roof of
 * the hall, the second is hung over the gate. All else stays the same for each power.
 */
import {
  cloud,
  flat,
  glow,
  hang,
  INK,
  line,
  lit,
  piece,
  roof,
  states,
  tower,
} from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";

/** Code of the power type → the colour of the roofs, and the sign over the gate. */
const POWERS: Record<string, [roofs: MaterialName, sign: string]> = {
  arcn: ["petal", "crystal-growth"],
  drcnc: ["ember", "dragon-head"],
  frgttn: ["leaf", "ancient-columns"],
  hdr: ["ice", "big-wave"],
  law: ["gold", "scales"],
  phscl: ["wood", "fist"],
  shdw: ["night", "evil-moon"],
  tctcl: ["cloth", "chess-knight"],
};

/** The palace above the islands, 160 × 120. `power`: the code of the power that its vault wants. */
export default states(
  { power: Object.keys(POWERS) },
  ({ power }) => {
    // A code that is not in the table gets gold roofs and scales, the same pair as `law`, instead
    // of a failed destructuring.
    const [roofs, sign] = POWERS[power] ?? ["gold", "scales"];
    // The order is the depth: outer towers, inner towers, hall, gate, then the last clouds over
    // their feet. The dark opening must follow the gold frame: it spans 70 to 90 inside 66 to 94,
    // which leaves 4 units of gold on each side.
    return [
      glow(80, 60, 58, "#fff0b0", 0.8),
      cloud(-4, 98, 74) + cloud(92, 98, 74),
      tower(34, 52, 16, 92, "bone") + roof(34, 26, 26, 48, roofs),
      tower(126, 52, 16, 92, "bone") + roof(126, 26, 26, 48, roofs),
      tower(54, 40, 16, 94, "bone") + roof(54, 12, 26, 36, roofs),
      tower(106, 40, 16, 94, "bone") + roof(106, 12, 26, 36, roofs),
      piece("M56 96V48h48v48z", "bone"),
      piece("M54 48q0-24 26-34q26 10 26 34z", roofs, {
        inside: line("M80 14q-12 12-12 34M80 14q12 12 12 34", INK, 1, 0.35),
      }),
      piece("M78 4h4v12h-4z", "gold"),
      piece("M66 96V74q0-13 14-13t14 13v22z", "gold"),
      flat("M70 96V75q0-10 10-10t10 10v21z", "#3a2a6a"),
      hang(sign, "gold", 80, 92, 17),
      lit(34, 72, 6) + lit(126, 72, 6) + lit(54, 62, 6) + lit(106, 62, 6),
      cloud(2, 112, 66) + cloud(94, 112, 66) + cloud(34, 118, 94),
    ].join("");
  },
  [160, 120],
);
