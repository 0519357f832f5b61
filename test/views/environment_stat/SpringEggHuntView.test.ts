/*
 * Opens tabs of the spring egg hunt popup and records the addresses it asks the router for. The
 * order matters: the first tab is opened while the popup's own screen is current, the second after
 * another screen has been entered.
 */
import { expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { enterScreen } from "#core/screen/currentScreen";
import { SpringEggHuntView } from "#views/environment_stat/SpringEggHuntView";
import { tap } from "../../screen";
import { givePracticeCatalogue, playerAt } from "../area_progress/playerAt";

test("a tab adds its address, but not over that of a screen that comes meanwhile", async () => {
  givePracticeCatalogue();
  const model = playerAt("windmill", {
    items: { egg_detector_message_item: 1 },
    user: { event_data: { springegghunt: { is_easter: true } } },
  });
  const addresses: unknown[] = [];
  Dispatcher.on("route.navigate", (...address) => addresses.push(address));
  const view = new SpringEggHuntView({ model });
  await view.getReady();
  const open = async (tab: string, content: string) => {
    tap(`[data-tabname=${tab}]`, view.element);
    // The content appears some time after the tap, so the helper waits for it before a test looks
    // at the addresses.
    await vi.waitFor(() => expect(view.element.querySelector(content)).not.toBeNull());
  };
  await open("chocolateShop", ".chocolateShopView");
  // With replace set to false the tab adds a step to the history instead of overwriting the
  // current one.
  expect(addresses).toEqual([["tasks/page/dovivezodad/chocolateShop", { replace: false }]]);
  enterScreen({});
  await open("rezuvSpringTips", ".springTipsView");
  // The second tab has opened, yet it sent no address, which would have replaced that of the new
  // screen.
  expect(addresses).toHaveLength(1);
});
