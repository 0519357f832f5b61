/*
 * Follows what a hunt sets off in two places: the rage of a tribe and the bounty of a wanted
 * poster. Both tests hunt through `hunt`, which leaves the result's box open for a moment so that
 * a caller can check the screen behind it, and returns only once the box is gone.
 */
import { expect } from "vitest";
import { type Phone, test } from "./phone";

/** How a hunt went, until the player has read it. */
async function hunt(phone: Phone, meanwhile?: () => Promise<void>): Promise<void> {
  await phone.tap("Sound!");
  await phone.see(".okButton");
  await meanwhile?.();
  await phone.tap(".okButton");
  // A box that is still closing would pass for the result of the next hunt.
  await phone.seeNoMore(".okButton");
}

test("a catch angers its tribe: its column pulses once the player has read of it", async ({
  phone,
}) => {
  // All three start at 10, so a 12 afterwards can only come from the catch.
  const calm = JSON.stringify({ rage_levels: { clearing: 10, tree: 10, lagoon: 10 } });
  await phone.open(
    `?location=rift_whisker_woods&title=fabled&horn=0&hunt=catchsuccess&seed=3&stats=${calm}#/inventory/hint/bait`,
  );
  await phone.find(".armButton.green").last().tap();
  await phone.see("Marble String Cheese");
  await phone.goTo("#/tasks");
  await phone.see("You'll need to arm a Rift type trap");
  // A function, so that each poll reads the page anew. It gives a list, in which one ribbon's
  // whole text has to be "12/50".
  const rage = () => phone.find(".ribbon").allInnerTexts();
  const pulsing = phone.find(".pulseOnce");
  // The new number may show behind the open box, but the pulse has to wait until the box is
  // closed.
  await hunt(phone, async () => {
    await expect.poll(rage).toContain("12/50");
    expect(await pulsing.count()).toBe(0);
  });
  await expect.poll(() => pulsing.count()).toBe(1);
  expect(await pulsing.innerText()).toContain("12/50");
  await phone.seeNoMore(".pulseOnce");
});

test("a wanted poster: refused beside another map, then read, hunted and paid for", async ({
  phone,
}) => {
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
  // The number of hunts that the poster takes isn't fixed here. After 20 without a reward the loop
  // gives up, and the tap below fails for want of its button.
  for (let hunts = 0; hunts < 20; hunts += 1) {
    if (await phone.find("Claim Reward").isVisible()) break;
    await hunt(phone);
    await phone.closeBoxes();
  }
  await phone.tap("Claim Reward");
  await phone.see("Bandits' Bounty");
  await phone.tap("OK");
  await phone.see("Catch a Bounty Hunter!");
});
