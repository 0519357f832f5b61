/*
 * Lists the airship sets with the parts each one has, and builds the addresses of their pictures.
 */
import type { AirshipPartName } from "#models/locationStats/floating_islands";

/**
 * Several sets share this one array, so a change to it would show in all of them.
 */
export const SHIP_PARTS: AirshipPartName[] = ["balloon", "hull", "sail"];

/** The sets of an airship's parts, and the parts that everybody has. */
export const AIRSHIP_SETS: { type: string; name: string; parts: AirshipPartName[] }[] = [
  { type: "pirate", name: "Pirate&#39;s Pinnace", parts: SHIP_PARTS },
  { type: "winter", name: "Frosty Flyer", parts: SHIP_PARTS },
  { type: "royal", name: "The King&#39;s Own Galleon", parts: ["sail"] },
  { type: "harvest", name: "Harvest Hauler", parts: SHIP_PARTS },
];

export const shipPicture = (part: AirshipPartName, set: string): string =>
  `/images/airship/${part}/${set}.svg`;
