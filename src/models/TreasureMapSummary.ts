import type { List } from "#utils/ObjectUtil";

/** A treasure map as a hunter's record tells it. */
export interface TreasureMapSummary {
  id: number;
  name?: string;
  /** "poster" for a wanted poster. */
  map_class?: string;
  thumbnail?: string;
  num_found?: number;
  num_total?: number;
  is_complete?: boolean;
  /** The mice that are still to be found live elsewhere. */
  show_environment_warning?: boolean;
  is_consolation_mode?: boolean;
  /** Their `sn_user_id`s. So for the invited. */
  hunters?: List<string>;
  max_hunters?: number;
  can_send_invite?: boolean;
  pending_invite_snuids?: string[];
}
