/*
 * Opens the page three times, logs its loading time and its text, and takes a numbered screenshot
 * of each visit.
 */
import { expect } from "vitest";
import { test } from "./phone";
for (const i of [1,2,3]) test("opens" + i, async ({ phone }) => {
  const t = Date.now();
  await phone.open();
  console.log("load", Date.now() - t);
  await phone.page.waitForTimeout(1500);
  console.log(await phone.page.locator("body").innerText());
  await phone.screenshot("x" + i);
});
