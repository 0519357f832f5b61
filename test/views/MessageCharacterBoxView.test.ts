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
