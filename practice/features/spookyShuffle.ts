/*
 * Plays a game of pairs: two cards with the same item pay out and stay open, two different ones
 * cost a ticket and are turned back. The game lives in `player.shuffle`, which `start` deals anew
 * and `pick_card` changes. Replies go through `describeCards`, which keeps cards that are face
 * down out of the client's sight. The chosen tier and the upgrade count at the deal, where they
 * are worked into the quantities.
 */
import type { ShuffleCard, ShufflePick, SpookyShuffleBoard } from "#models/BoardGames";
import { SPOOKY_SHUFFLE } from "#models/EventData";
import { award } from "../award";
import type { Call } from "../call";
import { byAction, feature } from "../feature";
import { makeChance } from "../hunting";
import { owned, type Player, take } from "../player";
import { refuse } from "../protocol";
import { isWorth } from "../titles";
import type { Written } from "../written";
import { eventOf, stageOf, stock } from "./events";

declare module "../player" {
  interface Player {
    shuffle: Shuffle;
  }
}

interface Shuffle {
  isActivated: boolean;
  isUpgraded: boolean;
  cards: ShuffleCard[];
  /**
   * Positions in `cards`, added two at a time, so half the length is the number of pairs found.
   */
  matched: number[];
  /** The first card of a pair, if it is open. */
  open: number | null;
}

const TICKET = "2014_spooky_shuffle_admission_ticket_stat_item";
const DUST = "spooky_shuffle_upgrade_stat_item";
/**
 * Must equal the number of lines in `PRIZES`. With a tenth prize and 9 here, `isOver` would end
 * the game while two cards were still face down.
 */
const PAIRS = 9;
const BONUS = 10;
const UPGRADED_BONUS = 100;

/** The tiers of rewards by the titles for which they are meant, from the first to the last. */
const TIERS = [
  { type: "novice_journeyman", name: "Novice to Journeyman", titles: ["novice", "journeyman"] },
  { type: "master_hero", name: "Master to Hero", titles: ["master", "hero"] },
  { type: "knight_count", name: "Knight to Count", titles: ["knight", "count_countess"] },
  { type: "duke_elder", name: "Duke and above", titles: ["duke_dutchess", "elder"] },
];

/**
 * Quantities for one card in the first tier of a plain game. Each item may stand here once only,
 * since `pick_card` matches cards by item and not by quantity.
 */
const PRIZES: [item: string, quantity: number][] = [
  ["gold_stat_item", 1500],
  ["brie_cheese", 10],
  ["ghastly_galleon_cheese", 5],
  ["power_trinket", 3],
  ["super_brie_cheese", 2],
  ["gouda_cheese", 12],
  ["super_power_trinket", 1],
  ["cauldron_tier_1_cheese", 4],
  ["cauldron_tier_2_cheese", 2],
];

const fresh = (): Shuffle => ({
  isActivated: false,
  isUpgraded: false,
  cards: [],
  matched: [],
  open: null,
});

function deal({ settings }: Call, tier: number, isUpgraded: boolean): ShuffleCard[] {
  const chance = makeChance(settings.seed, "cards");
  // The third tier has index 2, so an upgraded game there multiplies by 3 * 5 = 15: a card with 3
  // power trinkets becomes one with 45, and the pair pays 90.
  const worth = (tier + 1) * (isUpgraded ? 5 : 1);
  // Each prize is laid out twice. The cards are shuffled by sorting them on a random place, which
  // is then dropped.
  return [...PRIZES, ...PRIZES]
    .map(([item_type, quantity]) => ({ place: chance(), item_type, item_qty: quantity * worth }))
    .sort((one, other) => one.place - other.place)
    .map(({ item_type, item_qty }) => ({ item_type, item_qty }));
}

const isOver = ({ matched }: Shuffle): boolean => matched.length === 2 * PAIRS;

/** The cards that lie face up, which are the only ones that the client may know. */
function describeCards(shuffle: Shuffle): Written<Omit<ShufflePick, "results">> {
  const { cards, matched, open } = shuffle;
  // The test is against null because 0 is the position of the first card.
  const seen = open === null ? matched : [...matched, open];
  return {
    shuffle_cards: Object.fromEntries(seen.flatMap(at => (cards[at] ? [[at, cards[at]]] : []))),
    shuffle_matches: Object.fromEntries(matched.map(at => [at, true])),
    shuffle_last_picked: open,
    shuffle_num_sets: matched.length / 2,
    is_completed: isOver(shuffle),
  };
}

function describe(player: Player, { world }: Pick<Call, "world">): Written<SpookyShuffleBoard> {
  const { titles } = world.catalogue;
  // The default covers a tier whose title is undefined by its type; an unknown title gets an empty
  // icon.
  const iconOf = (wanted = "") => titles.find(({ type }) => type === wanted)?.icon ?? "";
  return {
    ...describeCards(player.shuffle),
    is_activated: player.shuffle.isActivated,
    is_upgraded: player.shuffle.isUpgraded,
    completed_reward_qty: BONUS,
    completed_reward_qty_upgraded: UPGRADED_BONUS,
    reward_tiers: TIERS.map(({ type, name, titles: [first, last] }) => ({
      type,
      name,
      first_title_icon: iconOf(first),
      last_title_icon: iconOf(last),
      is_locked: !isWorth(player.user.points, titles, first),
    })),
  };
}

function start(call: Call, isUpgraded: boolean): void {
  const { player, world, form } = call;
  eventOf(call, SPOOKY_SHUFFLE);
  // A finished game stays activated, so both tests are needed to let the player start again.
  if (player.shuffle.isActivated && !isOver(player.shuffle)) refuse("These cards want an end.");
  // An unknown tier gives -1, which leaves `first` undefined and is refused below, before any dust
  // is taken.
  const tier = TIERS.findIndex(({ type }) => type === form.text("reward_tier"));
  const first = TIERS[tier]?.titles[0];
  if (!first || !isWorth(player.user.points, world.catalogue.titles, first))
    refuse("These rewards aren't for you yet.");
  if (isUpgraded) take(player, world.idOf(DUST));
  player.shuffle = {
    ...fresh(),
    isActivated: true,
    isUpgraded,
    cards: deal(call, tier, isUpgraded),
  };
}

export const spookyShuffle = feature({
  first: () => ({ shuffle: fresh() }),
  beginner: () => ({ shuffle: fresh() }),

  stages: () => ({ [SPOOKY_SHUFFLE]: { on: true } }),
  opened(call) {
    stock(call, SPOOKY_SHUFFLE, { [TICKET]: 12, [DUST]: 1 });
    if (stageOf(call, SPOOKY_SHUFFLE) !== "last") return;
    const cards = deal(call, 0, false);
    // Finds the partner of the last card. Each item lies twice, so the first match is never the
    // last card itself. The other 16 cards count as matched, which leaves one pair to pick.
    const last = cards.findIndex(({ item_type }) => item_type === cards.at(-1)?.item_type);
    const matched = [...cards.keys()].filter(at => at !== last && at !== cards.length - 1);
    call.player.shuffle = { ...fresh(), isActivated: true, cards, matched };
  },
  events: (player, call) =>
    SPOOKY_SHUFFLE in (player.user.event_data ?? {})
      ? { [SPOOKY_SHUFFLE]: describe(player, call) }
      : {},

  paths: {
    "get/spookyshuffle"(call) {
      eventOf(call, SPOOKY_SHUFFLE);
      return describe(call.player, call);
    },
    "action/spookyshuffle": byAction({
      start_new_game: call => start(call, false),
      start_new_game_plus: call => start(call, true),
      pick_card(call) {
        const { player, world, form } = call;
        const { shuffle } = player;
        const index = form.number("index");
        const card = shuffle.cards[index];
        if (!shuffle.isActivated || !card) refuse("There is no such card.");
        if (shuffle.matched.includes(index) || shuffle.open === index)
          refuse("That card lies open already.");
        // A ticket must be at hand even for the first card of a pair, but it is spent only when
        // the two cards differ.
        if (owned(player, world.idOf(TICKET)) === 0) refuse("You have no tickets left!");
        const { open } = shuffle;
        const other = open === null ? undefined : shuffle.cards[open];
        if (open === null || !other) {
          shuffle.open = index;
          return describeCards(shuffle);
        }
        // Cleared for a match and a miss alike, so the next pick starts a new pair.
        shuffle.open = null;
        if (other.item_type !== card.item_type) {
          take(player, world.idOf(TICKET));
          // `describeCards` no longer includes these two cards, so `results` shows them this once.
          return { ...describeCards(shuffle), results: { [open]: other, [index]: card } };
        }
        shuffle.matched.push(open, index);
        // A pair pays what both cards hold: two cards with 3 each give 6.
        award(call, { [card.item_type]: card.item_qty + other.item_qty });
        if (isOver(shuffle))
          award(call, { super_brie_cheese: shuffle.isUpgraded ? UPGRADED_BONUS : BONUS });
        return describeCards(shuffle);
      },
    }),
  },
});
