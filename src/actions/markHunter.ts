import { actOnMap, type MapAction, pathOf } from "#actions/treasureMap";
import { lookUp } from "#core/server/lookUp";
import { readInvitableHunters, readTreasureMap } from "#models/TreasureMapRecord";

/** A hunter on a map, or one who can come there. */
interface MarkedHunter {
  user_id: number;
  is_favourite: boolean;
}

const FROM_LIST: MapAction = {
  message: "Toggling Favourite...",
  restriction: "Treasure Map Unavailable",
};

/**
 * Makes a hunter one of the player's favourites on all maps, or no longer. `map`: the id of the map that
 * shows them.
 */
export function markHunter(
  hunter: MarkedHunter,
  map: number,
  redraw: () => void,
  answers = FROM_LIST,
): void {
  const { user_id, is_favourite: isOn } = hunter;
  actOnMap(
    isOn ? "unfavourite_user" : "favourite_user",
    { user_id },
    {
      refusal: "Oops",
      ...answers,
      success: () => {
        hunter.is_favourite = !isOn;
        redraw();
      },
      proof: async () => {
        const now = (await fetchHunters(map)).find(each => each.user_id === user_id);
        return now && now.is_favourite !== isOn;
      },
    },
  );
}

/** The hunters on a map, those who want to join, and those who can be invited. */
async function fetchHunters(map: number): Promise<MarkedHunter[]> {
  const [record, invitable] = await Promise.all([
    lookUp(pathOf(map), readTreasureMap),
    lookUp("get/treasuremaphunterinvitelist", readInvitableHunters, { treasure_map_id: map }),
  ]);
  return [
    ...(record?.hunters ?? []),
    ...Object.values(record?.requested_hunters ?? {}),
    ...(invitable?.hunters ?? []),
  ];
}
