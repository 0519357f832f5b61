import { expect, test } from "vitest";
import { portrait } from "#drawings/hunter";

test("hundreds of hunters differ, and each keeps the same face", () => {
  const ids = Array.from({ length: 600 }, (_, number) => `wx_${number}`);
  const portraits = ids.map(portrait);
  expect(new Set(portraits).size).toBe(ids.length);
  expect(ids.map(portrait)).toEqual(portraits);
  for (const drawn of portraits) {
    expect(drawn).not.toMatch(/undefined|false|NaN/);
    const used = [...drawn.matchAll(/url\(#(\w+)\)/g)].map(([, name]) => name);
    expect(used.filter(name => !drawn.includes(`id="${name}"`))).toEqual([]);
  }
});
