import { expect, it, test } from "vitest";
import { findScene, sceneNames } from "#drawings/findScene";
import type { Scene } from "#drawings/scene";
import harbour from "#scenes/harbour";
import river from "#scenes/queso_river";

type State = Record<string, string | number | boolean>;

const combine = (states: Scene["states"]): State[] =>
  Object.entries(states).reduce<State[]>(
    (all, [part, values]) =>
      all.flatMap(state => values.map(value => ({ ...state, [part]: value }))),
    [{}],
  );

test.each(sceneNames)("the picture of %s is whole, and another one in every state", async name => {
  const scene = await findScene(name);
  const states = combine(scene.states);
  const pictures = states.map(state => decodeURIComponent(scene(state).address));
  for (const [index, picture] of pictures.entries()) {
    const state = JSON.stringify(states[index]);
    expect(picture.match(/.{20}(?:undefined|NaN|Infinity)/), state).toBeNull();
    const ids = new Set([...picture.matchAll(/ id="([^"]*)"/g)].map(([, id]) => id));
    const used = [...picture.matchAll(/(?:url\(|href=")#([\w-]+)/g)].map(([, id]) => id);
    expect(
      used.filter(id => !ids.has(id)),
      state,
    ).toEqual([]);
  }
  expect(new Set(pictures).size).toBe(pictures.length);
  const svg = pictures[0]?.replace("data:image/svg+xml,", "") ?? "";
  const { documentElement } = new DOMParser().parseFromString(svg, "text/xml");
  expect(documentElement.localName).toBe("svg");
});

it("takes the nearest number, and else the first of a list", () => {
  expect(river({ pump: 14 })).toBe(river({ pump: 10 }));
  expect(river({ pump: 2 })).not.toBe(river({ pump: 3 }));
  expect(harbour({ ships: "sunk" as never })).toBe(harbour({ ships: "none" }));
});
