import { place, times } from "../place";

const BOSS = "monster";
const MAP_PIECE = "tattered_mousoleum_map_piece";

/**
 * Plain cheese attracts the mice that carry the potions, and a potion makes the cheese that attracts the
 * monster.
 */
export const laboratory = place({
  first: {},
  supplies: {
    radioactive_blue_cheese: 0,
    radioactive_blue_cheese_potion: 0,
    greater_radioactive_blue_cheese_potion: 0,
    tattered_mousoleum_map_piece: 0,
  },

  lure(_, { bait, locals }) {
    if (bait === "radioactive_blue_cheese") return [...locals, ...times(locals.length, BOSS)];
    return locals.filter(type => type !== BOSS);
  },

  hunted(_, { mouse, isCaught, bait, chance, find }) {
    if (!mouse || !isCaught) return;
    if (mouse.type === BOSS) find(MAP_PIECE);
    else if (bait === "super_brie_cheese") find("radioactive_blue_cheese_potion", 2);
    else if (chance() < 0.5) find("radioactive_blue_cheese_potion");
    if (chance() < 0.1) find("greater_radioactive_blue_cheese_potion");
  },
});
