import { afterEach, expect, test, vi } from "vitest";
import { Dispatcher, type MessageBoxOptions } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { CreateUserNameView } from "#views/CreateUserNameView";
import { answer, requests } from "../server";

const boxes: MessageBoxOptions[] = [];
afterEach(() => {
  Dispatcher.off();
  boxes.length = 0;
});

function open() {
  Dispatcher.on("ui.showMessageBox", options => boxes.push(options));
  const model = new UserModel({ sn_user_id: "wx_1" });
  const { element } = new CreateUserNameView({ model }).render();
  const tap = (selector: string) => element.querySelector<HTMLElement>(selector)?.click();
  const field = (name: string) => element.querySelector<HTMLInputElement>(`input[name=${name}]`);
  const type = (name: string, value: string) => {
    const input = field(name);
    if (!input) throw new Error(name);
    input.value = value;
    input.dispatchEvent(new Event("input", { bubbles: true }));
  };
  tap(".signUpButton");
  return { model, element, tap, field, type };
}

test.each([
  ["", "secret1", "a@b", "Enter a username"],
  ["willa_f", "", "a@b", "Enter a password"],
  ["willa", "secret1", "a@b", "Invalid Username"],
  ["willa_f", "top secret", "a@b", "Invalid Password"],
  ["willa_f", "secret1", "a.b", "Invalid Email"],
])("%s, %s, %s: %s, and what was typed stays", (username, password, email, title) => {
  const { element, tap, field, type } = open();
  type("username", username);
  type("password", password);
  type("email", email);
  tap(".submitButton");
  expect(element.textContent).toContain(title);
  tap(".errorMessageOk");
  expect(field("password")?.value).toBe(password);
});

test("a failed try is remembered without its password, a good one moves to the new login", async () => {
  answer("action/changelogin", { error: { code: 400, message: "Taken." } }, { status: 400 });
  const first = open();
  first.type("username", "willa_f");
  first.type("password", "secret1");
  first.type("email", "w@x.y");
  first.tap(".submitButton");
  await vi.waitFor(() => expect(boxes[0]?.title).toBe("Error"));

  const second = open();
  expect(second.field("username")?.value).toBe("willa_f");
  expect(second.field("password")?.value).toBe("");
  expect(JSON.stringify(localStorage)).not.toContain("secret1");

  answer("action/changelogin", { login_token: "new", account_name: "willa_f", email: "w@x.y" });
  const setToken = vi.spyOn(Session, "setLoginToken").mockImplementation(() => {});
  second.type("password", "secret1");
  second.tap(".submitButton");
  await vi.waitFor(() => expect(boxes.at(-1)?.title).toBe("Success!"));
  expect(setToken).toHaveBeenCalledWith("new");
  expect(second.model.get("email")).toBe("w@x.y");
  expect(requests.at(-1)?.fields).toMatchObject({ username: "willa_f", password: "secret1" });
});
