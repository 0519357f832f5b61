/*
 * Continues certain scenes above their upper edge, where heights are negative. `crowned` finds the
 * drawing by place and gives an empty string where there is none, so its result can be added
 * without a test.
 */
import {
  box,
  dice,
  fade,
  flat,
  line,
  lit,
  piece,
  planks,
  rod,
  roof,
  round,
  stones,
} from "#drawings/scene";
import type { MaterialName } from "#drawings/thing";
import { mix } from "./colours";
import { TOP } from "./frame";

/**
 * The cloth is 36 wide and 15 high whatever the pole's height, so a pole shorter than 15 would let
 * it hang below its foot.
 */
export const flag = (x: number, foot: number, height: number, material: MaterialName): string =>
  rod(`M${x} ${foot}v${-height}`, 2, "#8f5730", "#e9ba8a") +
  piece(`M${x + 1} ${foot - height}q12-5 20 0t16-1v15q-8 4-16 0t-20 1z`, material);

/** A roof of leaves without end. The lowest are the farthest, in the last light. */
function foliage(colour: string, dark: string): string {
  const roll = dice(5);
  // Every row fills the space from `TOP` down to 30 above its foot. The lowest must therefore come
  // first, or its fill would bury the higher rows.
  const rows = [2, -40, -88, -142, -204].map((foot, index) => {
    const leaves = Array.from({ length: 12 }, (_, at) =>
      round(at * 34 - 12, Math.round(foot - 18 - roll() * 34), Math.round(20 + roll() * 18)),
    ).join("");
    // Five rows give parts from 0 to 1. Another row needs another divisor, since `mix` does not
    // limit the part.
    const shade = mix(colour, dark, index / 4);
    const vines = [0, 1].map(() => {
      const x = Math.round(30 + roll() * 290);
      return `M${x} ${foot - 40}q${index % 2 ? 8 : -8} 30 0 ${Math.round(46 + roll() * 30)}`;
    });
    // Vines begin at 40 above the foot, behind the leaves drawn after them, and only their ends
    // hang out.
    return (
      line(vines.join(""), mix(shade, dark, 0.4), 3) +
      fade(leaves + box(0, TOP, 350, foot - 30 - TOP), [shade, shade, mix(shade, dark, 0.5)])
    );
  });
  return rows.join("");
}

/** What grows out of its scene goes on above it. */
const CROWNS: Record<string, (() => string) | undefined> = {
  rift_bristle_woods: () =>
    piece(
      "M52-2q-34-6-30-28q-22-26 12-42q6-32 50-29q30-26 72-11q36-25 74-3q48-6 56 23q42 11 28 40q16 29-24 40q-30 17-58 3q-26 15-52 2q-28 14-52-2q-36 18-76 6z",
      "petal",
      {
        inside: flat(
          [
            [70, -46],
            [120, -86],
            [150, -32],
            [206, -70],
            [250, -36],
            [284, -68],
          ]
            .map(([x = 0, y = 0]) => round(x, y, 6))
            .join(""),
          "#fbe4ff",
          0.8,
        ),
      },
    ),
  rift_valour: () =>
    piece("M163-4l2-46h62l2 46z", "bone", { inside: stones(164, -46, 64, 40, 5) }) +
    piece("M155-14h82v9h-82z", "gold") +
    lit(196, -24, 12) +
    roof(196, -116, 90, -48, "petal"),
  ss_huntington_ii: () =>
    rod("M186 4V-104", 7, "#8f5730", "#e9ba8a") +
    piece("M136-74h100q12 30-2 56-48 10-96 0-14-26-2-56z", "bone", {
      inside: line("M162-74q-6 28 0 60M210-74q6 28 0 60", "#84714f", 1.2, 0.5),
    }) +
    rod("M132-76h108M130-12h112", 4, "#8f5730", "#e9ba8a") +
    piece("M168 12l-6-18h48l-6 18z", "wood", { inside: planks(160, -6, 52, 20, 8) }) +
    flag(186, -100, 30, "cloth"),
  jungle_of_dread: () => foliage("#2a6a4c", "#081c18"),
};

export const crowned = (place: string): string => CROWNS[place]?.() ?? "";
