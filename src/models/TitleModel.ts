import { Model } from "#models/Model";

export interface TitleRecord {
  title_id: number;
  type: string;
  name: string;
  name_male: string;
  name_female: string;
  icon: string;
  icon_male: string;
  icon_female: string;
  icon_border: string;
  description: string;
  display_order: number;
  /** The places of his crafting table. */
  crafting_slots: number;
}

/** A hunter's rank. */
export class TitleModel extends Model<TitleRecord> {
  getTitle(gender?: string | null): string | undefined {
    if (gender === "female") return this.get("name_female");
    if (gender === "male") return this.get("name_male");
    return this.get("name");
  }
  getTitleIcon(gender?: string | null): string | undefined {
    if (gender === "female") return this.get("icon_female");
    if (gender === "male") return this.get("icon_male");
    return this.get("icon");
  }
  /** A higher title has a higher number. */
  getRank(): number {
    return Number(this.get("display_order") ?? 0);
  }
  getBorderIcon(): string | undefined {
    return this.get("icon_border");
  }
  getDescription(): string | undefined {
    return this.get("description");
  }
}
