/*
 * Checks the actions offered on another hunter's profile: friend requests, sending supplies and
 * inviting to a treasure map. A helper logs in the player "me", builds the view for hunter "wx_1"
 * in a given friendship state, and returns functions that read or tap actions by their visible
 * text. A tap usually opens a box first, and the request goes out once the test agrees to it. The
 * tests then wait for the action's new text or state, including after refused and lost replies.
 */
import { beforeEach, expect, test, vi } from "vitest";
import { Session } from "#core/Session";
import { readProfile } from "#models/HunterProfile";
import { UserModel } from "#models/UserModel";
import { FriendActionsView } from "#views/social/FriendActionsView";
import { boxes, textOf } from "../../screen";
import { answer, requests } from "../../server";

/**
 * A map with a free place, on which the player alone hunts and nobody is invited; more overrides
 * any of this.
 */
const map = (id: number, more = {}) => ({
  id,
  name: `Map ${id}`,
  map_class: `class${id}`,
  can_send_invite: true,
  hunters: ["me"],
  pending_invite_snuids: [],
  ...more,
});
/**
 * The player's maps are keyed by map_class, so maps in one call need different ids or the later
 * replaces the earlier.
 */
const byClass = (...maps: ReturnType<typeof map>[]) =>
  Object.fromEntries(maps.map(each => [each.map_class, each]));
const FRIEND = { is_friend: true, friend_status: "accepted" };

interface Case {
  me?: object;
  other?: object;
  state?: string;
}

/**
 * The friendship state comes in through the profile's request_css_class, not through the user
 * record. The other hunter's name holds a space, a percent sign and a slash, so that questions and
 * links are tried with characters that need escaping.
 */
function open({ me, other, state = "canSend" }: Case) {
  Session.setUser(new UserModel({ sn_user_id: "me", ...me }));
  const user_model = new UserModel({ sn_user_id: "wx_1", name: "Ann 100%/Bo", ...other });
  const model = { user_model, extra_data: readProfile({ request_css_class: state }) };
  const { element } = new FriendActionsView({ model, isOwn: false }).render();
  document.body.append(element);
  // Compares the whole text, so an action can't be found by its old name once its state has
  // changed.
  const action = (name: string) =>
    [...element.querySelectorAll(".action")].find(each => textOf(each) === name);
  return {
    element,
    user_model,
    stateOf: (name: string) =>
      ["complete", "disabled", "banned"].find(each => action(name)?.classList.contains(each)) ??
      "default",
    tap: (name: string) => (action(name) as HTMLElement).click(),
    names: () => [...element.querySelectorAll(".action")].map(textOf),
  };
}

const FAILURE = "Failed to send friend request. Please try again later.";

/** Taps the box's only answer. */
const agree = () => boxes.at(-1)?.buttonCallback?.(() => {});

// An empty reply counts as success; the new state then follows from the action itself.
beforeEach(() => answer("action/friends", {}));

test.each<[state: string, action: string, next: string, question: string]>([
  ["canSend", "send", "Request Sent", "Send Ann 100%/Bo a friend request?"],
  [
    "canAccept",
    "accept",
    "Friends",
    "Ann 100%/Bo has already sent you a friend request. Accept this hunter's friend request?",
  ],
  ["accepted", "delete", "Add Friend", "Unfriend Ann 100%/Bo?"],
  ["ignored", "undoIgnore", "Accept Request", "Stop ignoring Ann 100%/Bo?"],
])("%s: what can be done, and what comes of it", async (state, action, next, question) => {
  const { element, names } = open({ state });
  element.querySelector<HTMLElement>(`[data-action=${action}]`)?.click();
  expect(boxes.at(-1)?.message).toBe(question);
  // The question comes first: nothing may be sent before the player agrees.
  expect(requests).toEqual([]);
  agree();
  await vi.waitFor(() => expect(names()[0]).toBe(next));
  expect(requests.at(-1)?.fields).toMatchObject({ action, sn_user_id: "wx_1" });
});

test("after accepting, supplies can be sent at once; after unfriending, no more", async () => {
  const { element, stateOf } = open({ state: "canAccept" });
  expect(stateOf("Send Supplies")).toBe("disabled");
  element.querySelector<HTMLElement>("[data-action=accept]")?.click();
  agree();
  await vi.waitFor(() => expect(stateOf("Send Supplies")).toBe("default"));
  // Replaces the empty reply set before the test, so that unfriending is answered with the
  // friendship's end.
  answer("action/friends", { is_friend: false });
  element.querySelector<HTMLElement>("[data-action=delete]")?.click();
  agree();
  await vi.waitFor(() => expect(stateOf("Send Supplies")).toBe("disabled"));
});

test.each([
  ["changes nothing", "canSend", "Add Friend"],
  ["shows what another device has done", "requestSent", "Request Sent"],
])("a refused request is told in a box and %s", async (_, state, next) => {
  // After the refusal the profile is asked for again. If it still says canSend, the action stays
  // as it was; if it says requestSent, the view takes that over. The failure is told both times.
  answer("action/friends", { error: { code: 400, message: "No." } }, { status: 400 });
  answer("get/profile", { request_css_class: state });
  const { names, tap } = open({});
  tap("Add Friend");
  agree();
  await vi.waitFor(() => expect([boxes.at(-1)?.message, names()[0]]).toEqual([FAILURE, next]));
});

// If the profile shows that the request did arrive, the question stays the only box. If not, the
// failure comes as a second one.
test.each([
  ["requestSent", 1, "Request Sent"],
  ["canSend", 2, "Add Friend"],
])("after a lost answer the server is asked: %s", async (state, numBoxes, next) => {
  answer("action/friends", "", { status: 500 });
  answer("get/user/me", {});
  answer("get/profile", { request_css_class: state });
  const { names, tap } = open({});
  tap("Add Friend");
  agree();
  await vi.waitFor(() => expect([names()[0], boxes.length]).toEqual([next, numBoxes]));
  if (numBoxes > 1) expect(boxes.at(-1)?.message).toBe(FAILURE);
});

/**
 * This map has no place left, yet still lists an invitation to wx_1. Such an old invitation must
 * not make the hunter count as invited.
 */
const full = map(3, { can_send_invite: false, pending_invite_snuids: ["wx_1"] });
const invited = { pending_invite_snuids: ["wx_1"] };

// Being a friend, or having opened up to strangers, allows an action, and a ban on that very
// feature overrides friendship. The map action is "complete" once the hunter is on the map or
// invited to every map with a place. With maps 1 and 2 open and an invitation to 1 alone, it stays
// "default", as map 2 is left.
test.each<[what: string, Case, supplies: string, map: string]>([
  ["a stranger", { me: { maps: byClass(map(1)) } }, "disabled", "disabled"],
  ["a friend", { me: { maps: byClass(map(1)) }, other: FRIEND }, "default", "default"],
  ["no map", { other: FRIEND }, "default", "disabled"],
  [
    "a stranger who takes all",
    {
      me: { maps: byClass(map(1)) },
      other: { is_anonymous_supply_transfer_allowed: true, allow_open_map_invite: true },
    },
    "default",
    "default",
  ],
  [
    "a friend who is kept from both",
    { other: { ...FRIEND, banned_features: ["supply_transfer", "treasure_maps"] } },
    "banned",
    "banned",
  ],
  [
    "a friend who is kept from something else",
    { me: { maps: byClass(full) }, other: { ...FRIEND, banned_features: ["marketplace"] } },
    "default",
    "default",
  ],
  [
    "a friend invited to one map of two",
    { me: { maps: byClass(map(1, invited), map(2)) }, other: FRIEND },
    "default",
    "default",
  ],
  [
    "a friend invited to one of two, and earlier to a full one",
    { me: { maps: byClass(map(1, invited), map(2), full) }, other: FRIEND },
    "default",
    "default",
  ],
  [
    "a friend invited to every map that has a place",
    { me: { maps: byClass(map(1, invited), full) }, other: FRIEND },
    "default",
    "complete",
  ],
  [
    "a friend who hunts on it",
    { me: { maps: byClass(map(1)) }, other: { ...FRIEND, maps: byClass(map(1)) } },
    "default",
    "complete",
  ],
])("%s: supplies and maps", (_, given, supplies, mapState) => {
  const { stateOf } = open(given);
  expect([stateOf("Send Supplies"), stateOf("Invite to Map")]).toEqual([supplies, mapState]);
});

// The full map is both first in the list and the most relevant one, yet the invitation must go to
// map 1, since can_send_invite is false for the other.
test("a hunter is invited to the only map that has a place", async () => {
  answer("action/quest/special_treasure_map", {});
  const { tap } = open({
    me: { maps: byClass(full, map(1)), most_relevant_map: full },
    other: FRIEND,
  });
  tap("Invite to Map");
  expect(boxes.at(-1)?.message).toBe("Invite Ann 100%/Bo onto your treasure map?");
  agree();
  await vi.waitFor(() => expect(requests).toHaveLength(1));
  expect(requests[0]?.fields).toMatchObject({ action: "invite", treasure_map_id: "1" });
});

// Here the hunter is known from the player's own map, not from their own record, which has no
// maps. The tap explains this instead of asking.
test("a hunter who is on the map already isn't invited", () => {
  const { tap } = open({
    me: { maps: byClass(map(1, { hunters: ["wx_1"] })) },
    other: FRIEND,
  });
  tap("Invite to Map");
  expect(boxes.at(-1)?.message).toBe("This user is already hunting on this map!");
});

test("any name gets to the supplies page in one piece", () => {
  const { element } = open({ other: FRIEND });
  const href = element.querySelector("a.action")?.getAttribute("href");
  // The name is one segment of the path: a bare slash in it would split it in two, and a bare
  // percent sign would break the decoding. So "%" becomes %25 and "/" becomes %2F.
  expect(href).toBe("#/supply/null/wx_1/Ann%20100%25%2FBo/null/profile/wx_1");
});
