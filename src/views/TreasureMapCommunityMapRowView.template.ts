/*
 * Turns a community listing into the general map row, with a button to request a seat or to cancel
 * the request. The button's class must match a tap in the row's view.
 */
import type { TemplateResult } from "lit-html";
import type { CommunityMapListing } from "#models/TreasureMapRecord";
import { answers } from "#ui/answers";
import { mapRow } from "#views/treasure_map/mapRow";

/**
 * The pairs hold the present number and the total: 3 mice found of 12 give [3, 12].
 */
export const communityMap = (map: CommunityMapListing, isBusy: boolean): TemplateResult =>
  mapRow(
    {
      id: map.map_id,
      name: map.map_name,
      thumbnail: map.thumbnail,
      owner: { sn_user_id: map.owner_sn_user_id, name: map.owner_name },
      mice: [map.num_goals_found, map.num_goals_total],
      hunters: [map.num_hunters_active, map.num_hunters_total],
    },
    {
      side: answers({
        given: map.is_requested ? "Requested" : undefined,
        isBusy,
        buttons: [
          map.is_requested
            ? { text: "Cancel", class_name: "cancelButton red" }
            : { text: "Request", class_name: "requestButton gold" },
        ],
      }),
    },
  );
