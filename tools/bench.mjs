// What the game costs an old phone, beside a bare page that does the same work: `npm run bench`.
import "./install.mjs";
import { measureGrowth } from "./bench/growth.mjs";
import { measureInventory } from "./bench/inventory.mjs";
import { measureList } from "./bench/list.mjs";
import { measureMap } from "./bench/map.mjs";
import { openPhone } from "./bench/phone.mjs";
import { measureReply } from "./bench/reply.mjs";
import { measureStart } from "./bench/start.mjs";
import { measureTaps } from "./bench/taps.mjs";
import { installBrowser } from "./browser.mjs";

installBrowser();
const phone = await openPhone();
const figures = [];
try {
  for (const measure of [
    measureStart,
    measureTaps,
    measureReply,
    measureList,
    measureInventory,
    measureMap,
    measureGrowth,
  ])
    figures.push(...(await measure(phone)));
} finally {
  await phone.close();
}

const columns = ["", "game", "bare page", "ratio"];
const lines = figures.map(({ name, game, bare, unit = "ms" }) => [
  name,
  typeof game === "number" ? `${round(game)} ${unit}` : game,
  bare ? `${round(bare)} ${unit}` : "",
  bare ? (game / bare).toFixed(2) : "",
]);
const widths = columns.map((_, column) =>
  Math.max(...[columns, ...lines].map(line => line[column].length)),
);
for (const [name, ...values] of [columns, ...lines])
  console.log(
    [name.padEnd(widths[0]), ...values.map((v, i) => v.padStart(widths[i + 1]))].join("   "),
  );

function round(value) {
  return value < 20 ? value.toFixed(1) : value.toFixed();
}
