/*
 * Shows the banner while the player has the event's data, and counts the claimed challenges.
 */
import { superSeptemberOf } from "#models/events/superSeptember";
import { superSeptemberBanner } from "#templates/views/camp_banners/superSeptember";
import type { Banner } from "#views/camp_banners/banner";

export const superSeptember: Banner = {
  isOn: user => superSeptemberOf(user) !== undefined,
  show(user) {
    // Joins the weeks into one list: weeks of 2 and 3 challenges give 5.
    const challenges = Object.values(superSeptemberOf(user)?.weeks ?? {}).flat();
    return superSeptemberBanner(challenges.filter(each => each.status === "claimed").length);
  },
};
