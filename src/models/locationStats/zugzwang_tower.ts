import type { Amplifier } from "#models/locationStats/amplifier";

/** Of each side so many chess pieces are caught, 16 at most. */
export interface ZugzwangTowerLocationStats extends Amplifier {
  tech_progress?: number;
  mage_progress?: number;
}
