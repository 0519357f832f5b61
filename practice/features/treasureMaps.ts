/*
 * Runs treasure maps, lists of mice and items that several hunters find together. The maps live on
 * one shelf under their ids, and a seat on a map, its owner, its invitations and its requests
 * decide who may do what. Opening a scroll begins a map, hunts fill in its goals, and a claim on a
 * complete map hands out a chest whose contents come from a table when it is opened. Neighbours
 * join, find goals, chat and ask for seats according to their characters, mostly in step with the
 * player's own hunts. The remaining handlers turn the same maps into the lists and profiles that
 * the client asks for.
 */
import type { MouseRecord } from "#models/MouseModel";
import type { ShopListingEntry } from "#models/ShopListing";
import { PRACTICE } from "../account";
import type { Call } from "../call";
import { PLACES } from "../catalogue/places";
import { CHESTS, MAP_KINDS, SEASON } from "../catalogue/treasureMaps";
import type { Opened } from "../contents";
import { type Action, byAction, feature } from "../feature";
import { statsOf } from "../here";
import { characterOf, NEIGHBOURS, saysYes } from "../neighbours";
import { give, owned, type Player, take } from "../player";
import { ERROR, refuse, toNumber } from "../protocol";
import { listStock } from "../stock";
import { teamOf } from "../team";
import {
  countAll,
  countFound,
  describeHunter,
  describeMap,
  findHuntable,
  findObstacle,
  INVITE_MODES,
  idOf,
  isComplete,
  isFull,
  kindOf,
  leave,
  makeMap,
  mapsOf,
  pictureOf,
  posterOf,
  summarize,
  type TreasureMap,
  takeSeat,
} from "../treasureMap";
import { readBoard, writeOn } from "./corkboard";

/**
 * Merged into the Player type by TypeScript; `first` further down supplies starting values for all
 * four fields.
 */
declare module "../player" {
  interface Player {
    /** The number of maps on which the player has put dust. */
    maps_dusted: number;
    /** Ids of maps, and numbers of hunters (their `user_id`s). */
    favourite_maps: number[];
    favourite_hunters: number[];
    /**
     * `openChest` raises the first count for chests of the season, `claim` raises the second.
     */
    map_season: { chests_opened: number; num_completed: number };
  }
}
/**
 * `last_id` is the id that the newest scroll map got. It starts at 600, while the maps made at the
 * start count up from 501, so the first scroll gives map 601.
 */
declare module "../feature" {
  interface Shelves {
    treasureMaps: { last_id: number; maps: Record<string, TreasureMap> };
  }
}

const DUST = "rare_map_dust_stat_item";

/** Maps that are there before anybody has begun one. */
function makeFirstMaps({ world }: Call): Record<string, TreasureMap> {
  const me = PRACTICE.id;
  const maps: Record<string, TreasureMap> = {};
  let id = 500;
  // Makes one map with `found` goals done. The id is raised before use, so the first map is 501.
  const add = (kind: string, owner: string, found: number, more: Partial<TreasureMap> = {}) => {
    id += 1;
    const map = { ...makeMap(world, id, kind, owner), ...more };
    // `more.hunters` names the companions only and has just replaced the list from `makeMap`, so
    // the owner is put back in front.
    if (more.hunters) map.hunters = [owner, ...more.hunters];
    // Each goal is paired with the record it belongs to, so that the loop below writes into the
    // map itself. Mice come before items and are therefore done first.
    const goals = [
      ...Object.keys(map.mice).map(type => [map.mice, type] as const),
      ...Object.keys(map.items).map(type => [map.items, type] as const),
    ];
    // Deals the goals out in turn. With three hunters and 7 goals found, the owner gets the 1st,
    // 4th and 7th and the companions two each. An infinite `found` takes the whole list, which
    // makes the map complete.
    for (const [index, [list, type]] of goals.slice(0, found).entries())
      list[type] = map.hunters[index % map.hunters.length] ?? owner;
    maps[id] = map;
  };
  add("errand", me, 7, {
    hunters: ["wx_juniper", "wx_otto"],
    requests: ["wx_rosa", "wx_pavel"],
    isListed: true,
  });
  add("poster", me, 2, { hunters: ["wx_sabine"], inviteMode: "friends" });
  add("newYear", "wx_yuki", Number.POSITIVE_INFINITY, {
    hunters: [me, "wx_dario"],
    upgrader: "wx_yuki",
  });
  // The owner of this map has given up.
  add("relic", "wx_mirela", 9, { hunters: [me], isConsolation: true });
  // `add` has just stored this map under the current `id`. The owner goes only now, after the
  // goals were dealt out, so those that wx_mirela found keep that name.
  const given = maps[id] as TreasureMap;
  Object.assign(given, { owner: "", hunters: given.hunters.filter(one => one !== "wx_mirela") });
  // Two invitations, one of which the player can't accept, and a request of their own.
  add("voyage", "wx_bram", 3, { hunters: ["wx_hugo"], invited: [me] });
  add("errand", "wx_elif", 5, { invited: [me] });
  add("voyage", "wx_tomasz", 6, { requests: [me], isListed: true });
  // The first fifteen neighbours are passed over, and each one after them owns a listed map. The
  // one at index 4, for instance, gets a relic map with (4 * 5) % 11 = 9 goals found, open to
  // friends only.
  const others = [...NEIGHBOURS.keys()].slice(15);
  for (const [index, owner] of others.entries())
    add(index % 2 ? "voyage" : "relic", owner, (index * 5) % 11, {
      isListed: true,
      inviteMode: index % 5 === 4 ? "friends" : "open",
    });
  return maps;
}

/** The maps, unless the staff keep the player from all of them. */
function openMaps({ settings, shelf }: Call): Record<string, TreasureMap> {
  // Handlers that reach the maps through here refuse a banned player before they look at any map.
  if (settings.ban.includes("treasuremaps")) refuse("You are kept from maps.", ERROR.access);
  return shelf("treasureMaps").maps;
}

/**
 * The id comes from the form unless the caller passes one, as the path with the id in its address
 * does.
 */
const findMap = (call: Call, id = call.form.number("treasure_map_id")): TreasureMap =>
  openMaps(call)[id] ?? refuse("This map is no more.");

/** The player's own map: one on which they have a seat. Without an id the wanted poster is meant. */
function findOwnMap(call: Call): TreasureMap {
  // The seat is checked below for both ways of finding the map.
  const map = call.form.text("treasure_map_id")
    ? findMap(call)
    : (posterOf(openMaps(call), call.player) ?? refuse("You follow no wanted poster."));
  return map.hunters.includes(idOf(call.player)) ? map : refuse("You aren't on this map.");
}

function findMapAsOwner(call: Call): TreasureMap {
  const map = findMap(call);
  return map.owner === idOf(call.player) ? map : refuse("Only the owner of the map can do that.");
}

/**
 * Reading and writing must use the same name, such as "treasuremap 501". The part after the space
 * is the map's id, by which `ownerOf` below looks the map up.
 */
const boardOf = (map: TreasureMap): string => `treasuremap ${map.id}`;

/**
 * Checks nothing itself: callers have to ask `findObstacle` first, or a hunter could be seated on
 * a map that has no room for them.
 */
function join(call: Call, map: TreasureMap, hunter: Player): void {
  takeSeat(map, hunter);
  if (characterOf(hunter) === "chatty")
    writeOn(call, boardOf(map), hunter, "Here I am! Who has the cheese?");
}

/** Lets a neighbour who has been invited take a seat, if they want and can. */
function letIn(call: Call, map: TreasureMap, id: string): void {
  // A neighbour who doesn't want to or can't join is passed over without a refusal, since this
  // also runs during the player's hunts. Those still on the invitation list are asked again on the
  // next hunt.
  const hunter = call.hunter(id);
  if (saysYes(hunter) && !findObstacle(openMaps(call), map, hunter)) join(call, map, hunter);
}

const consolation = (call: Call): void =>
  give(call.player, call.world.idOf("consolation_parcel_convertible"));

/**
 * Removes the entry before adding it, so a list never holds it twice. With [5, 7] and entry 5,
 * switching on gives [7, 5] and switching off gives [7].
 */
const toggle = (list: number[], entry: number, isOn: boolean): number[] => [
  ...list.filter(other => other !== entry),
  ...(isOn ? [entry] : []),
];

/**
 * Taking out an id that isn't there is refused, so cancelling the same thing twice fails the
 * second time instead of passing unnoticed.
 */
const without = (list: string[], id: string): string[] =>
  list.includes(id) ? list.filter(other => other !== id) : refuse("");

/**
 * The handlers behind the single map action path. `refuse` never returns, so the lines after a
 * check can rely on it, and checks belong before the first change to a map or a player.
 */
const ACTIONS: Record<string, Action> = {
  accept(call) {
    const map = findMap(call);
    const { player } = call;
    // Without a word of the server's, the client has its own.
    if (!map.invited.includes(idOf(player))) refuse("");
    // The obstacle is itself the text shown to the player. An invitation holds no seat, so the map
    // may have filled up since it was sent.
    const obstacle = findObstacle(openMaps(call), map, player);
    if (obstacle) refuse(obstacle);
    join(call, map, player);
  },
  delete(call) {
    const map = findMap(call);
    map.invited = without(map.invited, idOf(call.player));
  },
  // A player who gives up leaves with a parcel only if the owner has switched consolation on for
  // this map.
  discard(call) {
    const map = findOwnMap(call);
    if (map.isConsolation) consolation(call);
    leave(openMaps(call), map, call.player);
  },
  // The owner gets a parcel and leaves at once. The flag stays on the map, so companions who
  // discard it later get theirs through `discard`.
  activate_consolation(call) {
    const map = findMapAsOwner(call);
    map.isConsolation = true;
    consolation(call);
    leave(openMaps(call), map, call.player);
  },
  // Serves only the player who asks: the chest, the season count and the departure are theirs, and
  // companions claim for themselves.
  claim(call) {
    const map = findOwnMap(call);
    const { player, world } = call;
    if (!isComplete(map)) refuse("Some mice are still at large.");
    // A kind without a rare chest falls back to its common one, so an upgraded map still has
    // something to give.
    const { chest, rareChest = chest } = kindOf(map);
    give(player, world.idOf(map.upgrader ? rareChest : chest));
    player.map_season.num_completed += 1;
    if (kindOf(map).map_class === "poster") {
      // The count goes through `Number` because the stats may hold it in another form, and adding
      // 1 to a text would append a digit.
      const city = statsOf(player, world, "claw_shot_city");
      city.gangs_caught = Number(city.gangs_caught) + 1;
    }
    leave(openMaps(call), map, player);
  },
  upgrade(call) {
    const map = findOwnMap(call);
    // Dust works once per map and only on kinds with a rare chest. The check precedes `take`, so a
    // refused upgrade costs no dust.
    if (map.upgrader || !kindOf(map).rareChest) refuse("Dust does nothing for this map.");
    take(call.player, call.world.idOf(DUST));
    call.player.maps_dusted += 1;
    // Marks the whole map, so whoever claims it gets the rare chest, not just the player who paid
    // for the dust.
    map.upgrader = idOf(call.player);
  },

  request_invite(call) {
    const map = findMap(call);
    const { player } = call;
    const obstacle = findObstacle(openMaps(call), map, player);
    if (obstacle) refuse(obstacle);
    // Of the modes, "closed" turns everybody away and "friends" is checked against the owner's own
    // list of friends, not the player's.
    if (map.inviteMode === "closed") refuse("The owner invites his hunters himself.");
    const owner = call.hunter(map.owner);
    if (map.inviteMode === "friends" && !owner.friends.includes(idOf(player)))
      refuse("Only friends of the owner may ask for a seat.");
    // The request is recorded in either case. A keen owner grants it at once, others when `goOn`
    // asks them or when they accept it by hand.
    map.requests.push(idOf(player));
    if (characterOf(owner) === "keen") join(call, map, player);
  },
  cancel_invite_request(call) {
    const map = findMap(call);
    map.requests = without(map.requests, idOf(call.player));
  },

  invite(call) {
    const map = findMapAsOwner(call);
    // Goes through the hunter rather than using the text of the form, so that the list holds the
    // id in the form that `idOf` gives.
    const id = idOf(call.hunter(call.form.text("sn_user_id")));
    if (isFull(map)) refuse("All seats on this map are taken.");
    if ([...map.hunters, ...map.invited].includes(id)) refuse("This hunter is invited already.");
    map.invited.push(id);
    // Keen neighbours answer immediately; the rest get their chance on the player's later hunts.
    // Even a keen one still has to pass the checks in `letIn`.
    if (characterOf(call.hunter(id)) === "keen") letIn(call, map, id);
  },
  cancel_invite(call) {
    const map = findMapAsOwner(call);
    const id = call.form.text("sn_user_id");
    // An invited neighbour may have joined since the client last drew the map. This case gets a
    // message of its own before the plain removal.
    if (map.hunters.includes(id)) refuse("This hunter is on the map by now.");
    map.invited = without(map.invited, id);
  },
  accept_invite_request(call) {
    const map = findMapAsOwner(call);
    const hunter = call.hunter(call.form.text("sn_user_id"));
    if (!map.requests.includes(idOf(hunter))) refuse("This hunter asks no more.");
    // Checked again at this moment, because seats may have gone since the hunter asked.
    if (findObstacle(openMaps(call), map, hunter)) refuse("There is no seat for this hunter.");
    join(call, map, hunter);
  },
  decline_invite_request(call) {
    const map = findMapAsOwner(call);
    map.requests = without(map.requests, call.form.text("sn_user_id"));
  },
  // Only somebody with a seat can become the owner. The old owner keeps their seat and merely
  // loses the owner's rights.
  transfer(call) {
    const map = findMapAsOwner(call);
    const id = call.form.text("new_owner_sn_user_id");
    if (!map.hunters.includes(id)) refuse("This hunter isn't on the map.");
    map.owner = id;
  },
  save_map_settings(call) {
    const map = findMapAsOwner(call);
    const { form } = call;
    const mode = form.text("invite_mode");
    // `hasOwn` keeps out names that every object inherits, such as "toString", which a plain
    // lookup would find.
    if (!Object.hasOwn(INVITE_MODES, mode)) refuse("There is no such setting.");
    map.inviteMode = mode;
    // Nobody can ask for a seat on a closed map, so it is never listed, whatever the form says.
    map.isListed = form.flag("listing_state") && mode !== "closed";
  },

  favourite_map: call => markMap(call, true),
  unfavourite_map: call => markMap(call, false),
  favourite_user: call => markHunter(call, true),
  unfavourite_user: call => markHunter(call, false),
};

/**
 * Goes through `findMap`, so the id that is stored belongs to an existing map.
 */
function markMap(call: Call, isOn: boolean): void {
  const { player } = call;
  player.favourite_maps = toggle(player.favourite_maps, findMap(call).id, isOn);
}

function markHunter({ player, form }: Call, isOn: boolean): void {
  // A number of 0 counts as no hunter at all and is refused too.
  const id = form.number("user_id") || refuse("Which hunter?");
  player.favourite_hunters = toggle(player.favourite_hunters, id, isOn);
}

/** Begins a map with a scroll. The player is its owner. */
const begin =
  (kind: string) =>
  (call: Call): Opened => {
    // The outer function fixes the kind when the table of scrolls is built, the inner one runs
    // when a scroll is opened. The new map is stored only after both checks, so a refused scroll
    // uses up no id.
    const shelf = call.shelf("treasureMaps");
    const map = makeMap(call.world, shelf.last_id + 1, kind, idOf(call.player));
    const { map_class, notWith } = kindOf(map);
    const others = mapsOf(shelf.maps, call.player).map(other => kindOf(other).map_class);
    if (others.includes(map_class))
      refuse("You are on a map of this kind already. Finish it first.");
    // `notWith` is read from the new map's kind alone. Two kinds that exclude each other in either
    // order must both name the other.
    if (others.some(other => other === notWith)) refuse("Finish your treasure map first.");
    shelf.last_id = map.id;
    shelf.maps[map.id] = map;
    return { treasure_map_id: map.id };
  };

/**
 * Works out what a chest holds without giving it to the player here. Rare chests are built with
 * the common chest's name and a factor of 2, so they hold double the contents: 3 of an item in
 * four rare chests come to 3 * 2 * 4 = 24.
 */
const openChest =
  (chest: string, factor: number) =>
  ({ player }: Call, count: number): Opened => {
    // As rare chests carry the common name, they count for the season as well.
    if (chest === SEASON.chest) player.map_season.chests_opened += count;
    const rewards = Object.entries(CHESTS[chest] ?? {});
    return {
      rewards: Object.fromEntries(
        rewards.map(([type, quantity]) => [type, quantity * factor * count]),
      ),
    };
  };

/**
 * Continues a map while the player hunts: companions hunt, invited hunters answer, and others ask for a seat.
 */
function goOn(call: Call, map: TreasureMap): void {
  // The counter drives everything below: goals on even hunts, chatter on hunts 3, 9, 15 and so on,
  // a new request on every fifth.
  map.hunts += 1;
  // `call.hunter` is handed over bare, so it has to work without `this`.
  const companions = map.hunters.map(call.hunter);
  const missing = findHuntable(map);
  // Picks among the first three busy companions, and nobody if the place is empty. A single busy
  // companion sits at index 0 and so finds something only on hunts 6, 12, 18 and so on.
  const hunter = companions.filter(other => characterOf(other) === "busy")[map.hunts % 3];
  // `Math.max` avoids a remainder by zero when no mouse is left to find; the entry is then
  // undefined and the next line does nothing.
  const mouse = missing[map.hunts % Math.max(1, missing.length)];
  if (hunter && mouse && map.hunts % 2 === 0) find(call, map, map.mice, mouse, hunter);

  const talker = companions.find(other => characterOf(other) === "chatty");
  // The number is still right here although `missing` was read earlier, because companions find
  // mice on even hunts and this line speaks on odd ones.
  if (talker && map.hunts % 6 === 3 && missing.length > 0)
    writeOn(call, boardOf(map), talker, `Only ${missing.length} left. I can smell them.`);

  for (const id of map.invited) letIn(call, map, id);
  // The owner is asked once for all requests, but the obstacle is looked for anew each time, since
  // one hunter who joins may take the last seat.
  if (map.owner && saysYes(call.hunter(map.owner)))
    for (const id of map.requests)
      if (!findObstacle(openMaps(call), map, call.hunter(id))) join(call, map, call.hunter(id));
  // Steps through the neighbours by seven, wrapping round at the end: on hunt 5 the choice is
  // index 35 modulo their number.
  const stranger = [...NEIGHBOURS.keys()][(map.hunts * 7) % NEIGHBOURS.size] ?? "";
  const isKnown = [...map.hunters, ...map.invited, ...map.requests].includes(stranger);
  if (map.hunts % 5 === 0 && !isFull(map) && !isKnown && map.inviteMode !== "closed")
    map.requests.push(stranger);
}

function find(
  { world }: Call,
  map: TreasureMap,
  goals: Record<string, string>,
  type: string,
  hunter: Player,
): void {
  // A type that isn't on the list gives undefined, and a goal found before holds its finder's id.
  // Both end here, so a goal is credited once and pays one clue.
  if (goals[type] !== "" || !map.hunters.includes(idOf(hunter))) return;
  goals[type] = idOf(hunter);
  give(hunter, world.idOf("map_clue_stat_item"));
}

export const treasureMaps = feature({
  first({ player, world }) {
    // The rank is 0 for a player who is no neighbour, which gives 57 clues and 3 dusted maps. The
    // first neighbour has rank 1 and gets 57 + 613 = 670 clues and 10 dusted maps.
    const rank = [...NEIGHBOURS.keys()].indexOf(idOf(player)) + 1;
    player.inventory[world.idOf(DUST)] = 2;
    player.inventory[world.idOf("ancient_relic_collectible")] = 12;
    player.inventory[world.idOf("map_clue_stat_item")] = 57 + ((rank * 613) % 2900);
    return {
      maps_dusted: 3 + ((rank * 7) % 40),
      favourite_maps: [],
      favourite_hunters: [],
      map_season: { chests_opened: 4, num_completed: 11 },
    };
  },
  beginner: () => ({ maps_dusted: 0, map_season: { chests_opened: 0, num_completed: 0 } }),

  shelves: { treasureMaps: call => ({ last_id: 600, maps: makeFirstMaps(call) }) },

  told(player, call) {
    const own = mapsOf(call.shelf("treasureMaps").maps, player).map(map =>
      summarize(call, map, player),
    );
    // Prefers an unfinished map without a warning about the place, then the first map there is,
    // then null.
    const relevant = own.find(map => !map.is_complete && !map.show_environment_warning);
    // Keyed by class, so there is room for one map of each; `begin` refuses a second map of a
    // class the player already has.
    return {
      maps: Object.fromEntries(own.map(map => [map.map_class, map])),
      most_relevant_map: relevant ?? own[0] ?? null,
    };
  },

  boards: {
    treasuremap: {
      // Goes through the seat check, so a board is found only for hunters on the map.
      find: call => findOwnMap(call).id,
      ownerOf(call, name) {
        const owner = call.shelf("treasureMaps").maps[name]?.owner;
        // A map that is gone or has lost its owner gives undefined instead of a lookup of nobody.
        return owner ? call.hunter(owner) : undefined;
      },
    },
  },

  opens: {
    ...Object.fromEntries(
      Object.entries(MAP_KINDS).map(([kind, { scroll }]) => [scroll, begin(kind)]),
    ),
    ...Object.fromEntries(
      Object.values(MAP_KINDS).flatMap(({ chest, rareChest }) => [
        [chest, openChest(chest, 1)],
        ...(rareChest ? [[rareChest, openChest(chest, 2)] as const] : []),
      ]),
    ),
    consolation_parcel_convertible: openChest("consolation_parcel_convertible", 1),
  },

  hunted(call: Call, caught: MouseRecord[]) {
    const { player, shelf } = call;
    // The player's catches are entered before companions move on, so a mouse the player has just
    // caught is credited to the player. Complete maps are skipped and their hunt counter stands
    // still.
    for (const map of mapsOf(shelf("treasureMaps").maps, player)) {
      if (isComplete(map)) continue;
      for (const { type } of caught) find(call, map, map.mice, type, player);
      const item = Object.keys(map.items).find(type => !map.items[type]);
      // Items aren't tied to a certain mouse: the first missing one turns up on every third hunt,
      // provided something was caught. The counter is read before `goOn` raises it.
      if (item && caught.length > 0 && map.hunts % 3 === 2)
        find(call, map, map.items, item, player);
      goOn(call, map);
    }
  },

  paths: {
    "action/quest/special_treasure_map": byAction(ACTIONS),

    "get/treasuremap/:id"(call) {
      const map = findMap(call, toNumber(call.params.id));
      return {
        ...describeMap(call, openMaps(call), map),
        corkboard: readBoard(call, boardOf(map)),
      };
    },

    "get/treasuremaphunterinvitelist"(call) {
      const { player, hunter } = call;
      const map = findMapAsOwner(call);
      return {
        hunters: player.friends.map(hunter).map(friend => ({
          ...describeHunter(call, friend),
          sn_user_id: idOf(friend),
          environment_id: friend.user.environment_id,
          is_invited: map.invited.includes(idOf(friend)),
        })),
      };
    },

    "get/treasuremapinvites"(call) {
      const { player, hunter } = call;
      // Invitations to a map without an owner are left out, since each entry names one.
      const invites = Object.values(openMaps(call)).filter(
        map => map.owner && map.invited.includes(idOf(player)),
      );
      return {
        invites: invites.map(map => ({
          treasure_map_id: map.id,
          name: kindOf(map).name,
          thumbnail: pictureOf(map),
          owner_snuid: map.owner,
          hunters: Object.fromEntries(map.hunters.map(id => [id, { name: hunter(id).user.name }])),
          total_remaining: countAll(map) - countFound(map),
        })),
      };
    },

    "get/treasuremapinviterequests"(call) {
      // Unlike the invitations, requests on a map that has lost its owner stay visible, with a
      // blank name.
      const maps = Object.values(openMaps(call)).filter(map =>
        map.requests.includes(idOf(call.player)),
      );
      return {
        invite_requests: maps.map(map => ({
          treasure_map_id: map.id,
          name: kindOf(map).name,
          thumbnail: pictureOf(map),
          owner_name: map.owner ? call.hunter(map.owner).user.name : "",
          owner_snuid: map.owner,
          mice_caught: countFound(map),
          total_mice: countAll(map),
          active_hunters: map.hunters.length,
          max_hunters: kindOf(map).seats,
        })),
      };
    },

    "get/treasuremaplistings"(call) {
      const { player, form, hunter } = call;
      // A player without a team gets an empty team list, not a refusal.
      const team = teamOf(call, idOf(player))?.members ?? [];
      const lists: Record<string, (owner: Player) => boolean> = {
        friends: owner => player.friends.includes(idOf(owner)),
        favourites: owner => player.favourite_hunters.includes(Number(owner.user.user_id)),
        team: owner => team.includes(idOf(owner)),
        public: () => true,
      };
      const isMeant = lists[form.text("listing_type")] ?? refuse("There is no such list.");
      // Maps need an owner here because the filters below judge a map by its owner. Those on which
      // the player already has a seat are left out.
      const listed = Object.values(openMaps(call)).filter(
        map => map.isListed && map.owner && !map.hunters.includes(idOf(player)),
      );
      return {
        listings: listed
          .filter(map => isMeant(hunter(map.owner)))
          .map(map => ({
            map_id: map.id,
            map_name: kindOf(map).name,
            thumbnail: pictureOf(map),
            owner_name: hunter(map.owner).user.name,
            owner_sn_user_id: map.owner,
            num_goals_found: countFound(map),
            num_goals_total: countAll(map),
            num_hunters_active: map.hunters.length,
            num_hunters_total: kindOf(map).seats,
            is_requested: map.requests.includes(idOf(player)),
          })),
      };
    },

    "get/treasuremapinfo"({ world }) {
      const describe = ({ item_id, item_costs }: ShopListingEntry) => {
        const item = world.findItem(item_id);
        return {
          name: item?.name,
          thumb: item?.thumbnail,
          item_costs: Object.entries(item_costs).map(([type, quantity]) => ({
            name: world.findItem(type)?.name,
            quantity,
          })),
        };
      };
      // Places that sell no scroll cases return an empty list, which `flatMap` drops.
      const shops = world.catalogue.environments.flatMap(({ type, name, thumbnail }) => {
        const cases = Object.values(listStock(world, type).map_piece ?? {}).filter(
          ({ item_id }) => world.findItem(item_id)?.is_scroll_case,
        );
        if (cases.length === 0) return [];
        const can_travel = PLACES[type]?.isLocked ? 0 : 1;
        return { type, name, thumb: thumbnail, can_travel, items: cases.map(describe) };
      });
      return { shops, relic_hunter_hint: SEASON.hint };
    },

    "get/treasuremapseasonreward"({ player, world }) {
      // Judged by what the player owns now, not by what they once received.
      const rewards = Object.fromEntries(
        SEASON.rewards.map(type => [type, owned(player, world.idOf(type)) > 0]),
      );
      return {
        ...player.map_season,
        rewards,
        max_completed_maps: SEASON.maxMaps,
        has_completed: Object.values(rewards).every(Boolean),
        relic_hunter_hint: SEASON.hint,
        current_season: SEASON.name,
      };
    },
  },
});
