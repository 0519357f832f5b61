import { test } from "./phone";

const LAST_BOUNTY = JSON.stringify({ bounties: [{ type: "pickpocket", status: "active" }] });

test("a bounty: revealed, hunted, paid for, and then on to the Windmill", async ({ phone }) => {
  await phone.hurry();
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
  // In the middle it would be the second half of a double tap on the box's button.
  await phone.find("Discover the Windmill").tap({ position: { x: 5, y: 5 } });
  await phone.see(".mapLocationDetailedView.show");
});

test("the fort: a page of its own, from which a reload leads back; a night, and a retreat", async ({
  phone,
}) => {
  await phone.open("?location=fort_rox&horn=60&seed=3#/tasks");
  await phone.tap("Upgrade Fort");
  await phone.see("A Thicker Wall");
  await phone.page.reload();
  await phone.tap("Defend Fort");
  await phone.tap("I'm ready to defend!");
  await phone.see("3 hunts until Midnight");
  await phone.tap(".retreatButton");
  await phone.tap(".messageBox .aquaButton");
  await phone.see("Phase: Day");
});
