import { expect, it, test } from "vitest";
import { findScene, sceneNames } from "#drawings/findScene";
import type { Scene } from "#drawings/scene";
import cove from "#scenes/balacks_cove";
import harbour from "#scenes/harbour";
import river from "#scenes/queso_river";
import { checkPicture } from "./checkPicture";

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
  const pictures = states.map(state => scene(state).address);
  for (const [index, picture] of pictures.entries())
    checkPicture(picture, JSON.stringify(states[index]));
  expect(new Set(pictures).size).toBe(pictures.length);
});

it("shows a number as it is, up to the most, and else the first of a list", () => {
  expect(river({ pump: 14 })).toBe(river({ pump: 10 }));
  expect(river({ pump: 2 })).not.toBe(river({ pump: 3 }));
  expect(cove({ tide: 31 })).not.toBe(cove({ tide: 32 }));
  expect(harbour({ ships: "sunk" as never })).toBe(harbour({ ships: "none" }));
  expect(cove({ tide: Number.NaN })).toBe(cove());
});

it("keeps the last pictures, not all that were ever shown", () => {
  const first = harbour();
  cove({ tide: 1 });
  expect(harbour()).toBe(first);
  for (let tide = 0; tide <= 100; tide += 1) cove({ tide });
  expect(harbour()).not.toBe(first);
});
