import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import type { UserModel } from "#models/UserModel";
import { number } from "#utils/read";
import { compareTexts } from "#utils/StringUtil";

interface Override {
  classifications: readonly string[];
  /** The tag of the category's items. */
  tag?: string;
}

/** Categories of the inventory that are no plain classification. The first that takes an item has it. */
export const CATEGORY_OVERRIDES: Record<string, Override | undefined> = {
  currency: { classifications: ["stat"], tag: "currency" },
  stat: { classifications: ["message_item"], tag: "equipment" },
  collectible: { classifications: ["collectible", "message_item"] },
  adventuring: { classifications: ["convertible"], tag: "adventuring" },
};

/** The category of an item. */
function getClassificationSafely(classification: string, item: ItemModel): string {
  for (const [category, override] of Object.entries(CATEGORY_OVERRIDES))
    if (override?.classifications.includes(classification))
      if (!override.tag || item.hasTag(override.tag)) return category;
  return classification;
}

/**
 * The items that the player has and may see, by their names; with a category, only those in it. The catalogue
 * decides: it may have forgotten an item that the player still has.
 */
export function listOwned(user: UserModel, category?: string): ItemModel[] {
  const inventory = user.getInventory();
  const { classifications = [] } = CATEGORY_OVERRIDES[category ?? ""] ?? {};
  return globals.objectFactory.itemCollections
    .filter(({ classification }) =>
      category ? [category, ...classifications].includes(classification) : true,
    )
    .flatMap(list =>
      list
        .filter(({ item_id }) => inventory.hasItem(number(item_id)))
        .filter(
          item =>
            !item.isHidden() &&
            (!category || getClassificationSafely(list.classification, item) === category),
        ),
    )
    .sort((a, b) => compareTexts(a.get("name"), b.get("name")));
}
