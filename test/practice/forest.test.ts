/*
 * Plays three places of the forest from a fresh start: the farm with its pond, the writing of a
 * book, and the castle. Each test opens its place by a page query with empty stats, sends quest
 * actions and forced hunts, and reads the location stats from the replies. The small helpers that
 * return those stats only cast them to the type of the place. The order of requests matters, since
 * each one builds on the player that the last one left.
 */
import { expect, test } from "vitest";
import type { Fields } from "#core/server/form";
import type { BountifulBeanstalkLocationStats } from "#models/locationStats/bountiful_beanstalk";
import type { ForewordFarmLocationStats } from "#models/locationStats/foreword_farm";
import type { TableOfContentsLocationStats } from "#models/locationStats/table_of_contents";
import { findItem } from "../../practice/catalogue";
import { ask, getUser, type Reply, type User } from "./player";

/**
 * An item that isn't in the bag counts as 0, so differences can be taken before the first one is
 * owned.
 */
const count = ({ inventory }: User, type: string): number =>
  inventory.find(({ item_id }) => item_id === findItem(type)?.item_id)?.quantity ?? 0;
/**
 * The seed is fixed, which keeps the outcome of the hunts repeatable.
 */
const catches = (hunts: number) => ask(`action/forceturn/${hunts}`, {}, "hunt=catchsuccess&seed=2");
const go = (place: string) => ask(`action/travel/${place}`);

test("the farm: what is queued grows next, a plot has to be built, and the pond knows of it", async () => {
  const farm = ({ user }: Reply) => user.location_stats as ForewordFarmLocationStats;
  const quest = (fields: Fields) => ask("action/quest/foreword_farm", fields);
  const plots = (reply: Reply) => farm(reply).plots;
  const start = await getUser("location=foreword_farm&title=fabled&stats={}");
  const plant = { action: "start_growing", slot_num: 0, plant_type: "ordinary_farm_plant" };
  const queued = await quest(plant);
  expect(count(queued.user, "papyrus_seed_stat_item")).toBe(
    count(start, "papyrus_seed_stat_item") - 10,
  );
  // Planting has cost 10 seeds and filled the queue of plot 0, so the same request again is
  // refused.
  expect(plots(queued)[0]).toMatchObject({ is_queue_full: true, can_plant_anything: false });
  expect((await quest(plant)).error?.code).toBe(400);
  // Slots count from 0: slot 1 is the second plot, still locked until farm_plot_2 is bought below.
  expect((await quest({ ...plant, slot_num: 1 })).error?.code).toBe(400);

  const upgrade = { action: "unlock_upgrade", upgrade_type: "farm_plot_2" };
  // The upgrade is bought through another quest than the planting, yet its reply still carries the
  // farm's plots.
  const built = await ask("action/quest/folklore_forest", upgrade);
  expect(plots(built)[1]).toMatchObject({ is_locked: false, can_plant_anything: true });
  expect(farm(await go("prologue_pond")).upgrades).toContainEqual(
    expect.objectContaining({ type: "farm_plot_2", is_unlocked: true }),
  );
  // The plots and the harvest bin are read at the farm, so the player has to return before hunting
  // on.
  await go("foreword_farm");
  const ripe = await catches(5);
  // Five catches bring one plant to the bin, and the queued plant now stands in plot 0.
  expect(farm(ripe).harvest_bin).toEqual({ can_claim: true, num_plants: 1 });
  expect(plots(ripe)[0]?.plant.type).toBe("ordinary_farm_plant");
});

test("a book takes 25 hunts; one that is too short brings no rewards", async () => {
  const book = ({ user }: Reply) => user.location_stats as TableOfContentsLocationStats;
  const quest = (fields: Fields) => ask("action/quest/table_of_contents", fields);
  await getUser("location=table_of_contents&title=fabled&stats={}");
  const start = {
    action: "start_writing",
    selected_cheese_type: "second_draft_derby_cheese",
    is_fuel_selected: true,
    selected_bait_settng: "disarm",
  };
  const blank = await quest(start);
  expect(book(blank).current_book).toMatchObject({ type: "blank_page", hunts_remaining: 25 });
  expect(book(blank).current_word_range.min).toBe(190);
  expect((await quest({ action: "claim_book_rewards" })).error?.code).toBe(400);
  // The book runs on through a change of bait: 8 hunts before it and 17 after make the 25.
  await catches(8);
  await ask("action/arm/brie_cheese");
  const done = await catches(17);
  expect(book(done)).toMatchObject({ can_claim: true, is_writing: false });
  const claimed = await quest({ action: "claim_book_rewards" });
  expect(claimed.result).toHaveProperty("table_of_contents_claimed_book.num_hunts", 25);
  // The bait is gone although brie was armed during the writing, because the book was started with
  // the setting "disarm".
  expect(claimed.user.trap.bait_id).toBeNull();
  expect((await quest({ ...start, is_fuel_selected: false })).error?.message).toContain("pages");
});

test("the castle: loot makes noise, noise wakes the giant, and he throws the hunter out", async () => {
  const stalk = ({ user }: Reply) => user.location_stats as BountifulBeanstalkLocationStats;
  await getUser("location=bountiful_beanstalk&title=fabled&stats={}");
  await ask("action/arm/beanster_cheese");
  let reply = await ask("action/quest/bountiful_beanstalk", {
    action: "plant_vine",
    type: "short_vine",
    bait_disarm_preference: "standardBait",
  });
  expect(stalk(reply)).toMatchObject({ in_castle: true, castle: { noise_level: 0 } });
  let hunts = 0;
  let hasFled = false;
  // One hunt at a time, so that the round in which the castle ends is counted exactly.
  for (; stalk(reply).in_castle; hunts += 1) {
    reply = await catches(1);
    // Once set, the flag stays: the chase may no longer show in the reply that ends the stay.
    hasFled ||= stalk(reply).castle.is_boss_chase;
  }
  expect(hasFled).toBe(true);
  // Together the two bounds allow 13 to 25 hunts.
  expect(hunts).toBeGreaterThan(12);
  expect(hunts).toBeLessThan(26);
  // Beanster was armed at the start; "standardBait" puts gouda in its place once the stay is over.
  expect(findItem(reply.user.trap.bait_id)?.type).toBe("gouda_cheese");
});
