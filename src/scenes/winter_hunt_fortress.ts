import {
  battlement,
  cast,
  fade,
  flat,
  ground,
  line,
  lit,
  mirror,
  mouse,
  peep,
  piece,
  roof,
  round,
  scene,
  stand,
  states,
  steam,
  thing,
  tower,
} from "#drawings/scene";
import { golem, snowfall, snowyPine, winter } from "#scenes/parts/winter";

const DOME = "M22 176Q10 26 138 22T250 176";

/** What still stands when its top has fallen in. */
const WALLS =
  "M22 176Q15 86 58 49l8 24-16 18 12 20-18 20 8 22-8 23zM250 176Q260 73 210 39l-2 25 20 22-10 24 18 22-12 20 6 24z";

/** The dome of ice over the castle, and its cracks. */
const SHIELDS = {
  perfect:
    fade(`${DOME}z`, ["#ffffff66", "#bfeaff44", "#8fd0ff55"]) +
    line(DOME, "#ffffff", 3, 0.95) +
    line("M52 120q4-50 46-74", "#ffffff", 4, 0.6),
  damaged:
    fade(`${DOME}z`, ["#ffffff55", "#bfeaff33", "#8fd0ff44"]) +
    line(DOME, "#ffffff", 3, 0.95) +
    line("M196 44l-10 22 14 10-12 24M60 76l18 8-4 18", "#ffffff", 2.2),
  nearly_broken:
    fade(WALLS, ["#ffffff88", "#bfeaff66", "#8fd0ff66"]) +
    line(WALLS, "#ffffff", 2.4, 0.95) +
    flat("M96 30l18 6-10 14zM154 22l22 8-16 12zM186 62l12 12-16 4zM84 62l14-4-4 14z", "#eaf8ff"),
  broken: flat(
    "M34 168l12-14 6 16zM232 172l10-18 8 20zM70 182l12-10 4 14zM196 184l10-12 8 14z",
    "#eaf8ff",
  ),
};

/**
 * Behind its dome of ice the castle holds out against a giant of snow.
 * `shield`: the record's `state` of it.
 */
export default states({ shield: ["perfect", "damaged", "nearly_broken", "broken"] }, ({ shield }) =>
  scene(
    winter(9),
    snowyPine(18, 152, 50),
    cast(136, 174, 140, 40),
    tower(136, 68, 36, 170, "ice"),
    roof(136, 30, 52, 66, "night"),
    lit(136, 100, 10),
    battlement(136, 116, 140, 174, "ice"),
    tower(66, 98, 30, 174, "ice"),
    roof(66, 62, 44, 96, "night"),
    lit(66, 126),
    tower(206, 98, 30, 174, "ice"),
    roof(206, 62, 44, 96, "night"),
    lit(206, 126),
    piece("M118 174v-26q18-20 36 0v26z", "night"),
    shield === "broken" ? piece("M160 116l8 14-8 12 10 12-4 20h30v-50l-14-8z", "night") : "",
    peep(100, 110, 24, "fur"),
    SHIELDS[shield],
    // The giant and his blows make room for the king, who comes out of the broken castle.
    shield === "broken" ? "" : golem(288, 200, 140),
    shield === "perfect" || shield === "broken"
      ? ""
      : line("M222 84l-14-4M224 98l-16 4M228 70l-10-10", "#fff0a0", 2.6),
    ground(
      [
        [-10, 186],
        [130, 180],
        [230, 198],
        [360, 196],
      ],
      ["#ffffff", "#b4cbee"],
      "#ffffff",
    ),
    mouse("fur", 44, 212, 56, { hat: thing("winter-hat", "cloth") }, "fierce"),
    mirror(stand("cannon", "iron", 106, 212, 54), 106),
    piece(round(70, 208, 6), "snow", { line: 1.4 }),
    piece(round(80, 210, 6), "snow", { line: 1.4 }),
    piece(round(75, 200, 6), "snow", { line: 1.4 }),
    steam([
      [140, 182, 5],
      [149, 177, 7],
      [160, 174, 6],
    ]),
    snowfall,
  ),
);
