/*
 * Sorts the player's bait into four kinds of guests for the look. The two special cheeses are
 * compared first, so they keep their own guests even if `isStringCheese` accepts them.
 */
import { baitOf } from "#models/places/lookBy";
import { isStringCheese } from "#models/places/stringCheeses";
import type { UserModel } from "#models/UserModel";

export const RIFTIAGO = "riftiago_cheese";
export const RESONATOR = "duvidaz_boss_cheese";

/** Who comes to a cheese through the rift of the town. */
const getGuests = (bait: string): "none" | "rift" | "miniboss" | "boss" =>
  bait === RESONATOR
    ? "boss"
    : bait === RIFTIAGO
      ? "miniboss"
      : isStringCheese(bait)
        ? "rift"
        : "none";

/**
 * The first argument is ignored: the look follows from the bait alone.
 */
export const look = (_: unknown, user: UserModel) => ({ bait: getGuests(baitOf(user)) });
