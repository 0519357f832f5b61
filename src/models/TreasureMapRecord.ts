import { readCorkboard } from "#models/CorkboardMessage";
import { byKey, list, number, optional, or, type Read, record, text, yes } from "#utils/read";

const readSeat = record({
  open_slot: yes,
  snuid: text,
  user_id: number,
  /** The hunter owns the map. */
  owner: yes,
  /** The hunter has put dust on the map. */
  is_upgrader: yes,
  is_favourite: yes,
  /** The type of the hunter's present place. */
  location_type: text,
});
/** A place on a map: taken by a hunter, or free. */
export type MapSeat = Read<typeof readSeat>;

const mouse = {
  mouse_type: text,
  /** Types of the places where the mouse lives. */
  location_types: list(text),
};
const readMouse = record(mouse);
export type MapMouse = Read<typeof readMouse>;

const readCaughtMouse = record({
  ...mouse,
  /** The `sn_user_id` of the hunter who has caught it. */
  snuid: text,
  name: text,
});
export type CaughtMapMouse = Read<typeof readCaughtMouse>;

const readJoinRequest = record({
  name: text,
  user_id: number,
  environment_icon: text,
  environment_name: text,
  /** The number of clues that the hunter has found on all maps. */
  map_num_clues_found: number,
  map_num_maps_dusted: number,
  is_favourite: yes,
});
/** A hunter who has asked to join the map. */
export type MapJoinRequest = Read<typeof readJoinRequest>;

export const readTreasureMap = record({
  id: number,
  name: text,
  /** "poster" for a wanted poster. */
  map_class: text,
  map_description: text,
  /** Types of items: the chest at the map's end, and the item that a hunter gets for claiming it. */
  chest_type: text,
  reward_type: text,
  /** The text when the chest is claimed. */
  short_message: text,

  is_owner: yes,
  owner_user_id: number,
  is_favourite: yes,
  /** Whether the player may accept the invitation; if not, `join_error` tells why. */
  can_join: or(yes, true),
  join_error: text,
  /** None of the missing mice live in the player's place. */
  show_environment_warning: yes,
  can_activate_consolation: yes,

  is_complete: yes,
  /** Dust has doubled its rewards. */
  is_rare: yes,
  is_upgradeable: or(yes, true),
  /** The owner has given up and left. */
  consolation_mode: yes,
  /** Anybody can find it among the community's maps. */
  is_listed: yes,
  /** Tells who may join. It is a key of the modes' names and descriptions. */
  invite_mode: text,
  invite_modes: list(text),
  invite_mode_names: byKey(text),
  /** The modes' descriptions, which hold markup. */
  invite_mode_descriptions: byKey(text),

  hunters: list(readSeat),
  /** Hunter → the number of clues that they have found on this map. */
  clues: byKey(number),
  /** Hunter → the number of maps that they have dusted. */
  dust: byKey(number),
  /** Ids of the invited hunters. */
  pending_hunters: list(text),
  requested_hunters: byKey(readJoinRequest),

  uncaught_mice_in_area: list(readMouse),
  uncaught_mice: list(readMouse),
  caught_mice: list(readCaughtMouse),
  required_items: list({ item_type: text }),
  found_items: list({ item_type: text, snuid: text }),

  /** Absent: the player may not read it. */
  corkboard: optional(readCorkboard),

  /** Whether the player may see what the chest can hold. */
  can_preview: or(yes, true),
  rewards: list({ rarity: text, thumb: text, name: text }),
  auras: list({ name: text, duration: text, icon: text, description: text }),
  /** The rewards that dust adds to the chest. */
  upsell: list({ name: text, image: text, description: text }),
});
/** A treasure map as the player sees it. */
export type TreasureMapRecord = Read<typeof readTreasureMap>;

/** The hunter's seat on the map, if they have one. */
export const findSeat = (
  { hunters }: TreasureMapRecord,
  hunter: string | undefined,
): MapSeat | undefined => (hunter ? hunters.find(({ snuid }) => snuid === hunter) : undefined);

export const readMapInvites = record({
  invites: list({
    treasure_map_id: number,
    name: text,
    thumbnail: text,
    owner_snuid: text,
    /** The map's hunters by their `sn_user_id`s. */
    hunters: byKey({ name: text }),
    total_remaining: number,
  }),
});
/** An invitation to somebody's map. */
export type MapInvite = Read<typeof readMapInvites>["invites"][number];

export const readSentRequests = record({
  invite_requests: list({
    treasure_map_id: number,
    name: text,
    thumbnail: text,
    owner_name: text,
    owner_snuid: text,
    mice_caught: number,
    total_mice: number,
    active_hunters: number,
    max_hunters: number,
  }),
});
/** The player's request for a seat on somebody's map. */
export type SentJoinRequest = Read<typeof readSentRequests>["invite_requests"][number];

export const readInvitableHunters = record({
  hunters: list({
    sn_user_id: text,
    name: text,
    user_id: number,
    environment_id: number,
    environment_name: text,
    map_num_clues_found: number,
    map_num_maps_dusted: number,
    is_favourite: yes,
    is_invited: yes,
  }),
});

export type InvitableHunterRecord = Read<typeof readInvitableHunters>["hunters"][number];

export const readCommunityMaps = record({
  listings: list({
    map_id: number,
    map_name: text,
    thumbnail: text,
    owner_name: text,
    owner_sn_user_id: text,
    num_goals_found: number,
    num_goals_total: number,
    num_hunters_active: number,
    num_hunters_total: number,
    /** The player has asked for a seat on the map. */
    is_requested: yes,
  }),
});
/** A map whose owner looks for companions. */
export type CommunityMapListing = Read<typeof readCommunityMaps>["listings"][number];
