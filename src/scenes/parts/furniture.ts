import {
  flat,
  glow,
  hang,
  INK,
  line,
  move,
  paw,
  piece,
  planks,
  rod,
  round,
  shadow,
  silhouette,
  somebody,
} from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";

/** Things that stand in several places. */

const arch = (x: number, foot: number, width: number, height: number): string => {
  const half = width / 2;
  return `M${x - half} ${foot}v${-(height - half)}a${half} ${half} 0 0 1 ${width} 0v${height - half}z`;
};

/** A door in its stone arch. A sign tells where it leads; without a material it is a dark opening. */
export const door = (
  x: number,
  foot: number,
  width: number,
  height: number,
  material?: MaterialName,
  sign?: string,
): string => {
  const left = x - width / 2;
  return [
    piece(arch(x, foot, width + 12, height + 7), "bone", {
      inside: line(
        `M${left - 6} ${foot - 18}h6M${left - 6} ${foot - 36}h6M${left + width} ${foot - 18}h6M${left + width} ${foot - 36}h6M${x} ${foot - height - 8}v8`,
        INK,
        1,
        0.35,
      ),
    }),
    material
      ? piece(arch(x, foot, width, height), material, {
          inside: planks(left, foot - height, width, height, width / 5),
        }) + flat(round(x + width * 0.34, foot - height * 0.4, 1.8), "#ffe27a")
      : flat(arch(x, foot, width, height), "#120e1e"),
    sign ? hang(sign, "gold", x, foot - height * 0.42, width * 0.56) : "",
  ].join("");
};

/** A cloth that hangs from a beam, with a sign on it. */
export const banner = (
  x: number,
  top: number,
  width: number,
  height: number,
  material: MaterialName,
  sign?: string,
): string => {
  const half = width / 2;
  return (
    piece(
      `M${x - half} ${top}h${width}v${height}l${-half} ${-half * 0.5}l${-half} ${half * 0.5}z`,
      material,
    ) +
    (sign ? silhouette(sign, "#fff3d0", x, top + height * 0.68, width * 0.72) : "") +
    rod(`M${x - half - 3} ${top}h${width + 6}`, 2, "#8f5730", "#e9ba8a")
  );
};

export const tent = (
  x: number,
  foot: number,
  width: number,
  height: number,
  material: MaterialName,
): string => {
  const half = width / 2;
  return (
    shadow(x, foot, width * 1.1) +
    piece(
      `M${x} ${foot - height}q${half * 0.3} ${height * 0.5} ${half} ${height}h${-width}q${half * 0.7} ${-height * 0.5} ${half} ${-height}z`,
      material,
      {
        inside: flat(
          `M${x} ${foot - height}l${half * 0.42} ${height}h${half * 0.4}q${-half * 0.5} ${-height * 0.5} ${-half * 0.82} ${-height}zM${x} ${foot - height}l${-half * 0.42} ${height}h${-half * 0.3}z`,
          "#ffffff",
          0.28,
        ),
      },
    ) +
    flat(`M${x} ${foot - height * 0.6}l${half * 0.26} ${height * 0.6}h${-half * 0.52}z`, "#2a1512")
  );
};

/** A torch on a wall or a pole. Draw it after `light`. */
export const torch = (x: number, foot: number, size = 20): string =>
  glow(x, foot - size, size * 1.5, "#ffb14a", 0.6) +
  rod(`M${x} ${foot}v${-size * 0.6}`, size * 0.13, "#8f5730", "#e9ba8a") +
  move(
    flat("M0 0q-7-6-4-13q2 3 4 2q-3-8 3-13q-1 6 4 10t1 10q-3 5-8 4z", "#ff9a2e") +
      flat("M0-1q-3-4 0-8q1 3 3 3t0 5z", "#fff0a0"),
    x,
    foot - size * 0.56,
    size / 24,
  );

/** The torch that a walking mouse holds. Draw it after `light`; the rest is as for the mouse. */
export function torchInPaw(fur: MaterialName, x: number, foot: number, size: number): string {
  const [pawX, pawY] = [x + size * 0.2, foot - size * 0.25];
  return somebody(
    move(torch(0, 0, size * 0.44), pawX - size * 0.09, pawY + size * 0.11, 1, 38),
    paw(fur, pawX, pawY, size),
  );
}
