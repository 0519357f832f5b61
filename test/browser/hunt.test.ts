import { test } from "./phone";

test("a hunt: the scene, its result, the day's chest, and the purse has grown", async ({
  phone,
}) => {
  await phone.open("?hunt=catchsuccess&horn=60&seed=3");
  await phone.see("Gold: 12,480");
  await phone.tap("Sound!");
  await phone.see("Sounding the horn...");
  await phone.see("Congrats! You caught");
  const reward = Number.parseInt(await phone.read(".huntRewards"), 10);
  await phone.tap(".okButton");
  await phone.tap("Open the chest");
  await phone.tap(".okButton");
  await phone.see("Next Hunt:");
  await phone.see(`Gold: ${(12_480 + reward).toLocaleString("en")}`);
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
