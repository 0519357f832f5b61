/*
 * Opens message boxes the way the game does and works their buttons. `ask`, `showPopup` and
 * `showRewards` each send "ui.showMessageBox"; the listener set before each test answers it with a
 * real `MessageBoxView` and keeps it in `box`. So `box` is the latest one, and a test that needs
 * an earlier box has to hold on to it.
 */
import { afterEach, beforeEach, expect, test } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { ask } from "#ui/ask";
import { addUp, showRewards } from "#ui/rewards";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import { MessageBoxView } from "#views/MessageBoxView";
import { giveCatalogue } from "../catalogue";

let box: MessageBoxView;
/**
 * Goes by the `aria-label` first, which is how a button without words, such as the one that closes
 * the box, can be named.
 */
const tap = (text: string) =>
  [...box.element.querySelectorAll("button")]
    .find(button => text === (button.getAttribute("aria-label") ?? button.textContent))
    ?.click();

beforeEach(() => {
  Dispatcher.on("ui.showMessageBox", options => {
    box = new MessageBoxView(options).render();
  });
});
afterEach(() => Dispatcher.off());

test.each([
  ["Yes", 1],
  ["No", 0],
  ["Close message box", 0],
])("%s answers a question, and its box is gone", (answer, times) => {
  let answers = 0;
  ask("Leave?", "You lose your place.", { yes: "Yes", no: "No" }, () => {
    // The box must be closed before the answer runs, so that the answer can open another one.
    expect(box.isClosed).toBe(true);
    answers++;
  });
  tap(answer);
  expect([answers, box.isClosed]).toEqual([times, true]);
});

test("a popup closes with its screen, unless it is meant to outlive it", () => {
  showPopup(new View(), { outlivesScreen: true });
  // The next popup overwrites `box`.
  const lasting = box;
  showPopup(new View());
  Dispatcher.trigger("ui.leaveScreen");
  expect([lasting.isClosed, box.isClosed]).toEqual([false, true]);
});

test("what was found is added up and named; what the catalogue doesn't know is left out", () => {
  // The catalogue must be there first, since the names come from it. The two finds of brie make
  // 1200 + 3 = 1203, in one row.
  giveCatalogue({ bait: [{ item_id: 7, type: "brie", name: "Brie" }] });
  const found = [
    ["brie", 1200],
    ["unknown", 1],
    ["brie", 3],
  ] as const;
  showRewards("You found:", addUp(found));
  const rows = [...box.element.querySelectorAll("li")].map(row => row.textContent?.trim());
  expect(rows).toEqual(["Brie (1,203)"]);
});
