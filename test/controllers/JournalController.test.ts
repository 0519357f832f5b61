/*
 * Opens the journal and its theme selector as the player would and reads them from the document,
 * with the server's replies laid down beforehand. The variable screen holds the view now open;
 * visit compares it with the former one to know that the next has arrived. Entries are kept
 * between pages until the player is updated or a session starts, so the number of requests matters
 * as much as what is shown. The set-up before each test sends such an update, and no test begins
 * with entries left over.
 */
import { render } from "lit-html";
import { beforeEach, describe, expect, test, vi } from "vitest";
import { JournalController } from "#controllers/JournalController";
import { Dispatcher } from "#core/Dispatcher";
import { readJournalEntry } from "#models/JournalRecords";
import type { View } from "#ui/View";
import { processSpecialEntries } from "#views/JournalView";
import { giveCatalogue } from "../catalogue";
import { settled, tap, textOf } from "../screen";
import { answer, requests } from "../server";

vi.mock("#views/GameView", () => ({ GameView: class {} }));

let screen: View | undefined;
// The queries below search the whole document, so the former screen is closed before the next one
// is appended.
Dispatcher.on("ui.gameContent", view => {
  screen?.close();
  screen = view.render();
  document.body.append(view.element);
});

/**
 * The timestamp also forms the header. With entries numbered from 0, the first header on a page
 * tells at which offset the page begins.
 */
const entry = (timestamp: number) => ({
  timestamp,
  classes: "entry",
  models: {},
  header: `<b>Entry ${timestamp}</b>`,
  text: "",
  image: null,
});
const entries = (count: number) => Array.from({ length: count }, (_, index) => entry(index));

/** Opens a screen and waits until it has come. */
async function visit(open: () => void): Promise<void> {
  // Remembered before opening, because the new view may arrive during the call itself. Comparing
  // objects also works when the same kind of screen opens twice.
  const former = screen;
  open();
  await vi.waitFor(() => expect(screen).not.toBe(former));
}
const openPage = (page?: string) => visit(() => JournalController.showJournalList(page));

const headers = () =>
  [...document.querySelectorAll(".journalHeader")].map(header => header.textContent);
/**
 * Gives undefined when the pager has no such link, which is how the tests express a missing
 * direction.
 */
const linkOf = (text: string) =>
  [...document.querySelectorAll(".pager a")]
    .find(link => link.textContent === text)
    ?.getAttribute("href");

beforeEach(() => {
  giveCatalogue({
    mice: [{ mouse_id: 7, type: "grey", group: "common", thumbnail: "g.png", name: "Grey" }],
  });
  // This stands for the reply to a hunt, which has a player in it, like all others.
  Dispatcher.trigger("session.updateUser", {} as never);
});

describe("the entries", () => {
  test("come in one request for all pages, and anew after the player has changed", async () => {
    answer("get/journalentries/me", { entries: entries(72), theme: "theme_classic" });
    await openPage();
    expect(headers()).toHaveLength(15);
    expect([linkOf("Previous"), linkOf("Next")]).toEqual([undefined, "#/journal/1"]);

    await openPage("4");
    // Pages count from 0 and hold 15. Page 4 begins after 60 entries, so 12 of the 72 are left for
    // it, cut from the reply that page 0 already fetched.
    expect(headers()).toHaveLength(12);
    expect(headers()[0]).toBe("Entry 60");
    expect([linkOf("Previous"), linkOf("Next")]).toEqual(["#/journal/3", undefined]);
    expect(document.querySelector(".endOfJournal")).not.toBeNull();
    expect(requests.map(({ fields }) => fields)).toEqual([
      expect.objectContaining({ offset: "0", limit: "72", return_user: "true" }),
    ]);

    Dispatcher.trigger("session.updateUser", {} as never);
    // The update has made the kept entries stale, so even a page that they cover is requested
    // again. The start of a session has the same effect.
    await openPage("1");
    expect(requests).toHaveLength(2);

    // Another player logs in.
    Dispatcher.trigger("session.starting");
    await openPage("1");
    expect(requests).toHaveLength(3);
  });

  // Fourteen entries leave the page short, so there is no link onwards. Exactly 15 fill it and do
  // give a link, to a page with no entries that carries only the end mark.
  test.each([
    [14, undefined, [14, false, undefined]],
    [15, undefined, [15, false, "#/journal/1"]],
    [15, "1", [0, true, undefined]],
  ])("%i of them, page %s", async (count, page, expected) => {
    answer("get/journalentries/me", { entries: entries(count) });
    await openPage(page);
    const isEnd = document.querySelector(".endOfJournal") !== null;
    expect([headers().length, isEnd, linkOf("Next")]).toEqual(expected);
  });

  test("after a hunt the open journal begins again at its first page", async () => {
    answer("get/journalentries/me", { entries: entries(40) });
    await openPage("2");
    const navigate = vi.fn();
    const scroll = vi.fn();
    Dispatcher.on("route.navigate", navigate);
    Dispatcher.on("ui.scrollTo", scroll);
    answer("get/journalentries/me", { entries: [entry(100), ...entries(40)] });
    // The journal counts as open by this address. The reply then brings the list back to its
    // start, which the link to page 1 confirms, and replaces the address instead of adding a step
    // to the history.
    location.hash = "#/journal/1";
    Dispatcher.trigger("ui.hornResultOverlayClosed");
    await vi.waitFor(() => expect(headers()[0]).toBe("Entry 100"));
    expect(linkOf("Next")).toBe("#/journal/1");
    expect(navigate).toHaveBeenCalledWith("journal", { replace: true });
    expect(scroll).toHaveBeenCalledWith({ target: screen?.element });

    // The answer comes on the way to another screen.
    answer("get/journalentries/me", { entries: entries(40) });
    location.hash = "#/journaltheme";
    Dispatcher.trigger("ui.hornResultOverlayClosed");
    // The entries are still renewed when the player is on the way elsewhere, but the address is
    // left alone: navigate stays at one call.
    await vi.waitFor(() => expect(headers()[0]).not.toBe("Entry 100"));
    expect(navigate).toHaveBeenCalledTimes(1);

    // The answer comes when another player has logged in.
    Dispatcher.trigger("ui.hornResultOverlayClosed");
    screen?.close();
    Dispatcher.trigger("session.starting");
    await vi.waitFor(() => expect(requests).toHaveLength(4));
    await settled();
    expect(navigate).toHaveBeenCalledTimes(1);
    await openPage();
    expect(requests).toHaveLength(5);
    // The listener and the address would otherwise carry over into later tests.
    Dispatcher.off("route.navigate", navigate);
    location.hash = "";
  });
});

// A known mouse gives both its picture and a link made of its group and type. Mouse 9 isn't in the
// catalogue, so the entry's own picture is used, without a link. An entry of a plain class shows
// no picture even if it has one.
test.each<[string, object, string | undefined, string | undefined]>([
  ["a catch", { classes: "entry catchsuccess", models: { ModelMouse: 7 } }, "g.png", "grey"],
  [
    "a catch that the catalogue lacks",
    { classes: "catchsuccess", models: { ModelMouse: 9 }, image: { val: "own.png" } },
    "own.png",
    undefined,
  ],
  ["a picture of its own", { classes: "custom", image: { val: "own.png" } }, "own.png", undefined],
  ["any other entry", { classes: "entry", image: { val: "own.png" } }, undefined, undefined],
])("the thumbnail of %s", (_name, record, picture, mouse) => {
  const row = document.createElement("div");
  render(processSpecialEntries(readJournalEntry({ ...entry(1), ...record })), row);
  expect(row.querySelector("img")?.getAttribute("src")).toBe(picture);
  const href = row.querySelector(".clickableMouse")?.getAttribute("href");
  // Without a mouse both sides are undefined: the optional chain finds no link, and && stops
  // before an address is built.
  expect(href).toBe(mouse && `#/mice/common/${mouse}`);
});

describe("the themes", () => {
  const theme = (type: string, can_equip: boolean, tag_types: string[], display_order: number) => ({
    type,
    name: type,
    category: "travel",
    thumb: "",
    description: "",
    unlock_hint: "Earn it",
    can_equip,
    tag_types,
    display_order,
  });
  const themes = {
    active_journal_theme: "theme_a",
    categories: [{ type: "travel", name: "Travel" }],
    tags: [
      { type: "general", name: "General", display_order: 9 },
      // Without a name its type has to do.
      { type: "old", display_order: 1 },
    ],
    theme_list: [
      theme("theme_locked", false, ["old"], 1),
      theme("theme_b", true, ["old"], 3),
      theme("theme_a", true, [], 2),
      theme("theme_c", true, ["old", "general"], 1),
    ],
  };
  const text = (selector: string) => textOf(document.querySelector(selector));
  // The same place holds either a button or a plain state, so the selector accepts both.
  const equipButton = () => text(".journalText :is(.buttonText, .state)");

  beforeEach(async () => {
    answer("get/journalthemes/me", { themes });
    await visit(() => JournalController.showThemeSelector());
  });

  test("stand under their tags, those that the player has first", () => {
    const groups = [...document.querySelectorAll(".journalThemeSelectorView-tagGroup")].map(group =>
      group.textContent?.split(/\s+/).filter(Boolean).join(" "),
    );
    // Unlocked themes come first, then display_order decides: theme_locked has 1 but stands behind
    // theme_b with 3. theme_a has no tag and falls under General. theme_c appears in both groups,
    // yet the tab counts it once, giving 3 unlocked.
    expect(groups).toEqual([
      "General 2 / 2 theme_c theme_a",
      "old 2 / 3 theme_c theme_b theme_locked",
    ]);
    expect(text(".clickableTab")).toBe("Travel (3)");
  });

  test("can be looked at, and chosen when unlocked", async () => {
    expect(equipButton()).toBe("Active");
    // A tap only previews a theme. The active one changes with .clickToSetTheme, which is why a
    // locked theme can be opened to read its hint.
    tap("[data-type=theme_locked]");
    expect(equipButton()).toBe("Locked");
    expect(text(".journalThemeSelectorView-unlockHint")).toBe("Earn it");

    answer("action/changejournaltheme/theme_b", {});
    tap("[data-type=theme_b]");
    tap(".clickToSetTheme");
    // Checked without waiting: the label has to change in the tap itself, before the server has
    // replied.
    expect(equipButton()).toBe("Setting...");
    await vi.waitFor(() => expect(equipButton()).toBe("Active"));
  });

  test("stay as they were when the server refuses or fails", async () => {
    const showBox = vi.fn();
    Dispatcher.on("ui.showMessageBox", showBox);
    const error = { code: 400, message: "Not yours." };
    answer("action/changejournaltheme/theme_c", { error }, { status: 400 });
    tap("[data-type=theme_c]");
    tap(".clickToSetTheme");
    await vi.waitFor(() => expect(showBox).toHaveBeenCalledOnce());
    // A refusal shows the server's own message, and the theme can be selected again.
    expect(showBox.mock.calls[0]?.[0]).toMatchObject({ title: "Oops.", message: "Not yours." });
    expect(equipButton()).toBe("Select");

    answer("action/changejournaltheme/theme_c", "", { status: 500 });
    answer("get/user/me", {});
    tap(".clickToSetTheme");
    // Makes the next wait meaningful. The label was "Select" before the tap as well, so without
    // seeing "Setting..." first, the wait could pass before the failure had been handled.
    expect(equipButton()).toBe("Setting...");
    await vi.waitFor(() => expect(equipButton()).toBe("Select"));
  });
});

test("themes that haven't come are asked for again", async () => {
  answer("get/journalthemes/me", {});
  // The reply holds no themes, yet a screen still has to arrive, or visit would time out. Such an
  // empty result isn't kept, so the second visit sends its own request.
  for (let time = 0; time < 2; time += 1) await visit(() => JournalController.showThemeSelector());
  expect(requests.map(({ path }) => path)).toEqual(Array(2).fill("get/journalthemes/me"));
});
