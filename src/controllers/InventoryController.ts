/*
 * Opens the inventory's screens: categories, lists by category or tag, searches, single items, the
 * calibrator's choice and suggestions for the trap. Lists and searches share two helpers, which
 * take a function that finds the items and call it only when the screen is being built. Titles and
 * backdrops are derived from the category or classification. An item or classification that isn't
 * known leads back to the categories, while a failed request for hints gives no view.
 */
import { openPicker } from "#controllers/openPicker";
import { openScreen } from "#controllers/openScreen";
import { getPlayer } from "#core/player/getPlayer";
import { markScreen } from "#core/screen/currentScreen";
import { redirectTo } from "#core/screen/goTo";
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import type { ItemModel, ItemRecord } from "#models/ItemModel";
import { CATEGORY_OVERRIDES, listOwned } from "#models/inventoryCategories";
import { readCalibrator } from "#models/KingsCalibrator";
import type { TrapSlot } from "#models/TrapModel";
import type { TrapHints, UserModel } from "#models/UserModel";
import { partNames } from "#ui/trapPart";
import { itemHref } from "#utils/link";
import { numberFormat } from "#utils/MathUtil";

/** Titles by classification; a few items have one of their own. */
const TITLES: Record<string, string | undefined> = {
  bait: "Cheese",
  trinket: "Charms",
  traps: "Traps",
  weapon: "Weapons",
  potion: "Potions",
  base: "Bases",
  convertible: "Baskets & Kits",
  adventuring: "Adventuring",
  special: "Special",
  collectible: "Collectibles",
  crafting_item: "Crafting Items",
  currency: "Currency",
  stat: "Miscellaneous",
  skin: "Skins",
  magical_birthday_cake_message_item: "Magical Birthday Cake",
};

/** Classifications whose items are compared by their numbers. */
const COMPARED = ["weapon", "base", "trinket"];
const BLUEPRINT = ["blueprint"];

/**
 * A category without a title of its own, such as a tag, is called "Inventory", and so is a missing
 * one.
 */
const getTitle = (category = ""): string => TITLES[category] ?? "Inventory";
/**
 * The backdrop of a category: parts of the trap and things from which something is made lie on a blueprint.
 */
const getBackdrop = (category = "") =>
  [...COMPARED, "bait", "crafting_item"].includes(category) ? "blueprint" : undefined;

export const InventoryController = {
  /** `category`: "traps" or "special"; without one the first page. */
  showCategories(category?: string): Promise<void> {
    return openScreen({
      title: getTitle(category),
      back: true,
      navButton: "inventory",
      view: async () => {
        const { InventoryCategoryView } = await import("#views/inventory/InventoryCategoryView");
        return new InventoryCategoryView({ user: getPlayer(), category });
      },
    });
  },

  // Weapons, bases and charms get the view for comparing; any other category goes through
  // showList.
  showInventory(category: string): Promise<void> {
    // A category without an override stands for the one classification of the same name.
    const { classifications = [category] } = CATEGORY_OVERRIDES[category] ?? {};
    // A function rather than a list, so that the items are read when the view is built, after its
    // module has loaded.
    const find = () => listOwned(getPlayer(), category);
    if (!COMPARED.includes(category)) return showList(category, category, classifications, find);
    return openScreen({
      title: getTitle(category),
      back: true,
      view: async () => {
        const { InventoryComponentView } = await import("#views/inventory/InventoryComponentView");
        return new InventoryComponentView({ user: getPlayer(), category, collection: find() });
      },
      showHeader: false,
      scrollerClassNames: BLUEPRINT,
    });
  },

  // The prefix "tag/" goes into the link to the search, so that it leads to the search by tag.
  // With no classifications, the list has no blueprint behind it.
  showInventoryByTag(tag: string): Promise<void> {
    return showList(tag, `tag/${tag}`, [], () => listTagged(tag));
  },

  // Each row shows the name with the number owned in brackets, which the search by tag leaves out.
  showSearchableInventory(category: string): Promise<void> {
    const inventory = getPlayer().getInventory();
    return showSearch(
      category,
      () => listOwned(getPlayer(), category),
      ({ item_id, name = "" }) => `${name} (${numberFormat(inventory.getNumOfItem(item_id))})`,
    );
  },

  showSearchableInventoryByTag(tag: string): Promise<void> {
    return showSearch(tag, () => listTagged(tag));
  },

  async showItem(id: string): Promise<void> {
    const item = globals.objectFactory.getItem(id);
    if (!item) return showHome();
    // A title for the item's type comes before the one for its classification; this is how the
    // birthday cake message gets its own.
    return openScreen({
      title: TITLES[item.get("type")] ?? getTitle(item.get("classification")),
      back: true,
      view: async () => {
        const { kindOf } = await import("#views/inventory/itemKinds");
        const kind = kindOf(item);
        // An item whose kind has no page here is treated like an unknown one.
        if (!kind) return showHome();
        const user = getPlayer();
        const part = await kind.part?.(item, user);
        // Only some kinds need a part. If such a kind can't get it, there is no view, whereas a
        // kind that needs none goes on with part undefined.
        if (kind.part && !part) return undefined;
        const { InventoryItemView } = await import("#views/inventory/InventoryItemView");
        return new InventoryItemView({ model: item, user, kind, part });
      },
      showHeader: false,
      scrollerClassNames: BLUEPRINT,
    });
  },

  /** `type`: "cheese", "gold" or "gift". */
  showKingCalibratorSelect(type: string): Promise<void> {
    return openScreen({
      title: "Kings Calibrator",
      back: true,
      request: { path: "get/kingscalibrator/me", read: readCalibrator },
      view: async ({ calibrator }) => {
        const { InventoryKingsCalibratorSelectView } = await import(
          "#views/inventory/InventoryKingsCalibratorSelectView"
        );
        return new InventoryKingsCalibratorSelectView({ user: getPlayer(), calibrator, type });
      },
      showHeader: false,
      scrollerClassNames: BLUEPRINT,
    });
  },

  /** Shows items that help here. Only the first classification of the address counts. */
  async showSuggestions([classification = ""]: string[]): Promise<void> {
    const user = getPlayer();
    // Only own keys count, so a word like "constructor" from the address doesn't pass. The cast to
    // TrapSlot below relies on this check.
    if (!Object.hasOwn(partNames, classification)) return showHome();
    return openScreen({
      title: getTitle(classification),
      back: true,
      view: async () => {
        // A failure has been handled in askForHints already, so nothing more is told here.
        const hints = await askForHints(user);
        if (!hints) return undefined;
        const { InventoryHintView } = await import("#views/inventory/InventoryHintView");
        const slot = classification as TrapSlot;
        return new InventoryHintView({
          user,
          classification: slot,
          collection: listSuggested(user, slot, hints),
        });
      },
      scrollerClassNames: BLUEPRINT,
    });
  },
};

/** Leads to the inventory, because an address may name an item that the game doesn't have any more. */
const showHome = (): undefined => redirectTo("inventory/categories/");

const listTagged = (tag: string): ItemModel[] =>
  listOwned(getPlayer()).filter(item => item.hasTag(tag));

/**
 * `category` gives the title, `address` the end of the search link, and the first classification
 * the backdrop. For the tag "x" the link is "#/inventory/search/tag/x".
 */
function showList(
  category: string,
  address: string,
  classifications: readonly string[],
  find: () => ItemModel[],
): Promise<void> {
  return openScreen({
    title: getTitle(category),
    back: true,
    view: async () => {
      const { InventoryView } = await import("#views/inventory/InventoryView");
      const searchHref = `#/inventory/search/${address}`;
      return new InventoryView({
        user: getPlayer(),
        classifications,
        collection: find(),
        searchHref,
      });
    },
    showHeader: false,
    scrollerClassNames: getBackdrop(classifications[0]) && BLUEPRINT,
  });
}

/**
 * `describe` makes the text of a row from the item's attributes; by default it is the bare name,
 * or empty text if there is none.
 */
function showSearch(
  category: string,
  find: () => ItemModel[],
  describe = ({ name = "" }: Partial<ItemRecord>) => name,
): Promise<void> {
  return openPicker({
    title: `Search ${getTitle(category)}`,
    backdrop: getBackdrop(category),
    hasMarkup: true,
    // The items are looked up when the picker asks for its rows, not when the search is opened.
    rows: () =>
      find().map(({ attributes }) => ({
        key: describe(attributes),
        href: itemHref(attributes.item_id),
        thumbnail: attributes.thumbnail,
      })),
  });
}

/** Asks the server for hints about the trap. Without an answer the player stays on the screen. */
function askForHints(user: UserModel): Promise<TrapHints | undefined> {
  // The mark must be taken before the request starts, because it stands for the screen from which
  // the player asked.
  const isStillHere = markScreen();
  return new Promise(resolve =>
    user.loadTrapHints({
      success: resolve,
      // A failure resolves with undefined instead of rejecting, so the caller needs only a check.
      // The box appears only if the player hasn't moved on in the meantime.
      error: () => {
        resolve(undefined);
        if (isStillHere()) showBox("An error has occurred", "Please try again.");
      },
    }),
  );
}

/**
 * Picks the items to suggest for one slot. Ids or types that the object factory doesn't know are
 * dropped: the empty array in place of an item vanishes in flatMap.
 */
function listSuggested(user: UserModel, slot: TrapSlot, hints: TrapHints): ItemModel[] {
  const { objectFactory } = globals;
  // Skins come from the weapon in the trap, not from the hints, and aren't filtered by what the
  // player owns. Without a weapon the list is empty.
  if (slot === "skin")
    return (user.getTrap().getWeapon()?.getSkins() ?? []).flatMap(
      type => objectFactory.getItem(type, "skin") ?? [],
    );
  // Charms are suggested only to a player with a conduit, whatever the hints say.
  if (slot === "trinket" && !user.hasConduit()) return [];
  // The hints may name things that the player doesn't have, so only items in the inventory remain.
  return hints[slot]
    .flatMap(idOrType => objectFactory.getItem(idOrType, slot) ?? [])
    .filter(item => user.getInventory().hasItem(item.get("item_id")));
}
