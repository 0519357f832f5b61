/*
 * Starts the game as an iOS phone with a ping in the address, and follows its notice to the
 * premium shop.
 */
import { test } from "./phone";

test("the phone reminds of what is to come, and a tap leads there", async ({ phone }) => {
  await phone.open("?phone=ios&ping=premiumshop:600");
  await phone.see("Tap to edit trap");
  await phone.tap("Phone");
  await phone.see("half price");
  await phone.page.getByRole("button", { name: "Tap" }).tap();
  await phone.page.waitForURL(/#shops\/premium$/);
  await phone.tap("Pause");
  await phone.see("Your trap has gone inactive!");
});
