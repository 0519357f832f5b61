import type { CorkboardMessage } from "#models/CorkboardMessage";
import type { Flag } from "#models/Model";
import { type List, toList } from "#utils/ObjectUtil";

/** A place on a map: taken by a hunter, or free. */
export interface MapSeat {
  open_slot?: boolean;
  snuid?: string;
  user_id?: number;
  /** The hunter owns the map. */
  owner?: boolean;
  /** The hunter has put dust on the map. */
  is_upgrader?: boolean;
  is_favourite?: Flag;
  /** The type of the hunter's present place. */
  location_type?: string;
}

export interface MapMouse {
  mouse_type: string;
  /** Types of the places where the mouse lives. */
  location_types?: List<string>;
}

export interface CaughtMapMouse extends MapMouse {
  /** The `sn_user_id` of the hunter who has caught it. */
  snuid: string;
  name: string;
}

/** A hunter who has asked to join the map. */
export interface MapJoinRequest {
  name: string;
  user_id: number;
  environment_icon?: string;
  environment_name?: string;
  /** The number of clues that the hunter has found on all maps. */
  map_num_clues_found?: number;
  map_num_maps_dusted?: number;
  is_favourite?: Flag;
}

/** A treasure map as the player sees it. Lists that are absent are empty. */
export interface TreasureMapRecord {
  id: number;
  name: string;
  /** "poster" for a wanted poster. */
  map_class?: string;
  map_description?: string | null;
  /** Types of items: the chest at the map's end, and the item that a hunter gets for claiming it. */
  chest_type?: string;
  reward_type?: string;
  /** The text when the chest is claimed. */
  short_message?: string;

  is_owner?: boolean;
  owner_user_id?: number;
  is_favourite?: Flag;
  /** Whether the player may accept the invitation; if not, `join_error` tells why. */
  can_join?: boolean;
  join_error?: string;
  /** None of the missing mice live in the player's place. */
  show_environment_warning?: boolean;
  can_activate_consolation?: boolean;

  is_complete?: boolean;
  /** Dust has doubled its rewards. */
  is_rare?: boolean;
  /** Absent: yes. */
  is_upgradeable?: Flag;
  /** The owner has given up and left. */
  consolation_mode?: boolean;
  /** Anybody can find it among the community's maps. */
  is_listed?: boolean;
  /** Tells who may join. It is a key of the modes' names and descriptions. */
  invite_mode?: string;
  invite_modes?: List<string>;
  invite_mode_names?: Record<string, string>;
  /** The modes' descriptions, which hold markup. */
  invite_mode_descriptions?: Record<string, string>;

  hunters?: List<MapSeat>;
  /** Hunter → the number of clues that they have found on this map. */
  clues?: Record<string, number>;
  /** Hunter → the number of maps that they have dusted. */
  dust?: Record<string, number>;
  /** Ids of the invited hunters. */
  pending_hunters?: List<string>;
  requested_hunters?: Record<string, MapJoinRequest>;

  uncaught_mice_in_area?: List<MapMouse>;
  uncaught_mice?: List<MapMouse>;
  caught_mice?: List<CaughtMapMouse>;
  required_items?: List<{ item_type: string }>;
  found_items?: List<{ item_type: string; snuid: string }>;

  corkboard?: List<CorkboardMessage>;

  /** Whether the player may see what the chest can hold. Absent: yes. */
  can_preview?: Flag;
  rewards?: List<{ rarity: string; thumb: string; name: string }>;
  auras?: List<{ name: string; duration: string; icon: string; description: string }>;
  /** The rewards that dust adds to the chest. */
  upsell?: List<{ name: string; image: string; description: string }>;
}

/** The hunter's seat on the map, if they have one. An id may come as a number. */
export const findSeat = (
  { hunters }: TreasureMapRecord,
  hunter: string | undefined,
): MapSeat | undefined =>
  hunter ? toList(hunters).find(({ snuid }) => String(snuid) === String(hunter)) : undefined;
