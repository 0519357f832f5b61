/*
 * Compares the picture and the whole text of an item's short box in two variants.
 */
import { expect, test } from "vitest";
import { MessageItemPopupView } from "#views/MessageItemPopupView";
import { textOf } from "../screen";

// Without a large picture the thumbnail steps in, and without a quantity no number is shown. A
// quantity of 12345 gets its thousands separator.
test.each([
  [{ large: "large.png" }, 12_345, "large.png", "Silk & Co 12,345 Soft. Ok"],
  [{ large: undefined }, undefined, "small.png", "Silk & Co Soft. Ok"],
])("an item in short: %j", (more, quantity, picture, text) => {
  const item = { name: "Silk &amp; Co", description: "<i>Soft.</i>", thumbnail: "small.png" };
  const model = { attributes: { ...item, ...more } };
  const { element } = new MessageItemPopupView({ model, quantity }).render();
  expect(element.querySelector("img")?.getAttribute("src")).toBe(picture);
  expect(textOf(element)).toBe(text);
});
