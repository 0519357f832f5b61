/** Writes an address of the app whose parts may hold anything that a player can type. */
const address = (...parts: (string | number)[]): string =>
  `#/${parts.map(part => encodeURIComponent(part)).join("/")}`;

export const profileHref = (snUserId: string | number): string => address("profile", snUserId);

interface Supplies {
  /** The item to send. */
  item_id?: string | number;
  /** The hunter who gets it. */
  snuid?: string | number;
  name?: string;
  caller?: string;
  /** Where the way back leads: an address of two parts. */
  back?: readonly [string, string | number];
}

/** The page for sending supplies to friends. */
export const supplyHref = ({ item_id, snuid, name, caller, back }: Supplies): string =>
  address("supply", ...[item_id, snuid, name, caller, ...(back ?? [])].map(part => part || "null"));
