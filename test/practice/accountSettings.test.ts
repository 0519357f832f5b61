/*
 * Checks account settings against the practice server, through the same requests that the game
 * sends. Each test carries the login token from one answer into the next request, as the token
 * decides whose account is read or changed.
 */
import { expect, test } from "vitest";
import { PRACTICE } from "../../practice/account";
import { ask, getUser } from "./player";

const SAVED = { action: "save_account_info", first_name: "Willa", email: "willa@example.com" };

test("a new password ends the other logins and opens the next one", async () => {
  const account = { account_name: "willa_f", password: "secret1" };
  // Two logins to one account give two tokens: one makes the change, the other shows what becomes
  // of a login left elsewhere.
  const { login_token: other } = await ask("login", account);
  const { login_token: mine } = await ask("login", account);
  const change = { login_token: mine, action: "change_password", new_password: "secret2" };
  // Both mistakes are reported in one answer, each under its own field. The change has failed, so
  // the same token can try again below.
  expect(
    await ask("action/accountsetting", { ...change, current_password: "x", confirm_password: "y" }),
  ).toMatchObject({
    success: false,
    current_password_error: "This is not your current password.",
    confirm_password_error: "The passwords are not the same.",
  });
  // The answer brings a new token, and the lines below read the account with that one.
  const { login_token } = await ask("action/accountsetting", {
    ...change,
    current_password: account.password,
    confirm_password: change.new_password,
  });
  expect((await getUser("", other)) as object).toMatchObject({ error: { code: 100 } });
  expect((await getUser("", login_token)).account_name).toBe("willa_f");
  expect((await ask("login", account)).error?.message).toBe("The password is wrong.");
});

test("a hunter who came with another account gets a login of their own", async () => {
  const { login_token } = await ask("login", { access_token: "his social network" });
  const saved = { ...SAVED, login_token };
  const login = { username: PRACTICE.name, new_password: "secret1" };
  // A name that is taken is refused, and the hunter can repeat the request with another.
  expect(await ask("action/accountsetting", { ...saved, ...login })).toMatchObject({
    success: false,
    username_error: "This username is taken.",
  });
  // The username must come after the spread of login, whose taken name would otherwise win.
  const { user } = await ask("action/accountsetting", { ...saved, ...login, username: "willa_f" });
  expect(user).toMatchObject({ account_name: "willa_f", name: "Willa" });
  const again = await ask("login", { account_name: "willa_f", password: "secret1" });
  // The same id shows that the new login opens the hunter's existing account and not a second one.
  expect((await getUser("", again.login_token)).sn_user_id).toBe(user.sn_user_id);
});

test("both switches for strangers are told before anybody has touched them", async () => {
  const read = async () => Reflect.get(await ask("get/settings"), "setting");
  expect(await read()).toEqual({ isOpenMapInvite: true, isOpenItemTransfer: true });
  // Only one switch is sent, and the other has to keep its value.
  await ask("action/settings", { settings: { isOpenItemTransfer: false } });
  expect(await read()).toEqual({ isOpenMapInvite: true, isOpenItemTransfer: false });
});
