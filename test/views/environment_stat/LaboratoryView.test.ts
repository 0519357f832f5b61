/*
 * Checks which hint the laboratory gives for the player's items and bait, and when the arming
 * popup reports back. The hints need only a visit and a look at the page; the popup is rendered by
 * itself, with a spy as its callback.
 */
import { expect, test, vi } from "vitest";
import { MessageArmItemPopup } from "#views/MessageArmItemPopup";
import { settled, textOf } from "../../screen";
import { answer } from "../../server";
import { visit } from "./visit";

const CHEESE = "radioactive_blue_cheese";

// The rows climb in rank: a potion, then the cheese in stock, then the cheese armed. The map piece
// outranks them all, and its hint alone comes with a travel button.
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

test.each([
  [200, 1],
  [400, 0],
])(
  "the place hears of a cheese that was armed, not of one that was refused (%i)",
  async (status, calls) => {
    const { user } = await visit("laboratory", { items: { brie_cheese: 3 } });
    const callback = vi.fn();
    const popup = new MessageArmItemPopup({
      model: user,
      items: ["brie_cheese"],
      callback,
    }).render();
    const button = popup.element.querySelector<HTMLElement>(".armButton");
    // The path needs the item's id, which is read from the rendered button. The body is alike for
    // both rows, so the status and code decide whether the callback runs.
    answer(`action/arm/${button?.dataset.itemid}`, { error: { code: status } }, { status });
    button?.click();
    await settled();
    expect(callback).toHaveBeenCalledTimes(calls);
  },
);
