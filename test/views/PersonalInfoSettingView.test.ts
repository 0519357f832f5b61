/*
 * Drives the account settings page as a player would: it fills fields, taps buttons and compares
 * the page, the message boxes, the requests and the session afterwards. A test opens the page
 * through open(), which puts a fresh UserModel in the shared `model` variable and in the Session.
 * Replies are laid out with answer() before the tap that sends the request. User records that come
 * back travel over the Dispatcher into that same model, and the page is then read again. Before
 * each test the session is put back to a guest with the login token "old".
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { globals } from "#globals";
import { readAccount } from "#models/AccountRecords";
import { UserModel } from "#models/UserModel";
import type { UserRecord } from "#models/UserRecord";
import { PersonalInfoSettingView } from "#views/PersonalInfoSettingView";
import { fill } from "../form";
import { boxes, settled } from "../screen";
import { answer, loseAnswer, requests } from "../server";

/**
 * Replies spread this record and change just the address, so its "old.png" comes back from the
 * server even where the picture has to change.
 */
const WILLA = { sn_user_id: "wx_1", account_name: "willa_f", email: "w@x.y", thumbnail: "old.png" };

let model: UserModel;
// Registered once for the whole run. It looks up `model` when the event arrives, so it writes to
// the model of the latest open() and not to that of an earlier test.
Dispatcher.on("session.updateUser", record => model.set(model.parse(record)));

/**
 * The session and the view get the same model object, so a record set by the listener above
 * reaches both. The account goes through readAccount first, which lets the tests hand in raw
 * server values such as "0", 1 or null.
 */
function open(record: Partial<UserRecord>, account: object = {}) {
  model = new UserModel(record);
  Session.setUser(model);
  const { element } = new PersonalInfoSettingView(model, readAccount(account)).render();
  document.body.append(element);
  return {
    element,
    // Searches anew at each call, so it finds the element that stands there after a redraw. A
    // selector without a match does nothing, and the miss shows up only in a later expectation.
    tap: (selector: string) => element.querySelector<HTMLElement>(selector)?.click(),
    read: (selector: string) => element.querySelector(selector)?.textContent?.trim(),
  };
}

beforeEach(() => {
  Session.setLoginToken("old");
  Session.setAnonymous(true);
});

test("a guest who takes a name is no guest any more, and a refusal keeps what was typed", async () => {
  const { element, tap, read } = open({ sn_user_id: "wx_1" });
  answer("action/accountsetting", { success: false, username_error: "<b>Taken</b>" });
  fill(element, { username: "<i>nell</i>", new_password: "secret1" });
  tap(".saveButton");
  // The second tap comes while the first request is still on its way, and the count of one request
  // below shows that it sends nothing.
  tap(".saveButton");
  // The server's message holds markup, and its text must read "Taken" without tags. The typed name
  // also looks like markup, but has to stay in its field letter for letter.
  await vi.waitFor(() => expect(read(".mistake")).toBe("Taken"));
  expect(requests).toHaveLength(1);
  expect(element.querySelector<HTMLInputElement>("[name=username]")?.value).toBe("<i>nell</i>");
  expect(Session.isAnonymous()).toBe(true);

  const user = { sn_user_id: "wx_1", account_name: "nell_1" };
  answer("action/accountsetting", { success: true, user });
  // Just the name is typed again. The password sent below comes from the first attempt, which
  // shows that a refusal keeps the other fields too; the confirmation was never filled in and goes
  // out empty.
  fill(element, { username: "nell_1" });
  tap(".saveButton");
  await vi.waitFor(() => expect(read(".fixed b")).toBe("nell_1"));
  expect(requests.at(-1)?.fields).toMatchObject({ new_password: "secret1", confirm_password: "" });
  // The reply names no login token, so the guest becomes a full account and still keeps "old".
  expect([Session.isAnonymous(), globals.loginToken]).toEqual([false, "old"]);
});

test("a list that the server leaves out doesn't break the page", () => {
  // The label of the save button serves as the sign that rendering got through in spite of the
  // null list.
  const { read } = open(WILLA, { possible_gender: null });
  expect(read(".saveButton")).toBe("Save Changes");
});

test("a time zone is found also when its number is written in another way", () => {
  // The saved zone is the number 1 while the list's key is "1.0". Compared as text, "1" and "1.0"
  // differ and no option would match; the select must end up with the key as the list writes it.
  const { element } = open(WILLA, { possible_timezone: { "-5.0": "A", "1.0": "B" }, timezone: 1 });
  expect(element.querySelector<HTMLSelectElement>("[name=timezone]")?.value).toBe("1.0");
});

// Each row gives the picture fields of the reply, then the thumbnail and the source expected. With
// no picture field, "old.png" and Gravatar stay; a Gravatar picture replaces the thumbnail; a
// random mouse picture also moves the source away from Gravatar, although the account preferred
// it.
test.each([
  ["of which the server says nothing more", {}, "old.png", "Gravatar"],
  ["with a picture of its own", { gravatar_profile_picture: "new.png" }, "new.png", "Gravatar"],
  ["without one", { random_mouse_thumbnail: "mouse.png" }, "mouse.png", "Random Mouse"],
])("another address, %s, and the player's picture", async (_, pictures, thumbnail, source) => {
  const { tap, read } = open(WILLA, {
    profile_picture_preference: "gravatar",
    has_multi_picture_selector: true,
    has_setup_gravatar: true,
    gravatar_thumbnail: "old.png",
  });
  tap(".emailRow");
  // The test renders the box's view itself and doesn't append it to the page, so the fields of the
  // form are looked up in `popup` and not through tap() or read().
  const popup = boxes[0]?.view?.render().element as HTMLElement;
  fill(popup, { email: "new@x.y", current_password: "secret1" });
  // The record still carries "old.png". In the second and third rows the picture named beside it
  // must win, whatever the record says.
  const user = { ...WILLA, email: "new@x.y" };
  answer("action/accountsetting", { success: true, ...pictures, user });
  popup.querySelector<HTMLElement>(".saveButton")?.click();
  // The form was the first box and the success notice comes after it, hence the last one is looked
  // at.
  await vi.waitFor(() => expect(boxes.at(-1)?.title).toBe("Successfully changed email!"));
  expect(model.get("thumbnail")).toBe(thumbnail);
  tap(".chooseProfilePictureButton");
  expect(read(".pictureSource.active")).toBe(source);
  expect(read(".emailRow b")).toBe("new@x.y");
});

test("a change that fails leaves its form open, and says why", async () => {
  const { tap } = open(WILLA);
  tap(".emailRow");
  const popup = boxes[0]?.view?.render().element as HTMLElement;
  fill(popup, { email: "new@x.y" });
  answer("action/accountsetting", { error: { code: 500, message: "Not now." } }, { status: 500 });
  popup.querySelector<HTMLElement>(".saveButton")?.click();
  await vi.waitFor(() => expect(popup.textContent).toContain("Not now."));
  expect(popup.querySelector<HTMLInputElement>("[name=email]")?.value).toBe("new@x.y");
  // Still one box: the reason is shown inside the open form, not in a second message on top of it.
  expect(boxes).toHaveLength(1);
});

// A refusal comes in two shapes: error fields in a reply with status 200, or an error object with
// status 400. Both have to end in the same message and the same position of the switch.
test.each([
  ["a refusal in an ordinary reply", { error_code: 400, message: "Not now." }, 200],
  ["a refused request", { error: { code: 400, message: "Not now." } }, 400],
])("the newsletter's switch goes back after %s", async (_, reply, status) => {
  const { element, tap } = open(WILLA, { can_subscribe: 1, is_subscribed: "0" });
  const isOn = () => element.querySelector(".newsletter")?.getAttribute("aria-checked");
  const meanwhile: unknown[] = [];
  // Runs when the request is answered, so it notes how the switch stands in between. The "true"
  // expected there shows that the switch moves at once, before the server has spoken.
  const refuse = () => {
    meanwhile.push(isOn());
    return reply;
  };
  answer("action/newslettersubscription", refuse, { status });
  answer("get/accountsetting", { is_subscribed: 0 });
  tap(".newsletter");
  tap(".newsletter");
  await vi.waitFor(() => expect(boxes[0]?.message).toBe("Not now."));
  // One entry from the time between, though there were two taps: the second sent no request of its
  // own. The start value "0" is a non-empty string, which JavaScript takes as true, yet it has to
  // count as off.
  expect([...meanwhile, isOn()]).toEqual(["true", "false"]);
});

test("after a lost answer the newsletter's switch stands as the server has it", async () => {
  const { element, tap } = open(WILLA, { can_subscribe: 1, is_subscribed: 0 });
  // With the answer lost, the page can't know whether the change was made. It has to ask for the
  // account again, and here the server says "1", so simply turning the switch back would be wrong.
  answer("action/newslettersubscription", loseAnswer);
  answer("get/accountsetting", { is_subscribed: "1" });
  answer("get/user/me", {});
  tap(".newsletter");
  await vi.waitFor(() => expect(requests.map(({ path }) => path)).toContain("get/accountsetting"));
  // The wait above ends as soon as the request is seen; its reply may not have been worked in by
  // then.
  await settled();
  expect(element.querySelector(".newsletter")?.getAttribute("aria-checked")).toBe("true");
});

test("a new password brings the next login of the same hunter, and a reply without one leaves the old", async () => {
  const { tap } = open(WILLA);
  for (const [login_token, kept] of [
    [undefined, "old"],
    ["new", "new"],
  ]) {
    // Empties the shared array in place, so that boxes[0] is this round's form and not one from
    // the round before.
    boxes.length = 0;
    tap(".changePasswordButton");
    const popup = boxes[0]?.view?.render().element as HTMLElement;
    answer("action/accountsetting", { success: true, login_token });
    popup.querySelector<HTMLElement>(".saveButton")?.click();
    await vi.waitFor(() => expect(boxes.at(-1)?.title).toBe("Successfully changed password!"));
    expect(globals.loginToken).toBe(kept);
  }

  // The boxes aren't emptied this time. The form just opened is the last one, and the wait below
  // can't be met by the earlier success notice, since the form now stands after it.
  tap(".changePasswordButton");
  const popup = boxes.at(-1)?.view?.render().element as HTMLElement;
  popup.querySelector<HTMLElement>(".saveButton")?.click();
  // The hunter changes between the click and the reply. The token "new" in that reply belongs to
  // wx_1, so it must not replace the token of wx_2, even though the password change itself is
  // still reported.
  Session.setUser(new UserModel({ sn_user_id: "wx_2" }));
  Session.setLoginToken("another hunter's");
  await vi.waitFor(() => expect(boxes.at(-1)?.title).toBe("Successfully changed password!"));
  expect(globals.loginToken).toBe("another hunter's");
});
