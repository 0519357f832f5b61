import { SUPER_SEPTEMBER } from "#models/EventData";
import { superSeptemberBanner } from "#templates/views/camp_banners/superSeptember";
import { toList } from "#utils/ObjectUtil";
import type { Banner } from "#views/camp_banners/banner";

export const superSeptember: Banner = {
  isOn: events => events[SUPER_SEPTEMBER] != null,
  show(events) {
    const challenges = toList(events[SUPER_SEPTEMBER]?.weeks).flatMap(toList);
    return superSeptemberBanner(challenges.filter(each => each.status === "claimed").length);
  },
};
