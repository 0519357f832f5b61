import { copyFileSync, readFileSync } from "node:fs";
import { join } from "node:path";
import { gzipSync } from "node:zlib";
import { WAY } from "./line.mjs";
import { alternate } from "./phone.mjs";

const ROUNDS = 11;

/**
 * Measures the start, from the first byte to the first picture of the camp on which a tap would be answered,
 * over a long line.
 */
export async function* measureStart({ pages, open }) {
  copyFileSync(new URL("./start.html", import.meta.url), join(pages, "bare.html"));
  const start = (file, visits) => async () => {
    const { page, close } = await open(file, { prepare: tellWhenUsable, isFar: true });
    let time = await awaitCamp(page);
    if (visits > 1) {
      await page.waitForLoadState("networkidle");
      [time] = await Promise.all([awaitCamp(page), page.reload({ waitUntil: "commit" })]);
    }
    await close();
    return time;
  };
  const measure = visits =>
    alternate(ROUNDS, { game: start("game.html", visits), bare: start("bare.html", visits) });
  yield { name: "start to a usable camp", ...(await measure(1)) };
  yield { name: "the same on a second visit", ...(await measure(2)) };
  yield* await countFirstLoad(pages, open);
}

/** Runs in the page. */
function tellWhenUsable() {
  const look = () => {
    if (!document.querySelector("#app:not(.hasOverlay) .campView")) requestAnimationFrame(look);
    else
      scheduler.postTask(() => console.log("usable", performance.now()), {
        priority: "user-blocking",
      });
  };
  look();
}

async function awaitCamp(page) {
  const message = await page.waitForEvent("console", each => each.text().startsWith("usable"));
  return Number(message.text().split(" ")[1]);
}

/**
 * Counts everything that is loaded until the camp is there. Its weight is the same on every machine; the
 * requests vary a little.
 */
async function countFirstLoad(pages, open) {
  const { page, close } = await open("game.html", { prepare: tellWhenUsable, isFar: true });
  const usable = (await awaitCamp(page)) + (await page.evaluate(() => performance.timeOrigin));
  const threads = [page, ...page.workers()];
  const loaded = (await Promise.all(threads.map(thread => thread.evaluate(listLoaded))))
    .flat()
    // Files that were on the phone already didn't take the line.
    .filter(({ begun, end }) => end < usable && end - begun > 2 * WAY);
  await close();
  const weigh = ending => {
    const files = loaded.map(({ path }) => path).filter(path => path.endsWith(ending));
    const sizes = files.map(file => gzipSync(readFileSync(join(pages, file))).length);
    return sizes.reduce((sum, size) => sum + size, 0) / 1000;
  };
  const weight = (name, game) => ({ name, game, unit: "kB", isKept: true });
  return [
    weight("script before the first screen", weigh(".js") + weigh(".html")),
    weight("styles before the first screen", weigh(".css")),
    { name: "requests before the first screen", game: loaded.length, unit: "" },
    { name: "… one after the other", game: countRoundTrips(loaded), unit: "" },
  ];
}

/** Runs in the page or beside it. */
function listLoaded() {
  const { timeOrigin } = performance;
  return ["navigation", "resource"]
    .flatMap(type => performance.getEntriesByType(type))
    .map(({ name, startTime, responseEnd }) => ({
      path: new URL(name).pathname.slice(1),
      begun: timeOrigin + startTime,
      end: timeOrigin + responseEnd,
    }));
}

/** The longest chain of requests, each of which left when the one before it had come. */
function countRoundTrips(loaded) {
  const done = [];
  for (const { begun, end } of loaded.toSorted((a, b) => a.begun - b.begun)) {
    const before = done.filter(each => each.end <= begun).map(({ depth }) => depth);
    done.push({ end, depth: 1 + Math.max(0, ...before) });
  }
  return Math.max(...done.map(({ depth }) => depth));
}
