import { isStringCheese } from "#models/places/stringCheeses";

export const RIFTIAGO = "riftiago_cheese";
export const RESONATOR = "duvidaz_boss_cheese";

/** Who comes to this cheese through the rift of the town. */
export const getRiftGuests = (bait?: string) =>
  bait === RESONATOR
    ? "boss"
    : bait === RIFTIAGO
      ? "miniboss"
      : isStringCheese(bait)
        ? "rift"
        : "none";

/** Who comes to this cheese in the graveyard. Behind a barricade it can be somebody else. */
export const getGraveGuests = (bait: string | undefined, isWalled: boolean) =>
  bait === "moon_cheese" || bait === "crescent_cheese"
    ? "wolves"
    : isWalled && bait === "crimson_cheese"
      ? "vampire"
      : "zombie";

/** Whom this cheese lures out of the burrow's mist. */
export const getMistGuests = (bait?: string) =>
  bait === "terre_ricotta_cheese"
    ? "digby"
    : bait === "polluted_parmesan_cheese"
      ? "spill"
      : "mousoleum";
