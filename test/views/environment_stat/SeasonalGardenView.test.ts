/*
 * Checks how the seasonal_garden page deals with time: asking the server for the next season once
 * the seconds have run out, and counting on while the page is closed. Fake timers or a set system
 * time stand in for waiting, and the list of requests shows how often the server was asked.
 */
import { expect, test, vi } from "vitest";
import { RESTClient } from "#core/RESTClient";
import { openPlace } from "#views/environment_stat/openPlace";
import { textOf } from "../../screen";
import { answer, requests } from "../../server";
import { sn_user_id, visit } from "./visit";

test("when a season is over, the next one is asked for once at a time, with pauses", async () => {
  const winter = { season: "wr", season_secs_left: 0, amplifier: 10, max_amplifier: 100 };
  const { page, user } = await visit("seasonal_garden", { stats: winter });
  vi.useFakeTimers();
  answer("get/user/me", { sn_user_id, location_stats: winter });
  await vi.waitFor(() => expect(requests).toHaveLength(1));
  expect(textOf(page.querySelector(".season p"))).toBe("Spring in:loading...");
  // Each reply tells the same season again.
  for (const at of [1, 2]) {
    // The seconds left stay at 0 in both replies, which would be a reason to ask again at once.
    // Only the amplifier differs.
    vi.advanceTimersByTime(1000);
    user.set({ location_stats: { ...winter, amplifier: at } });
  }
  await vi.advanceTimersByTimeAsync(2000);
  // Four seconds have passed in all, and the first request is still the only one.
  expect(requests).toHaveLength(1);
  answer("get/user/me", {
    sn_user_id,
    location_stats: { ...winter, season: "sg", season_secs_left: 3661 },
  });
  await vi.advanceTimersByTimeAsync(9000);
  expect(requests).toHaveLength(2);
  // 3661 seconds are 1 hour, 1 minute and 1 second.
  expect(textOf(page.querySelector(".season p"))).toContain("Summer in:0d 1h");
});

test("a season goes on while nobody looks at it", async () => {
  vi.setSystemTime("2026-01-01T12:00:00Z");
  const { user, view } = await visit("seasonal_garden", { stats: { season_secs_left: 3600 } });
  view.close();
  vi.setSystemTime("2026-01-01T12:30:00Z");
  const { element } = (await openPlace(user)).render();
  // Half of the 3600 seconds passed between closing the page and opening it anew.
  expect(textOf(element.querySelector(".season p"))).toContain("0d 0h 30m 0s");
});

test("without a connection the player is told once", async () => {
  const told = vi.fn();
  RESTClient.on("api.error", told);
  answer("get/user/me", { error: { code: 0 } }, { status: 500 });
  await visit("seasonal_garden", { stats: { season: "wr", season_secs_left: 0 } });
  vi.useFakeTimers();
  await vi.advanceTimersByTimeAsync(12_000);
  // The asking goes on after a failure, but the error is reported for the first one only.
  expect(requests.length).toBeGreaterThan(1);
  expect(told).toHaveBeenCalledTimes(1);
});
