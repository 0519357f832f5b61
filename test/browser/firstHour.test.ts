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
  ".messageCharacterBoxView .button",
  ".lethalTrap .selectButton",
  ".huntResultOverlayView .okButton",
  ".readyToHunt .hornPlate",
];

/** Milliseconds. */
const PATIENCE = 120_000;
/** By which the page's clock jumps ahead at each look: nobody waits for a journey or a horn. */
const HASTE = 400;

/** Nobody has played on this phone. */
async function begin(phone: Phone): Promise<void> {
  await phone.page.addInitScript(() => localStorage.setItem("practice: visited", "true"));
  await phone.page.clock.install();
  await phone.open("?horn=0");
}

/** Does whatever the game offers until the goal is there. */
async function playUntil({ page }: Phone, goal: string): Promise<void> {
  const isThere = () => page.locator(goal).first().isVisible();
  const end = Date.now() + 60_000;
  while (!(await isThere())) {
    if (Date.now() > end) throw new Error(`There is no way to ${goal}`);
    for (const offer of OFFERS) {
      const button = page.locator(offer).first();
      if (!(await button.isVisible())) continue;
      // It may go, or something may come before it.
      await button.tap({ timeout: 500 }).catch(() => {});
      break;
    }
    await page.clock.runFor(HASTE);
  }
}

/** The stations of the first hour. */
const STATIONS = [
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
  ".shoppes.enabled",
];

test(
  "from the title to the third catch",
  async ({ phone }) => {
    await begin(phone);
    for (const station of STATIONS) await playUntil(phone, station);
    expect(await phone.read(".messageCharacterBoxView")).toContain("You're out of bait!");
  },
  PATIENCE,
);

test(
  "opened anew at each station, the game goes on",
  async ({ phone }) => {
    await begin(phone);
    for (const station of STATIONS) {
      await playUntil(phone, station);
      await phone.page.reload();
    }
    await playUntil(phone, ".shoppes.enabled");
  },
  PATIENCE,
);

test(
  "each request is once refused and once lost, and there is always a way on",
  async ({ phone }) => {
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
    await playUntil(phone, ".shoppes.enabled");
    for (const path of ["login", "get/user/me", "action/tutorialtrapchoice", "action/turn/me"])
      expect(attempts.get(`/api/${path}`), path).toBeGreaterThan(2);
  },
  PATIENCE,
);
