/*
 * Plays a new game from the title screen through the first hour; at the later stations with an
 * entry in SIGHTS it reloads the page and compares the sights again.
 */
import { expect } from "vitest";
import { test } from "../phone";
import { begin, FIRST_STATIONS, LATER_STATIONS, meet, meetAgain, playUntil, SIGHTS } from "./play";

test("from the title screen to the first journey, and the later sights are there again after a reload", async ({
  phone,
}) => {
  await begin(phone);
  await playUntil(phone, FIRST_STATIONS.at(-1) as string);
  for (const station of LATER_STATIONS) {
    await meet(phone, station);
    if (station in SIGHTS) await meetAgain(phone, station);
  }
  expect(await phone.read(".locationName")).toBe("Town of Duvidaz");
});
