/*
 * Clicks a trap in the introduction's choice view and checks what the player is told, what the
 * server is asked and whether the first trap counts as taken. Speech lands in `said` through the
 * overlay event and message boxes land in `boxes`; choose() waits until the two hold one entry
 * between them. A test scripts its answers before the click, because the click sends the request.
 */
import { afterEach, beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { hasFirstTrap } from "#utils/IntroV2Util";
import { IntroTrapChoiceView } from "#views/intro_v2/IntroTrapChoiceView";
import { giveCatalogue } from "../../catalogue";
import { boxes } from "../../screen";
import { answer, requests } from "../../server";

let said: string[];
Dispatcher.on("ui.showOverlayView", ({ view }) =>
  said.push(view.render().element.querySelector(".text")?.textContent ?? ""),
);

async function choose(row: string): Promise<void> {
  const view = new IntroTrapChoiceView().render();
  view.element.querySelector<HTMLElement>(`${row} .selectButton`)?.click();
  // Either outcome satisfies the sum: a speech makes it 1 + 0, a box 0 + 1. Two notices for one
  // click would make it 2 and fail.
  await vi.waitFor(() => expect(said.length + boxes.length).toBe(1));
}

beforeEach(() => {
  location.hash = "#intro/trap";
  said = [];
  giveCatalogue({});
  Session.setUser(new UserModel({ sn_user_id: "wx_1", user_id: 1, num_active_turns: 0 }));
});
afterEach(() => Session.clearUser());

// The words follow the answer's choice, not the row that was clicked. In the last row the player
// takes the non-lethal trap and the answer names none, so the type sent is still hot_tub_weapon,
// but the speech is the one that the first row gets for the lethal trap.
test.each([
  [".lethalTrap", "high_tension_spring_weapon", "high_tension_spring_weapon", "means business"],
  [".nonLethalTrap", "hot_tub_weapon", "hot_tub_weapon", "humane"],
  [".nonLethalTrap", "hot_tub_weapon", undefined, "means business"],
])("%s: the server says %s", async (row, type, choice, words) => {
  answer("action/tutorialtrapchoice", { choice });
  await choose(row);
  expect(requests[0]?.fields.type).toBe(type);
  expect(said[0]).toContain(words);
  expect(hasFirstTrap()).toBe(true);
});

test("a player who has chosen before goes back to the camp", async () => {
  answer("action/tutorialtrapchoice", { error: { code: 50 } }, { status: 400 });
  answer("get/user/me", { sn_user_id: "wx_1" });
  await choose(".lethalTrap");
  // The answer that brought the trap was lost.
  expect(requests.at(-1)?.path).toBe("get/user/me");
  expect(boxes[0]).toMatchObject({ buttonText: "Return to Camp", buttonHref: "#/camp" });
  expect(hasFirstTrap()).toBe(true);
});

test("after a choice that did not arrive the player can choose again", async () => {
  answer("action/tutorialtrapchoice", { error: { code: 500 } }, { status: 500 });
  const view = new IntroTrapChoiceView().render();
  // The click is inside the wait, so it is repeated at each attempt until the view accepts one
  // again.
  await vi.waitFor(() => {
    view.element.querySelector<HTMLElement>(".selectButton")?.click();
    expect(requests.length).toBeGreaterThan(1);
  });
  expect(hasFirstTrap()).toBe(false);
});
