/*
 * Moves the player between the dunes and the crypts, and counts stampede hunts above and salt
 * below. `update` enters the crypts when the armed cheese is GRAVEBLOSSOM, and `hunted` leaves
 * them after a hunt with another bait. `lure` and the boost read the flags that these two keep.
 */
import type { SandDunesLocationStats } from "#models/locationStats/sand_dunes";
import { place, times } from "../place";

const GRAVEBLOSSOM = "graveblossom_camembert_cheese";
/**
 * Caps `charms_used` and scales the boost: 25 charms give 1.5, and 50 give 2.
 */
const MOST_SALT = 50;

export const sand_dunes = place<SandDunesLocationStats>({
  first: { is_corrupted: false, charms_used: 0, is_stampede: false, stampede_turns_remaining: 0 },
  states: {
    stampede: { is_stampede: true, stampede_turns_remaining: 3 },
    crypts: { is_corrupted: true, charms_used: 25 },
  },
  supplies: {
    grubling_chow_trinket: 40,
    grub_salt_trinket: 50,
    grub_scent_trinket: 3,
    duskshade_petal_crafting_item: 5,
    lunaria_petal_crafting_item: 5,
  },

  /** The armed cheese decides whether the player hunts in the crypts below. */
  update(dunes, { player, world }) {
    if (player.trap.bait_id === world.idOf(GRAVEBLOSSOM)) dunes.is_corrupted = true;
  },

  lure({ is_corrupted, is_stampede }, { bait, charm }) {
    if (!is_corrupted) return ["dew_sipper", ...times(is_stampede ? 5 : 0, "grubling")];
    if (bait !== GRAVEBLOSSOM) return [];
    return [charm === "grub_scent_trinket" ? "king_grub" : "dew_sipper"];
  },
  /** Salt makes the king weaker. */
  boost: ({ is_corrupted, charms_used }) => (is_corrupted ? 1 + charms_used / MOST_SALT : 1),

  hunted(dunes, { mouse, isCaught, bait, charm, chance, find }) {
    // Comes first, so that loot and counters below follow the rules of the dunes for this hunt.
    if (dunes.is_corrupted && bait !== GRAVEBLOSSOM) dunes.is_corrupted = false;
    if (isCaught) {
      find(dunes.is_corrupted ? "lunaria_petal_crafting_item" : "duskshade_petal_crafting_item", 2);
      if (charm === "grubling_chow_trinket" && dunes.is_stampede)
        find("essence_a_crafting_item", 2);
    }
    if (dunes.is_corrupted) {
      if (isCaught && mouse?.type === "king_grub") {
        find("essence_d_crafting_item");
        // The salt starts again from nothing, and a salt charm armed for this catch isn't counted.
        dunes.charms_used = 0;
      } else if (charm === "grub_salt_trinket")
        dunes.charms_used = Math.min(MOST_SALT, dunes.charms_used + 1);
    } else if (dunes.is_stampede) {
      // Each hunt counts, caught or not: from 3, the third hunt reaches 0 and ends the stampede.
      dunes.stampede_turns_remaining -= 1;
      dunes.is_stampede = dunes.stampede_turns_remaining > 0;
    } else if (chance() < 0.25)
      Object.assign(dunes, { is_stampede: true, stampede_turns_remaining: 8 });
  },
});
