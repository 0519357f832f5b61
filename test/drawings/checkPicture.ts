import { expect } from "vitest";

/** What is left of a picture without its elements, taken out from the innermost on: nothing if each is closed. */
function unclosed(picture: string): string {
  const attributes = String.raw`(?:\s*[\w:-]+="[^"<]*")*\s*`;
  const whole = new RegExp(`<\\w+${attributes}/>|<(\\w+)${attributes}></\\1>`, "g");
  let left = picture;
  for (let before = ""; before !== left; ) {
    before = left;
    left = left.replace(whole, "");
  }
  return left;
}

/** A drawn picture has no open element, no missing number, and no name to which nothing belongs. */
export function checkPicture(address: string, state: string): void {
  const picture = decodeURIComponent(address.replace("data:image/svg+xml,", ""));
  expect(unclosed(picture), state).toBe("");
  expect(picture.match(/(?:undefined|NaN|Infinity).{20}/), state).toBeNull();
  const ids = new Set([...picture.matchAll(/ id="([^"]*)"/g)].map(([, id]) => id));
  const used = [...picture.matchAll(/(?:url\(|href=")#([\w-]+)/g)].map(([, id]) => id);
  expect(
    used.filter(id => !ids.has(id)),
    state,
  ).toEqual([]);
}
