/*
 * Renders the stat bar from a plain object with attributes and reads its values in order.
 */
import { expect, test } from "vitest";
import { ComponentStatBarView } from "#views/ComponentStatBarView";

test("each stat is written in its own way, and one that is 0 is dimmed", () => {
  // 0.29 * 100 is 28.999999999999996 in floating point, so "29%" needs rounding; cutting off would
  // give 28%.
  const stats = { power: 12345, power_bonus: 0, luck: 3, attraction_bonus: 0.29 };
  const model = { attributes: { ...stats, cheese_effect: "Uber Fresh" } };
  const { element } = new ComponentStatBarView({ model }).render();
  const values = [...element.querySelectorAll("dd")].map(value => value.textContent);
  expect(values).toEqual(["12,345", "0%", "3", "29%", "Uber Fresh"]);
  expect(element.querySelector(".disabled dt")?.textContent).toBe("Power Bonus");
});
