import { byKey, list, record, text } from "#utils/read";

/** An event of 2016: each neighbourhood fills the pillowcase with its own treats. */
export const readHalloween2016 = record({
  pillowcase_event_popup: {
    regions: list({
      name: text,
      /** A place's id → its state, and the reason why the player can't go there. */
      environments: byKey({ status: text, error: text }),
    }),
  },
});
