import { LOOK, runOrFindOut, type Words } from "#actions/findOut";
import { getHunter } from "#core/player/getHunter";
import { RESTClient } from "#core/RESTClient";
import { askHere } from "#core/screen/markPlace";
import type { Fields } from "#core/server/form";
import { type Action, runAction } from "#core/server/runAction";
import { readTreasureMap, type TreasureMapRecord } from "#models/TreasureMapRecord";
import { findMap } from "#models/TreasureMapSummary";
import { explainRestriction } from "#ui/restriction";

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
  save_map_settings: OfMap & { invite_mode: string; listing_state: boolean };
  // Favourites. A hunter is marked on all maps at once.
  favourite_map: OfMap;
  unfavourite_map: OfMap;
  favourite_user: { user_id: number };
  unfavourite_user: { user_id: number };
}

const PATH = "action/quest/special_treasure_map";

/**
 * Actions that bring the player onto a map or away from it: after a lost answer, that tells whether they were
 * done.
 */
const TO_OR_FROM_MAP: Partial<Record<keyof MapActions, Words>> = {
  accept: { what: "the invitation", done: "was accepted" },
  claim: { what: "your reward", done: "was claimed" },
  discard: { what: "the map", done: "was left" },
  activate_consolation: { what: "the map", done: "was left" },
};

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
): Promise<boolean> => {
  const fields: Fields = { ...data, action };
  const request = {
    ...answers,
    data: fields,
    failed: restriction ? explainMapRestriction(restriction) : undefined,
  };
  const done = TO_OR_FROM_MAP[action];
  if (!done) return runAction(PATH, request);
  const isOnMap = () => findMap(getHunter(), String(fields.treasure_map_id)) !== undefined;
  const wasOnMap = isOnMap();
  return runOrFindOut(PATH, request, done, () => isOnMap() !== wasOnMap);
};

/** Makes another of its hunters the owner of the player's map. */
export const handOverMap = (
  { id }: TreasureMapRecord,
  new_owner_sn_user_id: string,
  success: () => void,
): Promise<boolean> =>
  runOrFindOut(
    PATH,
    {
      data: { action: "transfer", treasure_map_id: id, new_owner_sn_user_id },
      message: "Loading...",
      refusal: "Oops",
      success,
    },
    { what: "the map", done: "was handed over" },
    async () => {
      const map = await RESTClient.post(pathOf(id), { read: readTreasureMap, ...LOOK }).reply;
      return map && !map.is_owner;
    },
  );

export const explainMapRestriction = (title: string) =>
  explainRestriction(
    title,
    "You are currently restricted from taking part in Treasure Maps and Scavenger Hunts with other hunters.",
  );

/** Fetches a map for the open screen. A failure isn't told elsewhere. */
export function fetchMap(
  id: number | string,
  is_recoverable = false,
): Promise<TreasureMapRecord | undefined> {
  return askHere(pathOf(id), { read: readTreasureMap, is_recoverable });
}

const pathOf = (id: number | string): string => `get/treasuremap/${encodeURIComponent(id)}`;
