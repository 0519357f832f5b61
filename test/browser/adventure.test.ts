/*
 * Follows one adventure from being chosen, through a hunt that completes it, to the claimed
 * payment and the next adventure. Each step depends on the one before.
 */
import { expect } from "vitest";
import { test } from "./phone";

test("an adventure: chosen, hunted for, paid, and the next one stands ready", async ({ phone }) => {
  await phone.hurry();
  await phone.open(
    "?dev=1&location=mountain&hunt=catchsuccess&seed=3#/adventurebook/adventure/catch_granite_adv",
  );
  await phone.tap(".switchAdventure");
  await phone.tap("Make it so");
  await phone.see('You have switched your current adventure to "Sitting Stone".');
  await phone.tap(".messageBox .button");
  await phone.goTo("#/camp");
  // Checked before the hunt, so that the catch counts for the adventure just chosen.
  expect(await phone.read(".adventureBookSnippet")).toContain("Catch Granite");
  await phone.tap(".forceHuntButton");
  // The player has also won a title.
  await phone.tap(".levelUpView .button");
  await phone.tap(".messageBox .button");
  // The messages that follow the hunt are closed before the claim button is tapped.
  await phone.tap(".adventureClaimButton");
  await phone.tap(".claimButton");
  await phone.see("You've completed an adventure!");
  await phone.see("(5,000)");
  await phone.tap(".messageBox .button");
  await phone.tap(".completedAdventure");
  await phone.see("Bread Before Battle");
  await phone.tap("Current");
  await phone.see("Catch Dough Kneader");
});
