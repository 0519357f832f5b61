/*
 * Checks what becomes of errors that nothing caught, by sending the window the events a browser
 * would send. The listeners are added once for all tests, and two switches, isAppNative and
 * logErrors, decide what is written and sent. They are shared state, so they are set back after
 * each test.
 */
import { afterEach, beforeAll, expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { globals } from "#globals";
import { reportScriptErrors } from "#start/reportScriptErrors";
import { answer, requests } from "../server";

// Once is enough: the listeners stay on the window, and adding them again could report an error
// twice.
beforeAll(reportScriptErrors);

afterEach(() => {
  globals.logErrors = false;
  Client.properties.isAppNative = null;
});

test("an error that nothing caught goes to the phone's log, and to the server where wanted", async () => {
  const logged = vi.spyOn(console, "error").mockReturnValue();
  const tell = (message: string, error?: Error) =>
    window.dispatchEvent(
      new ErrorEvent("error", { message, filename: "app.js", lineno: 7, error }),
    );
  const fail = () => tell('No "bait"', new Error());
  fail();
  expect(logged).not.toHaveBeenCalled();

  Client.properties.isAppNative = true;
  globals.logErrors = true;
  answer("action/logclienterror", {});
  const noted = vi.spyOn(console, "log").mockReturnValue();
  // Has no error object and tells nothing useful; the checks below find no trace of it.
  tell("Script error.");
  fail();
  // The message is written as JSON, so its quotation marks are escaped.
  expect(logged.mock.calls).toEqual([['"No \\"bait\\""'], ["app.js"], [7]]);
  await vi.waitFor(() => expect(noted).toHaveBeenCalled());
  expect(noted.mock.calls[0]?.[0]).toMatch(/^Client error log status: 200 \(/);
  expect(requests.map(({ fields }) => fields)).toEqual([
    { error: '"No \\"bait\\""', resource: "app.js", line: "7" },
  ]);
});

test("a phone that refuses sound during a call is no fault of the game", () => {
  const reported = vi.spyOn(globalThis, "reportError").mockReturnValue();
  const refuse = (message: string) =>
    window.dispatchEvent(
      Object.assign(new Event("unhandledrejection"), { reason: new DOMException(message) }),
    );
  refuse("Failed to start the audio device");
  expect(reported).not.toHaveBeenCalled();
  // Another DOMException is still reported, so the exception holds for the audio message alone.
  refuse("The operation is insecure.");
  expect(reported).toHaveBeenCalledOnce();
});
