/*
 * Measures where cards stand on a wide screen and checks that they keep their columns while
 * content grows, the screen turns or the focus moves. The tests steer the page through the `phone`
 * fixture and read positions inside the browser, each time after two animation frames. Positions
 * travel back as strings where a whole layout is compared, or stay in a map on the page's `window`
 * where single cards are followed. That map lives only as long as the document, so sides must be
 * noted again after a reload.
 */
import type { Page } from "playwright-core";
import { expect } from "vitest";
import { test } from "./phone";

const TABLET = { width: 820, height: 1180 };

/** Pages that grow: an address, what is there at first, and what is tapped or typed into. */
const GROWING: [address: string, wanted: string, ...taps: string[]][] = [
  ["#/profile/wx_otto", ".achievements", ".drawerButton", ".drawerButton"],
  ["#/inventory/hint/trinket", ".showMore", ".showMore", ".armButton"],
  ["?location=fungal_cavern#/tasks", ".tier", ".collapsed .tierTitle", ".selected .tierTitle"],
  ["#/adventurebook", ".goals", ".powerTypes"],
];

test("no card changes its side while something comes late, opens, closes or grows", async ({
  phone,
}) => {
  const { page } = phone;
  await phone.hurry();
  // A promise runs its executor at once, so `sendLate` is the real `resolve` before the first
  // request can arrive. Once resolved, the promise stays so: the cork board is held back only
  // until the first call, and later requests pass without waiting.
  let sendLate = () => {};
  const isLate = new Promise<void>(resolve => {
    sendLate = resolve;
  });
  await page.route("**/get/corkboard/profile", async route => {
    await isLate;
    await route.continue();
  });
  await page.setViewportSize(TABLET);
  for (const [address, wanted, ...taps] of GROWING) {
    await phone.open(address);
    await phone.see(wanted);
    // Noted while the cork board is still held back, so that its arrival is among the changes that
    // must move nothing.
    await noteSides(page);
    if (address.includes("profile")) {
      sendLate();
      await phone.see(".corkBoard");
    }
    for (const tap of taps) {
      await phone.find(tap).first().tap();
      await phone.settle();
      // Compared with the sides from before the first tap, not from the tap before this one, so
      // small shifts that add up are found too.
      expect(await findMoved(page), `${address}, ${tap}`).toEqual([]);
    }
  }
});

test("a page that is turned there and back looks as if it had been opened that way", async ({
  phone,
}) => {
  const { page } = phone;
  await phone.hurry();
  const turned = { width: TABLET.height, height: TABLET.width };
  const turn = async (size: typeof TABLET) => {
    await page.setViewportSize(size);
    return readPlaces(page);
  };
  for (const address of ["#/profile/me", "?location=laboratory#/tasks"]) {
    await page.setViewportSize(TABLET);
    await phone.open(address);
    await phone.see("#scroller .card + .card");
    const upright = await readPlaces(page);
    const flat = await turn(turned);
    // If both layouts were equal, the comparisons below would prove nothing about turning.
    expect(flat).not.toEqual(upright);
    expect(await turn(TABLET), `${address}, turned back`).toEqual(upright);
    await page.setViewportSize(turned);
    await page.reload();
    await phone.see("#scroller .card + .card");
    expect(await readPlaces(page), `${address}, opened flat`).toEqual(flat);
  }
});

/** Lists, and what belongs to them: it begins where they do. */
const LISTS: [address: string, list: string, ...parts: string[]][] = [
  ["#/search/friends", ".genericSearchList", ".searchField", ".inventorySearchFooter"],
  ["#/treasuremap/communitymaps", ".rowsContainer .card", ".searchField"],
  ["#/inventory/browse/weapon", ".rows .card", ".searchField"],
  ["#/inventory/hint/weapon", ".current.card", "[href*='browse/weapon']"],
];

test("on a wide page a list's field, its count and its last button stand in line with it", async ({
  phone,
}) => {
  await phone.page.setViewportSize(TABLET);
  for (const [address, list, ...parts] of LISTS) {
    await phone.open(address);
    await phone.see(list);
    await waitForFrames(phone.page);
    // `boundingBox` scrolls nothing and gives null for what isn't visible, so a missing part has
    // no left side and fails the comparison. With 0 digits, `toBeCloseTo` allows less than half a
    // pixel.
    const findLeft = async (what: string) => (await phone.find(what).first().boundingBox())?.x;
    for (const part of parts)
      expect(await findLeft(part), `${address}, ${part}`).toBeCloseTo(
        (await findLeft(list)) ?? 0,
        0,
      );
  }
});

test("the Tab key goes down the left column, then down the right one", async ({ phone }) => {
  const { page } = phone;
  await page.setViewportSize(TABLET);
  await phone.open("#/profile/wx_otto");
  await phone.see(".corkBoard");
  await page.locator("#scroller a, #scroller button").first().focus();
  const columns: number[] = [];
  // Ends when the focus stands in no card, where `left` is undefined.
  for (;;) {
    const left = await page.evaluate(
      () => document.activeElement?.closest("#scroller .card")?.getBoundingClientRect().left,
    );
    if (left === undefined) break;
    // Only a change of side is recorded, however many buttons a column has.
    if (left !== columns.at(-1)) columns.push(left);
    await page.keyboard.press("Tab");
  }
  // Two entries are wanted, the right one last. A focus that jumps back gives, say, [10, 420, 10]
  // against [10, 420] and fails; a single column gives [10] against [10, 10] and fails as well.
  expect(columns).toEqual([columns[0], Math.max(...columns)]);
});

/** The page has put its cards into columns when the first frame ends. */
const waitForFrames = (page: Page): Promise<unknown> =>
  page.evaluate(
    () => new Promise(done => requestAnimationFrame(() => requestAnimationFrame(done))),
  );

/**
 * Gives one string for each card or scene in document order, such as "card: 10 80 390 214". The
 * class name is part of it, so a card that gains or loses a class counts as changed even where it
 * hasn't moved.
 */
async function readPlaces(page: Page): Promise<string[]> {
  await waitForFrames(page);
  return page.locator("#scroller :is(.card, .scene)").evaluateAll(cards =>
    cards.map(card => {
      const { x, y, width, height } = card.getBoundingClientRect();
      return `${card.className}: ${[x, y, width, height].map(Math.round).join(" ")}`;
    }),
  );
}

async function noteSides(page: Page): Promise<void> {
  await waitForFrames(page);
  await page.evaluate(() => {
    const cards = [...document.querySelectorAll("#scroller .card")];
    const sides = new Map(cards.map(card => [card, card.getBoundingClientRect().left]));
    // Elements can't leave the page as values, so the map stays here under the name that
    // `findMoved` reads.
    Reflect.set(window, "sides", sides);
  });
}

/** The cards that stand further left or right than when their sides were noted. */
async function findMoved(page: Page): Promise<string[]> {
  await waitForFrames(page);
  // Cards that came later aren't in the map, and those taken out of the document are skipped. A
  // shift from 10 to 11 passes, one from 10 to 11.5 is reported.
  return page.evaluate(() =>
    [...(Reflect.get(window, "sides") as Map<Element, number>)].flatMap(([card, left]) =>
      card.isConnected && Math.abs(card.getBoundingClientRect().left - left) > 1
        ? card.className
        : [],
    ),
  );
}
