import type { UserModel } from "#models/UserModel";
import { CampEventBannersView } from "#views/CampEventBannersView";

/** The banners of Halloween and Lunar New Year, which stand higher on the camp page. */
export class CampHolidayBannersView extends CampEventBannersView {
  constructor(options: { model: UserModel }) {
    super(options, "holidays");
  }
}
