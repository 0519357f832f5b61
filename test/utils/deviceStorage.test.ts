/*
 * Checks that device storage still works for the running game when the browser's own storage
 * refuses to write or read.
 */
import { afterEach, expect, test, vi } from "vitest";
import { deviceStorage } from "#utils/deviceStorage";

afterEach(() => {
  vi.unstubAllGlobals();
});

const refuse = () => {
  throw new DOMException("No", "QuotaExceededError");
};

// The full storage still answers "old", so reading back "1" shows that the value kept in memory
// goes first.
test.each([
  ["full", { setItem: refuse, getItem: () => "old", removeItem: () => {} }],
  ["forbidden", { setItem: refuse, getItem: refuse, removeItem: refuse }],
])("a %s storage forgets nothing before the game closes", (_, storage) => {
  vi.stubGlobal("localStorage", storage);
  deviceStorage.setItem("terms", "1");
  expect(deviceStorage.getItem("terms")).toBe("1");
  deviceStorage.removeItem("terms");
  // Not compared with null, since the full storage may answer "old" again.
  expect(deviceStorage.getItem("terms")).not.toBe("1");
});

test("what fits again is stored again", () => {
  vi.stubGlobal("localStorage", { setItem: refuse });
  deviceStorage.setItem("terms", "1");
  vi.unstubAllGlobals();
  deviceStorage.setItem("terms", "2");
  expect([deviceStorage.getItem("terms"), localStorage.getItem("terms")]).toEqual(["2", "2"]);
});
