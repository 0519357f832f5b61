// Measures what the game costs an old phone: `npm run bench`, or a part of it, as in `npm run bench start
// map`.
import "./install.mjs";
import { readFileSync, writeFileSync } from "node:fs";
import { measureCrowded } from "./bench/crowded.mjs";
import { measureGrowth } from "./bench/growth.mjs";
import { measureInventory } from "./bench/inventory.mjs";
import { measureList } from "./bench/list.mjs";
import { measureMap } from "./bench/map.mjs";
import { openPhone } from "./bench/phone.mjs";
import { measureReply } from "./bench/reply.mjs";
import { measureRest } from "./bench/rest.mjs";
import { measureStart } from "./bench/start.mjs";
import { measureTaps } from "./bench/taps.mjs";
import { installBrowser } from "./browser.mjs";

/**
 * The keys are the names accepted on the command line, and the measures run in this order. Each
 * value takes the phone and returns an async iterator of figures.
 */
const measures = {
  start: measureStart,
  taps: measureTaps,
  reply: measureReply,
  list: measureList,
  inventory: measureInventory,
  map: measureMap,
  crowded: measureCrowded,
  rest: measureRest,
  growth: measureGrowth,
};
/**
 * Figures of an earlier run that are the same on every machine. With `--keep` those of this run replace them.
 */
const KEPT = new URL("./bench/kept.json", import.meta.url);

/** Milliseconds for a figure. Most take one minute. */
const PATIENCE = 15 * 60_000;

/**
 * Arguments that name no measure, such as `--keep`, drop out here. If none is left, all measures
 * run.
 */
const wanted = process.argv.slice(2).filter(argument => argument in measures);
const kept = JSON.parse(readFileSync(KEPT, "utf8"));
const figures = [];
const failed = [];

installBrowser();
console.log("Building the game …");
const phone = await openPhone();
try {
  printLine(["", "game", "bare page", "ratio", "kept"]);
  for (const [name, measure] of Object.entries(measures)) {
    if (wanted.length && !wanted.includes(name)) continue;
    console.log(`\n${name}`);
    // An error ends only its own measure: the figures it already gave stay, its open pages are
    // closed, and the next measure starts on the same phone.
    try {
      for await (const figure of inTime(measure(phone))) {
        figures.push(figure);
        printFigure(figure);
      }
    } catch (error) {
      failed.push(name);
      console.error(error);
      await phone.closePages();
    }
  }
} finally {
  await phone.close();
}

/**
 * Growth of up to 2% is let pass: with 100 kept, 102 is fine and 103 has grown. A figure with no
 * kept value is compared with NaN, so it never counts as grown.
 */
const grown = figures.filter(({ name, game }) => game > kept[name] * 1.02);
if (process.argv.includes("--keep")) {
  // Entries of measures that were not run stay as they are in the file.
  for (const { name, game, isKept } of figures) if (isKept) kept[name] = Number(round(game));
  writeFileSync(KEPT, `${JSON.stringify(kept, null, 2)}\n`);
} else if (grown.length) {
  console.log(`\nGrown: ${grown.map(({ name }) => name).join(", ")}.`);
  console.log(
    "What a screen needs comes with the screen. If it can't, keep the new figures: --keep",
  );
  process.exitCode = 1;
}
if (failed.length) {
  console.log(`\nFailed: ${failed.join(", ")}.`);
  process.exitCode = 1;
}

/** The same figures. It fails when one of them never comes. */
async function* inTime(figures) {
  for (;;) {
    let timer;
    // Each figure gets a new timer, so the limit holds for one figure, not for the whole measure.
    // A timer left running would keep the process alive.
    const end = new Promise((_, reject) => {
      timer = setTimeout(() => reject(new Error("The next figure never came")), PATIENCE);
    });
    const { done, value } = await Promise.race([figures.next(), end]);
    clearTimeout(timer);
    if (done) return;
    yield value;
  }
}

/**
 * `game` may be a ready-made text, which is printed without a unit. The ratio needs a bare figure.
 */
function printFigure({ name, game, bare, unit = "ms" }) {
  printLine([
    name,
    typeof game === "number" ? `${round(game)} ${unit}`.trim() : game,
    bare ? `${round(bare)} ${unit}` : "",
    bare ? (game / bare).toFixed(2) : "",
    name in kept ? `${round(kept[name])} ${unit}`.trim() : "",
  ]);
}

function printLine([name, ...values]) {
  console.log((name.padEnd(62) + values.map(value => value.padStart(14)).join("")).trimEnd());
}

/**
 * Whole numbers stay whole, 12.34 becomes "12.3" and 56.7 becomes "57".
 */
function round(value) {
  return Number.isInteger(value) ? String(value) : value.toFixed(value < 20 ? 1 : 0);
}
