import { readFileSync } from "node:fs";
import { join } from "node:path";

const DRAWINGS = join(import.meta.dirname, "../../src/views/environment_stat/airship");

/** The two colours of cloth and the wood of the first ship, and what takes their place. */
const PLAIN = ["#c8463a", "#f2dfb4", "#a86b36"];
const COATS = [
  ["#3f6fa8", "#e8f1f6", "#7d8fa3"],
  ["#6f8f2f", "#f3e3c0", "#6a3f22"],
  ["#7a4fa0", "#f0c766", "#4c3a6a"],
  ["#d98a2b", "#5a2f1c", "#8a4426"],
  ["#2f8f8a", "#fbeebc", "#c9b58c"],
];

/** Parts of one set have one look. */
export function airshipPart(part: string, set: string): string {
  const number = [...set].reduce((sum, letter) => (8 * sum + letter.charCodeAt(0)) % 211, 0);
  const coat = COATS[number % COATS.length] ?? PLAIN;
  const drawing = readFileSync(join(DRAWINGS, `${part}.svg`), "utf8");
  return PLAIN.reduce(
    (text, colour, index) => text.replaceAll(colour, coat[index] ?? colour),
    drawing,
  );
}
