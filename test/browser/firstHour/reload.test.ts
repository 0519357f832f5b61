/*
 * Reloads the page at each of the first stations and plays on from there to the trap's goal.
 */
import { test } from "../phone";
import { begin, FIRST_STATIONS, meet, playUntil, SIGHTS } from "./play";

test("opened anew at each station, the game goes on, and looks the same", async ({ phone }) => {
  await begin(phone);
  for (const station of FIRST_STATIONS) {
    await meet(phone, station);
    await phone.page.reload();
    // The reload has emptied the notes of seen stations, so this waits until the station is shown
    // anew.
    if (station in SIGHTS) await meet(phone, station);
  }
  await playUntil(phone, ".trapGoal");
});
