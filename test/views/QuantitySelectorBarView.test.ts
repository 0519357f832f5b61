/*
 * Exercises the bar of quantity buttons: which presets it offers, what it passes on, and how it
 * treats typed amounts. Each test opens a bar with its own options; the callbacks write to
 * `updates` when a choice changes and to `chosen` when it is confirmed, so the two can be told
 * apart. The amount is typed either in the bar itself, when it is expandable, or in a message box
 * that arrives over the Dispatcher.
 */
import { afterEach, beforeEach, describe, expect, test } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import type { View } from "#ui/View";
import { type QuantityBarOptions, QuantitySelectorBarView } from "#views/QuantitySelectorBarView";

let bar: View;
let chosen: number[];
let updates: number[];

function open(options: Partial<QuantityBarOptions>): void {
  bar = new QuantitySelectorBarView({
    preSetButtonNumbers: [1, 5, 10, 15],
    howManyPromptAction: "buy",
    confirmButtonAction: "Buy",
    // The arrow looks up the array when it is called, which matters because beforeEach puts new
    // arrays in place.
    callback: quantity => chosen.push(quantity),
    onUpdateCallback: quantity => updates.push(quantity),
    ...options,
  }).render();
  document.body.append(bar.element);
}

const find = (selector: string, view = bar) => view.element.querySelector<HTMLElement>(selector);
const presets = () => [...bar.element.querySelectorAll<HTMLButtonElement>(".presets button")];
const tap = (text: string) =>
  [...bar.element.querySelectorAll("button")].find(button => button.textContent === text)?.click();
const confirmText = () => find(".itemPurchaseConfirm")?.textContent;
const selected = () => find("[aria-pressed=true]")?.textContent;

/**
 * Setting a value by script fires no event, so the input event is sent by hand, and it bubbles to
 * reach listeners further up. Returns the warning then shown, or undefined if there is no such
 * element.
 */
function type(text: string, view = bar): string | undefined {
  const input = find("input", view) as HTMLInputElement;
  input.value = text;
  input.dispatchEvent(new Event("input", { bubbles: true }));
  return find(".warning", view)?.textContent ?? undefined;
}

beforeEach(() => {
  chosen = [];
  updates = [];
  // Drops the listener for message boxes that an earlier test added, which would otherwise go on
  // rendering views.
  Dispatcher.off();
});

afterEach(() => bar.close());

// Brackets mark a disabled button. With a maximum of 7, Max stands where 15 was, while 10 stays
// but is disabled. With a maximum of 0 there is no Max, and with three presets none is replaced.
// The last row shows that the caller's rule decides instead of the maximum: 10 and 15 are open
// although both exceed 7.
test.each<[string, Partial<QuantityBarOptions>, string]>([
  [
    "Max takes the last place",
    { maxQuantity: 7, showMaxButton: true, showOtherButton: true },
    "1 5 (10) Max Other",
  ],
  ["nothing to choose, no Max", { maxQuantity: 0, showMaxButton: true }, "(1) (5) (10) (15)"],
  [
    "Max needs more than three presets",
    { maxQuantity: 7, showMaxButton: true, preSetButtonNumbers: [1, 5, 10] },
    "1 5 (10)",
  ],
  [
    "a rule of the caller's own",
    { maxQuantity: 7, meetsRequirements: n => n > 9 },
    "(1) (5) 10 15",
  ],
])("presets: %s", (_, options, expected) => {
  open(options);
  const shown = presets().map(({ textContent, disabled }) =>
    disabled ? `(${textContent})` : textContent,
  );
  expect(shown.join(" ")).toBe(expected);
});

test("the confirm button passes on the latest choice, and nothing before one", () => {
  open({ maxQuantity: 1500, showMaxButton: true });
  // Clicked before anything is chosen; `chosen` holding just 1500 at the end shows that this click
  // passed nothing on.
  find(".itemPurchaseConfirm")?.click();
  expect(confirmText()).toBe("Choose a quantity");
  tap("5");
  expect([confirmText(), selected()]).toEqual(["Buy 5", "5"]);
  tap("Max");
  expect([confirmText(), selected()]).toEqual(["Buy 1,500", "Max"]);
  find(".itemPurchaseConfirm")?.click();
  expect([chosen, updates]).toEqual([[1500], [5, 1500]]);
});

describe("a typed amount", () => {
  // A comma before three digits groups thousands, so "1,200" is 1200, but "12,7" is cut to 12 like
  // "12.7". 1501 is one above the maximum and gets a warning. Amounts that can't be confirmed
  // still reach the update callback, even NaN for an empty field, which toEqual treats as equal to
  // itself.
  test.each([
    ["1,200", 1200, "", "Use 1,200", "Other", [1200]],
    ["12.7", 12, "", "Use 12", "Other", [12]],
    ["12,7", 12, "", "Use 12", "Other", [12]],
    ["1501", 1501, "You can't use that many", "Not enough to use", undefined, []],
    ["0", 0, "", "Choose a quantity", undefined, []],
    ["-3", -3, "", "Choose a quantity", undefined, []],
    ["", Number.NaN, "", "Choose a quantity", undefined, []],
  ])("%j in the bar is %d", (text, amount, warning, confirm, marked, result) => {
    const maxQuantity = 1500;
    open({
      maxQuantity,
      howManyPromptAction: "use",
      confirmButtonAction: "Use",
      showOtherButton: true,
      expandable: true,
    });
    tap("Other");
    // While the amount is being typed the field has the focus and the confirm button is gone,
    // hence undefined.
    expect([document.activeElement, confirmText()]).toEqual([find("input"), undefined]);
    expect(type(text)).toBe(warning);
    tap("Ok");
    expect([confirmText(), selected()]).toEqual([confirm, marked]);
    find(".itemPurchaseConfirm")?.click();
    expect([chosen, updates]).toEqual([result, [amount]]);
  });

  // An amount that is too high or empty closes the box and clears the earlier choice of 5. A
  // negative one is no answer: the box stays open and the bar keeps "Buy 5".
  test.each([
    ["40", "", true, "Buy 40", "Other"],
    ["60", "You can't buy that many", true, "Choose a quantity", undefined],
    ["", "", true, "Choose a quantity", undefined],
    ["-3", "You can't buy a negative amount!", false, "Buy 5", "5"],
  ])("%j in a box of its own", (text, warning, isAnswer, confirm, marked) => {
    let box: View | undefined;
    Dispatcher.on("ui.showMessageBox", ({ view }) => (box = view?.render()));
    open({ maxQuantity: 50, showOtherButton: true });
    tap("5");
    tap("Other");
    expect(type(text, box)).toBe(warning);
    find(".okButton", box)?.click();
    expect([box?.isClosed, confirmText(), selected()]).toEqual([isAnswer, confirm, marked]);
  });
});
