import { globals } from "#globals";
import { type Flag, Model } from "#models/Model";
import type { MouseGroupModel } from "#models/MouseGroupModel";

export interface MouseRecord {
  mouse_id: number;
  type: string;
  name: string;
  /** The type of its mouse group. */
  group: string;
  subgroup: string;
  subgroup_name: string;
  /** Holds markup. */
  description: string;
  /** The gold and the points that a catch brings. */
  gold: number;
  points: number;
  thumbnail: string;
  thumbnail_grey: string;
  image: string;
  image_square: string;
  image_large: string;
  silhouette: string;
  silhouette_large: string;
  is_landscape: Flag;
  /** Power type → its effect on the mouse, 3 being best. */
  weaknesses: Record<string, number>;
}

/** A breed of mouse. */
export class MouseModel extends Model<Partial<MouseRecord>> {
  getGroup(): MouseGroupModel | undefined {
    return globals.objectFactory.getMouseGroup(this.get("group"));
  }

  /** Power types and their effects on the mouse, 3 being best. */
  getWeaknesses(): [powerType: string, level: number][] {
    const weaknesses = Object.entries(this.get("weaknesses") ?? {});
    return weaknesses.map(([powerType, level]) => [powerType, Number(level)]);
  }

  /** The power types that work best on the mouse: all that share the highest value. */
  getTopWeaknesses(): string[] {
    const weaknesses = this.getWeaknesses();
    // Below -10 a power type is no weakness at all.
    const best = Math.max(-10, ...weaknesses.map(([, value]) => value));
    return weaknesses.filter(([, value]) => value === best).map(([powerType]) => powerType);
  }
}
