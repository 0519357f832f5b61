import { describe, expect, it } from "vitest";
import { scenes } from "~scenes";

const combine = (states: Record<string, readonly unknown[]>): Record<string, unknown>[] =>
  Object.entries(states).reduce<Record<string, unknown>[]>(
    (all, [part, values]) =>
      all.flatMap(state => values.map(value => ({ ...state, [part]: value }))),
    [{}],
  );

describe.each(Object.keys(scenes))("the picture of %s", name => {
  it("is whole in every state", async () => {
    const scene = (await scenes[name]?.())?.default;
    const pictures = new Set<string>();
    for (const state of combine(scene?.states ?? {})) {
      const packed = scene?.(state as never);
      const text = typeof packed === "function" ? (await packed()).default : "";
      const address = /href="data:image\/svg\+xml,([^"]*)"/.exec(text)?.[1] ?? "";
      const picture = new DOMParser().parseFromString(decodeURIComponent(address), "text/xml");
      expect(picture.documentElement.localName, JSON.stringify(state)).toBe("svg");
      expect(picture.documentElement.innerHTML).not.toMatch(/undefined|NaN|Infinity/);
      const ids = new Set([...picture.querySelectorAll("[id]")].map(({ id }) => id));
      const used = [...address.matchAll(/(?:url\(|href=')%23([\w-]+)/g)].map(([, id = ""]) => id);
      expect(used.filter(id => !ids.has(id))).toEqual([]);
      pictures.add(text);
    }
    // No state looks like another one.
    expect(pictures.size).toBe(combine(scene?.states ?? {}).length);
  });
});

it("takes the nearest number, and else the first of a list", async () => {
  const { default: river } = await import("~scenes/queso_river");
  const { default: harbour } = await import("~scenes/harbour");
  expect(river({ pump: 14 })).toBe(river({ pump: 10 }));
  expect(river({ pump: 2 })).not.toBe(river({ pump: 3 }));
  expect(harbour({ ships: "sunk" as never })).toBe(harbour({ ships: "none" }));
});
