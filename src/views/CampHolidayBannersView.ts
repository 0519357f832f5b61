import type { UserModel } from "#models/UserModel";
import { View } from "#ui/View";

/** The banners of Halloween and Lunar New Year on the camp page. */
export class CampHolidayBannersView extends View {
  constructor(protected readonly options: { model: UserModel }) {
    super("campHolidayBannersView");
  }
}
