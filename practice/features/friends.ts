import type { FriendState } from "#models/HunterProfile";
import { PRACTICE } from "../account";
import type { Call } from "../call";
import { byAction, feature, own } from "../feature";
import { characterOf, NEIGHBOURS, saysYes } from "../neighbours";
import type { Player } from "../player";
import { ERROR, refuse } from "../protocol";
import { rankOf } from "../titles";
import { writeOn } from "./corkboard";

declare module "../player" {
  interface Player {
    /** Ids of the player's friends. */
    friends: string[];
    /** Requests for the player's friendship. */
    friend_requests: FriendRequest[];
  }
}

interface FriendRequest {
  /** The request's number, which is higher for a later one. */
  id: number;
  from: string;
  isIgnored?: boolean;
}

/** A hunter's first friends. Neighbours know each other and the practice player. A stranger knows nobody. */
const findFirstFriends = (id: string): string[] =>
  NEIGHBOURS.get(id)?.isStranger
    ? []
    : [PRACTICE.id, ...NEIGHBOURS.keys()].filter(
        other => other !== id && !NEIGHBOURS.get(other)?.isStranger,
      );

/** The place where a hunter was last seen. Their record isn't needed for that. */
function findPlaceOf(call: Call, id: string): number {
  const { world, players } = call;
  const home = players.hasMet(id) ? undefined : world.findEnvironment(NEIGHBOURS.get(id)?.place);
  const place =
    world.whereabouts.get(id) ?? home?.environment_id ?? call.hunter(id).user.environment_id;
  world.whereabouts.set(id, place);
  return place;
}

/** Fields that a list may ask of a friend. */
const FACTS: Record<string, (friend: Player, call: Call) => unknown> = {
  name: ({ user }) => user.name,
  title_id: ({ user }, { world }) => rankOf(user.points, world.catalogue.titles).title_id,
  environment_id: ({ user }) => user.environment_id,
  /** The number of breeds that the friend has caught in their present place. */
  env_caught: ({ user, mice }, { world }) =>
    world.findMiceOf(user.environment_id).filter(({ mouse_id }) => mice[mouse_id]?.num_catches)
      .length,
};

/** A friend's row. The client's lists know the id by two names. */
const makeRow = (call: Call, friend: Player, facts: string[]) => ({
  snuid: friend.user.sn_user_id,
  ...Object.fromEntries(facts.map(fact => [fact, own(FACTS, fact)?.(friend, call)])),
  sn_user_id: friend.user.sn_user_id,
});

/** Hunters who have asked the practice player for friendship from the start, the latest last. */
const ADMIRERS =
  "pavel ludo karin jamal isolde henk greta fatou emil doris chiara bela ingrid".split(" ");

const findFirstRequests = (id: string): FriendRequest[] =>
  id === PRACTICE.id
    ? ADMIRERS.map((name, index) => ({
        id: 1195 + index,
        from: `wx_${name}`,
        isIgnored: name === "pavel",
      }))
    : [];

/** A hunter who has asked too many others: nobody can become their friend any more. */
const POPULAR = "wx_emil";

const requestOf = ({ friend_requests }: Player, { user }: Player): FriendRequest | undefined =>
  friend_requests.find(({ from }) => from === user.sn_user_id);

export function findFriendState(player: Player, other: Player): FriendState {
  const request = requestOf(player, other);
  if (player.friends.includes(other.user.sn_user_id)) return "accepted";
  if (request) return request.isIgnored ? "ignored" : "canAccept";
  return requestOf(other, player) ? "requestSent" : "canSend";
}

/** Ends all requests between two hunters, and begins or ends their friendship. */
function bind(one: Player, other: Player, areFriends: boolean): void {
  for (const [a, b] of [
    [one, other],
    [other, one],
  ] as const) {
    const id = b.user.sn_user_id;
    a.friend_requests = a.friend_requests.filter(({ from }) => from !== id);
    a.friends = a.friends.filter(friend => friend !== id);
    if (areFriends) a.friends.push(id);
  }
}

/** The hunter whom the request names, if they have one of these states towards the player. */
function findOther({ player, hunter, form }: Call, ...states: FriendState[]): Player {
  const other = hunter(form.text("sn_user_id"));
  if (other === player || !states.includes(findFriendState(player, other)))
    refuse("That is no longer possible.");
  return other;
}

export const friends = feature({
  first: ({ player }) => ({
    friends: findFirstFriends(player.user.sn_user_id),
    friend_requests: findFirstRequests(player.user.sn_user_id),
  }),
  beginner: () => ({ friends: [], friend_requests: [] }),

  told({ user, friends, friend_requests }, call) {
    call.world.whereabouts.set(user.sn_user_id, user.environment_id);
    return {
      friend_counts: countBy(friends.map(id => findPlaceOf(call, id))),
      friend_invite_ids: friend_requests.filter(({ isIgnored }) => !isIgnored).map(({ id }) => id),
    };
  },

  paths: {
    /** The request may ask only for those who hunt in one place, and only for some of them. */
    "get/friends/:hunter/:facts"(call) {
      const { form, params } = call;
      const place = form.number("environment_id");
      const offset = form.number("offset");
      return call
        .hunter(params.hunter ?? "")
        .friends.filter(id => !place || findPlaceOf(call, id) === place)
        .slice(offset, offset + (form.number("limit") || Number.POSITIVE_INFINITY))
        .map(id => makeRow(call, call.hunter(id), (params.facts ?? "").split(",")));
    },

    /** Finds a hunter by the number that hunters tell each other. */
    "get/usersnuid/:number"({ params, players }) {
      const isHe = (hunter: Player | undefined) => String(hunter?.user.user_id) === params.number;
      const neighbour = [PRACTICE.id, ...NEIGHBOURS.keys()].find(id => isHe(players.get(id)));
      const sn_user_id = neighbour ?? players.find(isHe)?.user.sn_user_id;
      return sn_user_id ? { sn_user_id } : refuse("", ERROR.unknownHunter);
    },

    /** The player's friends of another network. */
    "get/fbfriends"(call) {
      const { player, hunter } = call;
      const all = [...NEIGHBOURS.keys()].filter((_, index) => index % 3 === 0);
      const friends = all.filter(id => player.friends.includes(id));
      return {
        sn_user_ids: all,
        friends,
        not_friends: all.filter(id => !friends.includes(id)),
        pending: all.filter(id => findFriendState(player, hunter(id)) === "requestSent"),
      };
    },

    /** Hunters whose requests wait, the latest first. */
    "get/friendinvites": ({ player }) =>
      player.friend_requests
        .filter(({ isIgnored }) => !isIgnored)
        .map(({ from }) => from)
        .reverse(),

    "action/friends": byAction({
      send(call) {
        const { player, now } = call;
        const other = findOther(call, "canSend");
        other.friend_requests.push({ id: now, from: player.user.sn_user_id });
        if (saysYes(other)) bind(player, other, true);
        if (characterOf(other) === "chatty")
          writeOn(call, `profile ${player.user.sn_user_id}`, other, "A friend of cheese? Gladly!");
      },
      accept(call) {
        const other = findOther(call, "canAccept");
        if (other.user.sn_user_id === POPULAR) refuse("This hunter has too many friends already.");
        bind(call.player, other, true);
        return { is_friend: true };
      },
      ignore(call) {
        const request = requestOf(call.player, findOther(call, "canAccept"));
        if (request) request.isIgnored = true;
      },
      undoIgnore(call) {
        const request = requestOf(call.player, findOther(call, "ignored"));
        if (request) request.isIgnored = false;
      },
      delete(call) {
        bind(call.player, findOther(call, "accepted"), false);
        return { is_friend: false };
      },
    }),
  },
});

const countBy = (ids: number[]): Record<number, number> =>
  Object.fromEntries(ids.map(id => [id, ids.filter(other => other === id).length]));
