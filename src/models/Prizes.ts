import type { Flag } from "#models/Model";
import type { List } from "#utils/ObjectUtil";

/** The windows of the advent calendar, in their order. */
export interface AdventCalendarStats {
  month: number;
  today: number;
  gifts?: List<{ day: number; has_claimed: Flag }>;
  has_claimed_all_gifts?: Flag;
}

/** The King's ten prize packs. One that is closed is null. */
export interface KingsGiveawayStats {
  packs?: readonly (PrizePack | null)[] | Record<string, PrizePack | null>;
  /** 1 while the giveaway runs. */
  active?: number;
  end_string?: string | null;
  /** The contents of the pack that has just been opened. */
  open_result?: { items?: List<{ type: string; quantity: number }> };
}

export interface PrizePack {
  item_type: string;
  item_qty: number;
}
