/*
 * Checks which variant of each product gameProducts picks for a given system, with every product
 * on offer in an ios, a google and a plain variant. Each case sets the shared client, fills the
 * shared product collection and reduces the chosen products to their store endings.
 */
import { expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { globals } from "#globals";
import { gameProducts } from "#views/environment_stat/gameProducts";
import { giveCatalogue } from "../../catalogue";

/**
 * The keys must equal those of gameProducts, since the name to cut off is looked up by them.
 */
const NAMES = {
  snowballs: "50_throwable_snowballs",
  showdownDust: "1_snowball_showdown_dust",
  tickets: "spooky_shuffle_pack",
  shuffleDust: "spooky_shuffle_upgrade",
  fertilizer: "magical_zurerirori_fertilizer",
  shovels: "10_zurerirori_shovels",
};

/** The products that each store has, in this order. */
test.each([
  ["an iPhone", "ios", false, "ios ios ios ios ios ios"],
  ["an Android phone", "android", false, "google google google google google google"],
  ["a plain page", null, false, "ios ios ios ios ios -"],
  ["a developer's page", null, true, "ios ios ios ios ios ios"],
  ["another phone", "kindle", false, "plain plain ios ios ios -"],
])("on %s the games sell what its store has", (_phone, system, devMode, found) => {
  vi.spyOn(console, "log").mockImplementation(() => {});
  // The second field becomes true for a named system and stays null for a page.
  Object.assign(Client.properties, { operatingSystem: system, isAppNative: system && true });
  Client.devMode = devMode;
  const products = Object.values(NAMES).flatMap(name =>
    ["_ios", "_google", ""].map(store => ({
      donation_reward_type_id: name + store,
      type: name + store,
      externalSku: name + store,
    })),
  );
  giveCatalogue({});
  globals.objectFactory.donationRewardCollection.reset(products as never);
  const stores = Object.entries(gameProducts).map(([game, find]) => {
    const sku = find()?.get("externalSku");
    // What is left is the ending: "_ios" becomes "ios" and a plain product leaves an empty text.
    // The dash stands only for no product at all, which is why the empty text is named later, when
    // the line is joined.
    return sku?.replace(NAMES[game as keyof typeof NAMES], "").replace("_", "") ?? "-";
  });
  expect(stores.map(store => store || "plain").join(" ")).toBe(found);
  // The client is shared by the cases, so its fields are put back after each.
  Object.assign(Client.properties, { operatingSystem: null, isAppNative: null });
  Client.devMode = false;
});
