import { byKey, list, number, record, text, yes } from "#utils/read";

/** A golem of past winters, and the loot of its kind. */
export const readGolemLevels = record({
  golem: { slot: text, level: number, can_upgrade: yes, next_slot_requirement: number },
  /** Level → the quality of its loot. */
  reward_levels: byKey(text),
  /** Level → the additional loot, each a list that begins with an item's type. */
  bonus_rewards: byKey(list(list(text))),
});
