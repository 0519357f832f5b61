/*
 * Runs the card game in a popup: it moves between the screens, sends the picks and starts new
 * games. `stats` is the board as last told by the server and is changed in place, while `results`
 * and `seen` hold faces for the display. After new data has been merged, `judge` must run before
 * the next drawing, as it collects the faces and chooses the message and the sound. `isLocked` and
 * `isStarting` keep a second pick or start from overlapping the first.
 */
import { buyProduct } from "#actions/trade";
import { getPlayer } from "#core/player/getPlayer";
import { closeThen, showBox, showReason } from "#core/screen/showBox";
import { lookUp } from "#core/server/lookUp";
import { runAction } from "#core/server/runAction";
import { globals } from "#globals";
import {
  type RewardTier,
  readShuffleBoard,
  readShufflePick,
  type ShuffleCard,
  type SpookyShuffleBoard,
} from "#models/BoardGames";
import { ownedItem } from "#models/ownedItem";
import {
  type CardState,
  spookyShuffle,
} from "#templates/views/environment_stat/SpookyShuffleMessageBoxView";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import { isEqual } from "#utils/ObjectUtil";
import { play, preloadFX, unload } from "#utils/SoundUtil";
import { SHUFFLE_FAILURE, SHUFFLE_SUCCESS } from "#vars/AudioIdentifiers";
import { SHUFFLE_DUST, SHUFFLE_TICKET } from "#vars/gameItems";
import { gameProducts } from "#views/environment_stat/gameProducts";

export type Screen = "new_game" | "reward_tiers" | "upgrade" | "spooky_shuffle";

const PATH = "action/spookyshuffle";
const CARDS = 18;
/**
 * Half of `CARDS`: 18 cards make 9 pairs.
 */
const PAIRS = 9;
/** Milliseconds that two cards which don't match stay open. */
const LAST_LOOK = 1500;

type Cards = Record<string, ShuffleCard>;

/** Zodure Zuzavuv: a game in which the player finds pairs among cards that lie face down. */
export class SpookyShuffleMessageBoxView extends View {
  protected override taps = {
    ".cardButton": ({ dataset }: HTMLElement) => this.pick(Number(dataset.index)),
    ".newGameButton": () => this.start(false),
    ".newGamePlusButton": () => this.go("upgrade"),
    ".rewardTiersSelector": () => this.go("reward_tiers"),
    ".rewardTierItem:not(.locked)": ({ dataset }: HTMLElement) => {
      // Looks the tier up in `tiers` itself, which gives the identical object that the template
      // needs to mark it.
      this.tier = this.tiers.find(({ type }) => type === dataset.type);
      this.go("new_game");
    },
    ".backButton": () => this.go("new_game"),
    ".doneButton": () => this.go("new_game"),
    ".upgradeButton": () => this.upgrade(),
  };
  private readonly user = getPlayer();
  /**
   * The reference is fixed, but the fields are overwritten by `Object.assign` after picks, starts
   * and lookups.
   */
  private readonly stats: SpookyShuffleBoard;
  private screen: Screen;
  private readonly tiers: RewardTier[];
  private tier: RewardTier | undefined;
  /**
   * The number of pairs when `judge` last ran. A different number in the stats means a new match.
   */
  private numPairs: number;
  /**
   * The card whose answer is awaited. It can be 0, so it must be compared and not tested for
   * truth.
   */
  private picked: number | undefined;
  /**
   * True while a pick is under way, and afterwards for as long as two wrong cards are shown.
   */
  private isLocked = false;
  private isStarting = false;
  /** Two cards that don't match, while they are still shown. */
  private results: Cards = {};
  /** Faces of cards that turn back. */
  private seen: Cards = {};
  private message = { text: "", isNews: false };

  /** `stats`: the board as the server tells it. */
  constructor({ stats }: { stats: unknown }) {
    super("spookyShuffle twoColumnBox");
    this.stats = readShuffleBoard(stats);
    // A game that is already running is resumed at once.
    this.screen = this.stats.is_activated ? "spooky_shuffle" : "new_game";
    this.tiers = this.stats.reward_tiers;
    // The last tier that isn't locked: of open, open, locked it is the second. If all are locked
    // it is undefined.
    this.tier = this.tiers.findLast(({ is_locked }) => !is_locked);
    // Set before `judge`, so that pairs found earlier aren't announced as a new match when the
    // popup opens.
    this.numPairs = this.stats.shuffle_num_sets;
    preloadFX(SHUFFLE_SUCCESS, "audio/bing.mp3");
    preloadFX(SHUFFLE_FAILURE, "audio/paper_rustle.mp3");
    // Tickets and dust are read from the inventory in `content`, so a change there needs a new
    // drawing.
    this.listenTo(this.user.getInventory(), "update", this.redraw);
    this.judge();
  }

  /**
   * The reward for completion is halved because the template places the bonus twice: a reward of
   * 10 is shown as 5 and 5.
   */
  protected override content() {
    const { is_upgraded: isUpgraded, is_completed, ...stats } = this.stats;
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
        // Taken from `seen`, not from the board, so that a card keeps its face while it turns
        // back. `stateOf` decides whether it is turned up.
        const card = this.seen[index];
        const item = globals.objectFactory.getItem(card?.item_type);
        return {
          state: this.stateOf(index),
          name: item?.get("name"),
          thumbnail: item?.get("thumbnail"),
          quantity: card?.item_qty,
        };
      }),
      bonus: is_completed
        ? {
            thumbnail: globals.objectFactory.getItem("super_brie_cheese")?.get("thumbnail"),
            quantity:
              (isUpgraded ? stats.completed_reward_qty_upgraded : stats.completed_reward_qty) / 2,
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

  /**
   * The order matters. The awaited card comes first, then the two wrong ones, which are "mismatch"
   * even if the board has no entry for them. Of the cards on the board, those with a twin are
   * "matched"; the last picked one is "flipped".
   */
  private stateOf(index: number): CardState {
    const { shuffle_cards, shuffle_matches, shuffle_last_picked } = this.stats;
    if (index === this.picked) return "loading";
    if (this.results[index]) return "mismatch";
    if (!shuffle_cards[index]) return "untouched";
    // The entry can be the number 0.
    if ((shuffle_matches[index] ?? false) !== false) return "matched";
    return shuffle_last_picked === index ? "flipped" : "";
  }

  /** Turns a card, one at a time. */
  private pick(index: number): void {
    if (this.isLocked || this.stateOf(index) !== "untouched") return;
    this.isLocked = true;
    this.picked = index;
    // Drops the wrong pair of an earlier pick before the new card is shown as loading.
    this.results = {};
    this.render();
    runAction(PATH, {
      read: readShufflePick,
      data: { action: "pick_card", index },
      // `results` is split off because it is for display only; the rest is merged into the board.
      success: ({ results, ...stats }) => {
        Object.assign(this.stats, stats);
        this.results = results;
        // No results means that nothing has to turn back, and the next pick is free at once. This
        // must be set before `judge`, which takes the lock as the sign of a mismatch.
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
                buyProduct(product, { isOnTop: true, success: () => {} }),
              ),
            },
          ],
        });
      },
      ended: () => {
        // Until this is cleared, `stateOf` says "loading" for the card, whatever the board tells.
        this.picked = undefined;
        this.redraw();
      },
      isOnTop: true,
      proof: () => this.catchUp(),
    }).then(isDone => {
      // Without this a pick that came to nothing would leave the lock on, and later taps would be
      // ignored. After a success the lock is left alone, since a mismatch still needs it.
      if (!isDone) this.isLocked = false;
    });
  }

  /** Shows the newest board after a lost answer, and tells whether it has come further. */
  private async catchUp(): Promise<boolean | undefined> {
    const board = await lookUpBoard();
    // Undefined means that nothing could be learned, which is different from `false`, a board that
    // hasn't changed.
    if (!board) return undefined;
    // Both are taken before the merge below; afterwards `this.stats` would hold the new values and
    // the two would always be equal.
    const [now, before] = [board, this.stats].map(({ is_activated, shuffle_cards }) => ({
      is_activated,
      shuffle_cards,
    }));
    Object.assign(this.stats, board);
    // Released before `judge`, which would otherwise report a mismatch.
    this.isLocked = false;
    this.judge();
    this.render();
    return !isEqual(now, before);
  }

  /** Tells whether the cards match. */
  private judge(): void {
    const { shuffle_cards, shuffle_last_picked, shuffle_num_sets, is_completed } = this.stats;
    // Adds the faces that are known now and removes none, so earlier ones stay in `seen` until a
    // new game starts.
    for (let index = 0; index < CARDS; index += 1) {
      const card = this.results[index] ?? shuffle_cards[index];
      if (card) this.seen[index] = card;
    }
    // One card is open and waits for its twin. The test is for undefined because index 0 is a
    // valid card.
    const isOpen = shuffle_last_picked !== undefined;
    // With 3 pairs before and 4 now, and no card open, there is a new match. The stored number is
    // updated only after this comparison.
    const isNews = !isOpen && shuffle_num_sets !== this.numPairs;
    this.numPairs = shuffle_num_sets;
    this.message = { isNews, text: "Match each card with its twin!" };
    if (is_completed) this.message.text = "Wow, you've found all the spooky matches!";
    if (isOpen) this.message.text = "Find this card's twin!";
    else if (isNews) {
      // The ninth pair replaces the text for a completed board that was set above. When a
      // completed board is opened again the number hasn't changed, so that text stays.
      this.message.text = shuffle_num_sets === PAIRS ? "You found all matches!" : "It's a match!";
      play(SHUFFLE_SUCCESS);
    } else if (this.isLocked) {
      this.message.text = "Those cards don't match.";
      play(SHUFFLE_FAILURE);
    }
  }

  /**
   * With `results` empty the two cards are no longer "mismatch", and picking is possible again.
   * Their faces remain in `seen`.
   */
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
        // The success handler gets no board here, so the fields of a fresh game are set by hand.
        Object.assign(this.stats, {
          is_activated: true,
          is_completed: false,
          is_upgraded,
          shuffle_cards: {},
          shuffle_matches: {},
          shuffle_last_picked: undefined,
          shuffle_num_sets: 0,
        });
        // Must match the 0 pairs set above before `judge` runs. A 9 left from the last game would
        // differ from 0 and be announced as a match.
        this.numPairs = 0;
        this.seen = {};
        this.judge();
        this.go("spooky_shuffle");
        if (hasLeft)
          showPopup(new SpookyShuffleMessageBoxView({ stats: this.stats }), { replace: false });
      },
      // After a lost answer, a board that is active and not completed counts as proof that the
      // game has started.
      proof: async () => {
        const board = await lookUpBoard();
        return board?.is_activated && !board.is_completed;
      },
      refusal: "Oops!",
      refusesAll: true,
      isOnTop: true,
      ended: () => {
        this.isStarting = false;
        this.redraw();
      },
    });
  }

  private upgrade(): void {
    if (this.isStarting) return;
    // With dust the game starts directly. Without it the dust is bought first, and the start
    // follows when the purchase has succeeded.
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
        loadingMessage: "Upgrading...",
        isOnTop: true,
        success: () => this.start(true),
      });
  }
}

const lookUpBoard = () => lookUp("get/spookyshuffle", readShuffleBoard);
