/*
 * Opens the pages of many kinds of item through InventoryController and checks their texts,
 * whether they can be armed and what their action button does. open() builds a catalogue and a
 * player around one item, puts the player into the session and then asks for the page. The
 * listeners place that page in the document and gather the addresses to which the player is sent.
 * The item under test has the id 1 throughout, which is why requests contain it.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { InventoryController } from "#controllers/InventoryController";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { MessageBoxView } from "#views/MessageBoxView";
import { giveCatalogue } from "../../catalogue";
import { boxes, tap, textOf } from "../../screen";
import { answer, requests } from "../../server";

let user: UserModel;
const addresses: string[] = [];
Dispatcher.on("route.navigate", address => addresses.push(address));
Dispatcher.on("ui.gameContent", view => {
  // The page is drawn and placed in the document first, and entered after that.
  document.body.replaceChildren(view.render().element);
  view.enterPage();
});

/** Opens the page of an item that the player has, in a catalogue with a few others. */
async function open(item: object, quantity = 1, record: object = {}): Promise<string | undefined> {
  const { classification } = item as { classification: string };
  // The computed key comes last and so replaces a group of the same name above. For a weapon that
  // would remove Net, which the player has armed, so Net is listed again beside the item.
  giveCatalogue({
    weapon: [{ item_id: 91, type: "net", name: "Net", classification: "weapon" }],
    skin: [{ item_id: 92, type: "silk", name: "Silk" }],
    titles: [
      { title_id: 1, type: "novice", display_order: 1 },
      { title_id: 2, type: "hero", name: "Hero", name_female: "Heroine", display_order: 2 },
    ],
    environments: [{ environment_id: 5, type: "pollution_outbreak" }],
    [classification]: [
      { item_id: 1, type: "thing", name: "Thing", description: "Old.", ...item },
      { item_id: 91, type: "net", name: "Net", classification: "weapon" },
    ],
  });
  user = new UserModel();
  const inventory = [
    { item_id: 1, quantity },
    { item_id: 92, quantity: 1 },
  ];
  // The test's record is spread last and replaces whole fields: an empty trap leaves no weapon
  // armed instead of being merged with this one.
  const whole = { title_id: 1, gender: "female", inventory, trap: { weapon_id: 91 }, ...record };
  user.set(user.parse(whole));
  Session.setUser(user);
  await InventoryController.showItem("1");
  return textOf(document.querySelector(".inventoryItemView"));
}

const said = () => boxes.map(box => textOf(new MessageBoxView(box).render().element));

beforeEach(() => {
  addresses.length = 0;
  document.body.replaceChildren();
});

// Bait is counted in pieces and with a comma, trinkets without one. The title "hero" appears as
// Heroine because the player is female. Of the skins silk and x the bag holds silk, hence 1 / 2. A
// shield of 1,209,599 seconds is one second short of 14 days and is rounded down to 13.
test.each<[object, number, object, string]>([
  [{ classification: "bait" }, 1500, {}, "Thing You have 1,500 pieces Arm Old."],
  [
    { classification: "bait", obtain_hint: "A shop." },
    1,
    { trap: { bait_id: 1 } },
    "Thing You have 1 piece Disarm Old. Primary Source A shop.",
  ],
  [
    {
      classification: "weapon",
      power_type_name: "Hydro",
      min_title: "hero",
      skin_list: ["silk", "x"],
    },
    1,
    {},
    "Thing Hydro Type Weapon You have 1 of these Arm Only hunters with the title Heroine and above",
  ],
  [
    { classification: "weapon", skin_list: ["silk", "x"] },
    1,
    {},
    "You own 1 / 2 skins for this trap",
  ],
  [{ classification: "weapon", min_title: "hero" }, 1, { trap: { weapon_id: 1 } }, "these Armed"],
  [
    { classification: "skin", component_type: "net", marketing_text: "New!" },
    1,
    {},
    "Thing Trap Skin You have 1 of these Arm Requires Net to be armed. New!",
  ],
  [{ classification: "trinket", consume_method: "hunt" }, 1500, {}, "You have 1500 of these"],
  [{ classification: "convertible", is_single_open: 1 }, 2, {}, "these Open Now Old."],
  [{ classification: "convertible", golden_shield_seconds: 1_209_599 }, 2, {}, "13 days Old."],
  [{ classification: "stat", type: "2014_throwable_snowball_stat_item" }, 2, {}, "Play!"],
  [
    { classification: "stat", type: "2014_spooky_shuffle_admission_ticket_stat_item" },
    2,
    {},
    "Thing You have 2 of these Old.",
  ],
  [{ classification: "crafting_item" }, 2, {}, "Thing You have 2 of these Crafting Old."],
  [{ classification: "torn_page", pageTextFront: "Dear" }, 2, {}, "Thing Old. Front Page ➜ Dear"],
])("%j × %i, %j: %s", async (item, quantity, record, words) => {
  // The words are a part of the page's text, so a row can check one detail and leave the rest
  // open.
  expect(await open(item, quantity, record)).toContain(words);
});

// The player is a novice with Net armed. A weapon for heroes is therefore out of reach, and a skin
// can be armed only while the weapon it belongs to is in the trap: not for tub, and not with an
// empty trap.
test.each<[object, object, boolean]>([
  [{ classification: "weapon", min_title: "hero" }, {}, false],
  [{ classification: "weapon", min_title: "novice" }, {}, true],
  [{ classification: "skin", component_type: "net" }, {}, true],
  [{ classification: "skin", component_type: "tub" }, {}, false],
  [{ classification: "skin", component_type: "net" }, { trap: {} }, false],
])("%j, %j can be armed: %j", async (item, record, canArm) => {
  await open(item, 1, record);
  // The green class is what marks a button that can be used, so looking for the button alone would
  // not do.
  expect(document.querySelector(".armButton.green") !== null).toBe(canArm);
});

test.each(["2", "unknown"])(
  "an address of an item that there isn't leads to the inventory: %s",
  async id => {
    // A valid page is opened first to set up the catalogue and the player; the address under test
    // follows.
    await open({ classification: "bait" });
    await InventoryController.showItem(id);
    expect(addresses.at(-1)).toBe("inventory/categories/");
  },
);

test("so does an item that has no page", async () => {
  // The item is both in the catalogue and in the bag, so it is its kind alone that has no page.
  expect(await open({ classification: "event" })).toBeUndefined();
  expect(addresses).toContain("inventory/categories/");
});

// A single piece, or an item that opens one at a time, is opened at once with the quantity 1. With
// 7 pieces the player is asked how many first, so no address is expected.
test.each<[object, number, string | undefined]>([
  [{}, 1, "action/useconvertible/1/1"],
  [{ is_single_open: 1 }, 5, "action/useconvertible/1/1"],
  [{}, 7, undefined],
])("opening %j out of %i", async (facts, quantity, path) => {
  answer("action/useconvertible/1/1", {});
  await open({ classification: "convertible", ...facts }, quantity);
  tap(".actionButton");
  if (path) await vi.waitFor(() => expect(requests.at(-1)?.path).toBe(path));
  else expect(said()).toEqual([expect.stringContaining("(You have 7) How many do you want")]);
});

test("near a spill, crude pollutinum stays closed", async () => {
  // The environment 5 is the pollution outbreak of the catalogue above, and the pollution there is
  // 3.
  const record = { environment_id: 5, location_stats: { pollution: 3 } };
  const speech = vi.fn();
  Dispatcher.once("ui.showOverlayView", speech);
  await open({ classification: "convertible", type: "crude_pollutinum_convertible" }, 3, record);
  tap(".actionButton.blue");
  expect(textOf(speech.mock.calls[0]?.[0].view.render().element)).toContain(
    "too unstable to refine",
  );
  // The refusal is made without asking the server, so the item is not used up.
  expect(requests).toEqual([]);
});

// A message of "0" counts as no message, and the box says that the feature isn't available.
test.each([
  ["letter", "Dear <b>friend</b>", "Dear friend OK"],
  ["letter", "0", "This feature is not currently available on the mobile application!"],
  ["passing_parcel_message_item", "Paper", "Paper Pass Along"],
])("%s says %j", async (type, message, words) => {
  await open({ classification: "message_item", type, message, buttonText: "Read" });
  tap(".actionButton");
  expect(said()).toEqual([expect.stringContaining(words)]);
  // The parcel can be passed along: the address names the item 1, and its end holds a second
  // address whose # is escaped as %23, so that it stays part of the path.
  if (type !== "letter")
    expect(boxes[0]?.extraButtons?.[0]?.buttonHref).toBe(
      "#/supply/1/null/null/null/%23/friendscategory",
    );
});

test("a game whose event is over says so, whatever the server's reason", async () => {
  answer("get/spookyshuffle", { error: { code: 35 } }, { status: 500 });
  const type = "2014_spooky_shuffle_admission_ticket_stat_item";
  // The player's record says that the event is running, which is needed for the button: without it
  // the same item shows no action, as in the table above. The server then has the last word.
  await open({ classification: "stat", type }, 1, { event_data: { spooky_shuffle: true } });
  tap(".actionButton");
  await vi.waitFor(() =>
    expect(said()).toEqual([
      "Zodure Zuzavuv Unavailable Zodure Zuzavuv is currently unavailable OK",
    ]),
  );
});

test("a torn page turned in its large picture is turned behind it, too", async () => {
  const texts = { pageTextFront: "Dear", pageTextBack: "Yours" };
  await open({ classification: "torn_page", ...texts });
  tap(".sheet");
  const large = boxes[0]?.view?.render().element as HTMLElement;
  // The tap is limited to the large picture, while the check below reads the page in the document,
  // so turning one has to turn the other.
  tap(".tornPageBackButtonSmall", large);
  await vi.waitFor(() => expect(textOf(document.querySelector(".pageText"))).toBe("Yours"));
  expect(textOf(document.querySelector(".fullImage h2"))).toBe("Back Page");
});
