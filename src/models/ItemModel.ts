import { type Flag, isYes, Model } from "#models/Model";
import { type List, toEntries, toList } from "#utils/ObjectUtil";

/** What an item of any kind has, then what only some kinds have. */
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
  /** Where to get it. */
  obtain_hint?: string | null;
  /** The most that a hunter can carry; 0 or null: no limit. */
  max_inventory_quantity: number | null;
  is_hidden: Flag;
  is_tradable: Flag;
  /** It can't be traded for the time being. */
  is_trade_frozen?: Flag;
  is_givable: Flag;
  /** New in the shops. */
  is_new?: Flag;
  limited_edition?: Flag;
  tags: List<{ type: string }>;
  /** What smashing one gives: item type to number. */
  parts: Record<string, number>;
  /** Of a crafting item: the shelf that it stands on; without one it is "General". */
  category?: string;
  /** Of golden shield that it brings. */
  golden_shield_seconds?: number | null;
}

interface TrapPart {
  power?: number;
  /** A fraction: 0.15 is 15 %. So for the attraction bonus. */
  power_bonus?: number;
  luck?: number;
  attraction_bonus?: number;
  /** How fresh it keeps the bait, such as "Very Fresh". */
  cheese_effect?: string;
  power_type: string | null;
  power_type_name?: string;
  power_type_icon?: string;
  /** What a hunter needs to arm it: points, and a title by its type. */
  min_points: number;
  min_title?: string | null;
  /** Of a weapon. */
  skin_list: List<string>;
  /** Of a charm: what uses one up. */
  consume_method?: string;
}

interface Skin {
  /** The weapon that it fits: its type and its name. */
  component_type: string;
  component_name?: string;
  /** Shown in place of the description. */
  marketing_text?: string;
}

interface Convertible {
  /** What one does with it, such as "Open". */
  action_verb?: string;
  /** The title of what comes of it when that is an aura. */
  action_description?: string;
  /** Never several at once. */
  is_single_open?: Flag;
  /** There is a treasure map inside. */
  is_scroll_case?: Flag;
}

interface Potion {
  recipe_list?: List<PotionRecipe>;
}

/** What a potion makes of something else. The numbers are for one potion. */
export interface PotionRecipe {
  /** The title that it is for. Who has a higher one without recipes of its own gets these. */
  title_required: string;
  consumed_item_type: string;
  consumed_item_cost: number;
  produced_item_type: string;
  produced_item_yield: number;
  /** For each piece made. */
  gold_cost: number;
}

/** The pictures of both sides and what is written there, as markup. */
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
  /** A charm. */
  isTrinket(): boolean {
    return this.get("classification") === "trinket";
  }
  isConvertible(): boolean {
    return this.get("classification") === "convertible";
  }
  isSkin(): boolean {
    return this.get("classification") === "skin";
  }

  /** Trading it is suspended. */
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
  /** The most that a hunter can carry. */
  getLimit(): number {
    return Number(this.get("max_inventory_quantity")) || Number.POSITIVE_INFINITY;
  }
  /** What smashing one gives. */
  getParts(): [type: string, count: number][] {
    return toEntries(this.get("parts")).map(([type, count]) => [type, Number(count)]);
  }
  isHammerable(): boolean {
    return this.getParts().length > 0;
  }
  hasTag(type: string): boolean {
    return toList(this.get("tags")).some(tag => tag.type === type);
  }
  /** Of a weapon: the types of its skins. */
  getSkins(): string[] {
    return toList(this.get("skin_list"));
  }

  /** For alphabetical groups: the name's first letter, digit or vertical bar; "" when it has none. */
  getFirstAlphaNumericChar(): string {
    // The letters of an escaped "<" at the start are no part of the name.
    const name = this.get("name")?.replace(/^&lt/, "<") ?? "";
    return name.match(/[a-z0-9|]/i)?.[0] ?? "";
  }
}
