import { buyProduct } from "#actions/trade";
import { getHunter } from "#core/player/getHunter";
import { closeThen, showBox, showReason } from "#core/screen/showBox";
import { boxFor, runAction } from "#core/server/runAction";
import { globals } from "#globals";
import type { RewardTier, ShuffleCard, ShufflePick, SpookyShuffleBoard } from "#models/BoardGames";
import { isYes } from "#models/Model";
import { ownedItem } from "#models/ownedItem";
import {
  type CardState,
  spookyShuffle,
} from "#templates/views/environment_stat/SpookyShuffleMessageBoxView";
import { isDoubled } from "#ui/secondTap";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import { toList } from "#utils/ObjectUtil";
import { play, preloadFX, unload } from "#utils/SoundUtil";
import { SHUFFLE_FAILURE, SHUFFLE_SUCCESS } from "#vars/AudioIdentifiers";
import { SHUFFLE_DUST, SHUFFLE_TICKET } from "#vars/gameItems";
import { gameProducts } from "#views/environment_stat/gameProducts";

export type Screen = "new_game" | "reward_tiers" | "upgrade" | "spooky_shuffle";

const PATH = "action/spookyshuffle";
const CARDS = 18;
const PAIRS = 9;
/** Milliseconds that two cards which don't match stay open. */
const LAST_LOOK = 1500;

type Cards = Record<string, ShuffleCard | null | undefined>;

/** The entry of a card. The server counts the cards from 0, as a list or as a record. */
const entryOf = (list: unknown, index: number): unknown =>
  (list as Cards | null | undefined)?.[index];

/** Zodure Zuzavuv: a game in which the player finds pairs among cards that lie face down. */
export class SpookyShuffleMessageBoxView extends View {
  protected override taps = {
    ".cardButton": ({ dataset }: HTMLElement) => {
      if (!isDoubled()) this.pick(Number(dataset.index));
    },
    ".newGameButton": () => this.start(false),
    ".newGamePlusButton": () => this.go("upgrade"),
    ".rewardTiersSelector": () => this.go("reward_tiers"),
    ".rewardTierItem:not(.locked)": ({ dataset }: HTMLElement) => {
      this.tier = this.tiers.find(({ type }) => String(type) === dataset.type);
      this.go("new_game");
    },
    ".backButton": () => this.go("new_game"),
    ".doneButton": () => this.go("new_game"),
    ".upgradeButton": () => this.upgrade(),
  };
  private readonly user = getHunter();
  private stats: SpookyShuffleBoard;
  private screen: Screen;
  private readonly tiers: RewardTier[];
  private tier: RewardTier | undefined;
  private numPairs: number;
  private picked: number | undefined;
  private isLocked = false;
  private isStarting = false;
  /** Two cards that don't match, while they are still shown. */
  private results: Cards = {};
  /** Faces of cards that turn back. */
  private seen: Cards = {};
  private message = { text: "", isNews: false };

  constructor({ stats }: { stats: SpookyShuffleBoard }) {
    super("spookyShuffle");
    this.stats = stats;
    this.screen = isYes(stats.is_activated) ? "spooky_shuffle" : "new_game";
    this.tiers = toList(stats.reward_tiers);
    this.tier = this.tiers.findLast(({ is_locked }) => !isYes(is_locked));
    this.numPairs = Number(stats.shuffle_num_sets ?? 0);
    preloadFX(SHUFFLE_SUCCESS, "audio/bing.mp3");
    preloadFX(SHUFFLE_FAILURE, "audio/paper_rustle.mp3");
    this.listenTo(this.user.getInventory(), "update", this.redraw);
    this.judge();
  }

  protected override content() {
    const { is_upgraded, is_completed, completed_reward_qty, completed_reward_qty_upgraded } =
      this.stats;
    const isUpgraded = isYes(is_upgraded);
    return spookyShuffle({
      screen: this.screen,
      tickets: ownedItem(this.user, SHUFFLE_TICKET),
      dust: ownedItem(this.user, SHUFFLE_DUST),
      dustText: globals.objectFactory.getItem(SHUFFLE_DUST)?.get("description"),
      tiers: this.tiers,
      tier: this.tier,
      isStarting: this.isStarting,
      isUpgraded,
      message: this.message,
      cards: Array.from({ length: CARDS }, (_, index) => {
        const card = this.seen[index];
        const item = globals.objectFactory.getItem(card?.item_type);
        return {
          state: this.stateOf(index),
          name: item?.get("name"),
          thumbnail: item?.get("thumbnail"),
          quantity: card ? Number(card.item_qty ?? 0) : undefined,
        };
      }),
      bonus: isYes(is_completed)
        ? {
            thumbnail: globals.objectFactory.getItem("super_brie_cheese")?.get("thumbnail"),
            quantity:
              ((isUpgraded ? completed_reward_qty_upgraded : completed_reward_qty) ?? 0) / 2,
          }
        : undefined,
    });
  }

  protected override onClose(): void {
    unload(SHUFFLE_SUCCESS);
    unload(SHUFFLE_FAILURE);
  }

  private go(screen: Screen): void {
    this.screen = screen;
    this.render();
  }

  private stateOf(index: number): CardState {
    const { shuffle_cards, shuffle_matches, shuffle_last_picked } = this.stats;
    if (index === this.picked) return "loading";
    if (this.results[index]) return "mismatch";
    if (!entryOf(shuffle_cards, index)) return "untouched";
    if (entryOf(shuffle_matches, index)) return "matched";
    return isOpen(shuffle_last_picked) && Number(shuffle_last_picked) === index ? "flipped" : "";
  }

  /** Turns a card, one at a time. */
  private pick(index: number): void {
    if (this.isLocked || this.stateOf(index) !== "untouched") return;
    this.isLocked = true;
    this.picked = index;
    this.results = {};
    this.render();
    runAction<ShufflePick>(PATH, {
      data: { action: "pick_card", index },
      success: ({ results, ...stats }) => {
        const {
          shuffle_matches,
          shuffle_last_picked,
          shuffle_cards,
          shuffle_num_sets,
          is_completed,
        } = stats;
        Object.assign(this.stats, {
          shuffle_matches,
          shuffle_last_picked,
          shuffle_cards,
          shuffle_num_sets,
          is_completed,
        });
        this.results = results ?? {};
        this.isLocked = Object.keys(this.results).length > 0;
        if (this.isLocked) this.later(LAST_LOOK, () => this.turnBack());
        this.judge();
        this.render();
      },
      refused: reason => {
        this.isLocked = false;
        this.render();
        const product = gameProducts.tickets();
        showReason("Oops!", reason, {
          isOnTop: true,
          extraButtons: product && [
            {
              buttonText: "Buy Tickets",
              buttonClassName: "green medium fluid",
              buttonCallback: closeThen(() =>
                buyProduct(product, { what: "tickets", isFromPopup: true, success: () => {} }),
              ),
            },
          ],
        });
      },
      failed: () => {
        this.isLocked = false;
        return false;
      },
      ended: () => {
        this.picked = undefined;
        this.redraw();
      },
    });
  }

  /** Tells whether the cards match. */
  private judge(): void {
    const { shuffle_cards, shuffle_last_picked, shuffle_num_sets, is_completed } = this.stats;
    for (let index = 0; index < CARDS; index += 1) {
      const card = (this.results[index] ?? entryOf(shuffle_cards, index)) as
        | ShuffleCard
        | undefined;
      if (card) this.seen[index] = card;
    }
    const numPairs = Number(shuffle_num_sets ?? 0);
    const isNews = !isOpen(shuffle_last_picked) && numPairs !== this.numPairs;
    this.numPairs = numPairs;
    this.message = { isNews, text: "Match each card with its twin!" };
    if (isYes(is_completed)) this.message.text = "Wow, you've found all the spooky matches!";
    if (isOpen(shuffle_last_picked)) this.message.text = "Find this card's twin!";
    else if (isNews) {
      this.message.text = numPairs === PAIRS ? "You found all matches!" : "It's a match!";
      play(SHUFFLE_SUCCESS);
    } else if (this.isLocked) {
      this.message.text = "Those cards don't match.";
      play(SHUFFLE_FAILURE);
    }
  }

  private turnBack(): void {
    this.results = {};
    this.isLocked = false;
    this.render();
  }

  private start(is_upgraded: boolean): void {
    if (this.isStarting) return;
    this.isStarting = true;
    this.render();
    // The player has closed this popup while paying for the better game. It opens again.
    const hasLeft = this.isClosed;
    runAction(PATH, {
      data: {
        action: is_upgraded ? "start_new_game_plus" : "start_new_game",
        reward_tier: this.tier?.type ?? "",
      },
      success: () => {
        Object.assign(this.stats, {
          is_activated: true,
          is_completed: false,
          is_upgraded,
          shuffle_cards: {},
          shuffle_matches: {},
          shuffle_last_picked: null,
          shuffle_num_sets: 0,
        });
        this.numPairs = 0;
        this.seen = {};
        this.judge();
        this.go("spooky_shuffle");
        if (hasLeft)
          showPopup(new SpookyShuffleMessageBoxView({ stats: this.stats }), { replace: false });
      },
      failed: boxFor("Oops!", { isOnTop: true }),
      ended: () => {
        this.isStarting = false;
        this.redraw();
      },
    });
  }

  private upgrade(): void {
    if (this.isStarting) return;
    if (ownedItem(this.user, SHUFFLE_DUST).quantity > 0) {
      this.start(true);
      return;
    }
    const product = gameProducts.shuffleDust();
    if (!product)
      showBox("Check back later", "Zodure Zuzavuv Upgrade Item is currently unavailable!", {
        isOnTop: true,
      });
    else
      buyProduct(product, {
        what: "upgrade item",
        loadingMessage: "Upgrading...",
        isFromPopup: true,
        success: () => this.start(true),
      });
  }
}

/** Whether the card is face up. The first card of a pair can be card 0. */
const isOpen = (card: unknown): boolean => card !== null && card !== undefined && card !== "";
