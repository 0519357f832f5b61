/*
 * Shows the ticket and dust counts while the shuffle event has data. Its taps start the game or
 * open a box about either item.
 */
import { SPOOKY_SHUFFLE } from "#models/EventData";
import { ownedItem } from "#models/ownedItem";
import { halloweenBanner } from "#templates/views/campBanners/halloween";
import { type Banner, showItemInfo } from "#views/campBanners/banner";
import { playShuffle } from "#views/playGame";

const TICKET = "2014_spooky_shuffle_admission_ticket_stat_item";
const DUST = "spooky_shuffle_upgrade_stat_item";

/**
 * The keys of taps are CSS selectors and must match classes in the banner's template.
 */
export const halloween: Banner = {
  isOn: events => Boolean(events[SPOOKY_SHUFFLE]),
  show: (_events, user) =>
    halloweenBanner({ ticket: ownedItem(user, TICKET), dust: ownedItem(user, DUST) }),
  taps: {
    ".spookyShufflePlayButton": playShuffle,
    ".spookyShuffleTicketContainer": user => showItemInfo(user, TICKET, "Spooky Shuffle Ticket"),
    ".spookyShuffleDustContainer": user => showItemInfo(user, DUST, "Spooky Shuffle Dust"),
  },
};
