/*
 * Builds the environment records from the table of places and joins to each the mice of its
 * groups, its title and whether a store product is recommended there. Ids and display order come
 * from the position in the table, so a place inserted in the middle shifts the ids of those after
 * it.
 */
import type { EnvironmentRecord } from "#models/EnvironmentModel";
import type { listShops } from "../stock";
import { mice } from "./mice";
import { nameOf } from "./nameOf";
import { PLACES } from "./places";
import { PRODUCTS } from "./products";
import { titles } from "./titles";

/** The origin of the map's coordinates on its picture, and the size of one unit there. */
const MIDDLE = { x: 956, y: 840 };
/**
 * A place at 1001, 795 on the picture gets 100, 100 on the map: 45 / 0.45 both ways. Y is
 * subtracted the other way round, because pictures count downwards.
 */
const PIXELS = 0.45;

const sellsFor = (place: string): boolean =>
  Object.values(PRODUCTS).some(product => product.places?.includes(place));

/** A place without its shops, which follow from what they sell there. */
export type Environment = Omit<EnvironmentRecord, keyof ReturnType<typeof listShops>>;

export const environments: Environment[] = Object.entries(PLACES).map(([type, place], index) => {
  const { name = nameOf(type), at, mice: groups, recipes = [] } = place;
  return {
    environment_id: index + 1,
    type,
    name,
    thumbnail: `/images/environments/thumbnail/${type}.svg`,
    mobile_header: `/images/environments/${type}.svg`,
    mobile_header_large: `/images/environments/${type}.svg`,
    mouse_ids: mice
      .filter(mouse => groups.some(group => group === mouse.group))
      .map(mouse => mouse.mouse_id),
    status: "active",
    display_order: index + 1,
    title_id: titles.find(title => title.type === place.title)?.title_id ?? 0,
    map_x: Math.round((at[0] - MIDDLE.x) / PIXELS),
    map_y: Math.round((MIDDLE.y - at[1]) / PIXELS),
    description: place.about,
    hunting_tips: place.tips,
    suggested_recipes: recipes,
    has_donation_items: sellsFor(type),
  };
});
