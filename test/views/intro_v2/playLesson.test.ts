import { afterEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { leaveTop } from "#ui/onTop";
import { playLesson } from "#views/intro_v2/playLesson";
import { OverlayStack } from "#views/OverlayStack";

const stack = new OverlayStack(document.body, () => {});
Dispatcher.on("ui.showOverlayView", request => stack.show(request));

const said = () => document.querySelector(".text")?.textContent;
const read = () => document.querySelector<HTMLElement>(".messageCharacterBoxView .button")?.click();

afterEach(() => Dispatcher.trigger("ui.leaveScreen"));

test("one thing is said after another, then comes what follows", () => {
  const follows = vi.fn();
  playLesson({ says: ["One", "Two"].map(message => ({ message, button: "Next" })), follows });
  expect(said()).toBe("One");
  read();
  expect([said(), follows.mock.calls]).toEqual(["Two", []]);
  read();
  expect([said(), follows.mock.calls.length]).toEqual([undefined, 1]);
});

test("a hint makes way for the next lesson", () => {
  playLesson({ says: [{ message: "Go there!" }] });
  playLesson({ says: [{ message: "Congratulations!", button: "Next" }] });
  expect(said()).toBe("Congratulations!");
});

test("Escape and Back go on like the button, because there may be no other way", () => {
  const follows = vi.fn();
  playLesson({ says: [{ message: "Ready?", button: "Yes" }], follows });
  leaveTop();
  expect(follows).toHaveBeenCalledOnce();
});
