/*
 * Shows the winter banner when there is data for the calendar or the showdown, and passes each on
 * separately. Taps open the calendar, start the game or tell about an item. The calendar's code is
 * loaded when it is first wanted.
 */
import { RESTClient } from "#core/RESTClient";
import { showBox } from "#core/screen/showBox";
import { adventCalendarOf } from "#models/events/adventCalendar";
import { snowballShowdownOf } from "#models/events/snowballShowdown";
import { ownedItem } from "#models/ownedItem";
import { winterHuntBanner } from "#templates/views/camp_banners/winterHunt";
import { openPopup } from "#ui/openPopup";
import { SHOWDOWN_DUST, SNOWBALL } from "#vars/gameItems";
import { type Banner, showItemInfo } from "#views/camp_banners/banner";
import { playShowdown } from "#views/environment_stat/playGame";

/** The banner of the advent calendar and of Dezerevu Rizazede, which need not run at the same time. */
export const winterHunt: Banner = {
  isOn: user => (adventCalendarOf(user) ?? snowballShowdownOf(user)) !== undefined,
  show(user) {
    const calendar = adventCalendarOf(user);
    const showdown = snowballShowdownOf(user);
    // Name and picture come from the player's item, the number from the showdown's own list. The
    // later `quantity` overrides the spread one, and a type that the list lacks counts as 0.
    const counter = (type: string) => ({
      ...ownedItem(user, type),
      quantity: showdown?.items[type]?.quantity ?? 0,
    });
    // `&&` hands a missing event on as it is, so the template can tell it from a calendar that
    // hasn't been claimed today.
    return winterHuntBanner({
      calendar: calendar && { hasClaimed: calendar.has_claimed_today },
      showdown: showdown && { snowballs: counter(SNOWBALL), dust: counter(SHOWDOWN_DUST) },
    });
  },
  taps: {
    ".adventCalendarClaimButton": () =>
      openPopup(
        async () => {
          const { makeAdventCalendar } = await import("#views/MessageAdventCalendarView");
          return makeAdventCalendar();
        },
        { replace: false },
      ),
    ".snowballShowdownPlayButton": play,
    ".throwableSnowballsContainer": user => showItemInfo(user, SNOWBALL, "Throwable Snowball"),
    ".showdownDustContainer": user => showItemInfo(user, SHOWDOWN_DUST, "Snowball Showdown Dust"),
  },
};

function play(): void {
  playShowdown({
    back: true,
    // The box explains just the case of an unavailable feature. For other records the check's own
    // result goes back to `playShowdown`, and no box opens from here.
    error: record =>
      RESTClient.isFeatureUnavailable(record) &&
      showBox(
        "Could not load Dezerevu Rizazede",
        "There was a problem loading the snowy field. The event is probably not yet active. Please try again later.",
      ),
  });
}
