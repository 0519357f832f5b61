import { expect, test } from "vitest";
import { textOf } from "../../screen";
import { visit } from "./visit";

test.each<[tip: string, amplifier: number, tech_progress: number, mage_progress: number]>([
  ["Recharge your Amplifier at the Seasonal Garden!", 5, 0, 15],
  ["King released!", 80, 15, 16],
  ["Chess Master released!", 20, 3, 16],
  ["Your Amplifier and trap power are getting low!", 30, 0, 0],
  ["The Amplifier affects your trap's power and luck.", 31, 14, 14],
])("%s", async (tip, amplifier, tech_progress, mage_progress) => {
  const stats = { amplifier, max_amplifier: 100, tech_progress, mage_progress };
  const { page } = await visit("zugzwang_tower", { stats });
  expect(textOf(page.querySelector(".news"))).toBe(tip);
  expect(page.querySelectorAll(".mystic .lit")).toHaveLength(mage_progress);
});
