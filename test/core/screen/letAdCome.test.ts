/*
 * Makes the ad's module fail to load and checks that letAdCome still resolves, with nothing,
 * instead of rejecting.
 */
import { expect, test, vi } from "vitest";
import { letAdCome } from "#core/screen/letAdCome";

test("an offer that can't be loaded is no failure: nobody has asked for it", async () => {
  vi.doMock("#utils/FullScreenZFPlacementUtil", () => {
    throw new TypeError("Failed to fetch dynamically imported module");
  });
  await expect(letAdCome("navigate_camp")).resolves.toBeUndefined();
});
