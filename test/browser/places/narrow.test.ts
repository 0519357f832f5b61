/*
 * Expects no hidden buttons in any place when the cards are 26 rem wide.
 */
import { expect } from "vitest";
import { findHiddenAt, test } from "../practicePlaces";

test("in every state of all places the buttons can be seen whole with cards like the narrowest of two columns", async ({
  places,
}) => {
  expect(await findHiddenAt(places, 26)).toEqual([]);
});
