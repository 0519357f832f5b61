import type { QuesoGeyserLocationStats } from "#models/locationStats/queso_geyser";

/** Corks and eruptions from the smallest to the largest. */
export const CORKS = ["cork_basic", "cork_improved", "cork_heavy", "cork_sticky"];
const ERUPTIONS = [
  "eruption_tiny",
  "eruption_small",
  "eruption_medium",
  "eruption_large",
  "eruption_epic",
];

type Geyser = Pick<QuesoGeyserLocationStats, "state_data" | "nest_loot_class"> & { state?: string };

/** The size of the cork, of the eruption, or of the nest's loot. */
export function getGeyserSize({ state, state_data, nest_loot_class }: Geyser): number {
  if (state === "corked") return CORKS.indexOf(state_data) + 1;
  if (state === "eruption") return ERUPTIONS.indexOf(state_data) + 1;
  if (state === "claim") return Number(nest_loot_class.replace("loot_", "")) || 0;
  return 1;
}
