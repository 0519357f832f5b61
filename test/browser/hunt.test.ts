/*
 * Sounds the horn in good and bad conditions: with a catch, with a drawing that changes under the
 * finger, and without a network. The offline tests load the camp first and cut the connection only
 * then, so that the failure meets a running game.
 */
import { test, testBoth } from "./phone";

testBoth("a hunt: the scene, its result, the day's chest, and the purse has grown", async phone => {
  await phone.open("?hunt=catchsuccess&horn=60&seed=3");
  await phone.see("Gold: 12,480");
  await phone.tap("Sound!");
  await phone.see("Sounding the horn...");
  await phone.see("Congrats! You caught");
  // Takes the number at the start of the text and leaves the words behind it. A reward of 350
  // would have to make the purse 12,830 in the end.
  const reward = Number.parseInt(await phone.read(".huntRewards"), 10);
  await phone.tap(".okButton");
  await phone.tap("Open the chest");
  await phone.tap(".okButton");
  await phone.see("Next Hunt:");
  await phone.see(`Gold: ${(12_480 + reward).toLocaleString("en")}`);
});

test("a tap counts also when a new drawing takes the place of what was tapped", async ({
  phone,
}) => {
  await phone.open("?horn=60");
  await phone.see("Sound!");
  // Capturing on the window comes before the listeners further down, so the tapped element is
  // already replaced when they get the click. It happens once, and later taps find the page as it
  // is.
  await phone.page.evaluate(() =>
    addEventListener(
      "click",
      ({ target }) => (target as Element).replaceWith(document.createElement("svg")),
      { capture: true, once: true },
    ),
  );
  await phone.tap("Sound!");
  await phone.see("Sounding the horn...");
});

test("without a network the horn says so, and the camp stays", async ({ phone }) => {
  await phone.open("?horn=0");
  await phone.see("Tap to edit trap");
  await phone.page.context().setOffline(true);
  await phone.tap("Sound!");
  await phone.see("No internet connection");
  await phone.tap(".messageBox .button");
  await phone.see("Tap to edit trap");
});

test("a screen that couldn't be loaded comes when the connection is back", async ({ phone }) => {
  await phone.open();
  await phone.see("Tap to edit trap");
  await phone.page.context().setOffline(true);
  await phone.goTo("#/shops");
  await phone.see("No internet connection");
  await phone.page.context().setOffline(false);
  await phone.tap(".messageBox .button");
  // The button loads the page anew, and the address may change only after that.
  await phone.page.waitForEvent("load");
  await phone.goTo("#/shops");
  await phone.see(".shopCategoryView");
});
