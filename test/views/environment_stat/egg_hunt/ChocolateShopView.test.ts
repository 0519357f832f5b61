/*
 * Opens the chocolate shop for a made-up player and checks how shelves unlock, how much can be
 * bought and what the player is told afterwards. Each test opens the page with changes to one
 * basic shop, then clicks its way through the boxes. The page is kept in a variable that every
 * opening replaces, so the helpers act on the latest one.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { globals } from "#globals";
import { ChocolateShopView } from "#views/environment_stat/egg_hunt/ChocolateShopView";
import { boxes, boxText, textOf } from "../../../screen";
import { answer, requests } from "../../../server";
import { givePracticeCatalogue, playerAt } from "../../area_progress/playerAt";

const PATH = "action/springegghunt";
const shelf = (item_type: string, cost: number, reward = "power_trinket") => ({
  shelf_unlock_cost: 500,
  items_for_sale: [{ item_type, cost, qty: 1 }],
  rewards: [{ item_type: reward, minQty: 4 }],
});
/**
 * The progress equals the cost of the next shelf, the smallest amount that opens it. Tests change
 * single fields from this state.
 */
const shop = {
  is_chocolate_shop_open: true,
  current_shelf: 0,
  next_shelf_progress: 500,
  next_shelf_cost: 500,
  can_unlock_next_shelf: true,
  // A hunter can carry 120 of flour.
  shop_shelf_data: [
    shelf("flour_stat_item", 1250),
    shelf("brie_cheese", 5),
    shelf("gouda_cheese", 5),
  ],
};

let page: HTMLElement;

/**
 * The fields in change win over those of the basic shop, and items sets what the player already
 * carries.
 */
function open(change = {}, items: Record<string, number> = {}): void {
  const event_data = { springegghunt: { ...shop, ...change } };
  const model = playerAt("windmill", { items, user: { sn_user_id: "wx_1", event_data } });
  Session.setUser(model);
  page = new ChocolateShopView({ model }).render().element;
}

const tap = (selector: string): void => page.querySelector<HTMLElement>(selector)?.click();

/** Buys one piece of the first ware. */
function buy(): void {
  // A purchase goes through two boxes: the button of the first opens a second one that holds the
  // quantity picker. The steps must keep this order, since each reads the newest box.
  tap(".ware");
  boxes.at(-1)?.buttonCallback?.(() => {});
  const picker = boxes.at(-1)?.view?.render().element;
  picker?.querySelector<HTMLElement>(".clickForPreSetQty")?.click();
  picker?.querySelector<HTMLElement>(".itemPurchaseConfirm")?.click();
}

// Passes user records announced on the dispatcher on to the session, so that a fetched inventory
// reaches the player whom the shop looks at.
Dispatcher.on("session.updateUser", record => Session.updateUser(record));
beforeEach(givePracticeCatalogue);

test.each<[string, object, states: string[]]>([
  ["exactly enough", {}, ["", "unlockable", "locked"]],
  ["too little", { next_shelf_progress: 499 }, ["", "locked", "locked"]],
  ["two shelves", { current_shelf: 1 }, ["", "", "unlockable"]],
])("with %s the next shelf says whether it opens", (_, change, states) => {
  open(change);
  const shelves = [...page.querySelectorAll(".chocolateShelf")];
  expect(shelves.map(({ className }) => className.replace("chocolateShelf", "").trim())).toEqual(
    states,
  );
});

test("an unlocked shelf tells what was on it; without the server's leave nothing is sent", async () => {
  // The progress is still sufficient here; the server's flag alone keeps the button from sending
  // anything.
  open({ can_unlock_next_shelf: false });
  tap(".unlockButton");
  expect(requests).toEqual([]);

  open();
  // The answer is empty, so the prize in the box comes from the shelf's own data: a power_trinket
  // with a minQty of 4.
  answer(PATH, {});
  tap(".unlockButton");
  await vi.waitFor(() => expect(boxText()).toBe("Power Charm (4)"));
  expect(requests[0]?.fields).toMatchObject({ action: "unlock_next_shelf" });
});

test("the player can buy as much as they can carry, and no more", async () => {
  // The limit is 120, so at 120 the purchase is refused, while 119 leaves room for exactly one
  // piece although 5,000 chocolate would pay for four.
  open({}, { flour_stat_item: 120 });
  tap(".ware");
  expect(boxes.at(-1)?.title).toBe("Buy Limit Reached");

  open({}, { flour_stat_item: 119, chocolatium_stat_item: 5000 });
  expect(textOf(page.querySelector(".ware"))).toBe("Flour 1,250");
  answer(PATH, {});
  buy();
  await vi.waitFor(() => expect(boxText()).toBe("Flour (1)"));
  expect(requests[0]?.fields).toMatchObject({
    action: "purchase_chocolate_shop_item",
    item_type: "flour_stat_item",
    item_qty: "1",
  });
});

test("of what the player can carry, they are offered as much as they can pay", () => {
  // Nothing is carried yet, so money sets the limit: 5,000 at 1,250 each makes 4, far below the
  // 120 that would fit.
  open({}, { chocolatium_stat_item: 5000 });
  tap(".ware");
  boxes.at(-1)?.buttonCallback?.(() => {});
  expect(textOf(boxes.at(-1)?.view?.render().element)).toContain("You can afford 4.");
});

test.each([
  ["is gone", 3750, undefined, "You purchased the following item:"],
  ["is gone, and a friend has hunted", 3750, 1, "You purchased the following item:"],
  ["is there", 5000, undefined, "Hmm."],
])(
  "after a lost answer the player reads how it went: the chocolate %s",
  async (_, quantity, num_linked_turns, title) => {
    open({}, { chocolatium_stat_item: 5000 });
    // Inventory records go by id and not by type, so the id is looked up in the practice
    // catalogue.
    const item_id = globals.objectFactory.getItem("chocolatium_stat_item")?.get("item_id");
    answer(PATH, "<h1>Oops</h1>", { status: 500 });
    const inventory = [{ item_id, quantity }];
    // With the purchase unanswered, the player's chocolate has to tell what happened. One piece
    // costs 1,250, so 3,750 left of 5,000 means it went through, and an unchanged 5,000 means it
    // didn't. A turn by a friend in the same record must not change that verdict.
    answer("get/user/me", { sn_user_id: "wx_1", num_linked_turns, inventory });
    buy();
    await vi.waitFor(() => expect(boxes.at(-1)?.title).toBe(title));
  },
);
