/*
 * Checks when a full-screen offer may come up and for whom. Tests configure placements, and
 * enterCamp moves the clock, asks for the camp's ad and returns the picture of the view sent
 * through ui.showOverlayView, or null if there was none. The clock, the signed-in player and the
 * time of the last offer all decide the answer.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import type { View } from "#ui/View";
import { configure, showAd, showQuickPlacement } from "#utils/FullScreenZFPlacementUtil";
import { configure as configurePromotions } from "#utils/IAPPromotionsUtil";
import { giveCatalogue } from "../catalogue";

const NOW = 1_700_000_000;
const MINUTE = 60;
const DAY = 24 * 60 * MINUTE;

/**
 * The delay is in minutes: an offer with 5 rests for 300 seconds.
 */
const placement = (namespace: string, more = {}) => ({
  namespace,
  tags: ["navigate_camp"],
  image_320: `${namespace}.png`,
  image_640: `${namespace}.png`,
  delay: 5,
  ...more,
});

const shown: View[] = [];

function play(sn_user_id: string, next_activeturn_seconds = 31): void {
  Session.setUser(new UserModel({ sn_user_id, num_active_turns: 50, next_activeturn_seconds }));
}

/** The picture that comes up this many seconds after the start. */
async function enterCamp(seconds: number): Promise<string | null> {
  vi.setSystemTime((NOW + seconds) * 1000);
  // Setting the user again keeps the same player but starts with 31 seconds to the horn, just
  // enough for an offer; 30 are too few.
  play(Session.getUser()?.get("sn_user_id") ?? "a");
  shown.length = 0;
  showAd("navigate_camp");
  // The view comes by a dynamic import, so shown stays empty until that has settled.
  await vi.dynamicImportSettled();
  return shown[0]?.render().element.querySelector("img")?.getAttribute("src") ?? null;
}

beforeEach(() => {
  shown.length = 0;
  // Only the date is faked; real timers keep running for the imports.
  vi.useFakeTimers({ now: NOW * 1000, toFake: ["Date"] });
  // Every picture arrives at once.
  vi.stubGlobal(
    "Image",
    class {
      onload = () => {};
      private address = "";
      get src() {
        return this.address;
      }
      set src(address: string) {
        this.address = address.replace(/.*\//, "");
        // Calls onload within the assignment, so a handler has to be set before src.
        this.onload();
      }
    },
  );
  giveCatalogue({ donation_rewards: [{ type: "brie" }] });
  Dispatcher.on("ui.showOverlayView", ({ view }) => shown.push(view));
  play("a");
});
afterEach(() => {
  vi.unstubAllGlobals();
  // Dispatcher and Session are shared by all tests here; without this the overlay listeners would
  // pile up.
  Dispatcher.off();
  Session.clearUser();
});

test("offers take turns: each rests for its delay, and all for a minute", async () => {
  configure([placement("a"), placement("b"), placement("c", { tags: ["game_launch"] })]);
  expect(await enterCamp(0)).toBe("a.png");
  expect(await enterCamp(MINUTE)).toBeNull();
  expect(await enterCamp(MINUTE + 1)).toBe("b.png");
  // At 180 seconds a rests until 300 and b, shown at 61, until 361. At 301 a is free again. The
  // offer c has another tag and does not take part.
  expect(await enterCamp(3 * MINUTE)).toBeNull();
  expect(await enterCamp(5 * MINUTE + 1)).toBe("a.png");
});

test("a coupon's offer comes only to a player with the coupon", async () => {
  configure([placement("a", { iappromotion: "brie" })]);
  expect(await enterCamp(0)).toBeNull();
  configurePromotions([
    { promo_type: "brie", expire_time_secs: NOW + 10 },
    { promo_type: "unknown", expire_time_secs: NOW + 10 },
  ]);
  // At its expiry second a coupon is already over; one second earlier it still holds.
  expect(await enterCamp(10)).toBeNull();
  expect(await enterCamp(9)).toBe("a.png");
});

test("nothing comes shortly before the horn, to another player, or after three days", async () => {
  configure([placement("a")]);
  play("a", 30);
  showAd("navigate_camp");
  play("b");
  // The offers were configured while a was playing, so b gets none of them.
  expect(await enterCamp(0)).toBeNull();
  play("a");
  expect(await enterCamp(3 * DAY + 1)).toBeNull();
  expect(await enterCamp(3 * DAY)).toBe("a.png");
});

test("a tap in the first second counts for the screen below", async () => {
  // Now the timers are faked too, as the wait of one second below must pass without real time.
  vi.useFakeTimers();
  const callback = vi.fn();
  showQuickPlacement({ ...placement("create_login"), callback });
  await vi.dynamicImportSettled();
  const view = shown[0]?.render();
  view?.enterPage();
  const tap = () => view?.element.querySelector<HTMLElement>(".placement")?.click();
  tap();
  expect(callback).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1000);
  tap();
  expect(callback).toHaveBeenCalledTimes(1);
  expect(view?.isClosed).toBe(true);
});
