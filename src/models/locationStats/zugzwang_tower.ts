import { amplifier } from "#models/locationStats/amplifier";
import { number, type Read, record } from "#utils/read";

/** The tower's record, with the number of chess pieces that are caught of each side, 16 at most. */
export const readZugzwangTower = record({
  ...amplifier,
  tech_progress: number,
  mage_progress: number,
});
export type ZugzwangTowerLocationStats = Read<typeof readZugzwangTower>;
