/*
 * Opens the inventory screens for a player who owns nearly everything in a small catalogue, and
 * reads the result from document.body. Each new screen replaces the one before, so the selectors
 * see just the latest. play has to run before a controller is called, because the screens take the
 * player from Session; the tests of suggestions also lay down a server reply first. Names serve as
 * item types, and ids translates them wherever a number is needed.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { InventoryController } from "#controllers/InventoryController";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { giveCatalogue } from "../catalogue";
import { boxes, textOf, texts } from "../screen";
import { answer, requests } from "../server";

/**
 * One request covers these four kinds whichever slot is opened, even a skin, so each test of
 * suggestions answers this same path.
 */
const HINTS = "get/hint/bait,base,weapon,trinket";

/** Classification → name → further fields. The types are the names, the ids count on. */
const CATALOGUE: Record<string, Record<string, object>> = {
  bait: {
    "7 Year Gouda": {},
    brie: { description: `<b>${"x".repeat(151)}</b>` },
    Cheddar: {},
    "Ghost Cheese": { is_hidden: 1 },
    "Old Brie": { min_points: 1500, min_title: "hero" },
    Swiss: { min_title: "hero" },
  },
  weapon: { Net: { skin_list: { 1: "Silk", 3: "Iron" } }, Tub: { skin_list: [] } },
  skin: {
    Silk: { component_type: "Net", marketing_text: "Soft" },
    Iron: { component_type: "Net" },
  },
  trinket: { Charm: {} },
  stat: { Gold: { tags: [{ type: "currency" }] }, Flour: {} },
  convertible: { Chest: { tags: { 2: { type: "adventuring" } } }, Basket: {} },
  collectible: { Cup: {} },
  message_item: { Horn: { tags: [{ type: "equipment" }] }, Parcel: {} },
};

/**
 * Numbers run on across the classifications in the order of CATALOGUE: brie is 2, Net 7 and Tub 8.
 * The table of suggestions uses these numbers directly, so inserting or moving an item above them
 * would change what it tests.
 */
const ids = new Map(
  Object.values(CATALOGUE)
    .flatMap(Object.keys)
    .map((name, index) => [name, index + 1]),
);

let user: UserModel;
Dispatcher.on("ui.gameContent", view => {
  document.body.replaceChildren(view.render().element);
  // Comes after the element is in the document, so that whatever the view does on entering finds
  // it attached.
  view.enterPage();
});
const titles: unknown[] = [];
Dispatcher.on("navigate", ({ title }) => titles.push(title));

const hrefs = (selector: string) =>
  [...document.querySelectorAll(selector)].map(link => link.getAttribute("href"));

/** The player owns one of every item, besides these quantities. */
function play(quantities: Record<string, number> = {}, record: object = {}): void {
  user = new UserModel();
  // "forgotten" has an id that the catalogue lacks. A quantity of 0 is kept, since ?? replaces
  // only a missing one: { Cheddar: 0 } gives an inventory entry of none, not one piece.
  const inventory = [...ids, ["forgotten", 999] as const].map(([name, item_id]) => ({
    item_id,
    quantity: quantities[name] ?? 1,
  }));
  const trap = { weapon_id: ids.get("Net"), bait_id: ids.get("brie"), bait_rating: 3 };
  const whole = {
    title_id: 1,
    points: 100,
    gender: "female",
    trinket_slot_level: 1,
    trap,
    inventory,
  };
  // The spread replaces whole fields. A record with trap: {} therefore empties the trap instead of
  // keeping the weapon and the cheese from the default.
  user.set(user.parse({ ...whole, ...record }));
  Session.setUser(user);
}

beforeEach(() => {
  // Emptied in place, because the "navigate" listener goes on pushing into this same array.
  titles.length = 0;
  giveCatalogue({
    ...Object.fromEntries(
      Object.entries(CATALOGUE).map(([classification, items]) => [
        classification,
        Object.entries(items).map(([name, more]) => ({
          item_id: ids.get(name),
          type: name,
          name,
          classification,
          ...more,
        })),
      ]),
    ),
    titles: [
      { title_id: 1, type: "novice", name: "Novice", display_order: 1 },
      { title_id: 2, type: "hero", name: "Hero", name_female: "Heroine", display_order: 2 },
    ],
    donation_rewards: [
      { donation_reward_type_id: 70, type: "silk_google", items: [{ item_id: ids.get("Silk") }] },
    ],
  });
});

test("each cupboard counts the items that are in it, and no others", async () => {
  const log = vi.spyOn(console, "log").mockImplementation(() => {});
  play({ Cheddar: 0 });
  await InventoryController.showCategories();
  // Of six kinds of cheese, Cheddar is at 0 and Ghost Cheese is hidden, which leaves 4. Cupboards
  // with nothing in them are still listed.
  expect(texts(".pictureRow")).toEqual([
    "Cheese All your cheese pieces. 4 unique items",
    "Traps All your trap components. 3 unique items",
    "Special All your special items. 5 unique items",
    "Potions All your brewing potions. 0 unique items",
    "Crafting Items All your crafting items. 0 unique items",
    "Collectibles All your collectible items. 2 unique items",
    "Torn Pages All your journal pages. 0 unique items",
  ]);
  // The unknown item is reported once for the whole screen, though several cupboards are counted.
  expect(log.mock.calls).toEqual([["Could not find item model with item id: 999"]]);

  for (const page of ["traps", "special"]) {
    await InventoryController.showCategories(page);
    // Shelves and counts are read before the inner loop, as showInventory replaces the page they
    // stand on. Each count then has to equal the number of rows in that shelf's list.
    const shelves = hrefs(".pictureRow .name").map(href => href?.split("/").pop() ?? "");
    const counts = texts(".count b").map(Number);
    for (const [index, shelf] of shelves.entries()) {
      await InventoryController.showInventory(shelf);
      expect([shelf, texts(".pictureRow").length]).toEqual([shelf, counts[index]]);
    }
  }
});

describe("the list of a shelf", () => {
  test("stands under its letters and tells what the player lacks", async () => {
    play({ Cheddar: 1500 });
    await InventoryController.showInventory("bait");
    // Old Brie asks for points and a title, but only the points are named: the player has 100 of
    // 1,500. Swiss names its title in the female form because of the player's gender. Ghost Cheese
    // is owned but left out.
    expect(texts(".groupTitle, .pictureRow")).toEqual([
      "123",
      "7 Year Gouda You have 1 Arm",
      "C",
      "Cheddar You have 1,500 Arm",
      "O",
      "Old Brie You have 1 Requires 1,500 points Arm",
      "S",
      "Swiss You have 1 Requires title Heroine or higher Arm",
      "B",
      "brie You have 1 Armed",
    ]);
    // Green are 7 Year Gouda and Cheddar. brie is in the trap already, and the other two have
    // unmet requirements.
    expect(texts(".armButton.green")).toHaveLength(2);
    // A tap on a grey one tells more.
    expect(hrefs("a.aquaButton.grey")).toEqual(hrefs(".pictureRow:has(.requirement) .name"));
    expect(texts("footer")).toEqual([expect.stringMatching(/^5 items Need more cheese\?/)]);
    expect(titles.at(-1)).toBe("Cheese");
  });

  test("follows the trap, and the bag; a tag has its list, too", async () => {
    play();
    await InventoryController.showInventoryByTag("currency");
    expect(texts(".pictureRow, footer a")).toEqual(["Gold You have 1 View", "View Shoppes"]);
    expect(hrefs(".searchBar a")).toEqual(["#/inventory/search/tag/currency"]);
    await InventoryController.showInventory("bait");
    // Changes the model without opening the screen again, so the list has to redraw by itself. The
    // wait allows for a redraw that isn't immediate.
    user.getTrap().set({ bait_id: ids.get("Cheddar") });
    await vi.waitFor(() => expect(texts(".pictureRow")).toContain("Cheddar You have 1 Armed"));
  });

  test("is still there when the server fails to arm", async () => {
    play();
    await InventoryController.showInventory("bait");
    const error = { code: 301, message: "No such field." };
    answer(`action/arm/${ids.get("7 Year Gouda")}`, { error }, { status: 500 });
    document.querySelector<HTMLElement>(".armButton.green")?.click();
    await vi.waitFor(() =>
      expect(boxes.at(-1)).toMatchObject({ title: "Error", buttonText: "OK" }),
    );
    // The last title is still that of the list, so the error box has not led the player to another
    // screen.
    expect(titles.at(-1)).toBe("Cheese");
  });

  test("can be searched on a screen of its own", async () => {
    play({ Cheddar: 1500 });
    await InventoryController.showSearchableInventory("bait");
    expect(texts(".inventorySearchRow")).toContain("Cheddar (1,500)");
    expect(hrefs(".inventorySearchRow")).toContain(`#/inventory/item/${ids.get("Cheddar")}`);
    expect(titles.at(-1)).toBe("Search Cheese");
  });
});

describe("suggestions", () => {
  const rows = () => texts(".card.componentRow .name");
  const current = () => textOf(document.querySelector(".current"));

  test("come in the server's order, out of what the player owns, eight at a time", async () => {
    play({ Swiss: 0 });
    const many = Array.from({ length: 8 }, () => ids.get("Cheddar"));
    // Entries may be names or ids. Swiss is dropped because none is left, and "unknown" because it
    // has no item. Repeats stay: Old Brie, brie and eight times Cheddar make ten rows, eight of
    // them shown before the tap on .showMore.
    answer(HINTS, { bait: ["Swiss", "Old Brie", ids.get("brie"), "unknown", ...many] });
    await InventoryController.showSuggestions(["bait", "weapon"]);
    expect(rows().slice(0, 3)).toEqual(["Old Brie", "brie", "Cheddar"]);
    // The description holds 151 letters inside bold tags. The tags go, and the text is cut to 147
    // letters and three dots, 150 characters in all.
    expect(texts(".componentRow.card.active .caption")).toEqual([
      `${"x".repeat(147)}... You have 1 piece`,
    ]);
    expect(rows()).toHaveLength(8);
    document.querySelector<HTMLElement>(".showMore")?.click();
    expect([rows().length, document.querySelector(".showMore")]).toEqual([10, null]);
    expect(current()).toBe("Currently Armed brie You have 1 pieces Disarm");
  });

  // An armed cheese with a rating of 0 and an empty slot get different words. Advice also depends
  // on the cause: bait that is owned but not suggested, no bait at all, a trinket slot at level 0,
  // or a weapon whose skin list is empty.
  test.each<[string, object, string, string]>([
    [
      "bait",
      { trap: { bait_id: 2, bait_rating: 0 } },
      "This cheese won't attract any mice here!",
      "",
    ],
    [
      "bait",
      { trap: {} },
      "You do not have any cheese armed.",
      "You do not own any suggested bait.",
    ],
    ["bait", { trap: {}, inventory: [] }, "any cheese", "You do not own any bait!Purchase some"],
    ["trinket", { trinket_slot_level: 0 }, "any charms armed", "Purchase a Charm Conduit"],
    ["weapon", { trap: { weapon_id: 7, bait_rating: 2, setup_rating: 0 } }, "any effect here!", ""],
    ["skin", { trap: { weapon_id: 8 } }, "a trap skin armed", "This trap does not have any skins"],
  ])("%s, %j: %s %s", async (slot, record, armed, advice) => {
    play({}, record);
    // Only a weapon is suggested, so the rows for bait find no hint that matches.
    answer(HINTS, { weapon: ["Net"] });
    await InventoryController.showSuggestions([slot]);
    expect(current()).toContain(armed);
    expect(document.body.textContent?.replace(/\s+/g, " ")).toContain(advice);
  });

  test("of skins show all that fit the weapon; what is sold leads to the store", async () => {
    play({ Silk: 0, Iron: 0 });
    // Skins come from the weapon's own list, so an empty reply is enough. Neither is owned, yet
    // both appear: Silk is part of reward 70 and can be bought, while Iron merely links to its
    // item page.
    answer(HINTS, {});
    await InventoryController.showSuggestions(["skin"]);
    expect(texts(".componentRow.disabled")).toEqual(["Silk Soft Buy", "Iron View"]);
    expect(hrefs(".componentRow .aquaButton")).toEqual([
      "#/shops/premium/70",
      `#/inventory/item/${ids.get("Iron")}`,
    ]);
  });

  test("that don't come leave the player on the old screen", async () => {
    play();
    answer(HINTS, {}, { status: 500 });
    await InventoryController.showSuggestions(["bait"]);
    expect(boxes.map(box => box.title)).toEqual(["An error has occurred"]);
  });

  test("that fail after the player has left show nothing elsewhere", async () => {
    play();
    // Holds the resolver of the pending reply. It is set when the request is answered, so the test
    // waits for that request before leaving; calling fail earlier would reach this empty function
    // and opening would not settle.
    let fail = (_reply: object) => {};
    answer(HINTS, () => new Promise(resolve => (fail = resolve)), { status: 500 });
    const opening = InventoryController.showSuggestions(["bait"]);
    await vi.waitFor(() => expect(requests).toHaveLength(1));
    await InventoryController.showCategories();
    fail({});
    await opening;
    expect(boxes).toEqual([]);
  });
});
