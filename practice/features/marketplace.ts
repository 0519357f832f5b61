/*
 * Lets players browse prices and offers, place buy and sell orders, and collect what these bring
 * in. An order starts in `open`, which takes the gold or the items from the player and stores them
 * as escrow in a new listing. `settle` later moves escrow back to the player, either as proceeds
 * while the order runs or as the remainder when it ends. Prices, volumes and rival offers come
 * from the market module, keyed by item and day or time. Handlers that work with orders call
 * `enter` first.
 */
import { ListingModel, type ListingType } from "#models/ListingModel";
import { DAY } from "#utils/DateUtil";
import type { Call } from "../call";
import type { CatalogueItem } from "../catalogue/items/lines";
import { TEST } from "../catalogue/products";
import { feature } from "../feature";
import { typeHere } from "../here";
import {
  countSlots,
  dayOf,
  goOn,
  type Listing,
  meetOffers,
  offersOf,
  priceOn,
  soldOn,
} from "../market";
import { give, pay, take } from "../player";
import { ERROR, refuse, toISOText } from "../protocol";

const LIST_LENGTH = 8;
const PAGE_LENGTH = 10;

/** Refuses a player whom the staff keep from the market. */
function enter(call: Call): void {
  if (call.settings.ban.includes("marketplace"))
    refuse("You are currently restricted from accessing the Marketplace.", ERROR.access);
  goOn(call.player, call.world, call.now);
}

const tradable = ({ world }: Call): CatalogueItem[] =>
  Object.values(world.catalogue.items)
    .flat()
    .filter(item => item.is_tradable);

const itemOf = ({ world }: Call, id: string | number | undefined): CatalogueItem =>
  world.findItem(id) ?? refuse("Nobody trades that.");

const averagesOf = ({ now }: Call, items: CatalogueItem[]) =>
  Object.fromEntries(items.map(item => [item.item_id, priceOn(dayOf(now), item)]));

/** Whether an order is still in the list, which has everything that isn't settled. */
const isOpen = ({ is_active, gold_escrow, item_escrow }: Listing): boolean =>
  is_active || gold_escrow + item_escrow > 0;

/** What the client sees of a listing. */
const shown = ({ traded, opened_time, last_trade_time, ...listing }: Listing) => listing;

/**
 * Pages count from 0, so page 2 covers listings 20 to 29. They are newest first because `open`
 * puts a new listing at the front, and open orders are among them.
 */
function historyOf({ player }: Call, page: number) {
  return {
    history: player.market.listings
      .slice(page * PAGE_LENGTH, (page + 1) * PAGE_LENGTH)
      .map(listing => {
        // With 10 units ordered, 4 remaining and 1200 gold traded, 6 units changed hands at an
        // average of 200. The check for zero units avoids a division by zero.
        const units = listing.initial_quantity - listing.remaining_quantity;
        return {
          ...shown(listing),
          total_price: listing.traded,
          average: units > 0 ? listing.traded / units : 0,
          date_updated: toISOText(listing.last_trade_time),
        };
      }),
  };
}

export const marketplace = feature({
  paths: {
    "get/marketplacehome"(call) {
      enter(call);
      const { player, world, now } = call;
      const all = tradable(call);
      // Sorting works in place, so each ranking sorts a copy and leaves `all` in catalogue order
      // for the other lists.
      const top = (measure: (item: CatalogueItem) => number): CatalogueItem[] =>
        [...all].sort((a, b) => measure(b) - measure(a)).slice(0, LIST_LENGTH);
      const day = dayOf(now);
      const pinned = Object.values(player.user.marketplace_pinned_items);
      const here = typeHere(player, world);
      // The recommendations put the player's place into the type on a copy of the item, so
      // `soldOn` gets a different type in each place while the catalogue stays as it is.
      const lists = {
        recommended: top(item => soldOn(day, { ...item, type: `${here} ${item.type}` })),
        most_volume: top(item => soldOn(day - 1, item)),
        most_expensive: top(item => priceOn(day, item)),
        most_demanded: top(item => offersOf(item, "buy", now)[0]?.quantity ?? 0),
        pinned_item: all.filter(item => pinned.includes(item.item_id)),
      };
      // The lists go out as bare ids. An item in several lists gets one average price, since the
      // prices are keyed by id.
      return {
        ...Object.fromEntries(
          Object.entries(lists).map(([name, items]) => [name, items.map(item => item.item_id)]),
        ),
        average_prices: averagesOf(call, Object.values(lists).flat()),
      };
    },

    "get/marketplacelisting/:item"(call) {
      enter(call);
      const { player, world, params, form, now } = call;
      const item = itemOf(call, params.item);
      const offers = offersOf(item, form.text("listing_type") as ListingType, now);
      // Offers after the third are merged into one sum: quantities of 4, 6, 2, 7 and 9 show three
      // offers and a sum of 16. The limit price is that of the third offer, or 0 if there are
      // fewer than three.
      const rest = offers.slice(3);
      return {
        top_3_listing: offers.slice(0, 3),
        sum_listing: {
          quantity: rest.reduce((sum, { quantity }) => sum + quantity, 0),
          limit_unit_price: offers[2]?.unit_price ?? 0,
        },
        average_price: priceOn(dayOf(now), item),
        num_user_listing: player.market.listings.filter(isOpen).length,
        num_marketplace_slots: countSlots(player, world, now),
        donation_rewards: world.catalogue.donationRewards
          .filter(
            ({ store, items, categories }) =>
              store === form.text("app_store") &&
              categories.some(category => !TEST.includes(category)) &&
              items.some(({ item_id }) => item_id === item.item_id),
          )
          .map(product => product.donation_reward_type_id),
      };
    },

    "get/marketplaceuserlisting"(call) {
      enter(call);
      return call.player.market.listings.filter(isOpen).map(shown);
    },

    "get/marketplaceuserhistory": call => historyOf(call, 0),
    "get/marketplaceuserhistory/:page": call => historyOf(call, Number(call.params.page)),

    "get/marketplaceiteminfo/:item"(call) {
      const item = itemOf(call, call.params.item);
      const today = dayOf(call.now);
      // Counts back from yesterday and leaves out today, which isn't over: `sold(7)` adds up the
      // days from `today - 7` to `today - 1`.
      const sold = (days: number) =>
        Array.from({ length: days }, (_, ago) => soldOn(today - 1 - ago, item)).reduce(
          (sum, number) => sum + number,
          0,
        );
      return {
        average_price: priceOn(today, item),
        sold_yesterday: sold(1),
        sold_7days: sold(7),
        sold_30days: sold(30),
        average_prices: Array.from({ length: 30 }, (_, index) => {
          // Runs from 29 days ago at index 0 to today at index 29, so the chart is in date order.
          const day = today - 29 + index;
          return {
            transaction_date: toISOText(day * DAY).slice(0, 10),
            average_price: priceOn(day, item),
          };
        }),
      };
    },

    "get/marketplacesuggesteditems"(call) {
      // Picks every 23rd item and shifts by one each day: on a day with remainder 5 these are the
      // indexes 5, 28, 51 and so on.
      const items = tradable(call).filter((_, index) => index % 23 === dayOf(call.now) % 23);
      return {
        suggested_items: items.map(item => item.item_id),
        average_prices: averagesOf(call, items),
      };
    },

    "action/marketplacelisting"(call) {
      enter(call);
      const { player, form } = call;
      if (form.text("action") === "open") {
        open(call);
        return undefined;
      }
      const listing = player.market.listings.find(
        ({ listing_id }) => listing_id === form.number("listing_id"),
      );
      if (!listing || !isOpen(listing)) refuse("This order has been settled already.");
      // An action other than "close" collects the proceeds and leaves an unfinished order running.
      settle(call, listing, form.text("action") === "close");
      return { listing: shown(listing) };
    },

    "action/marketplacepinneditem"({ player, form }) {
      const { user } = player;
      // The item is removed first in either case, so adding a pinned item again moves it to the
      // end instead of doubling it.
      const others = Object.values(user.marketplace_pinned_items).filter(
        id => id !== form.number("item_id"),
      );
      user.marketplace_pinned_items =
        form.text("action") === "add" ? [...others, form.number("item_id")] : others;
    },
  },
});

/** Places an order. The highest possible price is set aside first. */
function open(call: Call): void {
  const { player, world, form, now } = call;
  const item = itemOf(call, form.number("item_id"));
  const quantity = form.number("quantity");
  const unit_price = form.number("unit_price");
  if (!item.is_tradable || item.is_trade_frozen) refuse(`${item.name} can't be traded now.`);
  if (quantity < 1 || unit_price < 2) refuse("An order needs a quantity and a price.");
  // The total may exceed the gold limit by up to a tenth.
  if (quantity * unit_price > ListingModel.MAX_GOLD_ESCROW * 1.1) refuse("That is too much gold.");
  if (player.market.listings.filter(isOpen).length >= countSlots(player, world, now))
    refuse("All your slots are full.");
  const isBuying = form.text("listing_type") === "buy";
  // Payment comes before the listing exists, so if it throws, no order is stored and no id is used
  // up. Buying 10 units at 200 sets aside 2000 gold; selling 10 sets aside the items.
  if (isBuying) pay(player, quantity * unit_price);
  else take(player, item.item_id, quantity);
  player.market.last_id += 1;
  const listing: Listing = {
    listing_id: player.market.last_id,
    listing_type: isBuying ? "buy" : "sell",
    item_id: item.item_id,
    unit_price,
    initial_quantity: quantity,
    remaining_quantity: quantity,
    gold_escrow: isBuying ? quantity * unit_price : 0,
    item_escrow: isBuying ? 0 : quantity,
    is_active: true,
    traded: 0,
    opened_time: now,
    last_trade_time: now,
  };
  meetOffers(listing, item, now);
  player.market.listings.unshift(listing);
}

/** Hands out the proceeds of an order and, at its end, what was set aside, too. */
function settle({ player }: Call, listing: Listing, isClosing: boolean): void {
  // An order is over when the player closes it or when nothing remains to be traded.
  const isOver = isClosing || listing.remaining_quantity === 0;
  const isBuying = listing.listing_type === "buy";
  // In a buy order the held items are purchases and can be handed over at any time. In a sell
  // order they are unsold stock, which goes back at the end. Emptying the escrow keeps a second
  // call from paying twice.
  if (listing.item_escrow > 0 && (isBuying || isOver)) {
    give(player, listing.item_id, listing.item_escrow);
    listing.item_escrow = 0;
  }
  // The mirror image for gold: a seller's gold is proceeds, while a buyer's is still reserved for
  // the rest of the order until that is over.
  if (!isBuying || isOver) {
    player.user.gold += listing.gold_escrow;
    listing.gold_escrow = 0;
  }
  // With both escrows empty by now, this makes `isOpen` false: the order leaves the open list,
  // frees its slot and stays in the history.
  if (isOver) listing.is_active = false;
}
