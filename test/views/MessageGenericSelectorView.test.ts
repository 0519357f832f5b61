/*
 * Picks rows from a selector box by their visible text and records what the callback receives.
 */
import { expect, test } from "vitest";
import { MessageGenericSelectorView } from "#views/MessageGenericSelectorView";

test("a tap picks a row's index or none, but never a disabled row", () => {
  // Names may hold HTML entities, which are decoded for display: the third row is found as "Wool &
  // Wire".
  const items = [{ name: "Silk" }, { name: "Hemp", disabled: true }, { name: "Wool &amp; Wire" }];
  const pick = (text: string) => {
    const picked: unknown[] = [];
    const options = { items, buttonText: "None", callback: (index?: number) => picked.push(index) };
    const view = new MessageGenericSelectorView(options).render();
    const buttons = [...view.element.querySelectorAll("button")];
    buttons.find(button => button.textContent?.trim() === text)?.click();
    return [picked, view.isClosed];
  };
  // The index counts disabled rows too, hence 2. The extra button passes undefined, and a tap on a
  // disabled row leaves the box open with no call.
  expect(pick("Wool & Wire")).toEqual([[2], true]);
  expect(pick("None")).toEqual([[undefined], true]);
  expect(pick("Hemp")).toEqual([[], false]);
});
