/*
 * Connects the Halloween banner to the shuffle event: the event's own check switches it on, the
 * play button starts the game, and a tap on either counter tells about that item.
 */
import { isShuffleOn } from "#models/events/spookyShuffle";
import { ownedItem } from "#models/ownedItem";
import { halloweenBanner } from "#templates/views/camp_banners/halloween";
import { SHUFFLE_DUST, SHUFFLE_TICKET } from "#vars/gameItems";
import { type Banner, showItemInfo } from "#views/camp_banners/banner";
import { playShuffle } from "#views/environment_stat/playGame";

/**
 * The same item constant feeds a counter and its tap, so the box tells about the item whose number
 * was tapped.
 */
export const halloween: Banner = {
  isOn: isShuffleOn,
  show: user =>
    halloweenBanner({
      ticket: ownedItem(user, SHUFFLE_TICKET),
      dust: ownedItem(user, SHUFFLE_DUST),
    }),
  taps: {
    ".spookyShufflePlayButton": playShuffle,
    ".spookyShuffleTicketContainer": user =>
      showItemInfo(user, SHUFFLE_TICKET, "Spooky Shuffle Ticket"),
    ".spookyShuffleDustContainer": user => showItemInfo(user, SHUFFLE_DUST, "Spooky Shuffle Dust"),
  },
};
