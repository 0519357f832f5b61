/*
 * Checks that showLand sets the ground colour on the app element: two places give different hex
 * colours, and a call without a place removes the property again.
 */
import { expect, test } from "vitest";
import { showLand } from "#ui/land";

test("the page takes the colours of a place, and gives them back", async () => {
  document.body.innerHTML = `<div id="app"></div>`;
  const { style } = document.getElementById("app") as HTMLElement;
  await showLand("harbour");
  const harbour = style.getPropertyValue("--ground");
  await showLand("dracano");
  expect([harbour, style.getPropertyValue("--ground")]).toEqual([
    expect.stringMatching(/^#/),
    expect.not.stringMatching(harbour),
  ]);
  await showLand();
  expect(style.getPropertyValue("--ground")).toBe("");
});
