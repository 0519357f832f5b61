/*
 * Fills in the login and password pages as a player would and checks which requests go out and
 * what remains afterwards. The pages are put into the document because focus and the Enter key
 * need them there. `requests` holds what was sent, and prepared answers decide how the server
 * reacts.
 */
import { afterEach, expect, test, vi } from "vitest";
import { RESTClient } from "#core/RESTClient";
import { catchUp } from "#core/server/fetchPlayer";
import { globals } from "#globals";
import type { View } from "#ui/View";
import { LoginView } from "#views/LoginView";
import { ResetPasswordView } from "#views/ResetPasswordView";
import { fill, pressEnter } from "../form";
import { boxes } from "../screen";
import { answer, requests, silence } from "../server";

afterEach(() => {
  document.body.replaceChildren();
  RESTClient.off();
});

test.each<[string, new () => View, string, string]>([
  ["login", LoginView, "password", "cheese"],
  ["action/resetpassword", ResetPasswordView, "email", "willa@x.yz"],
])("however often Enter is pressed, %s is sent once", (path, Page, name, text) => {
  answer(path, () => silence);
  document.body.append(new Page().render().element);
  fill(document.body, { [name]: text });
  // Enter goes to the focused field, so without this the form wouldn't notice the key.
  document.querySelector<HTMLInputElement>(`[name=${name}]`)?.focus();
  for (let time = 0; time < 2; time += 1) pressEnter();
  expect(requests.filter(request => request.path === path)).toHaveLength(1);
});

test("a mail that couldn't be sent is told as such: nobody has a login yet that could have expired", async () => {
  // With `catchUp` listening, a failure taken for an expired login would ask for the player. The
  // answer to `get/user/me` is prepared for that, and the list of paths at the end shows that no
  // such request was made.
  RESTClient.on("player.outdated", catchUp);
  answer("get/user/me", { error: { code: 100, message: "" } }, { status: 400 });
  answer("action/resetpassword", "", { status: 500 });
  document.body.append(new ResetPasswordView().render().element);
  fill(document.body, { email: "otto@x.yz" });
  document.querySelector<HTMLInputElement>("[name=email]")?.focus();
  pressEnter();
  await vi.waitFor(() => expect(boxes.at(-1)?.title).toBe("An error has occurred"));
  expect(requests.map(({ path }) => path)).toEqual(["action/resetpassword"]);
});

test("a look at the other panel keeps what was typed", () => {
  const { element } = new LoginView().render();
  document.body.append(element);
  fill(element, { username: "willa_f" });
  // Goes to the other panel and back; a form drawn anew on the way would have lost the name.
  for (const link of [".forgotPassword", ".resetBack"])
    element.querySelector<HTMLElement>(link)?.click();
  expect(element.querySelector<HTMLInputElement>("[name=username]")?.value).toBe("willa_f");
});

test("a player who leaves the page cancels a slow login", async () => {
  // Gets the promise's `resolve` once the request is being answered, so the test can reply after
  // the page has closed. Hence the wait for the request before `close`.
  let reply = (_: object) => {};
  answer("login", () => new Promise<object>(resolve => (reply = resolve)));
  const view = new LoginView();
  document.body.append(view.render().element);
  document.querySelector<HTMLElement>(".loginButton")?.click();
  await vi.waitFor(() => expect(requests).toHaveLength(1));
  view.close();
  reply({ login_token: "secret" });
  // Gives the late reply time to be handled. Checked at once, the token would be null even if the
  // login went through.
  await new Promise(resolve => setTimeout(resolve, 20));
  expect(globals.loginToken).toBeNull();
});
