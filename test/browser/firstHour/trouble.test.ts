/*
 * Plays the first stations while requests fail, and counts the attempts by path to tell which one
 * may pass.
 */
import { expect } from "vitest";
import { test } from "../phone";
import { begin, FIRST_STATIONS, playUntil } from "./play";

test("each request is once lost and once refused, and there is always a way on", async ({
  phone,
}) => {
  await begin(phone);
  await playUntil(phone, ".introLoginView");
  const attempts = new Map<string, number>();
  // For each path the first attempt is cut off, the second gets a 400, and from the third on the
  // server answers. A query doesn't count as another path.
  await phone.page.route(/api\/(login|get\/user\/me|action\/\w+)/, route => {
    const { pathname } = new URL(route.request().url());
    const attempt = (attempts.get(pathname) ?? 0) + 1;
    attempts.set(pathname, attempt);
    if (attempt === 1) return route.abort();
    if (attempt > 2) return route.continue();
    const body = JSON.stringify({ error: { code: 400, message: "Not now." } });
    return route.fulfill({ status: 400, body });
  });
  for (const station of FIRST_STATIONS.slice(2)) await playUntil(phone, station);
  // More than two attempts mean that the game has asked again after both failures.
  for (const path of ["login", "get/user/me", "action/tutorialtrapchoice", "action/turn/me"])
    expect(attempts.get(`/api/${path}`), path).toBeGreaterThan(2);
});
