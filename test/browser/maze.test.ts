/*
 * Plays places where progress is made in stages: the labyrinth from its entrance to an exit and
 * back, then a wave of the warpath and a droid in the pagoda. The labyrinth's long way is cut
 * short by opening the game a second time with `stats` that put the player near the end of a
 * hallway.
 */
import { expect } from "vitest";
import { test } from "./phone";

test("the labyrinth: a door, a hallway, clues, and the exit that leads into the city", async ({
  phone,
}) => {
  // The game asks some questions in the browser's own dialogs. Without a listener Playwright
  // dismisses them, which would answer no.
  phone.page.on("dialog", dialog => dialog.accept());
  await phone.hurry();
  const hunt = async () => {
    await phone.tap("Sound!");
    await phone.see("Congrats! You caught");
    await phone.closeBoxes();
  };
  /** The doors are in sight without a swipe. */
  const seeDoors = async () => {
    // Measured before any door is tapped, because a tap scrolls its target into sight and would
    // hide a door that starts too far to the right. A missing door has no `x` and fails the check
    // too.
    const door = await phone.find(".door[data-doorid='0']").boundingBox();
    expect(door?.x).toBeLessThan(100);
  };
  const setup = "location=labyrinth&title=fabled&horn=0&seed=3&hunt=catchsuccess";
  await phone.open(`?${setup}#/tasks`);
  await phone.see("Entrance to the Labyrinth");
  await seeDoors();
  await phone.tap(".door[data-doorid='1']");
  await phone.tap("Open Door");
  await phone.see("Short Plain Fealty Hallway");
  await phone.see("10 hunts left");
  await hunt();
  await phone.see("9 hunts left");
  await phone.tap(".step.green");
  await phone.see("You picked up some clues here!");

  // Position 9 of 10 tiles leaves 10 - 9 = 1 hunt, as the screen says below. The total has to
  // agree with the clues, which are 97 of a single kind.
  const nearly = {
    position: 9,
    tiles_length: 10,
    hallway_code: "y",
    hallway_name: "Short Plain Fealty",
    clues: { y: 97 },
    total_clue_count: 97,
  };
  await phone.open(`?${setup}&stats=${JSON.stringify(nearly)}#/tasks`);
  await phone.see("1 hunt left");
  await hunt();
  await phone.see("You've found an exit chamber!");
  await seeDoors();
  await phone.tap(".door[data-doorid='0']");
  await phone.tap("Take This Exit");
  await phone.see("Alert Level 3");
  await phone.tap("Return to The Labyrinth");
  await phone.see("Entrance to the Labyrinth");
});

test("the warpath and the pagoda: a wave is cleared by artillery, a droid charged and called back", async ({
  phone,
}) => {
  // Each test has a page of its own, so the listener is needed here again.
  phone.page.on("dialog", dialog => dialog.accept());
  await phone.open("?location=desert_warpath&title=fabled#/tasks");
  await phone.tap("Newly Drafted Warrior");
  await phone.tap(".clickToArmItem");
  await phone.see("Armed");
  await phone.tap(".closeButton");
  await phone.tap("Artillery Strike");
  await phone.tap(".messageBox .aquaButton");
  await phone.see("Frying-Pan Warrior");

  await phone.open("?location=rift_furoma&title=fabled#/tasks");
  await phone.tap(".battery.level1");
  await phone.tap("Go!");
  await phone.see("Usage: 200/200");
  await phone.tap("Recall Droid From Pagoda");
  await phone.see("Stored Enerchi: 265");
});
