import { onPlayerLeft } from "#core/player/onPlayerLeft";
import { type PostOptions, RESTClient } from "#core/RESTClient";
import { type HunterRecord, readHunters, type SearchableFriend } from "#models/HunterRecords";
import { hunterName } from "#models/hunterName";

/** What rows show of a hunter. */
const FIELDS =
  "user_id,firstname,middlename,lastname,gender,environment_id,title_id,last_active_date";

const known = new Map<string, HunterRecord>();
const names = new Map<string, string>();
let friends: readonly SearchableFriend[] | undefined;

/** The hunters whom the server has told about, by their `sn_user_id`. */
export const Hunters = {
  get: (snUserId: string): HunterRecord | undefined => known.get(snUserId),
  getName(snUserId: string): string | undefined {
    const hunter = known.get(snUserId);
    return names.get(snUserId) ?? (hunter && hunterName(hunter));
  },
  /** Keeps a hunter's name, as the server has told it. */
  keepName(snUserId: string, name: string): void {
    names.set(snUserId, name);
  },

  /** Resolves to false when the request failed. Hunters whom the server doesn't know stay unknown. */
  async fetch(
    sn_user_ids: readonly string[],
    { fields = FIELDS, ...options }: Pick<PostOptions<unknown>, "error"> & { fields?: string } = {},
  ): Promise<boolean> {
    const request = { read: readHunters, data: { sn_user_ids }, ...options };
    const reply = await RESTClient.post(`get/userdata/${fields}`, request).reply;
    if (!reply) return false;
    for (const [id, hunter] of Object.entries(reply))
      known.set(id, { ...known.get(id), ...hunter });
    return true;
  },

  /** The player's friends by their names, for a search. */
  getFriends: () => friends,
  keepFriends(list: readonly SearchableFriend[]): void {
    friends = list;
  },
  /** The player's friend list has changed. */
  forgetFriends(): void {
    friends = undefined;
  },
};

onPlayerLeft(() => {
  known.clear();
  names.clear();
  friends = undefined;
});
