/*
 * Plays the card game in its message box against prepared server replies. A test opens the box
 * with some stats, taps cards or buttons through the helpers of open, and reads back the words,
 * the state of the cards and the requests sent. Purchases don't reach a shop: they collect in
 * orders, where a test can complete one by calling its success callback.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import type { PurchaseManager, PurchaseOptions } from "#core/PurchaseManager";
import { Session } from "#core/Session";
import { globals } from "#globals";
import { UserModel } from "#models/UserModel";
import { SpookyShuffleMessageBoxView } from "#views/environment_stat/SpookyShuffleMessageBoxView";
import { giveCatalogue } from "../../catalogue";
import { boxes, settled, textOf } from "../../screen";
import { answer, requests } from "../../server";

const PATH = "action/spookyshuffle";
const brie = { item_type: "brie", item_qty: 3 };
const gold = { item_type: "gold", item_qty: 1500 };
/**
 * The highest tier is locked, so the best one a player can have here is the middle one.
 */
const tiers = [
  { type: "low", name: "Low" },
  { type: "middle", name: "Middle" },
  { type: "high", name: "High", is_locked: true },
];

let orders: PurchaseOptions[];

// Runs before each test, so that the catalogue, the rewards on sale, the purchase manager and the
// user start afresh and no order is left from the test before.
beforeEach(() => {
  giveCatalogue({
    bait: [
      { item_id: 1, type: "brie", name: "Brie" },
      { item_id: 2, type: "gold", name: "Gold" },
    ],
  });
  globals.objectFactory.donationRewardCollection.reset([
    { donation_reward_type_id: 1, type: "spooky_shuffle_upgrade_ios", externalSku: "dust" },
    { donation_reward_type_id: 2, type: "spooky_shuffle_pack_ios", externalSku: "tickets" },
  ] as never);
  orders = [];
  // Keeps the order instead of carrying it out. Nothing is paid until a test calls the order's own
  // success.
  const purchase = (order: PurchaseOptions) => void orders.push(order);
  globals.purchaseManager = { purchase } as PurchaseManager;
  Session.setUser(new UserModel());
});

/**
 * Renders the box for a game that is under way with no pairs found. The given stats are spread
 * last and so override these defaults. The helpers query the element anew on each call, so they
 * also see what was drawn after a reply.
 */
function open(stats: object) {
  const game = new SpookyShuffleMessageBoxView({
    stats: { is_activated: true, shuffle_num_sets: 0, reward_tiers: tiers, ...stats },
  });
  const { element } = game.render();
  const all = (selector: string) => [...element.querySelectorAll<HTMLElement>(selector)];
  return {
    game,
    press: (selector: string) => all(selector)[0]?.click(),
    pick: (index: number) => all(`[data-index="${index}"]`)[0]?.click(),
    says: () => textOf(all(".spookyWords")[0]),
    text: () => textOf(element),
    /** The cards that aren't face down. */
    open: () =>
      all(".cardButton:not(.untouched)").map(
        card => `${card.dataset.index} ${card.className.match(/loading|mismatch|matched|flipped/)}`,
      ),
    /** The cards by their numbers, and "-" where none lies. */
    places: () => all(".cards > *").map(card => card.dataset.index ?? "-"),
  };
}

test("the last two cards lie between two empty places", () => {
  const { places } = open({});
  // 18 cards and 2 gaps make 20 places. The gaps flank cards 16 and 17, which centres the last
  // row.
  expect(places().slice(-4)).toEqual(["-", "16", "17", "-"]);
  expect(places()).toHaveLength(20);
});

// The cards come as a list in one row and as an object keyed by card number in another, and the
// matches as 1 or 0. Both cards of the pair count as matched, so it is the presence of a key that
// matters, not its value.
test.each<[string, object, string, string[]]>([
  ["a new board", {}, "Match each card with its twin!", []],
  [
    "card 0 open",
    { shuffle_last_picked: 0, shuffle_cards: [brie] },
    "Find this card's twin!",
    ["0 flipped"],
  ],
  [
    "some pairs",
    { shuffle_num_sets: 1, shuffle_cards: { 3: brie, 9: brie }, shuffle_matches: { 3: 1, 9: 0 } },
    "Match each card with its twin!",
    ["3 matched", "9 matched"],
  ],
  [
    "all pairs",
    { is_completed: true, shuffle_num_sets: 9 },
    "Wow, you've found all the spooky matches!",
    [],
  ],
])("opened with %s, the game says how things stand", (_, stats, words, cards) => {
  const game = open(stats);
  expect(game.says()).toBe(words);
  expect(game.open()).toEqual(cards);
});

test("two cards that don't match are shown for a while, and no other can be turned", async () => {
  // Just the timeouts are faked, since the time for which a wrong pair stays visible is what this
  // test steps through.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const { pick, open: cards, says } = open({ shuffle_last_picked: 4, shuffle_cards: { 4: gold } });
  // The reply no longer lists the two cards as open. Their faces come from results alone, which is
  // what the box shows before it turns them back.
  answer(PATH, {
    shuffle_last_picked: null,
    shuffle_cards: {},
    shuffle_num_sets: 0,
    results: { 4: gold, 5: brie },
  });
  // Card 4 is open already, so this tap does nothing. Card 5 sends the request, and card 6 is
  // refused while that one is loading.
  pick(4);
  pick(5);
  pick(6);
  expect(cards()).toEqual(["4 flipped", "5 loading"]);
  await vi.advanceTimersByTimeAsync(100);
  expect(says()).toBe("Those cards don't match.");
  expect(cards()).toEqual(["4 mismatch", "5 mismatch"]);
  // This tap falls into the time in which the wrong pair is shown and has to be ignored as well.
  pick(6);
  await vi.advanceTimersByTimeAsync(1500);
  expect(cards()).toEqual([]);
  // Four taps led to a single request, the one for card 5.
  expect(requests).toHaveLength(1);
});

test("the ninth pair ends the board, and half of its bonus lies on either side", async () => {
  const { pick, says, text, press } = open({
    shuffle_num_sets: 8,
    shuffle_last_picked: 0,
    shuffle_cards: { 0: brie },
    completed_reward_qty: 15,
  });
  answer(PATH, {
    shuffle_last_picked: null,
    shuffle_cards: { 0: brie, 1: brie },
    shuffle_matches: { 0: true, 1: true },
    shuffle_num_sets: 9,
    is_completed: true,
  });
  pick(1);
  await vi.waitFor(() => expect(says()).toBe("You found all matches!"));
  // 15 is split into two halves of 7.5, one for each side, and the half isn't rounded.
  expect(text()?.match(/7\.5 Bonus/g)).toHaveLength(2);
  // Leaving the finished board leads back to the welcome page within the same box.
  press(".doneButton");
  expect(text()).toContain("Welcome to Zodure Zuzavuv!");
});

test("a refused card turns back, and tickets can be bought", async () => {
  answer(PATH, { error: { code: 400, message: "No ticket." } }, { status: 400 });
  const { pick, open: cards } = open({});
  pick(1);
  await vi.waitFor(() => expect(boxes[0]?.title).toBe("Oops!"));
  await settled();
  // Card 1 was loading when the refusal came. It must not stay in that state, or it would look as
  // if it were still being turned.
  expect(cards()).toEqual([]);
  // The first extra button of the error box orders the ticket pack, not the upgrade.
  boxes[0]?.extraButtons?.[0]?.buttonCallback?.(() => {});
  expect(orders[0]?.externalSku).toBe("tickets");
});

test("two taps begin one game, with the best rewards that are open", async () => {
  answer(PATH, {});
  const { press, places } = open({ is_activated: false });
  // The second tap comes before the first has been answered and must not start, or charge for,
  // another game.
  press(".newGameButton");
  press(".newGameButton");
  await vi.waitFor(() => expect(places()).toHaveLength(20));
  // High is locked, so middle is sent. Comparing the whole list also proves that there was just
  // one request.
  expect(requests.map(({ fields }) => fields)).toEqual([
    expect.objectContaining({ action: "start_new_game", reward_tier: "middle" }),
  ]);
});

test("a reply without a wrong pair leaves the other cards free", async () => {
  // Here results is an empty list, not an object with two cards. If it were taken for a wrong
  // pair, the board would stay blocked and the second tap below would send nothing.
  answer(PATH, { shuffle_last_picked: 1, shuffle_cards: { 1: brie }, results: [] });
  const { pick, open: cards } = open({});
  pick(1);
  await vi.waitFor(() => expect(cards()).toEqual(["1 flipped"]));
  pick(2);
  await vi.waitFor(() => expect(requests).toHaveLength(2));
});

test("a player who has paid for the upgraded game gets it, also if they have closed the popup meanwhile", async () => {
  answer(PATH, {});
  const { press, game } = open({ is_activated: false });
  press(".newGamePlusButton");
  press(".upgradeButton");
  // The box is closed while the purchase is still open, and success is called only afterwards.
  game.close();
  orders[0]?.success?.({} as never);
  await vi.waitFor(() => expect(boxes).toHaveLength(1));
  // The game comes back in a new box, so its view is rendered here to look at the upgraded board.
  const again = boxes[0]?.view?.render().element;
  expect(again?.querySelector(".cards.upgraded")).not.toBeNull();
  expect(requests[0]?.fields.action).toBe("start_new_game_plus");
  Dispatcher.trigger("ui.leaveScreen");
});
