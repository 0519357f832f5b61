import type { Packed } from "#ui/art";

/** The chest for each day in a row on which the player comes. The last one holds the most. */
export const DAILY_CHESTS: readonly Packed[] = [
  () => import("~icons/things/chest"),
  () => import("~icons/things/chest-silver"),
  () => import("~icons/things/chest-gold"),
  () => import("~icons/things/chest-royal"),
  () => import("~icons/things/chest-star"),
];

/** `day`: from 1 on. */
export const dailyChest = (day: number): Packed =>
  DAILY_CHESTS[day - 1] ?? (DAILY_CHESTS[0] as Packed);
