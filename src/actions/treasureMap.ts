import { type Action, runAction } from "#core/runAction";

/** The map that an action is about. */
interface OfMap {
  treasure_map_id: number | string;
}
interface OfHunterOnMap extends OfMap {
  sn_user_id: string;
}

/** What the player can do with treasure maps, and what each action tells the server. */
interface MapActions {
  // His own place on a map.
  accept: OfMap & { password?: number };
  delete: OfMap & { message_id?: number };
  discard: OfMap;
  activate_consolation: OfMap;
  claim: OfMap;
  upgrade: OfMap;
  request_invite: OfMap;
  cancel_invite_request: OfMap;
  // The owner's.
  invite: OfHunterOnMap;
  cancel_invite: OfHunterOnMap;
  accept_invite_request: OfHunterOnMap;
  decline_invite_request: OfHunterOnMap;
  transfer: OfMap & { new_owner_sn_user_id: string };
  save_map_settings: OfMap & { invite_mode: string; listing_state: boolean };
  // His marks: a hunter's stands on all maps.
  favourite_map: OfMap;
  unfavourite_map: OfMap;
  favourite_user: { user_id: number };
  unfavourite_user: { user_id: number };
}

/** The reply brings the player's record alone: a screen that shows the map asks for it anew. */
export const actOnMap = <Name extends keyof MapActions>(
  action: Name,
  fields: MapActions[Name],
  then: Omit<Action, "data"> = {},
): void => runAction("action/quest/special_treasure_map", { ...then, data: { action, ...fields } });
