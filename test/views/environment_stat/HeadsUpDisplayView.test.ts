/*
 * Covers behaviour that places share: drawing from the user's record, arming bait, showing tips
 * and telling the player what became of a tap whose answer was lost. In the last case the quest
 * answers with an error page, and the outcome has to be judged from the record under get/user/me.
 * The two closing tables feed that judgement from both sides, first with changed stats, then with
 * a changed inventory.
 */
import { expect, test, vi } from "vitest";
import { globals } from "#globals";
import { boxes, boxText, settled, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { sn_user_id, visit } from "./visit";

const speedOf = (page: Element) => textOf(page.querySelector(".gauge"));

test("a place follows its own record, and not that of the player's next place", async () => {
  const { user, page } = await visit("windmill", { stats: { speed: 2 } });
  user.set({ location_stats: { speed: 5 } });
  await settled();
  expect(speedOf(page)).toBe("5 RPM");

  // Both fields change in one set, so the 9 already belongs to another place, and the gauge of the
  // windmill has to keep its 5.
  user.set({ environment_id: 4, location_stats: { speed: 9 } });
  await settled();
  expect(speedOf(page)).toBe("5 RPM");
});

test("arming shows at once, though the place doesn't follow the trap", async () => {
  const { user, page } = await visit("windmill", { items: { grilled_cheese: 3 } });
  // Looked up anew at each call, so the last check reads the button that is on the page after
  // arming, even if the old one was replaced.
  const button = () => page.querySelector<HTMLElement>(".armButton");
  const id = Number(button()?.dataset.itemid);
  // The server's trap is the present one with only the bait changed, so nothing but the cheese can
  // account for the new label.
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

test.each([
  ["rift_burroughs", ".mistControlButton", { mist_on: false }, { mist_on: true }, ""],
  [
    "harbour",
    ".claimBootyButton",
    { can_claim: true },
    { can_claim: false },
    "Whatever it brought is in your inventory.",
  ],
])(
  "a lost answer and a friend's hunt: %s still tells whether the player's tap on %s was followed",
  async (place, button, before, after, news) => {
    answer(`action/quest/${place}`, "<h1>Oops</h1>", { status: 500 });
    // The first pass gets back the stats as they were and must report a failure. The second gets
    // the changed stats and must tell the news, which for the mist is no box at all.
    const told: (string | undefined)[] = [];
    for (const location_stats of [before, after]) {
      boxes.length = 0;
      const { page } = await visit(place, { stats: before, items: { mist_canister_stat_item: 1 } });
      // Both records count a linked turn, so a hunt that came in meanwhile can't pass for proof
      // that the tap was followed.
      answer("get/user/me", { sn_user_id, num_linked_turns: 1, location_stats });
      page.querySelector<HTMLElement>(button)?.click();
      await vi.waitFor(() => expect(requests.at(-1)?.path).toBe("get/user/me"));
      await settled();
      told.push(boxes.length > 0 ? boxText() : "");
      page.remove();
    }
    expect(told).toEqual(["Something went wrong before it was done. Please try again.", news]);
  },
);

test.each([
  [
    "rift_bristle_woods",
    "rift_bristle_woods",
    ".scrambleButton",
    "rift_scramble_portals_stat_item",
    { chamber_type: "icy_chamber", chamber_status: "open" },
  ],
  [
    "winter_hunt_grove",
    "winter_hunt",
    ".returnButton",
    "jingle_bell_stat_item",
    { golems: [{ state: "exploring", can_return: true, hunts_remaining: 3 }] },
  ],
])(
  "a lost answer and a friend's hunt: in %s, what was used up tells that it was done",
  async (place, quest, button, type, location_stats) => {
    // The stats are the same before and after, so only the fall from 9 items to 7 can show that
    // the quest was done.
    const { user, page } = await visit(place, { stats: location_stats, items: { [type]: 9 } });
    const item_id = globals.objectFactory.getItem(type)?.get("item_id");
    answer(`action/quest/${quest}`, "<h1>Oops</h1>", { status: 500 });
    answer("get/user/me", {
      sn_user_id,
      num_linked_turns: 1,
      location_stats,
      inventory: [{ item_id, quantity: 7 }],
    });
    page.querySelector<HTMLElement>(button)?.click();
    // Taking the question out of the list leaves it empty, so a box found at the end could only be
    // one that came after the answer.
    const [question] = boxes.splice(0);
    question?.buttonCallback?.(() => {});
    await vi.waitFor(() => expect(user.getInventory().getNumOfItemByType(type)).toBe(7));
    await settled();
    expect(boxes).toEqual([]);
  },
);
