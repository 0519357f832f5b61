import { expect } from "vitest";
import { findHiddenAt, test } from "../practicePlaces";

test("in every state of all places the buttons can be seen whole with cards like the widest of a single column", async ({
  places,
}) => {
  expect(await findHiddenAt(places, 52)).toEqual([]);
});
