/*
 * Walks four steps from the camp to a friend's map, then checks that four taps on the back button
 * show the same screens in reverse order.
 */
import { test } from "./phone";

test("from the camp to the player's own profile, to a friend's, to the friend's map, and all the way back", async ({
  phone,
}) => {
  await phone.open("#/camp");
  await phone.tap(".profilePicture");
  await phone.tap("Friends list");
  await phone.tap("Juniper Marsh");
  await phone.see("Juniper Marsh");
  await phone.tap(".currentMap");
  await phone.see(".treasureMapView");
  for (const wanted of [
    ".friendProfileView",
    ".hunterRow",
    ".favouriteMice .editButton",
    ".campView",
  ]) {
    await phone.tap(".backButton");
    await phone.see(wanted);
  }
});
