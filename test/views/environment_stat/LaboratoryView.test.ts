import { expect, test } from "vitest";
import { textOf } from "../../screen";
import { visit } from "./visit";

const CHEESE = "radioactive_blue_cheese";

test.each<[hint: string, items: Record<string, number>, bait?: string]>([
  ["Use basic baits to attract mice that drop valuable potions!", {}],
  [
    "Use potion to convert bait into powerful Radioactive Blue Cheese!",
    { greater_radioactive_blue_cheese_potion: 1 },
  ],
  ["Arm your Radioactive Blue Cheese to attract the Monster Mouse.", { [CHEESE]: 1 }],
  ["Get ready to enounter the Monster Mouse!", { [CHEESE]: 1 }, CHEESE],
  ["Travel to the Mousoleum!", { [CHEESE]: 1, tattered_mousoleum_map_piece: 1 }, CHEESE],
])("%s", async (hint, items, bait) => {
  const { page } = await visit("laboratory", { items, bait });
  expect(textOf(page)).toContain(hint);
  expect(page.querySelector(".travelButton") !== null).toBe(hint.startsWith("Travel"));
});
