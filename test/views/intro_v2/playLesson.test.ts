/*
 * Plays lessons on a real overlay stack and checks when their words are on the page, when they
 * come back and when a lesson counts as learned. Dispatcher events link the two: one puts an
 * overlay on the stack, the other hands over a step for the stack's whenGone(). The stack and its
 * listeners serve the whole file, so afterEach changes the screen to keep a lesson of one test out
 * of the next.
 */
import { afterEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { enterScreen } from "#core/screen/currentScreen";
import { UserModel } from "#models/UserModel";
import { leaveTop } from "#ui/onTop";
import { View } from "#ui/View";
import { leadToCamp, playLesson } from "#views/intro_v2/playLesson";
import { OverlayStack } from "#views/OverlayStack";
import { settled } from "../../screen";

/**
 * It draws into document.body, where said() and read() look for the words and the button.
 */
const stack = new OverlayStack(document.body, () => {});
Dispatcher.on("ui.showOverlayView", request => stack.show(request));
Dispatcher.on("ui.whenUncovered", step => stack.whenGone(step));

const said = () => document.querySelector(".text")?.textContent;
const read = () => document.querySelector<HTMLElement>(".messageCharacterBoxView .button")?.click();

afterEach(() => {
  enterScreen({});
  Dispatcher.trigger("ui.leaveScreen");
});

test("one thing is said after another, then comes what follows", () => {
  const follows = vi.fn();
  playLesson({ says: ["One", "Two"].map(message => ({ message, button: "Next" })), follows });
  expect(said()).toBe("One");
  read();
  // Words and calls are compared together: after the first reading the second text stands and
  // `follows` must not have run yet. Reading the last text clears the page and runs it once.
  expect([said(), follows.mock.calls]).toEqual(["Two", []]);
  read();
  expect([said(), follows.mock.calls.length]).toEqual([undefined, 1]);
});

test("nobody who is at the camp is sent there: the camp says what is next", () => {
  const opened = vi.fn();
  Dispatcher.on("route.navigate", opened);
  for (const hash of ["#camp", "#/shops/bait"]) {
    location.hash = hash;
    leadToCamp({ says: [{ message: "Return to camp!" }] });
    // The navigation happens in the first round, at the camp itself, where nothing is said. In the
    // second round lastCall still holds that call and the hint is shown instead, which is why one
    // call is counted in the end.
    expect([opened.mock.lastCall?.[0], said()]).toEqual([
      "camp",
      hash === "#camp" ? undefined : "Return to camp!",
    ]);
  }
  expect(opened).toHaveBeenCalledOnce();
});

test("a hint makes way for the next lesson", () => {
  playLesson({ says: [{ message: "Go there!" }] });
  playLesson({ says: [{ message: "Congratulations!", button: "Next" }] });
  expect(said()).toBe("Congratulations!");
});

test("a hint comes after every box, is there again after those that follow, and Back leaves it alone", async () => {
  playLesson({ says: [{ message: "Go there!" }] });
  const box = new View();
  // With replace set to false the second box joins the first instead of taking its place, so the
  // hint has two boxes to wait for.
  for (const view of [box, new View()]) stack.show({ view, replace: false });
  expect(said()).toBeUndefined();
  // Closing one box is not enough to bring the hint back; it returns after stack.remove() has
  // taken the other.
  box.close();
  await settled();
  expect(said()).toBeUndefined();
  stack.remove();
  await settled();
  // leaveTop() returning false means that Back found nothing to close, so a hint without a button
  // doesn't hold the player up.
  expect([leaveTop(), said()]).toEqual([false, "Go there!"]);
});

// The columns are the case, the lesson's button, whether a hunt succeeds while the lesson is
// covered, and the text that is left. The hunt decides the outcome, with or without a button.
test.each([
  ["a hunt has its turn", undefined, true, undefined],
  ["a horn that nobody heard comes back", undefined, false, "Go there!"],
  ["a hunt has its turn, though nobody has read it", "OK", true, undefined],
  ["a horn that nobody heard comes back with its button", "OK", false, "Go there!"],
])("what has made way for %s", async (_, button, isHunted, left) => {
  playLesson({ says: [{ message: "Go there!", button }] });
  stack.show({ view: new View() });
  if (isHunted) Dispatcher.trigger("user.hornSuccess", new UserModel());
  stack.remove();
  await settled();
  expect(said()).toBe(left);
});

test("what has made way for a box isn't said again elsewhere, and nothing that was read is", async () => {
  const learn = vi.fn();
  playLesson({ says: [{ message: "Go there!", button: "OK" }], teaches: learn });
  stack.show({ view: new View() });
  // The change of screen comes while the box still covers the lesson, so the lesson is dropped:
  // its words don't return, and as nobody read them it isn't learned either.
  enterScreen({});
  stack.remove();
  await settled();
  expect([said(), learn.mock.calls]).toEqual([undefined, []]);
  playLesson({ says: [{ message: "Go there!", button: "OK" }], teaches: learn });
  read();
  await settled();
  expect([said(), learn.mock.calls]).toEqual([undefined, [[true]]]);
});

test("the next hunt passes over a lesson that was left: it counts as learned, and only by who began it", () => {
  const learn = vi.fn();
  const leaveUnread = () => {
    playLesson({ says: [{ message: "Look!", button: "Next" }], teaches: learn });
    enterScreen({});
    Dispatcher.trigger("ui.leaveScreen");
  };
  leaveUnread();
  // A different user is now in the session, so this horn must not mark the lesson that was begun
  // before.
  Session.setUser(new UserModel());
  Dispatcher.trigger("user.hornSuccess", new UserModel());
  expect(learn).not.toHaveBeenCalled();
  leaveUnread();
  // Two hunts lead to one call: the first settles the lesson, and the second finds nothing left to
  // settle.
  for (let i = 0; i < 2; i += 1) Dispatcher.trigger("user.hornSuccess", new UserModel());
  expect(learn.mock.calls).toEqual([[true]]);
});

test("Escape and Back go on like the button, because there may be no other way", () => {
  const follows = vi.fn();
  playLesson({ says: [{ message: "Ready?", button: "Yes" }], follows });
  leaveTop();
  expect(follows).toHaveBeenCalledOnce();
});
