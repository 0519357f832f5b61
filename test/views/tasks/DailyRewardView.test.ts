/*
 * Checks the daily reward page from the countdown through the claim to the next wait, also when
 * the claim is refused or fails. open() sets the time of the next chest relative to now and
 * returns the text of the clock and a tap on the current chest. After a failed claim the view
 * learns the new state by fetching the user, so those tests script both answers.
 */
import { expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { time } from "#utils/DateUtil";
import { DailyRewardView } from "#views/tasks/DailyRewardView";
import { boxes, boxText, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { givePracticeCatalogue, playerAt } from "../area_progress/playerAt";
import { sn_user_id } from "../environment_stat/visit";

const CLAIM = "action/claimdailyreward";

/**
 * Seconds from now; a negative number means that the chest can be opened already.
 */
function open(readyIn: number) {
  givePracticeCatalogue();
  const daily_reward_next_timestamp = time() + readyIn;
  const model = playerAt("windmill", {
    user: { sn_user_id, daily_reward_next_timestamp, daily_reward_next_chest: 3 },
  });
  Session.setUser(model);
  const page = new DailyRewardView({ model }).render().element;
  document.body.append(page);
  return {
    page,
    when: () => textOf(page.querySelector(".time")),
    tapChest: () => page.querySelector<HTMLElement>(".currentChest")?.click(),
  };
}

test("the chest opens when its time has come, and the next one begins to wait", async () => {
  // Must come before open(), which reckons the chest's time from the clock.
  vi.useFakeTimers();
  const { page, when, tapChest } = open(2);
  // A function, so that the next hour counts from the moment of the claim and the clock reads
  // exactly "1h".
  answer(CLAIM, () => ({
    items: null,
    user: {
      sn_user_id,
      daily_reward_next_timestamp: time() + 3600,
      daily_reward_next_chest: 4,
    },
  }));
  tapChest();
  expect([when(), requests.length]).toEqual(["2s", 0]);

  await vi.advanceTimersByTimeAsync(3000);
  expect(when()).toBe("Collect your Daily Reward!");
  tapChest();
  // The claim is still under way, so this tap sends nothing.
  tapChest();
  await vi.advanceTimersByTimeAsync(1);
  expect(requests).toHaveLength(1);
  expect(boxes.map(({ title }) => title)).toEqual(["Claimed Daily Reward!"]);
  // With chest 4 next, the three before it are active.
  expect([when(), page.querySelectorAll("li.active").length]).toEqual(["1h", 3]);
});

test("a chest that was opened already begins to wait, too", async () => {
  const { when, tapChest } = open(-5);
  answer(CLAIM, { error: { code: 400, message: "Tomorrow." } }, { status: 400 });
  answer("get/user/me", { sn_user_id, daily_reward_next_timestamp: time() + 7200 });
  tapChest();
  // Real time runs here, so a second may have passed and turned 2h into 1h 59m.
  await vi.waitFor(() => expect(when()).toMatch(/^(2h|1h 59m)/));
  expect(boxes).toHaveLength(1);
});

test("a chest whose opening wasn't answered tells what came", async () => {
  const { when, tapChest } = open(-5);
  const { globals } = await import("#globals");
  // Looked up only after open() has loaded the catalogue that holds the item.
  const item_id = globals.objectFactory.getItem("brie_cheese")?.get("item_id");
  answer(CLAIM, "", { status: 500 });
  answer("get/user/me", {
    sn_user_id,
    daily_reward_next_timestamp: time() + 7200,
    inventory: [{ item_id, quantity: 30 }],
  });
  // Hands the fetched record on to the session. The box names the 30 pieces of cheese although the
  // claim itself told nothing, so they come from the fetched inventory.
  Dispatcher.on("session.updateUser", record => Session.updateUser(record));
  tapChest();
  await vi.waitFor(() => expect(boxes.at(-1)?.title).toBe("Claimed Daily Reward!"));
  expect(boxText()).toContain("Brie Cheese (30)");
  expect(when()).toMatch(/^(2h|1h 59m)/);
});
