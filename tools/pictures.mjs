// Makes the pictures that stand as files: `node tools/pictures.mjs` writes public/*.svg and public/icon.png.
import { writeFileSync } from "node:fs";
import { chromium } from "playwright-core";
import { runnerImport } from "vite";
import { findBrowser } from "./browser.mjs";

const ICON_SIZE = 256;

const fileOf = name => new URL(`../public/${name}`, import.meta.url);
const read = async name => (await runnerImport(`./tools/drawings/${name}.ts`)).module;

const { title, sails } = await read("title");
const { icon } = await read("icon");
for (const [name, draw] of Object.entries({ title, sails, icon }))
  writeFileSync(fileOf(`${name}.svg`), draw());

// A phone's home screen wants points.
const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage({ viewport: { width: ICON_SIZE, height: ICON_SIZE } });
await page.goto(fileOf("icon.svg").href);
writeFileSync(fileOf("icon.png"), await page.screenshot());
await browser.close();
