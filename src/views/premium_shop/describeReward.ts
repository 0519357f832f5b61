import { globals } from "#globals";
import type { DonationRewardModel } from "#models/DonationRewardModel";
import type { ItemModel } from "#models/ItemModel";
import type { UserModel } from "#models/UserModel";
import { DAY } from "#utils/DateUtil";
import { formatShortHand } from "#utils/MathUtil";

/** The end of a description that lists the contents, which are shown anyway. */
const LIST_OF_CONTENTS =
  /(You('|&#0?39;)ll receive|You will receive|Inside,? you('|&#0?39;)ll find):[\s\S]*$/;
const LINE_BREAK = /<br\s*\/?>/gi;
/** Advice for somebody who has the product already. */
const ADVICE =
  /Visit the Special section of your inventory to open this item\.(<[^>]*>|\s)*Visit the Give to Friends page to gift this item to a friend\./;

interface Content {
  item: ItemModel;
  /** "1.5k", "5~10". */
  quantity: string;
}

/** The facts about a product that the player reads before they pay. */
export interface RewardFacts {
  picture: string | undefined;
  /** Holds markup. */
  description: string;
  /** The number of the product's only item that the player has. */
  owned?: number;
  limit?: number;
  /** The weapon for which the product has a skin. */
  weapon?: { name: string | undefined; isOwned: boolean };
  shieldDays: number;
  /** The product's contents. Empty when its name tells them already. */
  contents: Content[];
}

export function describeReward(reward: DonationRewardModel, user: UserModel): RewardFacts {
  // Undefined: the product doesn't tell whether it is limited.
  const { limited_purchase_quantity: limit } = reward.attributes;
  const description = reward.get("description").replace(ADVICE, "");
  const items = itemsOf(reward);
  const inventory = user.getInventory();
  const skins = items.filter(({ item }) => item.get("classification") === "skin");
  const weapon = skins.length === 1 && skins[0] && weaponOf(skins[0].item);
  const isLong = LIST_OF_CONTENTS.test(description);
  return {
    picture: getPicture(reward, user),
    description: isLong
      ? description.replace(LIST_OF_CONTENTS, "").replace(LINE_BREAK, "")
      : description,
    owned:
      limit !== 0 || reward.getItems().length !== 1
        ? undefined
        : inventory.getNumOfItem(reward.getItems()[0]?.item_id),
    limit: limit || undefined,
    weapon: weapon
      ? { name: weapon.get("name"), isOwned: inventory.hasItem(weapon.get("item_id")) }
      : undefined,
    shieldDays: Math.floor(getShieldSeconds(reward, items) / DAY),
    contents: getContents(reward, items),
  };
}

/** The product's items that the catalogue knows. */
const itemsOf = (reward: DonationRewardModel) =>
  reward.getItems().flatMap(({ item_id, ...more }) => {
    const item = globals.objectFactory.getItem(item_id);
    return item ? [{ ...more, item }] : [];
  });
type Items = ReturnType<typeof itemsOf>;

const weaponOf = (skin: ItemModel): ItemModel | undefined =>
  globals.objectFactory.getItem(skin.get("component_type"), "weapon");

/** The picture of a product. A part of a trap is shown in the player's own. */
function getPicture(reward: DonationRewardModel, user: UserModel): string {
  const [only, another] = reward.getItems();
  const item = another ? undefined : globals.objectFactory.getItem(only?.item_id);
  const ownPicture = item?.get("type") === "super_brie_cheese" ? "" : item?.get("large");
  return (item && drawTrapWith(item, user)) || ownPicture || reward.get("thumbnail");
}

/** The address of the player's trap with another part. Undefined if the item is no such part. */
function drawTrapWith(item: ItemModel, user: UserModel): string | undefined {
  const { base_id: base, weapon_id: weapon } = user.getTrap().attributes;
  const id = item.get("item_id");
  switch (item.get("classification")) {
    case "base":
      return drawTrap(id, weapon);
    case "weapon":
      return drawTrap(base, id);
    case "skin":
      return drawTrap(base, weaponOf(item)?.get("item_id") ?? weapon, `&skin=${id}`);
  }
  return undefined;
}

/** Undefined as long as the player has no whole trap. */
const drawTrap = (base?: number, weapon?: number, skin = ""): string | undefined =>
  base && weapon
    ? `${globals.callbackurl}images/trapimage.php?base=${base}&weapon=${weapon}${skin}`
    : undefined;

/** The time that the golden shield gains, by the product itself or by its items. */
const getShieldSeconds = (reward: DonationRewardModel, items: Items): number =>
  reward.get("golden_shield_seconds") ??
  items.reduce((sum, { item }) => sum + item.get("golden_shield_seconds"), 0);

function getContents(reward: DonationRewardModel, items: Items): Content[] {
  const [first, ...others] = reward.getItems();
  if (others.length > 0)
    return items.map(({ item, quantity }) => ({ item, quantity: formatShortHand(quantity) }));
  // A group of several rewards holds a surprise, and isn't listed.
  return (first?.rewards ?? []).flatMap(([only, another]) => {
    const item = only && !another && globals.objectFactory.getItem(only.item);
    if (!item) return [];
    const { minQty, maxQty } = only;
    return { item, quantity: minQty === maxQty ? formatShortHand(minQty) : `${minQty}~${maxQty}` };
  });
}
