/*
 * Builds small drawings as strings of markup from a place and a few measures, with nothing kept
 * between calls. In the hut and the totem pole the lengths are shares of one measure, so a single
 * number scales them almost wholly. Many relative paths use a minus sign as both separator and
 * sign, so those measures must be positive.
 */
import { cast, flat, INK, line, piece } from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";

/** A round hut under a roof of straw. */
export const hut = (x: number, foot: number, size: number, roof: MaterialName): string => {
  const eaves = size * 0.54;
  // A whole number of tufts lets the straw edge end exactly at the other eave. A size of 60 gives
  // eaves of 32.4, 5 tufts and a straw of 6.48; each tuft goes left by two straws, so 5 × 12.96 =
  // 64.8, the full width of the roof. One tuft needs a size of about 11.2.
  const tufts = Math.floor(eaves / 6);
  const straw = eaves / tufts;
  return (
    cast(x, foot, size * 0.8, size * 0.5) +
    piece(`M${x - size * 0.36} ${foot}v${-size * 0.42}h${size * 0.72}v${size * 0.42}z`, "bone", {
      inside: line(`M${x - size * 0.36} ${foot - size * 0.2}h${size}`, INK, 1, 0.3),
    }) +
    flat(
      `M${x - size * 0.12} ${foot}v${-size * 0.28}q${size * 0.12}-${size * 0.1} ${size * 0.24} 0v${size * 0.28}z`,
      "#2a1a14",
    ) +
    piece(
      `M${x} ${foot - size}q${size * 0.2} ${size * 0.4} ${eaves} ${size * 0.6}${`l-${straw} 5-${straw}-5`.repeat(tufts)}q${eaves - size * 0.2}-${size * 0.2} ${eaves}-${size * 0.6}z`,
      roof,
      {
        inside: line(
          `M${x} ${foot - size}l-${size * 0.3} ${size * 0.56}M${x} ${foot - size}l${size * 0.3} ${size * 0.56}M${x} ${foot - size}v${size * 0.6}`,
          INK,
          1,
          0.3,
        ),
      },
    )
  );
};

/** A pole of carved faces in the colours of a tribe. */
export const totem = (
  x: number,
  foot: number,
  height: number,
  colours: readonly MaterialName[],
): string => {
  const part = height / colours.length;
  return (
    colours
      .map((colour, index) => {
        // The top edge of a block, counted up from the foot, so the first colour is the lowest.
        // With a height of 90 and three colours the tops lie 30, 60 and 90 above the foot, and the
        // gold crown starts at the last.
        const y = foot - (index + 1) * part;
        return (
          piece(`M${x - part * 0.44} ${y}h${part * 0.88}v${part}h${-part * 0.88}z`, colour) +
          flat(
            `M${x - part * 0.28} ${y + part * 0.28}h${part * 0.2}v${part * 0.16}h${-part * 0.2}zM${x + part * 0.08} ${y + part * 0.28}h${part * 0.2}v${part * 0.16}h${-part * 0.2}z`,
            INK,
          ) +
          line(
            `M${x - part * 0.24} ${y + part * 0.7}l${part * 0.12} 3 ${part * 0.12}-3 ${part * 0.12} 3 ${part * 0.12}-3`,
            INK,
            1.6,
          )
        );
      })
      .join("") +
    piece(
      `M${x - part * 0.7} ${foot - height}l${part * 0.26}-${part * 0.4} ${part * 0.44} ${part * 0.2} ${part * 0.44}-${part * 0.2} ${part * 0.26} ${part * 0.4}z`,
      "gold",
    )
  );
};

/** A rope with little flags. */
export const bunting = (
  from: number,
  to: number,
  y: number,
  colours: readonly string[],
): string => {
  const count = Math.round((to - from) / 20);
  return (
    line(`M${from} ${y}Q${(from + to) / 2} ${y + 18} ${to} ${y}`, INK, 1.2) +
    Array.from({ length: count }, (_, index) => {
      // The middle of the flag's share of the rope. The rope's control point hangs 18 below its
      // ends, so at this share it sags by 36 × part × (1 − part): 3.24 for the first of five
      // flags, 9 for the middle one.
      const part = (index + 0.5) / count;
      return flat(
        `M${(from + part * (to - from) - 6).toFixed(1)} ${(y + 36 * part * (1 - part)).toFixed(1)}h12l-6 12z`,
        colours[index % colours.length] ?? "",
      );
    }).join("")
  );
};
