import { byKey, list, record, text } from "#utils/read";

/** An event of 2016: each neighbourhood fills the pillowcase with its own treats. */
export const readHalloween2016 = record({
  pillowcase_event_popup: {
    regions: list({
      name: text,
      /** A place's id → how it stands there, and why one can't go, if so. */
      environments: byKey({ status: text, error: text }),
    }),
  },
});
