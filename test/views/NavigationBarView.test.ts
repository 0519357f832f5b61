/*
 * Covers the bar at the foot of the game: the badges for news and friend requests, the tray behind
 * More, and where each button leads. The helper sets a player in the Session, then draws the bar,
 * and the tests change that same player or fire Dispatcher events and read the bar again.
 * Navigation is seen through the "route.navigate" event. The address matters as well, so it is put
 * back to the camp before each test.
 */
import { afterEach, beforeEach, describe, expect, test } from "vitest";
import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { configureFrame } from "#core/screen/frameParts";
import { UserSettings } from "#core/UserSettings";
import { UserModel } from "#models/UserModel";
import { NavigationBarView } from "#views/NavigationBarView";
import { giveCatalogue } from "../catalogue";
import { settled } from "../screen";
import { answer, requests } from "../server";

const ENDED_TUTORIAL = { num_active_turns: 100 };

let user: UserModel;
let bar: NavigationBarView;

function open(record: object): void {
  user = new UserModel({ sn_user_id: "wx_1", user_id: 7, ...record });
  // The player must be in the Session before the bar is drawn, as the bar is given none itself.
  Session.setUser(user);
  bar = new NavigationBarView().render();
  // The tray has no rows before it was opened.
  tap(".more");
  tap(".more");
}

const find = (selector: string) => bar.element.querySelector<HTMLElement>(selector);
const tap = (selector: string) => find(selector)?.click();
const badge = (selector: string) => find(`${selector} .badge`)?.textContent;
const isTrayOpen = () => find(".extendedNavigation")?.classList.contains("show");
/**
 * Post 12 belongs to the category "ptc", whose posts the news badge leaves out.
 */
const posts = (...ids: number[]) => ids.map(id => ({ id, category: id === 12 ? "ptc" : "news" }));
/** Changes the player as a reply does. */
const tell = (sent: object) => user.set(user.parse(sent));

beforeEach(() => {
  Dispatcher.off();
  giveCatalogue({
    environments: [{ environment_id: 5, type: "town_of_duvidaz" }],
    titles: [{ title_id: 3, type: "recruit", display_order: 2 }],
  });
  history.replaceState(null, "", "#camp");
});

afterEach(() => {
  // The bar is closed before its player is taken away, so no bar of an earlier test is left to
  // react to that.
  bar.close();
  Session.clearUser();
});

describe("badges", () => {
  // Posts count from the top of the list while they are newer than the last one read: of 12, 11
  // and 9 after 10, only 11 counts. If the first post is the one read, a higher number further
  // down no longer matters.
  test.each([
    ["notes on new versions don't count", posts(12, 11, 9), 10, "1"],
    ["nothing is new", posts(9, 8), 10, undefined],
    ["the latest post is read, so all are", posts(10, 14), 10, undefined],
    ["the id comes as a text", posts(13, 11, 10), "10", "2"],
    ["there is no list", undefined, 10, undefined],
    ["nothing is known of what was read", posts(9), undefined, undefined],
  ])("news: %s", (_, gdn, last_read_id, count) => {
    open({ ...ENDED_TUTORIAL, news: { gdn, last_read_id } });
    expect([badge(".news"), badge(".more")]).toEqual([count, count]);
  });

  test("friend requests count from those that this device has seen", () => {
    // On the first visit nothing is remembered, so the requests present set the mark without a
    // badge. The highest id, 9, is stored even though it comes as text and isn't last.
    open({ ...ENDED_TUTORIAL, friend_invite_ids: [5, "9", 7] });
    expect(badge(".friends")).toBeUndefined();
    expect(Client.localStorage.getItem("last_read_friend_invite_id")).toBe("9");

    tell({ friend_invite_ids: [5, 7, 9, 12], news: { gdn: posts(4), last_read_id: 3 } });
    // Only 12 lies above the stored 9, and post 4 above 3; More shows the sum of both.
    expect([badge(".friends"), badge(".news"), badge(".more")]).toEqual(["1", "1", "2"]);

    // A list with gaps, as some servers write it.
    const invites = { 0: 5, 3: 12 };
    // An object with number keys is read like a list, so 12 is still found.
    tell({ friend_invite_ids: invites });
    expect(badge(".friends")).toBe("1");

    answer("action/settings", {});
    // Switching off the notice removes the friends badge and takes its share from the sum, leaving
    // the one for news.
    UserSettings.setEnabled("isFriendRequestNotificationEnabled", false);
    expect([badge(".friends"), badge(".more")]).toEqual([undefined, "1"]);
  });

  test("a tutorial player has a short tray and no badge until the tutorial ends", () => {
    // The key ends in the player's user_id, 7, and the 0 marks the intro as not completed.
    Client.localStorage.setItem("IntroV2Util::hasCompletedIntro:7", 0);
    open({ num_active_turns: 30, news: { gdn: posts(4), last_read_id: 3 } });
    expect([find(".gifts") !== null, find(".news"), badge(".more")]).toEqual([
      true,
      null,
      undefined,
    ]);

    user.set(ENDED_TUTORIAL);
    // The tray is rebuilt after this event: gifts gives way to news, and the held-back badge
    // appears.
    Dispatcher.trigger("intro.completed");
    expect([find(".gifts"), badge(".news"), badge(".more")]).toEqual([null, "1", "1"]);
  });
});

test("old news is passed over for a player who has read none, with one request at a time", async () => {
  // Each request puts its own resolve function here, so the test decides when the server answers.
  let reply = (_: object) => {};
  answer("action/newsposts", () => new Promise(resolve => (reply = resolve)));
  open({ ...ENDED_TUTORIAL, news: { gdn: posts(8, 7), last_read_id: 0 } });
  // The text "0" also means that nothing was read. The first request is still open, so post 9 must
  // not send a second.
  tell({ news: { gdn: posts(9, 8, 7), last_read_id: "0" } });
  expect(badge(".more")).toBeUndefined();
  expect(requests.map(request => request.fields.id)).toEqual(["8"]);

  // Gives the request time to reach the prepared answer, which sets reply; called earlier, it
  // would still be the empty function.
  await settled();
  reply({});
  await settled();
  // Any change to the player makes the bar look again, and now that the way is free, post 9 is
  // sent.
  user.set({ friend_invite_ids: [1] });
  expect(requests.map(request => request.fields.id)).toEqual(["8", "9"]);
});

describe("the bar", () => {
  test("marks the section of the screen and closes the tray", () => {
    open(ENDED_TUTORIAL);
    tap(".more");
    expect([isTrayOpen(), find(".more")?.getAttribute("aria-expanded")]).toEqual([true, "true"]);
    Dispatcher.trigger("navigate", { navButton: "friends" });
    expect(isTrayOpen()).toBe(false);
    // Whoever has arrived somewhere knows the game, and may be on another screen by then.
    Dispatcher.trigger("intro.completed");
    expect([...bar.element.querySelectorAll(".selected")]).toEqual([find(".friends")]);
    // A name that no button bears clears the old mark.
    Dispatcher.trigger("navigate", { navButton: "elsewhere" });
    expect(find(".selected")).toBeNull();
  });

  test("a locked More does nothing, the other locked buttons still lead on", () => {
    open(ENDED_TUTORIAL);
    const visits: unknown[] = [];
    Dispatcher.on("route.navigate", fragment => visits.push(fragment));
    configureFrame({ showMice: false, showSettings: false });
    // Settings from several calls add up, so this one must not unlock what the call before has
    // locked.
    configureFrame({ showCamp: true });
    tap(".more");
    tap(".mice");
    // The locked button loses its href, yet a tap on it still navigates.
    expect([isTrayOpen(), find(".mice")?.getAttribute("href"), visits]).toEqual([
      false,
      null,
      ["mice"],
    ]);
    configureFrame({ showSettings: true });
    tap(".more");
    expect(isTrayOpen()).toBe(true);
  });

  // The new page replaces the old one in the history when the player goes from one section to
  // another. From the camp, from an empty address or back to the camp, an entry is added instead.
  test.each([
    ["#camp", ".shoppes", "shops", false],
    ["", ".mice", "mice", false],
    ["#mice/event", ".shoppes", "shops", true],
    ["#mice/event", ".camp", "camp", false],
    ["#mice", ".travel", "map", true],
  ])(
    "from %j, %s opens %j; instead of the page before: %j",
    (address, button, fragment, replace) => {
      // An empty string would leave the address as it is, with the #camp set before each test, so
      // the bare path is used to drop the fragment.
      history.replaceState(null, "", address || location.pathname);
      open(ENDED_TUTORIAL);
      const visits: unknown[] = [];
      Dispatcher.on("route.navigate", (...visit) => visits.push(visit));
      tap(button);
      expect(visits).toEqual([[fragment, { trigger: true, replace }]]);
    },
  );

  test("a recruit's first journey leads to the town", () => {
    // Title 3 is the recruit. With 60 turns, Travel opens the town's own map page, 5; at 100 turns
    // it opens the general map.
    open({ num_active_turns: 60, title_id: 3 });
    const visits: unknown[] = [];
    Dispatcher.on("route.navigate", fragment => visits.push(fragment));
    tap(".travel");
    user.set({ num_active_turns: 100 });
    tap(".travel");
    expect(visits).toEqual(["map/5", "map"]);
  });
});
