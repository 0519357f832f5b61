/*
 * Turns the event's stats into a list of newspapers, draws them, and opens a story when one is
 * tapped. The list is worked out anew for each render and each tap, so there is no copy to keep up
 * to date. A change of the location's stats redraws the stand.
 */
import { showBox } from "#core/screen/showBox";
import { readSpecialEvent } from "#models/locationStats/special_event_location";
import type { UserModel } from "#models/UserModel";
import {
  type Newspaper,
  newspapers,
  stories,
} from "#templates/views/past_events/BirthdayNewspaperView";
import { View } from "#ui/View";

/** The last year that the mice have changed, and the first that is true again. */
const BOSS_YEAR = 2017;

/** The newspapers of each year since mice have been meddling with the past. */
export class BirthdayNewspaperView extends View {
  protected override taps = {
    ".newspaper": ({ dataset }: HTMLElement) => {
      // Data attributes are strings, so the year is turned into one before they are compared.
      const paper = this.listPapers().find(({ year }) => String(year) === dataset.year);
      if (paper) showBox(...stories(paper), { showCloseButton: true });
    },
  };

  constructor(private readonly options: { model: UserModel }) {
    super("birthdayNewspaperView");
    this.listenTo(options.model, "change:location_stats", this.redraw);
  }

  protected override content() {
    return newspapers(this.listPapers());
  }

  /** The newspapers, the newest first. */
  private listPapers(): Newspaper[] {
    const stats = this.options.model.read("location_stats", readSpecialEvent);
    const { years, furthest_year, boss_status } = stats;
    const isBossFree = boss_status === "available" || boss_status === "unavailable";
    const papers = Object.entries(years)
      .filter(([, { is_unlocked }]) => is_unlocked)
      .map(([name, { needs_repair }]): Newspaper => {
        const year = Number(name);
        // The paper of 2017 stays wrong while the boss is "available" or "unavailable", even if it
        // needs no repair itself.
        const isWrong = needs_repair || (year === BOSS_YEAR && isBossFree);
        return { year, status: isWrong ? "needsRepair" : "fixed" };
      })
      .sort((a, b) => b.year - a.year);
    // With 2017 as the furthest year and any other boss status, the true paper of 2018 comes
    // first.
    return furthest_year === BOSS_YEAR && !isBossFree
      ? [{ year: BOSS_YEAR + 1, status: "" }, ...papers]
      : papers;
  }
}
