import { globals } from "#globals";

/** The address of a hunter's picture. */
export const getProfilePicture = (snUserId: string): string =>
  `${globals.callbackurl}profilepicture.php?sn_user_id=${encodeURIComponent(snUserId)}`;

/** Whose picture has this address, if it is a hunter's. */
export const findHunterIn = (address: string): string | undefined =>
  /profilepicture\.php\?sn_user_id=([^&]+)/.exec(address)?.[1];
