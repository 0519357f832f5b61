import type { Packed } from "#ui/art";

const coins = () => import("~icons/things/coins?raw");
const stacks = () => import("~icons/things/coin-stacks?raw");
const sack = () => import("~icons/things/gold-sack?raw");

/** A heap of gold: the more, the larger. */
export const goldHeap = (amount: number): Packed =>
  amount < 1000 ? coins : amount < 50_000 ? stacks : sack;
