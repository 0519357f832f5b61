/*
 * Checks tournament actions, invitations and prizes whose post ends in status 500, so that what is
 * fetched afterwards has to tell the outcome. Joining and leaving go by the player's own
 * tournaments, a declined invitation by the ones that still wait, and a prize by the team's
 * activities.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { actOnTeam } from "#actions/team";
import { actOnTournament, claimPrize } from "#actions/tournament";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { boxes } from "../screen";
import { answer } from "../server";

beforeEach(() => {
  answer("action/tournament", "", { status: 500 });
  answer("get/user/me", {});
});

// The same record means opposite things: with tournament 7 among the player's, joining was done
// and leaving was not.
test.each([
  ["join", { 7: 1 }, true],
  ["join", {}, false],
  ["leave", {}, true],
  ["leave", { 7: 1 }, false],
] as const)(
  "%s without an answer: the player is in %j, so it was done: %s",
  async (action, joined, isDone) => {
    answer("get/tournament/7", { tournaments: { tournament_id: 7, num_teams: 6 } });
    Session.setUser(new UserModel({ tournament_id: joined }));
    const success = vi.fn();
    const done = actOnTournament(action, { tournament_id: 7 }, { success });
    if (!isDone) await vi.waitFor(() => expect(boxes).toHaveLength(1));
    boxes[0]?.onClose?.();
    expect(await done).toBe(isDone);
    if (isDone) await vi.waitFor(() => expect(success).toHaveBeenCalledOnce());
    // The fetched tournament with its 6 teams is handed to `success`; after a failure there was no
    // call, hence undefined.
    expect(success.mock.calls[0]?.[0].tournaments?.num_teams).toBe(isDone ? 6 : undefined);
  },
);

test.each([
  ["no longer waits", [], true],
  ["still waits", [{ messageId: 31 }], false],
])("an invitation that was declined without an answer %s", async (_, waiting, isDone) => {
  answer("action/team", "", { status: 500 });
  answer("get/teamtournamentnotification/me", {
    teamNotification: waiting,
    tournamentNotification: waiting,
  });
  // A text here and the number 31 in the lists: the comparison has to bridge the types, or an
  // invitation that still waits would pass for declined.
  const message_id = "31";
  const answers = [
    actOnTournament("remove_invite", { message_id }),
    actOnTeam("removeInvite", { message_id }),
  ];
  // Both actions run side by side, so both boxes have to be up before the loop closes them.
  if (!isDone) await vi.waitFor(() => expect(boxes).toHaveLength(2));
  for (const box of boxes) box.onClose?.();
  expect(await Promise.all(answers)).toEqual([isDone, isDone]);
});

test("a prize that waits no longer was claimed, although the answer was lost", async () => {
  answer("get/team/me", { team: { activities: [{ tournament_id: 7, has_prize: 0 }] } });
  const success = vi.fn();
  claimPrize(7, success);
  await vi.waitFor(() => expect(success).toHaveBeenCalledOnce());
  // The server's 0 arrives as false in the list that `success` gets.
  expect(success.mock.calls[0]?.[0]).toMatchObject([{ tournament_id: 7, has_prize: false }]);
});
