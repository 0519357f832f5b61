import { render } from "lit-html";
import { expect, test } from "vitest";
import { statBar } from "#ui/statBar";

test("each stat is written in its own way, and one that is 0 is dimmed", () => {
  const stats = { power: 12345, power_bonus: 0, luck: 3, attraction_bonus: 0.29 };
  render(statBar({ ...stats, cheese_effect: "Uber Fresh" }), document.body);
  const values = [...document.querySelectorAll("dd")].map(value => value.textContent);
  expect(values).toEqual(["12,345", "0%", "3", "29%", "Uber Fresh"]);
  expect(document.querySelector(".disabled dt")?.textContent).toBe("Power Bonus");
});
