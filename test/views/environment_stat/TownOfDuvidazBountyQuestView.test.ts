/*
 * Takes the town_of_duvidaz page through a bounty: revealing the wanted mouse, catching it and
 * claiming the reward. The stats hidden and wanted are the states before and after the reveal, and
 * tests pass them either to visit or as the server's reply. Timers are faked where the parade of
 * suspects matters, and Dispatcher events mark the hunt's story.
 */
import { expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { redrawn } from "../../redrawn";
import { boxes, tap, textOf } from "../../screen";
import { answer, loseAnswer, requests } from "../../server";
import { sn_user_id, visit } from "./visit";

const QUEST = "action/quest/town_of_duvidaz";
const poster = { state: "hasBounties", bounties: [{ type: "pickpocket", status: "active" }] };
const hidden = { ...poster, status: "no_bounty", can_accept: "active" };
/**
 * Being spread from poster, this shares its list of bounties and differs in the status and in the
 * details that only an accepted bounty has.
 */
const wanted = {
  ...poster,
  status: "accepted",
  can_accept: "",
  bounty: { mouse_type: "pickpocket", rewards: { gold_stat_item: 1500, brie_cheese: 10 } },
  bait_like_type: "gouda_cheese",
};

const nameOf = (page: Element) => textOf(page.querySelector(".wantedName"));
const cheeseOf = (page: Element) => textOf(page.querySelector(".cheeses .panel"));

test("the suspects pass by before the poster tells who is wanted", async () => {
  const { page } = await visit("town_of_duvidaz", { stats: hidden });
  vi.useFakeTimers();
  answer(QUEST, { user: { sn_user_id, location_stats: wanted } });
  tap("Reveal Mouse");
  // The reply is there, but the poster must not give it away yet: at 1.3 seconds the name and the
  // cheese are still those of the parade.
  await vi.advanceTimersByTimeAsync(1300);
  expect(requests[0]?.fields).toMatchObject({ action: "accept_bounty" });
  expect([nameOf(page), cheeseOf(page)]).toEqual(["???", expect.stringContaining("Cheddar")]);
  expect(page.querySelector("a.portrait")).toBeNull();

  await vi.advanceTimersByTimeAsync(200);
  expect(nameOf(page)).toBe("???");
  // At 1.5 seconds the portrait has become a link, while the name is still kept back.
  expect(page.querySelector("a.portrait")).not.toBeNull();

  await vi.advanceTimersByTimeAsync(800);
  // By 2.3 seconds the name and the right cheese are out.
  expect([nameOf(page), cheeseOf(page)]).toEqual(["Pickpocket", expect.stringContaining("Gouda")]);
});

test("after leaving while the suspects pass by nothing is left behind", async () => {
  const { view } = await visit("town_of_duvidaz", { stats: hidden });
  vi.useFakeTimers();
  answer(QUEST, { user: { sn_user_id, location_stats: wanted } });
  tap("Reveal Mouse");
  // Half a second is well inside the parade, so its timers are running when the page closes.
  await vi.advanceTimersByTimeAsync(500);
  view.close();
  // A timer left over would go on changing a page that is closed.
  expect(vi.getTimerCount()).toBe(0);
});

test("a catch shows when the hunt's own story is over, and then it is paid for", async () => {
  const { user, page } = await visit("town_of_duvidaz", { stats: wanted });
  Dispatcher.trigger("ui.hornResultOverlayOpened");
  user.set({ location_stats: { ...wanted, status: "claimable" } });
  await redrawn();
  // The catch is in the stats already, but the stamp would spoil the story that is still being
  // told.
  expect(page.querySelector(".stamp")).toBeNull();

  Dispatcher.trigger("ui.hornResultOverlayClosed");
  await redrawn();
  expect(page.querySelector(".stamp")).not.toBeNull();

  // The reply has no bounty any more. The rewards named in the message must therefore come from
  // what was known before the claim.
  answer(QUEST, {
    user: { sn_user_id, location_stats: { ...poster, state: "allBountiesComplete" } },
  });
  tap("Claim Reward");
  await vi.waitFor(() =>
    expect(boxes.at(-1)).toMatchObject({
      title: "Great Work!",
      message: "The King rewarded you with 1,500 Gold and 10 Brie Cheese!",
    }),
  );
  expect(textOf(page)).toContain("All wanted mice have been successfully captured!");
});

test("a revealed mouse shows even if the answer was lost", async () => {
  const { page } = await visit("town_of_duvidaz", { stats: hidden });
  // The accept request gets no answer, and the user's data fetched after it supply the mouse.
  answer(QUEST, loseAnswer);
  answer("get/user/me", { sn_user_id, location_stats: wanted });
  tap("Reveal Mouse");
  await vi.waitFor(() => expect(nameOf(page)).toBe("Pickpocket"));
});
