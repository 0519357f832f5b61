import axe from "axe-core";
import type { Page } from "playwright-core";
import { expect } from "vitest";
import { findDead } from "./findDead";
import { findGlued } from "./findGlued";
import { findHidden } from "./findHidden";
import { type Phone, test } from "./phone";
import { Replies } from "./Replies";

/**
 * An address, an element to wait for there, and elements to tap before. Addresses that differ only after "#"
 * stand together: the game goes on from one to the next.
 */
type Screen = [address: string, wanted: string, ...taps: string[]];

/**
 * A small tablet with one column of wide cards, a large one with two, a phone on its side, whose letters are
 * small beside a finger, and the same upright again. What lies between them differs in size alone.
 */
const SIZES = [
  [600, 960],
  [820, 1180],
  [844, 390],
  [360, 640],
] as const;

/**
 * Checks that every screen has to pass. Each area of the game has its list in `screens/`; a new screen joins
 * it.
 */
export function checkScreens(screens: Screen[]): void {
  test("each screen opens without an error, fits every size of page, has no dead button, can be read out and bears a wrong reply", async ({
    phone,
  }) => {
    await phone.hurry();
    await phone.page.addInitScript(axe.source);
    phone.page.on("dialog", dialog => dialog.accept());
    const replies = new Replies(phone);
    await replies.listen();
    const faults: string[] = [];
    for (const [address, wanted, ...taps] of screens) {
      replies.forget();
      await phone.open(address);
      for (const tap of taps) await phone.tap(tap);
      await phone.see(wanted);
      await phone.settle();
      const found = [
        ...(await findUnreadable(phone)),
        ...(await findGlued(phone.page)),
        ...(await findHiddenAnywhere(phone)),
        ...(await findDead(phone.page)),
      ];
      // Screens behind a tap often get the same reply, or the tap changes things.
      if (taps.length === 0) found.push(...(await replies.spoil(address, wanted)));
      faults.push(...found.map(fault => `${[address, ...taps].join(" → ")} ${fault}`));
    }
    expect(faults).toEqual([]);
  });
}

/** What can't be seen whole or reached on some page. */
async function findHiddenAnywhere(phone: Phone): Promise<string[]> {
  const { page } = phone;
  const before = page.viewportSize();
  const found: string[] = [];
  for (const [width, height] of SIZES) {
    await page.setViewportSize({ width, height });
    await phone.settle();
    // The cards have found their columns when the first frame ends.
    await page.evaluate(
      () => new Promise(done => requestAnimationFrame(() => requestAnimationFrame(done))),
    );
    for (const find of [findHidden, findOutside, findDisorder])
      for (const fault of await find(page)) found.push(`at ${width} x ${height}: ${fault}`);
  }
  if (before) await page.setViewportSize(before);
  return found;
}

/** The cards that touch the sides of the page or leave it, unless they are in a row that one can scroll. */
const findOutside = (page: Page): Promise<string[]> =>
  page.locator("#scroller .card").evaluateAll(cards =>
    cards.flatMap(card => {
      const { left, right, width } = card.getBoundingClientRect();
      const isOutside = width > 0 && (left < 2 || right > innerWidth - 2);
      const canScroll = getComputedStyle(card.parentElement ?? card).overflowX === "auto";
      return isOutside && !canScroll && !card.closest("[inert]")
        ? `"${card.className}" touches the page's edge, from which the class "screen" keeps a view's cards`
        : [];
    }),
  );

/** Goods stand on shelves, which one reads line by line. */
const ON_SHELVES = ".rewardTile";

/**
 * The cards that stand above or at the left of the one before them. The Tab key and a screen reader would jump to
 * them: a page is read down the left column, then down the right one.
 */
const findDisorder = (page: Page): Promise<string[]> =>
  page.evaluate(onShelves => {
    const page =
      document.querySelector("#scroller .tabsView:not(:has(.tabsView)) > .tabRow + *") ??
      document.querySelector("#scroller > *");
    const cards = [...(page?.children ?? [])]
      .filter(card => !card.matches(onShelves) && getComputedStyle(card).position !== "sticky")
      .map(card => ({ name: card.className || card.tagName, rect: card.getBoundingClientRect() }))
      .filter(({ rect }) => rect.height > 0);
    return cards.flatMap(({ name, rect }, index) => {
      const before = cards[index - 1]?.rect ?? new DOMRect();
      const isRight = rect.left > before.right - 2;
      const isBelow = rect.top > before.bottom - 2 && rect.right > before.left + 2;
      return isRight || isBelow ? [] : `"${name}" stands before what comes before it`;
    });
  }, ON_SHELVES);

async function findUnreadable({ page }: Phone): Promise<string[]> {
  const { violations } = await page.evaluate(
    (): Promise<axe.AxeResults> =>
      Reflect.get(window, "axe").run({
        // What passes isn't described, which takes a third of the time.
        resultTypes: ["violations"],
        // The horn and the bar's buttons have names of their own beside the words on them.
        rules: { "label-content-name-mismatch": { enabled: false } },
      }),
  );
  return violations
    .filter(({ impact }) => impact === "serious" || impact === "critical")
    .map(({ id, help, nodes }) => `${id}: ${help}\n${nodes.map(({ html }) => html).join("\n")}`);
}
