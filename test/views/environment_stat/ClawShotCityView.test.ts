/*
 * Follows a wanted poster from sealed to thrown away: who is caught, what the dust button offers,
 * how dust is bought and used, which map a discard names, and what a failed opening says. The
 * upgrade and the discard go to the same path and differ in their fields, so the tests compare
 * those.
 */
import { expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import type { PurchaseOptions } from "#core/PurchaseManager";
import { globals } from "#globals";
import type { StoreProduct } from "#plugins/Store";
import { donationRewards } from "../../../practice/catalogue/donationRewards";
import { boxes, settled, tap, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { visit } from "./visit";

const DUST = "rare_map_dust_stat_item";
const PATH = "action/quest/special_treasure_map";
const gang = {
  phase: "active_poster",
  name: "The Bread Bandits",
  wanted: [
    { type: "card_sharp", is_caught: true },
    { type: "saloon_singer", is_caught: false },
  ],
  boss: { type: "bread_baron", is_caught: false },
};

test("the poster crosses out who is caught, and names the ringleader last", async () => {
  const { page } = await visit("claw_shot_city", { stats: gang });
  expect([...page.querySelectorAll(".poster li")].map(textOf)).toEqual([
    "Card Sharp Caught",
    "Saloon Singer",
    "Ringleader Bread Baron",
  ]);
});

test.each([
  [{}, 3, "Upgrade"],
  [{}, 0, "Buy"],
  [{ upgraded: true }, 3, undefined],
])("with %j and %i dust it offers %s", async (stats, dust, offer) => {
  await visit("claw_shot_city", { stats: { ...gang, ...stats }, items: { [DUST]: dust } });
  const offers = [...document.querySelectorAll(".card button.gold")].map(textOf);
  // Dust in the bag offers the upgrade, an empty bag a purchase, and an upgraded poster nothing.
  expect(offers).toEqual(offer ? [offer] : []);
});

test("dust is bought in the phone's store and used at once; a web page has none", async () => {
  answer(PATH, {});
  await visit("claw_shot_city", { stats: gang });
  tap("Buy");
  expect(boxes.at(-1)?.title).toBe("Come back later!");
  // From here on the game takes itself for the Android app, where the same tap goes to the
  // purchase manager that is set below.
  vi.spyOn(Client, "isAndroid").mockReturnValue(true);
  globals.objectFactory.objectCollectionMapping.donation_rewards?.reset(donationRewards);
  const purchase = vi.fn<(options: PurchaseOptions) => void>();
  globals.purchaseManager = { purchase } as unknown as typeof globals.purchaseManager;
  tap("Buy");
  expect(purchase.mock.lastCall?.[0].externalSku).toContain("rare_map_dust");
  // The mock has kept the options of the purchase, so the test plays the store and reports success
  // itself. The box that follows has the button that uses the dust.
  purchase.mock.lastCall?.[0].success?.({} as StoreProduct);
  boxes.at(-1)?.extraButtons?.[0]?.buttonCallback?.(() => {});
  await settled();
  expect(requests.map(({ fields }) => fields)).toEqual([{ action: "upgrade" }]);
});

const mine = { poster: { id: 7, hunters: ["wx_me"] } };
test.each([
  [mine, { id: 7, hunters: [{ snuid: "wx_me" }] }, "7"],
  // Whatever the server tells of the map, or doesn't.
  [mine, { id: 7 }, "7"],
  [mine, { error: { code: 50, message: "No." } }, "7"],
  [{}, {}, undefined],
])("with the maps %j and the reply %j the poster %s is thrown away", async (maps, reply, id) => {
  answer(PATH, {});
  answer("get/user/me", {});
  // The lookup comes back whole, without hunters, or as a failure with status 500. The id is known
  // from the player's own maps and is sent regardless.
  answer("get/treasuremap/7", reply, { status: "error" in reply ? 500 : 200 });
  vi.stubGlobal("confirm", () => true);
  await visit("claw_shot_city", {
    stats: gang,
    user: { sn_user_id: "wx_me", maps: maps as never },
  });
  tap("Discard");
  await settled();
  const sent = requests.find(({ path }) => path === PATH);
  // toEqual treats a missing field like an undefined one, so the last row, where the player has no
  // map, passes when no id is sent.
  expect(sent?.fields).toEqual({ action: "discard", treasure_map_id: id });
});

test("whatever keeps the poster sealed, the maps are to be finished first", async () => {
  await visit("claw_shot_city", { stats: { phase: "has_poster" } });
  // The id is read from the catalogue, because the path has to match the one that the game builds
  // for the same item.
  const path = `action/useconvertible/${globals.objectFactory.getItem("wanted_poster_convertible")?.get("item_id")}/1`;
  answer(path, { error: { code: 400, message: "No." } }, { status: 400 });
  tap("Open Poster");
  await settled();
  expect(boxes.at(-1)).toMatchObject({
    title: "Couldn't open Poster",
    buttonHref: "#/tasks/page/treasure",
  });
});
