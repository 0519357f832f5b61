/*
 * Blows out the candles on the cake's page and checks the box and the page's text after an answer,
 * a lost answer and a refusal. open() gives back the element together with blow(), which clicks
 * and waits for things to settle, so the answers have to be scripted before it is called.
 */
import { expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { readBirthdayCake } from "#models/MagicalBirthdayCake";
import { UserModel } from "#models/UserModel";
import { InventoryMagicalBirthdayCakeView } from "#views/inventory/InventoryMagicalBirthdayCakeView";
import { boxes, boxText, settled, textOf } from "../../screen";
import { answer, requests } from "../../server";
import { givePracticeCatalogue } from "../area_progress/playerAt";

const PATH = "action/magicalbirthdaycake";

function open(cake: object) {
  givePracticeCatalogue();
  const { element } = new InventoryMagicalBirthdayCakeView(readBirthdayCake(cake)).render();
  const blow = async () => {
    element.querySelector<HTMLElement>(".blowCandleButton")?.click();
    await settled();
  };
  return { element, blow };
}

test("the candles are blown out once, and then tell when they burn again", async () => {
  const { element, blow } = open({ can_claim: true });
  answer(PATH, { can_claim: false, cake_claim_date: "March 3, 2024", sb_earned: 25 });
  await blow();
  // The 25 earned, in brackets, closes the text of the box.
  expect(boxText()).toMatch(/\(25\)$/);
  expect(textOf(element)).toContain("on March 3, 2024!");
  await blow();
  expect(boxes.at(-1)?.title).toBe("Blow candles");
  // The second click brought a box but no second request, because the claim was already used.
  expect(requests).toHaveLength(1);
});

test("after a lost answer they tell it, too, though a friend has hunted meanwhile", async () => {
  Session.setUser(new UserModel({ sn_user_id: "wx_me", num_linked_turns: 0 }));
  Dispatcher.on("session.updateUser", Session.updateUser);
  const { element, blow } = open({ can_claim: true });
  answer(PATH, "<h1>Oops</h1>", { status: 500 });
  // The turn count rises from 0 to 1 through the friend's hunt, so a changed user record says
  // nothing about the candles. The cake's own record does: can_claim has become false there.
  answer("get/user/me", { sn_user_id: "wx_me", num_linked_turns: 1 });
  answer("get/magicalbirthdaycake/me", { can_claim: false, cake_claim_date: "March 3, 2024" });
  await blow();
  await vi.waitFor(() => expect(textOf(element)).toContain("on March 3, 2024!"));
  // The amount earned was in the lost answer, so the box points to the inventory instead of naming
  // it.
  await vi.waitFor(() => expect(boxText()).toBe("Whatever it brought is in your inventory."));
});

test("a refusal leaves them burning", async () => {
  const { element, blow } = open({ can_claim: true });
  // Here the server did answer and said no, so the claim is unused and the candles must stay lit.
  answer(PATH, { error: { code: 400, message: "No." } }, { status: 400 });
  await blow();
  expect(boxText()).toBe("Something went wrong?");
  expect(element.querySelector(".lit")).toBeTruthy();
});
