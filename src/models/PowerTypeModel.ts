import { Model } from "#models/Model";

export interface PowerTypeRecord {
  type: string;
  name: string;
  icon: string;
}

export class PowerTypeModel extends Model<Partial<PowerTypeRecord>> {
  /** The codes of the power types that locations ask for. */
  static readonly POWER_TYPES = {
    ARCANE: "arcn",
    HYDRO: "hdr",
    RIFT: "rift",
    FORGOTTEN: "frgttn",
    SHADOW: "shdw",
  } as const;
}
