/*
 * Opens the card that follows a hunt and reads its text, its buttons and the toasters it brings.
 * `open` makes a player, puts it into the session and reveals a card for it, while `read` and
 * `tap` work on the card opened last. The clock is fake and the toasters are kept as plain text,
 * so that delays and the pauses between offers can be counted. Handlers, session and Facebook's
 * answer are undone after each test.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import type { HuntActivity, HuntOutcome } from "#models/HuntOutcome";
import { UserModel } from "#models/UserModel";
import type { UserRecord } from "#models/UserRecord";
import { Facebook } from "#plugins/Facebook";
import { HuntResultCardView } from "#views/hunt/HuntResultCardView";
import { giveCatalogue } from "../../catalogue";
import { textOf } from "../../screen";

// Has just the three functions named here. Code under test that calls another one of the module
// would fail.
vi.mock("#utils/SoundUtil", () => ({ play() {}, preloadFX() {}, unload() {} }));

const HOUR = 3600 * 1000;
const ACTIVITY = {
  mouse_id: 7,
  mouse: "Grey",
  article: "A",
  image: "grey.svg",
  gold: 1250,
  points: 20,
};

let user: UserModel;
let card: HuntResultCardView;
/** Toasters at the foot of the page, as the player reads them. */
let toasters: string[];
const wentTo: string[] = [];

/**
 * `catches` and `passive` are taken out of the third argument; what is left overrides the player's
 * fields whole. Passing `inventory` thus replaces the hundred pieces of item 2 and doesn't add to
 * them. Tests that wait for the shop's offer switch `has_golden_shield` off.
 */
function open(
  outcome: HuntOutcome,
  activity: Partial<HuntActivity> = {},
  {
    catches = 3,
    passive = 0,
    ...record
  }: Partial<UserRecord> & { catches?: number; passive?: number } = {},
): void {
  user = new UserModel({
    sn_user_id: "wx_1",
    num_active_turns: 100,
    environment_id: 1,
    has_golden_shield: true,
    trap: { bait_id: 1 },
    inventory: [{ item_id: 2, quantity: 100 }],
    mice: [
      { mouse_id: 7, num_catches: catches, num_misses: 0, total_weight: 0, heaviest_catch: 0 },
    ],
    ...record,
  });
  Session.setUser(user);
  card = new HuntResultCardView({
    user,
    activity: { ...ACTIVITY, ...activity },
    outcome,
    numPassiveEntries: passive,
    lastPassiveTurnTimestamp: 1,
  }).render();
  card.reveal();
}

/**
 * Looks `card` up when called, so after a second `open` it reads the new card.
 */
const read = (selector = ".huntCard") => textOf(card.element.querySelector(selector));
const tap = (selector: string) => card.element.querySelector<HTMLElement>(selector)?.click();

beforeEach(() => {
  vi.useFakeTimers();
  toasters = [];
  wentTo.length = 0;
  // The item's name holds an entity, and the tests expect a plain "&" on the card and in the
  // shared caption. The group counts two mice though only mouse 7 has an entry of its own, hence
  // "0 / 2" in the toaster.
  giveCatalogue({
    bait: [
      { item_id: 1, type: "brie_cheese", name: "Brie" },
      { item_id: 2, type: "super_brie_cheese" },
    ],
    crafting_item: [{ item_id: 5, name: "Flour &amp; Water" }],
    mice: [{ mouse_id: 7, type: "grey", name: "Grey", group: "meadow" }],
    mice_groups: [{ type: "meadow", name: "Meadow Folk", mouse_ids: [7, 8] }],
    environments: [
      { environment_id: 1, type: "windmill" },
      { environment_id: 2, type: "meadow" },
    ],
  });
  // A toaster with a view is kept as its text, one without as its action. One that has neither
  // becomes the word "undefined", which the test of the crown expects.
  Dispatcher.on("ui.showToaster", ({ view, config }) => {
    const text = document.createElement("div");
    if (view) text.append(view.render().element);
    toasters.push(
      view ? (text.textContent ?? "").replace(/\s+/g, " ").trim() : String(config?.action),
    );
  });
  Dispatcher.on("route.navigate", address => wentTo.push(address));
});

afterEach(() => {
  card.close();
  // The setup adds its handlers before each test; without this a toaster would be written down
  // twice from the second test on.
  Dispatcher.off();
  Session.clearUser();
  Facebook.answer = undefined;
});

describe("what it says", () => {
  test.each<[HuntOutcome, Partial<HuntActivity>, string[]]>([
    [
      "catchsuccess",
      { loot_items: { 5: 2 } },
      ["Congrats! You caught a Grey", "1,250 gold", "20 points"],
    ],
    ["catchsuccessloot", { loot_items: { 5: 2 } }, ["Loot: ", "2 Flour & Water"]],
    ["catchsuccessprize", { prize: "a hat" }, ["Yippee! You caught a", "You won: a hat"]],
    ["catchfailure", { damage_value: 3 }, ["Your bait was stolen by a Grey"]],
    [
      "catchfailuredamage",
      { damage_type: "gold", damage_value: 1500 },
      ["Additionally, the fiend pillaged1,500 gold from me!"],
    ],
    [
      "catchfailuredamage",
      { damage_type: "bait", damage_value: 1 },
      ["an additional piece of my bait!"],
    ],
    ["attractionfailurestale", {}, ["fresh new piece of cheese"]],
  ])("%s %o", (outcome, activity, texts) => {
    open(outcome, activity);
    for (const text of texts) expect(read()).toContain(text);
    // The loot is in the activity here too, and so is the damage in the failure's row: the outcome
    // decides whether they are told, not the fields.
    if (outcome === "catchsuccess") expect(read()).not.toContain("Loot:");
    if (outcome === "catchfailure") expect(read()).not.toContain("steal");
  });

  test("a mouse and an item that the catalogue lacks", () => {
    // The mouse's name comes along with the activity and can be shown without the catalogue. The
    // loot is a bare id and a number, so its name has to be replaced by general words, and nothing
    // on the card may link to an entry.
    open("catchsuccessloot", { mouse_id: 99, mouse: "Newcomer", loot_items: { 98: 2 } });
    expect(read()).toContain("You caught a Newcomer");
    expect(read(".huntLoot")).toContain("2 something unknown");
    expect(card.element.querySelector(".huntCard a")).toBeNull();
    open("catchfailure", { mouse_id: 99, mouse: "Newcomer" });
    expect(read()).toContain("stolen by a Newcomer");
  });
});

test("a first catch is celebrated, a tenth earns a crown, others may bring an offer", () => {
  open("catchsuccess", {}, { catches: 1, has_golden_shield: false });
  expect(read()).toContain("You caught your first Grey");
  // The toaster of a first catch comes with a delay, which must be over by now.
  vi.advanceTimersByTime(900);
  expect(toasters).toEqual(["Meadow Folk 0 / 2"]);
  card.close();

  toasters = [];
  open("catchsuccess", {}, { catches: 10, has_golden_shield: false });
  open("catchsuccess", {}, { catches: 11, has_golden_shield: false });
  // The tenth catch brings its own toaster in place of the offer, and the eleventh still gets the
  // offer although no time has passed between the two.
  expect(toasters).toEqual(["undefined", "Visit the shop"]);
});

// The offers are tried at 0, 4.9 and 5.1 hours, and the second is refused. In the live game the
// next tries are at 11.1 and 74.1 hours: 6 hours after the last offer are too few, 69 are more
// than the 60 needed. That makes three in all.
test("one offer in five hours, and in two and a half days of the live game", () => {
  const offer = () => open("catchsuccess", {}, { has_golden_shield: false });
  offer();
  vi.advanceTimersByTime(4.9 * HOUR);
  offer();
  expect(toasters).toHaveLength(1);
  vi.advanceTimersByTime(0.2 * HOUR);
  offer();
  expect(toasters).toHaveLength(2);

  vi.spyOn(Client, "isProduction").mockReturnValue(true);
  vi.advanceTimersByTime(6 * HOUR);
  offer();
  vi.advanceTimersByTime(63 * HOUR);
  offer();
  expect(toasters).toHaveLength(3);
});

// The default player has 100 pieces, arms another bait and stands at the windmill. Each further
// row changes one of these, and each alone is enough to hold the offer back.
test.each<[string, Partial<UserRecord>, boolean]>([
  ["a hundred are few", {}, true],
  ["one more is enough", { inventory: [{ item_id: 2, quantity: 101 }] }, false],
  ["it is armed already", { trap: { bait_id: 2 } }, false],
  ["it is no use here", { environment_id: 2 }, false],
])("Super Brie after no mouse came: %s", (_name, record, isOffered) => {
  open("attractionfailure", {}, record);
  expect(toasters).toHaveLength(isOffered ? 1 : 0);
});

test.each<[HuntOutcome, string, string]>([
  ["attractionFailureOutOfBaitShoppe", "Out of cheese", "Go to Cheese Shoppe"],
  ["attractionFailureOutOfBaitInventory", "Not in the trap", "Go to Inventory"],
])("%s: an empty trap tells where the cheese is", (outcome, stamp, way) => {
  open(outcome);
  expect(read(".stamped")).toBe(stamp);
  expect(read(".buttonsRow")).toBe(way);
});

test("the button to the passive hunts replaces the main one and opens their list", () => {
  const boxes = vi.fn();
  Dispatcher.on("ui.showMessageBox", boxes);
  open("catchsuccess", {}, { passive: 2 });
  // Compares the whole row, so the main button must be gone and not merely stand beside this one.
  expect(read(".buttonsRow")).toBe("+2 more!");
  tap(".passiveButton");
  expect(card.isClosed).toBe(true);
  expect(card.hasChosenPassiveHunts).toBe(true);
  expect(boxes).toHaveBeenCalledTimes(1);
  open("attractionFailureOutOfBaitShoppe", {}, { passive: 2 });
  expect(read(".buttonsRow")).toBe("+2 more");
});

test("a shared catch closes the card, a cancelled one can be shared again", () => {
  // Tells the card that the player is connected. It is reset after each test, as the object is
  // shared by them all.
  Facebook.answer = { status: "connected", authResponse: { accessToken: "x" } };
  const dialog = vi.spyOn(Facebook, "showShareDialog").mockImplementation(() => {});
  open("catchsuccessloot", { class_name: "active catchsuccessloot", loot_items: { 5: 1 } });
  // The dialog does nothing by itself; this hands a reply to the callback of its latest call, so
  // it also serves the second attempt further down.
  const answer = (reply: { post_id?: string }) => {
    const onAnswer: ((reply: { post_id?: string }) => void) | undefined = dialog.mock.lastCall?.[1];
    onAnswer?.(reply);
  };

  tap(".shareButton");
  // The first dialog is still unanswered, so this second tap must not open another.
  tap(".shareButton");
  expect(dialog).toHaveBeenCalledTimes(1);
  expect(dialog.mock.lastCall?.[0]).toMatchObject({
    method: "feed",
    name: "A Grey dropped loot!",
    caption: expect.stringContaining("I found 1 Flour & Water after"),
  });
  expect(read(".shareButton")).toBe("Sharing");
  // A reply without `post_id` counts as cancelled: the card stays open and the button gets its old
  // word back. Only the reply with an id closes the card.
  answer({});
  expect(read(".shareButton")).toBe("Share");
  tap(".shareButton");
  answer({ post_id: "1" });
  expect(card.isClosed).toBe(true);
});
