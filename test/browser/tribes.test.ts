/*
 * Starts the tribes at a rage of 10, arms a cheese and makes one catch. The new figure has to show
 * at once, but the pulse only after `readHunt` is through.
 */
import { expect } from "vitest";
import { test } from "./phone";
import { readHunt } from "./readHunt";

test("a catch angers its tribe: its column pulses once the player has read of it", async ({
  phone,
}) => {
  const calm = JSON.stringify({ rage_levels: { clearing: 10, tree: 10, lagoon: 10 } });
  await phone.open(
    `?location=rift_whisker_woods&title=fabled&horn=0&hunt=catchsuccess&seed=3&stats=${calm}#/inventory/hint/bait`,
  );
  await phone.find(".armButton.green").last().tap();
  await phone.see("Marble String Cheese");
  await phone.goTo("#/tasks");
  await phone.see("You'll need to arm a Rift type trap");
  const rage = () => phone.find(".ribbon").allInnerTexts();
  const pulsing = phone.find(".pulseOnce");
  // The callback checks the state in between: 12/50 is there, and nothing pulses yet.
  await readHunt(phone, async () => {
    await expect.poll(rage).toContain("12/50");
    expect(await pulsing.count()).toBe(0);
  });
  await expect.poll(() => pulsing.count()).toBe(1);
  expect(await pulsing.innerText()).toContain("12/50");
  await phone.seeNoMore(".pulseOnce");
});
