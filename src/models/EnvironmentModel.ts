import { Model } from "#models/Model";

export interface EnvironmentRecord {
  environment_id: number;
  type: string;
  name: string;
  thumbnail: string;
  mobile_header: string;
  mobile_header_large: string;
  mouse_ids: number[];
  status: string;
  display_order: number;
  /** Holds markup. */
  hunting_tips: string;
}

/** A location. */
export class EnvironmentModel extends Model<EnvironmentRecord> {
  static readonly STATUS_ACTIVE = "active";
  static readonly STATUS_INACTIVE = "inactive";
  static readonly STATUS_LOCKED = "locked";

  getNumMice(): number {
    return this.get("mouse_ids")?.length ?? 0;
  }
}
