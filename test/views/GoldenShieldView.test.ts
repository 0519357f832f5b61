/*
 * Follows one open shield view through counting down, warning, ending and renewal by changing its
 * model and the fake clock. Timers must be gone both when the shield has ended and when the view
 * is closed.
 */
import { expect, test, vi } from "vitest";
import { UserModel } from "#models/UserModel";
import { GoldenShieldView } from "#views/GoldenShieldView";
import { textOf } from "../screen";

const FOUR_DAYS = 345_600;

test("the shield counts down, asks to be renewed, and ends", () => {
  vi.useFakeTimers();
  const model = new UserModel({ golden_shield_seconds: FOUR_DAYS });
  const view = new GoldenShieldView({ model }).render();
  const box = () => textOf(view.element.querySelector(".shieldBox"));
  expect(box()).toBe("GOLDEN SHIELD ACTIVE Expires in: 4d 0h 0m 0s");
  vi.advanceTimersByTime(2000);
  expect(box()).toBe("GOLDEN SHIELD ACTIVE Expires in: 3d 23h 59m 58s");

  // Exactly four days bring no warning; one second less does.
  model.set({ golden_shield_seconds: FOUR_DAYS - 1 });
  expect(box()).toBe("GOLDEN SHIELD ACTIVE Expires in: 3d 23h 59m 59s EXPIRES SOON");

  model.set({ golden_shield_seconds: 3 });
  vi.advanceTimersByTime(3000);
  expect(box()).toBe("GOLDEN SHIELD INACTIVE");
  expect(vi.getTimerCount()).toBe(0);
  const reopened = new GoldenShieldView({ model }).render();
  expect(textOf(reopened.element)).toContain("GOLDEN SHIELD INACTIVE");
  reopened.close();

  // The view that had already ended must start counting again by itself.
  model.set({ golden_shield_seconds: FOUR_DAYS * 2 });
  expect(box()).toBe("GOLDEN SHIELD ACTIVE Expires in: 8d 0h 0m 0s");
  view.close();
  expect(vi.getTimerCount()).toBe(0);
});
