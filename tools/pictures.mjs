// Makes the pictures that stand as files: `node tools/pictures.mjs` writes them below public/.
import { writeFileSync } from "node:fs";
import { chromium } from "playwright-core";
import { runnerImport } from "vite";
import { findBrowser } from "./browser.mjs";

const ICON_SIZE = 256;

const fileOf = name => new URL(`../public/${name}`, import.meta.url);
const read = async name => (await runnerImport(`./tools/drawings/${name}.ts`)).module;

const { title, sails } = await read("title");
const { icon } = await read("icon");
const { drawThing, picture, SHADOW } = await read("thing");
/** Before a recipe that the player doesn't know. */
const recipeLock = () => picture(SHADOW + drawThing("padlock", "iron"));
const files = { title, sails, icon, "images/views/crafting/crafting_recipe_lock": recipeLock };
for (const [name, draw] of Object.entries(files)) writeFileSync(fileOf(`${name}.svg`), draw());

// A phone's home screen wants points.
const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage({ viewport: { width: ICON_SIZE, height: ICON_SIZE } });
await page.goto(fileOf("icon.svg").href);
writeFileSync(fileOf("icon.png"), await page.screenshot());
await browser.close();
