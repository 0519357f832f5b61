/*
 * Expects no hidden buttons in any place when the cards are 52 rem wide, using the shared practice
 * page.
 */
import { expect } from "vitest";
import { test } from "../phone";
import { findHiddenAt, openPlaces } from "../practicePlaces";

test("in every state of all places the buttons can be seen whole with cards like the widest of a single column", async ({
  phone,
}) => {
  expect(await findHiddenAt(await openPlaces(phone), 52)).toEqual([]);
});
