/*
 * Opens the mousoleum page with prepared stats and items, taps its controls, and checks the boxes,
 * requests and scene that follow. Tapping a control puts a question or a refusal in `boxes`; a
 * request goes out once the callback of the box's button runs. The last test compares the page's
 * scene with one built directly from the expected visitors and wall.
 */
import { render } from "lit-html";
import { expect, test } from "vitest";
import mousoleum from "#scenes/mousoleum";
import { boxes, settled, tap, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { sceneShown, visit } from "./visit";

const SLAT = "mousoleum_wall_stat_item";

// A repair asks for the missing health or the slats owned, whichever is less: at 20 of 30 with 3
// slats it is 3, at 29 of 30 it is 1.
test.each<[tapped: string, wall_health: number, slats: number, answer: string]>([
  ["Build", 0, 29, "You have to collect 30 Cemetery Slats in order to build the barricade."],
  ["Build", 0, 40, "Use 30 Cemetery Slats to build the barricade?"],
  ["Repair", 30, 5, "The barricade is already fully repaired!"],
  ["Repair", 20, 0, "You ran out of Cemetery Slats to repair the barricade."],
  ["Repair", 20, 3, "Use 3 Cemetery Slats to repair the barricade?"],
  ["Repair", 29, 3, "Use 1 Cemetery Slat to repair the barricade?"],
])("%s with health %i and %i slats", async (tapped, wall_health, slats, words) => {
  await visit("mousoleum", {
    stats: { wall_health, max_wall_health: 30 },
    items: { [SLAT]: slats },
  });
  tap(tapped);
  expect(boxes).toHaveLength(1);
  const place = document.createElement("div");
  render(boxes[0]?.message, place);
  expect(textOf(place)).toBe(words);
});

test("what is built can be torn down, after a question", async () => {
  await visit("mousoleum", { stats: { wall_health: 4, max_wall_health: 30 } });
  answer("action/quest/mousoleum", {});
  tap("X");
  // The tap alone must send nothing, so this has to stand before the callback is run.
  expect(requests).toEqual([]);
  boxes[0]?.buttonCallback?.(() => {});
  await settled();
  expect(requests[0]?.fields).toMatchObject({ action: "destroy_wall" });
});

test.each([
  ["crimson_cheese", 0, "zombie"],
  ["crimson_cheese", 1, "vampire"],
  ["moon_cheese", 1, "wolves"],
] as const)("%s behind a wall of %i draws %s", async (bait, wall_health, visitors) => {
  const { page } = await visit("mousoleum", { stats: { wall_health, max_wall_health: 30 }, bait });
  // The scene takes the wall as a percentage: health 1 of 30 is about 3.3, already enough to
  // change who comes to crimson cheese.
  await sceneShown(page, mousoleum({ visitors, wall: (100 * wall_health) / 30 }));
});
