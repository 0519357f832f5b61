/*
 * Answers a ping for several kinds of announcement at once, with one entry for each kind asked
 * for. The announcements are built afresh from the catalogue and the current time, and the
 * settings decide which of them replace the silent default.
 */
import { HOUR } from "#utils/DateUtil";
import { feature } from "../feature";
import type { World } from "../world";

/** Announcements and offers for the player. */
export const offers = feature({
  paths: {
    /** The setting `ping` names the kinds that have something to announce, and perhaps in how many seconds. */
    "get/ping/:kinds"({ params, settings, world, now }) {
      const announcements = makeAnnouncements(world, now);
      const { ping: wanted } = settings;
      const pings = (params.kinds ?? "").split(",").map(kind => {
        // A kind's own delay wins over that of "all", and without either it is 0.
        const delay = Number(wanted.get(kind) ?? wanted.get("all") ?? 0);
        const silence = { time: now + delay, signal: "nodata", title: "", next_check: 0 };
        const isWanted = wanted.has(kind) || wanted.has("all");
        // Spreading false or undefined adds nothing, so an unwanted or unknown kind keeps
        // "nodata". A wanted one overrides the signal and, if it has one, the title, but keeps the
        // time.
        return [kind, { ...silence, ...(isWanted && announcements[kind]) }];
      });
      return { pings: Object.fromEntries(pings) };
    },
  },
});

/** The announcements by their kinds. News have a title; the others hand over a list. */
function makeAnnouncements({ catalogue }: World, now: number): Record<string, object | undefined> {
  // The same special products feed both the promotions and the placements.
  const specials = catalogue.donationRewards.filter(({ tags }) => tags.includes("special"));
  const place = (root: string, more: object) => ({
    namespace: root,
    image_320: `images/placement/${root}.svg`,
    image_640: `images/placement/${root}.svg`,
    delay: 1,
    ...more,
  });
  const placements = [
    place("1600sb", {
      tags: ["game_launch", "navigate_camp", "navigate_shop"],
      href: "#/shops/premium",
    }),
    ...specials.map(({ type, root_type }) =>
      place(root_type, { tags: ["premium_shop_exit", "navigate_shop"], iappromotion: type }),
    ),
  ];
  return {
    iap_promotions: {
      signal: specials.map(({ type, name }) => ({
        promo_type: type,
        promo_text: name,
        expire_time_secs: now + 24 * HOUR,
      })),
    },
    pollution_outbreak: { signal: "hero", title: "Something green runs down the hill again!" },
    premiumshop: {
      signal: "sale",
      title: "Cheese is half price in the premium shop today!",
    },
    fullscreen_zf_placement: { signal: placements },
  };
}
