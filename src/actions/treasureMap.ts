import { postQuest } from "#actions/quest";
import { RESTClient } from "#core/RESTClient";
import { askHere } from "#core/screen/markPlace";
import { catchUp } from "#core/server/fetchPlayer";
import type { Action } from "#core/server/runAction";
import type { TreasureMapRecord } from "#models/TreasureMapRecord";
import { explainRestriction } from "#ui/restriction";
import { readNumbers, toList } from "#utils/ObjectUtil";

/** The map that an action is about. */
interface OfMap {
  treasure_map_id: number | string;
}
interface OfHunterOnMap extends OfMap {
  sn_user_id: string;
}

/** What the player can do with treasure maps, and what each action tells the server. */
interface MapActions {
  // These are about the player's own place on a map.
  accept: OfMap & { password?: number };
  delete: OfMap & { message_id?: number };
  discard: OfMap;
  activate_consolation: OfMap;
  claim: OfMap;
  upgrade: OfMap;
  request_invite: OfMap;
  cancel_invite_request: OfMap;
  // These are for the map's owner.
  invite: OfHunterOnMap;
  cancel_invite: OfHunterOnMap;
  accept_invite_request: OfHunterOnMap;
  decline_invite_request: OfHunterOnMap;
  transfer: OfMap & { new_owner_sn_user_id: string };
  save_map_settings: OfMap & { invite_mode: string; listing_state: boolean };
  // Favourites. A hunter is marked on all maps at once.
  favourite_map: OfMap;
  unfavourite_map: OfMap;
  favourite_user: { user_id: number };
  unfavourite_user: { user_id: number };
}

interface MapAction extends Omit<Action, "data" | "refused" | "failed"> {
  /** Title of the box for a player whom the staff keep from maps. Without it the general answer comes. */
  restriction?: string;
}

/**
 * Does something with a map. The reply brings the player's record alone: a screen that shows the map fetches
 * it anew.
 */
export const actOnMap = <Name extends keyof MapActions>(
  action: Name,
  data: MapActions[Name],
  { restriction, ...answers }: MapAction = {},
): Promise<boolean> =>
  postQuest(action, "special_treasure_map", {
    message: undefined,
    refusal: undefined,
    ...answers,
    data: { ...data },
    failed: restriction ? explainMapRestriction(restriction) : undefined,
  });

/**
 * Fetches the open map again after an action on it. A refused action may have been done before, with its
 * answer lost: the map then shows how things stand.
 */
export async function lookAgain(isDone: boolean, reload: () => unknown): Promise<void> {
  if (isDone) return;
  await catchUp();
  if (!RESTClient.isOutdated()) reload();
}

export const explainMapRestriction = (title: string) =>
  explainRestriction(
    title,
    "You are currently restricted from taking part in Treasure Maps and Scavenger Hunts with other hunters.",
  );

/** Fetches a map for the open screen. A failure isn't told elsewhere. */
export async function fetchMap(
  id: number | string,
  is_recoverable = false,
): Promise<TreasureMapRecord | undefined> {
  const path = `get/treasuremap/${encodeURIComponent(id)}`;
  const map = await askHere<TreasureMapRecord>(path, { is_recoverable });
  return map && { ...readNumbers(map), hunters: toList(map.hunters).map(readNumbers) };
}
