import { type Flag, Model } from "#models/Model";
import { type List, toList } from "#utils/ObjectUtil";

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
  /** The id of the lowest title that may travel there. */
  title_id: number;
  /** The distance from the middle of the world map to the right and up; 20 of them are 9 pixels. */
  map_x: number;
  map_y: number;
  /** A description that holds markup, like the tips. */
  description: string;
  hunting_tips: string;
  /** Types of recipes that are useful there. */
  suggested_recipes: List<string>;
  has_cheese_shop: Flag;
  has_trapsmith: Flag;
  /** Whether there is a shop for charms. */
  has_trinket_shop: Flag;
  has_general_store: Flag;
  has_cartographer: Flag;
  /** Whether the premium shop sells something for the place. */
  has_donation_items: Flag;
}

/** A location. */
export class EnvironmentModel extends Model<Partial<EnvironmentRecord>> {
  static readonly STATUS_ACTIVE = "active";
  static readonly STATUS_INACTIVE = "inactive";
  static readonly STATUS_LOCKED = "locked";

  /** Ids of the mice. The server may write the list by number. */
  getMouseIds(): number[] {
    return toList(this.get("mouse_ids"));
  }
  getNumMice(): number {
    return this.getMouseIds().length;
  }
}
