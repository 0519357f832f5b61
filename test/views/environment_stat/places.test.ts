import { expect, test, vi } from "vitest";
import type { LocationStats } from "#models/UserRecord";
import { guess } from "#utils/read";
import { places } from "../../../practice/places";
import { inOtherWords } from "../../inOtherWords";
import { answer } from "../../server";
import { visit } from "./visit";

const NONSENSE = /\b(NaN|undefined|null|Infinity)\b|\[object/;

/**
 * The record with one of its fields null, or its list by number, for each of them, also for those of the
 * records inside.
 */
function* rewritten(record: object, way = ""): Generator<[field: string, record: object]> {
  const withField = (name: string, value: unknown): object =>
    Array.isArray(record)
      ? record.with(Number(name), value)
      : Object.assign({}, record, { [name]: value });
  for (const [name, value] of Object.entries(record)) {
    yield [way + name, withField(name, null)];
    if (typeof value !== "object" || value === null) continue;
    if (Array.isArray(value)) yield [`${way}${name} by number`, withField(name, { ...value })];
    for (const [field, inner] of rewritten(value, `${way}${name}.`))
      yield [field, withField(name, inner)];
  }
}

const records = Object.entries(places).flatMap(([place, rules]) =>
  Object.entries({ "": {}, ...rules?.states }).map(
    ([state, stats]) => [place, state, { ...rules?.first, ...stats }] as const,
  ),
);

test.each(records)(
  "%s %s looks the same in other words, and bears each field without a value and each list by number",
  async (place, _, stats) => {
    answer("get/user/me", {});
    const { user, view } = await visit(place, { stats });
    const { innerHTML } = view.element;
    user.set(user.parse({ location_stats: inOtherWords(stats) as LocationStats }));
    expect(view.render().element.innerHTML).toBe(innerHTML);

    const faults: string[] = [];
    let field = "";
    vi.spyOn(globalThis, "reportError").mockImplementation(error =>
      faults.push(`${field}: ${error}`),
    );
    // A reader gives everything its type: what is left to bear is a field without a value.
    const isRead = Reflect.get(view, "readStats") !== guess();
    for (const [name, record] of rewritten(stats)) {
      if (isRead && /[. ]/.test(name)) continue;
      field = name;
      user.set(user.parse({ location_stats: record as LocationStats }));
      const [nonsense] = NONSENSE.exec(view.render().element.textContent ?? "") ?? [];
      if (nonsense) faults.push(`${field}: ${nonsense}`);
    }
    expect(faults).toEqual([]);
  },
);
