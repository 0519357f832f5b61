import { catalogueModel } from "#models/Model";
import { part, text } from "#utils/read";

const readPowerType = part({
  type: text,
  name: text,
  icon: text,
});
export type PowerTypeRecord = typeof readPowerType.defaults;

export class PowerTypeModel extends catalogueModel(readPowerType) {
  /** The codes of the power types that locations ask for. */
  static readonly POWER_TYPES = {
    ARCANE: "arcn",
    HYDRO: "hdr",
    RIFT: "rift",
    FORGOTTEN: "frgttn",
    SHADOW: "shdw",
  } as const;
}
