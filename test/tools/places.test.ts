/*
 * Compares stored data with what the code gives now: the painted map with `shown`, and the known
 * place types with the entries of `PLACES`.
 */
import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { PLACES } from "#vars/places";
import { PLACES as KNOWN } from "../../practice/catalogue/places";
import { shown } from "../../tools/drawings/map/shown";

test("the map shows every place and road where it is today", () => {
  // The path counts from the working directory, so the tests have to start at the project's root.
  const painted = JSON.parse(readFileSync("tools/drawings/map/painted.json", "utf8"));
  expect(painted, "the map is old: `node tools/pictures.mjs` paints it anew").toEqual(shown);
});

test("every place has its land and its landmark", () => {
  const missing = Object.keys(KNOWN).filter(type => !PLACES[type]);
  expect(missing, "src/vars/places.ts needs a line for each").toEqual([]);
});
