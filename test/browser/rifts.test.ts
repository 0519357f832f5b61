/*
 * Plays two rift places from entrance to end by real hunts. Each test opens its place with a title
 * and `hunt=catchsuccess`, arms a cheese, and leaves the repeated hunting to `huntUntil`. That
 * helper needs a counter that changes with each hunt, because the change tells it that a hunt is
 * over.
 */
import { expect } from "vitest";
import { type Phone, test } from "./phone";

/** Makes one hunt after the other, until an element is there. `count` changes with each. */
async function huntUntil(phone: Phone, wanted: string, count: string): Promise<void> {
  // The look comes before the hunt, so an element that is already there costs none.
  for (let hunts = 0; hunts < 12; hunts += 1) {
    if (await phone.find(wanted).first().isVisible()) return;
    const before = await phone.read(count);
    await phone.page.keyboard.press("h");
    // Without this wait the next key press could come before the result of this hunt.
    await expect.poll(() => phone.read(count)).not.toBe(before);
  }
  throw new Error(`After 12 hunts there is no ${wanted}`);
}

test("up the tower with some augmentations, out in time, and the cache is emptied", async ({
  phone,
}) => {
  await phone.hurry();
  await phone.open("?location=rift_valour&title=fabled&hunt=catchsuccess&dev=1#/tasks");
  await phone.tap("[aria-label='Arm: Gauntlet String Cheese']");
  await phone.see("[aria-label='Disarm: Gauntlet String Cheese']");
  await phone.tap("[aria-label='Enter the tower']");
  await phone.tap("Hallway Robbery");
  await phone.tap("Elixir Rain");
  // The player can't pay for both together.
  await phone.see(".augmentation[data-type=sste][aria-disabled]");
  // The wait begins before the tap, since a request that was sent earlier would be missed.
  const entered = phone.page.waitForRequest(/quest\/rift_valour/);
  await phone.tap(".enterTowerButton");
  const sent = new URLSearchParams((await entered).postData() ?? "");
  // The list is compared with its order: Hallway Robbery was tapped first, Elixir Rain second.
  expect(sent.getAll("augmentations[]")).toEqual(["hr", "er"]);
  await phone.see("Floor 1");

  await huntUntil(phone, "Floor 3", ".left >> nth=0");
  await phone.tap(".retreatButton");
  await phone.tap(".messageBox .button");
  await phone.tap(".claimButton");
  await phone.see("Floor 3 Cache");
  await phone.see("New Highest Floor!");
  const lists = await phone
    .find(".riftValourRewardView .loot")
    .evaluateAll(all => all.map(list => list.children.length));
  // Two lists of loot are expected, the first with four entries and the second with two.
  expect(lists).toEqual([4, 2]);
  await phone.tap(".closeRewardButton");
  await phone.see("[aria-label='Enter the tower']");
});

test("from chamber to chamber: loot opens the doors, and then a boost is of no use", async ({
  phone,
}) => {
  await phone.hurry();
  await phone.open("?location=rift_bristle_woods&title=fabled&hunt=catchsuccess&dev=1#/tasks");
  await phone.tap(".entrancePortal");
  await phone.tap("[aria-label='Arm: Ancient String Cheese']");
  await phone.see("[aria-label='Disarm: Ancient String Cheese']");
  await phone.tap(".lootBoostButton");
  await huntUntil(phone, "Loot 0/6", ".sceneSign");
  await phone.see("Select a portal to travel!");
  await phone.tap("Deactivate");
  await phone.see(".lootBoost:not(.active)");
  await phone.tap(".scrambleButton");
  await phone.tap(".messageBox .button");
  await phone.seeNoMore(".messageBox");
  await phone.tap(".lootBoostButton");
  await phone.see("while there is no loot remaining in the chamber.");
  await phone.tap("OK");
  const door = phone.find(".portal").first();
  // The name is read before the tap, because the locator looks for the first portal anew each
  // time.
  const name = await door.innerText();
  await door.tap();
  await phone.tap(".messageBox .button");
  await phone.see("Collect loot to open these portals!");
  expect(await phone.read(".chamberTitle")).toBe(name);
});
