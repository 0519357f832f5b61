/*
 * Examines the order in which popups, loaders and hints take their turn over the screen. Views
 * that print just their name are put on a stack bound to the body, so the visible text tells which
 * one is up. A plain request replaces the current view, replace: false queues behind it, and
 * isOnTop lays a view over it. Closing a view or removing it from the stack brings up the next
 * one.
 */
import { beforeEach, expect, test, vi } from "vitest";
import type { OverlayRequest } from "#core/Dispatcher";
import { View } from "#ui/View";
import { LoaderView } from "#views/LoaderView";
import { OverlayStack } from "#views/OverlayStack";
import { settled } from "../screen";

let stack: OverlayStack;
const views: Record<string, View> = {};
/**
 * Whitespace is dropped, so the text equals the bare name, or names run together if several views
 * show.
 */
const visible = () => document.body.textContent?.replace(/\s/g, "");

class Named extends View {
  constructor(private readonly name: string) {
    super();
  }
  protected override content() {
    return this.name;
  }
}

function show(name: string, options: Omit<OverlayRequest, "view"> = {}): void {
  views[name] = new Named(name);
  stack.show({ view: views[name], ...options });
}

beforeEach(() => {
  stack = new OverlayStack(document.body, () => {});
});

test("what waits comes up in its order, and a replacing one stands behind it", () => {
  show("A");
  show("B", { replace: false });
  expect(visible()).toBe("A");
  // Replacing closes A but doesn't jump the queue: B was waiting first, and C comes after it.
  show("C");
  expect(visible()).toBe("B");
  views.B?.close();
  expect(visible()).toBe("C");
  views.C?.close();
  expect(visible()).toBe("");
});

test("what a popup has to say lies over it, and gives it back", () => {
  show("popup");
  show("next", { replace: false });
  show("loader", { isOnTop: true });
  show("refusal", { isOnTop: true });
  views.loader?.close();
  // The popup beneath stays in the page but is inert while something lies over it, even after one
  // of the two on top has gone.
  expect(document.querySelectorAll("[inert]")).toHaveLength(1);
  views.refusal?.close();
  expect(document.querySelectorAll("[inert]")).toHaveLength(0);
  expect(visible()).toBe("popup");
  // Another box takes the place of both.
  show("refusal", { isOnTop: true });
  // One call clears the popup together with what lies on it, and the queued view follows.
  stack.remove();
  expect(visible()).toBe("next");
});

test("what is to come when nothing lies over the screen waits for the last hint", async () => {
  const step = vi.fn();
  show("loader");
  stack.whenGone(step);
  views.loader?.close();
  // The hint arrives in the same run of code as the loader's end, so the step must not start in
  // between.
  show("hint", { makesWay: true });
  await settled();
  expect(step).not.toHaveBeenCalled();
  views.hint?.close();
  await settled();
  expect(step).toHaveBeenCalledTimes(1);
});

test("an uninterruptible one stays until it closes itself", () => {
  show("ad", { uninterruptible: true });
  show("box");
  // Neither a new request nor a removal ends this view; the box waits behind it.
  stack.remove();
  expect(visible()).toBe("ad");
  views.ad?.close();
  expect(visible()).toBe("box");
});

test("one that closes while it waits is never shown", () => {
  show("A");
  show("B", { replace: false });
  show("C", { replace: false });
  // B leaves the queue while it is still waiting, so C follows A directly.
  views.B?.close();
  views.A?.close();
  expect(visible()).toBe("C");
});

test("one that fails to draw makes room for the next", () => {
  const broken = new Named("broken");
  // The error reaches the caller, but the stack must not go on regarding the broken view as the
  // current one.
  broken.render = () => {
    throw new Error();
  };
  expect(() => stack.show({ view: broken })).toThrow();
  show("A");
  expect(visible()).toBe("A");
});

test("a request without a view changes nothing", () => {
  show("A");
  stack.show({} as OverlayRequest);
  expect(visible()).toBe("A");
  show("B");
  expect(visible()).toBe("B");
});

test("a view that has closed already blocks nobody", () => {
  const view = new Named("A");
  stack.show({ view });
  // Showing the same view again replaces it with itself, so it is closed by the time its turn
  // comes. The stack has to pass over it.
  stack.show({ view });
  show("B");
  expect(visible()).toBe("B");
});

test("a loader that waited offers its close button 35 seconds after it came up", () => {
  vi.useFakeTimers();
  show("ad", { uninterruptible: true });
  const loader = new LoaderView({ message: "Loading..." });
  stack.show({ view: loader });
  // The minute spent waiting behind the ad doesn't count. The button is still missing 34 seconds
  // after the loader came up and is there after 35.001.
  vi.advanceTimersByTime(60_000);
  views.ad?.close();
  vi.advanceTimersByTime(34_000);
  expect(loader.element.classList).not.toContain("canClose");
  vi.advanceTimersByTime(1001);
  expect(loader.element.classList).toContain("canClose");
});

test("a loader whose work is done before its turn is never shown, and takes nothing else with it", () => {
  const work = new AbortController();
  show("ad", { uninterruptible: true });
  stack.show({ view: new LoaderView({ message: "Loading...", signal: work.signal }) });
  show("result", { replace: false });
  // Ends the loader while it is queued: the ad stays up, and the result follows it without the
  // loader in between.
  work.abort();
  expect(visible()).toBe("ad");
  views.ad?.close();
  expect(visible()).toBe("result");
});
