/*
 * Plays through what can happen to an account: a guest who takes a name, a session ended from
 * elsewhere, a feature switched off, and a saved form. The session's token lives in the page's
 * `localStorage`, so the player is swapped by writing another token there and reloading.
 */
import { expect } from "vitest";
import { type Phone, test } from "./phone";

/**
 * Makes the player a guest, as the tutorial begins: an account without a name, which the device alone can
 * open.
 */
async function beGuest({ page }: Phone): Promise<void> {
  await page.evaluate(async () => {
    const body = new URLSearchParams({ create: "true" });
    const reply = await fetch("api/login", { method: "POST", body });
    const { login_token } = await reply.json();
    localStorage.setItem(":Session::loginToken", login_token);
    localStorage.setItem(":Session::isAnonymous", "1");
  });
  // The reload starts the game anew with the guest's token in storage.
  await page.reload();
}

/** The player's id, with which the practice server's tokens begin. */
const readHunter = ({ page }: Phone): Promise<string | undefined> =>
  page.evaluate(() => localStorage.getItem(":Session::loginToken")?.split(".")[0]);

test("a guest takes a name, logs out, and logs in as the same hunter", async ({ phone }) => {
  const { page } = phone;
  const questions: string[] = [];
  // The first dialog, at the guest's first "Logout", is dismissed so that the account isn't left
  // before it has a name; the second, after the naming, is accepted.
  page.on("dialog", dialog => {
    questions.push(dialog.message());
    return questions.length === 1 ? dialog.dismiss() : dialog.accept();
  });
  await phone.open("#settings");
  await phone.see("Account Information");
  await beGuest(phone);
  const hunter = await readHunter(phone);
  // The lesson about an empty purse.
  for (let time = 0; time < 2; time += 1) await phone.tap(".messageCharacterBoxView button");
  await phone.tap("Logout");
  await phone.tap("Account Information");
  await phone.type("[name=first_name]", "Nell");
  await phone.type("[name=username]", "practice");
  await phone.type("[name=new_password]", "secret1");
  await page.keyboard.press("Enter");
  await phone.see("This username is taken.");
  await phone.type("[name=username]", "nell_1");
  await page.keyboard.press("Enter");
  await phone.see(".changePasswordButton");

  await page.goBack();
  await phone.tap("Logout");
  await phone.tap("Accept");
  await phone.tap("Login");
  await phone.type("[name=username]", "nell_1");
  await phone.type("[name=password]", "secret1");
  await phone.tap(".loginButton");
  await phone.see("This is your camp.");
  // Compares the part before the first dot: for a token "a.b" that is "a", so a new token for the
  // same hunter passes.
  expect(await readHunter(phone)).toBe(hunter);
  expect(questions).toEqual([
    expect.stringContaining("You have not yet created a username!"),
    "Are you sure you wish to log out?",
  ]);
});

test("whoever has logged out on another device reads so, and plays on after a login", async ({
  phone,
}) => {
  const { page } = phone;
  // The path resolves against the page's address, whose query and hash drop out.
  const post = (path: string, fields: Record<string, string>) =>
    page.request.post(new URL(`api/${path}`, page.url()).href, { form: fields });
  await phone.open("#/camp");
  const fields = { account_name: "practice", password: "practice" };
  const { login_token } = await (await post("login", fields)).json();
  await page.evaluate(token => localStorage.setItem(":Session::loginToken", token), login_token);
  await page.reload();
  await phone.see(".campView");
  // Sent from outside the page's scripts, so the game keeps its token and learns of the logout
  // only with a later request.
  await post("logout", { login_token });
  await phone.goTo("#/inventory/hint/bait");
  await phone.see("Session expired");
  await phone.tap(".messageBox .button");
  await phone.type("[name=username]", fields.account_name);
  await phone.type("[name=password]", fields.password);
  await phone.tap(".loginButton");
  await phone.see(".campView");
});

test("an address whose feature is switched off leads on to the settings", async ({ phone }) => {
  await phone.open("?off=get/accountstatus#settings/accountstatus");
  await phone.see("Feature Unavailable");
  await phone.tap(".messageBox .button");
  await phone.tap("Sounds");
  await phone.see("Hunter's Horn");
});

test("nothing moves when the personal information is saved", async ({ phone }) => {
  await phone.open("#/settings/personalinfo");
  const top = async () => (await phone.find(".newsletter").boundingBox())?.y;
  // Scrolled to beforehand, because `boundingBox` measures from the viewport: if the tap had to
  // scroll first, `.newsletter` would shift without any change of layout.
  await phone.find(".saveButton").scrollIntoViewIfNeeded();
  const before = await top();
  await phone.tap(".saveButton");
  // Waits for the sign of success, so that the second measurement is taken with it on the page.
  await phone.see(".saved svg");
  expect(await top()).toBe(before);
});
