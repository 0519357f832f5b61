/*
 * Trades another map for a wanted poster, hunts until the reward can be claimed, and checks what
 * the claim leaves behind.
 */
import { test } from "./phone";
import { readHunt } from "./readHunt";

test("a wanted poster: refused beside another map, then read, hunted and paid for", async ({
  phone,
}) => {
  // Has to be set before the tap on the leave button: unheard dialogs are dismissed.
  phone.page.on("dialog", dialog => dialog.accept());
  await phone.hurry();
  const sealed = JSON.stringify({ phase: "has_poster" });
  await phone.open(
    `?location=claw_shot_city&title=fabled&horn=0&hunt=catchsuccess&seed=3&stats=${sealed}#/tasks`,
  );
  await phone.tap("Open Poster");
  await phone.tap("Go to Treasure Maps");
  await phone.tap(".leaveButton");
  await phone.seeNoMore("Miller's Errand Map");
  await phone.goTo("#/tasks");
  await phone.tap("Open Poster");
  await phone.see("The Bread Bandits");
  // Stops as soon as the reward is offered, after twenty hunts at most.
  for (let hunts = 0; hunts < 20; hunts += 1) {
    if (await phone.find("Claim Reward").isVisible()) break;
    await readHunt(phone);
    await phone.closeBoxes();
  }
  await phone.tap("Claim Reward");
  await phone.see("Bandits' Bounty");
  await phone.tap("OK");
  await phone.see("Catch a Bounty Hunter!");
});
