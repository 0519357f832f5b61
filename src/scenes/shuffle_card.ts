/*
 * Draws a square card back of 120 by 120: a cream frame with one of two emblems inside, picked by
 * `kind`. Emblems and frame are built once as strings when the module loads. `flat` from this kit
 * takes the colour first and the path second.
 */
import { flat, INK, inked, line, lit, part, round, twice } from "#drawings/kit";
import { states } from "#drawings/scene";

const CREAM = "#ffe9b8";

/** The face of a lantern, cut out and lit from within. */
const pumpkin =
  part(lit("7a8a3a"), "M52 20q2-12 12-14l4 8q-8 2-8 10z") +
  part(lit("f07a24"), "M26 34q-16 6-16 28t22 30h36q22-8 22-30T74 34q-10-8-24-6-14-2-24 6z") +
  line("M36 30q-12 30-2 60M64 30q12 30 2 60M50 28v62", "#b34a14", 3) +
  flat("#ffe27a", "M28 52l16 6-14 8zM72 52L56 58l14 8zM46 66l4-8 4 8z") +
  flat("#ffe27a", "M24 72q26 16 52 0-4 14-14 16l-4-6-8 6-8-6-4 6q-10-2-14-16z");

const ghost =
  part(
    lit("e9e2fb"),
    "M50 10c24 0 32 18 32 40v42l-11-9-10 9-11-9-11 9-10-9-11 9V50c0-22 8-40 32-40z",
  ) +
  twice(part(lit("e9e2fb"), "M18 54q-14-2-14 10 6 8 16 4z")) +
  flat(INK, `${round(39, 44, 5, 8)}${round(61, 44, 5, 8)}${round(50, 64, 6, 8)}`) +
  flat("#f4a0b8", `${round(30, 56, 5, 3)}${round(70, 56, 5, 3)}`) +
  part("#efc75e", "M50-4l4 10 10 2-7 7 2 10-9-5-9 5 2-10-7-7 10-2z");

/**
 * A quarter of the frame, turned about the centre 60, 60. It runs from 10, 60 to 60, 10, where the
 * next quarter begins, so four turns close the ring.
 */
const corners = [0, 90, 180, 270]
  .map(
    turn =>
      `<g transform="rotate(${turn} 60 60)">${line("M10 60V18q0-8 8-8h42", CREAM, 2.5)}${flat(CREAM, round(21, 21, 4))}</g>`,
  )
  .join("");

/** The backs of the cards of Zodure Zuzavuv. */
export default states(
  { kind: ["normal", "upgraded"] },
  ({ kind }) =>
    corners +
    `<g transform="translate(21 21)scale(.78)">${inked(kind === "upgraded" ? ghost : pumpkin, 4)}</g>`,
  () => [120, 120],
);
