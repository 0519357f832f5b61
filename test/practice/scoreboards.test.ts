/*
 * Reads the points ranking page by page and checks that its pages, the player's own row and the
 * search results agree with one another. The pages are requested through `read`, and `ranksOf`
 * turns the keys of a page into numbers. Ranks start at 1 and offsets at 0, which is why the page
 * sums subtract one first.
 */
import { expect, test } from "vitest";
import type { ScoreboardReply } from "#models/Scoreboard";
import { ask } from "./player";

/**
 * `limit` is the position where the page ends, not its length: offset 50 goes with limit 75.
 */
const read = async (offset: number, fields: object = {}) =>
  (await ask("get/scoreboard/points", {
    offset,
    limit: offset + 25,
    ...fields,
  })) as unknown as ScoreboardReply;
const ranksOf = ({ rankings }: ScoreboardReply) => Object.keys(rankings ?? {}).map(Number);

test("a ranking has every rank once, down to the millionth, and the player at their own", async () => {
  const { me, has_next_page } = await read(0);
  const rank = me?.rank ?? 0;
  // The start of the page that holds the rank: 60 gives floor(59 / 25) * 25 = 50, the page of
  // ranks 51 to 75.
  const offset = Math.floor((rank - 1) / 25) * 25;
  for (const start of [0, offset, 999_975]) {
    const page = await read(start);
    expect(ranksOf(page)).toEqual(Array.from({ length: 25 }, (_, index) => start + index + 1));
    const values = Object.values(page.rankings ?? {}).map(({ value }) => value);
    // `toSorted` leaves `values` as it came, so this compares the served order with a descending
    // one. Equal values may stand side by side.
    expect(values).toEqual(values.toSorted((one, other) => other - one));
  }
  expect((await read(offset)).rankings?.[rank]).toMatchObject({
    snuid: "wx_practice",
    value: me?.value,
  });
  expect([has_next_page, (await read(999_975)).has_next_page]).toEqual([true, false]);
});

test("a name finds the same hunters at the same ranks, also among the friends", async () => {
  const found = await read(0, { search_term: "FISHER" });
  // The last hit is the furthest down the ranking, so its full page is usually not the first one.
  const [rank = 0] = ranksOf(found).slice(-1);
  const page = await read(Math.floor((rank - 1) / 25) * 25);
  expect(page.rankings?.[rank]).toEqual(found.rankings?.[rank]);
  const friends = await read(0, { search_term: "juniper", filter: 1 });
  expect(Object.values(friends.rankings ?? {}).map(({ name }) => name)).toEqual(["Juniper Marsh"]);
  expect((await read(0, { search_term: "nobody at all" })).rankings).toEqual({});
});
