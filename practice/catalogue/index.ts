/*
 * Gathers the tables into one object whose type is derived from it, so a table added there joins
 * the type and is handed to enlarge, too.
 */
import { donationRewards } from "./donationRewards";
import { environments } from "./environments";
import { items } from "./items";
import { enlarge } from "./large";
import { mice, mouseGroups } from "./mice";
import { powerTypes } from "./powerTypes";
import { recipes } from "./recipes";
import { titles } from "./titles";

export { findEnvironment, findItem, findMouse } from "./find";

export type Catalogue = typeof catalogue;

export const catalogue = {
  environments,
  mice,
  mouseGroups,
  powerTypes,
  titles,
  donationRewards,
  recipes,
  /** The items by their classifications. */
  items,
};

/**
 * Runs enlarge again on each call, so keep the result if you need it twice.
 */
export const largeCatalogue = (): Catalogue => enlarge(catalogue);
