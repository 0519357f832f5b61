import { expect } from "vitest";
import { test } from "../phone";
import { findMisshapen } from "./findMisshapen";

test("an old iPhone shows every place in all its states", async ({ iphone }) => {
  await iphone.open("practice/places.html?date=2023-03-10", [800, 600]);
  // All these places take a busy machine longer than a page's patience.
  await iphone.see("#zugzwang_tower", 120_000);
  await iphone.settle();
  expect(await findMisshapen(iphone)).toEqual([]);
});
