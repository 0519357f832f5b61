/*
 * Arms, opens and pours items against scripted answers and checks which screens appear, what the
 * boxes say and what is requested. One user model serves all the tests, and beforeEach fills it
 * again. Pages gather in `screens`, and said() turns the recorded boxes into text. A test that
 * needs the server's record to reach the user connects take() to session.updateUser itself, and
 * does so before the action starts.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { openConvertible } from "#actions/openConvertible";
import { pourPotion } from "#actions/pourPotion";
import { InventoryController } from "#controllers/InventoryController";
import { TrapController } from "#controllers/TrapController";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import { UserModel } from "#models/UserModel";
import type { View } from "#ui/View";
import { hasArmedTrap, setHasArmedTrap } from "#utils/IntroV2Util";
import { MessageBoxView } from "#views/MessageBoxView";
import { TrapControlView } from "#views/TrapControlView";
import { giveCatalogue } from "../../catalogue";
import { boxes, tap, textOf } from "../../screen";
import { answer, loseAnswer, requests } from "../../server";

const user = new UserModel();
const screens: View[] = [];
Dispatcher.on("ui.gameContent", view => screens.push(view));
// Following the trap's address puts the trap page into `screens` as a second entry, which is how
// the tests see that the player was led there.
Dispatcher.on("route.navigate", address => {
  if (address === "trap") TrapController.showTrapControl();
});

const item = (type: string) => globals.objectFactory.getItem(type) as ItemModel;

/** The texts of the latest boxes. */
const said = () => boxes.map(box => textOf(new MessageBoxView(box).render().element));

/** The item's page, on which it is used. */
async function open(type: string): Promise<void> {
  await InventoryController.showItem(String(item(type).get("item_id")));
  // The page has to be in the document for tap() to find its buttons.
  document.body.replaceChildren(screens.at(-1)?.render().element ?? "");
}

const take = (record: object): void => {
  user.set(user.parse(record));
};

beforeEach(() => {
  // The array is emptied in place, because the listener above keeps pushing into this same one.
  screens.length = 0;
  giveCatalogue({
    weapon: [
      { item_id: 1, type: "net_weapon", name: "Net", classification: "weapon" },
      { item_id: 2, type: "tub_weapon", name: "Tub", classification: "weapon" },
    ],
    bait: [{ item_id: 3, type: "brie_cheese", name: "Brie", classification: "bait" }],
    stat: [{ item_id: 4, type: "gold_stat_item", name: "Gold", classification: "stat" }],
    convertible: [
      {
        item_id: 5,
        type: "chest",
        name: "Chest",
        action_verb: "Unlock",
        action_description: "Glow!",
      },
      { item_id: 6, type: "scroll", name: "Scroll", action_verb: "Open", is_scroll_case: 1 },
    ],
    potion: [{ item_id: 7, type: "brie_potion", name: "Brie Potion" }],
  });
  // The player has nine of each item except Gold and Tub's neighbours in the catalogue are all
  // usable at once; later counts are compared with this nine.
  const inventory = [1, 2, 3, 5, 6, 7].map(item_id => ({ item_id, quantity: 9 }));
  take({ uh: "u1", num_active_turns: 3, inventory, trap: { weapon_id: 1, bait_id: 3 } });
  Session.setUser(user);
});

describe("arming", () => {
  test("opens the trap, where the old weapon makes room for the new one", async () => {
    answer("action/arm/2", () => ({ user: { trap: { weapon_id: 2 } } }));
    // Listening once keeps this handler from applying the records of later tests.
    Dispatcher.once("session.updateUser", take);
    await open("tub_weapon");
    tap(".armButton");
    await vi.waitFor(() => expect(screens.at(-1)).toBeInstanceOf(TrapControlView));
    const weapon = screens.at(-1)?.render().element.querySelector(".weapon");
    // "N" is the initial of Net, the weapon on its way out, while the link beside it already names
    // Tub.
    expect(weapon?.querySelector(".outgoing .tile")?.getAttribute("data-letter")).toBe("N");
    expect(weapon?.querySelector("a")?.getAttribute("aria-label")).toContain("Tub");
    expect(hasArmedTrap()).toBe(true);
  });

  test("disarms what is armed; the tutorial counts weapons and bases alone", async () => {
    // Lowered by hand first, so that the check at the end shows that changing the bait doesn't
    // raise it.
    setHasArmedTrap(false);
    answer("action/disarm/3", {});
    await open("brie_cheese");
    tap(".armButton");
    await vi.waitFor(() => expect(screens).toHaveLength(2));
    expect(hasArmedTrap()).toBe(false);
  });

  test("a refusal leaves the player on the page", async () => {
    answer("action/arm/2", { error: { code: 400, message: "Too heavy." } }, { status: 400 });
    await open("tub_weapon");
    tap(".armButton");
    await vi.waitFor(() => expect(said()).toEqual(["Could not arm component Too heavy. OK"]));
    // A single screen means that the refusal led nowhere: the trap would have been the second.
    expect(screens).toHaveLength(1);
  });
});

const brie = (quantity: number) => ({ type: "brie_cheese", quantity });

// Rewards of one type are added up, so 600 and 400 Brie become 1,000 at the place of the first.
// The quantity chooses between "these items" and "this item", though a scroll case keeps the
// singular even for 2. A custom message takes the place of the list of rewards and follows the
// item's own description, "Glow!". A scroll case also brings a box about the map, and that is its
// only box when there are no rewards.
test.each<[string, number, object, string[]]>([
  [
    "chest",
    2,
    { rewards: [brie(600), { type: "gold_stat_item", quantity: 5 }, brie(400)] },
    ["You unlock these items and find: Brie (1,000) Gold (5) OK"],
  ],
  ["chest", 1, { rewards: [brie(1)] }, ["You unlock this item and find: Brie (1) OK"]],
  ["chest", 1, { rewards: [brie(1)], aura_custom_message: "You shine." }, ["Glow! You shine. OK"]],
  ["chest", 1, {}, ["Success! OK"]],
  [
    "scroll",
    2,
    { rewards: [brie(1)], treasure_map_id: 12 },
    [
      "You open this item and find: Brie (1) OK",
      "Opened! Start hunting mice to find treasure! View",
    ],
  ],
  ["scroll", 1, {}, ["Opened! Start hunting mice to find treasure! View"]],
])("opening %s × %i: %j", async (type, quantity, reply, expected) => {
  // The address carries the item's id and the quantity, so two chests are opened at
  // action/useconvertible/5/2.
  answer(`action/useconvertible/${item(type).get("item_id")}/${quantity}`, reply);
  openConvertible(item(type), quantity);
  await vi.waitFor(() => expect(said()).toEqual(expected));
});

test.each([
  ["the map that it has begun", { treasure_map_id: 12 }, "#/treasuremap/id/12"],
  ["the player's maps, if its answer is lost", "<h1>Oops</h1>", "#/treasuremap"],
])("a scroll case leads to %s", async (_, reply, href) => {
  answer("action/useconvertible/6/1", reply);
  // The page of HTML counts as a lost answer, so the user's record is read. It has 8 scroll cases
  // instead of 9, which shows that one was opened; as no map id arrived, the link leads to the
  // list of maps.
  answer("get/user/me", { inventory: [{ item_id: 6, quantity: 8 }] });
  Dispatcher.on("session.updateUser", take);
  openConvertible(item("scroll"), 1);
  await vi.waitFor(() => expect(boxes.at(-1)?.buttonHref).toBe(href));
  // Taken off again, since this handler would otherwise go on changing the shared user in later
  // tests.
  Dispatcher.off("session.updateUser", take);
});

test("contents whose answer was lost are found in the bag", async () => {
  answer("action/useconvertible/5/2", loseAnswer);
  // The differences from the first record tell the story: chests fall from 9 to 7, so both were
  // opened, and Brie rises from 9 to 12, so 3 were inside.
  const inventory = [
    { item_id: 5, quantity: 7 },
    { item_id: 3, quantity: 12 },
  ];
  answer("get/user/me", { inventory });
  Dispatcher.on("session.updateUser", take);
  openConvertible(item("chest"), 2);
  await vi.waitFor(() => expect(said()).toEqual(["You unlock these items and find: Brie (3) OK"]));
  Dispatcher.off("session.updateUser", take);
});

test("pouring names the used items and the results", async () => {
  // The address is made of the user's uh, the potion's type, the number poured and the recipe's
  // index.
  answer("action/usepotion/u1/brie_potion/3/1", { product: [brie(1500)] });
  const recipe = {
    recipe_index: 1,
    title_required: "novice",
    consumed_item_type: "gold_stat_item",
    consumed_item_cost: 2,
    produced_item_type: "brie_cheese",
    produced_item_yield: 500,
    gold_cost: 0,
  };
  pourPotion(item("brie_potion"), 3, recipe, user);
  // The cost is worked out from the recipe, 3 potions at 2 Gold each making 6, while the 1500 Brie
  // is the amount in the answer. It is written without the comma that opened items get.
  await vi.waitFor(() =>
    expect(said()).toEqual(["With 3 Brie Potion and 6 Gold, you've created: Brie (1500) OK"]),
  );
  expect(requests).toHaveLength(1);
});
