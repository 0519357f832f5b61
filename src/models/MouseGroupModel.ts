import { Model } from "#models/Model";

export interface MouseGroupRecord {
  type: string;
  name: string;
  description: string;
  description_short: string;
  mouse_ids: number[];
  banner: string;
  banner_large: string;
}

export class MouseGroupModel extends Model<MouseGroupRecord> {
  getNumBreeds(): number {
    return this.get("mouse_ids")?.length ?? 0;
  }
}
