import type { DonationRewardRecord } from "#models/DonationRewardModel";
import { findItem } from "./find";

interface StoreProduct extends DonationRewardRecord {
  /** The store that sells it, by the name that the client asks with. */
  store: string;
  items: { item_id: number; quantity: number }[];
}

interface ProductLine {
  name: string;
  /** US dollars. */
  price: number;
  /** Item type to quantity, the main item first. */
  items?: Record<string, number>;
  categories?: string[];
  tags?: string[];
}

const CHEESE = ["MobilePremiumShop"];
const BUNDLE = ["MobilePremiumBundleShop"];
const SKIN = ["MobilePremiumSkinShop"];
const FEATURED = ["MobilePremiumFeaturedShop"];
const PLACE = ["MobilePremiumEnvironmentSpecificShop"];

/** What both stores sell, by root type; a store's own type ends with its mark. New ones go to the end. */
const PRODUCTS: Record<string, ProductLine> = {
  "15sb": {
    name: "15 VEZEV|orez+",
    price: 1.99,
    items: { super_brie_cheese: 15 },
    categories: CHEESE,
  },
  "75sb": {
    name: "75 VEZEV|orez+",
    price: 9.99,
    items: { super_brie_cheese: 75 },
    categories: CHEESE,
  },
  "150sb": {
    name: "150 VEZEV|orez+",
    price: 17.99,
    items: { super_brie_cheese: 150 },
    categories: CHEESE,
  },
  "500sb": {
    name: "500 VEZEV|orez+",
    price: 49.99,
    items: { super_brie_cheese: 500 },
    categories: CHEESE,
    tags: ["popular"],
  },
  "1600sb": {
    name: "1,600 VEZEV|orez+",
    price: 99.99,
    items: { super_brie_cheese: 1600 },
    categories: CHEESE,
  },
  "30sb_special": {
    name: "30 VEZEV|orez+ Special",
    price: 1.99,
    items: { super_brie_cheese: 30 },
    tags: ["special"],
  },
  sb_gift_basket: {
    name: "Gift Basket",
    price: 4.99,
    items: { large_gift: 5, super_brie_cheese: 35 },
    categories: BUNDLE,
    tags: ["gift"],
  },
  rare_map_dust: {
    name: "Rare Map Dust",
    price: 4.99,
    items: { rare_map_dust_stat_item: 1 },
    categories: FEATURED,
  },
  treasure_hunting_kit: {
    name: "Treasure Hunting Kit",
    price: 9.99,
    items: { rare_map_dust_stat_item: 1, super_brie_cheese: 50 },
    categories: BUNDLE,
  },
  favourite_setup_slot: { name: "Extra Trap Setup", price: 0.99 },
  recipe_unlock: { name: "Recipe Unlock", price: 0.99 },
  skin_toy_box: { name: "Toy Box Skin", price: 3.99, items: { toy_box_skin: 1 }, categories: SKIN },
  skin_bubble_bath: {
    name: "Bubble Bath Skin",
    price: 3.99,
    items: { bubble_bath_skin: 1 },
    categories: SKIN,
  },
  "100glowing_gruyere": {
    name: "100 Glowing Gruyere",
    price: 4.99,
    items: { glowing_gruyere_cheese: 100 },
    categories: PLACE,
  },
  "15torch_fuel": {
    name: "15 Torch Fuel",
    price: 1.99,
    items: { tiki_fuel_stat_item: 15 },
    categories: PLACE,
  },
  "100rift_gauntlet_fuel": {
    name: "100 Gauntlet Fuel",
    price: 9.99,
    items: { rift_gauntlet_fuel_stat_item: 100 },
    categories: PLACE,
  },
  "1_magic_cork_dust": {
    name: "Magic Cork Dust",
    price: 1.99,
    items: { magic_cork_dust_stat_item: 1 },
    categories: PLACE,
  },
  "15_coggy_colby": {
    name: "15 Coggy Colby",
    price: 1.99,
    items: { coggy_colby_cheese: 15 },
    categories: PLACE,
  },
  "15_speedy_coggy_colby": {
    name: "15 Speedy Coggy Colby",
    price: 2.99,
    items: { speed_coggy_colby_cheese: 15 },
    categories: PLACE,
  },
  lost_chest_recovery_kit: {
    name: "Puzzle Box Recovery Kit",
    price: 4.99,
    items: { labyrinth_scramble_clues_stat_item: 3 },
    categories: PLACE,
  },
  "50_throwable_snowballs": {
    name: "50 Throwable Snowballs",
    price: 4.99,
    items: { "2014_throwable_snowball_stat_item": 50 },
    categories: PLACE,
  },
  "1_snowball_showdown_dust": {
    name: "Showdown Dust",
    price: 1.99,
    items: { snowball_showdown_upgrade_stat_item: 1 },
    categories: PLACE,
  },
  spooky_shuffle_pack: {
    name: "20 Spooky Shuffle Tickets",
    price: 4.99,
    items: { "2014_spooky_shuffle_admission_ticket_stat_item": 20 },
    categories: PLACE,
  },
  spooky_shuffle_upgrade: {
    name: "Spooky Shuffle Dust",
    price: 1.99,
    items: { spooky_shuffle_upgrade_stat_item: 1 },
    categories: PLACE,
  },
  "10_zurerirori_shovels": {
    name: "10 Egg Shovels",
    price: 1.99,
    items: { eggstreme_eggscavation_shovel_stat_item: 10 },
    categories: PLACE,
  },
  magical_zurerirori_fertilizer: {
    name: "Egg Field Fertilizer",
    price: 1.99,
    items: { eggstreme_eggscavation_upgrade_stat_item: 1 },
    categories: PLACE,
  },
};

const STORES = { apple: "ios", google: "google" };

export const donationRewards: StoreProduct[] = Object.entries(STORES).flatMap(
  ([store, mark], storeIndex) =>
    Object.entries(PRODUCTS).map(([root, product], index) => {
      const contents = Object.entries(product.items ?? {}).map(([type, quantity]) => {
        const item = findItem(type);
        if (!item) throw new Error(`The store product ${root} holds an unknown item: ${type}`);
        return { item, quantity };
      });
      return {
        donation_reward_type_id: (storeIndex + 1) * 1000 + index + 1,
        type: `${root}_${mark}`,
        root_type: root,
        externalSku: `${root}_${mark}`,
        store,
        name: product.name,
        thumbnail: contents[0]?.item.thumbnail ?? `/images/product/${root}.svg`,
        price: `$${product.price}`,
        items: contents.map(({ item, quantity }) => ({ item_id: item.item_id, quantity })),
        categories: product.categories ?? [],
        tags: product.tags ?? [],
        display_order: index + 1,
      };
    }),
);
