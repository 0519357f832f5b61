import { catalogueModel } from "#models/Model";
import { number, part, text } from "#utils/read";

const readTitle = part({
  title_id: number,
  type: text,
  name: text,
  name_male: text,
  name_female: text,
  icon: text,
  icon_male: text,
  icon_female: text,
  icon_border: text,
  description: text,
  display_order: number,
  /** The number of places on the hunter's crafting table. */
  crafting_slots: number,
});
export type TitleRecord = typeof readTitle.defaults;

/** A title, which is a hunter's rank. */
export class TitleModel extends catalogueModel(readTitle) {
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
    return this.get("display_order");
  }
  getBorderIcon(): string | undefined {
    return this.get("icon_border");
  }
  getDescription(): string | undefined {
    return this.get("description");
  }
}
