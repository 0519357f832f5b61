// Makes the pictures that stand as files: `node tools/pictures.mjs` writes them below public/.
import { mkdirSync, readFileSync, writeFileSync } from "node:fs";
import { chromium } from "playwright-core";
import { runnerImport } from "vite";
import { findBrowser } from "./browser.mjs";

const ICON_SIZE = 256;

const fileOf = name => new URL(`../public/${name}`, import.meta.url);
/**
 * Vite loads the module, because it is TypeScript and Node alone would not resolve everything it
 * imports the way Vite does.
 */
const { files, drawMap, shown } = (await runnerImport("./tools/drawings/files.ts")).module;

// The browser opens icon.svg from the disk further down, so these files are written first.
for (const [name, draw] of Object.entries(files)) {
  // A name may contain folders. With recursive, missing ones are made and existing ones are no
  // error.
  mkdirSync(new URL(".", fileOf(name)), { recursive: true });
  writeFileSync(fileOf(`${name}.svg`), draw());
}

// Phones' home screens need pictures made of pixels.
const browser = await chromium.launch({ executablePath: findBrowser() });
const page = await browser.newPage({ viewport: { width: ICON_SIZE, height: ICON_SIZE } });
await page.goto(fileOf("icon.svg").href);
writeFileSync(fileOf("icon.png"), await page.screenshot());

/** A tile of the map is half as wide on a phone as its file. */
const TILE = { width: 625, height: 500, deviceScaleFactor: 2 };
const ROWS = 3;
const COLUMNS = 3;

/**
 * The fonts are embedded as data, so that the page, which has no address of its own, need not load
 * files.
 */
const letters = ["normal", "italic"].map(style => {
  const file = new URL(
    `../node_modules/@fontsource/alegreya/files/alegreya-latin-800-${style}.woff2`,
    import.meta.url,
  );
  const data = readFileSync(file, "base64");
  return `@font-face { font-family: Alegreya; font-style: ${style}; font-weight: 800; src: url(data:font/woff2;base64,${data}) }`;
});
const { width, height, deviceScaleFactor } = TILE;
/**
 * Shows the whole map at once, 1875 by 1500, with two pixels per unit. Each tile file thus
 * measures 1250 by 1000 pixels.
 */
const sheet = await browser.newPage({
  viewport: { width: width * COLUMNS, height: height * ROWS },
  deviceScaleFactor,
});
await sheet.setContent(`<style>${letters.join("")} body { margin: 0 }</style>${drawMap()}`);
// Without this wait the tiles could be taken before the letters have their font.
await sheet.evaluate(() => document.fonts.ready);
mkdirSync(fileOf("assets/map_tiles"), { recursive: true });
for (let row = 0; row < ROWS; row += 1)
  for (let column = 0; column < COLUMNS; column += 1) {
    // Row 1, column 2 becomes "00010002".
    const name = [row, column].map(number => String(number).padStart(4, "0")).join("");
    // Counted in units of the page, not in pixels: that same tile starts at 1250, 500.
    const clip = { x: column * width, y: row * height, width, height };
    const options = { clip, type: "jpeg", quality: 60, timeout: 300_000 };
    writeFileSync(fileOf(`assets/map_tiles/${name}.jpg`), await sheet.screenshot(options));
  }
await browser.close();
writeFileSync(
  new URL("drawings/map/painted.json", import.meta.url),
  `${JSON.stringify(shown, null, 2)}\n`,
);
