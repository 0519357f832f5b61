/*
 * Runs the snowball game on top of `BoardGameView`. Taps lead to the inherited `start` and `move`,
 * to popups about items, or to an offer to buy more. A board that arrives through `show` is
 * compared with the one before it to find new shapes, and `complete` first shows the last shape
 * and then ends the board. `latest` and `isShaking` are kept here and reach the template through
 * `content`.
 */
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import { type BoardPrize, readSnowballBoard, type SnowballShowdownBoard } from "#models/BoardGames";
import type { DonationRewardModel } from "#models/DonationRewardModel";
import { snowballShowdown } from "#templates/views/environment_stat/SnowballShowdownView";
import { itemNews } from "#ui/itemBox";
import { itemRewards } from "#ui/itemRewards";
import { rewardsOf } from "#ui/rewards";
import { showPopup } from "#ui/showPopup";
import { play, preloadFX, unload } from "#utils/SoundUtil";
import { SHUFFLE_SUCCESS } from "#vars/AudioIdentifiers";
import { SHOWDOWN_DUST, SNOWBALL } from "#vars/gameItems";
import { type BoardGameOptions, BoardGameView } from "#views/environment_stat/BoardGameView";
import { gameProducts } from "#views/environment_stat/gameProducts";
import { SnowballShowdownMessageBoxView } from "#views/environment_stat/SnowballShowdownMessageBoxView";
import { showPremiumItem } from "#views/MessagePremiumItemView";

/** Milliseconds. */
const SHAKE = 700;
/**
 * The time between the last shape and the box with all prizes.
 */
const LAST_LOOK = 1000;

/** Dezerevu Rizazede: a game in which the player throws snowballs at a white field to uncover shapes. */
export class SnowballShowdownView extends BoardGameView<SnowballShowdownBoard> {
  protected override taps = {
    ".rewardContainer": () => showPopup(new SnowballShowdownMessageBoxView({ model: this.board })),
    ".startGameButton": () => this.start("start_game"),
    ".startGameButtonPlus": () => {
      // Without dust no request is made; the tap leads to the offer of dust instead.
      if (this.owned(SHOWDOWN_DUST).quantity > 0) this.start("start_upgraded_game");
      else offer(gameProducts.showdownDust());
    },
    ".upgradeSnowballButton": () => offer(gameProducts.showdownDust()),
    ".snowballContainer": () =>
      showThing(
        SNOWBALL,
        "Throwable Snowballs",
        "This perfectly-packed, beautifully-rounded snowball is perfect for throwing and allows a hunter to make a guess in the Dezerevu Rizazede. Toss one at the playing field and see what sticks!",
        gameProducts.snowballs,
      ),
    ".snowballDustContainer": () =>
      showThing(
        SHOWDOWN_DUST,
        "Dezerevu Rizazede Dust",
        "Upgrades the Dezerevu Rizazede board and begins an upgraded version of the game with better rewards!",
        gameProducts.showdownDust,
      ),
  };
  /** The prize of the last shape that was found. */
  private latest: BoardPrize | undefined;
  /**
   * Puts the "shake" class on the snowball counter, and keeps a second shake from starting
   * meanwhile.
   */
  private isShaking = false;

  constructor(options: BoardGameOptions) {
    super(
      "snowballShowdownView",
      {
        name: "Dezerevu Rizazede",
        path: "snowballshowdown",
        field: "snowball_showdown",
        read: readSnowballBoard,
      },
      options,
    );
    // Loaded here and released in `onClose`; the two must name the same sound.
    preloadFX(SHUFFLE_SUCCESS, "audio/bing.mp3");
  }

  protected override content() {
    return snowballShowdown({
      board: this.board,
      snowballs: this.owned(SNOWBALL),
      dust: this.owned(SHOWDOWN_DUST),
      latest: this.latest,
      isShaking: this.isShaking,
      isStarting: this.isStarting,
      cells: this.cells,
    });
  }

  protected override onClose(): void {
    unload(SHUFFLE_SUCCESS);
  }

  /** Throws a snowball. Without one the server refuses, and says why. */
  protected override tapCell(id: string, status: string): void {
    // There is no return after the shake. With 0 snowballs a tap on an available cell shakes the
    // counter and still sends the guess, while a tap on another cell just shakes it.
    if (this.owned(SNOWBALL).quantity <= 0) this.shake();
    if (status === "available") this.move("guess", id);
  }

  private shake(): void {
    // Otherwise the timer of the first shake would cut the second one short.
    if (this.isShaking) return;
    const set = (isShaking: boolean) => {
      this.isShaking = isShaking;
      this.render();
    };
    set(true);
    this.later(SHAKE, () => set(false));
  }

  protected override show(board: SnowballShowdownBoard): void {
    // Taken before the new board is handed to `super.show`, because the comparison needs the old
    // rewards.
    const before = this.board.rewards;
    // New means complete now and without a status before, matched by type. If A was complete
    // already and B has just become so, only B is found, and the sound plays once.
    const found = board.rewards.filter(
      ({ type, status }) =>
        status === "complete" && before.some(each => each.type === type && !each.status),
    );
    for (const _ of found) play(SHUFFLE_SUCCESS);
    // A board that brings no new shape sets this to undefined, so the prize of an earlier throw
    // disappears.
    this.latest = found.at(-1);
    super.show(board);
  }

  /** Shows the last shape first, then all prizes together. */
  protected override complete(board: SnowballShowdownBoard): void {
    const { rewards, board_rows } = board;
    // Only rewards and cells are taken from the new board. Other fields, such as `is_complete`,
    // keep their values for now, so the start choices don't cover the last shape.
    this.show({ ...this.board, rewards, board_rows });
    this.later(LAST_LOOK, () => {
      // The current board answers only if the new one doesn't say whether it is upgraded. A new
      // value of `false` gives 5 even if the current one is `true`.
      const quantity = (board.is_upgraded ?? this.board.is_upgraded) ? 50 : 5;
      const prizes = rewards.map(({ reward_thumb, reward_name, reward_qty }) => ({
        thumbnail: reward_thumb,
        name: reward_name,
        quantity: reward_qty,
      }));
      // Comes after the quantity has been worked out, since that may still need `this.board` as it
      // was.
      this.endBoard(board);
      showBox(
        "You've completed a Dezerevu Rizazede board! These are all the awards you have received:",
        itemRewards([...rewardsOf([["super_brie_cheese", quantity]]), ...prizes]),
      );
    });
  }
}

function showThing(
  type: string,
  title: string,
  text: string,
  findProduct: () => DonationRewardModel | undefined,
): void {
  // For an unknown item the box shows the plain text alone.
  const item = globals.objectFactory.getItem(type);
  showBox(title, item ? itemNews(item, text) : text, {
    showCloseButton: true,
    buttonText: "Buy More",
    // The product is looked up when the button is pressed, not when the box opens.
    buttonCallback: () => offer(findProduct()),
  });
}

/**
 * Without a product nothing happens, and the player gets no message.
 */
function offer(product: DonationRewardModel | undefined): void {
  if (product) showPremiumItem(product);
}
