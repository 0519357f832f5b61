import { openPicker } from "#controllers/openPicker";
import { openScreen } from "#controllers/openScreen";
import { showSearchableFriendsList } from "#controllers/showSearchableFriendsList";
import { getPlayer } from "#core/player/getPlayer";
import { Hunters } from "#core/player/Hunters";
import { redirectTo } from "#core/screen/goTo";
import { globals } from "#globals";
import { GOLD, ownedItem } from "#models/ownedItem";
import { supplyHref } from "#utils/HunterLinks";
import { plainText } from "#utils/markup";

const WINTER_HUNT = "winterhunt";

/** An address says "null" where nothing is chosen yet. */
const read = (part: string | undefined): string | undefined =>
  part === "null" || part === "" ? undefined : part;

export const SupplyController = {
  /**
   * Shows the page for sending supplies. All its choices come from the address, whose last two parts lead
   * back.
   */
  async showSupply(
    itemId?: string,
    recipientId?: string,
    recipientName?: string,
    from?: string,
    backUrl?: string,
    backUrlParam?: string,
  ): Promise<void> {
    const [item_id, snuid, name, caller] = [itemId, recipientId, recipientName, from].map(read);
    const back = [read(backUrl) ?? "#", read(backUrlParam) ?? "friendscategory"] as const;
    const isPresent = caller === WINTER_HUNT;
    const title = isPresent ? "Winter Tree Presents" : "Supplies";
    const choose = (chosen: Parameters<typeof supplyHref>[0]) =>
      redirectTo(supplyHref({ item_id, snuid, name, caller, back, ...chosen }));
    return openScreen({
      title,
      back: true,
      backHref: `#/${back.join("/").replace(/^[#/]+/, "")}`,
      view: async () => {
        const { SupplySendView } = await import("#views/social/SupplySendView");
        const view = new SupplySendView({ model: getPlayer(), item_id, snuid, name, isPresent });
        return view
          .on("selectFriendClicked", () =>
            showSearchableFriendsList({
              title,
              message: "Fetching friends list...",
              friends: Hunters.getFriends(),
              loaded: Hunters.keepFriends,
              callback: friend => choose({ snuid: friend.snuid, name: friend.name }),
            }),
          )
          .on("selectItemClicked", () =>
            openPicker({
              title: "Supplies",
              address: "search/items",
              message: "Fetching item list...",
              rows: listGivable,
              callback: id => choose({ item_id: id }),
            }),
          );
      },
    });
  },
};

/** Things that the player has and may give away. */
function listGivable() {
  const user = getPlayer();
  const gold = ownedItem(user, GOLD);
  const items = user
    .getInventory()
    .models.map(entry => globals.objectFactory.getItem(entry.get("item_id")))
    .flatMap(item => (item?.isGivable() ? [ownedItem(user, item.get("type"))] : []));
  return [...items, gold]
    .filter(({ quantity }) => quantity > 0)
    .map(({ id, name, thumbnail, quantity }) => ({
      key: plainText(name),
      ident: id,
      thumbnail,
      quantity,
    }));
}
