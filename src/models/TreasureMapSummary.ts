import { list, number, type Read, record, text, yes } from "#utils/read";

export const readMapSummary = record({
  id: number,
  name: text,
  /** "poster" for a wanted poster. */
  map_class: text,
  thumbnail: text,
  num_found: number,
  num_total: number,
  is_complete: yes,
  /** The mice that are still to be found live elsewhere. */
  show_environment_warning: yes,
  is_consolation_mode: yes,
  /** Their `sn_user_id`s. So for the invited. */
  hunters: list(text),
  max_hunters: number,
  can_send_invite: yes,
  pending_invite_snuids: list(text),
});
/** A treasure map as a hunter's record tells it. */
export type TreasureMapSummary = Read<typeof readMapSummary>;
