import type { EnvironmentRecord } from "#models/EnvironmentModel";
import { mice } from "./mice";
import { nameOf } from "./nameOf";
import { PLACES, type Shop } from "./places";
import { PRODUCTS } from "./products";
import { titles } from "./titles";

/** The origin of the map's coordinates on its picture, and the size of one unit there. */
const MIDDLE = { x: 956, y: 840 };
const PIXELS = 0.45;

const sellsFor = (place: string): boolean =>
  Object.values(PRODUCTS).some(product => product.places?.includes(place));

export const environments: EnvironmentRecord[] = Object.entries(PLACES).map(
  ([type, place], index) => {
    const { name = nameOf(type), at, shops, mice: groups, recipes = [] } = place;
    const has = (shop: Shop): boolean => shops.includes(shop);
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
      has_cheese_shop: has("cheese"),
      has_trapsmith: has("trapsmith"),
      has_trinket_shop: has("charms"),
      has_general_store: has("general"),
      has_cartographer: has("maps"),
      has_donation_items: sellsFor(type),
    };
  },
);
