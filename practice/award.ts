import { give, type Player, pay, take } from "./player";
import type { World } from "./world";

/** Item type → how many. */
export type Rewards = Record<string, number>;

/** Gives rewards to the player. Gold and points go where they are counted, everything else into the bag. */
export function award({ player, world }: { player: Player; world: World }, rewards: Rewards): void {
  for (const [type, quantity] of Object.entries(rewards)) {
    const item = world.findItem(type);
    if (type === "gold_stat_item") player.user.gold += quantity;
    else if (type === "point_stat_item") player.user.points += quantity;
    else if (item) give(player, item.item_id, quantity);
  }
}

/** Takes the price of something from the player, or refuses. */
export function charge({ player, world }: { player: Player; world: World }, costs: Rewards): void {
  for (const [type, quantity] of Object.entries(costs))
    if (type === "gold_stat_item") pay(player, quantity);
    else take(player, world.idOf(type), quantity);
}
