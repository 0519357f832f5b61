/*
 * Claims the chest of a finished map, then opens a scroll case for the next one, invites a friend
 * to it and hunts until its mice are caught.
 */
import { test } from "./phone";

test("one map ends with its chest, the next is begun, shared and hunted for", async ({ phone }) => {
  const { page } = phone;
  await phone.open("?dev=1&hunt=catchsuccess&seed=1&title=fabled#/treasuremap/id/503");
  await page.locator(".claimButton").first().tap();
  await phone.tap("Open Now");
  await phone.see("You open this item and find:");
  await phone.tap("OK");

  // Changing the hash moves to the item without loading the page anew.
  await page.evaluate(() => {
    location.hash = "#/inventory/item/new_year_scroll_case_convertible";
  });
  await phone.tap("Open Now");
  await phone.tap("View");
  await phone.see("0/8 Mice Caught");
  await page.locator(".openSeat").first().tap();
  await phone.type(".searchTermInput", "otto");
  await phone.tap(".inviteButton");
  await phone.see("Invited");
  await page.goBack();

  await phone.see("0/8 Mice Caught");
  // This makes twenty-five hunts at once.
  await phone.tap(".forceHuntButton");
  await phone.see("Otto Brandt found these mice: ");
  // `isVisible` answers at once, so the loop waits for the update to end before it looks again.
  while (!(await phone.find("8/8 Mice Caught").isVisible())) {
    await phone.tap(".forceHuntButton");
    await phone.seeNoMore("Updating...");
  }
  await phone.see("Congratulations!");
});
