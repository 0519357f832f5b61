import { copyFileSync, mkdtempSync, rmSync } from "node:fs";
import { tmpdir } from "node:os";
import { join } from "node:path";
import { chromium } from "playwright-core";
import { build, preview } from "vite";
import { findBrowser } from "../browser.mjs";
import { makeCertificate, openLine } from "./line.mjs";

const SLOWNESS = 4;

/** Opens the built game with the practice server's large catalogue on a slow phone. */
export async function openPhone() {
  const folder = mkdtempSync(join(tmpdir(), "zanderfell-"));
  const pages = join(folder, "pages");
  const picture = join(folder, "picture.png");
  Object.assign(process.env, {
    PRACTICE_PLAYERS: join(folder, "players"),
    PRACTICE_CATALOGUE: "large",
    PRACTICE_PICTURE: picture,
    PRACTICE_HORN: "0",
    PRACTICE_HUNT: "catchfailure",
  });
  await build({ logLevel: "warn", build: { outDir: pages, emptyOutDir: true } });
  // A copy of the start page without what the practice server puts into it.
  copyFileSync(join(pages, "index.html"), join(pages, "game.html"));
  const certificate = makeCertificate(folder);
  const server = await preview({
    logLevel: "warn",
    build: { outDir: pages },
    preview: { host: "127.0.0.1", port: 0, https: certificate },
  });
  const address = server.resolvedUrls.local[0].replace("127.0.0.1", "localhost");
  const line = await openLine(new URL(address).port);
  const farAddress = `https://localhost:${line.port}/`;
  // Turns off compiled code, which comes and goes as it likes: without it, the game's memory can be counted.
  const uncompiled = "--js-flags=--no-opt --no-maglev --no-sparkplug";
  const args = [`--ignore-certificate-errors-spki-list=${certificate.fingerprint}`];
  const executablePath = findBrowser();
  const browser = await chromium.launch({ executablePath, args });
  await drawPicture(browser, picture);
  const countingBrowser = await chromium.launch({ executablePath, args: [...args, uncompiled] });

  /** Opens a page in a fresh browser. `prepare` runs in it before its own scripts. */
  async function open(
    file,
    { prepare, slowness = SLOWNESS, isCounted = false, isFar = false } = {},
  ) {
    const context = await (isCounted ? countingBrowser : browser).newContext({
      viewport: { width: 390, height: 844 },
      deviceScaleFactor: 2,
      hasTouch: true,
      isMobile: true,
      storageState: isFar ? farLogin : login,
    });
    const page = await context.newPage();
    const devtools = await context.newCDPSession(page);
    await devtools.send("Emulation.setCPUThrottlingRate", { rate: slowness });
    if (prepare) await page.addInitScript(prepare);
    await page.goto((isFar ? farAddress : address) + file, { waitUntil: "commit" });
    return { page, devtools, close: () => context.close() };
  }

  let login;
  let farLogin;
  const start = await open("");
  await start.page.locator(".campView").waitFor();
  login = await start.page.context().storageState();
  // Each port has a stored login of its own.
  farLogin = JSON.parse(JSON.stringify(login).replaceAll(new URL(address).port, line.port));
  await start.close();

  return {
    pages,
    open,
    /** Closes what a measure that failed has left open. */
    async closePages() {
      const contexts = [browser, countingBrowser].flatMap(each => each.contexts());
      await Promise.all(contexts.map(context => context.close()));
    },
    async close() {
      line.close();
      await Promise.all([browser.close(), countingBrowser.close(), server.close()]);
      rmSync(folder, { recursive: true, force: true });
    },
  };
}

/** Draws a picture that is as large as a record's, and as much work to unpack. */
async function drawPicture(browser, path) {
  const page = await browser.newPage({ viewport: { width: 160, height: 160 } });
  await page.setContent(`<body style="background: repeating-conic-gradient(#d9a441, #6a3f22 9%)">`);
  await page.screenshot({ path });
  await page.close();
}

export const median = values => values.toSorted((a, b) => a - b)[values.length >> 1];

/** Runs several ways of doing a thing equally often, and each equally often first. */
export async function alternate(rounds, ways) {
  const times = Object.fromEntries(Object.keys(ways).map(name => [name, []]));
  for (let round = 0; round < rounds; round += 1) {
    const order = round % 2 ? Object.keys(ways).reverse() : Object.keys(ways);
    for (const name of order) times[name].push(await ways[name]());
  }
  return Object.fromEntries(Object.entries(times).map(([name, all]) => [name, median(all)]));
}
