import { Model } from "#models/Model";
import { toList } from "#utils/ObjectUtil";

export interface MouseGroupRecord {
  type: string;
  name: string;
  description: string;
  description_short: string;
  mouse_ids: number[];
  banner: string;
  banner_large: string;
}

export class MouseGroupModel extends Model<Partial<MouseGroupRecord>> {
  /** Ids of the mice. The server may write the list by number. */
  getMouseIds(): number[] {
    return toList(this.get("mouse_ids"));
  }
  getNumBreeds(): number {
    return this.getMouseIds().length;
  }
}
