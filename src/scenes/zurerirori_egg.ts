/*
 * Draws an egg from the two halves of its look: the first chooses the colour of the shell, the
 * second the pattern laid over it. Here `flat` takes the colour before the path, the other way
 * round than in the scenes.
 */
import { flat, inked, line, lit, part, round } from "#drawings/kit";
import { states } from "#drawings/scene";
import { EGG_LOOKS } from "#vars/eggLooks";

/**
 * Written without "#", as they go through `lit`; the colours given straight to `flat` and `part`
 * have it.
 */
const COLOURS: Record<string, string> = {
  orange: "f0903a",
  yellow: "f4cf3e",
  green: "7cb83a",
  blue: "4f9fd4",
  pink: "ee82a8",
  red: "dc4a38",
  magical: "8b5cb0",
};

const SHELL = "M50 8c22 0 36 32 36 52 0 21-15 34-36 34S14 81 14 60C14 40 28 8 50 8z";
const CREAM = "#fff6e2";

/** Patterns within the shell. */
const PATTERNS: Record<string, string> = {
  spotted: flat(
    CREAM,
    [
      [50, 26, 6],
      [32, 44, 7],
      [66, 46, 8],
      [46, 62, 7],
      [28, 70, 5],
      [72, 72, 6],
      [52, 82, 6],
    ]
      .map(([x = 0, y = 0, size = 0]) => round(x, y, size))
      .join(""),
  ),
  striped:
    line("M29 33l7 7 7-7 7 7 7-7 7 7 7-7", CREAM, 6) +
    line("M18 52q32 12 64 0", CREAM, 7) +
    line("M20 72l10-7 10 7 10-7 10 7 10-7 10 7", CREAM, 6),
  egg:
    part("#ffd75e", "M50 32l6 13 14 2-10 10 2 14-12-7-12 7 2-14-10-10 14-2z") +
    flat("#ffe9a0", round(30, 74, 3) + round(70, 76, 3) + round(50, 84, 3) + round(50, 20, 3)),
};

/** The eggs of Zurerirori, by what the server calls their looks. */
export default states(
  { look: EGG_LOOKS },
  ({ look }) => {
    // "blue_striped" would give the blue shell with stripes. A pattern that isn't in the table
    // leaves the shell plain.
    const [colour = "", pattern = ""] = look.split("_");
    return inked(part(lit(COLOURS[colour] ?? ""), SHELL) + (PATTERNS[pattern] ?? ""), 4);
  },
  () => [100, 100],
);
