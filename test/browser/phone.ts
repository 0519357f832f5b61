import { type Browser, chromium, type Locator, type Page } from "playwright-core";
import { test as base, expect, inject, type RunnerTask } from "vitest";
import { findBrowser, hasIPhone } from "../../tools/browser.mjs";
import type { AnyPhone, Place } from "./AnyPhone";
import { IPhone } from "./IPhone";
import { PATIENCE } from "./patience";
import { serveGame } from "./server";

/** Milliseconds after which a tap at the same spot is no double tap any more. */
const DOUBLE_TAP = 360;

/** The lines of a page that are told when a test fails there. A long page would bury the reason. */
const SCREENFUL = 40;

/** A phone in a player's hand. `page` is there for everything that the short functions don't do. */
export class Phone implements AnyPhone {
  /**
   * All errors that the page has reported so far, also those that it caught. A single one fails the test in
   * the end.
   */
  readonly errors: string[] = [];
  private lastTap = 0;

  constructor(
    readonly page: Page,
    private readonly server: string,
  ) {}

  /** Opens the game. `address` follows the server's own: "?phone=ios#/camp". */
  async open(address = ""): Promise<void> {
    await this.page.goto(this.server + address);
  }

  /** Goes to another address of the open page. */
  async goTo(hash: string): Promise<void> {
    await this.page.evaluate(hash => void (location.hash = hash), hash);
  }

  /**
   * Finds an element as a player would point at it, by its words or label; a selector begins with ".", "#" or
   * "[".
   */
  find(what: string): Locator {
    const { page } = this;
    if (/^[.#[]/.test(what)) return page.locator(what);
    return page.getByText(what).or(page.getByLabel(what)).filter({ visible: true });
  }

  async tap(what: string): Promise<void> {
    // Of two quick taps at the same spot the game drops the second one, and this player means each.
    const rest = DOUBLE_TAP - (performance.now() - this.lastTap);
    if (rest > 0) await new Promise(resolve => setTimeout(resolve, rest));
    await this.find(what).tap();
    this.lastTap = performance.now();
  }

  async type(what: string, text: string): Promise<void> {
    await this.find(what).fill(text);
  }

  async read(what: string): Promise<string> {
    return this.find(what).innerText();
  }

  count(selector: string): Promise<number> {
    return this.page.locator(selector).count();
  }

  evaluate<T, A>(look: (given: A) => T, given: A): Promise<T> {
    const page: Pick<AnyPhone, "evaluate"> = this.page;
    return page.evaluate(look, given);
  }

  async prepare<A>(change: (given: A) => void, given: A): Promise<void> {
    await this.page.addInitScript(change as (given: unknown) => void, given);
  }

  async tapWhere<A>(find: (given: A) => Place | undefined, given: A): Promise<boolean> {
    const place = await this.evaluate(find, given);
    if (place) await this.page.touchscreen.tap(place.x, place.y);
    return place !== undefined;
  }

  /** The page's clock has to be installed before. */
  async pass(time: number): Promise<void> {
    await this.page.clock.runFor(time);
  }

  async see(what: string): Promise<void> {
    await this.find(what).first().waitFor();
  }

  async seeNoMore(what: string): Promise<void> {
    await this.find(what).first().waitFor({ state: "hidden" });
  }

  /**
   * Makes the game quick, for tests that only play it on: no motion, and short pauses. Call it before the
   * page opens.
   */
  async hurry(): Promise<void> {
    await this.page.emulateMedia({ reducedMotion: "reduce" });
    await this.page.addInitScript(() => {
      const { setTimeout } = window;
      // A busy server still gets its time.
      const hurry = (run: () => void, time = 0, ...values: unknown[]) =>
        setTimeout(run, time < 10_000 ? time / 5 : time, ...values);
      Object.assign(window, { setTimeout: hurry });
    });
  }

  /** Waits until all animations have ended, except for those that never do. */
  async settle(): Promise<void> {
    await this.page.waitForFunction(() =>
      document
        .getAnimations()
        .every(
          ({ playState, effect }) =>
            playState !== "running" ||
            effect?.getComputedTiming().endTime === Number.POSITIVE_INFINITY,
        ),
    );
  }

  /**
   * Closes everything that lies over the screen, such as a hunt and all that follows it: each box by its last
   * button.
   */
  async closeBoxes(): Promise<void> {
    while (await this.page.locator(".hasOverlay").count()) {
      const buttons = this.page.locator(".appContent > :not(.gameView) button:visible");
      // A box that closes by itself takes its button with it.
      await buttons
        .last()
        .tap({ timeout: 2000 })
        .catch(() => {});
      await this.settle();
    }
  }

  /** Tells where a test has failed: in words, for readers who have only the output, and as a picture. */
  async tellPlace(test: string, reason = ""): Promise<void> {
    const lines = (await this.page.locator("body").innerText()).split(/\n+/);
    const rest = lines.length - SCREENFUL;
    // Written past the test tool, which hides the output of a test that passes the second time.
    process.stderr.write(
      `At ${this.page.url()} one reads:\n${lines.slice(0, SCREENFUL).join("\n")}\n${rest > 0 ? `… and ${rest} more lines\n` : ""}"${test}" failed: ${reason}\n`,
    );
    await this.screenshot(`failed - ${test}`);
  }

  /** Saves a picture in `test/browser/.screens/`. */
  async screenshot(name: string): Promise<void> {
    await this.page.screenshot({ path: `test/browser/.screens/${name}.png` });
  }
}

/** The browser and the game, which all files that a worker plays share. */
const playing = base
  .extend("executablePath", { scope: "worker" }, () => {
    const path = findBrowser();
    if (path) return path;
    throw new Error("No Chromium found: install it, or set CHROMIUM to the path of one");
  })
  .extend("browser", { scope: "worker" }, async ({ executablePath }, { onCleanup }) => {
    const browser = await chromium.launch({ executablePath });
    onCleanup(() => browser.close());
    return browser;
  })
  .extend("folder", { scope: "worker" }, () => inject("folder"))
  .extend("game", { scope: "worker" }, async ({ folder }, { onCleanup }) => {
    const game = await serveGame(folder);
    onCleanup(game.close);
    return game;
  });

/**
 * Makes a phone with a page. The page's errors, also those that the page caught, are there once it is
 * put away.
 */
async function takePhone(browser: Browser, address: string): Promise<Phone> {
  const context = await browser.newContext({
    viewport: { width: 393, height: 852 },
    deviceScaleFactor: 1,
    hasTouch: true,
    isMobile: true,
  });
  context.setDefaultTimeout(PATIENCE);
  // Two taps on the same spot would count as a double tap, because they follow each other faster than a
  // player's.
  await context.addInitScript(() => {
    const time = Object.getOwnPropertyDescriptor(Event.prototype, "timeStamp")?.get;
    Object.defineProperty(Event.prototype, "timeStamp", {
      get(this: Event) {
        return 5 * time?.call(this);
      },
    });
  });
  const page = await context.newPage();
  const phone = new Phone(page, address);
  const { errors } = phone;
  page.on("pageerror", error => errors.push(`${page.url()} ${error.stack || error}`));
  page.on("console", message => {
    const isRefusal = message.text().startsWith("Failed to load resource");
    if (message.type() === "error" && !isRefusal) errors.push(`${page.url()} ${message.text()}`);
  });
  return phone;
}

async function putAway(phone: Phone, task: Readonly<RunnerTask>): Promise<void> {
  if (task.result?.state === "fail")
    await phone.tellPlace(task.name, task.result.errors?.at(-1)?.message);
  await phone.page.context().close();
  expect(phone.errors, "errors in the page").toEqual([]);
}

/**
 * A test with a phone of its own, on which nobody has played yet, and with another one for a friend if it
 * wants one. An error in a page fails it.
 */
export const test = playing
  .extend("phone", async ({ browser, game, task }, { onCleanup }): Promise<Phone> => {
    game.forgetPlayers();
    const phone = await takePhone(browser, game.address);
    onCleanup(() => putAway(phone, task));
    return phone;
  })
  .extend(
    "friendsPhone",
    async ({ browser, game, task, phone: _ }, { onCleanup }): Promise<Phone> => {
      const phone = await takePhone(browser, game.address);
      onCleanup(() => putAway(phone, task));
      return phone;
    },
  )
  .extend("iphone", async ({ game, skip }, { onCleanup }): Promise<IPhone> => {
    skip(!hasIPhone(), "Apple's engine isn't here");
    game.forgetPlayers();
    const iphone = await IPhone.take(game.address);
    onCleanup(async () => {
      await iphone.putAway();
      expect(iphone.errors, "errors in the page").toEqual([]);
    });
    return iphone;
  });

/** A test that is played on both phones. */
export function testBoth(name: string, play: (phone: AnyPhone) => Promise<void>): void {
  test(name, ({ phone }) => play(phone));
  test(`${name}: on an old iPhone`, ({ iphone }) => play(iphone));
}
