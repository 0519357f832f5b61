import { expect } from "vitest";
import { test } from "./phone";

test("the start fetches no sound; the first tap on the horn is heard", async ({ phone }) => {
  const files: string[] = [];
  phone.page.on("request", request => {
    const [file] = /\w+\.mp3/.exec(request.url()) ?? [];
    if (file) files.push(file);
  });
  // What the page's loudspeaker gets, in seconds.
  await phone.page.addInitScript(() => {
    const { start } = AudioBufferSourceNode.prototype;
    const heard: number[] = [];
    Object.assign(window, { heard });
    AudioBufferSourceNode.prototype.start = function (...args) {
      if (this.context.state === "running") heard.push(this.buffer?.duration ?? 0);
      start.apply(this, args);
    };
  });

  await phone.open();
  await phone.see("Tap to edit trap");
  expect(files).toEqual([]);

  await phone.tap("Sound!");
  await phone.page.waitForFunction(() => Reflect.get(window, "heard").some((s: number) => s > 2));
  expect(files).toContain("horn.mp3");
});
