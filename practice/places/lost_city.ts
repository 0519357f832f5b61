/*
 * Simulates a place with a normal and a corrupted city that keep separate curses. The update sets
 * the corrupted flag from the armed cheese, lure picks the mice from that flag and the curses, and
 * hunted changes both before it pays out loot. Charms lift curses on a catch, and certain mice
 * bring them back.
 */
import type { LostCityLocationStats } from "#models/locationStats/lost_city";
import { place, times } from "../place";

const GRAVEBLOSSOM = "graveblossom_camembert_cheese";
/** Charm → the curse that it lifts. */
const CURSES = {
  bravery_trinket: "is_cursed_fear",
  clarity_trinket: "is_cursed_mist",
  shine_trinket: "is_cursed_darkness",
} as const;
const ALL_CURSED = { is_cursed_fear: true, is_cursed_mist: true, is_cursed_darkness: true };

/**
 * The corrupted city is free once its three flags are false; the normal one looks at is_cursed
 * alone. In "one curse left", is_cursed_mist still makes this false.
 */
const isFree = (city: LostCityLocationStats): boolean =>
  city.is_corrupted ? !Object.values(CURSES).some(curse => city[curse]) : !city.is_cursed;

export const lost_city = place<LostCityLocationStats>({
  first: { is_corrupted: false, is_cursed: true, ...ALL_CURSED },
  states: {
    "curse lifted": { is_cursed: false },
    "cursed city": { is_corrupted: true },
    "one curse left": { is_corrupted: true, is_cursed_fear: false, is_cursed_darkness: false },
    "all curses lifted": {
      is_corrupted: true,
      is_cursed_fear: false,
      is_cursed_mist: false,
      is_cursed_darkness: false,
    },
  },
  supplies: {
    searcher_trinket: 25,
    bravery_trinket: 15,
    clarity_trinket: 15,
    shine_trinket: 15,
    dreamfluff_herbs_crafting_item: 6,
    plumepearl_herbs_crafting_item: 4,
  },

  /** The armed cheese decides whether the player hunts in the cursed city. */
  update(city, { player, world }) {
    if (player.trap.bait_id === world.idOf(GRAVEBLOSSOM)) city.is_corrupted = true;
  },

  lure(city, { bait }) {
    if (city.is_corrupted && bait !== GRAVEBLOSSOM) return [];
    if (!isFree(city)) return ["curse_peddler"];
    return [
      "curse_peddler",
      "cursed",
      ...times(3, city.is_corrupted ? "essence_guardian" : "essence_collector"),
    ];
  },

  hunted(city, { mouse, isCaught, bait, charm, find }) {
    // Cleared before the loot and the charm are handled, so both go by the normal city from here
    // on.
    if (city.is_corrupted && bait !== GRAVEBLOSSOM) city.is_corrupted = false;
    // This stands before the catch check, so a missed cursed mouse also brings the curses back.
    if (mouse?.type === "cursed") Object.assign(city, { is_cursed: true, ...ALL_CURSED });
    if (!isCaught || !mouse) return;
    find(
      city.is_corrupted ? "plumepearl_herbs_crafting_item" : "dreamfluff_herbs_crafting_item",
      2,
    );
    if (mouse.type === "essence_collector") find("essence_b_crafting_item");
    if (mouse.type === "essence_guardian") {
      find("essence_d_crafting_item");
      // The curses return before the charm below is applied: a guardian caught with
      // bravery_trinket leaves fear lifted, but mist and darkness set.
      Object.assign(city, ALL_CURSED);
    }
    const curse = CURSES[charm as keyof typeof CURSES];
    if (city.is_corrupted && curse) city[curse] = false;
    if (!city.is_corrupted && charm === "searcher_trinket") city.is_cursed = false;
  },
});
