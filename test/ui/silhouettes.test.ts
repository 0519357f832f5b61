/*
 * Checks that a known place draws two pictures, landmark and growth, and an unknown one draws one;
 * the drawings arrive later, so the test waits for them.
 */
import { render } from "lit-html";
import { expect, test, vi } from "vitest";
import { growth, landmark } from "#ui/silhouettes";

test("a place has its landmark; one that is not known has the growth of the meadow alone", async () => {
  const draw = (place: string) => {
    const box = document.createElement("div");
    render([landmark(place), growth(place)], box);
    return box;
  };
  const [known, unknown] = [draw("windmill"), draw("nowhere")];
  await vi.waitFor(() => expect(known.querySelectorAll("svg")).toHaveLength(2));
  await vi.waitFor(() => expect(unknown.querySelectorAll("svg")).toHaveLength(1));
});
