/*
 * Drives the list of saved trap setups through the real page: the Dispatcher handlers draw each
 * screen into document.body, note its title and merge user records into the shared `user`. open()
 * must come first in a test, as it makes that player, hands it to the Session and shows the list.
 * A test then queues answers, taps, and reads what follows from the requests, titles, boxes or
 * page. Tapping starts work that nobody returns a promise for, hence the waitFor and settled
 * calls.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { openScreen } from "#controllers/openScreen";
import { TrapController } from "#controllers/TrapController";
import { TrapFavouriteController } from "#controllers/TrapFavouriteController";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { View } from "#ui/View";
import { MessageBoxView } from "#views/MessageBoxView";
import { giveCatalogue } from "../catalogue";
import { boxes, settled, tap, textOf } from "../screen";
import { answer, requests } from "../server";

/**
 * These ids turn up in the request paths: "action/arm/1,4,5" arms the net, the wood and the brie.
 */
const [NET, TUB, SILK, WOOD, BRIE, CHARM, CREDIT, HAMMER] = [1, 2, 3, 4, 5, 6, 7, 8];
const FAVOURITE = "action/trapfavourite";

let user: UserModel;
const titles: unknown[] = [];
Dispatcher.on("navigate", ({ title }) => titles.push(title));
Dispatcher.on("ui.gameContent", view => document.body.replaceChildren(view.render().element));
// Only the trap's address is followed, by calling the controller directly, so tests know that the
// player has arrived by the title "Trap Control".
Dispatcher.on("route.navigate", address => {
  if (address === "trap") TrapController.showTrapControl();
});
Dispatcher.on("session.updateUser", record => user.set(user.parse(record)));

/**
 * The parts come after the defaults, so a null among them empties that part of the setup.
 */
const setup = (name: string, parts: object = {}) => ({
  ...{ weapon_id: NET, base_id: WOOD, bait_id: BRIE, trinket_id: null, skin_id: null },
  ...parts,
  name,
});

/** A player with these setups, who owns one of everything but the tub. */
async function open(setups: (object | null)[], slots = 3, credit = 99): Promise<void> {
  // A new player for each call. The trap wears a net, a charm and a silk skin, which is why arming
  // a setup without charm and skin has something to take off.
  user = new UserModel();
  const inventory = [NET, SILK, WOOD, BRIE, CHARM, HAMMER].map(item_id => ({
    item_id,
    quantity: 1,
  }));
  const record = {
    trap: { weapon_id: NET, trinket_id: CHARM, weapon_skin_item_id: SILK },
    inventory: [...inventory, { item_id: CREDIT, quantity: credit }],
    trap_favourite: { favourite_traps: setups, max_trap_favourite_slots: slots },
  };
  user.set(user.parse(record));
  Session.setUser(user);
  await TrapFavouriteController.showFavouriteList();
}

/**
 * Requests without an action or a slot leave trailing blanks after the join, which trim removes,
 * so they read as the bare path.
 */
const sent = () =>
  requests.map(({ path, fields }) => [path, fields.action, fields.slot].join(" ").trim());
/**
 * Before a box is there an empty one is drawn, so a waitFor around this sees a wrong text and
 * tries again.
 */
const boxText = () => textOf(new MessageBoxView(boxes.at(-1) ?? {}).render().element);

beforeEach(() => {
  titles.length = 0;
  giveCatalogue({
    weapon: [
      { item_id: NET, type: "net", name: "Net", classification: "weapon" },
      { item_id: TUB, type: "tub", name: "Tub", classification: "weapon" },
      {
        item_id: HAMMER,
        type: "hammer",
        name: "Hammer",
        classification: "weapon",
        min_points: 900,
      },
    ],
    skin: [
      { item_id: SILK, type: "silk", name: "Silk", component_type: "net", classification: "skin" },
    ],
    base: [{ item_id: WOOD, type: "wood", name: "Wood", classification: "base" }],
    bait: [{ item_id: BRIE, type: "brie", name: "Brie", classification: "bait" }],
    trinket: [{ item_id: CHARM, type: "charm", name: "Charm", classification: "trinket" }],
    stat: [{ item_id: CREDIT, type: "prize_credit_stat_item", name: "King's Credit" }],
  });
});

test("each slot shows its setup, whose name is text, or that it is free", async () => {
  // The third setup names the tub, which the player doesn't own, and still gets its "Arm" button;
  // what is missing only matters on tapping it.
  await open([setup("<b>A</b>"), null, setup("C", { weapon_id: TUB })]);
  const cards = [...document.querySelectorAll("section")].map(textOf);
  expect(cards).toEqual([
    "<b>A</b> Arm",
    "Available slot! Create",
    "C Arm",
    expect.stringContaining("Extra favourite trap slot"),
  ]);
  // With 99 credits the player is one short of the price of 100, so the button is disabled and
  // tapping it opens no box.
  expect(document.querySelectorAll(".buyKingCreditButton.disabled")).toHaveLength(1);
  tap(".buyKingCreditButton");
  expect(boxes).toEqual([]);

  // Here the credits would do, but with 15 slots nothing more is offered.
  await open([], 15, 100);
  expect(document.querySelector(".moreSlots")).toBeNull();
});

describe("arming a setup", () => {
  test("arms what it names, takes off the rest, and shows the trap", async () => {
    await open([null, setup("B")]);
    answer("action/arm/1,4,5", {});
    const emptied = { trap: { trinket_id: null, weapon_skin_item_id: null } };
    answer("action/disarmclassification/trinket,skin", { user: emptied });
    answer(FAVOURITE, {});
    tap(".armButton");
    await vi.waitFor(() => expect(titles.at(-1)).toBe("Trap Control"));
    // Arming comes first, then taking off, then noting the current setup. The slot is counted from
    // 0 with the free ones included, so "B" behind one free slot is 1.
    expect(sent()).toEqual([
      "action/arm/1,4,5",
      "action/disarmclassification/trinket,skin",
      `${FAVOURITE} current_favourite 1`,
    ]);
  });

  test("goes on when the rest can't be taken off", async () => {
    // An empty string counts as no bait, just as null does. Weapon and base are empty too, yet
    // they aren't among what is taken off.
    await open([setup("A", { weapon_id: null, base_id: null, bait_id: "" })]);
    const error = { code: 500, message: "Busy." };
    answer("action/disarmclassification/bait,trinket,skin", { error }, { status: 500 });
    answer(FAVOURITE, {});
    tap(".armButton");
    await vi.waitFor(() => expect(titles.at(-1)).toBe("Trap Control"));
    expect(sent().at(-1)).toBe(`${FAVOURITE} current_favourite 0`);
  });

  test("leaves a player who has gone elsewhere meanwhile where they are", async () => {
    await open([setup("A", { bait_id: null })]);
    // Holds back the answer to arming, so that the player can open the Camp in between.
    let send = (_reply: object) => {};
    answer("action/arm/1,4", () => new Promise(resolve => (send = resolve)));
    answer("action/disarmclassification/bait,trinket,skin", {});
    answer(FAVOURITE, {});
    tap(".armButton");
    await vi.waitFor(() => expect(requests).toHaveLength(1));
    await openScreen({ title: "Camp", view: async () => new View() });
    send({});
    // The rest of the work is still done for the setup; only the trap screen must not follow.
    // settled() gives it time to show up wrongly before the title is read.
    await vi.waitFor(() => expect(sent().at(-1)).toBe(`${FAVOURITE} current_favourite 0`));
    await settled();
    expect(titles.at(-1)).toBe("Camp");
  });

  test("takes nothing off the trap of the next player", async () => {
    await open([setup("A")]);
    let send = (_reply: object) => {};
    answer("action/arm/1,4,5", () => new Promise(resolve => (send = resolve)));
    tap(".armButton");
    await vi.waitFor(() => expect(requests).toHaveLength(1));
    // With another player in the Session, the late answer must lead neither to a disarm request
    // nor to a current setup, so the count stays at 1.
    Session.setUser(new UserModel());
    send({});
    await settled();
    expect(requests).toHaveLength(1);
  });

  // Both weapons get the same refusal. The server's words are shown only for the hammer, which has
  // min_points in the catalogue; the net gets the general sentence.
  test.each([
    [NET, "You do not own one or more components"],
    [HAMMER, "The hammer is for old hands."],
  ])("stops when the server refuses: with weapon %i", async (weapon_id, reason) => {
    await open([setup("A", { weapon_id })]);
    const error = { code: 400, message: "The hammer is for old hands." };
    answer(`action/arm/${weapon_id},4,5`, { error }, { status: 400 });
    tap(".armButton");
    await vi.waitFor(() => expect(boxText()).toBe(`Failed to arm Trap Setup ${reason} OK`));
    await settled();
    expect(sent()).toHaveLength(1);
  });

  test("points at what is missing instead", async () => {
    // The missing weapon is known before anything is sent: its part pulses and no request goes
    // out.
    await open([setup("A", { weapon_id: TUB })]);
    tap(".armButton");
    const pulsing = [...document.querySelectorAll<HTMLElement>(".pulse")];
    expect(pulsing.map(({ dataset }) => dataset.part)).toEqual(["weapon"]);
    expect(requests).toEqual([]);
  });
});

test("another part is picked out of those that the player owns, and is highlighted in the list", async () => {
  // Choosing a part goes back in the history, which would disturb the test page, so the call is
  // only recorded and the list is shown again by hand below.
  const back = vi.spyOn(history, "back").mockImplementation(() => {});
  await open([setup("A", { skin_id: SILK })]);
  tap(".part[data-part=weapon]");
  // Net and hammer make two rows; the tub is left out since it isn't owned.
  await vi.waitFor(() => expect(document.querySelectorAll(".inventorySearchRow")).toHaveLength(2));
  answer(FAVOURITE, {});
  tap(".inventorySearchRow");
  await vi.waitFor(() => expect(back).toHaveBeenCalled());
  expect(requests[0]?.fields).toMatchObject({
    action: "set",
    slot: "0",
    weapon_id: String(HAMMER),
  });
  // The highlight is used up by one showing: the first list after the choice pulses, the second
  // doesn't.
  await TrapFavouriteController.showFavouriteList();
  expect(document.querySelectorAll(".pulse[data-part=weapon]")).toHaveLength(1);
  await TrapFavouriteController.showFavouriteList();
  expect(document.querySelector(".pulse")).toBeNull();
});

test.each([
  [
    ".deleteButton",
    `Delete Setup Are you sure you want to delete your "<i>A" setup? Delete`,
    "delete",
  ],
  [".buyKingCreditButton", "Extra Purchase extra slot for 100 King's Credit? Buy", "buy"],
])("%s asks first", async (button, question, action) => {
  await open([setup("<i>A")], 3, 100);
  tap(button);
  expect(boxText()).toBe(question);
  answer(FAVOURITE, {});
  // Calls the button's callback directly, with a function that does nothing as its argument. No
  // request may come before this, so requests[0] is the confirmed one.
  boxes[0]?.buttonCallback?.(() => {});
  await vi.waitFor(() => expect(requests[0]?.fields.action).toBe(action));
});

test("a bought slot whose answer is lost isn't offered for a second payment", async () => {
  await open([], 3, 100);
  // The reply isn't readable as an answer, so it doesn't tell whether the slot was bought. The
  // player's record does: it has 4 slots instead of 3, which shows as four free ones.
  answer(FAVOURITE, "<h1>Oops</h1>", { status: 500 });
  answer("get/user/me", { trap_favourite: { max_trap_favourite_slots: 4 } });
  tap(".buyKingCreditButton");
  boxes[0]?.buttonCallback?.(() => {});
  await vi.waitFor(() => expect(document.querySelectorAll(".emptySlot")).toHaveLength(4));
  await settled();
  // Only the question itself was ever shown, with no error box that would invite another try.
  expect(boxes.map(({ title }) => title)).toEqual(["Extra"]);
});
