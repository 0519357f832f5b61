import { getPlayer } from "#core/player/getPlayer";
import { globals } from "#globals";

/** The frame round the screens of the crafting room. */
export const CRAFTING_FRAME = {
  back: true,
  navButton: "crafting",
  showHeader: false,
  scrollerClassNames: ["wood"],
};

/** The player's items as rows of a list, without those that the catalogue doesn't know. */
export const ownedItems = () =>
  getPlayer()
    .getInventory()
    .models.flatMap(({ attributes: { item_id = 0, quantity = 0 } }) => {
      const item = globals.objectFactory.getItem(item_id);
      if (!item || quantity < 1) return [];
      return {
        item,
        key: item.get("name"),
        ident: item_id,
        thumbnail: item.get("thumbnail"),
        quantity,
      };
    });
