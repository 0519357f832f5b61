/** All in metres from the docks. */
export interface SunkenCityLocationStats {
  is_diving?: boolean;
  distance_traveled?: number;
  /** The longest dive so far. */
  record?: number;
  /** The one that the player is in, then those ahead. `type` names its pictures. */
  zones?: { name: string; type: string; start: number; length: number }[];
}
