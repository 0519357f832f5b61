/*
 * Plays three places through their tasks page. The address sets up the game before the first tap:
 * the place, and where needed the seed, the hunt's outcome and the state of the place as JSON in
 * `stats`. From there a test is one chain of taps and expected texts, in which a step relies on
 * the screen that the one before has left.
 */
import { test } from "./phone";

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

test("the geyser: corked, hunted until it pops, and looted with dust that is paid for", async ({
  phone,
}) => {
  // With `max_hunts` at 1, a single call of `hunt` has to bring the eruption.
  const soon = JSON.stringify({ corks: { cork_basic: { max_hunts: 1 } } });
  const hunt = async () => {
    await phone.tap("Sound!");
    await phone.see("Congrats! You caught");
    await phone.tap(".okButton");
  };
  // The decision is the exact name of a button: without `exact`, "Pay" would also match longer
  // names that contain it.
  const buyDust = async (decision: string) => {
    await phone.tap(".claimButton");
    await phone.tap(".messageBox .button");
    await phone.see("Purchasing...");
    await phone.tap("Phone");
    await phone.page.getByRole("button", { name: decision, exact: true }).tap();
    await phone.page.getByText("Phone", { exact: true }).tap();
  };
  await phone.hurry();
  await phone.open(
    `?phone=ios&location=queso_geyser&title=fabled&horn=0&seed=3&hunt=catchsuccess&stats=${soon}#/tasks`,
  );
  await phone.see("Widget Activated");
  await phone.tap("OK");
  await phone.tap("Basic Cork");
  await phone.tap("Build");
  await phone.see("Max Pressure: 60 kPa");
  await phone.tap("Mice here don't like this cheese!");
  await phone.find(".messageBox .armButton").first().tap();
  await phone.see("Arm a Draconic Trap in this area!");
  await hunt();
  await phone.tap("Open the chest");
  await phone.tap(".okButton");
  await phone.see("Tiny Eruption");
  await hunt();
  await hunt();
  await buyDust("Cancel");
  await phone.see("Purchase cancelled. You have not been charged.");
  // The notice has to go first, since `buyDust` taps a `.messageBox .button` of its own.
  await phone.tap(".messageBox .button");
  await buyDust("Pay");
  await phone.see("Dusted Loot");
  await phone.tap(".okButton");
  await phone.see("Basic Cork");
});

test("the twisted garden: its cheese is armed, and its tank poured out", async ({ phone }) => {
  // Playwright dismisses dialogs when nobody listens, which would answer a question with no.
  phone.page.on("dialog", dialog => dialog.accept());
  await phone.open('?location=desert_oasis&title=fabled&stats={"is_corrupted":true}#/tasks');
  await phone.tap("You must arm Duskshade or Lunaria Camembert here");
  await phone.tap("Arm: Lunaria Camembert Cheese");
  await phone.see("Trap Control");
  // Arming has led to the trap's screen, so the test returns by itself.
  await phone.goTo("#/tasks");
  await phone.see("You'll need a Hydro Trap");
  await phone.tap("Pour");
  await phone.see("30 hunts left");
  await phone.see("Power and Luck bonus in effect!");
});
