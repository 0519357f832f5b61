/*
 * Checks the windmill page for different speeds, amounts of flour and an armed cheese. The stats
 * and items are passed to visit, and the result is read from the page or, for the cheese, from the
 * address sent to the router.
 */
import { expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { tap, textOf } from "../../screen";
import { visit } from "./visit";

// 2 and 3, and 17 and 18, are neighbours on either side of a change of message.
test.each<[speed: number, news: string]>([
  [0, "The Windmill is not turning."],
  [2, "The Windmill creaks into a slow turn! Keep hunting!"],
  [3, "The Windmill is turning slowly. Mice now drop a bit more flour!"],
  [17, "The Windmill is turning steadily! Mice now drop even more flour!"],
  [18, "The Windmill is turning at high speed. There's flour everywhere!"],
  [61, "The Windmill has been repaired and will remain at top speed!"],
])("at %i turns a minute", async (speed, news) => {
  const { page } = await visit("windmill", { stats: { speed } });
  expect(textOf(page.querySelector(".news"))).toBe(news);
  // The gauge ends at 30: a speed of 61 is shown as 30 RPM.
  expect(textOf(page.querySelector(".gauge"))).toBe(`${Math.min(speed, 30)} RPM`);
});

test("60 flour buy cheese; a player who can't carry more is told so", async () => {
  const shop = async (flour_stat_item: number) => {
    const { page } = await visit("windmill", { items: { flour_stat_item } });
    return [
      page.querySelector(".aquaButton")?.hasAttribute("href"),
      textOf(page.querySelector(".full")),
    ];
  };
  // A link without href can't be followed, so 59 flour, one too few, leaves the button dead.
  expect(await shop(59)).toEqual([false, undefined]);
  expect(await shop(60)).toEqual([true, undefined]);
  expect(await shop(120)).toEqual([
    true,
    "You can't carry any more of this item! Convert some into Grilled Cheese!",
  ]);
});

test("the armed cheese isn't taken off: another one can be chosen", async () => {
  const navigate = vi.fn();
  Dispatcher.on("route.navigate", navigate);
  await visit("windmill", { bait: "grilled_cheese", items: { grilled_cheese: 1 } });
  // Despite its label the button sends the player to the choice of bait.
  tap("Disarm");
  // Removes the listener, so that it doesn't hear the navigation of later tests.
  Dispatcher.off("route.navigate", navigate);
  expect(navigate).toHaveBeenCalledWith("inventory/hint/bait", { trigger: true });
});
