import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import { Model } from "#models/Model";
import { readTrap, type TrapRecord } from "#models/UserRecord";

/** The slots of the trap, by the classifications of their items. */
const SLOTS = {
  weapon: "weapon_id",
  base: "base_id",
  bait: "bait_id",
  trinket: "trinket_id",
  skin: "weapon_skin_item_id",
} as const;

export type TrapSlot = keyof typeof SLOTS;

/** The armed trap. */
export class TrapModel extends Model<TrapRecord> {
  /** The width of the trap's picture, in pixels, for which its parts are placed. */
  static readonly TRAP_IMAGE_WIDTH = 350;

  constructor(attributes?: Partial<TrapRecord>) {
    super(attributes, readTrap.defaults);
  }

  /** Whether an item is armed. An id given as text equals the same number. */
  isArmedItem(itemId: string | number | null | undefined): boolean {
    if (itemId === null || itemId === undefined) return false;
    const { bait_id, base_id, trinket_id, weapon_id, weapon_skin_item_id } = this.attributes;
    const armed = [bait_id, base_id, trinket_id, weapon_id, weapon_skin_item_id];
    return armed.some(id => String(id) === String(itemId));
  }
  isArmedItemByType(type: string): boolean {
    return this.isArmedItem(globals.objectFactory.getItem(type)?.get("item_id"));
  }

  getPart(slot: TrapSlot): ItemModel | undefined {
    return globals.objectFactory.getItem(this.get(SLOTS[slot]), slot);
  }
  getBait(): ItemModel | undefined {
    return this.getPart("bait");
  }
  getBase(): ItemModel | undefined {
    return this.getPart("base");
  }
  /** The armed charm. */
  getTrinket(): ItemModel | undefined {
    return this.getPart("trinket");
  }
  getWeapon(): ItemModel | undefined {
    return this.getPart("weapon");
  }
  getWeaponSkin(): ItemModel | undefined {
    return this.getPart("skin");
  }

  /** Whether the armed item has no effect here. With a useless bait nothing can be said about the weapon. */
  isUseless(slot: TrapSlot): boolean {
    const bait = this.get("bait_rating");
    if (slot === "bait") return bait === 0;
    return slot === "weapon" && bait !== 0 && this.get("setup_rating") === 0;
  }

  /** The power type. A skin can change that of the weapon. */
  getPowerType(): string | null | undefined {
    return this.getWeaponSkin()?.get("power_type") || this.getWeapon()?.get("power_type");
  }
}
