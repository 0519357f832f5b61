/*
 * Plays the first lessons on the iPhone with its clock left alone.
 */
import { beginSlowly, FIRST_STATIONS, meet } from "../firstHour/play";
import { test } from "../phone";

test("an old iPhone shows a new player the way to the camp", async ({ iphone }) => {
  await beginSlowly(iphone);
  // The camp has index 5, so the first six stations are played, the camp included.
  for (const station of FIRST_STATIONS.slice(0, 1 + FIRST_STATIONS.indexOf(".introCampView")))
    await meet(iphone, station);
});
