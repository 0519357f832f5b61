/*
 * Checks what describeReward makes of a donation reward and a player: the trimmed description, the
 * quantity badges, the picture, the weapon, the owned count or limit, and the shield days. The
 * tests pass partial records through one helper, which wraps them in a model with a fixed
 * thumbnail and pairs them with the same player. The catalogue is filled again before each test,
 * since the rewards name their items by id alone.
 */
import { beforeEach, expect, test } from "vitest";
import { globals } from "#globals";
import { DonationRewardModel } from "#models/DonationRewardModel";
import { UserModel } from "#models/UserModel";
import { describeReward } from "#views/premium_shop/describeReward";
import { giveCatalogue } from "../../catalogue";

const user = new UserModel({
  trap: { base_id: 1, weapon_id: 2, weapon_skin_item_id: 9 },
  inventory: [{ item_id: 5, quantity: 12 }],
} as unknown as ConstructorParameters<typeof UserModel>[0]);

const describe = (record: object) =>
  describeReward(new DonationRewardModel({ thumbnail: "pack.png", ...record }), user);
const badges = (record: object) => describe(record).contents.map(({ quantity }) => quantity);

beforeEach(() => {
  globals.callbackurl = "https://game/";
  // The box carries 604,800 seconds, which is 7 × 86,400, so it stands for seven shield days
  // below.
  giveCatalogue({
    weapon: [{ item_id: 3, type: "tub", name: "Tub", classification: "weapon" }],
    skin: [{ item_id: 4, type: "foam", classification: "skin", component_type: "tub" }],
    bait: [{ item_id: 5, type: "super_brie_cheese", large: "brie.png" }],
    convertible: [{ item_id: 6, type: "box", large: "box.png", golden_shield_seconds: 604_800 }],
  });
});

test("the description ends where the contents begin", () => {
  const tell = (description: string) => describe({ description }).description;
  expect(tell("Dust and cheese.<br/>You'll receive:<br/>1 Dust")).toBe("Dust and cheese.");
  expect(tell("Dust.<br>Inside, you&#39;ll find: dust")).toBe("Dust.");
  expect(tell("One.<br>Two.")).toBe("One.<br>Two.");
  // These two sentences and the break between them are cut wherever they stand, but the space
  // before them stays, hence the expected "Dust. ".
  const advice = [
    "Visit the Special section of your inventory to open this item.",
    "Visit the Give to Friends page to gift this item to a friend.",
  ];
  expect(tell(`Dust. ${advice.join("<br>")}`)).toBe("Dust. ");
});

test("the contents are listed, unless the name says it all", () => {
  const pack = { item_id: 6, quantity: 1 };
  expect(badges({ items: [pack] })).toEqual([]);
  expect(badges({ items: [{ item_id: 5, quantity: 1500 }, pack] })).toEqual(["1.5k", "1"]);
  const surprise = (minQty: number, maxQty: number) => ({ item: 5, minQty, maxQty });
  // A range reads "5~10", and equal bounds shrink to "3". The third group holds two alternatives
  // and adds no badge. The wrapping pack isn't listed either.
  const rewards = [[surprise(5, 10)], [surprise(3, 3)], [surprise(1, 1), surprise(2, 2)]];
  expect(badges({ items: [{ ...pack, rewards }] })).toEqual(["5~10", "3"]);
  // The catalogue may lack the item in which the others are wrapped.
  expect(badges({ items: [{ item_id: 99, quantity: 1, rewards }] })).toEqual(["5~10", "3"]);
});

test("a part of the trap is shown in the player's own", () => {
  const skin = describe({ items: [{ item_id: 4, quantity: 1 }] });
  // The skin's component_type "tub" leads to weapon 3, which replaces the player's weapon 2, while
  // base 1 stays.
  expect(skin.picture).toBe("https://game/images/trapimage.php?base=1&weapon=3&skin=4");
  expect(skin.weapon).toEqual({ name: "Tub", isOwned: false });
  // The pattern's end anchor matters: the player's own skin 9 must not follow another weapon.
  expect(describe({ items: [{ item_id: 3, quantity: 1 }] }).picture).toMatch(/base=1&weapon=3$/);
  expect(describe({ items: [{ item_id: 6, quantity: 1 }] }).picture).toBe("box.png");
  expect(describe({ items: [{ item_id: 5, quantity: 9 }] }).picture).toBe("pack.png");
});

test("without a limit the player sees how many they have", () => {
  const items = [{ item_id: 5, quantity: 15 }];
  // An explicit null asks for the owned count; a missing field, as in the next check, doesn't.
  expect(describe({ items, limited_purchase_quantity: null })).toMatchObject({
    owned: 12,
    limit: undefined,
  });
  expect(describe({ items }).owned).toBeUndefined();
  expect(describe({ items, limited_purchase_quantity: 2 })).toMatchObject({
    owned: undefined,
    limit: 2,
  });
});

test("the shield is the product's own, or that of its items", () => {
  const items = [{ item_id: 6, quantity: 1 }];
  expect(describe({ items, golden_shield_seconds: "" }).shieldDays).toBe(7);
  // 129,600 seconds are a day and a half, rounded down to 1. An empty string falls back to the
  // items, whereas "0" counts as the product's own value.
  expect(describe({ items, golden_shield_seconds: "129600" }).shieldDays).toBe(1);
  expect(describe({ items, golden_shield_seconds: "0" }).shieldDays).toBe(0);
  expect(describe({ items: [] }).shieldDays).toBe(0);
});
