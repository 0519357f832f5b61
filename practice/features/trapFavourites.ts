/*
 * Saves, picks and deletes a player's trap setups and sells slots for more. They are stored by
 * slot in `trap_favourite`, where `current_favourite` is the index of the chosen setup or null.
 * Saving a setup here doesn't touch the armed trap.
 */
import type { Call } from "../call";
import { addSlot } from "../favourites";
import { feature } from "../feature";
import { take } from "../player";
import { refuse } from "../protocol";

const MOST_SLOTS = 15;
/** The price of a slot in King's Credits. */
const SLOT_PRICE = 100;

/** The slot that the request names. One that isn't the player's is refused. */
function slotOf({ player, form }: Call): number {
  const slot = form.number("slot");
  const { max_trap_favourite_slots } = player.user.trap_favourite;
  // Slots are counted from 0, so a player with 3 has the slots 0 to 2.
  if (slot < 0 || slot >= max_trap_favourite_slots) refuse("You have no such slot.");
  return slot;
}

/** The item in a field of the form; an empty field means none. */
function partOf({ world, form }: Call, kind: string): number | null {
  const id = form.text(`${kind}_id`);
  if (!id) return null;
  const item = world.findItem(id);
  // An unknown id has no classification and is refused here as well.
  if (item?.classification !== kind) refuse(`This is no ${kind}.`);
  return item.item_id;
}

const ACTIONS: Record<string, (call: Call) => void> = {
  set(call) {
    const favourites = call.player.user.trap_favourite;
    const slot = slotOf(call);
    // The whole setup is replaced: a field left empty is saved as null and doesn't keep its former
    // part.
    favourites.favourite_traps[slot] = {
      weapon_id: partOf(call, "weapon"),
      base_id: partOf(call, "base"),
      trinket_id: partOf(call, "trinket"),
      skin_id: partOf(call, "skin"),
      bait_id: partOf(call, "bait"),
      name: call.form.text("name"),
    };
    if (call.form.flag("is_current_favourite")) favourites.current_favourite = slot;
  },
  current_favourite(call) {
    const slot = slotOf(call);
    if (!call.player.user.trap_favourite.favourite_traps[slot]) refuse("This slot is empty.");
    call.player.user.trap_favourite.current_favourite = slot;
  },
  delete_current_favourite({ player }) {
    player.user.trap_favourite.current_favourite = null;
  },
  delete(call) {
    const favourites = call.player.user.trap_favourite;
    const slot = slotOf(call);
    favourites.favourite_traps[slot] = null;
    // Otherwise the current favourite would point to an empty slot, which `current_favourite`
    // refuses to choose.
    if (favourites.current_favourite === slot) favourites.current_favourite = null;
  },
  buy({ player, world }) {
    const { max_trap_favourite_slots } = player.user.trap_favourite;
    // With 14 slots a player can still buy the last one; with 15 the refusal comes before any
    // credits are taken.
    if (max_trap_favourite_slots >= MOST_SLOTS) refuse("There is no room for another slot.");
    take(player, world.idOf("prize_credit_stat_item"), SLOT_PRICE);
    addSlot(player);
  },
};

/** The setups that a player saves, to arm them again with one tap. */
export const trapFavourites = feature({
  paths: {
    "action/trapfavourite"(call) {
      // The map holds only the actions listed above. Indexing the object directly would also find
      // inherited names such as "toString".
      const act = new Map(Object.entries(ACTIONS)).get(call.form.text("action"));
      if (!act) refuse("That can't be done with a setup.");
      act(call);
    },
  },
});
