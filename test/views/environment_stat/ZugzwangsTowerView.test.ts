/*
 * Opens the tower through visit with made-up stats and reads the finished page. One table checks
 * which tip the news shows and that as many mystic pieces are lit as mage_progress says; the other
 * checks the look and the scale of the amplifier gauge.
 */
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

// The labels go down from the maximum in steps of 25, so 110 gives 110, 85, 60, 35 and 10. A null
// maximum is drawn like 100.
test.each<[amplifier: number, max_amplifier: number | null, look: string, labels: string]>([
  [110, 110, "charged", "110%85%60%35%10%"],
  [90, 100, "", "100%75%50%25%0%"],
  [20, null, "low", "100%75%50%25%0%"],
])("an amplifier at %j of %j", async (amplifier, max_amplifier, look, labels) => {
  const { page } = await visit("zugzwang_tower", { stats: { amplifier, max_amplifier } });
  const gauge = page.querySelector(".amplifier");
  // Both sides are trimmed because an ordinary gauge has an empty look and then carries the bare
  // class.
  expect(gauge?.className.trim()).toBe(`amplifier ${look}`.trim());
  expect(textOf(gauge?.querySelector(".amplifierLabels"))?.replaceAll(" ", "")).toBe(labels);
});
