import { globals } from "#globals";
import { catalogueModel } from "#models/Model";
import type { MouseGroupModel } from "#models/MouseGroupModel";
import { byKey, number, part, text, yes } from "#utils/read";

export const readMouse = part({
  mouse_id: number,
  type: text,
  name: text,
  /** The type of its mouse group. */
  group: text,
  subgroup: text,
  subgroup_name: text,
  /** Holds markup. */
  description: text,
  /** The gold and the points that a catch brings. */
  gold: number,
  points: number,
  thumbnail: text,
  thumbnail_grey: text,
  image: text,
  image_square: text,
  image_large: text,
  silhouette: text,
  silhouette_large: text,
  is_landscape: yes,
  /** Power type → its effect on the mouse, 3 being best. */
  weaknesses: byKey(number),
});
export type MouseRecord = typeof readMouse.defaults;

/** A breed of mouse. */
export class MouseModel extends catalogueModel(readMouse) {
  getGroup(): MouseGroupModel | undefined {
    return globals.objectFactory.getMouseGroup(this.get("group"));
  }

  /** Power types and their effects on the mouse, 3 being best. */
  getWeaknesses(): [powerType: string, level: number][] {
    return Object.entries(this.get("weaknesses"));
  }

  /** The power types that work best on the mouse: all that share the highest value. */
  getTopWeaknesses(): string[] {
    const weaknesses = this.getWeaknesses();
    // Below -10 a power type is no weakness at all.
    const best = Math.max(-10, ...weaknesses.map(([, value]) => value));
    return weaknesses.filter(([, value]) => value === best).map(([powerType]) => powerType);
  }
}
