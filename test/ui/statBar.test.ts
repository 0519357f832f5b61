/*
 * Checks how statBar writes and dims its values, with numbers and with the same values as text.
 */
import { render } from "lit-html";
import { expect, test } from "vitest";
import { statBar } from "#ui/statBar";

test.each([
  { power: 12345, power_bonus: 0, luck: 3, attraction_bonus: 0.29 },
  { power: "12345", power_bonus: null, luck: "3", attraction_bonus: "0.29" },
])("each stat is written in its own way, and one that is 0 is dimmed: %o", stats => {
  const page = document.createElement("div");
  render(statBar({ ...stats, cheese_effect: "Uber Fresh" }), page);
  const values = [...page.querySelectorAll("dd")].map(value => value.textContent);
  // A bonus of null reads as 0%. In floating point 0.29 * 100 is slightly below 29, so cutting off
  // the fraction would show 28%.
  expect(values).toEqual(["12,345", "0%", "3", "29%", "Uber Fresh"]);
  expect(page.querySelector(".disabled dt")?.textContent).toBe("Power Bonus");
});

test("what is no number shows as it comes", () => {
  const page = document.createElement("div");
  render(
    statBar({ power: "Unknown", power_bonus: "???" }, { stats: ["power", "power_bonus"] }),
    page,
  );
  const values = [...page.querySelectorAll("dd")].map(value => value.textContent);
  // The percent sign is also left out for such a value.
  expect(values).toEqual(["Unknown", "???"]);
});
