/*
 * Checks that each action on a team, after the server has failed with 500, is judged by the team
 * fetched afterwards. The owner, the members' keys, the team's number or the missing team tells
 * whether it was done.
 */
import { expect, test, vi } from "vitest";
import { actOnTeam } from "#actions/team";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { boxes } from "../screen";
import { answer } from "../server";

const handOver = () => actOnTeam("transfer_ownership", { transfer_snuid_id: "wx_bo" });
const dismiss = () => actOnTeam("remove", { remove_member_snuid: "wx_bo" });
/**
 * The number is sent as the text "7" and comes back as the number 7; the two have to count as the
 * same team.
 */
const join = () => actOnTeam("join", { team_id: "7" });
const leave = () => actOnTeam("leave", {});

test.each([
  ["handed over", handOver, { owner_snuid: "wx_bo" }, true],
  ["not handed over", handOver, { owner_snuid: "wx_al" }, false],
  ["without the member", dismiss, { members: { wx_al: { name: "Al" } } }, true],
  ["with the member", dismiss, { members: { wx_bo: { name: "Bo" } } }, false],
  ["joined", join, { teamId: 7 }, true],
  ["another than that", join, { teamId: 8 }, false],
  ["left", leave, undefined, true],
])(
  "after a lost answer the player's team tells what was done: %s",
  async (_, act, team, isDone) => {
    Session.setUser(new UserModel());
    answer("action/team", "", { status: 500 });
    answer("get/user/me", {});
    answer("get/team/me", { team });
    const done = act();
    // A failure brings up a box, which must be there before it can be closed; a success is awaited
    // without one.
    if (!isDone) await vi.waitFor(() => expect(boxes).toHaveLength(1));
    boxes[0]?.onClose?.();
    expect(await done).toBe(isDone);
  },
);
