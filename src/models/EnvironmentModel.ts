import { catalogueModel } from "#models/Model";
import { list, number, part, text, yes } from "#utils/read";

const readEnvironment = part({
  environment_id: number,
  type: text,
  name: text,
  thumbnail: text,
  mobile_header: text,
  mobile_header_large: text,
  mouse_ids: list(number),
  status: text,
  display_order: number,
  /** The id of the lowest title that may travel there. */
  title_id: number,
  /** The distance from the middle of the world map to the right and up; 20 of them are 9 pixels. */
  map_x: number,
  map_y: number,
  /** A description that holds markup, like the tips. */
  description: text,
  hunting_tips: text,
  /** Types of recipes that are useful there. */
  suggested_recipes: list(text),
  has_cheese_shop: yes,
  has_trapsmith: yes,
  /** Whether there is a shop for charms. */
  has_trinket_shop: yes,
  has_general_store: yes,
  has_cartographer: yes,
  /** Whether the premium shop sells something for the place. */
  has_donation_items: yes,
});
export type EnvironmentRecord = typeof readEnvironment.defaults;

/** A location. */
export class EnvironmentModel extends catalogueModel(readEnvironment) {
  static readonly STATUS_ACTIVE = "active";
  static readonly STATUS_INACTIVE = "inactive";
  static readonly STATUS_LOCKED = "locked";

  getMouseIds(): number[] {
    return this.get("mouse_ids");
  }
  getNumMice(): number {
    return this.getMouseIds().length;
  }
}
