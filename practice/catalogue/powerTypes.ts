/*
 * Holds the power types as one table of short codes and names, from which both the compile-time
 * type and the records are derived.
 */
import type { PowerTypeRecord } from "#models/PowerTypeModel";

const NAMES = {
  arcn: "Arcane",
  drcnc: "Draconic",
  frgttn: "Forgotten",
  hdr: "Hydro",
  law: "Law",
  phscl: "Physical",
  prntl: "Parental",
  rift: "Rift",
  shdw: "Shadow",
  tctcl: "Tactical",
};

export type PowerType = keyof typeof NAMES;

export const powerTypes: PowerTypeRecord[] = Object.entries(NAMES).map(([type, name]) => ({
  type,
  name,
  icon: `/images/power_type/${type}.svg`,
}));
