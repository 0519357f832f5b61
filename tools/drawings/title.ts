import "./icons.ts";
import { drawMouse, fit, type Thing } from "#drawings/mouse";
import { INK, type MaterialName, picture } from "#drawings/thing";
import { mill, wheel } from "#scenes/parts/mill";

export const at = (x: number, y: number, scale: number, content: string, opacity = 1): string =>
  `<g transform="translate(${x} ${y}) scale(${scale})" opacity="${opacity}">${content}</g>`;

export const shadow = (x: number, y: number, width: number): string =>
  `<ellipse cx="${x}" cy="${y}" rx="${width}" ry="${width / 9}" fill="${INK}" opacity=".25"/>`;

/** A thing with its foot at a place of the picture. */
export const stand = (
  drawing: string,
  material: MaterialName,
  x: number,
  foot: number,
  size: number,
) => {
  const thing: Thing = { drawing, material };
  const box = { left: x - size / 2, top: foot - size, right: x + size / 2, bottom: foot };
  return shadow(x, foot, size * 0.42) + fit(thing, box, 20);
};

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
