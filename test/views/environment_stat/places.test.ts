import { expect, test } from "vitest";
import type { LocationStats } from "#models/UserRecord";
import { places } from "../../../practice/places";
import { answer } from "../../server";
import { visit } from "./visit";

const NONSENSE = /\b(NaN|undefined|null|Infinity)\b|\[object/;

/** The record with one of its fields null, for each of them, also for those of the records inside. */
function* lessened(record: object, way = ""): Generator<[field: string, record: object]> {
  const withField = (name: string, value: unknown): object =>
    Array.isArray(record)
      ? record.with(Number(name), value)
      : Object.assign({}, record, { [name]: value });
  for (const [name, value] of Object.entries(record)) {
    yield [way + name, withField(name, null)];
    if (typeof value !== "object" || value === null) continue;
    for (const [field, inner] of lessened(value, `${way}${name}.`))
      yield [field, withField(name, inner)];
  }
}

const records = Object.entries(places).flatMap(([place, rules]) =>
  Object.entries({ "": {}, ...rules?.states }).map(
    ([state, stats]) => [place, state, { ...rules?.first, ...stats }] as const,
  ),
);

test.each(records)("%s %s shows no nonsense when a field has no value", async (place, _, stats) => {
  answer("get/user/me", {});
  const { user, view } = await visit(place, { stats });
  const faults: string[] = [];
  for (const [field, record] of lessened(stats)) {
    user.set(user.parse({ location_stats: record as LocationStats }));
    const [nonsense] = NONSENSE.exec(view.render().element.textContent ?? "") ?? [];
    if (nonsense) faults.push(`${field}: ${nonsense}`);
  }
  expect(faults).toEqual([]);
});
