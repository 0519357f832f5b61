/*
 * Chooses mice by cheese and pays each cheese's catches with what the next step needs, without
 * keeping any state.
 */
import { isStringCheese, MAGICAL_STRING } from "#models/places/stringCheeses";
import { place, times } from "../place";

const CRYSTAL = "raw_rift_crystal_stat_item";
const GIANT = "rift_field";

export const rift_duvidaz = place({
  first: {},
  supplies: {
    swiss_string_cheese: 60,
    riftiago_cheese: 12,
    riftiago_potion: 0,
    duvidaz_boss_cheese: 5,
    [CRYSTAL]: 0,
  },

  lure(_, { bait, locals }) {
    const others = locals.filter(type => type !== GIANT);
    // Positions in the local list matter. Magical string cheese reaches 14 mice, other string
    // cheese 10, so the extra four are shared with riftiago.
    if (isStringCheese(bait)) return others.slice(0, bait === MAGICAL_STRING ? 14 : 10);
    if (bait === "riftiago_cheese") return others.slice(10, 20);
    // Three local mice stand against five entries for the giant.
    return bait === "duvidaz_boss_cheese" ? [...others.slice(20, 23), ...times(5, GIANT)] : [];
  },

  hunted(_, { mouse, isCaught, bait, chance, find }) {
    if (!isCaught) return;
    if (isStringCheese(bait) && chance() < 0.6) find("riftiago_potion");
    if (bait === "riftiago_cheese" && chance() < 0.6) find("tech_power_core_crafting_item");
    if (mouse?.type === GIANT) find(CRYSTAL);
  },
});
