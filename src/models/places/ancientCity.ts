import type { AncientCityLocationStats } from "#models/locationStats/ancient_city";

const DISTRICTS: Record<string, "fealty" | "tech" | "scholar" | "farming" | "treasure"> = {
  y: "fealty",
  h: "tech",
  s: "scholar",
  f: "farming",
  t: "treasure",
};
/** The minotaur's district. */
export const LAIR = "n";

type City = Pick<AncientCityLocationStats, "district_type" | "boss_status">;

/** The district as its picture knows it. In the minotaur's own, his mood counts. */
export const getDistrict = ({ district_type, boss_status }: City) =>
  district_type === LAIR
    ? boss_status === "napping"
      ? "napping"
      : "awake"
    : DISTRICTS[district_type];
