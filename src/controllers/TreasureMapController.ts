/*
 * Opens the treasure map screens, both those that stand alone and those that belong to one map.
 * The latter go through openPageOf, which takes the map from openedMap and hands it to the
 * function that builds the view, so a map has to be opened before them. Some views ask the server
 * for more while they are being built; if an answer that they can't do without is missing, they
 * return undefined in place of a view. Lists of hunters share one search and one base of sort
 * orders.
 */
import { actOnMap, explainMapRestriction, fetchMap } from "#actions/treasureMap";
import { openScreen } from "#controllers/openScreen";
import { getPlayer } from "#core/player/getPlayer";
import { openedMap } from "#core/player/openedMap";
import { askHere } from "#core/screen/currentScreen";
import { redirectTo } from "#core/screen/goTo";
import { readTeam } from "#models/TeamRecord";
import { readSeason } from "#models/TreasureMapInfo";
import {
  findSeat,
  readInvitableHunters,
  readMapInvites,
  readSentRequests,
  type TreasureMapRecord,
} from "#models/TreasureMapRecord";
import type { View } from "#ui/View";
import type { Reader } from "#utils/read";
import type { InvitableHunter, InviteTap } from "#views/TreasureMapHunterInviteRowView";
import type { NavigationData } from "#views/TreasureMapInviteView";

/**
 * One object for the invites and the community maps: both views get the same reference, so what
 * one of them writes into it is there for the other, and it outlives the screens.
 */
const navigationData: NavigationData = {};

/**
 * Spread first into a screen's options, so that a key named after it wins: the invites keep `back`
 * and `navButton` but replace the title.
 */
const frame = { title: "Treasure Maps", back: true, navButton: "treasure maps" };

export const TreasureMapController = {
  /** `page`: the name of a tab. */
  showTreasureMaps(page = "activeMap", mapId?: string): Promise<void> {
    return openScreen({
      ...frame,
      navButton: "treasuremap",
      message: page === "activeMap" ? "Unrolling list..." : undefined,
      view: async () => {
        const { TreasureMapView } = await import("#views/TreasureMapView");
        return new TreasureMapView({ page, mapId });
      },
    });
  },

  showTreasureMapInvites(): Promise<void> {
    return openScreen({
      ...frame,
      title: "Invites and Requests",
      view: async () => {
        // Both questions go out at once, so the wait is as long as the slower one and not the sum
        // of the two.
        const [invites, requests] = await Promise.all([
          askAbout("get/treasuremapinvites", readMapInvites, "Treasure Map Invites Unavailable"),
          askAbout(
            "get/treasuremapinviterequests",
            readSentRequests,
            "Treasure Map Requests Unavailable",
          ),
        ]);
        // The page needs both halves: if just one answer is missing, no view is made, even though
        // the other has come.
        if (!invites || !requests) return undefined;
        const { TreasureMapInviteView } = await import("#views/TreasureMapInviteView");
        return new TreasureMapInviteView({
          invites: invites.invites,
          requests: requests.invite_requests,
          navigationData,
        });
      },
    });
  },

  showTreasureMapSeasonReward(): Promise<void> {
    return openScreen({
      ...frame,
      request: { path: "get/treasuremapseasonreward", read: readSeason },
      view: async reply => {
        const { TreasureMapSeasonRewardView } = await import("#views/TreasureMapSeasonRewardView");
        return new TreasureMapSeasonRewardView(reply);
      },
    });
  },

  showTreasureMapCommunityMaps(): Promise<void> {
    return openScreen({
      ...frame,
      title: "Community Maps",
      showHeader: false,
      view: async () => {
        const { TreasureMapCommunityMapsView } = await import(
          "#views/TreasureMapCommunityMapsView"
        );
        return new TreasureMapCommunityMapsView({ navigationData });
      },
    });
  },

  /** Shows what the chest of the map may hold. */
  showChestReward(): Promise<void> {
    // The page is built from the opened map itself, without a request of its own.
    return openPageOf(async model => {
      const { TreasureMapChestRewardView } = await import("#views/TreasureMapChestRewardView");
      return new TreasureMapChestRewardView({ model });
    }, frame);
  },

  /** Shows the hunters whom the map's owner can invite. */
  showHunterInviteList(): Promise<void> {
    return openPageOf(makeInviteList, {
      title: "Invite",
      back: true,
      navButton: "friends",
      message: "Fetching hunter list...",
      showHeader: false,
    });
  },

  /** Shows the hunters who want to join the map. */
  showHunterRequests(): Promise<void> {
    return openPageOf(makeRequestList, {
      title: "Requests",
      back: true,
      navButton: "friends",
      message: "Fetching requests...",
      showHeader: false,
    });
  },
};

/**
 * Opens a page of the map that the player has opened last. Without such a map, it leads to the player's own
 * map.
 */
async function openPageOf(
  view: (map: TreasureMapRecord) => Promise<View | undefined>,
  screen: Omit<Parameters<typeof openScreen>[0], "view" | "request">,
): Promise<void> {
  // The map is read once, before the screen opens. The view closes over this value, so a change of
  // openedMap while the page loads can't mix two maps.
  const map = openedMap.get();
  if (map) await openScreen({ ...screen, view: () => view(map) });
  else redirectTo("treasuremap");
}

/**
 * Asks from within a view that is being built. `title` goes into the handler that explains a
 * failure, so two questions asked side by side can each fail under their own heading. The result
 * may be undefined, which callers must check.
 */
const askAbout = <Reply>(
  path: string,
  read: Reader<Reply>,
  title: string,
  data = {},
): Promise<Reply | undefined> =>
  askHere(path, { read, data, is_recoverable: true, error: explainMapRestriction(title) });

const search = {
  search_placeholder_text: "Search name or location",
  search_term: ["name", "environment_name"],
} as const;

/**
 * Orders that both lists of hunters offer. Each list adds a fourth of its own: `is_invited` for
 * invitations, `is_favourite` for requests.
 */
const sort = {
  name: { name: "Name", sort_order: "asc" },
  map_num_clues_found: { name: "Clues Found", sort_order: "desc" },
  map_num_maps_dusted: { name: "Maps Dusted", sort_order: "desc" },
} as const;

/**
 * Builds the list from three answers: the hunters, a fresh copy of the map, and the player's team.
 * Only the map can be missing without harm; without the hunters or the team there is no view.
 */
async function makeInviteList(opened: TreasureMapRecord): Promise<View | undefined> {
  // The default stands in when fetchMap gives undefined: the list then works with the map as it
  // was opened. From here on, use `map` and not `opened`, or the marks may rest on old seats.
  const [asked, map = opened] = await Promise.all([
    askAbout(
      "get/treasuremaphunterinvitelist",
      readInvitableHunters,
      "Treasure Map Invites Unavailable",
      { treasure_map_id: opened.id },
    ),
    // Hunters who have left the map meanwhile can be invited again.
    fetchMap(opened.id, { error: () => {} }),
  ]);
  // The team is asked for only when the hunters have come. If they haven't, `reply` is undefined
  // as well, so the one check below covers both answers.
  const reply = asked && (await askHere("get/team/me", { read: readTeam, is_recoverable: true }));
  if (!reply) return undefined;
  // A player without a team gets an empty list here, so the Team filter finds nobody instead of
  // failing.
  const team = Object.keys(reply.team?.members ?? {});
  const [{ GenericSearchSortView }, { TreasureMapHunterInviteRowView }] = await Promise.all([
    import("#views/GenericSearchSortView"),
    import("#views/TreasureMapHunterInviteRowView"),
  ]);
  // Each hunter is copied with two more fields. `on_map` compares the seat with undefined and not
  // by its truth, so a seat with a falsy value would still count as taken.
  return new GenericSearchSortView<InvitableHunter, InviteTap>({
    row_view: TreasureMapHunterInviteRowView,
    data: asked.hunters.map(hunter => ({
      ...hunter,
      on_map: findSeat(map, hunter.sn_user_id) !== undefined,
      map_id: map.id,
    })),
    filters: [
      { type: "all", name: "All" },
      {
        type: "favourites",
        name: "Favourites",
        predicate: ({ is_favourite }) => is_favourite,
      },
      {
        type: "nearby",
        name: "Nearby",
        // The player's environment is read whenever the filter runs, not once when the list is
        // made.
        predicate: ({ environment_id }) => environment_id === getPlayer().get("environment_id"),
      },
      {
        type: "team",
        name: "Team",
        // `team` was gathered when the list was built, so a change of members shows only after the
        // list is opened again.
        predicate: ({ sn_user_id }) => team.includes(sn_user_id),
      },
    ],
    ...search,
    sort: { ...sort, is_invited: { name: "Invited", sort_order: "desc" } },
    // The row supplies the callbacks and this handler supplies the map. `callback` runs on success
    // alone, while `ended` and `reload` are handed on for actOnMap to use.
    onRowClicked: ({ snuid, callback, ended, reload }) =>
      actOnMap(
        "invite",
        { treasure_map_id: map.id, sn_user_id: snuid },
        {
          refusal: "Oops",
          restriction: "Treasure Map Unavailable",
          success: callback,
          ended,
          reload,
        },
      ),
  });
}

/**
 * Needs no answer from the server: the hunters are already in the map, keyed by their user ids.
 */
async function makeRequestList(map: TreasureMapRecord): Promise<View> {
  const [{ GenericSearchSortView }, { TreasureMapHunterRequestRowView }] = await Promise.all([
    import("#views/GenericSearchSortView"),
    import("#views/TreasureMapHunterRequestRowView"),
  ]);
  // Object.assign writes the key and the map's id into the request itself and returns that same
  // object. A spread would make copies, and changes to the rows would then be lost to the map.
  return new GenericSearchSortView({
    row_view: TreasureMapHunterRequestRowView,
    // These are the map's own records: a player who goes to a hunter's profile and back finds what they have
    // answered.
    data: Object.entries(map.requested_hunters).map(([sn_user_id, request]) =>
      Object.assign(request, { sn_user_id, map_id: map.id }),
    ),
    ...search,
    sort: { ...sort, is_favourite: { name: "Favourites", sort_order: "desc" } },
  });
}
