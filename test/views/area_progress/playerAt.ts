/*
 * Builds the user for a test from the data half of a case. Types are turned into ids through the
 * app's object factory, so the catalogue has to be given before a player is made.
 */
import { globals } from "#globals";
import { UserModel } from "#models/UserModel";
import { environments } from "../../../practice/catalogue/environments";
import { items } from "../../../practice/catalogue/items";
import { mice } from "../../../practice/catalogue/mice";
import { powerTypes } from "../../../practice/catalogue/powerTypes";
import { recipes } from "../../../practice/catalogue/recipes";
import { titles } from "../../../practice/catalogue/titles";
import { giveCatalogue } from "../../catalogue";
import type { Case } from "./cases";

/** Gives the app the practice server's catalogue. */
export const givePracticeCatalogue = (): void =>
  giveCatalogue({ environments, mice, power_types: powerTypes, recipes, titles, ...items });

/** A player who is at this place. */
export function playerAt(place: string, { stats, items, bait, charm, user }: Partial<Case>) {
  const { objectFactory } = globals;
  // A type that the lookup does not find becomes the id 0 without an error, so a misspelt item in
  // a case shows up only as a wrong text.
  const idOf = (type = "") => objectFactory.getItem(type)?.get("item_id") ?? 0;
  return new UserModel({
    environment_id: objectFactory.getEnvironment(place)?.get("environment_id"),
    location_stats: stats as Record<string, unknown> | undefined,
    trap: { bait_id: idOf(bait), trinket_id: idOf(charm) },
    inventory: Object.entries(items ?? {}).map(([type, quantity]) => ({
      item_id: idOf(type),
      quantity,
    })),
    ...user,
  });
}
