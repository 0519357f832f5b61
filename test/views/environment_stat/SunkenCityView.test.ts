/*
 * Shows the sunken_city page during a dive and before one. The same dive stats serve as the
 * starting state in one test and as the server's reply in the other.
 */
import { expect, test } from "vitest";
import { boxes, settled, tap, textOf } from "../../screen";
import { answer } from "../../server";
import { sn_user_id, visit } from "./visit";

const zone = (name: string, start: number) => ({ name, type: name, start, length: 500 });
/**
 * At 700 metres the diver is inside the Reef, which runs from 600 to 1100. The Trench lies ahead.
 */
const dive = {
  is_diving: true,
  distance_traveled: 700,
  zones: [zone("Reef", 600), zone("Trench", 2000)],
};

test("under water each zone has its chart, and only the first one the submarine", async () => {
  const { page } = await visit("sunken_city", { stats: dive, bait: "fishy_fromage_cheese" });
  expect(textOf(page)).toContain("It's too damp to hunt with Fishy Fromage while diving!");
  // 2000 minus 700 leaves 1300 metres to go.
  expect(textOf(page.querySelectorAll(".zone")[1])).toBe("2,000m - Trench (1,300m away)");
  page.querySelectorAll<HTMLElement>(".zone")[1]?.click();
  expect(page.querySelector(".submarine")).toBeNull();
  // Stages count from 0, so 1 is the second zone.
  expect(page.querySelector(".sea")?.getAttribute("style")).toContain("--stage: 1");
});

test("a dive costs oxygen, is asked for, and shows at once", async () => {
  // 9 is one less than the dive costs, so the cost is shown in red.
  const { page } = await visit("sunken_city", { items: { oxygen_stat_item: 9 } });
  expect(textOf(page.querySelector(".oxygen .red"))).toBe("Diving will use 10");
  tap("DIVE");
  answer("action/quest/sunken_city", { user: { sn_user_id, location_stats: dive } });
  // The dive is sent when the question is confirmed, not at the tap on the button.
  boxes.at(-1)?.extraButtons?.[0]?.buttonCallback?.(() => {});
  await settled();
  expect(boxes.at(-1)?.title).toBe("The adventure begins!");
  expect(page.querySelectorAll(".zone")).toHaveLength(2);
});
