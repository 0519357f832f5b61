import { byKey, list, number, part, type Read, record, text, yes } from "#utils/read";

const readRow = record({
  snuid: text,
  sn_user_id: text,
  name: text,
  title_id: number,
  /** The number of mice of a place that the friend has caught. */
  env_caught: number,
});
const readRows = list(readRow);

/** A friend in the lists from which the player picks one. */
export interface SearchableFriend {
  snuid: string;
  name: string;
}

/** Reads a list of friends, in which each has the fields that were asked for. A single friend comes without a list. */
export function readFriends(sent: unknown) {
  const [friend] = withId([readRow(sent)]);
  return friend ? [friend] : withId(readRows(sent));
}

/** A friend's id goes by two names. */
const withId = (rows: Read<typeof readRow>[]) =>
  rows
    .map(({ snuid, sn_user_id, ...friend }) => ({ ...friend, snuid: snuid || sn_user_id }))
    .filter(({ snuid }) => snuid);

/** Data of hunters that everybody may know, by their `sn_user_id`. The server sends the fields that it is asked for. */
export const readHunters = byKey(
  part({
    /** The hunter's number, which players tell each other. */
    user_id: text,
    firstname: text,
    middlename: text,
    lastname: text,
    gender: text,
    environment_id: number,
    title_id: number,
    /** The time of the last activity, in UTC. */
    last_active_date: text,
  }),
);
export type HunterRecord = Read<typeof readHunters>[string];

/** What a change of the friendship has made of it. */
export const readFriendship = record({ is_friend: yes });
export type Friendship = Read<typeof readFriendship>;

/** The id of a hunter who was found by their number. */
export const readHunterId = record({ sn_user_id: text });

/** Hunters' ids. */
export const readIds = list(text);

/** The player's friends of another network who play, and those of them who are friends here or were asked. */
export const readNetworkFriends = record({
  sn_user_ids: readIds,
  friends: readIds,
  pending: readIds,
});
