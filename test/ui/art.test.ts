import { render } from "lit-html";
import { expect, test, vi } from "vitest";
import { drawing } from "#ui/art";
import { settled } from "../screen";

test("a drawing that loads late is asked for again after a failure, but not once it is there", async () => {
  const load = vi
    .fn(async () => ({ default: "<svg></svg>" }))
    .mockRejectedValueOnce(new Error("No connection"));
  const show = async (): Promise<boolean> => {
    const place = document.createElement("div");
    render(drawing(load), place);
    await settled();
    return place.querySelector("svg") !== null;
  };
  expect([await show(), await show(), await show()]).toEqual([false, true, true]);
  expect(load).toHaveBeenCalledTimes(2);
});
