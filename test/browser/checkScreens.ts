import axe from "axe-core";
import { expect } from "vitest";
import { findDead } from "./findDead";
import { type Phone, test } from "./phone";
import { Replies } from "./Replies";

/**
 * An address, an element to wait for there, and elements to tap before. Addresses that differ only after "#"
 * stand together: the game goes on from one to the next.
 */
type Screen = [address: string, wanted: string, ...taps: string[]];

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
        ...(await findOutside(phone)),
        ...(await findUnreadable(phone)),
        ...(await findOutsideElsewhere(phone)),
        ...(await findDead(phone.page)),
      ];
      // Screens behind a tap often get the same reply, or the tap changes things.
      if (taps.length === 0) found.push(...(await replies.spoil(address, wanted)));
      faults.push(...found.map(fault => `${[address, ...taps].join(" → ")} ${fault}`));
    }
    expect(faults).toEqual([]);
  });
}

/** Buttons, links and fields that stand beyond the page's sides, where no scrolling brings them. */
const findOutside = ({ page }: Phone): Promise<string[]> =>
  page.evaluate(() => {
    const moves = (element: Element | null): boolean => {
      if (!element) return false;
      const { overflowX, touchAction } = getComputedStyle(element);
      return (
        /auto|scroll/.test(overflowX) || touchAction === "none" || moves(element.parentElement)
      );
    };
    return [...document.querySelectorAll("a[href], button, input, select, textarea")]
      .filter(element => {
        const { left, right, width } = element.getBoundingClientRect();
        const isOutside = width > 0 && (left < -1 || right > innerWidth + 1);
        return isOutside && element.checkVisibility() && !moves(element);
      })
      .map(element => `is too wide: ${element.outerHTML}`);
  });

/** The same on a phone that lies on its side, on a tablet and on a desk. */
async function findOutsideElsewhere(phone: Phone): Promise<string[]> {
  const { page } = phone;
  const upright = page.viewportSize();
  const found: string[] = [];
  for (const [width, height] of [
    [844, 390],
    [820, 1180],
    [1440, 900],
  ] as const) {
    await page.setViewportSize({ width, height });
    await phone.settle();
    for (const fault of await findOutside(phone)) found.push(`at ${width} x ${height} ${fault}`);
  }
  if (upright) await page.setViewportSize(upright);
  return found;
}

async function findUnreadable({ page }: Phone): Promise<string[]> {
  const { violations } = await page.evaluate(
    (): Promise<axe.AxeResults> =>
      Reflect.get(window, "axe").run({
        // The horn and the bar's buttons have names of their own beside the words on them.
        rules: { "label-content-name-mismatch": { enabled: false } },
      }),
  );
  return violations
    .filter(({ impact }) => impact === "serious" || impact === "critical")
    .map(({ id, help, nodes }) => `${id}: ${help}\n${nodes.map(({ html }) => html).join("\n")}`);
}
