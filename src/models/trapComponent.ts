import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import { type OwnedItem, ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";

const GOLEM_TRAP = "snow_golem_trap_weapon";
const CHARGED = ["power", "power_bonus", "luck", "attraction_bonus"] as const;

/** A part for the trap, with the player's facts about it. */
export interface TrapComponent {
  item: ItemModel;
  owned: OwnedItem;
  /** The product of the premium store that holds a part which the player doesn't own. */
  product: number | undefined;
  /** The charge of a skin that works better the more it is charged. */
  golem?: { charge: number; stats: Partial<Record<(typeof CHARGED)[number], number>> };
}

export function trapComponent(user: UserModel, item: ItemModel): TrapComponent {
  const owned = ownedItem(user, item.get("type"));
  const product =
    owned.quantity > 0 ? undefined : globals.objectFactory.getDonationRewardByItemID(owned.id);
  return {
    item,
    owned,
    product: product?.get("donation_reward_type_id"),
    golem: item.get("component_type") === GOLEM_TRAP ? chargeOf(user, item) : undefined,
  };
}

/**
 * The charge of a skin. Without one it is as good as the weapon alone, fully charged as good as the skin
 * says.
 */
function chargeOf(user: UserModel, skin: ItemModel): TrapComponent["golem"] {
  const weapon = globals.objectFactory.getItem(skin.get("component_type"), "weapon");
  const charge = user.get("golem_trap_power_level_percent")[skin.get("power_type")] ?? 0;
  const stats = CHARGED.map(stat => {
    const least = weapon?.getStat(stat) ?? 0;
    return [stat, least + (skin.getStat(stat) - least) * charge];
  });
  return { charge, stats: Object.fromEntries(stats) };
}
