/*
 * Times how long inventory screens take to open from the camp, then how long one key in the search
 * field takes. The functions that run in the page read its clock themselves, so the trip between
 * Node and the browser isn't counted. For each figure the median of the rounds is given.
 */
import { median } from "./phone.mjs";

const ROUNDS = 15;
const SHELVES = [
  ["the inventory's cupboards opened", "#/inventory/categories/", ".inventoryCategoryView"],
  ["its largest shelf opened", "#/inventory/browse/stat", ".viewInventory"],
  ["its charms opened", "#/inventory/browse/trinket", ".inventoryComponentView"],
];

/** Measures a search among 2,000 kinds of items. */
export async function* measureInventory({ open }) {
  const { page, close } = await open("game.html");
  await page.locator("#app:not(.hasOverlay) .campView").waitFor();
  await page.waitForLoadState("networkidle");
  for (const [name, address, screen] of SHELVES) {
    const times = [];
    for (let round = 0; round < ROUNDS; round += 1) {
      // Going back to the camp isn't timed. Without it the next round would find its screen
      // already there.
      await page.evaluate(openScreen, ["#/camp", ".campView"]);
      times.push(await page.evaluate(openScreen, [address, screen]));
    }
    yield { name, game: median(times) };
  }
  const keys = [];
  // The keys go into the last shelf opened above, which is still on screen.
  for (let round = 0; round < ROUNDS; round += 1) keys.push(await page.evaluate(typeKey));
  yield { name: "one key typed into them", game: median(keys) };
  await close();
}

/**
 * Runs in the page. Returns the milliseconds from the tap until the screen is there and nothing lies over it.
 */
async function openScreen([address, screen]) {
  const begun = performance.now();
  location.hash = address;
  // Waiting by background tasks lets the game's own work run between two looks.
  while (!document.querySelector(`#app:not(.hasOverlay) ${screen}`))
    await scheduler.postTask(() => {}, { priority: "background" });
  document.querySelector(screen).getBoundingClientRect();
  return performance.now() - begun;
}

/** Runs in the page. */
function typeKey() {
  const input = document.querySelector(".searchTermInput");
  const begun = performance.now();
  // The letter alternates, so every round changes the search.
  input.value = input.value === "s" ? "p" : "s";
  input.dispatchEvent(new InputEvent("input", { bubbles: true }));
  input.getBoundingClientRect();
  return performance.now() - begun;
}
