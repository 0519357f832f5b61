import { readFileSync } from "node:fs";
import { expect, test } from "vitest";
import { shown } from "../../tools/drawings/map/shown";

test("the map shows every place and road where it is today", () => {
  const painted = JSON.parse(readFileSync("tools/drawings/map/painted.json", "utf8"));
  expect(painted, "the map is old: `node tools/pictures.mjs` paints it anew").toEqual(shown);
});
