import type { Feature } from "../call";
import { type ArmedTrap, owned } from "../player";
import { refuse } from "../protocol";
import type { World } from "../world";

const SLOTS: Record<string, Exclude<keyof ArmedTrap, "last_activity">> = {
  weapon: "weapon_id",
  base: "base_id",
  bait: "bait_id",
  trinket: "trinket_id",
  skin: "weapon_skin_item_id",
};

function findPart({ findItem }: World, idOrType: string | undefined) {
  const item = findItem(idOrType) ?? refuse("There is no such item.");
  const slot = SLOTS[item.classification] ?? refuse(`${item.name} doesn't fit into a trap.`);
  return { item, slot };
}

export const trap: Feature = {
  /** One item, or several with commas between. */
  "action/arm/:items"({ params, player, world }) {
    for (const id of (params.items ?? "").split(",")) {
      const { item, slot } = findPart(world, id);
      if (owned(player, item.item_id) === 0) refuse(`You don't own any ${item.name}.`);
      if (player.user.points < item.min_points) refuse(`${item.name} asks for more points.`);
      player.trap[slot] = item.item_id;
    }
    const skin = world.findItem(player.trap.weapon_skin_item_id);
    const weapon = world.findItem(player.trap.weapon_id);
    if (skin && skin.component_type !== weapon?.type) player.trap.weapon_skin_item_id = null;
  },

  "action/disarm/:item"({ params, player, world }) {
    const { item, slot } = findPart(world, params.item);
    if (player.trap[slot] !== item.item_id) refuse(`${item.name} isn't armed.`);
    if (slot === "weapon_id" || slot === "base_id") refuse("Arm another one in its place.");
    else player.trap[slot] = null;
  },
};
