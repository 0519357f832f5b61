/*
 * Shows the puzzle box's banner to players of a high enough title while the event is active, and
 * opens the chest's popup on a tap.
 */
import { labyrinthLostChestOf } from "#models/events/labyrinthLostChest";
import { ranksAbove } from "#models/ranksAbove";
import { labyrinthLostChestBanner } from "#templates/views/camp_banners/labyrinthLostChest";
import { openPopup } from "#ui/openPopup";
import type { Banner } from "#views/camp_banners/banner";

const LOWEST_TITLE = "duke_dutchess";

export const labyrinthLostChest: Banner = {
  // A negative rank difference hides the banner and 0 shows it. `NaN < 0` is false, so the negated
  // test lets `NaN` through, where `>= 0` would not.
  isOn: user =>
    Boolean(labyrinthLostChestOf(user)?.labyrinth_lost_chest_active) &&
    // If the catalogue lacks that title, everybody sees the banner.
    !(ranksAbove(user, LOWEST_TITLE) < 0),
  show(user) {
    const event = labyrinthLostChestOf(user);
    // Either of the two flags counts as a full set, but a claimed chest can't be opened again.
    return labyrinthLostChestBanner({
      collected: event?.collected ?? [],
      canOpen: Boolean(event && !event.claimed && (event.has_all_pieces || event.all_pieces_found)),
    });
  },
  taps: {
    ".labyrinthLostChestContainer": () =>
      openPopup(async () => {
        const { MessageLabyrinthLostChestView } = await import(
          "#views/MessageLabyrinthLostChestView"
        );
        return new MessageLabyrinthLostChestView();
      }),
  },
};
