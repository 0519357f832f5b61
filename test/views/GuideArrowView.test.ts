/*
 * Places guide arrows beside targets with made-up measurements and checks the resulting position
 * and turn. Positions are relative to the page, not to the window.
 */
import { expect, test } from "vitest";
import { GuideArrowView } from "#views/GuideArrowView";

const box = (left: number, top: number, width: number, height: number) => () =>
  new DOMRect(left, top, width, height);

// The page begins at 10 and the target spans 100 to 140 across, 200 to 220 down. At 180deg the
// arrow meets the middle of the top edge: 120 - 10 = 110, 200.
test.each([
  ["180deg", "110px", "200px"],
  ["90deg", "90px", "210px"],
  ["45deg", "100px", "220px"],
])(
  "%s points at the nearest edge of its target, also after a turn of the phone",
  (angle, left, top) => {
    document.body.innerHTML = `<main><b class="target"></b></main>`;
    const page = document.querySelector("main") as HTMLElement;
    const target = document.querySelector(".target") as HTMLElement;
    page.getBoundingClientRect = box(10, 0, 400, 800);
    // A wrong first place: the expected values can come only from measuring again on resize.
    target.getBoundingClientRect = box(0, 0, 1, 1);
    const arrow = new GuideArrowView({ angle, at: ".target" }).render();
    page.append(arrow.element);
    arrow.enterPage();
    target.getBoundingClientRect = box(100, 200, 40, 20);
    window.dispatchEvent(new Event("resize"));
    expect([arrow.element.style.left, arrow.element.style.top]).toEqual([left, top]);
  },
);

test("at an upright navigation bar an arrow comes from the side", () => {
  document.body.innerHTML = `<main><nav class="navigationBar"><b class="travel"></b></nav></main>`;
  const page = document.querySelector("main") as HTMLElement;
  const bar = document.querySelector("nav") as HTMLElement;
  // Higher than wide marks the bar as upright, so the arrow turns to 90deg and meets the left edge
  // halfway down: 10 + 50 / 2 = 35.
  Object.defineProperties(bar, { clientHeight: { value: 390 }, clientWidth: { value: 70 } });
  const travel = document.querySelector(".travel") as HTMLElement;
  travel.getBoundingClientRect = box(770, 10, 70, 50);
  const arrow = new GuideArrowView({ angle: "180deg", at: ".travel" }).render();
  page.append(arrow.element);
  arrow.enterPage();
  const { left, top, rotate } = arrow.element.style;
  expect([left, top, rotate]).toEqual(["770px", "35px", "90deg"]);
});
