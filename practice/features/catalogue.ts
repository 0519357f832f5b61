/*
 * Serves the world's catalogue lists as they are, except that environments get their shops merged
 * in, and items and donation rewards are picked by a word of the path.
 */
import { feature } from "../feature";
import { refuse } from "../protocol";
import { listShops } from "../stock";

/** The lists that every client loads. */
export const catalogue = feature({
  paths: {
    "get/environment/all": ({ world }) =>
      world.catalogue.environments.map(place => ({ ...place, ...listShops(world, place.type) })),
    "get/item/:classification/all"({ params, world }) {
      // A Map finds just the list's own keys, so a word like `constructor` is refused instead of
      // reaching an inherited property.
      const lists = new Map(Object.entries(world.catalogue.items));
      return lists.get(params.classification ?? "") ?? refuse("There are no such items.");
    },
    "get/mouse/all": ({ world }) => world.catalogue.mice,
    "get/mousegroup/all": ({ world }) => world.catalogue.mouseGroups,
    "get/powertype/all": ({ world }) => world.catalogue.powerTypes,
    "get/title/all": ({ world }) => world.catalogue.titles,
    "get/donationrewards/:store": ({ params, world }) =>
      world.catalogue.donationRewards.filter(product => product.store === params.store),
    "get/recipe/all": ({ world }) => world.catalogue.recipes,
  },
});
