/*
 * Fills in the form for a username, password and email and follows what becomes of it: refused
 * before sending, refused by the server, answered unreadably or accepted. open makes the model the
 * session's user and connects the replies to it, so a test can read the result from the model, the
 * session or the boxes. When the answer to a change is lost, the view has to find out from the
 * user's record, or by logging in, whether the change was made after all.
 */
import { afterEach, expect, test, vi } from "vitest";
import { Dispatcher } from "#core/Dispatcher";
import { RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import { globals } from "#globals";
import { UserModel } from "#models/UserModel";
import type { UserRecord } from "#models/UserRecord";
import { CreateUserNameView } from "#views/CreateUserNameView";
import { fill } from "../form";
import { boxes, boxText } from "../screen";
import { answer, requests } from "../server";

afterEach(() => Dispatcher.off());

function open(record: Partial<UserRecord> = {}) {
  // Carries the records from replies into the session, whose user is the model set below.
  Dispatcher.on("session.updateUser", sent => Session.updateUser(sent));
  const model = new UserModel({ sn_user_id: "wx_1", ...record });
  Session.setUser(model);
  const { element } = new CreateUserNameView({ model }).render();
  const tap = (selector: string) => element.querySelector<HTMLElement>(selector)?.click();
  const field = (name: string) => element.querySelector<HTMLInputElement>(`input[name=${name}]`);
  // The form is behind this button; where there is no such button the optional call does nothing.
  tap(".signUpButton");
  return { model, element, tap, field };
}

test.each([
  ["", "secret1", "a@b", "Enter a username"],
  ["willa_f", "", "a@b", "Enter a password"],
  ["willa", "secret1", "a@b", "Invalid Username"],
  ["willa_f", "top secret", "a@b", "Invalid Password"],
  ["willa_f", "secret1", "a.b", "Invalid Email"],
])("%s, %s, %s: %s, and what was typed stays", (username, password, email, title) => {
  const { element, tap, field } = open();
  fill(element, { username, password, email });
  tap(".submitButton");
  expect(element.textContent).toContain(title);
  tap(".errorMessageOk");
  // Closing the message must lead back to the form with the password still in it.
  expect(field("password")?.value).toBe(password);
});

/**
 * Not JSON, so it says nothing about whether the server has made the change.
 */
const NO_ANSWER = "<h1>Bad gateway</h1>";

// A readable error settles the matter. After an unreadable answer the user's record decides: no
// account_name means that nothing was changed, while willa_f means that it was, despite the status
// 500.
test.each([
  { reply: { error: { code: 310, message: "Too long." } }, told: /^Too long. No changes have/ },
  { reply: NO_ANSWER, told: /before it was done. Please try again. No changes have/ },
  { reply: NO_ANSWER, now: { account_name: "willa_f" }, told: /^Your username.*Your password/ },
])("the player reads $told after $reply", async ({ reply, now, told }) => {
  answer("action/changelogin", reply, { status: 500 });
  answer("get/user/me", { sn_user_id: "wx_1", ...now });
  const { element, tap } = open();
  fill(element, { username: "willa_f", password: "secret1", email: "w@x.y" });
  tap(".submitButton");
  await vi.waitFor(() => expect(boxText()).toMatch(told));
});

test("a guest whose sign-up has ended the old login, though its answer got lost, plays on with the new one", async () => {
  Session.setLoginToken("old");
  Session.setAnonymous(true);
  answer("action/changelogin", NO_ANSWER, { status: 500 });
  // The old login is refused, which here is a sign that the sign-up went through. Logging in
  // replaces this answer, so the next look at the user succeeds.
  answer("get/user/me", { error: { code: 100 } }, { status: 400 });
  answer("login", ({ fields }) => {
    answer("get/user/me", { sn_user_id: "wx_1", account_name: fields.account_name });
    // The token repeats what was sent, which lets the test see that the login used the name and
    // password just typed.
    return { login_token: `of ${fields.account_name} with ${fields.password}` };
  });
  const expired = vi.fn();
  RESTClient.on("api.failure", expired);
  const { element, tap } = open();
  fill(element, { username: "willa_f", password: "secret1", email: "w@x.y" });
  tap(".submitButton");
  await vi.waitFor(() => expect(boxes.at(-1)?.title).toBe("Success!"));
  expect([globals.loginToken, Session.isAnonymous()]).toEqual(["of willa_f with secret1", false]);
  // The refusal of the old login is part of the way to the new one and must not be reported as a
  // failure.
  expect(expired).not.toHaveBeenCalled();
});

test("a failed try is remembered without its password, a good one moves to the new login", async () => {
  answer("action/changelogin", { error: { code: 400, message: "Taken." } }, { status: 400 });
  const first = open();
  fill(first.element, { username: "willa_f", password: "secret1", email: "w@x.y" });
  first.tap(".submitButton");
  await vi.waitFor(() => expect(boxes[0]?.title).toBe("Error"));

  // A second form opens with the name from the failed try, but the password has to be typed again
  // and must not be found in storage.
  const second = open();
  expect(second.field("username")?.value).toBe("willa_f");
  expect(second.field("password")?.value).toBe("");
  expect(JSON.stringify(localStorage)).not.toContain("secret1");

  answer("action/changelogin", { login_token: "new", account_name: "willa_f", email: "w@x.y" });
  // The stub keeps the new token from taking effect; the test is about the call alone.
  const setToken = vi.spyOn(Session, "setLoginToken").mockImplementation(() => {});
  fill(second.element, { password: "secret1" });
  second.tap(".submitButton");
  await vi.waitFor(() => expect(boxes.at(-1)?.title).toBe("Success!"));
  expect(setToken).toHaveBeenCalledWith("new");
  expect(second.model.get("email")).toBe("w@x.y");
  expect(requests.at(-1)?.fields).toMatchObject({ username: "willa_f", password: "secret1" });
});

test("a player with a login changes some of it, and a reply without a token or a name leaves the old ones", async () => {
  Session.setLoginToken("old");
  const { model, element, tap } = open({ account_name: "willa_f", email: "w@x.y" });
  expect(element.textContent).toContain("Change your username");
  // Nothing has been altered yet, so this must end in a box and not in a request.
  tap(".submitButton");
  expect(boxes.map(box => box.title)).toEqual(["No changes have been made"]);
  expect(requests).toEqual([]);

  answer("action/changelogin", { email: "new@x.y" });
  fill(element, { email: "new@x.y" });
  tap(".submitButton");
  // Sent before the first reply can come, so it must not lead to a second request.
  tap(".submitButton");
  await vi.waitFor(() =>
    expect(boxes.at(-1)).toMatchObject({
      title: "Success!",
      message: "Your email has been changed.",
    }),
  );
  expect(requests).toHaveLength(1);
  // The reply had neither a token nor an account_name, and neither may be overwritten with
  // nothing.
  expect([globals.loginToken, model.get("account_name")]).toEqual(["old", "willa_f"]);
});
