import { render } from "lit-html";
import { expect, test, vi } from "vitest";
import { growth, landmark, showLand } from "#ui/land";

test("the page takes the colours of a place, and gives them back", async () => {
  document.body.innerHTML = `<div id="app"></div>`;
  const { style } = document.getElementById("app") as HTMLElement;
  await showLand("harbour");
  const harbour = style.getPropertyValue("--ground");
  await showLand("dracano");
  expect([harbour, style.getPropertyValue("--ground")]).toEqual([
    expect.stringMatching(/^#/),
    expect.not.stringMatching(harbour),
  ]);
  await showLand();
  expect(style.getPropertyValue("--ground")).toBe("");
});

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
