/*
 * Describes how a mouse group's record is read and wraps it in a model that derives its number of
 * breeds from the listed mouse ids.
 */
import { catalogueModel } from "#models/Model";
import { list, number, part, text } from "#utils/read";

const readMouseGroup = part({
  type: text,
  name: text,
  description: text,
  description_short: text,
  mouse_ids: list(number),
  banner: text,
  banner_large: text,
});
export type MouseGroupRecord = typeof readMouseGroup.defaults;

export class MouseGroupModel extends catalogueModel(readMouseGroup) {
  getMouseIds(): number[] {
    return this.get("mouse_ids");
  }
  /**
   * Counts entries, not distinct ids: [3, 7, 7] gives 3.
   */
  getNumBreeds(): number {
    return this.getMouseIds().length;
  }
}
