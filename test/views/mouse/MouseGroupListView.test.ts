/*
 * Checks the counter of a mouse group, both in the toaster that counts a new catch up after a
 * delay and in a plain row of the list. Sound is mocked and the clock is fake, so the moment of
 * counting can be hit exactly.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { globals } from "#globals";
import { UserModel } from "#models/UserModel";
import { MouseGroupListView } from "#views/mouse/MouseGroupListView";
import { giveCatalogue } from "../../catalogue";
import { redrawn } from "../../redrawn";
import { textOf } from "../../screen";

/**
 * The mock below is moved above the imports, so the function it uses has to be hoisted as well.
 */
const play = vi.hoisted(() => vi.fn());
vi.mock("#utils/SoundUtil", () => ({
  play,
  // Reports the sound as loaded at once, so no test waits for a file.
  preloadFX: (_id: string, _path: string, onLoaded: () => void) => onLoaded(),
  unload() {},
}));

const caught = (...ids: number[]) =>
  ids.map(mouse_id => ({
    mouse_id,
    num_catches: 1,
    num_misses: 0,
    total_weight: 0,
    heaviest_catch: 0,
  }));

let user: UserModel;

function open(type: string, increment?: boolean): () => string | undefined {
  const model = globals.objectFactory.getMouseGroup(type);
  if (!model) throw new Error(type);
  const view = new MouseGroupListView({ user, model, increment }).render();
  view.enterPage();
  // Reads the counter anew on each call, so one reader serves before and after a change.
  return () => textOf(view.element.querySelector(".counter"));
}

beforeEach(() => {
  vi.useFakeTimers();
  giveCatalogue({
    mice: [
      { mouse_id: 1, group: "meadow" },
      { mouse_id: 2, group: "meadow" },
      { mouse_id: 3, group: "event" },
      { mouse_id: 4, group: "event", subgroup: "prize" },
    ],
    mice_groups: [
      { type: "meadow", mouse_ids: [1, 2] },
      { type: "event", mouse_ids: { 1: 3, 5: 4 } },
    ],
  });
  user = new UserModel({ mice: caught(1, 2, 4) });
});

test("the toaster counts the new mouse up, also the last one of its group", () => {
  const read = open("meadow", true);
  // Both mice are caught already, but the toaster starts one lower and adds the new one after 2000
  // ms.
  expect(read()).toBe("1 / 2");
  vi.advanceTimersByTime(1999);
  expect(play).not.toHaveBeenCalled();
  vi.advanceTimersByTime(1);
  expect(read()).toBe("2 / 2");
  expect(play).toHaveBeenCalledWith("bing");
});

test("a row of the list: a complete group needs no count, and prizes don't count", async () => {
  expect(open("meadow")()).toBe("2");
  const read = open("event");
  // Mouse 4 is caught but belongs to a subgroup, so it counts neither as caught nor in the total.
  expect(read()).toBe("0 / 1");
  user.getUserMouseCollection().set(caught(3));
  await redrawn();
  expect(read()).toBe("1");
});
