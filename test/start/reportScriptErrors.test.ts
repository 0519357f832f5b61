import { afterEach, expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { globals } from "#globals";
import { reportScriptErrors } from "#start/reportScriptErrors";
import { answer, requests } from "../server";

afterEach(() => {
  globals.logErrors = false;
  Client.properties.isAppNative = null;
});

test("an error that nothing caught goes to the phone's log, and to the server where wanted", async () => {
  const logged = vi.spyOn(console, "error").mockReturnValue();
  const fail = () =>
    window.dispatchEvent(
      new ErrorEvent("error", { message: 'No "bait"', filename: "app.js", lineno: 7 }),
    );
  reportScriptErrors();
  fail();
  expect(logged).not.toHaveBeenCalled();

  Client.properties.isAppNative = true;
  globals.logErrors = true;
  answer("action/logclienterror", {});
  const noted = vi.spyOn(console, "log").mockReturnValue();
  fail();
  expect(logged.mock.calls).toEqual([['"No \\"bait\\""'], ["app.js"], [7]]);
  await vi.waitFor(() => expect(noted).toHaveBeenCalled());
  expect(noted.mock.calls[0]?.[0]).toMatch(/^Client error log status: 200 \(/);
  expect(requests.map(({ fields }) => fields)).toEqual([
    { error: '"No \\"bait\\""', resource: "app.js", line: "7" },
  ]);
});
