import type { Amplifier } from "#models/locationStats/amplifier";

/** The tower's record, with the number of chess pieces that are caught of each side, 16 at most. */
export interface ZugzwangTowerLocationStats extends Amplifier {
  tech_progress?: number;
  mage_progress?: number;
}
