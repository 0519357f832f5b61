import { readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { gzipSync } from "node:zlib";
import { alternate } from "./phone.mjs";

const ROUNDS = 11;

/** From the first byte to the first picture of the camp on which a tap would be answered. */
export async function measureStart({ pages, open }) {
  const { scripts, ...camp } = await lookAtStart(open);
  writeFileSync(join(pages, "bare.html"), barePage(camp));
  const start = (file, visits) => async () => {
    const { page, close } = await open(file, { prepare: tellWhenUsable });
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
  const bytes = scripts.map(script => gzipSync(readFileSync(join(pages, script))).length);
  return [
    { name: "start to a usable camp", ...(await measure(1)) },
    { name: "the same on a second visit", ...(await measure(2)) },
    {
      name: "script before the first screen",
      game: bytes.reduce((sum, size) => sum + size) / 1000,
      unit: "kB",
    },
  ];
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

/** What a start asks the server for, which scripts it has loaded until the camp is there, and how that looks. */
async function lookAtStart(open) {
  const { page, close } = await open("game.html", { prepare: tellWhenUsable });
  const usable = await awaitCamp(page);
  const { markup, styles } = await page.evaluate(() => ({
    markup: document.querySelector("#app").outerHTML.replaceAll("<!--", "<!-- "),
    styles: [...document.querySelectorAll("link[rel=stylesheet]")].map(link => link.outerHTML),
  }));
  const scripts = (await page.evaluate(listLoaded, usable)).filter(path => path.endsWith(".js"));
  // The thread that sends the requests.
  const [sender] = page.workers();
  const requests = await sender.evaluate(listLoaded);
  await close();
  const player = requests.indexOf("api/get/user/me");
  return { requests: requests.slice(0, player + 1), scripts, markup, styles: styles.join("") };
}

/** Runs in the page or beside it: the paths of what has come until a time. */
function listLoaded(time = Number.POSITIVE_INFINITY) {
  return performance
    .getEntriesByType("resource")
    .filter(({ responseEnd }) => responseEnd < time)
    .map(({ name }) => new URL(name).pathname.slice(1));
}

/** Asks for the same things in the same order, reads the handshake and the player, and shows the same camp. */
const barePage = ({ requests, markup, styles }) => `<!doctype html>
<meta name="viewport" content="width=device-width">
${styles}
<template>${markup}</template>
<script type="module">
  const body = new URLSearchParams({ login_token: localStorage.getItem(":Session::loginToken") });
  const ask = async path => (await fetch(path, { method: "POST", body })).text();
  const [handshake, ...lists] = ${JSON.stringify(requests)};
  const player = lists.pop();
  JSON.parse(await ask(handshake));
  await Promise.all(lists.map(ask));
  JSON.parse(await ask(player));
  document.body.append(document.querySelector("template").content);
</script>`;
