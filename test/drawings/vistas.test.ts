import { test } from "vitest";
import { findScene } from "#drawings/findScene";
import type { Scene } from "#drawings/scene";
import { backdrop } from "#scenes/high/backdrop";
import { vista } from "#scenes/high/vista";
import { PLACES } from "#vars/places";
import { checkPicture } from "./checkPicture";

/** Each value of each state once. */
const statesOf = ({ states }: Scene) => [
  {},
  ...Object.entries(states).flatMap(([part, values]) => values.map(value => ({ [part]: value }))),
];

test.each(Object.keys(PLACES))(
  "%s is whole in a high frame and behind the trap, in every state",
  async place => {
    const scene = await findScene(place);
    for (const each of statesOf(scene)) {
      const state = { ...PLACES[place]?.when, ...each };
      const { picture, wayside, below } = vista(place, scene, state);
      for (const address of [picture, wayside, below, backdrop(place, scene, state)])
        checkPicture(address, JSON.stringify(state));
    }
  },
);
