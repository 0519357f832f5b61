/*
 * Checks the premium shop with its tabs, its search and the address that goes with them. The setup
 * supplies a store name and a small catalogue, and open mounts a shop for the harbour, optionally
 * on a given tab or with a search term. A place's wares come from the server, so a reply is queued
 * before a shop that will ask for them is opened. After each test all listeners and elements are
 * removed, so that one shop can't answer for the next.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import type { PurchaseManager } from "#core/PurchaseManager";
import { globals } from "#globals";
import { UserModel } from "#models/UserModel";
import { PremiumShopView } from "#views/premium_shop/PremiumShopView";
import { giveCatalogue } from "../../catalogue";
import { boxes, settled, textOf } from "../../screen";
import { answer, requests } from "../../server";

/**
 * The path is made of the place's type and the appStore set below, so it has to change along with
 * either.
 */
const WARES = "get/donationrewardsenvironment/harbour/apple";
const product = (type: string, name: string, more = {}) => ({
  donation_reward_type_id: type,
  type,
  root_type: type,
  name,
  categories: [],
  ...more,
});

function open(options: { tab?: string; term?: string } = {}): PremiumShopView {
  const place = globals.objectFactory.getEnvironment("harbour");
  const shop = new PremiumShopView({ user: new UserModel(), place, front: undefined, ...options });
  document.body.append(shop.render().element);
  shop.enterPage();
  return shop;
}
const names = (shop: PremiumShopView) =>
  [...shop.element.querySelectorAll(".rewardTile .name")].map(textOf);

function type(shop: PremiumShopView, text: string): void {
  const input = shop.element.querySelector(".searchTermInput") as HTMLInputElement;
  input.value = text;
  // The event bubbles as real typing does, so a listener on a parent of the field hears it too.
  input.dispatchEvent(new Event("input", { bubbles: true }));
}

beforeEach(() => {
  // Only the store's name is given, which the cast hides from the type checker.
  globals.purchaseManager = { appStore: "apple" } as PurchaseManager;
  giveCatalogue({
    environments: [{ environment_id: 1, type: "harbour", name: "Harbour" }],
    bait: [
      { item_id: 1, type: "super_brie_cheese", name: "Super Brie" },
      { item_id: 2, type: "brie", name: "Brie" },
    ],
    donation_rewards: [
      product("75sb", "75 Wedges", { items: [{ item_id: 1, quantity: 75 }] }),
      product("15sb", "15 Wedges", { items: [{ item_id: 1, quantity: 15 }] }),
      product("brie_box", "Superb Box", { items: [{ item_id: 2, quantity: 99 }] }),
      product("recipe_unlock_ios", "Super Unlock"),
      product("test", "Super Test", { categories: ["MobilePremiumMobileTest"] }),
    ],
  });
});
// Without arguments this removes every listener, including those that a test added and didn't take
// off.
afterEach(() => {
  Dispatcher.off();
  document.body.replaceChildren();
});

test("the place's wares are asked for once, and in the shop's order", async () => {
  // The reply puts 15 before 75 and names a type the catalogue doesn't know. The shop goes by its
  // own order and drops the unknown one.
  answer(WARES, ["15sb", "unknown", "75sb"]);
  const shop = open();
  await settled();
  expect(names(shop)).toEqual(["75 Wedges", "15 Wedges"]);
  const tap = (tab: string) =>
    shop.element.querySelector<HTMLElement>(`[data-tabname=${tab}]`)?.click();
  tap("essentials");
  await settled();
  tap("environment");
  await settled();
  expect(names(shop)).toHaveLength(2);
  // Leaving the tab and coming back uses the wares already fetched.
  expect(requests).toHaveLength(1);
  shop.close();
});

test("a sale that is over opens the place's tab, and the address says so", async () => {
  answer(WARES, []);
  const went = vi.fn();
  Dispatcher.on("route.navigate", went);
  // No sale is on, so the tab asked for doesn't exist. The address is replaced, not added, so that
  // going back doesn't lead to it again.
  const shop = open({ tab: "featured" });
  await settled();
  expect(went).toHaveBeenCalledWith("shops/premium/environment/harbour", { replace: true });
  expect(textOf(shop.element.querySelector("[aria-pressed=true]"))).toBe("Environment");
  shop.close();
});

test("when they can't be had, the player tries again", async () => {
  answer(WARES, "", { status: 500 });
  const shop = open();
  await settled();
  expect(boxes[0]?.title).toBe("Oops!");
  // The wares may also come as an object with numbered keys, and a null among them is skipped. The
  // reply has to be queued before the button asks again.
  answer(WARES, { 3: "15sb", 4: null });
  boxes[0]?.buttonCallback?.(() => {});
  await settled();
  expect(names(shop)).toEqual(["15 Wedges"]);
  shop.close();
});

test("a search finds by the cheese's other names, and ends with the shop", async () => {
  // Only these two functions are faked, so everything else in the shop keeps its real timing.
  vi.useFakeTimers({ toFake: ["setTimeout", "clearTimeout"] });
  const shop = open({ tab: "essentials" });
  await vi.advanceTimersByTimeAsync(0);
  type(shop, "s");
  // Spaces and capitals must not matter. The lone "s" typed just before gets no search of its own.
  type(shop, " SUPER ");
  await vi.advanceTimersByTimeAsync(249);
  // The search starts 250 ms after typing, so at 249 the tab's own packs are still shown.
  expect(names(shop)).toEqual(["15 Wedges", "75 Wedges"]);
  await vi.advanceTimersByTimeAsync(1);
  // Superb Box matches by its own name, and the wedges by the Super Brie they contain. Super
  // Unlock and Super Test stay out although their names match.
  expect(names(shop)).toEqual(["Superb Box", "15 Wedges", "75 Wedges"]);

  const moved = vi.fn();
  Dispatcher.on("route.navigate", moved);
  type(shop, "brie");
  // Closes the shop while the search for brie is still waiting. Were the timer left running, it
  // could change the address after the player has gone.
  shop.close();
  await vi.advanceTimersByTimeAsync(1000);
  expect(moved).not.toHaveBeenCalled();
});

test("whoever clears a search that an address began is at the tab's own address", async () => {
  answer(WARES, []);
  const went = vi.fn();
  Dispatcher.on("route.navigate", went);
  const shop = open({ term: "Wedges" });
  await settled();
  // The address already holds the term, so opening the shop must not navigate.
  expect(went).not.toHaveBeenCalled();
  shop.element.querySelector<HTMLElement>(".clearBtn")?.click();
  await settled();
  // Once the term is gone, the address has to lose it too, or a reload would bring the search
  // back.
  expect(went).toHaveBeenCalledWith("shops/premium/environment/harbour", { replace: true });
  shop.close();
});

test("what an address looks for is text", async () => {
  // Taken as markup, the term would create an image element. It has to stay plain text and simply
  // find nothing.
  const shop = open({ term: "<img src=x onerror=alert(1)>" });
  await settled();
  expect(shop.element.querySelector("img")).toBeNull();
  expect(textOf(shop.element.querySelector(".emptyPage"))).toBe(
    "Sorry, no rewards with that name were found.",
  );
  shop.close();
});
