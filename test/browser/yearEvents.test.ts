/*
 * Plays events of the year by setting the date and the event in the address. Spring and winter
 * share the `hunt` helper and compare figures before and after a catch; the other two tests look
 * at a scrolling panel and at a date on which events are over.
 */
import { expect } from "vitest";
import { type Phone, test } from "./phone";

/**
 * Both event tests need catches that succeed, since their figures are to rise.
 */
const HUNT = "horn=0&hunt=catchsuccess";

/** Sounds the horn. The first hunt of the day brings a chest, too. */
async function hunt(phone: Phone): Promise<void> {
  await phone.tap("Sound!");
  await phone.tap(".okButton");
  await phone.tap("Open the chest");
  await phone.tap(".okButton");
}

test("spring: an egg is hunted and cracked, and chocolate opens a shelf", async ({ phone }) => {
  await phone.hurry();
  await phone.open(`?event=springegghunt:shelf&date=2022-04-10&${HUNT}#/camp`);
  await phone.tap("eggs found here");
  expect(await phone.read(".eggSection .amounts")).toBe("2/3");
  await hunt(phone);
  // The second hunt brings no chest, so `hunt` would look for one in vain. The count goes from 2/3
  // to completed with these two hunts.
  await phone.tap("Sound!");
  await phone.tap(".okButton");
  await phone.see(".eggSection.completed");

  await phone.tap(".egg:first-child");
  await phone.tap("Crack Open");
  await phone.tap(".clickForPreSetQty:first-child");
  await phone.tap(".itemPurchaseConfirm");
  await phone.see("You crack open this egg and find:");
  await phone.tap("OK");

  await phone.tap("Chocolate Shop");
  await phone.tap(".unlockable .unlockButton");
  await phone.see("You unlock this shelf and find:");
  await phone.tap("OK");
  await phone.see(".chocolateShelf:nth-child(3):not(.locked)");
});

test("winter: a candle lifts the lantern with each catch, up to its reward", async ({ phone }) => {
  await phone.hurry();
  await phone.open(`?event=lunarnewyear:reward&date=2023-01-25&${HUNT}#/camp`);
  await phone.tap(".lunarNewYearBannerContainer");
  expect(await phone.read(".figures")).toContain("64");
  // The candle has to burn before the hunt: with it, one catch lifts the figure from 64 to 65.
  await phone.tap(".cell:nth-of-type(3) .lightButton");
  await phone.see(".lantern.lit");
  await hunt(phone);
  expect(await phone.read(".figures")).toContain("65");
  await phone.tap("Claim Lantern Reward!");
  await phone.see("Firecracker Charm (15)");
  await phone.tap("OK");
  await phone.seeNoMore("Claim Lantern Reward!");

  await phone.tap("Stockpile Locations");
  await phone.tap(".stockpiles a:first-child");
  await phone.see("You are here");
  await phone.page.goBack();
  await phone.see("Candles Lit:");
});

test("the golem's panel tells of the level under the pointer, on phones of any width", async ({
  phone,
}) => {
  await phone.hurry();
  await phone.open("?location=winter_hunt_grove&date=2022-12-28#/tasks");
  await phone.tap(".golemHeader[data-slot='0']");
  // The panel stays open while the width changes, so the level has to be found anew at each size.
  for (const width of [360, 393, 402, 412]) {
    await phone.page.setViewportSize({ width, height: 852 });
    for (const level of [5, 15]) {
      // `nth` counts from zero, so level 5 is tile 4 and level 15 is tile 14. The jump is instant,
      // so that no smooth scrolling is still under way at the check.
      await phone
        .find(".levelTile")
        .nth(level - 1)
        .evaluate(tile => tile.scrollIntoView({ inline: "center", behavior: "instant" }));
      // The heading follows the scrolling a little later, hence the poll. The colon ends the
      // number: "Level 5:" does not match a level 50.
      await expect.poll(() => phone.read(".panel h3")).toContain(`Level ${level}:`);
    }
  }
});

test("in a later year some events are over, and the eggs ask for a newer game", async ({
  phone,
}) => {
  await phone.open("?event=all&date=2025-04-10#/camp");
  // Waiting for the spring banner comes first: on a camp that is still empty the counts of zero
  // below would prove nothing.
  await phone.see("Spring Egg Hunt");
  for (const gone of [".lunarNewYear", ".bigZozSpiceRack"])
    expect(await phone.find(gone).count()).toBe(0);
  await phone.tap("eggs found here");
  await phone.see("Update needed");
});
