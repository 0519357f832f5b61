/*
 * Turns a complete set of pieces into a claimed box with an aura that lasts three days. The stages
 * set up a partial, a complete and a claimed box, and the action changes the event's record in
 * place.
 */
import { LABYRINTH_LOST_CHEST } from "#models/EventData";
import { DAY } from "#utils/DateUtil";
import { feature } from "../feature";
import { refuse } from "../protocol";
import { eventOf } from "./events";

const AURA = 3 * DAY;

/** The two names of the same fact: the camp asks for one, the box for the other. */
const found = (isWhole: boolean) => ({ has_all_pieces: isWhole, all_pieces_found: isWhole });
/**
 * `found` is spread last here and in the stages, so that its two flags replace those copied from
 * the box.
 */
const box = {
  labyrinth_lost_chest_active: true,
  claimed: false,
  collected: ["f1", "f2", "h1", "h2", "s1", "s2"],
  end_date: "next Sunday",
  ...found(true),
};

export const labyrinthLostChest = feature({
  stages: () => ({
    [LABYRINTH_LOST_CHEST]: {
      some: { ...box, collected: ["f1", "s2"], ...found(false) },
      last: box,
      claimed: { ...box, claimed: true, time_remaining: 90_000 },
    },
  }),

  paths: {
    "action/labyrinthlostchest"(call) {
      const event = eventOf(call, LABYRINTH_LOST_CHEST);
      if (event.claimed || !event.all_pieces_found) refuse("The box doesn't move.");
      Object.assign(event, { claimed: true, time_remaining: AURA });
    },
  },
});
