import { Model } from "#models/Model";

/** The server writes its yes and no as 1 and 0, at times as text. */
type Flag = number | string | boolean;

export interface ItemRecord {
  item_id: number;
  type: string;
  name: string;
  classification: string;
  thumbnail: string;
  thumbnail_transparent: string;
  thumbnail_large: string;
  thumbnail_gray: string;
  /** A picture larger than any thumbnail. */
  large?: string | null;
  /** Holds markup. */
  description: string;
  /** The most that a hunter can carry; 0 or null: no limit. */
  max_inventory_quantity: number | null;
  is_hidden: Flag;
  is_tradable: Flag;
  is_givable: Flag;
  limited_edition?: boolean;
  tags: { type: string }[];
  /** What smashing one gives: item type to number. */
  parts: Record<string, number>;
  min_points: number;
  power_type: string | null;
  power?: number;
  /** Of a skin: the type of the weapon that it fits. */
  component_type: string;
  /** Of a weapon: the types of its skins. */
  skin_list: string[];
}

export class ItemModel extends Model<ItemRecord> {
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

  isHidden(): boolean {
    return Number(this.get("is_hidden")) === 1;
  }
  isGivable(): boolean {
    return Number(this.get("is_givable")) === 1;
  }
  hasMinPoints(): boolean {
    return Number(this.get("min_points")) > 0;
  }
  /** Smashing it gives something. */
  isHammerable(): boolean {
    return Object.keys(this.get("parts") ?? {}).length > 0;
  }
  hasTag(type: string): boolean {
    const tags = this.get("tags");
    return Array.isArray(tags) && tags.some(tag => tag.type === type);
  }

  /** For alphabetical groups: the name's first letter, digit or vertical bar; "" when it has none. */
  getFirstAlphaNumericChar(): string {
    // The letters of an escaped "<" at the start are no part of the name.
    const name = this.get("name")?.replace(/^&lt/, "<") ?? "";
    return name.match(/[a-z0-9|]/i)?.[0] ?? "";
  }
}
