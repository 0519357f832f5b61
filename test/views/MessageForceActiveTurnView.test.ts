/*
 * Types amounts into the box for forced hunts and compares what is stored after a tap on save.
 */
import { afterEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { getNumForcedHunts } from "#core/player/forcedHunts";
import { MessageForceActiveTurnView } from "#views/MessageForceActiveTurnView";

afterEach(() => {
  Dispatcher.off();
});

// Whole numbers from 1 to 200 are taken. Outside that range, or with an empty field, the default
// of 25 remains; "4a" counts as its leading digits, 4.
test.each([
  ["0", "25"],
  ["1", "1"],
  ["200", "200"],
  ["201", "25"],
  ["", "25"],
  ["4a", "4"],
])('"%s" is saved as %s', (typed, stored) => {
  const saveCallback = vi.fn();
  const { element } = new MessageForceActiveTurnView({ saveCallback }).render();
  const input = element.querySelector("input") as HTMLInputElement;
  expect(input.value).toBe("25");
  input.value = typed;
  // Setting value from a script fires no event, so the view must be told.
  input.dispatchEvent(new Event("input", { bubbles: true }));
  // Read before the save, so that a shown warning can be tied to a callback that doesn't run.
  const isRefused = element.querySelector(".warning")?.textContent !== "";
  element.querySelector<HTMLElement>(".saveButton")?.click();
  expect(getNumForcedHunts()).toBe(stored);
  expect(saveCallback).toHaveBeenCalledTimes(isRefused ? 0 : 1);
});
