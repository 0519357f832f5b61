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
