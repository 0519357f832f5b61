/*
 * Checks how actions on treasure maps find their outcome when the server fails or refuses.
 * Invitations are judged by the player's own maps, stars by the map's hunters or the list of those
 * who can be invited, and cancelled requests by the map as it is fetched then.
 */
import { expect, test, vi } from "vitest";
import { markHunter } from "#actions/markHunter";
import { actOnMap, cancelRequest } from "#actions/treasureMap";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { UserModel } from "#models/UserModel";
import { boxes, settled } from "../screen";
import { answer } from "../server";

// An invited hunter may already have accepted, so being among the hunters counts as much as a
// pending invitation.
test.each([
  ["waits for their answer", { pending_invite_snuids: ["wx_bo"] }, true],
  ["has come at once", { hunters: ["wx_me", "wx_bo"] }, true],
  ["wasn't invited", { hunters: ["wx_me"] }, false],
])("after a lost answer the map tells of a hunter who %s", async (_, map, isDone) => {
  answer("action/quest/special_treasure_map", "", { status: 500 });
  answer("get/user/me", {});
  Session.setUser(new UserModel({ maps: { rare: { id: 501, ...map } } }));
  const done = actOnMap("invite", { treasure_map_id: 501, sn_user_id: "wx_bo" });
  if (!isDone) await vi.waitFor(() => expect(boxes).toHaveLength(1));
  boxes[0]?.onClose?.();
  expect(await done).toBe(isDone);
});

// The hunter is found in one of the two replies and missing from the other, so both places have to
// be searched.
test.each([
  ["on the map", { hunters: [{ user_id: 7, is_favourite: 1 }] }, {}],
  ["who can be invited", {}, { hunters: [{ user_id: 7, is_favourite: 1 }] }],
])("after a lost answer the star tells how things stand with a hunter %s", async (_, map, list) => {
  answer("action/quest/special_treasure_map", "", { status: 500 });
  answer("get/user/me", {});
  answer("get/treasuremap/501", map);
  answer("get/treasuremaphunterinvitelist", list);
  const hunter = { user_id: 7, is_favourite: false };
  markHunter(hunter, 501, () => {});
  await vi.waitFor(() => expect(hunter.is_favourite).toBe(true));
  // The second tap wants the star off, but the server still says 1. That counts as not done, and
  // the star stays on.
  markHunter(hunter, 501, () => {});
  await vi.waitFor(() => expect(boxes.at(-1)?.message).toContain("Please try again"));
  expect(hunter.is_favourite).toBe(true);
});

// Finding the player among the hunters means that the request was accepted, which leads to the
// map. With an open slot, or when the map can't be fetched either, the server's refusal goes to
// `refused`.
test.each([
  ["was accepted meanwhile leads to the map", [{ snuid: "wx_me" }], "treasuremap/id/7", []],
  ["is no more is told where it stands", [{ open_slot: true }], undefined, [["No such request."]]],
  ["went with its map is told there, too", undefined, undefined, [["No such request."]]],
])("a cancelled request that %s", async (_, hunters, address, told) => {
  const error = { code: 400, message: "No such request." };
  answer("action/quest/special_treasure_map", { error }, { status: 400 });
  answer("get/treasuremap/7", hunters ? { id: 7, hunters } : { error }, {
    status: hunters ? 200 : 400,
  });
  answer("get/user/me", { sn_user_id: "wx_me" });
  Session.setUser(new UserModel({ sn_user_id: "wx_me" }));
  const goTo = vi.fn();
  const refused = vi.fn();
  Dispatcher.on("route.navigate", goTo);
  cancelRequest(7, { message: "Loading...", success: () => {}, refused });
  await vi.waitFor(() => expect(goTo.mock.calls.length + refused.mock.calls.length).toBe(1));
  // Lets what is still under way finish, so that a late box would show up in the comparison, which
  // expects none.
  await settled();
  expect([goTo.mock.calls[0]?.[0], refused.mock.calls, boxes]).toEqual([address, told, []]);
});
