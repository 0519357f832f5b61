/** The record of the city. Distances are in metres from the docks. */
export interface SunkenCityLocationStats {
  is_diving?: boolean;
  distance_traveled?: number;
  /** The longest dive so far. */
  record?: number;
  /** The player's zone, then those ahead. `type` names the pictures. */
  zones?: { name: string; type: string; start: number; length: number }[];
}
