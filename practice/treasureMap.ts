/*
 * Holds the rules of treasure maps: making one, taking and leaving seats, counting what is found
 * and describing it for replies. The functions work on plain map records, and those that must know
 * a hunter's other maps get the whole collection as `maps`. Each mouse or item on a map points to
 * its finder's id or to an empty string, and progress, completion and pictures are counted from
 * that. A caller asks findObstacle before takeSeat, as takeSeat itself refuses nobody.
 */
import type { MouseRecord } from "#models/MouseModel";
import type { MapJoinRequest, TreasureMapRecord } from "#models/TreasureMapRecord";
import type { TreasureMapSummary } from "#models/TreasureMapSummary";
import type { Call } from "./call";
import { CHESTS, MAP_KINDS, type MapKind } from "./catalogue/treasureMaps";
import { owned, type Player } from "./player";
import type { World } from "./world";

/** A treasure map, with all that its hunters have done on it. */
export interface TreasureMap {
  id: number;
  /** A key of `MAP_KINDS`. */
  kind: string;
  /** Ids of hunters. The first has begun the map; without an owner they have given it up. */
  owner: string;
  /**
   * In order of arrival, because takeSeat adds at the end. leave relies on this when it hands the
   * map to the first of those who stay.
   */
  hunters: string[];
  invited: string[];
  /** Ids of hunters who have asked for a seat. */
  requests: string[];
  /** Type → the hunter who has found it; empty while nobody has. */
  mice: Record<string, string>;
  items: Record<string, string>;
  /** The hunter who has put dust on the map. */
  upgrader: string;
  inviteMode: string;
  isListed: boolean;
  /**
   * While this is set, an owner who leaves has no successor, and no more invitations can be sent.
   */
  isConsolation: boolean;
  /** The number of hunts for the map. */
  hunts: number;
}

export const INVITE_MODES = {
  open: {
    name: "Open to all",
    description: "Any hunter may <b>ask</b> for a seat. You say who gets it.",
  },
  friends: {
    name: "Friends only",
    description: "Only <b>your friends</b> may ask for a seat.",
  },
  closed: {
    name: "Invitation only",
    description: "Nobody may ask. You invite whom you want, and the map isn&#39;t listed.",
  },
};

const inviteTexts = (kind: "name" | "description"): Record<string, string> =>
  Object.fromEntries(Object.entries(INVITE_MODES).map(([mode, texts]) => [mode, texts[kind]]));

export const kindOf = (map: TreasureMap): MapKind => MAP_KINDS[map.kind] as MapKind;

export const idOf = ({ user }: Player): string => user.sn_user_id;

/**
 * One list for mice and items, with an empty string for each that is missing. Both counts come
 * from it, so a map is complete only when its items are found as well.
 */
const finders = (map: TreasureMap) => [...Object.values(map.mice), ...Object.values(map.items)];
export const countFound = (map: TreasureMap): number => finders(map).filter(Boolean).length;
export const countAll = (map: TreasureMap): number => finders(map).length;
export const isComplete = (map: TreasureMap): boolean => countFound(map) === countAll(map);
export const isFull = (map: TreasureMap): boolean => map.hunters.length >= kindOf(map).seats;

export const mapsOf = (maps: Record<string, TreasureMap>, hunter: Player): TreasureMap[] =>
  Object.values(maps).filter(map => map.hunters.includes(idOf(hunter)));

/** The wanted poster that a hunter follows. */
export const posterOf = (
  maps: Record<string, TreasureMap>,
  hunter: Player,
): TreasureMap | undefined => mapsOf(maps, hunter).find(map => kindOf(map).map_class === "poster");

/** The missing mice that can be met now. */
export function findHuntable(map: TreasureMap): string[] {
  const missing = Object.keys(map.mice).filter(type => !map.mice[type]);
  // A kind with its own list of mice holds the last missing one back until it is alone: of three
  // missing, the first two can be met, and the third only after both are caught. Kinds made from
  // groups offer all at once.
  return kindOf(map).mice && missing.length > 1 ? missing.slice(0, -1) : missing;
}

export function makeMap(
  { catalogue }: { catalogue: { mice: MouseRecord[] } },
  id: number,
  kind: string,
  owner: string,
): TreasureMap {
  const { groups = [], mice: gang, items = [] } = MAP_KINDS[kind] as MapKind;
  // A kind's own list wins over its groups, and its order is kept, which decides the mouse that
  // findHuntable holds back.
  const mice =
    gang ?? catalogue.mice.filter(mouse => groups.includes(mouse.group)).map(({ type }) => type);
  // The owner takes the first seat at once. The map isn't added to any collection here; that is
  // left to the caller.
  return {
    id,
    kind,
    owner,
    hunters: [owner],
    invited: [],
    requests: [],
    mice: Object.fromEntries(mice.map(type => [type, ""])),
    items: Object.fromEntries(items.map(type => [type, ""])),
    upgrader: "",
    inviteMode: "open",
    isListed: false,
    isConsolation: false,
    hunts: 0,
  };
}

/** The reason why a hunter can't take a seat on the map; undefined if they can. */
export function findObstacle(
  maps: Record<string, TreasureMap>,
  map: TreasureMap,
  hunter: Player,
): string | undefined {
  if (isComplete(map)) return "All mice of this map are caught.";
  if (isFull(map)) return "All seats on this map are taken.";
  const { map_class } = kindOf(map);
  // A hunter can be on one map of each class at a time. Somebody who sits on this very map gets
  // the same answer, so they can't take a second seat.
  if (mapsOf(maps, hunter).some(other => kindOf(other).map_class === map_class))
    return "You are on a map of this kind already.";
}

/**
 * Checks neither seats nor completion, so findObstacle has to come first. Only the invitation and
 * the request on this map are cleared, not those on others.
 */
export function takeSeat(map: TreasureMap, hunter: Player): void {
  const id = idOf(hunter);
  map.hunters.push(id);
  map.invited = map.invited.filter(other => other !== id);
  map.requests = map.requests.filter(other => other !== id);
}

/** Removes a hunter from a map. With the last one the map is gone. */
export function leave(maps: Record<string, TreasureMap>, map: TreasureMap, hunter: Player): void {
  const id = idOf(hunter);
  map.hunters = map.hunters.filter(other => other !== id);
  // The leaver is filtered out by now, so the first in the list is the one who has been on the map
  // longest of those left. Finds keep the leaver's id and still count.
  if (map.owner === id) map.owner = map.isConsolation ? "" : (map.hunters[0] ?? "");
  if (map.hunters.length === 0) delete maps[map.id];
}

/**
 * Compares with the empty string, so a type that isn't on the map at all doesn't count as missing.
 */
const isMissing = (map: TreasureMap, type: string): boolean => map.mice[type] === "";

const livesHere = ({ world }: Call, hunter: Player, type: string): boolean =>
  world.findMiceOf(hunter.user.environment_id).some(mouse => mouse.type === type);

/** Whether none of the missing mice live where the hunter is. */
const isElsewhere = (call: Call, map: TreasureMap, hunter: Player): boolean =>
  !isComplete(map) &&
  !Object.keys(map.mice).some(type => isMissing(map, type) && livesHere(call, hunter, type));

/** The picture of a map: the poster with its mouse, or the map with what is found on it. */
export function pictureOf(map: TreasureMap): string {
  // Needs more than a third, not half: of 12, four finds give 12 > 12, which is false, and the
  // fifth gives 15 > 12. Posters show the same picture in each state.
  const isHalfFound = countFound(map) * 3 > countAll(map);
  const state = isComplete(map) ? "map-complete" : isHalfFound ? "map-half" : "map";
  return `/images/map/${kindOf(map).map_class === "poster" ? "wanted" : state}.svg`;
}

/** A map in the hunter's own record. */
export function summarize(call: Call, map: TreasureMap, hunter: Player): TreasureMapSummary {
  const { name, map_class, seats } = kindOf(map);
  const isOwner = map.owner === idOf(hunter);
  // Invitations take an owner, a free seat and an unfinished map that isn't in consolation mode.
  // `hunters` is the map's own list, not a copy.
  return {
    id: map.id,
    name,
    map_class,
    thumbnail: pictureOf(map),
    num_found: countFound(map),
    num_total: countAll(map),
    is_complete: isComplete(map),
    show_environment_warning: isElsewhere(call, map, hunter),
    is_consolation_mode: map.isConsolation,
    hunters: map.hunters,
    max_hunters: seats,
    can_send_invite: isOwner && !isFull(map) && !isComplete(map) && !map.isConsolation,
    pending_invite_snuids: map.invited,
  };
}

/** A hunter in the lists of maps. */
export function describeHunter(call: Call, hunter: Player): MapJoinRequest {
  // The favourite mark is from the view of the player of the call, the rest is about the given
  // hunter. Favourites are kept as numbers, hence the conversion of the id.
  const { world, player } = call;
  const place = world.findEnvironment(hunter.user.environment_id);
  return {
    name: hunter.user.name,
    user_id: Number(hunter.user.user_id),
    environment_icon: place?.thumbnail ?? "",
    environment_name: place?.name ?? "",
    map_num_clues_found: owned(hunter, world.idOf("map_clue_stat_item")),
    map_num_maps_dusted: hunter.maps_dusted,
    is_favourite: player.favourite_hunters.includes(Number(hunter.user.user_id)),
  };
}

const RARITIES = ["guaranteed", "very_likely", "common", "rare"];

/** The rewards that dust adds to any chest. */
const UPSELL = [
  { name: "Gold", type: "gold_stat_item", description: "Twice the gold" },
  { name: "Points", type: "point_stat_item", description: "Twice the points" },
  { name: "VEZEV|orez+", type: "super_brie_cheese", description: "More VEZEV|orez+" },
];

const HAT_ENVY = {
  name: "Hat Envy",
  duration: "3 days",
  icon: "/images/ui/auras/lantern.svg",
  description: "Mice think that you are her, and come to complain.",
};

/**
 * Rarity follows from the position in the chest and starts over after four, so a fifth item is
 * "guaranteed" again. An unknown chest gives an empty list.
 */
const describeChest = (world: World, chest: string): TreasureMapRecord["rewards"] =>
  Object.keys(CHESTS[chest] ?? {}).map((type, index) => {
    const item = world.findItem(type);
    return {
      rarity: RARITIES[index % RARITIES.length] ?? "",
      thumb: item?.thumbnail ?? "",
      name: item?.name ?? "",
    };
  });

const describeSeat = (call: Call, map: TreasureMap, hunter: Player) => ({
  snuid: idOf(hunter),
  user_id: Number(hunter.user.user_id),
  owner: idOf(hunter) === map.owner,
  is_upgrader: idOf(hunter) === map.upgrader,
  is_favourite: describeHunter(call, hunter).is_favourite,
  location_type: call.world.findEnvironment(hunter.user.environment_id)?.type,
});

/** The whole map, as the player sees it. */
export function describeMap(
  call: Call,
  maps: Record<string, TreasureMap>,
  map: TreasureMap,
): object {
  const { player, world, hunter } = call;
  const { name, map_class, description = null, chest, rareChest, seats, scroll } = kindOf(map);
  const isOwner = map.owner === idOf(player);
  const isRare = map.upgrader !== "";
  // For a player who is on the map already this is the reason about maps of the same kind, so
  // can_join is false for them.
  const obstacle = findObstacle(maps, map, player);
  const hunters = map.hunters.map(hunter);
  // Counts by the id stored with each find. Hunters who have left get no entry in `clues`, so its
  // numbers can add up to less than countFound.
  const found = (list: Record<string, string>, finder: string) =>
    Object.entries(list).filter(([, id]) => id === finder).length;
  const describeMouse = (mouse_type: string) => ({
    mouse_type,
    location_types: world.catalogue.environments
      .filter(place => place.mouse_ids.includes(world.findMouse(mouse_type)?.mouse_id ?? 0))
      .map(place => place.type),
  });
  // Divided below by where the player is at present. The mouse that findHuntable still holds back
  // is in here too.
  const missing = Object.keys(map.mice).filter(type => isMissing(map, type));
  // Free seats are filled with open slots, three of them for two hunters on five seats.
  // Consolation can start from half of the finds: of 7, three aren't enough, as 6 < 7, but four
  // are. Requests for a seat are listed only if the player owns the map.
  return {
    id: map.id,
    name,
    map_class,
    map_description: description,
    chest_type: chest,
    reward_type: isRare ? rareChest : chest,
    short_message: "The last mouse is in the bag and the chest is yours. Will you open it now?",

    is_owner: isOwner,
    owner_user_id: map.owner ? Number(hunter(map.owner).user.user_id) : 0,
    is_favourite: player.favourite_maps.includes(map.id),
    can_join: obstacle === undefined,
    join_error: obstacle ?? "",
    show_environment_warning: isElsewhere(call, map, player),
    can_activate_consolation:
      isOwner && !map.isConsolation && !isComplete(map) && countFound(map) * 2 >= countAll(map),

    is_complete: isComplete(map),
    is_rare: isRare,
    is_upgradeable: rareChest !== undefined,
    consolation_mode: map.isConsolation,
    is_listed: map.isListed,
    invite_mode: map.inviteMode,
    invite_modes: Object.keys(INVITE_MODES),
    invite_mode_names: inviteTexts("name"),
    invite_mode_descriptions: inviteTexts("description"),

    hunters: [
      ...hunters.map(other => describeSeat(call, map, other)),
      ...Array.from({ length: seats - hunters.length }, () => ({ open_slot: true })),
    ],
    clues: Object.fromEntries(
      map.hunters.map(id => [id, found(map.mice, id) + found(map.items, id)]),
    ),
    dust: Object.fromEntries(hunters.map(other => [idOf(other), other.maps_dusted])),
    pending_hunters: map.invited,
    requested_hunters: Object.fromEntries(
      isOwner ? map.requests.map(id => [id, describeHunter(call, hunter(id))]) : [],
    ),

    uncaught_mice_in_area: missing.filter(type => livesHere(call, player, type)).map(describeMouse),
    uncaught_mice: missing.filter(type => !livesHere(call, player, type)).map(describeMouse),
    caught_mice: Object.entries(map.mice).flatMap(([type, snuid]) =>
      snuid ? { ...describeMouse(type), snuid, name: hunter(snuid).user.name } : [],
    ),
    required_items: Object.entries(map.items).flatMap(([item_type, snuid]) =>
      snuid ? [] : { item_type },
    ),
    found_items: Object.entries(map.items).flatMap(([item_type, snuid]) =>
      snuid ? { item_type, snuid } : [],
    ),

    // The chest behind a poster can't be looked into.
    can_preview: scroll !== "wanted_poster_convertible",
    rewards: describeChest(world, chest),
    auras: map_class === "relic" ? [HAT_ENVY] : [],
    upsell: UPSELL.map(({ type, ...more }) => ({
      ...more,
      image: world.findItem(type)?.thumbnail ?? "",
    })),
  };
}
