/*
 * Keeps a fixed table of cupboards for three pages, and draws cupboards as rows that link onwards.
 * The table holds no numbers: the view picks a page, adds a count to each cupboard and hands the
 * result to inventoryCategories. On the home page, Traps and Special link to
 * "#/inventory/categories/" plus another key of the table, while the rest link straight to a list
 * under "#/inventory/browse/". The table is checked with "satisfies" instead of being given a
 * type, so its page names stay literal keys that the view can use with keyof.
 */
import { html, type TemplateResult } from "lit-html";
import { drawnTile, type Packed, type Tint } from "#ui/art";
import { row } from "#ui/row";
import { numberFormat } from "#utils/MathUtil";
import { pluralize } from "#utils/StringUtil";
import tornPages from "~icons/bone/scroll-unfurled";
import charms from "~icons/charms/power";
import cheese from "~icons/cheeses/cheddar";
import miscellaneous from "~icons/cloth/swap-bag";
import potions from "~icons/ice/round-bottom-flask";
import craftingItems from "~icons/iron/anvil";
import traps from "~icons/iron/wolf-trap";
import adventuring from "~icons/leaf/knapsack";
import skins from "~icons/petal/large-paint-brush";
import special from "~icons/things/chest-open";
import currency from "~icons/things/coins";
import collectibles from "~icons/things/trophy";
import baskets from "~icons/wood/basket";
import weapons from "~icons/wood/catapult";
import bases from "~icons/wood/flat-platform";
import "./InventoryCategoryView.css";

interface Cupboard {
  name: string;
  /**
   * Only the cupboards of the home page have one. Elsewhere the row gets undefined as its text.
   */
  description?: string;
  /** Classifications of the items that the cupboard counts. */
  shelves: readonly string[];
  href: string;
  drawing: Packed;
  tint: Tint;
}

/**
 * Makes a cupboard for a single classification, which serves both for counting and for the link:
 * "base" gives the shelves ["base"] and the address "#/inventory/browse/base". The home page
 * spreads the result to add a description.
 */
const shelf = (name: string, category: string, drawing: Packed, tint: Tint): Cupboard => ({
  name,
  shelves: [category],
  href: `#/inventory/browse/${category}`,
  drawing,
  tint,
});

/** Page → its cupboards. */
export const CUPBOARDS = {
  home: [
    { ...shelf("Cheese", "bait", cheese, "gold"), description: "All your cheese pieces." },
    {
      name: "Traps",
      description: "All your trap components.",
      shelves: ["weapon", "base", "trinket"],
      href: "#/inventory/categories/traps",
      drawing: traps,
      tint: "steel",
    },
    {
      name: "Special",
      description: "All your special items.",
      shelves: ["convertible", "adventuring", "currency", "stat"],
      href: "#/inventory/categories/special",
      drawing: special,
      tint: "berry",
    },
    { ...shelf("Potions", "potion", potions, "sky"), description: "All your brewing potions." },
    {
      ...shelf("Crafting Items", "crafting_item", craftingItems, "wood"),
      description: "All your crafting items.",
    },
    {
      ...shelf("Collectibles", "collectible", collectibles, "night"),
      description: "All your collectible items.",
    },
    {
      ...shelf("Torn Pages", "torn_page", tornPages, "moss"),
      description: "All your journal pages.",
    },
  ],
  traps: [
    shelf("Weapons", "weapon", weapons, "steel"),
    shelf("Bases", "base", bases, "moss"),
    shelf("Charms", "trinket", charms, "sky"),
    shelf("Skins", "skin", skins, "berry"),
  ],
  special: [
    shelf("Baskets & Kits", "convertible", baskets, "gold"),
    shelf("Adventuring", "adventuring", adventuring, "moss"),
    shelf("Currency", "currency", currency, "berry"),
    shelf("Miscellaneous", "stat", miscellaneous, "steel"),
  ],
} satisfies Record<string, Cupboard[]>;

/**
 * The count is of different items, not of pieces, hence the word "unique" beside it. It also
 * decides between singular and plural.
 */
export const inventoryCategories = (
  cupboards: readonly (Cupboard & { count: number })[],
): TemplateResult[] =>
  cupboards.map(({ name, description, count, href, drawing, tint }) =>
    row(drawnTile(drawing, tint), name, {
      class_name: "card",
      href,
      text: description,
      side: html`
        <span class="count"><b>${numberFormat(count)}</b> unique ${pluralize("item", count)}</span>`,
    }),
  );
