/*
 * Checks the scoreboard page from route parameters to request, rows and links. The list of boards
 * is fetched separately from the ranking itself, and the page needs both: the list gives the names
 * and the choice of boards, the ranking gives the rows. Each test stubs the ranking under its
 * board's name before it shows the page, then reads the result as text or looks at the last
 * request.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { ScoreboardController } from "#controllers/ScoreboardController";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { giveCatalogue } from "../catalogue";
import { settled, showScreens, tap, textOf, texts } from "../screen";
import { answer, requests, silence } from "../server";

vi.mock("#views/GameView", () => ({ GameView: class {} }));

showScreens();

/**
 * Boards may lie directly in the list or in nested groups, and their names come with HTML
 * entities, so "&amp;" must read as "&" on the page.
 */
const KEYS = { points: "Points", Hunting: { Crowns: { gold: "Gold &amp; Silver" } } };
/**
 * The fraction shows the rounding: 1234.6 is displayed as 1,235.
 */
const entry = (more: object = {}) => ({ snuid: "wx_otto", name: "Otto", value: 1234.6, ...more });

/**
 * Taken off the controller and called on its own, so the method must not depend on this.
 */
const { showScoreboard } = ScoreboardController;
const linkOf = (text: string) =>
  [...document.querySelectorAll("a")].find(link => textOf(link) === text)?.getAttribute("href");
const paths = () => requests.map(({ path }) => path);

beforeEach(() => {
  giveCatalogue({});
  const user = new UserModel({ sn_user_id: "wx_me", title_id: 1 } as never);
  vi.spyOn(Session, "getUser").mockReturnValue(user);
  answer("get/scoreboards", KEYS);
});

test("the boards are asked for until they have come, once for all who wait for them", async () => {
  const countAsked = () => paths().filter(path => path === "get/scoreboards").length;
  answer("get/scoreboard/points", { rankings: { 1: entry() } });
  // A failure must not be kept as the answer: the page stays without rows, and the next call asks
  // again.
  answer("get/scoreboards", { error: { code: 0 } }, { status: 500 });
  await showScoreboard({});
  expect([countAsked(), texts(".pictureRow").length]).toEqual([1, 0]);

  // The reply is held back until arrive is called. The first call isn't awaited, since it can't
  // finish before that; settled lets it send its request, so the second call finds one under way
  // and joins it.
  let arrive = (_: object) => {};
  answer("get/scoreboards", new Promise<object>(resolve => (arrive = resolve)));
  showScoreboard({});
  await settled();
  const second = showScoreboard({});
  await settled();
  arrive(KEYS);
  await second;
  // Two requests in all, the failed one and the one both callers shared, and a single row on the
  // page. A later call finds the boards there and asks no more.
  expect([countAsked(), texts(".pictureRow").length]).toEqual([2, 1]);
  await showScoreboard({});
  expect(countAsked()).toBe(2);
});

test("a ranking tells ranks, names and values, and leads to all others", async () => {
  answer("get/scoreboard/gold", {
    me: { rank: 1011, value: 7 },
    rankings: {
      51: entry(),
      52: entry({ snuid: "wx_hidden", name: null }),
      53: entry({ snuid: "wx_me", name: "Shrouded Figure" }),
    },
    has_next_page: true,
    has_weekly: true,
  });
  await showScoreboard({ scope: "friends", type: "gold", time_frame: "weekly", page: "3" });
  expect(texts(".pictureRow")).toEqual([
    "1,011th You 7 Gold & Silver",
    "51st Otto 1,235 Gold & Silver",
    "52nd Shrouded Figure 1,235 Gold & Silver",
    "53rd You 1,235 Gold & Silver",
  ]);
  // The limit is the end of the range, not its size: with 25 rows a page, page 3 starts at 50 and
  // ends at 75.
  expect(requests.at(-1)?.fields).toMatchObject({
    filter: "1",
    offset: "50",
    limit: "75",
    time_frame: "weekly",
  });
  // Paging keeps scope, board and time frame. Changing one of these starts at page 1 again,
  // because page 3 of one ranking means nothing in another.
  expect(["Previous", "Next", "All", "All time"].map(linkOf)).toEqual([
    "#/scoreboard/friends/gold/weekly/2",
    "#/scoreboard/friends/gold/weekly/4",
    "#/scoreboard/all/gold/weekly/1",
    "#/scoreboard/friends/gold/alltime/1",
  ]);
  expect(document.querySelector(".me a")?.getAttribute("href")).toBe("#/profile/wx_me");
  // Groups are in the selection only as headings, so they can't be chosen.
  expect(texts("option:disabled")).toEqual(["Hunting", "Crowns"]);
});

test("a board without weeks has all of its time; nothing found is said", async () => {
  answer("get/scoreboard/points", { me: null, rankings: null, has_weekly: false });
  // Weekly is asked for, but the reply says that this board has no weeks, so "All time" is shown
  // as active and no weekly link is offered.
  await showScoreboard({ time_frame: "weekly" });
  expect(texts(".clickableTab.active")).toEqual(["Main", "All time", "All"]);
  expect(linkOf("Weekly")).toBeUndefined();
  expect([texts(".me").length, texts(".emptyPage")[0]]).toEqual([0, "No results found."]);
});

test("a name is looked for on the first page; without one the ranking is there again", async () => {
  answer("get/scoreboard/points", { rankings: { 1: entry() } });
  await showScoreboard({ page: 4 });
  tap(".searchToggle");
  expect(texts(".pictureRow")).toEqual([]);
  // Searching with an empty field closes the search and brings the rows back.
  tap(".doSearchButton");
  expect(texts(".pictureRow")).toHaveLength(1);
  tap(".searchToggle");
  const field = document.querySelector<HTMLInputElement>(".searchTermInput");
  if (field) field.value = "Ott";
  answer("get/scoreboard/points", silence);
  tap(".doSearchButton");
  await settled();
  // The page was opened at 4, yet a search covers the range from 0 to 25; keeping the old offset
  // would skip the first matches.
  expect(requests.at(-1)?.fields).toMatchObject({ search_term: "Ott", offset: "0", limit: "25" });
});

test("from what was found by name a link leads to the whole ranking, whose address it has", async () => {
  const went = vi.fn();
  Dispatcher.on("route.navigate", went);
  answer("get/scoreboard/points", { rankings: { 1: entry() } });
  await showScoreboard({ search_term: "Ott" });
  // The active tab leads to the address the page already has. Without force the router would see
  // no change and leave the search results standing.
  tap(".clickableTab.active[href]");
  expect(went).toHaveBeenLastCalledWith(
    "#/scoreboard/all/points/alltime/1",
    expect.objectContaining({ force: true }),
  );
});
