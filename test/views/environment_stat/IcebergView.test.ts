/*
 * Checks the iceberg's drill, its lost chests and its progress line against stats given in feet
 * and hunts. Drilling takes two steps: the tap opens a box, and that box's own callback sends the
 * charge. The boxes pile up in one list, so the tests read the last one to see the latest outcome.
 */
import { expect, test, vi } from "vitest";
import { boxes, tap, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { sn_user_id, visit } from "./visit";

const QUEST = "action/quest/iceberg";
const drill = { iceberg_drill_level_two_stat_item: 1, iceberg_drill_level_four_stat_item: 1 };

// Eight used charges overheat the drill even with 3 left, while at 7 used it depends on the stock:
// none gives a refusal, one gives the question.
test.each<[title: string, chargesUsed: number, charges: number]>([
  ["Overheated", 8, 3],
  ["Hmm.", 7, 0],
  ["Drill", 7, 1],
])("the drill says %s with %i charges used and %i left", async (title, used, charges) => {
  await visit("iceberg", {
    stats: { user_progress: 40, drill_charges_used: used },
    items: { ...drill, drill_charge_stat_item: charges },
  });
  tap("Drill Down!");
  expect(boxes.at(-1)?.title).toBe(title);
});

test("a charge leads deeper, and a refusal has its own words", async () => {
  const { page } = await visit("iceberg", {
    stats: { user_progress: 280 },
    items: { ...drill, drill_charge_stat_item: 1 },
  });
  const confirm = () => {
    tap("Drill Down!");
    boxes.at(-1)?.buttonCallback?.(() => {});
  };
  // The new stats feed the notice: 300 feet is the general's place, and turns_taken 2 becomes
  // "Hunt #2".
  answer(QUEST, { user: { sn_user_id, location_stats: { user_progress: 300, turns_taken: 2 } } });
  confirm();
  await vi.waitFor(() => expect(boxes.at(-1)?.title).toBe("Success!"));
  expect(requests[0]?.fields.action).toBe("usecharge");
  expect(textOf(page.querySelector(".notice"))).toContain("Brutal Bulwark At a General! - Hunt #2");

  answer(QUEST, { error: { code: 400, message: "No." } }, { status: 400 });
  confirm();
  await vi.waitFor(() => expect(boxes.at(-1)?.title).toBe("Hmm."));
  expect(boxes.at(-1)?.message).toContain("Check that you have some Drill Charges");
});

// The limit itself already counts as passed: at exactly 350 turns the chest for 350 is gone along
// with the one for 275.
test("a chest is lost with the hunt that is one too many", async () => {
  const { page } = await visit("iceberg", { stats: { turns_taken: 350 } });
  const gone = [...page.querySelectorAll(".disabled .caption")].map(textOf);
  expect(gone).toEqual([
    "You've gone past 350 hunts! This bonus is now gone...",
    "You've gone past 275 hunts! This bonus is now gone...",
  ]);
});

// The edges of the wording: below zero is still the tunnels, 1 takes the singular "foot", and at
// 300 the general stands in place of a distance.
test.each<[progress: number, news: string]>([
  [-5, "Treacherous Tunnels -5 feet"],
  [1, "Treacherous Tunnels 1 foot"],
  [300, "Brutal Bulwark At a General!"],
  [1900, "Icewing's Lair 1900 feet"],
])("at %j feet", async (user_progress, news) => {
  const { page } = await visit("iceberg", { stats: { user_progress } });
  expect(textOf(page.querySelector(".notice"))).toContain(news);
});
