import { expect } from "vitest";
import { test } from "./phone";

test("a saved setup gets another weapon, and is armed with one tap", async ({ phone }) => {
  await phone.page.emulateMedia({ reducedMotion: "reduce" });
  await phone.open("#trap");
  await phone.tap("Favourite Setups");
  // The player has sold the setup's weapon.
  await phone.see(".armButton.disabled");
  await phone.tap("[data-part=weapon]");
  await phone.type(".searchTermInput", "crusher");
  await phone.tap("500 Pound Spiked Crusher");
  await phone.tap(".armButton.green");

  await phone.see(".setupName");
  expect(await phone.find(".outgoing").count()).toBe(5);
  const power = phone.find("[data-tip=power] .rollingNumber");
  expect(await power.getAttribute("aria-label")).toBe("750");

  await phone.tap(".backButton");
  await phone.see("Available slot!");
  await phone.tap(".backButton");
  await phone.see(".workbench");
  expect(await phone.find(".outgoing").count()).toBe(0);
});
