/*
 * Checks that the giveaway offers the packs of one store at a time, chosen by the kind of client.
 */
import { expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { UserModel } from "#models/UserModel";
import { PremiumShopKingsGiveawayView } from "#views/premium_shop/PremiumShopKingsGiveawayView";
import { giveCatalogue } from "../../catalogue";
import { textOf } from "../../screen";

const ROOT = "500sb_discounted";

test("each phone is offered the packs of its own store", () => {
  // The three packs share a root_type and differ in the store at the end of their type. Each is
  // named after its store, so the tile's text tells which was picked.
  giveCatalogue({
    donation_rewards: ["google", "huawei", "ios"].map((store, index) => ({
      donation_reward_type_id: index,
      type: `${ROOT}_${store}`,
      root_type: ROOT,
      name: store,
    })),
  });
  const model = new UserModel({ event_data: { kings_giveaway_active: true } });
  // Builds a new view on each call, so the client is looked at afresh.
  const offered = () => {
    const { element } = new PremiumShopKingsGiveawayView({ model }).render();
    return [...element.querySelectorAll(".rewardTile")].map(textOf);
  };
  const isNative = vi.spyOn(Client, "isNative").mockReturnValue(false);
  expect(offered()).toEqual(["ios $1 Off"]);
  isNative.mockReturnValue(true);
  expect(offered()).toEqual(["huawei $1 Off"]);
  // isNative still answers true here, and Android is what turns huawei into google.
  vi.spyOn(Client, "isAndroid").mockReturnValue(true);
  expect(offered()).toEqual(["google $1 Off"]);
});
