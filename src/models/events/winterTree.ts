import { eventFinder, WINTER_TREE } from "#models/EventData";
import { list, number, type Read, record, text, yes } from "#utils/read";

/** From whom it is: the name and the picture. */
const wrapped = { from: text, sender_thumb: text };
export type WrappedPresent = Read<typeof wrapped>;

const opened = {
  thumb: text,
  item: text,
  total: number,
  senders: list({ name: text }),
};
export type OpenedPresent = Read<typeof opened>;

/** The winter tree on a hunter's profile, as far as the player may see it. */
export const readWinterTree = record({
  /** The ceremony has begun: presents can be opened, and no more can be sent. */
  can_open: yes,
  /** The number of presents that are still wrapped. */
  num_gifts: number,
  received_gifts: list(wrapped),
  /** Opened presents, from people of the kingdom and from hunters. */
  special_gifts: list(opened),
  claimed_gifts: list(opened),
  /** Presents that the player has put under this tree. */
  sent_gifts: list({ thumb: text, num_sent: number }),
  wrapping_gold_cost: number,
  /** The day of the ceremony, in words. */
  gift_opening_ceremony_date: text,
  /** Whether three people of the kingdom have brought a present, too. */
  can_see_npc_gifts: yes,
});
export type WinterTree = Read<typeof readWinterTree>;
export const winterTreeOf = eventFinder(WINTER_TREE, readWinterTree);
