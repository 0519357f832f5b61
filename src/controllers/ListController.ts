import { openPicker } from "#controllers/openPicker";
import { Session } from "#core/Session";
import { globals } from "#globals";
import { itemHref } from "#utils/link";

export const ListController = {
  /** Shows the list "skins" of a weapon, by its id or type. Any other list is empty. */
  showList(category: string, identifier: string): Promise<void> {
    const isSkins = category === "skins";
    return openPicker({
      title: isSkins ? "Trap Skins Collection" : "List",
      message: "loading...",
      hasMarkup: true,
      rows: () => (isSkins ? listSkins(identifier) : []),
    });
  },
};

/** Skins for a weapon. Those that the premium store sells lead there. */
function listSkins(weapon: string) {
  const { objectFactory } = globals;
  const skins = objectFactory.getItem(weapon, "weapon")?.getSkins() ?? [];
  return skins.flatMap(type => {
    const skin = objectFactory.getItem(type, "skin");
    if (!skin) return [];
    const { item_id, name, thumbnail } = skin.attributes;
    const owned = Session.getUser()?.getInventory().getNumOfItem(item_id) ?? 0;
    const product = objectFactory.getDonationRewardByItemID(item_id);
    return {
      key: `${name} (${owned})`,
      thumbnail,
      href: product
        ? `#/shops/premium/${product.get("donation_reward_type_id")}`
        : itemHref(item_id),
    };
  });
}
