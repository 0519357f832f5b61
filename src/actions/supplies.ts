import { runOrFindOut } from "#actions/findOut";
import { getHunter } from "#core/player/getHunter";
import { type OwnedItem, ownedItem } from "#models/ownedItem";
import { explainRestriction } from "#ui/restriction";

const MESSAGE = "Sending supplies...";

interface Shipment {
  item: OwnedItem;
  quantity: number;
  /** The hunter who gets it. */
  snuid: string;
}

/** Gives things to another hunter. They leave the player's bag for good. */
function send(
  path: string,
  data: Record<string, unknown>,
  { item, quantity }: Shipment,
  explain: ReturnType<typeof explainRestriction>,
): Promise<boolean> {
  const count = () => ownedItem(getHunter(), item.type).quantity;
  const before = count();
  return runOrFindOut(
    path,
    { data, message: MESSAGE, is_recoverable: true, failed: explain },
    { what: "your supplies", done: "were sent" },
    () => count() <= before - quantity,
  );
}

/** Sends supplies. Resolves to whether the hunter has them; if not, the player has read why. */
export const sendSupplies = (shipment: Shipment): Promise<boolean> =>
  send(
    "action/sendsupply",
    { sn_user_id: shipment.snuid, item_id: shipment.item.id, quantity: shipment.quantity },
    shipment,
    explainRestriction(
      "Supply Transfer Unavailable",
      "You are currently restricted from exchanging supplies with other hunters.",
    ),
  );

/** Puts them, wrapped, under the hunter's winter tree. Resolves in the same way. */
export const placePresent = (shipment: Shipment): Promise<boolean> =>
  send(
    "action/quest/winter_hunt_profile_tree",
    {
      action: "send_standard_gift",
      recipient: shipment.snuid,
      gift_type: shipment.item.type,
      send_quantity: shipment.quantity,
    },
    shipment,
    explainRestriction(
      "Winter Tree Unavailable",
      "You are currently restricted from leaving presents for other hunters.",
    ),
  );
