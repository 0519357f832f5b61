/*
 * Walks the labyrinth through its entrance, hallways, intersections and exit. ENTRANCE and EXIT
 * are the two shared sets of stats, and tests spread them to change one field at a time. Most
 * tests tap something and read the latest box. Opening a door and going back to the entrance also
 * need a yes from the browser's confirm, which is stubbed before the tap, and their outcome is
 * read from the last request.
 */
import { expect, test, vi } from "vitest";
import { boxes, boxText, settled, tap, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { visit } from "./visit";

const CHAMBER_KEY = "labyrinth_hidden_chamber_key_stat_item";
/**
 * With no tiles behind the player an intersection is the entrance; the same stats with
 * tiles_length 10 are titled "Intersection". The doors' keys are strings, since "0110" would lose
 * its leading zero as a number.
 */
const ENTRANCE = {
  position: "intersection",
  tiles_length: 0,
  doors: [
    { code: "f", tier: 1, key: "0110", length: 10, name: "Plain Farming" },
    { code: "b", tier: 1, key: "b" },
  ],
};
const EXIT = {
  position: "exit",
  tiles_length: 10,
  doors: [
    { code: "y", tier: 2, key: "", name: "Fealty District" },
    { code: "n", tier: 3, key: "exit_n", name: "Lair of the Minotaur" },
  ],
};

const open = (stats: object, items = {}) => visit("labyrinth", { stats, items });

// The page draws a fixed set of doors, 3 at an intersection and 5 at an exit, although the stats
// list just two. In a hallway the hunts left are the length less the position, less none: 10 - 8 =
// 2.
test.each<[object, title: string, status: string, doors: number]>([
  [ENTRANCE, "Entrance to the Labyrinth", "Tap one of the doors above!", 3],
  [{ ...ENTRANCE, tiles_length: 10 }, "Intersection", "Tap one of the doors above!", 3],
  [EXIT, "Labyrinth Exit", "You've found an exit chamber!", 5],
  [{ position: 8, tiles_length: 10, hallway_name: "Long" }, "Long Hallway", "2 hunts left", 0],
  [{ position: 9, tiles_length: 10, hallway_name: "Long" }, "Long Hallway", "1 hunt left", 0],
])("the player's place: %j", async (stats, title, status, doors) => {
  const { page } = await open(stats);
  const told = [".status h2", ".pulse, .sceneSign"].map(part => textOf(page.querySelector(part)));
  expect(told).toEqual([title, status]);
  expect(page.querySelectorAll(".door")).toHaveLength(doors);
  expect(page.querySelector(".retreatButton") !== null).toBe(title !== "Entrance to the Labyrinth");
});

// A kind's room is the scale less the clues of the other kinds, and its fill is its own share of
// that room. At 50 clues the scale is 100: Fealty with 20 has 100 - 30 = 70% of room, of which 20
// / 70 = 28.6% is filled. At 200 clues the scale is 200, so 150 clues get 75% and fill it.
test("the compass: the most clues first, and each kind has the room that the others leave", async () => {
  const rows = async (stats: object) => {
    const { page } = await open(stats);
    return [...page.querySelectorAll(".clueRow:not(.total)")].map(row => [
      textOf(row.querySelector("span")),
      ...[".available", ".fill"].map(part => row.querySelector<HTMLElement>(part)?.style.width),
    ]);
  };
  expect(await rows({ clues: { s: 20, y: 20, h: 10 }, total_clue_count: 50 })).toEqual([
    ["Fealty", "70%", "28.6%"],
    ["Scholar", "70%", "28.6%"],
    ["Technology", "60%", "16.7%"],
  ]);
  // A kind that is missing from clues gets no row, whereas one with 0 clues gets a row, as the
  // next case shows.
  expect(await rows({ clues: { y: 30, s: 20 }, total_clue_count: 50 })).toEqual([
    ["Fealty", "80%", "37.5%"],
    ["Scholar", "70%", "28.6%"],
  ]);
  // Technology has neither clues nor room, so its fill would be 0 / 0; it has to come out as "0%".
  expect(await rows({ clues: { y: 150, s: 50, h: 0 }, total_clue_count: 200 })).toEqual([
    ["Fealty", "75%", "100%"],
    ["Scholar", "25%", "100%"],
    ["Technology", "0%", "0%"],
  ]);
});

test("each tile tells what was found on it; those ahead say nothing", async () => {
  // JavaScript lists whole-number keys first and in rising order, so the values run [1], [0], [3],
  // [4] although 8 is written first. The messages of the first four steps follow that order. The
  // fifth step has been walked but has no entry, and so says nothing.
  const { page } = await open({
    position: 5,
    tiles_length: 10,
    tiles: { 8: [0], 0: [1], "-1": [3], "-3": [4] },
  });
  const steps = [...page.querySelectorAll<HTMLElement>(".steps > *")];
  const told = steps.map(step => {
    // Emptied before each tap, so that a silent tile yields undefined and not the message of the
    // tile before it.
    boxes.length = 0;
    step.click();
    return boxes.at(-1)?.message;
  });
  expect(told).toEqual([
    "You picked up some clues here!",
    "Nothing interesting happened here.",
    "Nothing interesting happened here.",
    "You picked up a dead end clue here.",
    undefined,
    "You are here.",
    ...Array(4).fill(undefined),
  ]);
});

// Door 2 of the entrance and door 4 of the exit aren't in the stats: a missing door reads as
// broken at an intersection but as locked at an exit.
test.each<[object, door: number, title: string, words: string]>([
  [ENTRANCE, 0, "Labyrinth Door", "a Plain Farming hallway must lie beyond!"],
  [ENTRANCE, 1, "Broken Labyrinth Door", "doesn't lead anywhere"],
  [ENTRANCE, 2, "Broken Labyrinth Door", "doesn't lead anywhere"],
  [EXIT, 0, "Locked Labyrinth Exit", "not absorbed enough clues"],
  [EXIT, 1, "Labyrinth Exit", "into The Lair of the Minotaur in Ancient City"],
  [EXIT, 1, "Labyrinth Exit", "will use up a Hidden Chamber Key!"],
  [EXIT, 4, "Locked Labyrinth Exit", "not absorbed enough clues"],
])("%j: door %i", async (stats, door, title, words) => {
  const { page } = await open(stats, { [CHAMBER_KEY]: 1 });
  page.querySelectorAll<HTMLElement>(".door")[door]?.click();
  expect(boxes.at(-1)?.title).toBe(title);
  expect(boxText()).toContain(words);
});

test("only after a yes the door opens, and its key is told", async () => {
  // The first question is answered with no and each later one with yes, so one box can be tried
  // both ways.
  const confirm = vi.fn(() => true).mockReturnValueOnce(false);
  vi.stubGlobal("confirm", confirm);
  answer("action/quest/labyrinth", {});
  const { page } = await open(ENTRANCE);
  page.querySelector<HTMLElement>(".door")?.click();
  // Counted after the door's box is open, so the next check shows that a no adds no request,
  // whatever the visit itself has sent.
  const sent = requests.length;
  boxes.at(-1)?.buttonCallback?.(() => {});
  expect(requests).toHaveLength(sent);
  boxes.at(-1)?.buttonCallback?.(() => {});
  await settled();
  expect(requests.at(-1)?.fields).toMatchObject({ action: "door_select", door_key: "0110" });
});

// The two items are opposites: the lantern works only in a hallway, and at a door it offers
// "Light" even while it burns. The cube is refused in a hallway and works at the exit.
test.each<[object, item: string, button: string, isDisabled: boolean]>([
  [ENTRANCE, "Lantern", "Light", true],
  [{ ...ENTRANCE, lantern_active: true }, "Lantern", "Light", true],
  [{ position: 3, tiles_length: 10 }, "Lantern", "Light", false],
  [{ position: 3, tiles_length: 10, lantern_active: true }, "Lantern", "Extinguish", false],
  [{ position: 3, tiles_length: 10 }, "Shuffler's Cube", "Shuffle", true],
  [EXIT, "Shuffler's Cube", "Shuffle", false],
])("%j: %s offers to %s", async (stats, item, button, isDisabled) => {
  const { page } = await open(stats);
  [...page.querySelectorAll<HTMLElement>(".itemContainer")]
    .find(({ textContent }) => textContent?.includes(item))
    ?.click();
  // Without a box both fields are undefined, so the comparison fails with a readable difference
  // instead of a thrown error.
  const { buttonText, buttonClassName } = boxes.at(-1) ?? {};
  expect([buttonText, buttonClassName?.includes("disabled")]).toEqual([button, isDisabled]);
});

test("back at the entrance, the player reads so", async () => {
  vi.stubGlobal("confirm", () => true);
  answer("action/quest/labyrinth", {});
  await open(EXIT);
  tap("Return to Entrance");
  await settled();
  expect(requests.at(-1)?.fields.action).toBe("reset");
  expect(boxText()).toBe("You have returned to the entrance to the Labyrinth.");
});
