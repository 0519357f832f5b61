import { beforeEach, describe, expect, test, vi } from "vitest";
import { UserModel } from "#models/UserModel";
import { number, record } from "#utils/read";
import { giveCatalogue } from "../catalogue";
import { answer, requests } from "../server";

const NOW = 1_671_537_600;
beforeEach(() => {
  vi.useFakeTimers({ now: NOW * 1000, toFake: ["Date"] });
});

/** Takes a reply's record in as the session does. */
const take = (user: UserModel, record: object): boolean => user.set(user.parse(record));

describe("a record", () => {
  test("gives its parts to their own models before it announces its changes", () => {
    const user = new UserModel({ gold: 1 });
    const seen: unknown[] = [];
    user.on("change:gold", () =>
      seen.push(
        user.getTrap().get("weapon_id"),
        user.getUserMouseCollection().getNumCatches(7),
        user.getInventory().getNumOfItem(20),
        user.getJournalEntryCollection().models.length,
      ),
    );
    take(user, {
      gold: 2,
      trap: { weapon_id: 5 },
      mice: [{ mouse_id: 7, num_catches: 3 }],
      inventory: [{ item_id: 20, quantity: 4 }],
      journals: [{ template: "caught" }],
    });
    expect(seen).toEqual([5, 3, 4, 1]);
    expect(Object.keys(user.attributes)).toEqual(["gold"]);
  });

  test("changes only what it holds; a list in it is complete", () => {
    const user = new UserModel();
    take(user, {
      name: "Ann",
      gold: 1,
      trap: { weapon_id: 5, base_id: 6 },
      inventory: [
        { item_id: 20, quantity: 4 },
        { item_id: 21, quantity: 1 },
      ],
      journals: [{ template: "caught" }],
    });
    take(user, { gold: 2, trap: { base_id: 7 }, inventory: [{ item_id: 20, quantity: 4 }] });
    expect(user.attributes).toEqual({ name: "Ann", gold: 2 });
    expect(user.getTrap().attributes).toEqual({ weapon_id: 5, base_id: 7 });
    expect(user.getInventory().models.map(entry => entry.get("item_id"))).toEqual([20]);
    expect(user.getJournalEntryCollection().models).toHaveLength(1);
  });

  test("moves and promotes no player when it writes the same place and title as texts", () => {
    const user = new UserModel({ environment_id: 4, title_id: 9 });
    const changed = vi.fn();
    user.on("change", changed);
    take(user, { environment_id: "4", title_id: "9" });
    expect(changed).not.toHaveBeenCalled();
  });

  test("may write its numbers as texts; a name of digits stays one", () => {
    const user = new UserModel();
    take(user, { gold: "12", name: "007", trap: { power: "5", bait_id: null } });
    expect(user.attributes).toEqual({ gold: 12, name: "007" });
    expect(user.getTrap().attributes).toEqual({ power: 5 });
  });

  test("keeps the state of the place for whoever can read it, once", () => {
    const user = new UserModel();
    const read = vi.fn(record({ speed: number }));
    take(user, { location_stats: { speed: "7", sails: 4 } });
    expect(user.read("location_stats", read)).toEqual({ speed: 7 });
    take(user, { gold: 1, location_stats: { speed: "7", sails: 4 } });
    user.read("location_stats", read);
    expect(read).toHaveBeenCalledOnce();
    take(user, { location_stats: { speed: 8 } });
    expect(user.read("location_stats", read)).toEqual({ speed: 8 });
  });

  test("may write its lists by number", () => {
    const user = new UserModel();
    take(user, {
      mice: { 1: { mouse_id: 7, num_catches: 3 } },
      inventory: { 20: { item_id: 20, quantity: 4 } },
    });
    expect(user.getUserMouseCollection().getNumCatches(7)).toBe(3);
    expect(user.getInventory().getNumOfItem(20)).toBe(4);
  });

  test("may lack anything or hold null", () => {
    const user = new UserModel();
    const nothing = { trap: null, mice: null, inventory: null, journals: null };
    take(user, { ...nothing, current_tournament: null, last_activeturn_timestamp: 1 });
    giveCatalogue({});
    expect([user.getBait(), user.getTitle(), user.getTitleIcon(), user.getEnvironment()]).toEqual(
      Array(4).fill(undefined),
    );
    expect([user.hasBait(), user.hasTrinket(), user.hasConduit(), user.isInTrain()]).toEqual(
      Array(4).fill(false),
    );
  });
});

describe("the horn", () => {
  test("counts on the device's clock, from the first record that tells the seconds", () => {
    const user = new UserModel();
    expect(user.isActiveTurnAllowed()).toBe(true);

    const seen: number[] = [];
    user.on("change:last_activeturn_timestamp", () => seen.push(user.getNextActiveTurnSeconds()));
    const record = { last_activeturn_timestamp: 1, next_activeturn_seconds: 900 };
    take(user, record);
    expect(seen).toEqual([900]);

    vi.setSystemTime((NOW + 100) * 1000);
    take(user, { ...record, gold: 5 });
    expect(user.getNextActiveTurnSeconds()).toBe(800);
    expect(user.isActiveTurnAllowed()).toBe(false);

    take(user, { last_activeturn_timestamp: 2, next_activeturn_seconds: 900 });
    expect(user.getNextActiveTurnSeconds()).toBe(900);

    vi.setSystemTime((NOW + 1001) * 1000);
    expect(user.getNextActiveTurnSeconds()).toBe(0);
    expect(user.isActiveTurnAllowed()).toBe(true);
  });

  test("rests no longer when the device's clock is set back", () => {
    const page = vi.spyOn(performance, "now").mockReturnValue(5000);
    const user = new UserModel({ next_activeturn_seconds: 900 });
    page.mockReturnValue(65_000);
    vi.setSystemTime((NOW - 10_800) * 1000);
    expect(user.getNextActiveTurnSeconds()).toBe(840);
  });
});

test("a tournament's end stays known when a record without one follows", () => {
  const user = new UserModel();
  take(user, { current_tournament: { status: "active", seconds_remaining: 60 } });
  expect(user.isInActiveTournament()).toBe(true);
  take(user, { current_tournament: null });
  expect(user.isInActiveTournament()).toBe(false);
  expect(user.tournamentSecondsRemainingTimestamp).toBe(NOW + 60);
});

test.each([
  ["wx_12", false],
  ["12wx_", true],
  [1234, true],
])("a login by the social network: %s", (sn_user_id, isConnected) => {
  expect(new UserModel({ sn_user_id }).hasFacebookConnected()).toBe(isConnected);
});

test("a hunter counts as online for an hour after the last horn", () => {
  expect(new UserModel({ last_active_timestamp: NOW - 3599 }).isOnline()).toBe(true);
  expect(new UserModel({ last_active_timestamp: NOW - 3600 }).isOnline()).toBe(false);
});

test("an armed bait or charm counts only while there is some left", () => {
  const user = new UserModel();
  take(user, { trap: { bait_id: 1, trinket_id: "2" }, inventory: [{ item_id: 2, quantity: 1 }] });
  expect([user.hasBait(), user.hasTrinket()]).toEqual([false, true]);
  take(user, { inventory: [{ item_id: "1", quantity: 3 }] });
  expect([user.getArmedBaitQuantity(), user.hasTrinket()]).toEqual([3, false]);
});

test("trap hints are asked for once, and again when the player has changed", async () => {
  const hints = { bait: ["1", "brie"], base: [], weapon: [], trinket: [] };
  answer("get/hint/bait,base,weapon,trinket", hints);
  const user = new UserModel();
  const load = () => new Promise(success => user.loadTrapHints({ success }));
  expect(await load()).toEqual(hints);
  await load();
  expect(requests).toHaveLength(1);
  user.set({ environment_id: 5 });
  await load();
  expect(requests).toHaveLength(2);
});
