/*
 * Checks, on a fake clock, the date that the toaster shows and the moment it closes by itself.
 */
import { expect, test, vi } from "vitest";
import { UserModel } from "#models/UserModel";
import { GoldenShieldToasterView } from "#views/toasters/GoldenShieldToasterView";

test("names the day on which the shield ends, and goes after five seconds", () => {
  // 86,400 seconds after 23:30 on January 31 it is February 1, so the month changes too.
  vi.useFakeTimers({ now: new Date(2023, 0, 31, 23, 30) });
  const model = new UserModel({ golden_shield_seconds: 86400 });
  const toaster = new GoldenShieldToasterView({ model }).render();
  toaster.enterPage();
  expect(toaster.element.querySelector("b")?.textContent).toBe("Feb 1");
  vi.advanceTimersByTime(4999);
  expect(toaster.isClosed).toBe(false);
  vi.advanceTimersByTime(1);
  expect(toaster.isClosed).toBe(true);
});
