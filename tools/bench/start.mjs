import { readFileSync, writeFileSync } from "node:fs";
import { join } from "node:path";
import { gzipSync } from "node:zlib";
import { alternate } from "./phone.mjs";

const ROUNDS = 11;

/** From the first byte to the first picture of the camp on which a tap would be answered. */
export async function measureStart({ pages, open }) {
  const { requests, scripts } = await lookAtStart(open, join(pages, "camp.png"));
  writeFileSync(join(pages, "bare.html"), barePage(requests));
  const start = file => async () => {
    const { page, close } = await open(file, { prepare: tellWhenUsable });
    const time = await awaitCamp(page);
    await close();
    return time;
  };
  const times = await alternate(ROUNDS, { game: start("game.html"), bare: start("bare.html") });
  const bytes = scripts.map(script => gzipSync(readFileSync(join(pages, script))).length);
  return [
    { name: "start to a usable camp", ...times },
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

/** What a start asks the server for, and which scripts it has loaded until the camp is there. */
async function lookAtStart(open, picture) {
  const { page, close } = await open("game.html", { prepare: tellWhenUsable });
  const usable = await awaitCamp(page);
  const scripts = (await page.evaluate(listLoaded, usable)).filter(path => path.endsWith(".js"));
  // The thread that sends the requests.
  const [sender] = page.workers();
  const requests = await sender.evaluate(listLoaded);
  await page.waitForLoadState("networkidle");
  await page.screenshot({ path: picture });
  await close();
  const player = requests.indexOf("api/get/user/me");
  return { requests: requests.slice(0, player + 1), scripts };
}

/** Runs in the page or beside it: the paths of what has come until a time. */
function listLoaded(time = Number.POSITIVE_INFINITY) {
  return performance
    .getEntriesByType("resource")
    .filter(({ responseEnd }) => responseEnd < time)
    .map(({ name }) => new URL(name).pathname.slice(1));
}

/** Asks for the same things in the same order, parses them, and shows a picture of the camp. */
const barePage = requests => `<!doctype html>
<meta name="viewport" content="width=device-width">
<body id="app" style="margin: 0">
<script type="module">
  const picture = Object.assign(new Image(), { src: "camp.png", className: "campView", width: innerWidth });
  const body = new URLSearchParams({ login_token: localStorage.getItem(":Session::loginToken") });
  const ask = async path => (await fetch(path, { method: "POST", body })).json();
  const [handshake, ...lists] = ${JSON.stringify(requests)};
  const player = lists.pop();
  await ask(handshake);
  await Promise.all(lists.map(ask));
  await ask(player);
  await picture.decode();
  document.body.append(picture);
</script>`;
