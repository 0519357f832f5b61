import { afterEach, expect, test } from "vitest";
import {
  isDoubled,
  stopSecondTap,
  stopSecondTapOnButtons,
  stopSecondTapOnNextScreen,
} from "#ui/secondTap";

let tapped: string[] = [];
afterEach(() => {
  // Whatever still waits for a second tap has had it.
  document.body.click();
  tapped = [];
  document.body.className = "";
  document.body.replaceChildren();
});

const add = (name: string): HTMLElement => {
  const element = document.createElement("div");
  element.addEventListener("click", () => tapped.push(name));
  document.body.append(element);
  return element;
};

function tap(element: HTMLElement, timeStamp: number, clientX: number): void {
  const event = new MouseEvent("click", { bubbles: true, cancelable: true, detail: 1, clientX });
  Object.defineProperty(event, "timeStamp", { value: timeStamp });
  element.dispatchEvent(event);
}

test.each([
  ["the second of two quick taps", 1200, 203, false],
  ["a tap elsewhere", 1200, 260, true],
  ["a later tap", 1400, 203, true],
])("what lay beneath a closed box: %s", (_name, time, x, isHeard) => {
  const beneath = add("beneath");
  const box = add("box");
  stopSecondTap(box);
  tap(box, 900, 200);
  tap(box, 1000, 200);
  expect(tapped).toEqual(["box", "box"]);
  box.remove();
  tap(beneath, time, x);
  expect(tapped.includes("beneath")).toBe(isHeard);
});

test.each([
  ["by whoever taps through both", 1200, true],
  ["by the second of two taps on the first box", 1120, false],
])(
  "the button of the next box lies in the same place, and is tapped %s",
  (_name, time, isHeard) => {
    const box = add("box");
    stopSecondTap(box);
    tap(box, 1000, 200);
    box.remove();
    document.body.className = "hasOverlay";
    tap(add("next box"), time, 200);
    expect(tapped.includes("next box")).toBe(isHeard);
  },
);

test.each([
  ["class", "aquaButton"],
  ["aria-pressed", "true"],
  ["role", "switch"],
])(
  "a button that stays hears the second of two quick taps not, and the next one again: %s",
  (attribute, value) => {
    const button = add("Refine");
    button.setAttribute(attribute, value);
    stopSecondTapOnButtons(button);
    for (const time of [1000, 1200, 1500]) tap(button, time, 200);
    expect(tapped).toEqual(["Refine", "Refine"]);
  },
);

test("a prize that has just come under the finger is opened by a tap of its own", () => {
  const opened: string[] = [];
  const prize = add("prize");
  prize.addEventListener("click", event => void (isDoubled(event) || opened.push("prize")));
  tap(add("Claim!"), 1000, 40);
  for (const [time, x] of [
    [1180, 40],
    [1600, 40],
    [1700, 90],
  ] as const)
    tap(prize, time, x);
  expect(opened).toEqual(["prize", "prize"]);
});

test("in a box, a favourite turns round once, and a plain button hears each tap", () => {
  const box = add("box");
  stopSecondTapOnButtons(box, { isBox: true });
  for (const name of ["star", "More"]) {
    const button = add(name);
    box.append(button);
    if (name === "star") button.setAttribute("aria-pressed", "false");
    else button.className = "aquaButton";
    for (const time of [1000, 1200]) tap(button, time, 40);
  }
  expect(tapped.filter(name => name !== "box")).toEqual(["star", "More", "More"]);
});

test("the second of two quick taps on a button closes no box that the first has brought", () => {
  const screen = add("screen");
  const button = add("Craft");
  button.className = "aquaButton";
  screen.append(button);
  stopSecondTapOnButtons(screen);
  tap(button, 1000, 40);
  const box = add("You've crafted:");
  for (const time of [1120, 1500]) tap(box, time, 40);
  expect(tapped).toEqual(["Craft", "screen", "You've crafted:"]);
});

test("the second of two quick taps on a link follows none on the screen that it has opened", () => {
  const frame = add("frame");
  const link = add("Cheese");
  frame.append(link);
  stopSecondTapOnNextScreen(frame);
  for (const time of [1000, 1100]) tap(link, time, 40);
  const next = add("Brie");
  frame.replaceChildren(next);
  for (const time of [1200, 1600]) tap(next, time, 40);
  expect(tapped).toEqual(["Cheese", "frame", "Cheese", "frame", "Brie", "frame"]);
});
