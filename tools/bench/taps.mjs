import { median } from "./phone.mjs";

const NUM_HORNS = 12;
const NUM_ROUNDS = 3;

/** One for each kind of screen, as a link would open it. */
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

/** From a tap until the next picture is on the screen. */
export async function measureTaps({ open }) {
  const { page, close } = await open("game.html", { prepare: hurryWaiting });
  await page.locator("#app:not(.hasOverlay) .campView").waitFor();
  await page.waitForLoadState("networkidle");
  const horns = await page.evaluate(soundHorns, NUM_HORNS);
  const screens = await page.evaluate(openScreens, [SCREENS, NUM_ROUNDS]);
  await close();
  const slowest = Object.entries(screens)
    .map(([name, times]) => [name, median(times)])
    .sort(([, a], [, b]) => b - a)[0];
  return [
    { name: "from a tap on the horn to the next frame, usual", game: median(horns) },
    { name: "… the first one", game: horns[0] },
    { name: "… the worst one", game: Math.max(...horns) },
    { name: `from a tap to the next frame, the slowest screen (${slowest[0]})`, game: slowest[1] },
  ];
}

/** Runs in the page: `tap` tells how long a click keeps the next frame. Hunts are the quick ones. */
function hurryWaiting() {
  localStorage.setItem(":UserSettings::isHuntingAnimationEnabled", "false");
  window.tap = element =>
    new Promise(resolve => {
      const begun = performance.now();
      element.click();
      requestAnimationFrame(() =>
        scheduler.postTask(() => resolve(performance.now() - begun), { priority: "user-blocking" }),
      );
    });
  window.pause = time => new Promise(resolve => setTimeout(resolve, time));
  /** Nothing lies over the screen, and nothing moves. */
  window.rest = async () => {
    do {
      await window.pause(300);
      const buttons = [...document.querySelectorAll(".appContent > :not(.gameView) button")];
      buttons.findLast(button => button.checkVisibility({ visibilityProperty: true }))?.click();
    } while (document.querySelector(".hasOverlay"));
    await window.pause(700);
  };
}

/** Runs in the page. */
async function soundHorns(times) {
  const taken = [];
  for (let round = 0; round < times; round += 1) {
    await window.rest();
    while (!document.querySelector(".readyToHunt")) await window.pause(200);
    taken.push(await window.tap(document.querySelector(".readyToHunt")));
  }
  await window.rest();
  return taken;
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
