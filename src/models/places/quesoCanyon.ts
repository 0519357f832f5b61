export type Spice = "plain" | "mild" | "medium" | "hot" | "flaming";

const HEAT: Record<string, Spice | undefined> = {
  mild_queso_cheese: "mild",
  medium_queso_cheese: "medium",
  hot_queso_cheese: "hot",
  flaming_queso_cheese: "flaming",
};

/** How spicy the canyon is with this cheese in the trap. */
export const getHeat = (bait = ""): Spice => HEAT[bait] ?? "plain";
