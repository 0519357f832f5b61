import { expect } from "vitest";
import { findDead } from "../findDead";
import { findHiddenAt, test } from "../practicePlaces";

test("in every state of all places the buttons can be seen whole, and do something", async ({
  places,
}) => {
  expect(await findHiddenAt(places, 30.2)).toEqual([]);
  expect(await findDead(places)).toEqual([]);
});
