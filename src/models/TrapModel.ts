import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import { Model } from "#models/Model";
import type { TrapRecord } from "#models/UserRecord";

/** The armed trap. */
export class TrapModel extends Model<TrapRecord> {
  /** The width of the trap's picture, in pixels, for which its parts are placed. */
  static readonly TRAP_IMAGE_WIDTH = 350;

  /** An id given as text equals the same number. */
  isArmedItem(itemId: string | number | null | undefined): boolean {
    if (itemId === null || itemId === undefined) return false;
    const { bait_id, base_id, trinket_id, weapon_id, weapon_skin_item_id } = this.attributes;
    const armed = [bait_id, base_id, trinket_id, weapon_id, weapon_skin_item_id];
    return armed.some(id => String(id) === String(itemId));
  }
  isArmedItemByType(type: string): boolean {
    return this.isArmedItem(globals.objectFactory.getItem(type)?.get("item_id"));
  }

  getBait(): ItemModel | undefined {
    return globals.objectFactory.getItem(this.get("bait_id"), "bait");
  }
  getBase(): ItemModel | undefined {
    return globals.objectFactory.getItem(this.get("base_id"), "base");
  }
  /** The charm. */
  getTrinket(): ItemModel | undefined {
    return globals.objectFactory.getItem(this.get("trinket_id"), "trinket");
  }
  getWeapon(): ItemModel | undefined {
    return globals.objectFactory.getItem(this.get("weapon_id"), "weapon");
  }
  getWeaponSkin(): ItemModel | undefined {
    return globals.objectFactory.getItem(this.get("weapon_skin_item_id"), "skin");
  }

  /** A skin can change the weapon's power type. */
  getPowerType(): string | null | undefined {
    return this.getWeaponSkin()?.get("power_type") || this.getWeapon()?.get("power_type");
  }
}
