/*
 * Checks confirmAction in the app, where it calls the Dialogs service, and on a web page, where it
 * uses window.confirm.
 */
import { afterEach, expect, test, vi } from "vitest";

const question = { title: "Leave", message: "Really?", confirm_btn_text: "Yes" };

afterEach(() => {
  delete window.nativeRuntime;
  // Each test imports the module afresh, so it loads with the runtime that this test has set or
  // left out.
  vi.resetModules();
  vi.restoreAllMocks();
});

test.each([
  [1, 1],
  [2, 0],
  [0, 0],
])("the phone's dialog, closed with button %i, confirms %i times", async (button, times) => {
  // The fourth argument is the success callback, called at once with the button's number. Buttons
  // count from 1, so 1 is Yes and 2 is Cancel.
  const exec = vi.fn((...[, , , success]: [...unknown[]]) =>
    (success as (b: number) => void)(button),
  );
  window.nativeRuntime = { services: ["Dialogs"], exec };
  const { confirmAction } = await import("#utils/NativeUIUtil");
  const callback = vi.fn();
  confirmAction({ ...question, callback });
  expect(exec.mock.calls[0]?.slice(0, 3)).toEqual([
    "Dialogs",
    "confirm",
    ["Really?", "Leave", ["Yes", "Cancel"]],
  ]);
  expect(callback).toHaveBeenCalledTimes(times);
});

test.each([true, false])("a web page asks with the message alone: %j", async answer => {
  window.confirm = vi.fn(() => answer);
  const { confirmAction } = await import("#utils/NativeUIUtil");
  const callback = vi.fn();
  confirmAction({ ...question, callback });
  expect(window.confirm).toHaveBeenCalledWith("Really?");
  expect(callback).toHaveBeenCalledTimes(answer ? 1 : 0);
});
