import { expect, test, vi } from "vitest";
import { places } from "../../../practice/places";
import { inOtherWords } from "../../inOtherWords";
import { answer } from "../../server";
import { visit } from "./visit";

const NONSENSE = /\b(NaN|undefined|null|Infinity)\b|\[object/;

const records = Object.entries(places).flatMap(([place, rules]) =>
  Object.entries({ "": {}, ...rules?.states }).map(
    ([state, stats]) => [place, state, { ...rules?.first, ...stats }] as const,
  ),
);

test.each(records)(
  "%s %s looks the same in other words, and bears each field without a value",
  async (place, _, stats) => {
    answer("get/user/me", {});
    const { user, view } = await visit(place, { stats });
    const { innerHTML } = view.element;
    user.set(user.parse({ location_stats: inOtherWords(stats) }));
    expect(view.render().element.innerHTML).toBe(innerHTML);

    const faults: string[] = [];
    let field = "";
    vi.spyOn(globalThis, "reportError").mockImplementation(error =>
      faults.push(`${field}: ${error}`),
    );
    for (field of Object.keys(stats)) {
      user.set(user.parse({ location_stats: { ...stats, [field]: null } }));
      const [nonsense] = NONSENSE.exec(view.render().element.textContent ?? "") ?? [];
      if (nonsense) faults.push(`${field}: ${nonsense}`);
    }
    expect(faults).toEqual([]);
  },
);
