/*
 * Runs the tournament panel against a fake clock and a fake server, and checks the countdown, the
 * standing and the invites. The listeners set before each test carry server replies back into the
 * shared user, so a question asked at zero can change the very panel that asked it. Each test
 * opens one view, which is closed afterwards so that its timers end with it. The invites follow a
 * longer path: a tap opens a friend list, a pick opens a question, and the answer to it sends the
 * request.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from "vitest";
import { showSearchableFriendsList } from "#controllers/showSearchableFriendsList";
import { Dispatcher } from "#core/Dispatcher";
import { RESTClient } from "#core/RESTClient";
import { UserModel } from "#models/UserModel";
import type { CurrentTournament } from "#models/UserRecord";
import { CampTournamentView } from "#views/CampTournamentView";
import { boxes, textOf, texts } from "../screen";
import { answer, requests } from "../server";

/**
 * The name arrives with its ampersand escaped, and an invite is expected to send it back just so.
 */
const TOURNAMENT = {
  tournament_id: 7,
  tournament_type: "tournament",
  name: "Rind &amp; Roll",
  duration: 2,
  team_members_online: 2,
  team_members_in_tournament: 3,
  max_team_members: 5,
};

let user: UserModel;
let view: CampTournamentView;

/**
 * Keeps the user and the view in the shared variables, because change and the clean-up work on
 * them.
 */
function open(more: Partial<CurrentTournament>): void {
  user = new UserModel({ current_tournament: { ...TOURNAMENT, ...more } });
  view = new CampTournamentView({ model: user }).render();
}
const text = () => textOf(view.element);
/**
 * Null passes through the && unchanged and takes the tournament away; anything else is laid over
 * the full record, so a test names just what differs.
 */
const change = (more: Partial<CurrentTournament> | null) =>
  user.set(user.parse({ current_tournament: more && { ...TOURNAMENT, ...more } }));
/**
 * The asynchronous form lets promises settle between timers, so replies that the countdown has
 * asked for are taken in while the time passes.
 */
const pass = (seconds: number) => vi.advanceTimersByTimeAsync(seconds * 1000);

beforeEach(() => {
  vi.useFakeTimers();
  // Stands in for the session: without it a reply would never reach the user and the panel would
  // not change.
  Dispatcher.on("session.updateUser", record => user.set(user.parse(record)));
  Dispatcher.on("ui.pickFriend", showSearchableFriendsList);
});
afterEach(() => {
  view.close();
  // Called without a name it drops the listeners altogether; otherwise those of beforeEach would
  // pile up and answer more than once.
  Dispatcher.off();
});

describe("the countdown", () => {
  test.each([
    ["pending", "Starts in: 2s", "Starting..."],
    ["active", "2s", "Ending..."],
  ])(
    "of a tournament that is %s asks once at zero, then every 65 seconds",
    async (status, before, after) => {
      // The server keeps saying 0 seconds, so the panel stays at its end and has a reason to ask
      // again.
      answer("get/user/me", {
        current_tournament: { ...TOURNAMENT, status, seconds_remaining: 0 },
      });
      open({ status, seconds_remaining: 3 });
      // With 3 seconds to go, one second leaves "2s" and no request, and two more bring zero and
      // the first request. After another 64 seconds there is still one; the 65th second brings the
      // second.
      await pass(1);
      expect([text(), requests.length]).toEqual([expect.stringContaining(before), 0]);
      await pass(2);
      expect([text(), requests.length]).toEqual([expect.stringContaining(after), 1]);
      await pass(64);
      expect(requests.length).toBe(1);
      await pass(1);
      expect(requests.length).toBe(2);
      // A closed view must not take up a new countdown, even when a reply offers one that would
      // end after a second.
      view.close();
      change({ status, seconds_remaining: 1 });
      await pass(200);
      expect(requests.length).toBe(2);
    },
  );

  test("goes on with what the server tells at its end", async () => {
    answer("get/user/me", {
      current_tournament: { ...TOURNAMENT, status: "active", seconds_remaining: 7200 },
    });
    open({ status: "pending", seconds_remaining: 1 });
    // The first second ends the countdown and fetches 7200 seconds; the other takes one off, and
    // 7199 seconds read as "1h 59m".
    await pass(2);
    expect(text()).toContain("1h 59m");
    await pass(100);
    expect(requests.length).toBe(1);
  });

  test.each([
    ["complete", { ...TOURNAMENT, status: "complete", seconds_remaining: 0 }],
    ["gone", null],
  ])("asks no more when the tournament is %s", async (_state, current_tournament) => {
    answer("get/user/me", { current_tournament });
    open({ status: "active", seconds_remaining: 1 });
    // Long enough for three more questions at 65-second intervals, so a single request shows that
    // the asking has stopped.
    await pass(200);
    expect([text(), requests.length]).toEqual(["", 1]);
  });

  test("shows no failure, and asks again", async () => {
    const failed = vi.fn();
    RESTClient.on("api.failure", failed);
    answer("get/user/me", {}, { status: 500 });
    open({ status: "active", seconds_remaining: 1 });
    // The first question comes after 1 second and the next one after 1 + 65 = 66, so 70 seconds
    // hold two. The 500 must not surface as a failure, since the player has not asked for
    // anything.
    await pass(70);
    expect(requests.length).toBe(2);
    expect(failed).not.toHaveBeenCalled();
    RESTClient.off("api.failure", failed);
  });

  test("doesn't begin without time left, and ends with the tournament", async () => {
    open({ status: "pending", seconds_remaining: 0 });
    // A tournament that opens at zero has no countdown to finish, so nothing is asked. The one
    // started next is removed before its first second has passed.
    await pass(100);
    change({ status: "active", seconds_remaining: 5 });
    change(null);
    await pass(100);
    expect([text(), requests.length]).toEqual(["", 0]);
  });
});

// One member alone gets no colour, two or more get yellow, and a full team gets green. Being
// complete goes first: 1 of 1 is green.
test.each([
  [1, 3, ""],
  [2, 3, "yellow"],
  [3, 3, "green"],
  [1, 1, "green"],
])("%i of %i online", (team_members_online, team_members_in_tournament, className) => {
  open({ status: "active", seconds_remaining: 9, team_members_online, team_members_in_tournament });
  const online = view.element.querySelector(".standing > :last-child");
  expect(online?.className.replace("panel", "").trim()).toBe(className);
});

// Numbers are grouped by thousands, while strings are shown as they come. A rank of 0 means that
// there is none yet and reads "-", but a score of 0 is a real score.
test.each([
  [3, 12_345, ["3", "12,345"]],
  ["3rd", "12,345", ["3rd", "12,345"]],
  [0, 0, ["-", "0"]],
])("the rank %j and the score %j", (rank, score, shown) => {
  open({ status: "active", seconds_remaining: 9 });
  change({ status: "active", rank, score } as object);
  expect(texts(".standing .value", view.element).slice(0, 2)).toEqual(shown);
});

test.each(["pending", "active"])("a missing count of the %s one is 0", status => {
  const none = null as never;
  const counts = { team_members_online: none, team_members_in_tournament: none };
  open({ status, seconds_remaining: 9, ...counts, max_team_members: none });
  expect(text()).toContain("0/0");
});

describe("an invite", () => {
  /** Taps the button, then the only friend in the list that opens, then "Invite". */
  async function invite(button: string): Promise<void> {
    vi.useRealTimers();
    // The listener has to be there before the button is tapped, or the list could open unnoticed
    // and the promise would stay pending.
    const picked = new Promise<void>(resolve => {
      Dispatcher.on("ui.gameContent", list => {
        list.render().element.querySelector<HTMLElement>(".inventorySearchRow")?.click();
        resolve();
      });
    });
    view.element.querySelector<HTMLElement>(button)?.click();
    // The list takes the camp's place.
    view.close();
    await picked;
    boxes[0]?.buttonCallback?.(() => {});
    // The first box is the question, the second tells how the request went.
    await vi.waitFor(() => expect(boxes.length).toBe(2));
  }

  test.each([
    ["tournament", "Invite Bo <3 to tournament?", "TournamentInvite"],
    ["train", "Invite Bo <3 to train?", "TrainInvite"],
  ])("to a %s", async (tournament_type, question, title) => {
    // A list of one friend may come as a single record.
    answer("get/friends/me/sn_user_id,name", { snuid: "wx_bo", name: "Bo <3" });
    answer("action/tournament", {});
    open({ tournament_type, status: "pending", seconds_remaining: 100 });
    await invite(".inviteFriend");
    expect(boxes).toMatchObject([
      { title: "Invite Friend", message: question },
      { title, message: "Successfully invited Bo <3" },
    ]);
    // The fields are compared as strings, the id and is_train among them.
    expect(requests.at(-1)?.fields).toMatchObject({
      action: "send_friend_invite",
      tournament_id: "7",
      tournament_name: "Rind &amp; Roll",
      snuid: "wx_bo",
      is_train: String(tournament_type === "train"),
    });
  });

  test("of a team member asks for no list, and a refusal says what may be wrong", async () => {
    answer("action/tournament", { error: { code: 400, message: "No." } }, { status: 400 });
    // The list can be filled from this record, so no friend list is fetched and the invite is the
    // single request.
    const available_team_members_mobile = { 3: { snuid: "wx_bo", name: "Bo" } } as never;
    open({ status: "pending", seconds_remaining: 100, available_team_members_mobile });
    await invite(".inviteTeam");
    // The server's own "No." is not shown; the player gets a hint instead.
    expect(boxes[1]).toMatchObject({
      title: "Oops!",
      message: "Check that you haven't already invited this player, then try again.",
    });
    expect(requests.map(({ fields }) => fields.action)).toEqual(["send_team_invite"]);
  });
});
