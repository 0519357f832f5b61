import { byKey, list, number, optional, type Read, record, text } from "#utils/read";

/** An event of 2016: each neighbourhood fills the pillowcase with its own treats. */
export const readHalloween2016 = record({
  pillowcase_event_popup: optional({
    regions: list({
      name: text,
      /** A place's id → its state, and the reason why the player can't go there. */
      environments: byKey({ status: text, error: text }),
    }),
  }),
});

const treat = { name: text, thumb: text, quantity: number };
export type Treat = Read<typeof treat>;

/** What the neighbours have put into the pillowcase. */
export const readPillowcase = record({
  neighborhoods: list({
    name: text,
    mice: list({ name: text, thumb: text, items: list(treat) }),
    items: list(treat),
  }),
});
export type Pillowcase = Read<typeof readPillowcase>;
