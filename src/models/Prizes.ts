import { anything, byKey, list, number, type Read, record, text, yes } from "#utils/read";

/** The windows of the advent calendar, in their order. */
export const readAdventWindows = record({
  month: number,
  today: number,
  gifts: list({ day: number, has_claimed: yes }),
  has_claimed_all_gifts: yes,
});
export type AdventWindows = Read<typeof readAdventWindows>;

/** The gifts of a window that was opened: item type → how many. */
export const readAdventGifts = record({ stats: { gifts: byKey(number) } });

const readPack = record({ item_type: text, item_qty: number });
export type PrizePack = Read<typeof readPack>;

const stats = {
  /** The King's ten prize packs: see `packsOf`. */
  packs: list(anything),
  /** 1 while the giveaway runs. Any other number: it has ended. */
  active: number,
  end_string: text,
  /** The contents of the pack that has just been opened. */
  open_result: { items: list({ type: text, quantity: number }) },
};
export const readPrizePacks = record(stats);
export type PrizePacks = Read<typeof readPrizePacks>;
export const readOpenedPack = record({ stats });

/** Undefined for a pack that is closed. */
export const packsOf = ({ packs }: PrizePacks): (PrizePack | undefined)[] =>
  packs.map(readPack.find);
