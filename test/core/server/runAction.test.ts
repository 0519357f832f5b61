import { beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { RESTClient } from "#core/RESTClient";
import { boxFor, runAction } from "#core/server/runAction";
import { answer, requests } from "../../server";

const failures = vi.fn();
const boxes: unknown[] = [];

beforeEach(() => {
  Dispatcher.off();
  Dispatcher.on("ui.showMessageBox", ({ title }) => boxes.push(title));
  RESTClient.off();
  RESTClient.on("api.error", failures);
  boxes.length = 0;
  failures.mockClear();
});

const run = (path: string, action: Parameters<typeof runAction>[1]) =>
  new Promise<void>(ended => runAction(path, { ...action, ended })).then(() => Promise.resolve());

test("the same thing is sent once at a time, while others go on", async () => {
  answer("action/arm/1", {});
  answer("action/arm/2", {});
  await Promise.all([run("action/arm/1", {}), run("action/arm/1", {}), run("action/arm/2", {})]);
  expect(requests.map(({ path }) => path)).toEqual(["action/arm/1", "action/arm/2"]);
  await run("action/arm/1", {});
  expect(requests).toHaveLength(3);
});

test("what differs in its fields alone is another action, and each tells whether it was done", async () => {
  answer("action/wheel", ({ fields }) => {
    if (fields.id === "2") throw new TypeError("The connection is gone");
    return {};
  });
  const spin = (id: number) => runAction("action/wheel", { data: { id }, failed: () => {} });
  expect(await Promise.all([spin(1), spin(2), spin(1)])).toEqual([true, false, false]);
  expect(requests.map(({ fields }) => fields.id)).toEqual(["1", "2"]);
});

test.each([
  { code: 400, action: { refusal: "Hmm." }, box: "Hmm." },
  { code: 400, action: { refused: () => boxes.push("refused"), failed: () => {} }, box: "refused" },
  { code: 400, action: { failed: () => boxes.push("failed") }, box: "failed" },
  { code: 400, action: { refusal: "Hmm.", failed: () => false }, box: "Hmm." },
  { code: 500, action: { refused: () => {}, failed: () => boxes.push("failed") }, box: "failed" },
  { code: 500, action: { refusal: "Hmm.", is_recoverable: true }, box: undefined },
])("a failure with code $code is answered by $box", async ({ code, action, box }) => {
  answer("action/a", { error: { code, message: "no" } }, { status: 400 });
  await run("action/a", action);
  expect(boxes[0]).toBe(box);
  expect(failures).toHaveBeenCalledTimes(box ? 0 : 1);
});

test("a server that fails over an action takes nobody's screen away", async () => {
  RESTClient.on("api.failure", failures);
  answer("action/a", "<h1>Oops</h1>", { status: 500 });
  answer("get/a", "<h1>Oops</h1>", { status: 500 });
  await run("action/a", {});
  expect([boxes, failures.mock.calls.length]).toEqual([["Hmm."], 0]);
  await run("get/a", {});
  expect(failures).toHaveBeenCalledTimes(1);
});

test("a box of its own tells of any refusal, but not of an answer that never came", async () => {
  const timeouts = vi.fn();
  RESTClient.on("api.timeout", timeouts);
  const failed = boxFor("Error");
  answer("action/a", { error: { code: 3, message: "no" } }, { status: 500 });
  await run("action/a", { failed });
  expect(boxes).toEqual(["Error"]);
  answer("action/b", () => {
    throw new TypeError("The connection is gone");
  });
  await run("action/b", { failed });
  expect(boxes).toEqual(["Error"]);
  expect(timeouts).toHaveBeenCalledTimes(1);
});
