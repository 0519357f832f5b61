/*
 * Walks through the gold shops as a player does: opening shelves, choosing a quantity, buying and
 * selling, with the lessons that beginners see on the way. Before each test the catalogue and the
 * shop answers are set and begin() starts a session with a new player; tests that need another
 * player call begin() again, and a later answer for the same path takes the place of the earlier
 * one. Screens are drawn into document.body, where the helpers read and tap them, while boxes and
 * requests are collected by the shared helpers.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { goldShops } from "#controllers/goldShops";
import { Client } from "#core/Client";
import { Dispatcher, type OverlayRequest } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import { globals } from "#globals";
import type { ShopListingEntry } from "#models/ShopListing";
import { UserModel } from "#models/UserModel";
import type { UserRecord } from "#models/UserRecord";
import type { AppRouter } from "#routers/AppRouter";
import { Events } from "#utils/Events";
import {
  hasPurchasedBait,
  hasPurchasedTrap,
  setHasCompletedTutorial,
  setHasPurchasedBait,
  setHasPurchasedTrap,
} from "#utils/IntroV2Util";
import { giveCatalogue } from "../catalogue";
import { boxes, settled, tap, textOf } from "../screen";
import { answer, loseAnswer, requests } from "../server";

/**
 * The ids appear in paths such as "action/purchase/1/10", which buys ten cheddar. 99, used below,
 * is deliberately in no catalogue list.
 */
const [CHEDDAR, BRIE, SPRING, GEAR, CREDIT, CHARM, HOOK, MAP, BOARD] = [1, 2, 3, 4, 5, 6, 7, 8, 9];
const [MEADOW, TOWN] = [1, 2];

const addresses: string[] = [];
Dispatcher.on("ui.gameContent", view => document.body.replaceChildren(view.render().element));
Dispatcher.on("session.updateUser", record => Session.updateUser(record));
// Only addresses that are to be opened count; mere changes of the address bar are ignored.
Dispatcher.on("route.navigate", (address, options) => {
  if (options?.trigger) addresses.push(address);
});

const page = (): string | undefined => textOf(document.body);
/**
 * The text must match exactly, and without a match nothing is tapped, so a missing button shows up
 * only in the expectations that follow.
 */
const tapButton = (text: string): void => {
  const buttons = [...document.querySelectorAll<HTMLElement>(".aquaButton, .presets button")];
  buttons.find(button => textOf(button) === text)?.click();
};
const names = (): (string | undefined)[] =>
  [...document.querySelectorAll(".pictureRow .name")].map(textOf);
const asked = (): string[] => requests.map(({ path }) => path).splice(0);

/**
 * Unless told otherwise an item costs 10 gold and sells for 4, which the sums in the tests below
 * rest on.
 */
const terms = (item_id: number, more: Partial<ShopListingEntry> = {}): ShopListingEntry => ({
  ...{ item_id, cost: 10, refund: 4, item_costs: {}, item_requirements: {}, css_tag: "" },
  ...more,
});
const item = (item_id: number, type: string) => ({ item_id, type, name: type });

let user: UserModel;

/**
 * The session's start is announced before the new player is set, so that what was kept for the
 * previous one is gone. `more` comes last and replaces whole fields: an inventory given there
 * leaves none of the default items.
 */
function begin(more: Partial<UserRecord> = {}): void {
  Dispatcher.trigger("session.starting");
  user = new UserModel({
    sn_user_id: "wx_1",
    num_active_turns: 1000,
    environment_id: MEADOW,
    gold: 500,
    inventory: [
      { item_id: CHEDDAR, quantity: 3 },
      { item_id: CREDIT, quantity: 1 },
    ],
    ...more,
  });
  Session.setUser(user);
}

beforeEach(() => {
  addresses.length = 0;
  giveCatalogue({
    bait: [item(CHEDDAR, "cheddar_cheese"), item(BRIE, "brie_cheese")].map(cheese => ({
      ...cheese,
      classification: "bait",
    })),
    weapon: [{ ...item(SPRING, "spring"), classification: "weapon" }],
    base: [{ ...item(BOARD, "board"), classification: "base" }],
    crafting_item: [{ ...item(GEAR, "gear"), classification: "crafting_item" }],
    stat: [{ ...item(CREDIT, "prize_credit_stat_item"), classification: "stat" }],
    trinket: [{ ...item(CHARM, "charm"), classification: "trinket" }],
    trinket_slot: [{ ...item(HOOK, "hook"), classification: "trinket_slot" }],
    map_piece: [{ ...item(MAP, "map"), classification: "map_piece" }],
    environments: [
      { environment_id: MEADOW, type: "meadow", name: "Meadow" },
      { environment_id: TOWN, type: "town", name: "Town" },
    ],
  });
  // Goods come both keyed by type and as a plain list, and the shelves must read either. Two
  // entries carry the unknown id 99, and the base shop is there but empty.
  answer("get/shop/meadow/all", {
    bait: { cheddar_cheese: terms(CHEDDAR), gone_cheese: terms(99) },
    weapon: { spring: terms(SPRING, { item_costs: { gear: 2 } }) },
    trinket: { charm: terms(CHARM) },
    trinket_slot: [terms(HOOK), terms(99)],
    base: [],
  });
  answer("get/shop/town/all", {});
  // In the King's Cart the same spring costs no gold but one King's Credit, which the default
  // player has.
  answer("get/shop/kings_arms/all/isKingsCart", {
    weapon: { spring: terms(SPRING, { cost: 0, item_costs: { prize_credit_stat_item: 1 } }) },
  });
  begin();
});

describe("the shelves", () => {
  test("are asked for once, and again for another place, version, player or cart", async () => {
    await goldShops.showCategories();
    await goldShops.showShop("bait");
    await goldShops.showItem("cheddar_cheese");
    // Three screens of one place share a single request.
    expect(asked()).toEqual(["get/shop/meadow/all"]);
    user.set({ environment_id: TOWN });
    await goldShops.showShop("bait");
    await goldShops.showShop("weapon", true);
    // Coming back from the cart asks for the town again, since the shelves of the cart have
    // replaced it.
    await goldShops.showShop("bait");
    Client.gameVersion = "2";
    await goldShops.showShop("bait");
    begin({ environment_id: TOWN });
    await goldShops.showShop("bait");
    // asked() tells all requests of the test so far, so the first, checked above, is cut off. The
    // five left belong to the new place, the cart, the way back from it, the new version and the
    // new player, in that order.
    expect(asked().slice(1)).toEqual([
      "get/shop/town/all",
      "get/shop/kings_arms/all/isKingsCart",
      "get/shop/town/all",
      "get/shop/town/all",
      "get/shop/town/all",
    ]);
  });

  test("what the catalogue doesn't know is left out; hooks hang before charms", async () => {
    await goldShops.showShop("bait");
    expect(names()).toEqual(["cheddar_cheese"]);
    // Hooks are goods of their own kind, trinket_slot, but are listed in the trinket shop, ahead
    // of the charms.
    await goldShops.showShop("trinket");
    expect(names()).toEqual(["hook", "charm"]);
  });

  test.each([
    [20, ["cheddar_cheese"]],
    [80, ["cheddar_cheese", "brie_cheese"]],
  ])("after %i hunts, of which this phone knows none, there is: %j", async (hunts, goods) => {
    answer("get/shop/meadow/all", {
      bait: { cheddar_cheese: terms(CHEDDAR), brie_cheese: terms(BRIE) },
    });
    begin({ num_active_turns: hunts });
    // The phone has no note of a finished tutorial, so the number of hunts has to decide. Both
    // rows show the Marketplace, but brie is held back at 20 hunts and there at 80.
    setHasCompletedTutorial(false);
    await goldShops.showShop("bait");
    expect(names()).toEqual([...goods, "Marketplace"]);
  });

  test("an empty shop is shut in a place, and left out of the King's Cart", async () => {
    await goldShops.showCategories();
    const shut = [...document.querySelectorAll(".shopDoor.disabled .name")].map(textOf);
    expect(shut).toEqual(["General Store", "Cartographer"]);
    // The cart can be asked for by either of two arguments, and both must give the same page: only
    // the weapons, as nothing else is in its answer.
    for (const form of [[true], [false, true]]) {
      await goldShops.showCategories(...form);
      expect(names()).toEqual(["Weapons"]);
      expect(page()).toContain("You have 1 King's Credit");
    }
    await goldShops.showShop("base");
    expect(page()).toContain("This store is not available at the Meadow");
  });

  // The meadow doesn't stock brie, so the player is sent to "shops". The kept shelves may be out
  // of date then, which is why the next look makes a second request.
  test("an item that isn't there leads back to the shops, which are looked at anew", async () => {
    await goldShops.showItem("brie_cheese");
    expect(addresses).toEqual(["shops"]);
    await goldShops.showCategories();
    expect(asked()).toHaveLength(2);
  });
});

// Each row has a name, the shop, the steps already taken, changes to the player and the lessons
// expected. An empty list of lessons means that no overlay may come up at all.
test.each<[string, string, (() => void)[], Partial<UserRecord>, string[]]>([
  ["cheese is wanted", "bait", [], { inventory: [] }, ["Purchase some Cheddar"]],
  ["cheese is bought", "bait", [() => setHasPurchasedBait(true)], {}, ["Let's return to camp"]],
  ["no trap is bought yet", "weapon", [], {}, []],
  ["a trap is bought", "weapon", [() => setHasPurchasedTrap(true)], {}, ["catch that Steel Mouse"]],
])("a beginner's next step in a shop: %s", async (_, shop, steps, record, lesson) => {
  const said: (string | undefined)[] = [];
  const note = ({ view }: OverlayRequest) => said.push(textOf(view.render().element));
  Dispatcher.on("ui.showOverlayView", note);
  // The lessons need a router only for its events, so a bare Events object will do.
  globals.router = new Events() as AppRouter;
  begin({ num_active_turns: 4, ...record });
  setHasCompletedTutorial(false);
  // The steps are noted once the new session has begun and before the shop opens, because opening
  // it is what brings up the lesson.
  for (const step of steps) step();
  await goldShops.showShop(shop);
  // The Dispatcher is shared by all tests here, so the listener is taken off again; otherwise each
  // row would leave one behind.
  Dispatcher.off("ui.showOverlayView", note);
  expect(said).toEqual(lesson.map(words => expect.stringContaining(words)));
});

describe("a deal", () => {
  const buy = async (id: string, quantity: string): Promise<void> => {
    await goldShops.showItemConfirm(id, "purchase");
    tapButton(quantity);
    tap(".itemPurchaseConfirm");
    await settled();
  };

  test("the price grows with the number, and says what is missing", async () => {
    begin({ inventory: [{ item_id: GEAR, quantity: 5 }] });
    await goldShops.showItemConfirm("spring", "purchase");
    tapButton("2");
    // Two springs cost 2 × 10 gold and 2 × 2 gear, and five gear are enough for that.
    expect(page()).toContain("20 Gold");
    expect(page()).toContain("4 gear (Own: 5)");
    // One gear doesn't pay for even a single spring, so the player can afford 0, although 500 gold
    // alone would buy 50.
    user.set(user.parse({ inventory: [{ item_id: GEAR, quantity: 1 }] }));
    await settled();
    expect(textOf(document.querySelector(".costLine.missing"))).toContain("gear");
    expect(page()).toContain("You can afford 0.");
  });

  test("a choice outlives a change of the purse, and ends with the deal", async () => {
    answer("action/purchase/1/50", {});
    await goldShops.showItemConfirm("cheddar_cheese", "purchase");
    tapButton("50");
    // At 10 gold each, 499 gold buys 49, one less than chosen. The choice of 50 is kept, though,
    // and becomes valid again with 700 gold.
    user.set({ gold: 499 });
    await settled();
    expect(page()).toContain("You can afford 49. Not enough to buy");
    user.set({ gold: 700 });
    await settled();
    tapButton("Buy 50");
    await settled();
    // The answer carried no new purse, so 700 gold still buys 70; only the choice has been
    // dropped, so that the next tap can't repeat the deal.
    expect(page()).toContain("You can afford 70. Choose a quantity");
  });

  test("what was bought is armed with one tap, and the shelves are looked at anew", async () => {
    answer("action/purchase/1/10", {});
    answer("action/arm/1", {});
    await buy("cheddar_cheese", "10");
    expect(boxes.at(-1)?.title).toBe("Purchased!");
    const [arm] = boxes.at(-1)?.extraButtons ?? [];
    expect(arm?.buttonText).toBe("Arm");
    // The box isn't drawn here, so its button is worked by calling the callback with a function
    // that does nothing.
    arm?.buttonCallback?.(() => {});
    await settled();
    expect(requests.at(-1)?.path).toBe("action/arm/1");
    await goldShops.showShop("bait");
    expect(requests.at(-1)?.path).toBe("get/shop/meadow/all");
  });

  // The code inside the error differs while the HTTP status is 400 both times, so the message must
  // not depend on that code.
  test.each([400, 50])("a refusal (%i) says why; that of a sale has its own words", async code => {
    const refusal = { error: { code, message: "Sold out." } };
    answer("action/purchase/1/10", refusal, { status: 400 });
    answer("action/sell/1/1", refusal, { status: 400 });
    await buy("cheddar_cheese", "10");
    expect(boxes.at(-1)).toMatchObject({ title: "Oops!", message: "Sold out." });
    await goldShops.showItemConfirm("cheddar_cheese", "sell");
    tapButton("1");
    tap(".itemPurchaseConfirm");
    await settled();
    expect(boxes.at(-1)?.message).toContain("don't currently have this item armed");
  });

  // The player had 3 cheeses. With 13 the ten have arrived and the choice is cleared; with 3 the
  // purchase didn't happen and "Buy 10" stays ready for another try.
  test.each([
    [13, "Purchased!", "Choose a quantity"],
    [3, "Hmm.", "Buy 10"],
  ])(
    "with %i cheeses after a lost answer, the player reads: %s",
    async (quantity, title, button) => {
      answer("action/purchase/1/10", loseAnswer);
      const inventory = [{ item_id: CHEDDAR, quantity }];
      answer("get/user/me", { sn_user_id: "wx_1", gold: 500, inventory });
      // The faked clock still moves along with the real one, so that settled() can end. The jump
      // of 15 seconds then covers the wait until the player's record is fetched and compared.
      vi.useFakeTimers({ shouldAdvanceTime: true });
      await buy("cheddar_cheese", "10");
      await vi.advanceTimersByTimeAsync(15_000);
      expect(boxes.at(-1)?.title).toBe(title);
      expect(textOf(document.querySelector(".itemPurchaseConfirm"))).toBe(button);
    },
  );

  // The cheeses are 3 before and after, so the gold must help decide. Still 500 means that nothing
  // was sold. 504 is exactly one refund of 4 more, which speaks for a sale while the cheeses speak
  // against it, so the player is told that it is unknown.
  test.each([
    ["500 gold", 500, "before it was done. Please try again."],
    ["the gold for it", 504, "nobody knows yet whether it was done."],
  ])(
    "with as many cheeses as before a lost sale, and %s, the player is told what is true",
    async (_, gold, words) => {
      answer("action/sell/1/1", loseAnswer);
      // A friend may have sent one.
      const inventory = [{ item_id: CHEDDAR, quantity: 3 }];
      answer("get/user/me", { sn_user_id: "wx_1", gold, inventory });
      vi.useFakeTimers({ shouldAdvanceTime: true });
      await goldShops.showItemConfirm("cheddar_cheese", "sell");
      tapButton("1");
      tap(".itemPurchaseConfirm");
      await vi.advanceTimersByTimeAsync(15_000);
      expect(boxes.at(-1)?.message).toContain(words);
    },
  );

  test("the King's Cart says where its goods come from", async () => {
    answer("action/purchase/3/1", {});
    await goldShops.showItemConfirm("spring", "purchase", true);
    tapButton("1");
    tap(".itemPurchaseConfirm");
    await settled();
    // The purchase has to name the cart as its location, since the player is in the Meadow, where
    // the same spring has another price.
    expect(requests.at(-1)).toMatchObject({ fields: { location: "kings_arms" } });
  });

  test("a beginner's new trap is a weapon: a base is only logged", async () => {
    answer("get/shop/meadow/all", {
      base: { board: terms(BOARD) },
      weapon: { spring: terms(SPRING) },
    });
    begin({ num_active_turns: 3 });
    const logEvent = vi.spyOn(WexholtEventTracker, "logEvent").mockImplementation(() => {});
    // The base must be bought first: once the weapon has set the note of a purchased trap, it
    // would hide a base that sets it wrongly.
    for (const [type, id, isTrap] of [
      ["board", BOARD, false] as const,
      ["spring", SPRING, true] as const,
    ]) {
      answer(`action/purchase/${id}/1`, {});
      await buy(type, "1");
      expect(logEvent.mock.lastCall).toEqual(["purchase_trap_component"]);
      expect(hasPurchasedTrap()).toBe(isTrap);
    }
  });

  test("maps come from afar", async () => {
    answer("get/shop/town/all/isKingsCart", { map_piece: { map: terms(MAP) } });
    answer("action/purchase/8/5", {});
    // The player is in the Meadow, so the shelves have to be those of the town named here, and the
    // purchase must name it too.
    await goldShops.showCartographer("town");
    tap(".pictureRow .aquaButton");
    const choice = boxes.at(-1)?.view?.render().element;
    // The second preset is 5, as the path of the answer shows. The view lives in a box and not in
    // the document, so it is searched directly.
    choice?.querySelectorAll<HTMLElement>(".clickForPreSetQty")[1]?.click();
    choice?.querySelector<HTMLElement>(".itemPurchaseConfirm")?.click();
    await settled();
    expect(requests.at(-1)).toMatchObject({ fields: { location: "town" } });
    expect(boxes.at(-1)?.title).toBe("You purchased:");
  });

  test("a link that names no place can't lead the request anywhere else", async () => {
    // Slashes and the question mark are encoded, so the whole text stays one segment of the path
    // and can't climb out of "get/shop".
    const path = "get/shop/..%2F..%2Faction%2Fteam%3F/all/isKingsCart";
    answer(path, {});
    await goldShops.showCartographer("../../action/team?");
    expect(asked()).toEqual([path]);
  });
});

describe("a new hunter", () => {
  beforeEach(() => {
    globals.router = new Events() as AppRouter;
    // Replaces the player that the outer beforeEach has made. 45 gold at 10 each pays for 4
    // cheddar with 5 gold left over, hence "Buy 4".
    begin({ num_active_turns: 6, gold: 45, inventory: [{ item_id: CHEDDAR, quantity: 0 }] });
    setHasCompletedTutorial(false);
  });

  test("finds cheddar alone, and gets as much as they can pay for", async () => {
    answer("action/purchase/1/4", {});
    await goldShops.showShop("bait");
    expect(names()).toEqual(["cheddar_cheese"]);
    // Buys straight from the list, without the confirmation page that the deals above go through.
    tapButton("Buy 4");
    await settled();
    expect(requests.at(-1)?.path).toBe("action/purchase/1/4");
    expect(hasPurchasedBait()).toBe(true);
  });
});
