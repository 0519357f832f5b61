import { median } from "./phone.mjs";
import { watchTaps } from "./taps.mjs";

const ROUNDS = 7;
const NUM_FRIENDS = 2000;
const NUM_MICE = 40;
const NUM_HUNTERS = 8;

/**
 * The fullest screens: each has its page's settings, its address, an element that shows that it has come, and
 * one to tap.
 */
const SCREENS = {
  "2,000 friends": ["", "#/friends", ".hunterRow", ".hunterRow .name"],
  "a map with 40 mice and 8 hunters": [
    "",
    "#/treasuremap/id/501",
    ".treasureMapActiveView .mouse",
    ".treasureMapActiveView .seat.hunter",
  ],
  "the board of the sky islands": [
    "?location=floating_islands",
    "#/tasks/floatingislands/adventureboard",
    ".adventureBoardCell",
    ".adventureBoardCell",
  ],
  "the egg tracker": [
    "?event=springegghunt&date=2022-04-10",
    "#/tasks/page/dovivezodad/eggHunt",
    ".sectionTitle",
    ".sectionTitle",
  ],
};

/**
 * Opens and taps each of them, and measures the time until the tap is answered, and until the screen is
 * there.
 */
export async function* measureCrowded({ open }) {
  for (const [name, [settings, ...screen]] of Object.entries(SCREENS)) {
    const { page, close } = await open(`${settings}#/camp`, { prepare: watchTaps });
    await page.locator("#app:not(.hasOverlay) .campView").waitFor();
    await page.waitForLoadState("networkidle");
    await crowd(page);
    const times = [];
    // The first visit, which loads the screen, is left out.
    for (let round = 0; round <= ROUNDS; round += 1)
      times.push(await page.evaluate(openAndTap, screen));
    await close();
    const [answered, opened, tapped] = [0, 1, 2].map(i => median(times.slice(1).map(t => t[i])));
    yield { name: `${name}: from a tap to the next frame`, game: answered };
    yield { name: "… until they are there", game: opened };
    yield { name: "… and a tap there", game: tapped };
  }
}

/** Makes more friends, mice and hunters than there are on the practice server. */
async function crowd(page) {
  await page.route("**/api/get/friends/me/sn_user_id", route =>
    route.fulfill({
      json: Array.from({ length: NUM_FRIENDS }, (_, i) => ({ sn_user_id: `wx_crowd${i + 1}` })),
    }),
  );
  const map = await page.evaluate(drawMap, [NUM_MICE, NUM_HUNTERS]);
  await page.route("**/api/get/treasuremap/501", route => route.fulfill({ json: map }));
}

/** Runs in the page. A third of the mice live here, a third elsewhere, and the others are found. */
async function drawMap([numMice, numHunters]) {
  const body = new URLSearchParams({ login_token: localStorage.getItem(":Session::loginToken") });
  const map = await (await fetch("api/get/treasuremap/501", { method: "POST", body })).json();
  const { models } = window.globals.objectFactory.mouseCollection;
  const [mouse] = [...map.uncaught_mice, ...map.uncaught_mice_in_area];
  const mice = models.slice(0, numMice).map(model => ({ ...mouse, mouse_type: model.get("type") }));
  const third = Math.floor(numMice / 3);
  const hunters = map.hunters.filter(hunter => !hunter.open_slot);
  return {
    ...map,
    hunters: Array.from({ length: numHunters }, (_, i) => hunters[i % hunters.length]),
    uncaught_mice_in_area: mice.slice(0, third),
    uncaught_mice: mice.slice(third, 2 * third),
    caught_mice: mice.slice(2 * third).map((found, i) => ({ ...map.caught_mice[i % 3], ...found })),
  };
}

/** Runs in the page. */
async function openAndTap([href, screen, part]) {
  const find = selector => document.querySelector(`#app:not(.hasOverlay) ${selector}`);
  const follow = async href => {
    const link = Object.assign(document.createElement("a"), { className: "fauxLink", href });
    document.querySelector(".appContent").append(link);
    const answered = await window.tap(link);
    link.remove();
    return answered;
  };
  const begun = performance.now();
  const answered = await follow(href);
  while (!find(screen)) await scheduler.postTask(() => {}, { priority: "background" });
  find(screen).getBoundingClientRect();
  const opened = performance.now() - begun;
  await window.rest();
  const tapped = await window.tap(find(part));
  await window.rest();
  await follow("#/camp");
  await window.rest();
  return [answered, opened, tapped];
}
