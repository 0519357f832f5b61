const NUM_SCREENS = 1000;
const NUM_HUNTS = 100;

/**
 * Measures the memory that is left after many screens and hunts, once everything unused has been collected.
 */
export async function* measureGrowth({ open }) {
  const { page, devtools, close } = await open("game.html", {
    prepare: hurry,
    slowness: 1,
    isCounted: true,
  });
  await page.locator("#app:not(.hasOverlay) .campView").waitFor();
  await devtools.send("Performance.enable");

  const count = async () => {
    // Work that is still going on holds on to its screen.
    await page.waitForTimeout(1000);
    await devtools.send("HeapProfiler.collectGarbage");
    await devtools.send("HeapProfiler.collectGarbage");
    const { metrics } = await devtools.send("Performance.getMetrics");
    const { Nodes, JSEventListeners, JSHeapUsedSize } = Object.fromEntries(
      metrics.map(({ name, value }) => [name, value]),
    );
    return [Nodes, JSEventListeners, JSHeapUsedSize / 1000];
  };
  const measure = async (name, run, times) => {
    // The first screens load what all others use: modules, templates, drawings.
    await page.evaluate(run, times / 4);
    const before = await count();
    await page.evaluate(run, times);
    const [nodes, listeners, memory] = (await count()).map((value, i) => value - before[i]);
    return { name, game: `${nodes} nodes, ${listeners} listeners, ${Math.round(memory)} kB more` };
  };

  yield await measure(`${NUM_SCREENS} changes of screen`, changeScreens, NUM_SCREENS);
  yield await measure(`${NUM_HUNTS} hunts`, hunt, NUM_HUNTS);
  await close();
}

/** Runs in the page: makes its clock go twenty times as fast. */
function hurry() {
  const { setTimeout } = window;
  // A busy server still gets its time.
  window.setTimeout = (run, time, ...args) =>
    setTimeout(run, time < 10_000 ? time / 20 : time, ...args);
  localStorage.setItem(":UserSettings::isHuntingAnimationEnabled", "false");
}

/** Runs in the page. */
async function changeScreens(times) {
  const pause = () => new Promise(resolve => setTimeout(resolve, 200));
  const screens =
    "journal camp trap mice mice/millers inventory/categories/ inventory/browse/bait tasks crafting crafting/recipes marketplace titles shops settings friendscategory friends profile/wx_otto gifts/list supply scoreboard team tournament treasuremap/id/501 treasuremap/community treasuremap/invites adventurebook news tasks/page/daily kingscart".split(
      " ",
    );
  for (let round = 0; round < times; round += 1) {
    location.hash = `#/${screens[round % screens.length]}`;
    do await pause();
    while (document.querySelector(".hasOverlay"));
  }
}

/** Runs in the page: sounds the horn and closes every box that follows. */
async function hunt(times) {
  const pause = () => new Promise(resolve => setTimeout(resolve, 200));
  for (let round = 0; round < times; round += 1) {
    while (!document.querySelector(".readyToHunt")) await pause();
    document.querySelector(".readyToHunt").click();
    do {
      await pause();
      const buttons = [...document.querySelectorAll(".appContent > :not(.gameView) button")];
      buttons.findLast(button => button.checkVisibility({ visibilityProperty: true }))?.click();
    } while (document.querySelector(".hasOverlay"));
  }
}
