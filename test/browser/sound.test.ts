/*
 * Listens to the page by wrapping the method that starts a sound. The wrapper notes each length in
 * `window.heard`, which the tests read from outside. It must be in place before `phone.open`,
 * because an init script only runs in pages that load after it was added.
 */
import { beforeEach, expect } from "vitest";
import { type Phone, test } from "./phone";

/** The sounds that the page has played, in seconds. */
const heard = (phone: Phone): Promise<number[]> =>
  phone.page.evaluate(() => Reflect.get(window, "heard"));

beforeEach<{ phone: Phone }>(async ({ phone }) => {
  await phone.page.addInitScript(() => {
    // Keeps the browser's own method, which the wrapper calls at the end so that the sound still
    // plays.
    const { start } = AudioBufferSourceNode.prototype;
    const heard: number[] = [];
    Object.assign(window, { heard });
    AudioBufferSourceNode.prototype.start = function (...args) {
      // A source without a buffer has the length 0 and isn't counted.
      const { duration = 0 } = this.buffer ?? {};
      // The silence that wakes the loudspeaker doesn't count.
      if (this.context.state === "running" && duration > 0.001) heard.push(duration);
      start.apply(this, args);
    };
  });
});

test("the start fetches no sound; the first tap on the horn is heard", async ({ phone }) => {
  const files: string[] = [];
  phone.page.on("request", request => {
    // Without a match the empty list leaves `file` undefined, so other requests are passed over.
    const [file] = /\w+\.mp3/.exec(request.url()) ?? [];
    if (file) files.push(file);
  });

  await phone.open();
  await phone.see("Tap to edit trap");
  expect(files).toEqual([]);

  await phone.tap("Sound!");
  // Only a sound of more than two seconds ends this wait, so a short click isn't taken for the
  // horn.
  await phone.page.waitForFunction(() => Reflect.get(window, "heard").some((s: number) => s > 2));
  expect(files).toContain("horn.mp3");
});

test("a button clicks, and a way to another screen clicks once", async ({ phone }) => {
  await phone.open();
  await phone.see("Tap to edit trap");
  await phone.tap(".navigationBar .more");
  await phone.page.waitForFunction(() => Reflect.get(window, "heard").length > 0);
  await phone.tap(".extendedNavigation [href='#/settings']");
  await phone.see(".settingsView");
  await phone.tap(".titleDetails");
  await phone.see(".titlesView");
  // Three taps, three sounds: changing the screen adds none.
  expect(await heard(phone)).toHaveLength(3);
});
