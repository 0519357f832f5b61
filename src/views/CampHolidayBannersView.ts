import { CampEventBannersView } from "#views/CampEventBannersView";
import { halloween } from "#views/camp_banners/halloween";
import { lunarNewYear } from "#views/camp_banners/lunarNewYear";

/** The banners of Halloween and Lunar New Year. They stand above other cards, and so come with them. */
export class CampHolidayBannersView extends CampEventBannersView {
  protected override async load() {
    return [halloween, lunarNewYear];
  }
}
