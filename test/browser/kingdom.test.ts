/*
 * Plays four short journeys through the game on a touch phone: travelling by the map, looking up a
 * place in the list, stepping between mice of one group, and earning a bounty. The address that a
 * test opens sets the scene, such as the place or the outcome of a hunt. From there the test taps
 * by words or selectors and waits for words on the screen, so each step relies on what the one
 * before it has left there.
 */
import { expect } from "vitest";
import { test } from "./phone";

test("a journey: over the map, to a place's sheet, and into a camp that looks different", async ({
  phone,
}) => {
  const { page } = phone;
  await phone.open();
  await phone.see("Gold: 12,480");
  await phone.tap("[aria-label='map navigation']");

  // The map follows the finger, and a finger that has moved it taps nothing.
  const harbour = phone.find("[data-environment_id='4'] .pointerButton");
  // Read before the drag, because the drag is judged by how far the place has moved from here.
  const before = await harbour.boundingBox();
  const { x = 0, y = 0 } = before ?? {};
  const finger = await page.context().newCDPSession(page);
  // `moved` counts pixels to the right, and half as many go up: 240 takes the finger from (100,
  // 600) to (340, 480). No finger is left on the glass at the end, hence the empty list.
  const touch = (type: "touchStart" | "touchMove" | "touchEnd", moved = 0) =>
    finger.send("Input.dispatchTouchEvent", {
      type,
      touchPoints: type === "touchEnd" ? [] : [{ x: 100 + moved, y: 600 - moved / 2 }],
    });
  await touch("touchStart");
  for (const moved of [60, 140, 240]) await touch("touchMove", moved);
  // The finger rests before it lifts, since the map has to end up exactly as far away as the
  // finger went.
  await page.waitForTimeout(200);
  await touch("touchEnd");
  await expect
    .poll(async () => {
      const after = await harbour.boundingBox();
      // A box that is missing gives NaN here, which equals no expected number, so the poll goes on
      // instead of breaking off.
      return [after?.x, after?.y].map(Math.round as never);
    })
    .toEqual([x + 240, y - 120].map(Math.round));

  await phone.tap("[data-environment_id='4'] .pointerButton");
  await phone.see("5 Friends Active");
  await phone.tap(".travelButton");
  await phone.see("Travel Successful!");
  expect(await phone.read(".headerView")).toContain("Harbour");
  await phone.seeNoMore("Gold: 12,480");
});

test("two quick taps on a place in the list show it, and nobody sets out unseen", async ({
  phone,
}) => {
  await phone.open("?location=harbour#/map");
  await phone.tap("#travelMapLocationListButton");
  const row = phone.find(".locationRow[data-environment_id='3']");
  // A trial waits until the row is visible, still and uncovered, but doesn't click. The box read
  // next is then the place where the taps will land.
  await row.click({ trial: true });
  const { x = 0, y = 0 } = (await row.boundingBox()) ?? {};
  // This is the place of the sheet's Travel button.
  for (const _ of [1, 2]) await phone.page.touchscreen.tap(x + 130, y + 25);
  await phone.see(".mapLocationDetailedView.show");
  // The sheet still shows the place, so the second tap hasn't set out for it.
  expect(await phone.read(".mapLocationDetailedView h2")).toBe("Windmill");
});

test("the strip below a mouse brings the others of its group, each with its address", async ({
  phone,
}) => {
  await phone.open("#/mice/town/mayor");
  await phone.see("Elected by the mice");
  await phone.tap("[aria-label='Clockmaker']");
  await phone.see("Always in time for lunch");
  // The whole hash is compared, and the link writes it without the slash that the opening address
  // has.
  expect(new URL(phone.page.url()).hash).toBe("#mice/town/clockmaker");
});

const LAST_BOUNTY = JSON.stringify({ bounties: [{ type: "pickpocket", status: "active" }] });

test("a bounty: revealed, hunted, paid for, and then on to the Windmill", async ({ phone }) => {
  await phone.hurry();
  await phone.open(
    `?location=town_of_duvidaz&horn=60&seed=3&hunt=catchsuccess&stats=${LAST_BOUNTY}#/tasks`,
  );
  await phone.tap("Reveal Mouse");
  await phone.see("Capture a Pickpocket to earn the bounty reward!");
  await phone.tap("Sound!");
  await phone.see("Congrats! You caught");
  await phone.tap(".okButton");
  await phone.tap("Open the chest");
  await phone.tap(".okButton");
  await phone.see("Captured");
  await phone.tap("Claim Reward");
  await phone.see("The King rewarded you with 500 Gold and 10 Brie Cheese!");
  await phone.tap(".messageBox .aquaButton");
  await phone.tap("Discover the Windmill");
  await phone.see(".mapLocationDetailedView.show");
});
