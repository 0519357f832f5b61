/*
 * Shows the garden's dewdrop collection, or the hunts left while it pours. A corrupted garden
 * counts red and yellow drops separately, against a lower mark than the plain dewdrops.
 */
import { readLivingGarden } from "#models/locationStats/desert_oasis";
import { countOf, hunts, type MakeFace, told } from "#views/area_progress/face";

/**
 * End of the bar, and the count at which the text pulses red.
 */
const DEWDROPS = 20;

/**
 * Applies to each colour by itself; the two are not added up.
 */
const COLOURED_DEWDROPS = 10;

export const face: MakeFace = told(readLivingGarden, (stats, user) => {
  const { is_pouring, turns_remaining, is_corrupted } = stats;
  // Must come first, as pouring overrides the counts whether or not the garden is corrupted.
  if (is_pouring)
    return { lines: ["Pouring!", `${hunts(turns_remaining)} left`], className: "icy wet" };
  const look = (isFull: boolean) => (isFull ? "icy wet textPulseRed" : "icy wet");
  if (is_corrupted) {
    const red = countOf(user, "red_drop_stat_item");
    const yellow = countOf(user, "yellow_drop_stat_item");
    return {
      lines: ["Dewdrops"],
      marks: [
        { item: "red_drop_stat_item", text: `Red: ${red}` },
        { item: "yellow_drop_stat_item", text: `Yellow: ${yellow}` },
      ],
      className: look(red === COLOURED_DEWDROPS || yellow === COLOURED_DEWDROPS),
    };
  }
  const item = "dewdrop_stat_item";
  const drops = countOf(user, item);
  return {
    lines: [`Dewdrops collected: ${drops}`],
    progress: [drops, DEWDROPS],
    className: look(drops === DEWDROPS),
    item,
  };
});
