/*
 * Crafting is tested from the player's side: the table, known and locked recipes, the hammer, and
 * the unlocking of a recipe for money. The controller shows its pages in the document, the tests
 * tap on them, and answer decides what the server replies. Two listeners do the work of the
 * running game: one follows navigation, the other applies changed user records to the session. The
 * controller keeps its state between calls, so beforeEach ends the previous session before it
 * starts a new one.
 */
import { beforeEach, describe, expect, test, vi } from "vitest";
import { CraftingController } from "#controllers/CraftingController";
import { Dispatcher } from "#core/Dispatcher";
import { PurchaseManager, type PurchaseOptions } from "#core/PurchaseManager";
import { Session } from "#core/Session";
// The game loads it with the first payment.
import "#core/store/askForGoods";
import { receive, takePayment } from "#core/store/payments";
import { globals } from "#globals";
import { readLesson } from "#models/RecipeGameTask";
import { UserModel } from "#models/UserModel";
import { taskRow } from "#views/crafting/taskRow";
import { giveCatalogue } from "../catalogue";
import { boxes, settled, showScreens, tap, textOf } from "../screen";
import { answer, requests } from "../server";

/**
 * GONE lies in the inventory but not in the catalogue, like an item the game no longer describes.
 */
const [FLOUR, SALT, BREAD, GONE] = [1, 2, 3, 99];
const RECIPE = { type: "bread_recipe", name: "Bread", result_type: "bread", quantity: 2 };

const addresses: string[] = [];
showScreens();
// Only a navigation that asks to open the page is noted. Calling opened at once acts as if the
// page had appeared, so work that waits for it goes on.
Dispatcher.on("route.navigate", (address, options) => {
  if (!options?.trigger) return;
  addresses.push(address);
  options.opened?.();
});
Dispatcher.on("session.updateUser", record => Session.updateUser(record));

const page = () => textOf(document.body);
const item = (item_id: number, type: string, more: object = {}) => ({
  ...{ item_id, type, name: type.toUpperCase(), classification: "crafting_item" },
  ...more,
});

beforeEach(() => {
  addresses.length = 0;
  giveCatalogue({
    crafting_item: [item(FLOUR, "flour"), item(SALT, "salt")],
    bait: [item(BREAD, "bread", { classification: "bait", max_inventory_quantity: 10 })],
    recipes: [RECIPE],
    titles: [{ title_id: 1, type: "initiate", name: "Initiate", crafting_slots: 3 }],
    mice: [{ mouse_id: 1, type: "cook", name: "Cook" }],
  });
  const user = new UserModel({
    sn_user_id: "wx_1",
    title_id: 1,
    inventory: [
      { item_id: FLOUR, quantity: 40 },
      { item_id: SALT, quantity: 7 },
      { item_id: BREAD, quantity: 4 },
      { item_id: GONE, quantity: 1 },
    ],
  });
  Session.setUser(user);
  // Logging out makes the controller forget what the last test left behind, such as the recipes it
  // has loaded; without it the counts of requests would depend on the order of the tests.
  Dispatcher.trigger("session.logout");
  Dispatcher.trigger("session.started", user);
});

/**
 * Takes the player's way from the list of ingredients through the quantity box back to the table.
 * A slot has to be tapped first, as the callers do.
 */
async function choose(ingredient: string, amount: number): Promise<void> {
  await CraftingController.showIngredients("all");
  const rows = [...document.querySelectorAll<HTMLElement>(".inventorySearchRow")];
  rows.find(row => row.textContent?.includes(ingredient))?.click();
  const picker = boxes.at(-1)?.view?.render().element;
  // The buttons stand for 1, 2, 3 and so on, so an amount of 3 is the button at index 2.
  picker?.querySelectorAll<HTMLElement>(".clickForPreSetQty")[amount - 1]?.click();
  // The categories and their ingredients lie between the player and the table.
  const goBack = vi.spyOn(history, "go").mockImplementation(() => {});
  picker?.querySelector<HTMLElement>(".itemPurchaseConfirm")?.click();
  expect(goBack).toHaveBeenCalledWith(-2);
  await CraftingController.showCraftingTable();
}

test("an ingredient stands on the table once, and what lies there is sent", async () => {
  await CraftingController.showCraftingTable();
  tap(".slot");
  await choose("FLOUR", 2);
  tap(".slot:not(.filled)");
  await choose("SALT", 1);
  tap(".slot:not(.filled)");
  await choose("FLOUR", 3);
  // FLOUR was already there with 2, so another 3 makes 5 in its old slot and fills no new one.
  expect(boxes.at(-1)?.message).toBe("Its quantity has been updated to 5.");
  answer("action/craft", { requests: { success: false, title: "No", message: "luck" } });
  tap(".craftButton");
  await settled();
  expect(requests.at(-1)?.fields).toEqual({ parts: { flour: "5", salt: "1" } });
  expect(boxes.at(-1)?.title).toBe("No");
  // The craft failed, and both ingredients are still on the table for another try.
  expect(document.querySelectorAll(".slot.filled")).toHaveLength(2);
});

test("an empty table has the places of the title that the player has earned meanwhile", async () => {
  // No title has the id 0, so the player has none that allows crafting.
  Session.getUser()?.set({ title_id: 0 });
  await CraftingController.showCraftingTable();
  expect(page()).toContain("You must be an Initiate");
  // Showing another page in between makes the player return to the table, which then has to take
  // the 3 places of the new title and not those it was first built with.
  await CraftingController.showCategories();
  Session.getUser()?.set({ title_id: 1 });
  await CraftingController.showCraftingTable();
  expect(document.querySelectorAll(".slot")).toHaveLength(3);
});

// The player has 40 flour and 7 salt. The first recipe allows 40 / 20 = 2 by flour and 7 by salt,
// so 2. The second allows 40 by flour, but there is only room for 10 - 4 = 6. The third needs 8
// salt. The last needs an item that is in the inventory but unknown to the catalogue, and that
// counts as none.
test.each([
  ["as many as the ingredients allow", { flour: 20, salt: 1 }, "You can make 2 of this recipe"],
  ["no more than the player can carry", { flour: 1 }, "You can make 6 of this recipe"],
  ["none", { salt: 8 }, "You can't craft any"],
  ["none with what the catalogue has forgotten", { flour: 1, gone: 1 }, "You can't craft any"],
])("a known recipe makes %s", async (_, parts, words) => {
  answer("get/userrecipes/all", [{ type: "bread_recipe", parts }]);
  await CraftingController.showRecipe("bread_recipe");
  expect(page()).toContain(words);
});

test("the hammer offers a spare piece, but not the last one while it is in the trap", async () => {
  // Each offer replaces the quantity of bread while bread stays the bait in the trap, so with 1
  // left the button may not be green.
  const offer = async (quantity: number) => {
    Session.updateUser({
      sn_user_id: "wx_1",
      inventory: [{ item_id: BREAD, quantity }],
      trap: { bait_id: BREAD },
    });
    await CraftingController.showHammerable(String(BREAD));
    return document.querySelector(".aquaButton")?.matches(".green");
  };
  expect(await offer(2)).toBe(true);
  expect(await offer(1)).toBe(false);
  expect(page()).toContain("In your trap");
});

test("after a smash the player chooses anew how many", async () => {
  await CraftingController.showConfirmHammer(String(FLOUR));
  tap(".clickForPreSetQty");
  // The path ends with the item and the amount; the first button chose 1, so 40 flour become 39.
  answer(`action/smash/${FLOUR}/1`, {
    user: { sn_user_id: "wx_1", inventory: [{ item_id: FLOUR, quantity: 39 }] },
  });
  tap(".itemPurchaseConfirm");
  await settled();
  expect(page()).toContain("Choose a quantity");
});

test("the next player on the device learns nothing of the last one's recipes", async () => {
  answer("get/userrecipes/all", [{ type: "bread_recipe", parts: { flour: 1 } }]);
  await CraftingController.showAllRecipes();
  // The second showing uses the recipes already loaded, so one request is enough until the logout.
  await CraftingController.showAllRecipes();
  expect(requests).toHaveLength(1);
  Dispatcher.trigger("session.logout");
  await CraftingController.showAllRecipes();
  expect(requests).toHaveLength(2);
});

test("an address of something unknown leads back to its list", () => {
  // The calls aren't awaited: the way back has to be taken before they return. "all" is a known
  // list, but no slot has been tapped for it here, so it leads to the table.
  void CraftingController.showRecipe("nonsense");
  void CraftingController.showHammerable("nonsense");
  void CraftingController.showIngredients("all");
  expect(addresses).toEqual(["crafting/recipes", "crafting/hammer", "crafting"]);
});

describe("a locked recipe", () => {
  // A task of 10 catches with 3 done, unless the case says otherwise; 10 of 10 makes it complete.
  const catching = (requirements: object, progress = 3) => ({
    ...{ mode: "catch", number: 10, progress },
    requirements,
  });

  // The last two cases, an unknown mode and a catch without any requirement, must give no text.
  test.each<[object, string | undefined, boolean?]>([
    [catching({ mouse_type: "cook", bait_type: "bread" }), "Catch: Cook, using BREAD"],
    [
      catching({ weapon_type: "flour", bait_type: "bread" }),
      "Catch any mouse using the FLOUR and BREAD",
    ],
    [catching({ base_type: "salt" }, 10), "Catch any mouse using the SALT", true],
    [{ ...catching({ loot: "salt" }), mode: "lootdrop" }, "Find SALT"],
    [{ ...catching({}), mode: "dance" }, undefined],
    [catching({}), undefined],
  ])("%o reads %s", (sent, text, isCompleted = false) => {
    const [task] = readLesson({ tasks: [sent] }).tasks;
    const row = task && taskRow(task);
    expect(row?.text).toBe(text);
    // Without a text there may be no row at all, so completion is only compared when one is
    // expected.
    if (text) expect(row?.isCompleted).toBe(isCompleted);
  });

  describe("that is bought", () => {
    const PATH = "action/userecipeunlockkey/bread_recipe";
    const purchase = vi.fn<(options: PurchaseOptions) => void>();
    const PAID = { id: "sku", transaction: "t1" };
    // Acts as a shop that settles at once: the payment is taken, received, and only then reported
    // through success. The last test below uses takePayment alone, which leaves a payment that was
    // made but not received.
    const payAtOnce = ({ success }: PurchaseOptions) => {
      receive(takePayment(PAID));
      success?.(PAID);
    };

    // The recipe page is opened last, because the price, the platform and the permission to unlock
    // at once have to be in place when it is drawn. The empty list of recipes makes the recipe a
    // locked one.
    beforeEach(async () => {
      answer("get/userrecipes/all", []);
      answer("get/recipegametask/bread_recipe", { tasks: [] });
      // The mock is shared by these tests, so its calls and its behaviour are cleared before each.
      purchase.mockReset();
      Object.assign(globals, { purchaseManager: { purchase } });
      vi.spyOn(globals.objectFactory, "getDonationReward").mockReturnValue({
        get: () => "sku",
      } as never);
      const { Client } = await import("#core/Client");
      vi.spyOn(Client, "isAndroid").mockReturnValue(true);
      globals.objectFactory.getRecipe("bread_recipe")?.set({ allow_instant_unlock: true });
      await CraftingController.showRecipe("bread_recipe");
    });

    test.each([502, 400])("and not recorded is not paid for again (%i)", async status => {
      purchase.mockImplementation(payAtOnce);
      answer(PATH, { error: { code: status } }, { status });
      tap(".unlockButtonRow");
      await settled();
      expect(boxes.at(-1)?.title).toBe("Unable to unlock recipe");
      expect(page()).toContain("You have already paid to unlock a recipe.");
      // The payment is kept, so the second tap only sends the unlocking again; purchase stays at
      // one call.
      answer(PATH, {});
      tap(".unlockButtonRow");
      await settled();
      expect(boxes.at(-1)?.title).toBe("Recipe Unlocked!");
      expect(purchase).toHaveBeenCalledTimes(1);
      // The payment is used up by the success. The server's list is still empty here, so the page
      // offers the unlocking at its price again.
      expect(page()).toContain("Unlock recipe instantly for only $0.99!");
    });

    test("and unlocked after the player has left doesn't open its page, and is known the next time", async () => {
      purchase.mockImplementation(payAtOnce);
      answer(PATH, {});
      tap(".unlockButtonRow");
      await settled();
      answer("get/userrecipes/all", [{ type: "bread_recipe", parts: { flour: 1 } }]);
      await CraftingController.showCategories();
      // The player has gone to the categories before closing the message, and closing it must not
      // pull them back to the recipe.
      boxes.at(-1)?.onClose?.();
      await settled();
      expect(page()).toContain("Hunter's Hammer");
      await CraftingController.showRecipe("bread_recipe");
      expect(page()).toContain("Required ingredients");
    });

    test("and refused a second time can be paid for anew: its key may be used up", async () => {
      purchase.mockImplementation(payAtOnce);
      answer(PATH, { error: { code: 400 } }, { status: 400 });
      tap(".unlockButtonRow");
      await settled();
      // A first refusal offers no new payment; the button for that comes with the second.
      expect(boxes.at(-1)?.extraButtons).toBeUndefined();
      tap(".unlockButtonRow");
      await settled();
      expect(purchase).toHaveBeenCalledTimes(1);
      purchase.mockReset();
      boxes.at(-1)?.extraButtons?.[0]?.buttonCallback?.(() => {});
      // The reset set the count to zero, so one call means that a new payment was asked for. The
      // mock does nothing now, so that payment isn't completed and the old one still counts.
      expect(purchase).toHaveBeenCalledTimes(1);
      // The player may still change their mind.
      await settled();
      expect(page()).toContain("You have already paid to unlock a recipe.");
    });

    test("and refused because an earlier try has unlocked it is not sold again", async () => {
      purchase.mockImplementation(payAtOnce);
      answer(PATH, { error: { code: 400 } }, { status: 400 });
      tap(".unlockButtonRow");
      await settled();
      // The unlocking is still refused, but the server's list now has the recipe, and that
      // decides: the player is told that it is unlocked.
      answer("get/userrecipes/all", [{ type: "bread_recipe", parts: { flour: 1 } }]);
      tap(".unlockButtonRow");
      await settled();
      expect(boxes.at(-1)?.title).toBe("Recipe Unlocked!");
    });

    test("and paid for, but not received, is asked for again in place of another payment", async () => {
      // A real manager is needed here, with only purchase replaced, so that the kept payment can
      // be finished and any attempt to sell again is seen.
      globals.purchaseManager = Object.assign(new PurchaseManager(), { purchase });
      takePayment(PAID);
      await settled();
      // The page is already open and has to change by itself when the payment is taken.
      expect(page()).toContain("You have already paid to unlock a recipe.");
      answer("action/completedonation", {});
      answer(PATH, {});
      tap(".unlockButtonRow");
      await settled();
      expect(boxes.at(-1)?.title).toBe("Recipe Unlocked!");
      expect(purchase).not.toHaveBeenCalled();
    });
  });
});
