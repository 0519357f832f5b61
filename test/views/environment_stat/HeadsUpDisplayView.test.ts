import { expect, test } from "vitest";
import { settled, textOf } from "../../screen";
import { answer } from "../../server";
import { sn_user_id, visit } from "./visit";

const speedOf = (page: Element) => textOf(page.querySelector(".gauge"));

test("a place follows its own record, and not that of the player's next place", async () => {
  const { user, page } = await visit("windmill", { stats: { speed: 2 } });
  user.set({ location_stats: { speed: 5 } });
  await settled();
  expect(speedOf(page)).toBe("5 RPM");

  user.set({ environment_id: 4, location_stats: { speed: 9 } });
  await settled();
  expect(speedOf(page)).toBe("5 RPM");
});

test.each<[place: string, stats: Record<string, unknown>, words: string]>([
  ["mountain", { state: "bait", mice: null }, "Craggy Ore"],
  ["town_of_duvidaz", { can_accept: "active", bounties: null }, "Most Wanted"],
  ["harbour", { status: "searchStarted", crew: null, boat_name: "Second Helping" }, "Helping"],
  ["sunken_city", { is_diving: true, zones: { 1: { name: "Reef", start: 0 } } }, "Reef"],
])("%s draws what it can of %j", async (place, stats, words) => {
  const { page } = await visit(place, { stats, items: { charm_level_1_trinket_slot: 1 } });
  expect(textOf(page)).toContain(words);
});

test("numbers count when they come as text, too", async () => {
  const mill = await visit("windmill", { stats: { speed: "0" } });
  expect(mill.page.querySelector(".welcome")).not.toBeNull();
  const { page } = await visit("mousoleum", {
    stats: { wall_health: "9", max_wall_health: "30" },
    items: { mousoleum_wall_stat_item: 1 },
  });
  expect(page.querySelector(".repairButton")?.classList).not.toContain("disabled");
});

test("arming shows at once, though the place doesn't follow the trap", async () => {
  const { user, page } = await visit("windmill", { items: { grilled_cheese: 3 } });
  const button = () => page.querySelector<HTMLElement>(".armButton");
  const id = Number(button()?.dataset.itemid);
  const trap = { ...user.getTrap().attributes, bait_id: id };
  answer(`action/arm/${id}`, { user: { sn_user_id, trap } });
  button()?.click();
  await settled();
  expect(textOf(button())).toBe("Disarm");
});

test("a place without tasks has the instructor's tips, with no links in them", async () => {
  const { page } = await visit("meadow");
  expect(textOf(page)).toContain("Rezuv's HelpfulHunting Tips Meadow");
  expect(page.querySelector("a")).toBeNull();
});
