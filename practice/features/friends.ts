import { PRACTICE } from "../account";
import type { Call } from "../call";
import { feature, own } from "../feature";
import { NEIGHBOURS } from "../neighbours";
import type { Player } from "../player";
import { rankOf } from "../titles";

declare module "../player" {
  interface Player {
    /** Their ids. */
    friends: string[];
  }
}

/** Neighbours know each other and the practice player. A stranger knows nobody. */
const findFirstFriends = (id: string): string[] =>
  NEIGHBOURS.get(id)?.isStranger
    ? []
    : [PRACTICE.id, ...NEIGHBOURS.keys()].filter(
        other => other !== id && !NEIGHBOURS.get(other)?.isStranger,
      );

/** Where a hunter was last seen. Nobody has to be met for it. */
function findPlaceOf(call: Call, id: string): number {
  const { world, players } = call;
  const home = players.hasMet(id) ? undefined : world.findEnvironment(NEIGHBOURS.get(id)?.place);
  const place =
    world.whereabouts.get(id) ?? home?.environment_id ?? call.hunter(id).user.environment_id;
  world.whereabouts.set(id, place);
  return place;
}

/** What a list may ask of a friend. */
const FACTS: Record<string, (friend: Player, call: Call) => unknown> = {
  name: ({ user }) => user.name,
  title_id: ({ user }, { world }) => rankOf(user.points, world.catalogue.titles).title_id,
  environment_id: ({ user }) => user.environment_id,
  /** How many kinds of mice he has caught where he is. */
  env_caught: ({ user, mice }, { world }) =>
    world.findMiceOf(user.environment_id).filter(({ mouse_id }) => mice[mouse_id]?.num_catches)
      .length,
};

/** The client's lists know his id by either name. */
const makeRow = (call: Call, friend: Player, facts: string[]) => ({
  snuid: friend.user.sn_user_id,
  ...Object.fromEntries(facts.map(fact => [fact, own(FACTS, fact)?.(friend, call)])),
  sn_user_id: friend.user.sn_user_id,
});

export const friends = feature({
  first: ({ player }) => ({ friends: findFirstFriends(player.user.sn_user_id) }),
  beginner: () => ({ friends: [] }),

  told({ user, friends }, call) {
    call.world.whereabouts.set(user.sn_user_id, user.environment_id);
    return { friend_counts: countBy(friends.map(id => findPlaceOf(call, id))) };
  },

  paths: {
    /** Perhaps only those who hunt in one place, and only some of them. */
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
  },
});

const countBy = (ids: number[]): Record<number, number> =>
  Object.fromEntries(ids.map(id => [id, ids.filter(other => other === id).length]));
