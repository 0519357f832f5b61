import { LABYRINTH_LOST_CHEST } from "#models/EventData";
import { ranksAbove } from "#models/ranksAbove";
import { labyrinthLostChestBanner } from "#templates/views/camp_banners/labyrinthLostChest";
import { openPopup } from "#ui/openPopup";
import { toList } from "#utils/ObjectUtil";
import type { Banner } from "#views/camp_banners/banner";

const LOWEST_TITLE = "duke_dutchess";

export const labyrinthLostChest: Banner = {
  isOn: (events, user) =>
    Boolean(events[LABYRINTH_LOST_CHEST]?.labyrinth_lost_chest_active) &&
    // If the catalogue lacks that title, everybody sees the banner.
    !(ranksAbove(user, LOWEST_TITLE) < 0),
  show(events) {
    const event = events[LABYRINTH_LOST_CHEST] ?? {};
    return labyrinthLostChestBanner({
      collected: toList(event.collected),
      canOpen: !event.claimed && Boolean(event.has_all_pieces || event.all_pieces_found),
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
