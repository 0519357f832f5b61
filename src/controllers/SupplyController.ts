/*
 * Runs the page for sending supplies, where a player picks a hunter and an item. The address holds
 * the state: each choice redirects to a new address made by supplyHref, and showSupply reads it
 * afresh. Names are kept in Hunters by id, so a picked friend's name is stored before the
 * redirect. The item picker gets its rows from listGivable, which reads the player's inventory and
 * gold.
 */
import { fetchFirstHunters } from "#controllers/fetchFirstHunters";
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

/**
 * Passes a missing id through as undefined, so callers can test the name alone.
 */
const nameOf = (snuid: string | undefined) => snuid && Hunters.getName(snuid);

export const SupplyController = {
  /**
   * Shows the page for sending supplies. All its choices come from the address, whose last two parts lead
   * back. Anybody can write an address, so the player reads the name that belongs to the id, whatever the
   * address calls the hunter.
   */
  async showSupply(
    itemId?: string,
    recipientId?: string,
    _name?: string,
    from?: string,
    backUrl?: string,
    backUrlParam?: string,
  ): Promise<void> {
    // After this step "null", "" and a missing part are all undefined.
    const [item_id, snuid, caller] = [itemId, recipientId, from].map(read);
    // With both parts missing, this is "#" and "friendscategory". Joined below they make
    // "#/friendscategory"; leading "#" and "/" are stripped first, so the prefix isn't doubled.
    const back = [read(backUrl) ?? "#", read(backUrlParam) ?? "friendscategory"] as const;
    const isPresent = caller === WINTER_HUNT;
    const title = isPresent ? "Winter Tree Presents" : "Supplies";
    // Starts from the present choices and lets the new ones override them, so picking an item
    // keeps the hunter and the other way round.
    const choose = (chosen: Parameters<typeof supplyHref>[0]) =>
      redirectTo(supplyHref({ item_id, snuid, name: nameOf(snuid), caller, back, ...chosen }));
    return openScreen({
      title,
      back: true,
      backHref: `#/${back.join("/").replace(/^[#/]+/, "")}`,
      view: async () => {
        // The hunter is fetched only if the id has no known name yet. If that brings nothing, no
        // view is made.
        if (snuid && !nameOf(snuid) && !(await fetchFirstHunters([snuid], "Loading...")))
          return undefined;
        const { SupplySendView } = await import("#views/social/SupplySendView");
        // Looked up again, since the fetch may just have supplied it. An id still without a name
        // counts as no recipient.
        const name = nameOf(snuid);
        const recipient = snuid && name ? { snuid, name } : undefined;
        const view = new SupplySendView({ model: getPlayer(), item_id, recipient, isPresent });
        return view
          .on("selectFriendClicked", () =>
            showSearchableFriendsList({
              title,
              message: "Fetching friends list...",
              friends: Hunters.getFriends(),
              loaded: Hunters.keepFriends,
              callback: ({ snuid, name }) => {
                // Must come before choose: the page at the new address looks the name up by id and
                // would otherwise have to fetch the hunter.
                Hunters.keepName(snuid, name);
                choose({ snuid, name });
              },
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
  // Inventory entries that the catalogue lacks or that can't be given are dropped. Gold is added
  // last without that test, and anything with a quantity of 0 is left out, gold too.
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
