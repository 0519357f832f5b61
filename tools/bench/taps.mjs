import { median } from "./phone.mjs";

const NUM_HORNS = 12;
const NUM_ROUNDS = 3;

/** A screen of each kind, opened as by a link. */
const SCREENS = {
  journal: "#/journal",
  trap: "#/trap",
  mice: "#/mice",
  inventory: "#/inventory/categories/",
  tasks: "#/tasks",
  crafting: "#/crafting",
  marketplace: "#/marketplace",
  map: "#/map",
  shops: "#/shops",
  settings: "#/settings",
  camp: "#/camp",
};

/** Measures the time from a tap until the next picture is on the screen. */
export async function* measureTaps({ open }) {
  const { page, close } = await open("game.html", { prepare: watchTaps });
  await page.locator("#app:not(.hasOverlay) .campView").waitFor();
  await page.waitForLoadState("networkidle");
  const horns = await soundHorns(page);
  yield { name: "from a finger on the horn to the next picture, usual", game: median(horns) };
  yield { name: "… the first one", game: horns[0] };
  yield { name: "… the worst one", game: Math.max(...horns) };
  const screens = await page.evaluate(openScreens, [SCREENS, NUM_ROUNDS]);
  await close();
  const [name, game] = Object.entries(screens)
    .map(([name, times]) => [name, median(times)])
    .sort(([, a], [, b]) => b - a)[0];
  yield { name: `from a tap to the next frame, the slowest screen (${name})`, game };
}

/**
 * Sounds the horn by touch, with the scene of the hunt. The browser tells the times, in steps of 8 ms from 16
 * on.
 */
async function soundHorns(page) {
  const taken = [];
  for (let round = 0; round < NUM_HORNS; round += 1) {
    await page.evaluate(() => window.rest());
    const horn = page.locator(".readyToHunt:visible").first();
    await horn.waitFor();
    await page.evaluate(() => window.tapTimes.splice(0));
    await horn.tap();
    await page.waitForTimeout(1000);
    taken.push(Math.max(16, ...(await page.evaluate(() => window.tapTimes))));
  }
  await page.evaluate(() => window.rest());
  return taken;
}

/**
 * Runs in the page: `tapTimes` has the times that fingers waited, `tap` tells how long a click keeps the next
 * frame.
 */
export function watchTaps() {
  window.tapTimes = [];
  new PerformanceObserver(list => {
    for (const { interactionId, duration } of list.getEntries())
      if (interactionId) window.tapTimes.push(duration);
  }).observe({ type: "event", durationThreshold: 16 });
  window.tap = element =>
    new Promise(resolve => {
      const begun = performance.now();
      element.click();
      requestAnimationFrame(() =>
        scheduler.postTask(() => resolve(performance.now() - begun), { priority: "user-blocking" }),
      );
    });
  const pause = time => new Promise(resolve => setTimeout(resolve, time));
  /** Resolves when nothing lies over the screen, and nothing moves. */
  window.rest = async () => {
    do {
      await pause(300);
      const buttons = [...document.querySelectorAll(".appContent > :not(.gameView) button")];
      buttons.findLast(button => button.checkVisibility({ visibilityProperty: true }))?.click();
    } while (document.querySelector(".hasOverlay"));
    await pause(700);
  };
}

/** Runs in the page. The first visit of each screen, which loads it, is left out. */
async function openScreens([screens, rounds]) {
  const taken = Object.fromEntries(Object.keys(screens).map(name => [name, []]));
  for (let round = 0; round <= rounds; round += 1)
    for (const [name, href] of Object.entries(screens)) {
      const link = Object.assign(document.createElement("a"), { className: "fauxLink", href });
      document.querySelector(".appContent").append(link);
      const time = await window.tap(link);
      link.remove();
      if (round > 0) taken[name].push(time);
      await window.rest();
    }
  return taken;
}
