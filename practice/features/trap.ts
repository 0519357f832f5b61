/*
 * Puts items into the player's trap, takes them out, and answers questions about its strength and
 * about fitting items. `findPart` turns an id or type into an item and its slot, and `arm` and
 * `disarm` then write to `player.trap`. Every request that changes the trap ends with
 * `markFavourite`, after the last slot is settled.
 */
import type { Call } from "../call";
import { markFavourite } from "../favourites";
import { feature } from "../feature";
import { isHinted, suggest } from "../hints";
import { type ArmedTrap, owned } from "../player";
import { refuse } from "../protocol";
import { isWorth } from "../titles";
import { countHooks, sortPrey } from "../trap";
import type { World } from "../world";

/** Classification → the slot of the trap. */
const SLOTS: Record<string, Exclude<keyof ArmedTrap, "last_activity">> = {
  weapon: "weapon_id",
  base: "base_id",
  bait: "bait_id",
  trinket: "trinket_id",
  skin: "weapon_skin_item_id",
};

/**
 * An item whose classification has no slot is refused here, so callers always get a real item with
 * its slot.
 */
function findPart({ findItem }: World, idOrType: string | undefined) {
  const item = findItem(idOrType) ?? refuse("There is no such item.");
  const slot = SLOTS[item.classification] ?? refuse(`${item.name} doesn't fit into a trap.`);
  return { item, slot };
}

function arm({ player, world }: Call, idOrType: string): void {
  const { item, slot } = findPart(world, idOrType);
  if (owned(player, item.item_id) === 0) refuse(`You don't own any ${item.name}.`);
  if (player.user.points < item.min_points) refuse(`${item.name} asks for more points.`);
  if (!isWorth(player.user.points, world.catalogue.titles, item.min_title))
    refuse(`${item.name} asks for a higher title.`);
  // Items are armed one after another, so this looks at a trap that already has the parts named
  // before the charm.
  if (slot === "trinket_id" && countHooks(player, world) === 0)
    refuse("Your trap has no hook for a charm.");
  player.trap[slot] = item.item_id;
}

function disarm({ player }: Call, slot: string | undefined): void {
  // Weapon and base can be replaced but never taken out. An unknown kind arrives as undefined and
  // is refused in the same way.
  if (slot !== "bait_id" && slot !== "trinket_id" && slot !== "weapon_skin_item_id")
    refuse("Arm another one in its place.");
  player.trap[slot] = null;
}

/** Arming. A tap arms one item; a saved setup names several, and then all or none of them change. */
export const trap = feature({
  paths: {
    "action/arm/:items"(call) {
      const { player, world, params } = call;
      const items = (params.items ?? "").split(",");
      for (const item of items) arm(call, item);
      // The skin is compared with the weapon only after the whole list is armed, so it doesn't
      // matter which of them was named first. A new weapon alone drops an old skin that doesn't
      // fit, but a skin asked for in the same request is refused.
      const skin = world.findItem(player.trap.weapon_skin_item_id);
      const weapon = world.findItem(player.trap.weapon_id);
      if (skin && skin.component_type !== weapon?.type) {
        // An armed skin leaves the trap together with its weapon.
        const isWanted = items.some(item => world.findItem(item) === skin);
        if (isWanted) refuse(`${skin.name} doesn't fit your weapon.`);
        player.trap.weapon_skin_item_id = null;
      }
      markFavourite(player);
    },

    "action/disarm/:item"(call) {
      const { player, world, params } = call;
      const { item, slot } = findPart(world, params.item);
      // A request for an item that has since been replaced must not empty the slot of its
      // successor.
      if (player.trap[slot] !== item.item_id) refuse(`${item.name} isn't armed.`);
      disarm(call, slot);
      markFavourite(player);
    },

    "action/disarmclassification/:kinds"(call) {
      for (const kind of (call.params.kinds ?? "").split(",")) disarm(call, SLOTS[kind]);
      markFavourite(call.player);
    },

    "get/trapeffectiveness/me": call => ({ breakdown: sortPrey(call) }),

    /** Suggests items for the slots of the trap. */
    "get/hint/:kinds": call => {
      // Kinds without hints are dropped silently. A limit of 0 counts as none and becomes 15.
      const kinds = (call.params.kinds ?? "").split(",").filter(isHinted);
      const limit = call.form.number("limit") || 15;
      return Object.fromEntries(kinds.map(kind => [kind, suggest(call, kind, limit)]));
    },
  },
});
