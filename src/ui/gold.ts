import type { Packed } from "#ui/art";

const coins = () => import("~icons/things/coins");
const stacks = () => import("~icons/things/coin-stacks");
const sack = () => import("~icons/things/gold-sack");

/** A heap of gold: the more, the larger. */
export const goldHeap = (amount: number): Packed =>
  amount < 1000 ? coins : amount < 50_000 ? stacks : sack;
