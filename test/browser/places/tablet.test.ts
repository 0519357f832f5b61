/*
 * Opens three places on an upright tablet and expects every visible button to end above the lower
 * edge of the scroller, without scrolling.
 */
import { expect } from "vitest";
import { test } from "../phone";

test("a tablet shows all buttons of a place, however small that makes its picture", async ({
  phone,
}) => {
  const { page } = phone;
  await phone.hurry();
  await page.setViewportSize({ width: 820, height: 1180 });
  for (const place of ["laboratory", "mousoleum", "windmill"]) {
    await phone.open(`?location=${place}#/tasks`);
    await phone.see(".place .scene");
    // `evaluateAll` takes the buttons that are there and waits for none, so the picture has to be
    // seen first. The words of those that reach too far name them in the failure.
    const hidden = await page.locator(".place :is(a, button):visible").evaluateAll(buttons => {
      const end = document.querySelector("#scroller")?.getBoundingClientRect().bottom ?? 0;
      return buttons
        .filter(button => button.getBoundingClientRect().bottom > end)
        .map(({ textContent }) => textContent.trim());
    });
    expect(hidden, place).toEqual([]);
  }
});
