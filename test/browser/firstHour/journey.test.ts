import { expect } from "vitest";
import { test } from "../phone";
import { begin, FIRST_STATIONS, LATER_STATIONS, meet } from "./play";

test("from the title screen to the first journey", async ({ phone }) => {
  await begin(phone);
  for (const station of [...FIRST_STATIONS, ...LATER_STATIONS]) await meet(phone, station);
  expect(await phone.read(".locationName")).toBe("Town of Duvidaz");
});
