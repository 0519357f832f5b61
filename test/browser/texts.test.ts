/*
 * Sends the server's answers through `withSpite`, which adds a quote, an entity and a script to
 * their texts, and then visits screens that show them. The route is set before the first screen
 * opens, so that answers are already changed when the page gets them. After a screen has appeared,
 * `seeNoScript` looks for script elements in it.
 */
import { expect } from "vitest";
import { joinCup } from "./joinCup";
import { type Phone, test } from "./phone";

/** A text that somebody has written, or a server has let through: a quote, an entity and a script. */
const SPITE = `"&amp;<script>alert("ran")</script>`;
/**
 * The whole field name has to match: `subtitle` does, `username` does not, and strings in other
 * fields stay as they are.
 */
const TEXTS =
  /^(name|name_(fe)?male|(sub)?title|description(_short)?|activeDescription|hunting_tips|body|text|header|unlock_hint|mouse|message|poster_name)$/;

/**
 * Walks through the answer and hands down the field's name. Entries of a list keep the name of the
 * list, so `text: ["a"]` is changed, too. Empty strings, numbers and null come back unchanged.
 */
function withSpite(value: unknown, key = ""): unknown {
  if (typeof value === "string") return value && TEXTS.test(key) ? value + SPITE : value;
  if (Array.isArray(value)) return value.map(each => withSpite(each, key));
  if (typeof value !== "object" || value === null) return value;
  return Object.fromEntries(
    Object.entries(value).map(([name, each]) => [name, withSpite(each, name)]),
  );
}

/** Checks that no script has run, and that the page's own rules had none to stop. */
const seeNoScript = async (phone: Phone): Promise<void> =>
  expect(await phone.page.locator("#app script").count(), "scripts").toBe(0);

test("no text that a player or the server writes can run, and a name shows as it was typed", async ({
  phone,
}) => {
  const { page } = phone;
  await page.route("**/api/**", async route => {
    const response = await route.fetch();
    const json = route.request().url().includes("changejournaltheme")
      ? { error: { code: 400, message: "The theme is at the binder's." } }
      : await response.json();
    // An error needs a failing status as well, because `response` would otherwise lend the status
    // of the real answer.
    const status = "error" in json ? 400 : response.status();
    await route.fulfill({ response, status, json: withSpite(json) });
  });

  await joinCup(phone);
  await phone.tap("Invite Friends");
  await phone.type(".searchTermInput", "tom wol");
  await phone.see(`Tomasz <Iron> Wolny${SPITE}`);
  // A script set through `innerHTML` does not run, but its element stays, so counting elements
  // finds it all the same.
  await seeNoScript(phone);

  await phone.open("?event=all&horn=0&hunt=catchsuccess");
  await phone.see(".campEventBannersView");
  await seeNoScript(phone);
  await phone.tap("Sound!");
  await phone.see(".okButton");
  await seeNoScript(phone);

  await phone.open("#/mice/town/mayor");
  await phone.see(".viewMouse .placeLinks");
  await seeNoScript(phone);

  await phone.open("#/map/3");
  await phone.see(".mapLocationDetailedView.show");
  await phone.tap("[data-tabname=friends]");
  await phone.see(`Juniper Marsh${SPITE}`);
  await seeNoScript(phone);

  await phone.open("#/journal");
  await phone.see(".journalView");
  await seeNoScript(phone);

  await phone.open("#/journaltheme");
  await phone.tap(".journalThemeSelectorView-theme >> nth=1");
  await phone.tap(".clickToSetTheme");
  await phone.see("The theme is at the binder's.");
  await seeNoScript(phone);
});
