import { expect, test } from "vitest";
import { MessageItemPopupView } from "#views/MessageItemPopupView";
import { textOf } from "../screen";

const brie = { name: "Miller&#39;s Brie", description: "<b>Soft</b>", thumbnail: "small.png" };

test.each([
  [{ large: "large.png" }, 12_345, "large.png", "Miller's Brie 12,345 Soft Ok"],
  [{ large: null }, undefined, "small.png", "Miller's Brie Soft Ok"],
  [{}, "x 3", "small.png", "Miller's Brie x 3 Soft Ok"],
])("%j × %j", (more, quantity, picture, words) => {
  const model = { attributes: { ...brie, ...more } };
  const { element } = new MessageItemPopupView({ model, quantity }).render();
  expect(element.querySelector("img")?.getAttribute("src")).toBe(picture);
  expect(textOf(element)).toBe(words);
});
