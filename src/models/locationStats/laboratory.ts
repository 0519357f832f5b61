import type { UserModel } from "#models/UserModel";

export const POTION = "radioactive_blue_cheese_potion";
export const GREATER_POTION = "greater_radioactive_blue_cheese_potion";

/** The potions that stand in the room are the player's. */
export const look = (_: unknown, user: UserModel) => ({
  radioactive: user.getInventory().hasItemByType(POTION),
  greater: user.getInventory().hasItemByType(GREATER_POTION),
});
