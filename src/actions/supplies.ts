import { type Action, runAction } from "#core/server/runAction";
import type { OwnedItem } from "#models/ownedItem";
import { explainRestriction } from "#ui/restriction";

interface Shipment {
  item: OwnedItem;
  quantity: number;
  /** The hunter who gets it. */
  snuid: string;
}

const SENDING: Action = { message: "Sending supplies...", is_recoverable: true };

/** Sends supplies. Resolves to whether the hunter has them; if not, the player has read why. */
export const sendSupplies = ({ item, quantity, snuid }: Shipment): Promise<boolean> =>
  runAction("action/sendsupply", {
    ...SENDING,
    data: { sn_user_id: snuid, item_id: item.id, quantity },
    bag: { [item.type]: -quantity },
    failed: explainRestriction(
      "Supply Transfer Unavailable",
      "You are currently restricted from exchanging supplies with other hunters.",
    ),
  });

/** Puts them, wrapped, under the hunter's winter tree. Resolves in the same way. */
export const placePresent = ({ item, quantity, snuid }: Shipment): Promise<boolean> =>
  runAction("action/quest/winter_hunt_profile_tree", {
    ...SENDING,
    data: {
      action: "send_standard_gift",
      recipient: snuid,
      gift_type: item.type,
      send_quantity: quantity,
    },
    bag: { [item.type]: -quantity },
    failed: explainRestriction(
      "Winter Tree Unavailable",
      "You are currently restricted from leaving presents for other hunters.",
    ),
  });
