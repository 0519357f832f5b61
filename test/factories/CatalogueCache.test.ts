import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { ObjectFactory } from "#factories/ObjectFactory";
import { boxes } from "../screen";
import { answer, requests } from "../server";
import { answerCatalogue, askedLists } from "./catalogue";

const VERSION_FILE = "object_data_version_v2";

const disk = vi.hoisted(() => {
  type Failure = { code: number } | "silence" | undefined;
  const disk = {
    files: new Map<string, string>(),
    notInBackup: new Set<string>(),
    written: [] as string[],
    /** Returns the failure of a call, if there is one. */
    fault: (_action: string, _name: string): Failure => undefined,
  };
  const run = (action: string, name: string, text: string): string | undefined => {
    if (action === "excludeFromBackup") disk.notInBackup.add(name);
    if (action === "write") {
      disk.files.set(name, text);
      disk.written.push(name);
    }
    if (action === "remove") disk.files.delete(name);
    return disk.files.get(name);
  };
  window.nativeRuntime = {
    services: ["Files"],
    exec(_service, action, args, success, failure) {
      const [name, text] = args as [string, string];
      const isMissing = !disk.files.has(name) && (action === "read" || action === "remove");
      const fault = disk.fault(action, name) ?? (isMissing ? { code: 1 } : undefined);
      if (fault === "silence") return;
      queueMicrotask(() =>
        fault ? failure(fault as never) : success(run(action, name, text) as never),
      );
    },
  };
  return disk;
});

beforeEach(() => {
  disk.files.clear();
  disk.notInBackup.clear();
  disk.written = [];
  disk.fault = () => undefined;
  Client.gameVersion = 12;
  vi.stubGlobal("requestIdleCallback", (run: () => void) => setTimeout(run));
  answerCatalogue(new ObjectFactory("apple").itemClassifications);
});
afterEach(() => {
  Dispatcher.off();
  Client.properties.operatingSystem = null;
  vi.unstubAllGlobals();
});

/** Starts the app and loads the catalogue. */
async function start(): Promise<ObjectFactory> {
  const factory = new ObjectFactory("apple");
  const loaded = vi.fn();
  factory.on("loaded", loaded);
  requests.length = 0;
  factory.load();
  await vi.waitFor(() => expect(loaded).toHaveBeenCalled());
  return factory;
}

const cacheIsWritten = () =>
  vi.waitFor(() => expect(disk.files.get(VERSION_FILE)).toBe(`{"version":${Client.gameVersion}}`));

async function startAndWrite(): Promise<void> {
  await start();
  await cacheIsWritten();
}

test("the second start finds the catalogue on the device", async () => {
  await startAndWrite();
  expect(askedLists()).toHaveLength(27);
  expect(disk.files.size).toBe(28);
  expect([...disk.notInBackup].sort()).toEqual([...disk.files.keys()].sort());

  Client.gameVersion = "12";
  const factory = await start();
  expect(requests).toEqual([]);
  expect(factory.environmentCollection.models.map(place => place.attributes)).toEqual([
    { environment_id: 1, type: "meadow", display_order: 1 },
    { environment_id: 2, type: "mountain", display_order: 2 },
  ]);
  expect(factory.getItem(20)?.get("name")).toBe("Weapon 20");
});

test.each([
  { what: "another version", spoil: () => (Client.gameVersion = 13) },
  { what: "a broken version file", spoil: () => disk.files.set(VERSION_FILE, "") },
  {
    what: "missing lists",
    spoil: () => ["mice", "titles", "bait"].map(name => disk.files.delete(name)),
  },
  { what: "a torn list", spoil: () => disk.files.set("mice", '[{"mouse_id":') },
  {
    what: "a list that is damaged in its middle",
    spoil: () => disk.files.set("mice", '[{"mouse_id": 7, "type": "wh\0\0\0}, {"mouse_id": 8}]'),
  },
  { what: "an empty list of mice", spoil: () => disk.files.set("mice", "[]") },
  { what: "a list of mice that can't be read", spoil: () => disk.files.set("mice", "[null]") },
  { what: "a list that is none", spoil: () => disk.files.set("mice", "null") },
])("$what: the server is asked once for each list", async ({ spoil }) => {
  await startAndWrite();
  spoil();
  const factory = await start();
  expect(new Set(askedLists()).size).toBe(27);
  expect(requests).toHaveLength(27);
  expect(factory.getMouse(7)?.get("name")).toBe("White");
  await cacheIsWritten();
  await start();
  expect(requests).toEqual([]);
});

test("an interrupted write leaves no version", async () => {
  await startAndWrite();
  Client.gameVersion = 13;
  disk.fault = (action, name) => (action === "write" && name === "skin" ? { code: 10 } : undefined);
  const log = vi.spyOn(console, "log").mockReturnValue();
  await start();
  await vi.waitFor(() =>
    expect(log).toHaveBeenCalledWith("File writer error: Quota exceeded error"),
  );
  expect(disk.files.has(VERSION_FILE)).toBe(false);
});

test("a list that is broken in its middle is not kept", async () => {
  answer("get/mouse/all", '[{"mouse_id": 7}}]');
  const log = vi.spyOn(console, "log").mockReturnValue();
  await start();
  await vi.waitFor(() => expect(log).toHaveBeenCalled());
  expect(disk.files.has(VERSION_FILE)).toBe(false);
  expect(disk.files.has("mice")).toBe(false);
});

test("what the app has set on a record is kept with it, and so is what only a later version reads", async () => {
  const factory = await start();
  factory.getItem(20)?.set({ name: "Renamed" });
  factory.writeObjectData();
  await cacheIsWritten();
  await vi.waitFor(() => expect(disk.files.get("weapon")).toContain("Renamed"));
  expect(disk.files.get("weapon")).toContain("of_later");
  await vi.waitFor(() => expect(disk.written).toHaveLength(2 * 28));
});

test("two writes never mix, and each ends with its version", async () => {
  const factory = await start();
  Client.gameVersion = 13;
  factory.load();
  await vi.waitFor(() => expect(factory.state).toBe(ObjectFactory.STATE_LOADED));
  await cacheIsWritten();
  const files = [...Object.keys(factory.objectCollectionMapping), VERSION_FILE];
  expect(disk.written).toEqual([...files, ...files]);
});

test.each([
  { silent: VERSION_FILE, when: "no file" },
  { silent: "titles", when: "one list never" },
])("the server helps out 5 seconds after $when is answered", async ({ silent }) => {
  await startAndWrite();
  disk.fault = (action, name) => (action === "read" && name === silent ? "silence" : undefined);
  vi.useFakeTimers();
  const factory = new ObjectFactory("apple");
  requests.length = 0;
  factory.load();
  await vi.advanceTimersByTimeAsync(4999);
  expect(requests).toEqual([]);
  await vi.advanceTimersByTimeAsync(1);
  expect(requests).toHaveLength(27);
  expect(boxes.some(box => box.title === "Checking storerooms...")).toBe(true);
  await vi.advanceTimersByTimeAsync(100);
  expect(factory.state).toBe(ObjectFactory.STATE_LOADED);
});

test("Android's refused permission is explained once, then the server is asked once", async () => {
  Client.properties.operatingSystem = "android";
  disk.fault = () => ({ code: 2 });
  vi.spyOn(console, "log").mockReturnValue();
  const factory = new ObjectFactory("apple");
  factory.load();
  await vi.waitFor(() => expect(boxes.at(-1)?.title).toBe("File Permissions"));
  expect(requests).toEqual([]);
  const box = boxes.at(-1);
  box?.buttonCallback?.(() => {});
  box?.onClose?.();
  await vi.waitFor(() => expect(factory.state).toBe(ObjectFactory.STATE_LOADED));
  expect(requests).toHaveLength(27);

  boxes.length = 0;
  await start();
  expect(boxes.some(each => each.title === "File Permissions")).toBe(false);
});
