/*
 * Plays two friends on two phones against the same game server. One finishes the shared map and
 * then removes the other from the team, and the friend's page has to learn of both without hunting
 * or reloading.
 */
import { test } from "./phone";

test("what one friend does to a map and a team, the other reads without a hunt", async ({
  phone,
  friendsPhone: juniper,
}) => {
  for (const each of [phone, juniper]) await each.hurry();
  await phone.open("?dev=1&hunt=catchsuccess&seed=4&title=fabled#/treasuremap/id/501");
  await juniper.open("?player=juniper#/treasuremap");
  await juniper.see("7/12 Mice Caught");
  await phone.see("7/12 Mice Caught");
  // `isVisible` answers at once and doesn't wait, so each round has to see the update through
  // before the count is read again. Otherwise the loop could hunt once too often.
  while (!(await phone.find("12/12 Mice Caught").isVisible())) {
    await phone.tap(".forceHuntButton");
    await phone.seeNoMore("Updating...");
  }
  await juniper.tap(".leaveButton");
  await juniper.tap(".messageBox .gold");
  await juniper.see("Treasure Found");
  await juniper.tap("OK");
  await juniper.see("Start a Treasure Map!");

  await juniper.goTo("#/teamandtournament");
  await juniper.see("View your team!");
  await phone.goTo("#/team");
  await phone.tap("[data-tabname=members]");
  await phone.tap("Juniper Marsh");
  await phone.tap("Kick");
  await phone.seeNoMore("Juniper Marsh");
  await juniper.tap("View your team!");
  await juniper.see("Create Team");
});
