/*
 * Checks which clicks get through once stopSecondTaps is installed for the page. Buttons made by
 * add write their names to the shared list tapped, and tap sends clicks with a chosen time, place
 * and detail. What is missing from the list was held back.
 */
import { beforeEach, expect, test } from "vitest";
import { stopSecondTaps } from "#ui/secondTap";

stopSecondTaps();

let tapped: string[] = [];
/** Each test begins long after the one before. */
let start = 0;
beforeEach(() => {
  tapped = [];
  start += 10_000;
});

function add(name: string, className = ""): HTMLElement {
  const button = document.createElement("button");
  button.className = className;
  button.addEventListener("click", () => tapped.push(name));
  document.body.append(button);
  return button;
}

function tap(element: HTMLElement, after: number, { clientX = 200, detail = 1 } = {}): void {
  const event = new MouseEvent("click", { bubbles: true, cancelable: true, detail, clientX });
  // An event's timeStamp is read-only, so an own property covers it; this sets the time between
  // taps without waiting.
  Object.defineProperty(event, "timeStamp", { value: start + after });
  element.dispatchEvent(event);
}

test.each([
  ["the second of two quick taps", 200, {}, []],
  ["a tap elsewhere", 200, { clientX: 260 }, ["Pay"]],
  ["a key", 200, { detail: 0 }, ["Pay"]],
  ["a later tap", 400, {}, ["Pay"]],
])("what the first tap has brought is pressed by %s: %j", (_name, after, place, heard) => {
  // Both taps fall at x 200 unless the row says otherwise; 260 is far enough away to count as
  // another tap. Browsers give a click made by a key the detail 0.
  tap(add("Buy"), 0);
  tap(add("Pay"), after, place);
  expect(tapped).toEqual(["Buy", ...heard]);
});

test("a tap on a label also clicks its field, which the browser does at the same moment", () => {
  const label = document.createElement("label");
  const field = document.createElement("input");
  label.append(field);
  document.body.append(label);
  field.addEventListener("click", event => {
    event.stopPropagation();
    tapped.push("field");
  });
  tap(label, 0);
  // The label's click may already have reached the field, so the list is emptied before the click
  // that counts.
  tapped = [];
  tap(field, 0);
  expect(tapped).toEqual(["field"]);
});

test("three quick taps on a switch turn it once, and a while after the first one it is heard again", () => {
  const button = add("switch");
  for (const after of [0, 150, 300, 450]) tap(button, after);
  // If the pause ran from the latest tap, the one at 450 would come only 150 after its forerunner
  // and be lost too.
  expect(tapped).toHaveLength(2);
});

test("quick taps count where they are meant, and on the next page once one could see it", () => {
  const next = add("Next", "quickTaps");
  for (const after of [0, 100, 200]) tap(next, after);
  const other = add("Next page", "quickTaps");
  for (const after of [300, 400]) tap(other, after);
  tap(add("Pay"), 600);
  expect(tapped).toEqual(["Next", "Next", "Next", "Next page"]);
});
