import { globals } from "#globals";

/** The address of a hunter's picture. */
export const getProfilePicture = (snUserId: string): string =>
  `${globals.callbackurl}profilepicture.php?sn_user_id=${encodeURIComponent(snUserId)}`;
