/*
 * Plays one story on two phones in turn, where a step on one often needs what the other has just
 * done. Each phone therefore waits for its own confirmation before the other looks for the result.
 * In the middle Petra's phone goes offline while the first one keeps sending her things, and she
 * finds them once she is back.
 */
import { test } from "./phone";

test("two friends give, share a map and a team, and hunt on together after one of them was cut off", async ({
  phone,
  friendsPhone: petra,
}) => {
  for (const each of [phone, petra]) await each.hurry();
  await phone.open("?dev=1&hunt=catchsuccess&seed=4#/gifts/list");
  await petra.open("?player=petra&dev=1&hunt=catchsuccess&seed=5#/camp");
  await petra.see(".campView");

  await phone.tap('.selectButton[data-index="0"]');
  await phone.tap(".searchFriend");
  await phone.type(".searchTermInput", "petra");
  await phone.tap("Petra Novak");
  await phone.see("You sent a gift to Petra Novak");
  await petra.goTo("#/unclaimed_gifts/desc/1");
  await petra.tap("Claim & Send");
  await petra.see("You sent a gift to Willa Finch");

  await phone.goTo("#/treasuremap/id/501");
  await phone.page.locator(".openSeat").first().tap();
  await phone.type(".searchTermInput", "petra");
  await phone.tap(".inviteButton");
  // Without this wait, Petra could open her invites before the invitation has gone through.
  await phone.see("Invited");
  await petra.goTo("#/treasuremap/invites");
  await petra.tap(".acceptButton");
  await petra.tap(".messageBox .gold");
  await petra.see("Cork Board");

  // Cuts off only Petra's browser context, so the first phone still reaches the server.
  await petra.page.context().setOffline(true);
  await petra.tap(".forceHuntButton");
  // This message stays open during all that the first phone does next; Petra closes it with OK
  // when she is connected again.
  await petra.see("The connection was lost before it was done.");

  await phone.goTo("#/supply/null/wx_petra/Petra/null/profile/wx_petra");
  await phone.tap("Select Item");
  await phone.tap("VEZEV|orez+");
  await phone.type("#supplyQuantity", "7");
  await phone.tap(".sendButton");
  await phone.tap(".messageBox .gold");
  await phone.see("You have: 13");
  await phone.goTo("#/team");
  await phone.tap("[data-tabname=members]");
  await phone.tap("Invite Friends");
  await phone.type(".searchTermInput", "petra");
  await phone.tap("Petra Novak");
  await phone.tap(".inviteButton");
  await phone.see("Successfully invited Petra Novak");

  await petra.page.context().setOffline(false);
  await petra.tap("OK");
  await petra.tap(".forceHuntButton");
  await petra.see("Petra Novak found these mice: ");
  await petra.goTo("#/inventory/item/super_brie_cheese");
  await petra.see("27");
  await petra.goTo("#/teaminvite");
  await petra.tap(".acceptButton");
  await petra.see("The Night Shift");

  await phone.goTo("#/treasuremap/id/501");
  // The line Petra saw after her hunt must also appear on the first phone.
  await phone.see("Petra Novak found these mice: ");
});
