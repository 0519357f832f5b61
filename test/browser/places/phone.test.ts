/*
 * Opens all places once and checks that same page twice: for buttons hidden at a card width of
 * 30.2 rem, then for dead ones.
 */
import { expect } from "vitest";
import { findDead } from "../findDead";
import { test } from "../phone";
import { findHiddenAt, openPlaces } from "../practicePlaces";

test("in every state of all places the buttons can be seen whole, and do something", async ({
  phone,
}) => {
  const page = await openPlaces(phone);
  expect(await findHiddenAt(page, 30.2)).toEqual([]);
  expect(await findDead(page)).toEqual([]);
});
