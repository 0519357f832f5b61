import { beforeEach, expect, test } from "vitest";
import { isDoubled, stopSecondTaps } from "#ui/secondTap";

stopSecondTaps();

let tapped: string[] = [];
/** Each test begins long after the one before. */
let start = 0;
beforeEach(() => {
  tapped = [];
  start += 10_000;
  document.body.innerHTML = `<div id="app"><div class="appContent">
    <div class="gameView"><div class="scroller"><div></div></div><nav class="navigationBarView"></nav></div>
  </div></div>`;
});

const find = (selector: string) => document.querySelector(selector) as HTMLElement;

/** `attributes`: further ones of the button. */
function add(name: string, place: HTMLElement, attributes = ""): HTMLElement {
  place.insertAdjacentHTML("beforeend", `<button ${attributes}></button>`);
  const button = place.lastElementChild as HTMLElement;
  button.addEventListener("click", () => tapped.push(isDoubled() ? `${name} (doubled)` : name));
  return button;
}

const screen = () => find(".scroller > *");
function showBox(): HTMLElement {
  find("#app").className = "hasOverlay";
  const box = document.createElement("div");
  find(".appContent").append(box);
  return box;
}
function closeBox(box: HTMLElement): void {
  find("#app").className = "";
  box.remove();
}

function tap(element: HTMLElement, after: number, clientX = 200): void {
  const event = new MouseEvent("click", { bubbles: true, cancelable: true, detail: 1, clientX });
  Object.defineProperty(event, "timeStamp", { value: start + after });
  element.dispatchEvent(event);
}

test.each([
  ["the second of two quick taps", 200, 203, []],
  ["a tap elsewhere", 200, 260, ["beneath"]],
  ["a later tap", 400, 203, ["beneath"]],
])("beneath a box that the first tap has closed: %s", (_name, after, x, heard) => {
  const beneath = add("beneath", screen());
  const box = showBox();
  tap(add("OK", box), 0);
  closeBox(box);
  tap(beneath, after, x);
  expect(tapped).toEqual(["OK", ...heard]);
});

test.each([
  ["by whoever taps through both", 200, ["next (doubled)"]],
  ["by the second of two taps on the first box", 120, []],
])("the next box lies in the same place, and is tapped %s", (_name, after, heard) => {
  const box = showBox();
  tap(add("OK", box), 0);
  box.remove();
  tap(add("next", showBox()), after);
  expect(tapped).toEqual(["OK", ...heard]);
});

test("the second of two quick taps closes no box that the first has brought", () => {
  tap(add("Craft", screen()), 0);
  const box = add("You've crafted:", showBox());
  for (const after of [120, 500]) tap(box, after);
  expect(tapped).toEqual(["Craft", "You've crafted:"]);
});

test("the second of two quick taps on a link follows none on the screen that it has opened", () => {
  const link = add("Cheese", screen());
  for (const after of [0, 100]) tap(link, after);
  find(".scroller").replaceChildren(document.createElement("div"));
  const next = add("Brie", screen());
  for (const after of [200, 600]) tap(next, after);
  expect(tapped).toEqual(["Cheese", "Cheese (doubled)", "Brie"]);
});

test.each([
  ["a forge", 'class="aquaButton"', 1, 2],
  ["a favourite", 'aria-pressed="false"', 1, 1],
  ["a switch", 'role="switch"', 1, 1],
  ["one that turns pages", 'class="aquaButton turnsPages"', 2, 2],
])("how often two quick taps count on a button: %s", (_name, attributes, onScreen, inBox) => {
  const button = add("button", screen(), attributes);
  for (const after of [0, 200]) tap(button, after);
  expect(tapped).toHaveLength(onScreen);
  const boxed = add("button", showBox(), attributes);
  for (const after of [1000, 1200]) tap(boxed, after);
  expect(tapped).toHaveLength(onScreen + inBox);
  // After a while the button is heard again.
  tap(boxed, 1500);
  expect(tapped).toHaveLength(onScreen + inBox + 1);
});
