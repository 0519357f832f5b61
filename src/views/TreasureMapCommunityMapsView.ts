/*
 * Shows lists of maps that the player can ask to join, each under its own tab. Opening a tab notes
 * it in the navigation data, then takes the list from a store shared by the tabs or asks the
 * server for it. A map found in several lists is kept as one object, so a request made in one row
 * holds in the others.
 */
import { explainMapRestriction } from "#actions/treasureMap";
import { askHere } from "#core/screen/currentScreen";
import { type CommunityMapListing, readCommunityMaps } from "#models/TreasureMapRecord";
import { type Tab, TabsView } from "#ui/TabsView";
import type { View } from "#ui/View";
import { GenericSearchSortView } from "#views/GenericSearchSortView";
import { TreasureMapCommunityMapRowView } from "#views/TreasureMapCommunityMapRowView";
import type { NavigationData } from "#views/TreasureMapInviteView";

/**
 * The keys are sent to the server as `listing_type` and name the tabs. Their order here is the
 * order of the tabs.
 */
const TABS = { friends: "Friends", favourites: "Favourites", team: "Team", public: "Public" };

/**
 * Maps whose owners look for companions. Each list is fetched once, so that the maps where the player has
 * asked for a seat stay marked.
 */
export class TreasureMapCommunityMapsView extends TabsView {
  constructor({ navigationData }: { navigationData: NavigationData }) {
    // Lives as long as this view's tabs, so a new view fetches its lists afresh.
    const known = new Map<string, CommunityMapListing[]>();
    const tabs = Object.entries(TABS).map(
      ([name, title]): Tab => ({
        name,
        title,
        view: () => {
          // Kept outside the view, so that a view built later with the same data opens on this
          // tab. Without it the choice falls to "friends".
          navigationData.communityMaps = { tab: name };
          return openList(name, known);
        },
      }),
    );
    super(tabs, navigationData.communityMaps?.tab ?? "friends");
    this.element.classList.add("treasureMapCommunityMapsView");
  }
}

async function openList(
  listing_type: string,
  known: Map<string, CommunityMapListing[]>,
): Promise<View | undefined> {
  if (!known.has(listing_type)) {
    const reply = await askHere("get/treasuremaplistings", {
      read: readCommunityMaps,
      data: { listing_type },
      error: explainMapRestriction("Treasure Map Invites Unavailable"),
      is_recoverable: true,
    });
    // Nothing is stored after a failure, so opening the tab again asks the server again.
    if (!reply) return undefined;
    // A friend's map may be public, too: what the player asks in one list is so in the other.
    const shown = [...known.values()].flat();
    // If map 7 is already in the friends list, its object is the target and gets the new fields,
    // so both lists hold the same object. A map not seen before starts from an empty one. The
    // fetched fields win over the old ones.
    const maps = reply.listings.map(map =>
      Object.assign(shown.find(({ map_id }) => map_id === map.map_id) ?? {}, map),
    );
    known.set(listing_type, maps);
  }
  return new GenericSearchSortView<CommunityMapListing>({
    row_view: TreasureMapCommunityMapRowView,
    data: known.get(listing_type) ?? [],
    search_placeholder_text: "Search map name",
    search_term: ["map_name"],
    sort: {
      num_goals_found: { name: "Mice Caught", sort_order: "desc" },
      num_hunters_active: { name: "Hunters", sort_order: "asc" },
      map_name: { name: "Name", sort_order: "asc" },
    },
  });
}
