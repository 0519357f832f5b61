import type { UserModel } from "#models/UserModel";
import { record, yes } from "#utils/read";

/** The names of the tonic in a place's record and in its server action. */
interface TonicPlace {
  state: "is_wild_tonic_active" | "is_wild_tonic_enabled";
  action: string;
}

const CANYON: TonicPlace = { state: "is_wild_tonic_active", action: "toggle_tonic" };
const GEYSER: TonicPlace = { state: "is_wild_tonic_enabled", action: "toggle_wild_tonic" };

/** Zever Ozivez, by the types of its locations. */
export const TONIC_PLACES: Record<string, TonicPlace | undefined> = {
  queso_river: CANYON,
  queso_plains: CANYON,
  queso_quarry: CANYON,
  queso_geyser: GEYSER,
};

export const readTonic = record({ is_wild_tonic_active: yes, is_wild_tonic_enabled: yes });

export const isInZeverOzivez = (user: UserModel): boolean =>
  TONIC_PLACES[user.getPlaceType()] !== undefined;
