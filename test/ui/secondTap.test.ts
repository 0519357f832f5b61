import { afterEach, expect, test, vi } from "vitest";
import { stopSecondTap } from "#ui/secondTap";

const add = (name: string): HTMLElement => {
  const element = document.createElement("div");
  element.addEventListener("click", () => tapped.push(name));
  document.body.append(element);
  return element;
};

const tap = (element: HTMLElement, clientX: number) =>
  element.dispatchEvent(
    new MouseEvent("click", { bubbles: true, cancelable: true, detail: 1, clientX, clientY: 400 }),
  );

let tapped: string[] = [];
afterEach(() => {
  tapped = [];
  document.body.replaceChildren();
});

test("the second of two quick taps never hits what lay beneath the box that the first has closed", () => {
  vi.useFakeTimers();
  const beneath = add("beneath");
  const box = add("box");
  stopSecondTap(box);
  tap(box, 200);
  tap(box, 200);
  expect(tapped).toEqual(["box", "box"]);

  box.remove();
  tap(beneath, 203);
  expect(tapped).toHaveLength(2);
  tap(beneath, 260);
  expect(tapped).toHaveLength(3);
  vi.advanceTimersByTime(350);
  tap(beneath, 203);
  expect(tapped).toHaveLength(4);
  vi.useRealTimers();
});
