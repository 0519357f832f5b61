import type { Feature } from "../call";

const HOUR = 3600;

/** What the server would like the player to see. */
export const offers: Feature = {
  "get/limiteddonationrewards/:store"({ params, world }) {
    const products = world.catalogue.donationRewards.filter(
      ({ store, tags }) => store === params.store && tags.includes("special"),
    );
    return Object.fromEntries(
      products.map(({ externalSku, display_order }) => [
        externalSku,
        {
          type: externalSku,
          can_purchase: true,
          num_purchases: 0,
          limited_purchase_quantity: 1,
          value: display_order,
        },
      ]),
    );
  },

  /** Nothing to announce, of no kind. */
  "get/ping/:kinds"({ params, now }) {
    const silence = { time: now, signal: "nodata", title: "", next_check: HOUR };
    const kinds = (params.kinds ?? "").split(",");
    return { pings: Object.fromEntries(kinds.map(kind => [kind, silence])) };
  },
};
