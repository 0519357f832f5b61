import { globals } from "#globals";

/** The address of a hunter's picture. */
export const getProfilePicture = (snUserId: string): string =>
  `${globals.callbackurl}profilepicture.php?sn_user_id=${encodeURIComponent(snUserId)}`;

/** The id of the hunter whose picture has this address; undefined if it isn't a hunter's picture. */
export const findHunterIn = (address: string): string | undefined =>
  /profilepicture\.php\?sn_user_id=([^&]+)/.exec(address)?.[1];
