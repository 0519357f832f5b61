import { catalogueModel } from "#models/Model";
import { anything, byKey, either, list, number, or, part, text, yes } from "#utils/read";

const strength = or(either(number, text), 0);

/** The strengths of a part of the trap. One that is told in words shows as it comes. */
export const strengths = {
  power: strength,
  /** A fraction: 0.15 is 15 %. The attraction bonus is one, too. */
  power_bonus: strength,
  luck: strength,
  attraction_bonus: strength,
};

/** The fields of all kinds of items, and those of only some kinds. */
const readItem = part({
  item_id: number,
  type: text,
  name: text,
  classification: text,
  thumbnail: text,
  thumbnail_transparent: text,
  thumbnail_large: text,
  thumbnail_gray: text,
  /** A picture larger than any thumbnail. */
  large: text,
  /** Holds markup. */
  description: text,
  /** Tells where to get the item. */
  obtain_hint: text,
  /** The most that a hunter can carry; 0: no limit. */
  max_inventory_quantity: number,
  is_hidden: yes,
  is_tradable: yes,
  /** The item can't be traded for the time being. */
  is_trade_frozen: yes,
  is_givable: yes,
  /** The item is new in the shops. */
  is_new: yes,
  limited_edition: yes,
  tags: list({ type: text }),
  /** The items that smashing one gives: item type → number. */
  parts: byKey(number),
  /** The category of a crafting item. Default: "General". */
  category: text,
  /** The seconds that the golden shield gains. */
  golden_shield_seconds: number,

  // A part of the trap.
  ...strengths,
  /** The item's effect on the bait's freshness, such as "Very Fresh". */
  cheese_effect: text,
  power_type: text,
  power_type_name: text,
  power_type_icon: text,
  /** The points that a hunter needs to arm the item, and the type of the title. */
  min_points: number,
  min_title: text,
  /** Types of a weapon's skins. */
  skin_list: list(text),
  /** The event that uses up a charm. */
  consume_method: text,

  /** The type and the name of the weapon that a skin fits. */
  component_type: text,
  component_name: text,
  /** Shown in place of a skin's description. */
  marketing_text: text,

  /** The word for using a convertible, such as "Open". */
  action_verb: text,
  /** The title of the box when the result is an aura. */
  action_description: text,
  /** Only one can be opened at a time. */
  is_single_open: yes,
  /** The item begins a treasure map. */
  is_scroll_case: yes,

  /** The recipes of a potion: see `recipesFor`. */
  recipe_list: anything,

  /** A torn page: the pictures of both sides, and their texts as markup. */
  imageFront: text,
  imageBack: text,
  pageTextFront: text,
  pageTextBack: text,

  /** An item with a message, which holds markup. */
  buttonText: text,
  message: text,
});
export type ItemRecord = typeof readItem.defaults;

export class ItemModel extends catalogueModel(readItem) {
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
    return this.get("is_trade_frozen");
  }
  isHidden(): boolean {
    return this.get("is_hidden");
  }
  isLimitedEdition(): boolean {
    return this.get("limited_edition");
  }
  isGivable(): boolean {
    return this.get("is_givable");
  }
  hasMinPoints(): boolean {
    return this.get("min_points") > 0;
  }
  /** The greatest number that a hunter can carry. */
  getLimit(): number {
    return this.get("max_inventory_quantity") || Number.POSITIVE_INFINITY;
  }
  getStat(name: keyof typeof strengths): number {
    return number(this.get(name));
  }
  /** The items that smashing one gives. */
  getParts(): [type: string, count: number][] {
    return Object.entries(this.get("parts"));
  }
  isHammerable(): boolean {
    return this.getParts().length > 0;
  }
  hasTag(type: string): boolean {
    return this.get("tags").some(tag => tag.type === type);
  }
  /** Types of a weapon's skins. */
  getSkins(): string[] {
    return this.get("skin_list");
  }

  /**
   * The letter of an alphabetical group: the name's first letter, digit or vertical bar; "" when it has none.
   */
  getFirstAlphaNumericChar(): string {
    // An escaped "<" at the start is no part of the name.
    const name = this.get("name").replace(/^&lt/, "<");
    return name.match(/[a-z0-9|]/i)?.[0] ?? "";
  }
}
