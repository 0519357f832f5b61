/*
 * Draws each scene in each combination of its states and examines the svg text. `combine` lists
 * the states, the scene turns each into a packed picture, and `unpack` takes the text out of its
 * data address. Pictures keep the order of the states, so an index finds the state that a failure
 * names.
 */
import { expect, it, test } from "vitest";
import { findScene, names } from "../../tools/drawings/scenes.ts";

/**
 * Starts from one empty state, so a scene without parts still gets one picture. Each part
 * multiplies the list: two values, then three, make six states.
 */
const combine = (states: Record<string, readonly unknown[]>): Record<string, unknown>[] =>
  Object.entries(states).reduce<Record<string, unknown>[]>(
    (all, [part, values]) =>
      all.flatMap(state => values.map(value => ({ ...state, [part]: value }))),
    [{}],
  );

/** The svg text of a picture. */
function unpack(packed: unknown): string {
  const address = /href="data:image\/svg\+xml,([^"]*)"/.exec(String(packed))?.[1];
  return decodeURIComponent(address ?? "");
}

test.each(names)("the picture of %s is whole, and another one in every state", name => {
  const scene = findScene(name);
  const states = combine(scene.states);
  const pictures = states.map(state => unpack(scene(state as never)));
  for (const [index, picture] of pictures.entries()) {
    const state = JSON.stringify(states[index]);
    // The twenty characters in front show in the failure where the bad value stands.
    expect(picture.match(/.{20}(?:undefined|NaN|Infinity)/), state).toBeNull();
    // Ids count per picture: a reference must find its target in the same svg.
    const ids = new Set([...picture.matchAll(/ id='([^']*)'/g)].map(([, id]) => id));
    const used = [...picture.matchAll(/(?:url\(|href=')#([\w-]+)/g)].map(([, id]) => id);
    expect(
      used.filter(id => !ids.has(id)),
      state,
    ).toEqual([]);
  }
  expect(new Set(pictures).size).toBe(pictures.length);
  const { documentElement } = new DOMParser().parseFromString(pictures[0] ?? "", "text/xml");
  expect(documentElement.localName).toBe("svg");
});

it("takes the nearest number, and else the first of a list", async () => {
  const { default: river } = await import("~scenes/queso_river");
  const { default: harbour } = await import("~scenes/harbour");
  expect(river({ pump: 14 })).toBe(river({ pump: 10 }));
  expect(river({ pump: 2 })).not.toBe(river({ pump: 3 }));
  expect(harbour({ ships: "sunk" as never })).toBe(harbour({ ships: "none" }));
});
