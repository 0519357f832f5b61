/*
 * Checks the event page of weekly challenges: which week stands open, how weeks fold, and what a
 * claim does. open() builds a player whose event data holds the weeks and keeps both model and
 * page in shared variables, so that a test can change the model as a reply would and then read the
 * page again.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { RESTClient } from "#core/RESTClient";
import type { UserModel } from "#models/UserModel";
import { SuperSeptemberView } from "#views/SuperSeptemberView";
import { boxes, boxText, textOf } from "../screen";
import { answer, requests } from "../server";
import { givePracticeCatalogue, playerAt } from "./area_progress/playerAt";

const JOURNEYMAN = 5;
const claimed = {
  status: "claimed",
  name: "Done",
  mouse_type: "grey",
  rewards: { brie_cheese: 2 },
};
const active = {
  status: "active",
  name: "Hay",
  mouse_type: "haystack",
  catches: 2,
  mouse_quantity: 5,
};
const complete = { ...active, status: "complete", rewards: { power_trinket: 3 } };
/**
 * Finished, but the title it asks for is above that of the player, who is a journeyman in these
 * tests, so it doesn't count as something that waits.
 */
const forHeroes = { ...complete, name: "Heroic", title_type: "hero" };

let user: UserModel;
let page: HTMLElement;

function open(weeks: Record<number, object[]>): void {
  const event_data = { super_september: { luck: 1, weeks } };
  user = playerAt("windmill", { user: { title_id: JOURNEYMAN, event_data } });
  page = new SuperSeptemberView({ model: user }).render().element;
}

const openWeek = () => textOf(page.querySelector(".expanded .name"));
const tap = (selector: string): void => page.querySelector<HTMLElement>(selector)?.click();

beforeEach(givePracticeCatalogue);

// The open week is the first with something left for this player. In the second row week 2 has one
// claimed challenge and one for heroes, so it is passed over for week 3; with everything claimed
// no week is open.
test.each<[string, Record<number, object[]>, week: string | undefined]>([
  ["all of the first is claimed", { 1: [claimed], 2: [active] }, "Week 2"],
  [
    "the rest of the second takes a higher title",
    { 1: [claimed], 2: [claimed, forHeroes], 3: [complete] },
    "Week 3",
  ],
  ["nothing is left", { 1: [claimed] }, undefined],
])("the week that waits is open: %s", (_, weeks, week) => {
  open(weeks);
  expect(openWeek()).toBe(week);
});

test("one week is open at a time; one that nobody knows yet stays shut", () => {
  open({ 1: [active], 2: [forHeroes] });
  tap("[data-week='2']");
  expect(openWeek()).toBe("Week 2");
  expect(textOf(page.querySelector(".challengeRow"))).toBe("Heroic Required Title: Hero");
  tap("[data-week='3']");
  expect(boxText()).toContain("not yet been revealed");
  // This tap closes week 2, which also proves that the tap on the unknown week 3 left it open; had
  // it been shut, it would open now.
  tap("[data-week='2']");
  expect(openWeek()).toBeUndefined();
});

test("a claimed challenge gives its reward, and its week counts it", async () => {
  open({ 1: [complete, active] });
  expect(textOf(page.querySelector(".weekButton"))).toBe("Week 1 0 Completed");
  // The claimed state and the new luck reach the page through the model, set while the request is
  // answered; the reply itself is empty. The box's "Power Charm (3)" matches the three
  // power_trinket of the challenge.
  answer("action/superseptember", () => {
    const weeks = { 1: [{ ...complete, status: "claimed" }, active] };
    user.set({ event_data: { super_september: { luck: 2, weeks } } });
    return {};
  });
  tap(".claimButton");
  await vi.waitFor(() => expect(boxText()).toBe("Power Charm (3)"));
  expect(requests[0]?.fields).toMatchObject({ action: "claim", mouse_type: "haystack" });
  expect(textOf(page.querySelector(".weekButton"))).toBe("Week 1 1 Completed");
  expect(textOf(page.querySelector(".luck"))).toBe("Current Bonus Luck: 2");
});

// Codes 400 and 35 open the page's own box. Code 100 opens none and goes out as the "api.failure"
// event instead.
test.each([
  [400, "Claim Reward"],
  [35, "Claim Reward"],
  [100, undefined],
])("a claim that fails with code %i is told here, or by the game", async (code, title) => {
  const failure = vi.fn();
  RESTClient.on("api.failure", failure);
  open({ 1: [complete] });
  answer("action/superseptember", { error: { code, message: "" } }, { status: 500 });
  tap(".claimButton");
  // Adding both counts and asking for one shows that the failure is told in one of the two ways,
  // not in both and not in neither.
  await vi.waitFor(() => expect(boxes.length + failure.mock.calls.length).toBe(1));
  expect(boxes[0]?.title).toBe(title);
  // RESTClient is shared, so the listener is taken off again before the next row adds its own.
  RESTClient.off("api.failure", failure);
});
