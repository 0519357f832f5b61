import "./icons.ts";
import { drawMouse } from "#drawings/mouse";
import { picture } from "#drawings/thing";
import { at, mill, shadow, stand, wheel } from "#scenes/parts/valley";

/** The sails of the mill. */
export const sails = (): string => picture(wheel, "0 0 200 200");

/** What stands on the hills of the title: 780 wide, of which a phone shows the middle. */
export const title = (): string =>
  picture(
    [
      ...[
        [-150, 168, 40],
        [-112, 176, 52],
        [-60, 168, 36],
        [24, 176, 44],
        [64, 168, 34],
        [318, 160, 40],
        [350, 168, 52],
        [382, 178, 62],
        [470, 172, 40],
        [520, 180, 54],
        [556, 172, 38],
      ].map(([x = 0, foot = 0, size = 0]) =>
        at(0, 0, 1, stand("pine-tree", "leaf", x, foot, size), 0.75),
      ),
      shadow(112, 232, 60),
      at(36, 34, 0.76, mill),
      stand("pine-tree", "leaf", -96, 276, 104),
      stand("pine-tree", "leaf", -40, 290, 70),
      stand("pine-tree", "leaf", 14, 262, 92),
      stand("pine-tree", "leaf", 372, 258, 100),
      stand("pine-tree", "leaf", 448, 282, 80),
      stand("pine-tree", "leaf", 524, 270, 112),
      stand("camping-tent", "bone", 318, 292, 92),
      stand("wheat", "gold", 34, 376, 76),
      stand("wheat", "gold", 362, 384, 70),
      shadow(226, 392, 104),
      at(112, 164, 0.45, drawMouse("iron")),
      stand("cheese-wedge", "cheese", 126, 404, 124),
    ].join(""),
    "-195 0 780 420",
  );
