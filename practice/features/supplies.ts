/*
 * Sends items or gold from one player to another. The checks come before the transfer, and gold
 * has a branch of its own with limits and a fee.
 */
import { feature } from "../feature";
import { give, pay, take } from "../player";
import { ERROR, refuse } from "../protocol";

const GOLD = "gold_stat_item";
const LEAST_GOLD = 100;
const MOST_GOLD = 1_000_000;

export const supplies = feature({
  paths: {
    "action/sendsupply"({ player, hunter, form, world }) {
      const other = hunter(form.text("sn_user_id"));
      const item = world.findItem(form.number("item_id"));
      const quantity = form.number("quantity");
      // A ban on either side stops the transfer.
      const bans = [player, other].flatMap(({ user }) => user.banned_features);
      if (bans.includes("supply_transfer")) refuse("", ERROR.access);
      if (other === player) refuse("You have that already.");
      if (!other.is_open && !player.friends.includes(other.user.sn_user_id))
        refuse(`${other.user.name} only takes supplies from friends.`);
      if (quantity < 1) refuse("Send at least one.");
      if (item?.type === GOLD) {
        if (quantity < LEAST_GOLD || quantity > MOST_GOLD)
          refuse("You can only send a minimum of 100 or a maximum of 1,000,000 gold.");
        pay(player, quantity);
        // The sender pays in full and the receiver gets a tenth less, with the fee rounded up: of
        // 105 gold, 11 are kept and 94 arrive.
        other.user.gold += quantity - Math.ceil(quantity / 10);
      } else if (item?.is_givable) {
        take(player, item.item_id, quantity);
        give(other, item.item_id, quantity);
      } else refuse("That can't be given away.");
    },
  },
});
