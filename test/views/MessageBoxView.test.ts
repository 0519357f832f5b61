/*
 * Checks a message box by what a person can see and do: which buttons appear, which taps close it,
 * and how it closes along with a view inside it. The helper renders each box from its options and
 * attaches it to the page, so taps travel through the real document. The tests then compare the
 * box's closed state, its text or the calls to its callbacks with what is expected. The last test
 * also needs the page-wide tap guard to be installed before the first tap.
 */
import { expect, test, vi } from "vitest";
import type { MessageBoxOptions } from "#core/Dispatcher";
import { stopSecondTaps } from "#ui/secondTap";
import { View } from "#ui/View";
import { MessageBoxView } from "#views/MessageBoxView";
import { MessageTosPolicyView } from "#views/MessageTosPolicyView";

/**
 * Searches run inside this box's element, so other boxes still attached to the body can't be
 * matched. When a selector finds nothing, tap quietly does nothing.
 */
function open(options: MessageBoxOptions) {
  const box = new MessageBoxView(options).render();
  document.body.append(box.element);
  const find = (selector: string) => box.element.querySelector<HTMLElement>(selector);
  return { box, tap: (selector: string) => find(selector)?.click(), find };
}

test("buttons stand in their order; extra ones need the main one", () => {
  const extraButtons = [{ buttonText: "Retry" }];
  const { box } = open({ title: "Oops!", buttonText: "OK", extraButtons });
  const texts = [...box.element.querySelectorAll(".aquaButton")].map(each => each.textContent);
  expect(texts).toEqual(["Retry", "OK"]);
  // Without buttonText there is no main button, and the extra one is then left out as well.
  expect(open({ extraButtons }).find(".aquaButton")).toBeNull();
});

test.each<[string, MessageBoxOptions, string, boolean]>([
  ["the main button closes", { buttonText: "OK" }, ".button", true],
  ["a disabled one does not", { buttonText: "OK", buttonClassName: "disabled" }, ".button", false],
  ["one with a callback does not", { buttonText: "OK", buttonCallback() {} }, ".button", false],
  [
    "nor under quickClose",
    { buttonText: "OK", buttonCallback() {}, quickClose: true },
    ".button",
    false,
  ],
  ["quickClose closes on a tap on the text", { message: "Hm", quickClose: true }, ".message", true],
  ["a tap on the text does nothing else", { message: "Hm" }, ".message", false],
  ["the close button closes", {}, ".closeButton", true],
])("%s", (_name, options, selector, isClosed) => {
  const { box, tap } = open(options);
  tap(selector);
  expect(box.isClosed).toBe(isClosed);
});

test("a disabled link leads nowhere", () => {
  const { find } = open({ buttonText: "OK", buttonHref: "#/camp", buttonClassName: "disabled" });
  expect(find("a.button")?.getAttribute("href")).toBeNull();
});

test("a view inside closes with its box and the box with it, each once", () => {
  // Both directions are tried, since closing either one has to close the other without the two
  // calling each other in circles.
  for (const closeFirst of ["box", "view"] as const) {
    const view = new View();
    const onClose = vi.fn();
    const { box } = open({ view, onClose });
    // One spy listens to both views, so two calls in total are expected; a repeated close event
    // from either would make it three.
    const closed = vi.fn();
    view.on("close", closed);
    box.on("close", closed);
    ({ box, view })[closeFirst].close();
    expect([view.isClosed, box.isClosed]).toEqual([true, true]);
    expect(closed).toHaveBeenCalledTimes(2);
    expect(onClose).toHaveBeenCalledTimes(1);
  }
});

// The options come from functions, so a view inside them is built when its row runs, not while the
// table is being put together.
test.each<[string, () => MessageBoxOptions, boolean]>([
  ["a message", () => ({ showCloseButton: false, buttonText: "OK" }), true],
  ["a view with buttons of its own", () => ({ showCloseButton: false, view: new View() }), true],
  [
    "no question",
    () => ({ showCloseButton: false, buttonText: "Yes", buttonCallback() {} }),
    false,
  ],
  ["not the terms", () => ({ showCloseButton: false, view: new MessageTosPolicyView() }), false],
])("the phone's Back closes %s", (_what, options, isClosed) => {
  const { box } = open(options());
  box.dismiss();
  expect(box.isClosed).toBe(isClosed);
});

test("a person's name in a box is text", () => {
  // The markup must come back letter for letter as text, and no img element may arise from it.
  const { find } = open({ message: "<img src=x onerror=alert(1)> & Co" });
  expect(find(".message")?.textContent).toBe("<img src=x onerror=alert(1)> & Co");
  expect(find(".message img")).toBeNull();
});

test("the second of two quick taps does nothing in a box that the first has brought", () => {
  // The guard has to be in place before the tap at 1000, or it would have no first tap to measure
  // from.
  stopSecondTaps();
  const buttonCallback = vi.fn();
  const { find } = open({ buttonText: "Upgrade", buttonCallback });
  const tapAt = (timeStamp: number, element: Element | null) => {
    const event = new MouseEvent("click", { bubbles: true, cancelable: true, detail: 1 });
    // An event's timeStamp is read-only, so a property of the event's own covers it and the test
    // needn't wait for real time.
    Object.defineProperty(event, "timeStamp", { value: timeStamp });
    element?.dispatchEvent(event);
  };
  tapAt(1000, document.body);
  // This tap comes 200 ms after the first and is swallowed, though the first hit another element.
  // The one at 1600 comes 400 ms after this one and gets through.
  tapAt(1200, find(".button"));
  expect(buttonCallback).not.toHaveBeenCalled();
  tapAt(1600, find(".button"));
  expect(buttonCallback).toHaveBeenCalledOnce();
});
