/*
 * Exercises the speech box of a character: the guide arrow that it brings and removes, its button,
 * and the place it picks on a crowded screen. The first test follows events through the shared
 * Dispatcher, the others work on the rendered element. Positions are worked out from made-up
 * rectangles, which must be in place before enterPage is called.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { MessageCharacterBoxView } from "#views/MessageCharacterBoxView";

// Vitest moves this call above the imports, so the view already receives the mocked sound module
// when it loads.
vi.mock("#utils/SoundUtil");

beforeEach(() => {
  // The Dispatcher is shared by the tests, so listeners from an earlier one would otherwise still
  // answer.
  Dispatcher.off();
});

test("a speech takes its arrow with it when the player goes elsewhere", () => {
  const arrows: unknown[] = [];
  // The list stands in for the screen: showing an arrow pushes it, and removing arrows takes it
  // off again.
  Dispatcher.on("ui.showGuideArrow", options => arrows.push(options));
  Dispatcher.on("ui.removeGuideArrows", () => arrows.pop());
  const arrow = { left: 30, angle: "90deg" };
  const speech = new MessageCharacterBoxView({ message: "Go on!", top: "50px", left: 0, arrow });
  speech.render().enterPage();
  // The pixel value comes out in rem at ten to one, so 50px becomes 5rem.
  expect([speech.element.style.top, arrows]).toEqual(["5rem", [arrow]]);
  Dispatcher.trigger("ui.leaveScreen");
  expect([speech.isClosed, arrows]).toEqual([true, []]);
});

test("its button runs the callback, which may keep the link from being followed", () => {
  const speech = new MessageCharacterBoxView({
    message: "Ready?",
    buttonText: "OK",
    buttonHref: "#/camp",
    callback: tap => tap.preventDefault(),
  }).render();
  document.body.append(speech.element);
  // Without cancelable, preventDefault would have no effect and defaultPrevented would stay false.
  const tap = new MouseEvent("click", { bubbles: true, cancelable: true });
  speech.element.querySelector("a")?.dispatchEvent(tap);
  expect([tap.defaultPrevented, speech.isClosed]).toEqual([true, true]);
});

// The second column is the top edge of the last card, which is 20 high. At 300 it ends at 320 and
// leaves room below; at 640 it ends at 660, only 104 above the scroller's end at 764 (190 + 574),
// so the speech moves up to the header's lower edge at 146. In the shop row it takes the counter's
// own top, 200.
test.each([
  ["below the last card, also if its group has no box of its own", 300, "", "479.2px"],
  ["before the counter of a shop, not before the keeper", 300, "shopfront", "200px"],
  ["below the header, if nothing else is free", 640, "", "146px"],
])("the instructor stands %s", (_, cardEnd, firstClass, top) => {
  // Replacing the body's content also removes the speech that the row before has left. The div
  // around the b element gets no rectangle, as the first row requires.
  document.body.innerHTML = `
    <div class="headerView"></div>
    <div id="scroller"><div><p class="${firstClass}"></p><div><b></b></div></div></div>`;
  const at = (selector: string, box: DOMRect) =>
    vi
      .spyOn(document.querySelector(selector) as Element, "getBoundingClientRect")
      .mockReturnValue(box);
  at(".headerView", new DOMRect(0, 0, 390, 146));
  at("#scroller", new DOMRect(0, 190, 390, 574));
  at("p", new DOMRect(10, 200, 370, 100));
  at("b", new DOMRect(10, cardEnd, 370, 20));
  const speech = new MessageCharacterBoxView({
    message: "Look!",
    makesRoom: true,
    top: 90,
  }).render();
  const size = { offsetTop: 110, offsetHeight: 100, offsetWidth: 350 };
  // These sizes are read-only getters, so they are covered by properties on the element itself.
  // With a width of 350 on a screen of 390, 20px is left at either side.
  for (const [name, value] of Object.entries(size))
    Object.defineProperty(speech.element, name, { value });
  document.body.append(speech.element);
  speech.enterPage();
  expect([speech.element.style.top, speech.element.style.left]).toEqual([top, "20px"]);
  speech.close();
});
