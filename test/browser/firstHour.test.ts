import type { Page } from "playwright-core";
import { expect } from "vitest";
import { type Phone, test } from "./phone";

/** What a new player taps as soon as he sees it, the most pressing first. */
const OFFERS = [
  ".acceptButton",
  ".errorView .button",
  ".messageBox .button",
  ".newGameButton",
  ".skipButton",
  ".nextBtn",
  ".levelUpView .button",
  ".messageCharacterBoxView .button",
  ".lethalTrap .selectButton",
  ".huntResultOverlayView .aquaButton",
];
/** What he does where nothing points: he buys, arms, travels, hunts or goes home. */
const HABITS = [
  ".buyOnboardingButton:not(.disabled)",
  ".armButton:not(.disabled)",
  ".travelButton",
  ".gameView:has(.introCampView) .readyToHunt .hornPlate",
  ".camp.enabled",
];

/** The stations of the first hour, up to the second catch and after it. */
const FIRST_STATIONS = [
  ".panoramaView",
  ".introLoginView",
  ".travelTransition",
  ".introWelcomeCampView",
  ".introTrapChoiceView",
  ".introCampView",
  ".guideArrowView .arrow",
  ".huntResultOverlayView",
  ".recentActivity",
  ".headerView:not(.hideGold)",
];
const LATER_STATIONS = [
  ".shopCategoryView",
  ".trapGoal",
  ".shopDoor.trapsmith:not(.disabled)",
  ".headerView:not(.hideWisdom)",
  ".travel.enabled",
  ".campView",
];

/** Milliseconds. */
const PATIENCE = 180_000;
/** By which the page's clock jumps ahead at each look: nobody waits for a journey or a horn. */
const HASTE = 700;

/** Nobody has played on this phone. */
async function begin(phone: Phone): Promise<void> {
  await phone.page.addInitScript(() => {
    localStorage.setItem("practice: visited", "true");
    localStorage.setItem(":UserSettings::isHuntingAnimationEnabled", "false");
  });
  await phone.page.clock.install();
  await phone.open("?horn=0");
}

/** Does whatever the game offers until the goal is there. */
async function playUntil({ page }: Phone, goal: string): Promise<void> {
  const end = Date.now() + PATIENCE / 2;
  while (!(await page.locator(goal).first().isVisible())) {
    if (Date.now() > end) throw new Error(`There is no way to ${goal}`);
    if (!(await tapFirst(page, OFFERS)) && !(await followArrow(page))) await tapFirst(page, HABITS);
    await page.clock.runFor(HASTE);
  }
}

/** Taps the first of these that a finger can reach. */
async function tapFirst(page: Page, selectors: string[]): Promise<boolean> {
  const place = await page.evaluate(selectors => {
    for (const selector of selectors) {
      const button = document.querySelector(selector);
      if (!button?.checkVisibility()) continue;
      button.scrollIntoView({ block: "nearest" });
      const { x, y, width, height } = button.getBoundingClientRect();
      const middle = { x: x + width / 2, y: y + height / 2 };
      if (button.contains(document.elementFromPoint(middle.x, middle.y))) return middle;
    }
    return undefined;
  }, selectors);
  if (place) await page.touchscreen.tap(place.x, place.y);
  return place !== undefined;
}

/** Taps a little before the arrow's tip. */
async function followArrow(page: Page): Promise<boolean> {
  const arrow = page.locator(".guideArrowView").first();
  if ((await arrow.count()) === 0) return false;
  const place = await arrow
    .evaluate(element => {
      const { x, y } = element.getBoundingClientRect();
      // Nothing is said of an arrow that isn't turned.
      const degrees = Number.parseInt(getComputedStyle(element).rotate, 10) || 0;
      const turn = (degrees * Math.PI) / 180;
      return { x: x + 20 * Math.sin(turn), y: y - 20 * Math.cos(turn) };
    })
    .catch(() => undefined);
  if (place) await page.touchscreen.tap(place.x, place.y);
  return place !== undefined;
}

test("from the title screen to the first journey", { timeout: PATIENCE }, async ({ phone }) => {
  await begin(phone);
  for (const station of [...FIRST_STATIONS, ...LATER_STATIONS]) await playUntil(phone, station);
  expect(await phone.read(".locationName")).toBe("Town of Duvidaz");
});

test("opened anew at each station, the game goes on", { timeout: PATIENCE }, async ({ phone }) => {
  await begin(phone);
  for (const station of FIRST_STATIONS) {
    await playUntil(phone, station);
    await phone.page.reload();
  }
  await playUntil(phone, ".trapGoal");
});

test("each request is once lost and once refused, and there is always a way on", {
  timeout: PATIENCE,
}, async ({ phone }) => {
  await begin(phone);
  await playUntil(phone, ".introLoginView");
  const attempts = new Map<string, number>();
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
  for (const path of ["login", "get/user/me", "action/tutorialtrapchoice", "action/turn/me"])
    expect(attempts.get(`/api/${path}`), path).toBeGreaterThan(2);
});
