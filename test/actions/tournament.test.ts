import { beforeEach, expect, test, vi } from "vitest";
import { actOnTournament, claimPrize } from "#actions/tournament";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { boxes } from "../screen";
import { answer } from "../server";

beforeEach(() => {
  answer("action/tournament", "", { status: 500 });
  answer("get/user/me", {});
});

test.each([
  ["join", { 7: 1 }, true],
  ["join", {}, false],
  ["leave", {}, true],
  ["leave", { 7: 1 }, false],
] as const)(
  "%s without an answer: the player is in %j, so it was done: %s",
  async (action, joined, isDone) => {
    Session.setUser(new UserModel({ tournament_id: joined }));
    const done = actOnTournament(action, { tournament_id: 7 });
    if (!isDone) await vi.waitFor(() => expect(boxes).toHaveLength(1));
    boxes[0]?.onClose?.();
    expect(await done).toBe(isDone);
  },
);

test("a prize that waits no longer was claimed, although the answer was lost", async () => {
  answer("get/team/me", { team: { activities: [{ tournament_id: 7, has_prize: 0 }] } });
  const success = vi.fn();
  claimPrize(7, success);
  await vi.waitFor(() => expect(success).toHaveBeenCalledOnce());
  expect(success.mock.calls[0]?.[0]).toMatchObject([{ tournament_id: 7, has_prize: false }]);
});
