/*
 * Renders the button for an owned item and reads its text and colour as one string. Each row
 * changes only a few fields of `brie` and says what should be seen.
 */
import { render } from "lit-html";
import { expect, test } from "vitest";
import type { OwnedItem } from "#models/ownedItem";
import { armButton } from "#ui/armButton";

const brie: OwnedItem = {
  id: 7,
  type: "brie",
  name: "Brie",
  thumbnail: "",
  quantity: 3,
  isArmed: false,
};

function look(item: Partial<OwnedItem>, options?: Parameters<typeof armButton>[1]): string {
  const place = document.createElement("div");
  render(armButton({ ...brie, ...item }, options), place);
  const button = place.querySelector(".armButton");
  // The colour is read from the class names; without a button the words "no button" stand in.
  const colour = button?.className.match(/green|red|disabled/g)?.join(" ") ?? "no button";
  return `${place.textContent?.trim()}, ${colour}`;
}

// An item with none left can't be armed, but an armed one can still be taken off, unless
// `isDisabled` forbids it. `staysArmed` replaces only the button to disarm. Without an id nothing
// is drawn, so the text before the comma is empty.
test.each<[string, ...Parameters<typeof look>]>([
  ["Arm, green", {}],
  ["Arm, disabled", { quantity: 0 }],
  ["Disarm, red", { isArmed: true }],
  ["Disarm, red", { isArmed: true, quantity: 0 }],
  ["Disarm, disabled", { isArmed: true, quantity: 0 }, { isDisabled: true }],
  ["Armed, no button", { isArmed: true }, { staysArmed: true }],
  ["Arm, green", {}, { staysArmed: true }],
  [", no button", { id: undefined }],
])("%s: %j %j", (text, item, options) => {
  expect(look(item, options)).toBe(text);
});
