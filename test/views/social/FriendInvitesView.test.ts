/*
 * Checks the page of received friend requests and the search for a hunter by number. The helper
 * loads the hunters before it builds the invites page, and its tap clicks a button, agrees to the
 * latest box and lets the replies settle. The tests follow requests as they are accepted, ignored,
 * refused or left without a reply, and expect a link to finding friends when none is left.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { countNewFriendInvites } from "#core/player/friendInvites";
import { Hunters } from "#core/player/Hunters";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { FindFriendsView } from "#views/social/FindFriendsView";
import { FriendInvitesView } from "#views/social/FriendInvitesView";
import { giveCatalogue } from "../../catalogue";
import { boxes, settled, textOf } from "../../screen";
import { answer, requests } from "../../server";

/**
 * The reply is registered under this whole path, so the fields and their order must match what
 * Hunters asks for.
 */
const FIELDS =
  "get/userdata/user_id,firstname,middlename,lastname,gender,environment_id,title_id,last_active_date";

async function open(...snuids: string[]) {
  answer(FIELDS, Object.fromEntries(snuids.map(id => [id, { firstname: `Hunter ${id}` }])));
  // The view is given nothing but ids, so the hunters must be known before it is built. This is
  // also the first request sent, which a later test skips.
  await Hunters.fetch(snuids);
  const view = new FriendInvitesView({ snuids }).render();
  const tap = async (selector: string) => {
    view.element.querySelector<HTMLElement>(selector)?.click();
    boxes.at(-1)?.buttonCallback?.(() => {});
    await settled();
  };
  return { view, tap };
}

beforeEach(() => {
  giveCatalogue({});
  Session.setUser(new UserModel({ friend_invite_ids: [17, 42, 23] }));
});

// Opening the page marks 17, 42 and 23 as seen. In the next list, 43 alone is new, whatever the
// order.
test("requests are seen as soon as the page opens", async () => {
  await open("a");
  const user = new UserModel({ friend_invite_ids: [17, 43, 42] });
  expect(countNewFriendInvites(user)).toBe(1);
});

test("answered requests go, and after the last one the way leads to finding friends", async () => {
  answer("action/friends", {});
  const { view, tap } = await open("a", "b");
  // Started after the page has loaded. The fake clock moves on with real time, so that the awaits
  // in tap still finish, and can also be pushed ahead below.
  vi.useFakeTimers({ shouldAdvanceTime: true });
  await tap(".acceptButton");
  expect(textOf(view.element.querySelector(".answered"))).toContain("Accepted");
  // The accepted row is still on the page for a while, so it has to be left out to reach the
  // second hunter.
  await tap(".hunterRow:not(.answered) .ignoreButton");
  expect(requests.slice(1).map(({ fields }) => [fields.action, fields.sn_user_id])).toEqual([
    ["accept", "a"],
    ["ignore", "b"],
  ]);
  // Two seconds are enough for the answered rows to go and the link to appear.
  vi.advanceTimersByTime(2000);
  expect(view.element.querySelector("a[href='#/findfriends']")).toBeTruthy();
});

test("an answer that got no reply counts all the same if the hunter is a friend now", async () => {
  answer("action/friends", "", { status: 500 });
  answer("get/user/me", {});
  // The accept request failed with status 500, but the profile now says accepted, which decides.
  answer("get/profile", { request_css_class: "accepted" });
  const { view, tap } = await open("a");
  await tap(".acceptButton");
  await vi.waitFor(() =>
    expect(textOf(view.element.querySelector(".answered"))).toContain("Accepted"),
  );
});

test("requests of hunters who are gone don't count", async () => {
  answer("action/friends", {});
  await open("a");
  const find = ({ element }: FriendInvitesView) => element.querySelector("a[href='#/findfriends']");
  // Neither id was loaded by open, so no row is left and the link appears at once. In the next
  // view hunter "a" still waits for an answer and holds it back.
  expect(find(new FriendInvitesView({ snuids: ["gone", "lost"] }).render())).toBeTruthy();
  const view = new FriendInvitesView({ snuids: ["gone", "a"] }).render();
  expect(find(view)).toBeNull();
  vi.useFakeTimers({ shouldAdvanceTime: true });
  view.element.querySelector<HTMLElement>(".ignoreButton")?.click();
  boxes.at(-1)?.buttonCallback?.(() => {});
  await settled();
  vi.advanceTimersByTime(2000);
  expect(find(view)).toBeTruthy();
});

// When accepting fails, the server's own message is shown unless it is empty. When ignoring fails,
// the standard text is shown even if the server gave a reason.
test.each([
  ["accept", "This hunter has too many friends.", "This hunter has too many friends."],
  ["accept", "", "Not able to accept friend request. Try again later."],
  ["ignore", "Why?", "Not able to ignore friend request. Try again later."],
])("a failure to %s is told (%o), and the request stays", async (action, message, told) => {
  answer("action/friends", { error: { code: 400, message } }, { status: 400 });
  // The profile still offers the request, so the row must not turn into an answered one.
  answer("get/profile", { request_css_class: "canAccept" });
  const { view, tap } = await open("a");
  await tap(`.${action}Button`);
  const place = document.createElement("div");
  const { render } = await import("lit-html");
  // The message may be a template rather than plain text, so it is rendered before its text is
  // compared.
  render(boxes.at(-1)?.message, place);
  expect([boxes.at(-1)?.title, textOf(place)]).toEqual(["Friend Request", told]);
  expect(view.element.querySelector(".answered")).toBeNull();
});

// An empty, zero or negative number is turned down without a request. For 77 the server is asked:
// code 101 is told as no such hunter, any other failure, here 500, as a passing one.
test.each([
  ["", undefined, "No user matching this hunter ID."],
  ["0", undefined, "No user matching this hunter ID."],
  ["-3", undefined, "No user matching this hunter ID."],
  ["77", 101, "No user matching this hunter ID."],
  ["77", 500, "Could not find user. Try again later."],
])("looking for hunter %o, error %s", async (number, code, told) => {
  answer("get/usersnuid/77", { error: { code, message: "" } }, { status: 400 });
  const { element } = new FindFriendsView({ model: new UserModel({ user_id: 5 }) }).render();
  const input = element.querySelector("input") as HTMLInputElement;
  input.value = number;
  element.querySelector<HTMLElement>(".searchButton")?.click();
  await settled();
  expect([boxes[0]?.title, boxes[0]?.message]).toEqual(["Find Friend", told]);
  expect(requests).toHaveLength(code ? 1 : 0);
});
