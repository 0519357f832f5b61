import { type Flag, isYes, Model } from "#models/Model";
import { type List, toEntries, toList } from "#utils/ObjectUtil";

/** The fields of all kinds of items, and those of only some kinds. */
export interface ItemRecord extends TrapPart, Skin, Convertible, Potion, TornPage, MessageItem {
  item_id: number;
  type: string;
  name: string;
  classification: string;
  thumbnail: string;
  thumbnail_transparent: string | null;
  thumbnail_large: string;
  thumbnail_gray: string;
  /** A picture larger than any thumbnail. */
  large?: string | null;
  /** Holds markup. */
  description: string;
  /** Tells where to get the item. */
  obtain_hint?: string | null;
  /** The most that a hunter can carry; 0 or null: no limit. */
  max_inventory_quantity: number | null;
  is_hidden: Flag;
  is_tradable: Flag;
  /** The item can't be traded for the time being. */
  is_trade_frozen?: Flag;
  is_givable: Flag;
  /** The item is new in the shops. */
  is_new?: Flag;
  limited_edition?: Flag;
  tags: List<{ type: string }>;
  /** The items that smashing one gives: item type → number. */
  parts: Record<string, number>;
  /** The category of a crafting item. Default: "General". */
  category?: string;
  /** The seconds that the golden shield gains. */
  golden_shield_seconds?: number | null;
}

interface TrapPart {
  power?: number;
  /** A fraction: 0.15 is 15 %. The attraction bonus is one, too. */
  power_bonus?: number;
  luck?: number;
  attraction_bonus?: number;
  /** The item's effect on the bait's freshness, such as "Very Fresh". */
  cheese_effect?: string;
  power_type: string | null;
  power_type_name?: string;
  power_type_icon?: string;
  /** The points that a hunter needs to arm the item, and the type of the title. */
  min_points: number;
  min_title?: string | null;
  /** Types of a weapon's skins. */
  skin_list: List<string>;
  /** The event that uses up a charm. */
  consume_method?: string;
}

interface Skin {
  /** The type and the name of the weapon that a skin fits. */
  component_type: string;
  component_name?: string;
  /** Shown in place of the description. */
  marketing_text?: string;
}

interface Convertible {
  /** The word for using the item, such as "Open". */
  action_verb?: string;
  /** The title of the box when the result is an aura. */
  action_description?: string;
  /** Only one can be opened at a time. */
  is_single_open?: Flag;
  /** The item begins a treasure map. */
  is_scroll_case?: Flag;
}

interface Potion {
  recipe_list?: List<PotionRecipe>;
}

/** A recipe of a potion, which makes one item from another. The numbers are for one potion. */
export interface PotionRecipe {
  /**
   * The type of the title for which the recipe is meant. A player with a higher title that has no recipes of
   * its own gets these.
   */
  title_required: string;
  consumed_item_type: string;
  consumed_item_cost: number;
  produced_item_type: string;
  produced_item_yield: number;
  /** The gold for each piece that is made. */
  gold_cost: number;
}

/** A torn page: the pictures of both sides, and their texts as markup. */
interface TornPage {
  imageFront?: string;
  imageBack?: string;
  pageTextFront?: string;
  pageTextBack?: string;
}

interface MessageItem {
  buttonText?: string;
  /** Holds markup. */
  message?: string;
}

export class ItemModel extends Model<Partial<ItemRecord>> {
  isBait(): boolean {
    return this.get("classification") === "bait";
  }
  isBase(): boolean {
    return this.get("classification") === "base";
  }
  isWeapon(): boolean {
    return this.get("classification") === "weapon";
  }
  /** Whether the item is a charm. */
  isTrinket(): boolean {
    return this.get("classification") === "trinket";
  }
  isConvertible(): boolean {
    return this.get("classification") === "convertible";
  }
  isSkin(): boolean {
    return this.get("classification") === "skin";
  }

  /** Whether trading the item is suspended. */
  isTradeFrozen(): boolean {
    return isYes(this.get("is_trade_frozen"));
  }
  isHidden(): boolean {
    return isYes(this.get("is_hidden"));
  }
  isLimitedEdition(): boolean {
    return isYes(this.get("limited_edition"));
  }
  isGivable(): boolean {
    return isYes(this.get("is_givable"));
  }
  hasMinPoints(): boolean {
    return Number(this.get("min_points")) > 0;
  }
  /** The greatest number that a hunter can carry. */
  getLimit(): number {
    return Number(this.get("max_inventory_quantity")) || Number.POSITIVE_INFINITY;
  }
  /** The items that smashing one gives. */
  getParts(): [type: string, count: number][] {
    return toEntries(this.get("parts")).map(([type, count]) => [type, Number(count)]);
  }
  isHammerable(): boolean {
    return this.getParts().length > 0;
  }
  hasTag(type: string): boolean {
    return toList(this.get("tags")).some(tag => tag.type === type);
  }
  /** Types of a weapon's skins. */
  getSkins(): string[] {
    return toList(this.get("skin_list"));
  }

  /**
   * The letter of an alphabetical group: the name's first letter, digit or vertical bar; "" when it has none.
   */
  getFirstAlphaNumericChar(): string {
    // An escaped "<" at the start is no part of the name.
    const name = this.get("name")?.replace(/^&lt/, "<") ?? "";
    return name.match(/[a-z0-9|]/i)?.[0] ?? "";
  }
}
