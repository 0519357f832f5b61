/*
 * Follows the start of the game in good and bad conditions: the order of its boxes and requests,
 * the stored catalogue, login and logout, and a server, script, font or worker that doesn't come.
 * Most tests set a route or a script before `phone.open`, since the start is over too soon to be
 * caught afterwards. Where something was blocked, `unroute` lifts it before the tap that must
 * succeed.
 */
import { expect } from "vitest";
import { test } from "./phone";

test("the boxes of the start follow one another, then the camp opens", async ({ phone }) => {
  await phone.page.addInitScript(() => {
    const boxes: string[] = [];
    Object.assign(window, { boxes });
    // Watches the whole document from the beginning, since the boxes are gone by the time the camp
    // is seen.
    new MutationObserver(() => {
      const text = document.querySelector(".bootstrapLoader .title")?.textContent;
      // The observer also fires for other changes, so a title is noted only when it differs from
      // the last one.
      if (text && text !== boxes.at(-1)) boxes.push(text);
    }).observe(document, { childList: true, subtree: true });
  });
  await phone.open();
  await phone.see("Tap to edit trap");
  // `[\s\S]*` also passes over line breaks between the name and the gold.
  expect(await phone.read(".headerView")).toMatch(/Hero[\s\S]*Gold: 12,480/);
  const boxes = await phone.page.evaluate(() => Reflect.get(window, "boxes"));
  expect(boxes).toEqual([
    "Contacting the Kingdom...",
    "Fetching equipment...",
    "Setting up your campsite...",
  ]);
});

test("the server is asked while the game is still loading, for each thing once", async ({
  phone,
}) => {
  const asked: string[] = [];
  // Keeps only what follows `/api/`; a request without it leaves an empty string.
  phone.page.on("request", request => asked.push(request.url().split("/api/")[1] ?? ""));
  const isPlayerAsked = phone.page.waitForRequest("**/api/get/user/me");
  // Holds the game's script back until the player has been asked for. If only that script sent the
  // request, both would wait for each other and the test would time out.
  await phone.page.route("**/assets/index-*.js", async route => {
    await isPlayerAsked;
    await route.continue();
  });
  await phone.open();
  await phone.see("Tap to edit trap");
  const first = asked.filter(path =>
    /^info|^get.*\/all|^get\/donationrewards|^get\/user\/me/.test(path),
  );
  expect(first).toHaveLength(29);
  // The set drops repeated paths, so 29 here means that none was asked for twice.
  expect(new Set(first).size).toBe(29);
  // The first and last of the 29 are fixed; the order of those between is left open.
  expect([first[0], first[28]]).toEqual(["info", "get/user/me"]);
});

test("on a phone the second start takes the catalogue from the device", async ({ phone }) => {
  const lists: string[] = [];
  phone.page.on("request", request => {
    if (/get\/\w+\/(\w+\/)?all|get\/donationrewards/.test(request.url())) lists.push(request.url());
  });
  await phone.open("?phone=ios");
  await phone.see("Tap to edit trap");
  expect(lists).toHaveLength(27);
  // `found` serves for success and failure alike, so a file that isn't there yet gives an answer
  // too and the poll can go on.
  const findVersion = () =>
    phone.page.evaluate(
      () =>
        new Promise(found =>
          window.nativeRuntime?.exec("Files", "read", ["object_data_version_v2"], found, found),
        ),
    );
  // The version is written when the game has gone quiet, after all lists.
  await expect.poll(findVersion).toContain("version");
  await phone.page.reload();
  await phone.see("Tap to edit trap");
  // The list of requests goes on through the reload, so an unchanged 27 means that no list was
  // fetched again.
  expect(lists).toHaveLength(27);
});

test("out and in again", async ({ phone }) => {
  await phone.open("#/journal");
  await phone.see("Windmill");
  // The phone's stored login is gone, as after a logout on another page.
  await phone.page.evaluate(() => {
    // `Object.keys` gives a fixed list, so removing entries in the loop skips none.
    for (const key of Object.keys(localStorage))
      if (key.endsWith("loginToken")) localStorage.removeItem(key);
  });
  await phone.page.reload();
  await phone.tap("Accept");
  await phone.tap("Login");
  await phone.type("[name=username]", "practice");
  // The wrong password comes first, to show that the form can be used again after its message is
  // closed.
  await phone.type("[name=password]", "wrong");
  await phone.tap(".loginButton");
  await phone.tap(".messageBox .button");
  await phone.type("[name=password]", "practice");
  await phone.tap(".loginButton");
  await phone.see("Tap to edit trap");
});

test("a suspended player logs out, and somebody else gets in", async ({ phone }) => {
  const body = JSON.stringify({ error: { code: 102 } });
  // Stands in for the server's answer about the player, with status 403 and the code 102.
  await phone.page.route("**/get/user/me", route => route.fulfill({ status: 403, body }));
  await phone.open();
  await phone.see("Account suspended");
  // Without this the next player would get the same refusal.
  await phone.page.unroute("**/get/user/me");
  await phone.tap("Logout");
  await phone.tap("Accept");
  await phone.tap("Login");
  await phone.type("[name=username]", "somebody");
  await phone.type("[name=password]", "else");
  await phone.tap(".loginButton");
  await phone.see(".gameView");
});

test("the game's name fits the page before its font has come", async ({ phone }) => {
  const { page } = phone;
  // No font arrives, so the name is measured in the one that the page falls back on.
  await page.route("**/*.woff2", route => route.abort());
  await page.addInitScript(() => localStorage.setItem("practice: visited", "true"));
  await phone.open();
  const { width, height } = await phone.find(".logo").evaluate(logo => {
    const name = document.createRange();
    // The range takes in the content alone, so the text is measured and not the box around it.
    name.selectNodeContents(logo);
    return name.getBoundingClientRect();
  });
  expect(width).toBeLessThan(370);
  expect(height).toBeLessThan(100);
});

test("the server is gone for a while: one tap brings the game back", async ({ phone }) => {
  // All requests to the server fail at once, while the page itself still loads.
  await phone.page.route("**/api/**", route => route.abort());
  await phone.open();
  await phone.tap(".errorView .button");
  // The page stays behind the new start; its button only comes back with the next failure.
  await phone.see(".errorView .button");
  await phone.page.unroute("**/api/**");
  await phone.tap(".errorView .button");
  await phone.see("Tap to edit trap");
});

test.for(["js", "css"])(
  "a page whose game comes without its %s says so, and one tap fetches it",
  async (type, { phone }) => {
    const game = `**/assets/index-*.${type}`;
    await phone.page.route(game, route => route.abort("internetdisconnected"));
    await phone.open("#/journal");
    await phone.see("Check your connection and try again.");
    await phone.page.unroute(game);
    await phone.tap("[role=alert] button");
    // The journal shows that the address survived the failed start.
    await phone.see(".journalView");
  },
);

test("where the thread that sends the requests can't start, the page sends them itself", async ({
  phone,
}) => {
  await phone.page.route("**/postWorker*", route => route.abort());
  await phone.open();
  await phone.see("Tap to edit trap");
  // An empty list proves that the game came up without any worker.
  expect(phone.page.workers()).toEqual([]);
});

test("without motion, a phone that is turned has its new sizes at once", async ({ phone }) => {
  const { page } = phone;
  await page.emulateMedia({ reducedMotion: "reduce" });
  await phone.open("#/camp");
  await phone.see(".campView");
  // The listener has to be there before the size changes. Its promise is kept on the window,
  // because this call ends before the turn.
  await page.evaluate(() => {
    const fontSizes = new Promise(resolve => {
      const read = () => getComputedStyle(document.documentElement).fontSize;
      addEventListener("resize", () => {
        // Reads the size at once and again after 300 milliseconds; a size that glides to its end
        // would give two values.
        const first = read();
        setTimeout(() => resolve([first, read()]), 300);
      });
    });
    Object.assign(window, { fontSizes });
  });
  await page.setViewportSize({ width: 844, height: 390 });
  // `evaluate` waits for the promise, so this holds until the second reading is done.
  const fontSizes = await page.evaluate(() => Reflect.get(window, "fontSizes"));
  expect(fontSizes).toEqual(["9.5px", "9.5px"]);
});

test("the place itself lies below a short page", async ({ phone }) => {
  await phone.open("#/friendscategory");
  await phone.see(".surroundings .ground img");
});
