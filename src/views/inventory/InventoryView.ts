import { armTaps } from "#actions/armAndShow";
import type { ItemModel } from "#models/ItemModel";
import { missingRank } from "#models/missingTitle";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { inventoryList, inventoryRow } from "#templates/views/inventory/InventoryView";
import { LongListView } from "#ui/LongListView";
import { letterGroups } from "#ui/letterGroups";

interface Options {
  user: UserModel;
  /** The classifications of the items; empty when the list follows a tag. */
  classifications: readonly string[];
  /** The items by their names. */
  collection: readonly ItemModel[];
  /** The address of the screen that finds an item by its name. */
  searchHref: string;
}

interface Entry {
  item: ItemModel;
  group: string;
}

const ARMABLE = ["weapon", "base", "bait", "trinket"];
/** Classifications of which a player mostly owns one piece: the number 1 says nothing there. */
const SINGLE = ["weapon", "base", "skin"];

/** A shelf of the inventory: its items, under their letters. */
export class InventoryView extends LongListView {
  protected override taps = armTaps({ extraDelay: 600, refusal: "Error", refusesAll: true });
  private readonly entries: readonly Entry[];
  /** Replaced by another object when the rows have to be drawn anew. */
  private version = {};

  constructor(private readonly options: Options) {
    super("viewInventory", {}, ".pictureRow");
    const { user, collection } = options;
    this.entries = sortByGroup(
      collection.map(item => {
        const first = item.getFirstAlphaNumericChar().toUpperCase();
        return { item, group: /\d/.test(first) ? "123" : first };
      }),
    );
    this.listenTo(user.getInventory(), "update", this.update);
    this.listenTo(user.getTrap(), "change", this.update);
  }

  protected override getNumRows(): number {
    return this.entries.length;
  }

  protected override content() {
    const { classifications, searchHref } = this.options;
    const drawn = this.entries.slice(0, this.numDrawn);
    return inventoryList({
      searchHref,
      groups: letterGroups(drawn, this.version, ({ item }) => this.getItemRow(item)),
      count: this.entries.length,
      classifications,
    });
  }

  private readonly update = (): void => {
    this.version = {};
    this.redraw();
  };

  private getItemRow(item: ItemModel) {
    const { user } = this.options;
    const owned = ownedItem(user, item.get("type"));
    const classification = item.get("classification");
    const isSingle = owned.quantity === 1 && SINGLE.includes(classification);
    return inventoryRow({
      ...owned,
      quantity: isSingle ? 0 : owned.quantity,
      isArmable: ARMABLE.includes(classification),
      requirement: missingRank(user, item),
    });
  }
}

/** Sorts the groups: numbers first, then the letters in the order in which the names begin with them. */
function sortByGroup(entries: readonly Entry[]): readonly Entry[] {
  const groups = new Map<string, Entry[]>([["123", []]]);
  for (const entry of entries) {
    const group = groups.get(entry.group) ?? [];
    groups.set(entry.group, group);
    group.push(entry);
  }
  return [...groups.values()].flat();
}
