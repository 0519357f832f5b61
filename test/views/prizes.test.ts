/*
 * Drives three prize popups, the advent calendar, the prize packs and the labyrinth's puzzle box,
 * from the server's replies to the text and classes on screen. Replies are registered with answer
 * before a popup is opened or tapped, and requests shows what was really sent. The player is one
 * shared model that become refills and hands to the session, which is how the tests imitate items
 * arriving or keys being spent. Several tests lose a reply on purpose and expect the popup to work
 * out the prize from the player's inventory.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import type { View } from "#ui/View";
import { makeAdventCalendar } from "#views/MessageAdventCalendarView";
import {
  describeAuraTime,
  MessageLabyrinthLostChestView,
} from "#views/MessageLabyrinthLostChestView";
import { makePrizePacks } from "#views/MessagePrizePackView";
import { giveCatalogue } from "../catalogue";
import { redrawn } from "../redrawn";
import { boxes, textOf } from "../screen";
import { answer, requests } from "../server";

const user = new UserModel();

/**
 * Refills the same UserModel rather than making a new one, so a popup that is already open keeps
 * looking at the right player. The record goes through parse first, as the raw record isn't what
 * set is given.
 */
function become(record: object): void {
  user.set(user.parse(record as never));
  Session.setUser(user);
}

beforeEach(() => {
  giveCatalogue({
    bait: [{ item_id: 1, type: "brie", name: "Brie" }],
    stat: [{ item_id: 2, type: "kings_prize_key_stat_item", name: "Key" }],
  });
  become({ inventory: [{ item_id: 2, quantity: 1 }], event_data: {} });
});

/** Opens a popup that has asked for what it shows. */
async function open(make: () => Promise<View | undefined>): Promise<HTMLElement> {
  const view = await make();
  // A maker may yield no view; an empty element then lets the queries fail as plain expectations.
  return view?.render().element ?? document.createElement("div");
}

/**
 * Six windows, one more than the day used as today, so that a window which isn't due is always
 * among them.
 */
const windows = (...claimed: number[]) =>
  [1, 2, 3, 4, 5, 6].map(day => ({ day, has_claimed: claimed.includes(day) }));

// With today at 5, window 6 is closed in December because its day hasn't come. In month 11 nothing
// new can be opened, but window 1, already claimed, stays open.
test.each([
  ["on December 5", 12, "1 opened, 2 openable, 3 openable, 4 openable, 5 openable, 6 closed"],
  ["in another month", 11, "1 opened, 2 closed, 3 closed, 4 closed, 5 closed, 6 closed"],
])("%s the calendar opens what is due", async (_, month, states) => {
  answer("get/adventcalendar/me", { month, today: 5, gifts: windows(1) });
  const element = await open(makeAdventCalendar);
  // The state is read as the second class of the window, so the order of its classes matters here.
  expect(
    [...element.querySelectorAll<HTMLElement>(".window")].map(
      window => `${window.dataset.day} ${window.classList[1]}`,
    ),
  ).toEqual(states.split(", "));
});

test("behind a window lie its gifts; what the catalogue doesn't know is left out", async () => {
  answer("get/adventcalendar/me", { month: 12, today: 5, gifts: windows() });
  answer("action/adventcalendar", { stats: { gifts: { brie: 3, unicorn: 1 } } });
  const element = await open(makeAdventCalendar);
  const tap = (selector: string) => element.querySelector<HTMLElement>(selector)?.click();
  // The second tap comes before the first has its reply. The two requests counted at the end, one
  // for the calendar and one for the window, prove that it sends nothing.
  tap('[data-day="2"]');
  tap('[data-day="2"]');
  await vi.waitFor(() => expect(element.querySelectorAll(".giftPictures .tile")).toHaveLength(1));
  tap(".giftPictures");
  expect(textOf(element.querySelector(".giftList"))).toBe("Brie (3) Ok");
  tap(".rewardOkButton");
  expect(element.querySelector(".giftList")).toBeNull();
  expect(requests).toHaveLength(2);
});

test("a window whose answer was lost shows what has come into the bag", async () => {
  answer("get/adventcalendar/me", { month: 12, today: 5, gifts: windows() });
  // The gift is booked but the reply is unreadable. Asking for the player then swaps in a calendar
  // with window 2 claimed and an inventory with 3 Brie, where there was none before; that
  // difference is the gift to show.
  answer("action/adventcalendar", "<h1>Oops</h1>", { status: 500 });
  answer("get/user/me", () => {
    answer("get/adventcalendar/me", { month: 12, today: 5, gifts: windows(2) });
    become({ inventory: [{ item_id: 1, quantity: 3 }] });
    return {};
  });
  const element = await open(makeAdventCalendar);
  element.querySelector<HTMLElement>('[data-day="2"]')?.click();
  await vi.waitFor(() => expect(element.querySelectorAll(".giftPictures .tile")).toHaveLength(1));
});

test("a pack takes a key; without one its place glows", async () => {
  // Null stands for a pack that is still closed.
  const packs = Array.from({ length: 10 }, () => null);
  answer("get/kingsgiveawaystats/me", { packs, active: 1, end_string: "Sunday" });
  answer("action/kingsgiveaway", {
    stats: {
      packs: [{ item_type: "brie", item_qty: 1200 }, ...packs.slice(1)],
      active: 1,
      open_result: { items: [{ type: "brie", quantity: 1200 }] },
    },
  });
  const element = await open(makePrizePacks);
  const tap = (selector: string) => element.querySelector<HTMLElement>(selector)?.click();
  expect(element.querySelectorAll(".prizePack")).toHaveLength(10);
  tap(".prizePack");
  expect(textOf(element)).toBe("Opening...");
  await vi.waitFor(() => expect(textOf(element)).toContain("Brie (1,200) Collect more keys"));
  // The key is spent by hand here, as the action's reply carries no inventory. The next tap must
  // find no key.
  become({ inventory: [{ item_id: 2, quantity: 0 }] });
  tap(".okButton");
  expect(element.querySelectorAll(".prizePack")).toHaveLength(9);
  tap(".prizePack");
  expect(element.querySelector(".keyBox.warning")).not.toBeNull();
  // One request loaded the packs and one opened the first. The tap without a key only marks the
  // key's place and sends nothing.
  expect(requests).toHaveLength(2);
});

test("a pack whose answer was lost shows what has come into the bag", async () => {
  const packs = Array.from({ length: 10 }, () => null);
  answer("get/kingsgiveawaystats/me", { packs });
  answer("action/kingsgiveaway", "<h1>Oops</h1>", { status: 500 });
  answer("get/user/me", () => {
    // This pack names its item but no quantity, so the 3 on screen can come only from the
    // inventory, which went from no Brie to three.
    answer("get/kingsgiveawaystats/me", { packs: [{ item_type: "brie" }, ...packs.slice(1)] });
    become({ inventory: [{ item_id: 1, quantity: 3 }] });
    return {};
  });
  const element = await open(makePrizePacks);
  element.querySelector<HTMLElement>(".prizePack")?.click();
  await vi.waitFor(() => expect(textOf(element)).toContain("Brie (3)"));
  element.querySelector<HTMLElement>(".okButton")?.click();
  expect(element.querySelectorAll(".prizePack")).toHaveLength(9);
});

test("when all ten are open, mini packs are left", async () => {
  // No null is left among the ten, so the pack that remains to be tapped is the mini one.
  const packs = Array.from({ length: 10 }, () => ({ item_type: "brie", item_qty: 1 }));
  answer("get/kingsgiveawaystats/me", { packs, active: 2 });
  answer("action/kingsgiveaway", { stats: { packs, open_result: {} } });
  const element = await open(makePrizePacks);
  expect(textOf(element)).toContain("Mini Prize Pack!");
  expect(textOf(element)).toContain("has ended. Use up your keys now");
  element.querySelector<HTMLElement>(".prizePack")?.click();
  await vi.waitFor(() => expect(textOf(element)).toContain("Mini Prize Packs -- open as many"));
  // A mini pack has no place among the ten and is sent with index -1, which the request holds as
  // text.
  expect(requests.at(-1)?.fields.index).toBe("-1");
});

// 90,000 seconds are 86,400 + 3,600, so one day and one hour, and from a day upwards the minutes
// are dropped. 7,200 still shows minutes, while 3,599 falls just short of an hour.
test.each([
  [90_000, "1d 1h"],
  [7200, "0d 2h 0m"],
  [3599, "Less then an hour"],
  [-1, "Ending shortly"],
])("an aura of %i seconds reads %j", (seconds, text) => {
  expect(describeAuraTime(seconds)).toBe(text);
});

const event = { labyrinth_lost_chest_active: true, collected: ["f1", "s2"], end_date: "Sunday" };

// The two collected pieces count only when all_pieces_found is given as false; without that field
// none is shown, even if has_all_pieces is there. Either name being true is enough for all six. A
// claimed box shows its time and no pieces.
test.each([
  ["two pieces", { all_pieces_found: false }, "Find the 6 puzzle pieces!", 2],
  ["no word of the pieces", {}, "Find the 6 puzzle pieces!", 0],
  [
    "only the other name for all of them",
    { has_all_pieces: false },
    "Find the 6 puzzle pieces!",
    0,
  ],
  ["all of them, by one name", { all_pieces_found: true }, "OPEN!", 6],
  ["all of them, by the other", { has_all_pieces: true, all_pieces_found: false }, "OPEN!", 6],
  ["an open box", { claimed: true, time_remaining: 7200 }, "0d 2h 0m", 0],
])("with %s the puzzle box says so", (_, found, words, pieces) => {
  become({ event_data: { labyrinth_lost_chest: { ...event, ...found } } });
  const { element } = new MessageLabyrinthLostChestView().render();
  expect(textOf(element)).toContain(words);
  expect(element.querySelectorAll(".puzzlePiece.collected")).toHaveLength(pieces);
});

test("the puzzle box opens, and its aura counts down in its own place alone", async () => {
  // Without fake timers this replaces only the date, so the clock can be moved by hand while
  // waitFor still runs on real timers.
  vi.setSystemTime(Date.now());
  // A foreign element with the same class: a countdown that searched the whole document would
  // overwrite it.
  document.body.innerHTML = '<b class="time">noon</b>';
  const whole = { ...event, all_pieces_found: true };
  become({ event_data: { labyrinth_lost_chest: whole } });
  answer("action/labyrinthlostchest", {
    user: {
      event_data: { labyrinth_lost_chest: { ...whole, claimed: true, time_remaining: 7200 } },
    },
  });
  const view = new MessageLabyrinthLostChestView().render();
  const { element } = view;
  element.querySelector<HTMLElement>(".claimButton")?.click();
  expect(textOf(element)).toContain("Opening...");
  // The session takes in the reply's player.
  become({
    event_data: { labyrinth_lost_chest: { ...whole, claimed: true, time_remaining: 7200 } },
  });
  await vi.waitFor(() => expect(textOf(element)).toContain("0d 2h 0m"));
  // 7,200 less 60 seconds leaves 7,140, which reads 1h 59m.
  vi.setSystemTime(Date.now() + 60_000);
  Dispatcher.trigger("ui.timePassed");
  await redrawn();
  expect(textOf(element)).toContain("0d 1h 59m");
  // A popup opened later must agree, although the record still says 7,200: the time runs from the
  // record's arrival, not from the popup's opening.
  expect(textOf(new MessageLabyrinthLostChestView().render().element)).toContain("0d 1h 59m");
  expect(textOf(document.querySelector(".time"))).toBe("noon");
  view.close();
  expect(boxes).toEqual([]);
});
