import { beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { GuideArrowView } from "#views/GuideArrowView";
import { MessageCharacterBoxView } from "#views/MessageCharacterBoxView";

vi.mock("#utils/SoundUtil");

beforeEach(() => {
  Dispatcher.off();
});

test("a speech takes its arrow with it when the player goes elsewhere", () => {
  const arrows: GuideArrowView[] = [];
  Dispatcher.on("ui.showGuideArrow", options => arrows.push(new GuideArrowView(options).render()));
  const options = { message: "Go on!", top: "50px", left: 0, arrow: { left: 30, angle: "90deg" } };
  const speech = new MessageCharacterBoxView(options).render();
  speech.enterPage();
  expect([speech.element.style.top, arrows[0]?.element.style.left]).toEqual(["5rem", "3rem"]);
  Dispatcher.trigger("ui.leaveScreen");
  expect([speech.isClosed, arrows.map(arrow => arrow.isClosed)]).toEqual([true, [true]]);
});

test("its button runs the callback, which may keep the link from being followed", () => {
  const speech = new MessageCharacterBoxView({
    message: "Ready?",
    buttonText: "OK",
    buttonHref: "#/camp",
    callback: tap => tap.preventDefault(),
  }).render();
  document.body.append(speech.element);
  const tap = new MouseEvent("click", { bubbles: true, cancelable: true });
  speech.element.querySelector("a")?.dispatchEvent(tap);
  expect([tap.defaultPrevented, speech.isClosed]).toEqual([true, true]);
});

test("on a page that was turned and has no more room, the box is back in the middle", () => {
  document.body.innerHTML = `<div id="scroller"><div><p></p></div></div>`;
  const bottom = vi.spyOn(document.querySelector("#scroller") as Element, "getBoundingClientRect");
  bottom.mockReturnValue({ bottom: 800 } as DOMRect);
  const speech = new MessageCharacterBoxView({ message: "Look!", makesRoom: true }).render();
  document.body.append(speech.element);
  speech.enterPage();
  const { classList, style } = speech.element;
  expect([classList.contains("placed"), style.marginBlock]).toEqual([true, "0"]);
  bottom.mockReturnValue({ bottom: 0 } as DOMRect);
  window.dispatchEvent(new Event("resize"));
  expect([classList.contains("placed"), style.marginBlock]).toEqual([false, ""]);
  speech.close();
});
