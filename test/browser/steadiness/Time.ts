import type { Request } from "playwright-core";
import { expect } from "vitest";
import type { Phone } from "../phone";

/**
 * The time of the game. It stands still until the test lets it pass, and then all answers come, too: with the
 * same seed a quick machine and a slow one tap (but for a few taps) their way through the same screens.
 */
export class Time {
  private readonly underWay = new Set<Request>();
  private readonly late = new Map<Request, () => void>();

  constructor(private readonly phone: Phone) {}

  async stop(): Promise<void> {
    const { page } = this.phone;
    page.on("request", request => this.underWay.add(request));
    page.on("requestfinished", request => this.underWay.delete(request));
    page.on("requestfailed", request => this.underWay.delete(request));
    await page.clock.install();
    await page.clock.pauseAt(Date.now() + 1000);
  }

  async pass(milliseconds: number): Promise<void> {
    const { page } = this.phone;
    await page.clock.runFor(milliseconds);
    // The clock leaves out what moves by the css.
    await page.evaluate(milliseconds => {
      for (const animation of document.getAnimations())
        animation.currentTime = Number(animation.currentTime) + milliseconds;
    }, milliseconds);
    // An answer can lead to the next request.
    let quietLooks = 0;
    const look = () => {
      const isQuiet = [...this.underWay].every(request => this.late.has(request));
      quietLooks = isQuiet ? quietLooks + 1 : 0;
      return quietLooks;
    };
    await expect.poll(look, { interval: 20, message: "all answers" }).toBe(3);
  }

  /** Lets the time pass until something is there, also for late answers. */
  async passUntil(isThere: () => Promise<boolean>, what: string): Promise<void> {
    for (let steps = 0; !(await isThere()); steps += 1) {
      if (steps === 100) throw new Error(`There is never ${what}`);
      this.endWaits();
      await this.pass(300);
    }
  }

  /** Keeps a request waiting until the next tap. */
  awaitTap(request: Request): Promise<void> {
    return new Promise(resolve => this.late.set(request, resolve));
  }

  endWaits(): void {
    for (const end of this.late.values()) end();
    this.late.clear();
  }
}
