import { lookBy } from "#models/places/lookBy";
import { number, optional, type Read, record, text, yes } from "#utils/read";

const element = {
  /** The level of the element's bar, from 0 to 100. */
  percent: number,
  /**
   * The element's direction: "up", "down", or a word for one that can't change now, such as "down_locked".
   */
  direction: text,
  /** "low", "medium", "high", and "max" or "maxed" for the top. */
  level: text,
};
export type MoussuPicchuElement = Read<typeof element>;

export const readMoussuPicchu = record({
  elements: { wind: optional(element), rain: optional(element) },
  /** Whether the torch is lit. It burns torch fuel. */
  is_torch_active: yes,
});
export type MoussuPicchuLocationStats = Read<typeof readMoussuPicchu>;

const LEVELS: Record<string, "low" | "medium" | "high" | "max" | undefined> = {
  low: "low",
  medium: "medium",
  high: "high",
  max: "max",
  maxed: "max",
};

export const look = lookBy(readMoussuPicchu, ({ elements: { rain, wind }, is_torch_active }) => ({
  rain: LEVELS[rain?.level ?? ""] ?? "low",
  wind: LEVELS[wind?.level ?? ""] ?? "low",
  torch: is_torch_active,
}));
