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
  /** The number of places on the hunter's crafting table. */
  crafting_slots: number;
}

/** A title, which is a hunter's rank. */
export class TitleModel extends Model<Partial<TitleRecord>> {
  /** The title's name for a gender, or the general name if there is none for it. */
  getTitle(gender?: string | null): string | undefined {
    const { name, name_female, name_male } = this.attributes;
    return (gender === "female" ? name_female : gender === "male" && name_male) || name;
  }
  getTitleIcon(gender?: string | null): string | undefined {
    const { icon, icon_female, icon_male } = this.attributes;
    return (gender === "female" ? icon_female : gender === "male" && icon_male) || icon;
  }
  /** The title's rank: the higher, the better. */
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
