import type { UserModel } from "#models/UserModel";
import { byKey, list, number, optional, type Read, record, text, yes } from "#utils/read";

const readMapSummary = record({
  id: number,
  name: text,
  /** "poster" for a wanted poster. */
  map_class: text,
  thumbnail: text,
  num_found: number,
  num_total: number,
  is_complete: yes,
  /** The missing mice live in other places. */
  show_environment_warning: yes,
  is_consolation_mode: yes,
  /** The hunters' `sn_user_id`s. The same goes for the invited ones. */
  hunters: list(text),
  max_hunters: number,
  can_send_invite: yes,
  pending_invite_snuids: list(text),
});
/** A treasure map in a hunter's record. */
export type TreasureMapSummary = Read<typeof readMapSummary>;

/** The maps that a hunter is on, by their `map_class`. */
export const readMaps = byKey(readMapSummary);
export const mapsOf = (user: UserModel): Record<string, TreasureMapSummary> =>
  user.read("maps", readMaps);

/** One of the maps that the hunter is on. */
export const findMap = (
  user: UserModel,
  id: number | string | undefined,
): TreasureMapSummary | undefined =>
  Object.values(mapsOf(user)).find(map => String(map.id) === String(id));

const readCurrentMap = optional(readMapSummary);
/** The map that the camp shows. */
export const currentMapOf = (user: UserModel): TreasureMapSummary | undefined =>
  user.read("most_relevant_map", readCurrentMap);
