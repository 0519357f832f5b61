/*
 * Swaps the weapon of a saved setup that cannot be armed, arms the setup, and steps back through
 * the screens until no `.outgoing` element is left.
 */
import { expect } from "vitest";
import { testBoth } from "./phone";

testBoth("a saved setup gets another weapon, and is armed with one tap", async phone => {
  await phone.open("#trap");
  await phone.tap("Favourite Setups");
  // The player has sold the setup's weapon.
  await phone.see(".armButton.disabled");
  await phone.tap("[data-part=weapon]");
  await phone.type(".searchTermInput", "crusher");
  await phone.tap("500 Pound Spiked Crusher");
  await phone.tap(".armButton.green");

  await phone.see(".setupName");
  // This count is taken once, so the setup's name has to be there before it.
  expect(await phone.count(".outgoing")).toBe(5);
  await phone.see("[data-tip=power] .rollingNumber[aria-label='750']");

  await phone.tap(".backButton");
  await phone.see("Available slot!");
  await phone.tap(".backButton");
  await phone.see(".workbench");
  expect(await phone.count(".outgoing")).toBe(0);
});
