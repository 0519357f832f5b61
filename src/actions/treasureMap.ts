import { getPlayer } from "#core/player/getPlayer";
import { askHere, type Question } from "#core/screen/currentScreen";
import { goTo } from "#core/screen/goTo";
import { showBox } from "#core/screen/showBox";
import type { Check } from "#core/server/findOut";
import { isLost } from "#core/server/isLost";
import { lookUp } from "#core/server/lookUp";
import { type Action, runAction } from "#core/server/runAction";
import {
  findSeat,
  readMapInvites,
  readSentRequests,
  readTreasureMap,
  type TreasureMapRecord,
} from "#models/TreasureMapRecord";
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
  transfer: OfMap & { new_owner_sn_user_id: string };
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

/** How the player's own record tells of the map. */
const summaryOf = ({ treasure_map_id }: OfMap) => findMap(getPlayer(), treasure_map_id);
const isOnMap = (fields: OfMap): boolean => summaryOf(fields) !== undefined;
/** Some hunters come as soon as they are invited. */
const isInvited = (fields: OfHunterOnMap): boolean | undefined => {
  const map = summaryOf(fields);
  return map && [...map.pending_invite_snuids, ...map.hunters].includes(fields.sn_user_id);
};

const isAbout =
  (map: OfMap) =>
  (message: OfMap): boolean =>
    String(message.treasure_map_id) === String(map.treasure_map_id);

const isRequested = async (map: OfMap): Promise<boolean | undefined> =>
  (await lookUp("get/treasuremapinviterequests", readSentRequests))?.invite_requests.some(
    isAbout(map),
  );

const isWaiting = async (map: OfMap): Promise<boolean | undefined> =>
  (await lookUp("get/treasuremapinvites", readMapInvites))?.invites.some(isAbout(map));

/** Asks for the map itself. */
const onMap =
  <Fields extends OfMap>(isDone: (map: TreasureMapRecord, fields: Fields) => boolean) =>
  async (fields: Fields): Promise<boolean | undefined> => {
    const map = await lookUp(pathOf(fields.treasure_map_id), readTreasureMap);
    return map && isDone(map, fields);
  };

/** What tells after a lost answer whether the action was done. */
const PROOFS: {
  readonly [Name in keyof MapActions]?: (fields: MapActions[Name]) => ReturnType<Check>;
} = {
  accept: isOnMap,
  delete: async fields => not(await isWaiting(fields)),
  discard: fields => !isOnMap(fields),
  activate_consolation: fields => !isOnMap(fields),
  claim: fields => !isOnMap(fields),
  upgrade: onMap(map => map.is_rare),
  transfer: onMap(map => !map.is_owner),
  request_invite: isRequested,
  cancel_invite_request: async fields => not(await isRequested(fields)),
  invite: isInvited,
  cancel_invite: fields => not(isInvited(fields)),
  accept_invite_request: onMap((map, { sn_user_id }) => findSeat(map, sn_user_id) !== undefined),
  decline_invite_request: onMap(
    (map, { sn_user_id }) => !Object.hasOwn(map.requested_hunters, sn_user_id),
  ),
  save_map_settings: onMap(
    (map, { invite_mode, listing_state }) =>
      map.invite_mode === invite_mode && map.is_listed === listing_state,
  ),
  favourite_map: onMap(map => map.is_favourite),
  unfavourite_map: onMap(map => !map.is_favourite),
};

const not = (isSo: boolean | undefined): boolean | undefined =>
  isSo === undefined ? undefined : !isSo;

export interface MapAction extends Omit<Action, "data" | "failed"> {
  /** Title of the box for a player whom the staff keep from maps. Without it the general answer comes. */
  restriction?: string;
}

/**
 * Does something with a map. The reply brings the player's record alone: a screen that shows the map fetches
 * it anew.
 */
export const actOnMap = <Name extends keyof MapActions>(
  action: Name,
  fields: MapActions[Name],
  { restriction, ...answers }: MapAction = {},
): Promise<boolean> => {
  const isDone = PROOFS[action];
  return runAction("action/quest/special_treasure_map", {
    proof: isDone ? () => isDone(fields) : "none",
    ...answers,
    data: { ...fields, action },
    failed: restriction ? explainMapRestriction(restriction) : undefined,
  });
};

/**
 * Withdraws the player's request for a seat. If they have got the seat meanwhile, it leads to the map; `refused`
 * runs when there is no request for any other reason.
 */
export function cancelRequest(
  treasure_map_id: number,
  { refused, ...answers }: Required<Pick<MapAction, "message" | "success" | "refused">>,
): void {
  actOnMap(
    "cancel_invite_request",
    { treasure_map_id },
    {
      ...answers,
      refused: async reason => {
        const map = await fetchMap(treasure_map_id, {
          message: answers.message,
          is_recoverable: true,
          // A map that is gone has no requests.
          error: (record, request) => (isLost(record, request) ? false : refused(reason)),
        });
        if (map && findSeat(map, getPlayer().get("sn_user_id")))
          goTo(`treasuremap/id/${treasure_map_id}`, { opened: showAccepted });
        else if (map) refused(reason);
      },
    },
  );
}

const showAccepted = (): void =>
  showBox("Treasure Maps", "Your request was accepted: you are on this map now.");

export const explainMapRestriction = (title: string) =>
  explainRestriction(
    title,
    "You are currently restricted from taking part in Treasure Maps and Scavenger Hunts with other hunters.",
  );

export type MapQuestion = Omit<Question<TreasureMapRecord>, "read">;

/** Fetches a map for the open screen. A failure isn't told elsewhere. */
export function fetchMap(
  id: number | string,
  options: MapQuestion = {},
): Promise<TreasureMapRecord | undefined> {
  return askHere(pathOf(id), { read: readTreasureMap, ...options });
}

export const pathOf = (id: number | string): string => `get/treasuremap/${encodeURIComponent(id)}`;
