/*
 * Runs the egg game on top of the shared board view: a tap on a cell becomes a dig or a flag,
 * depending on the mode. New boards come from moves, from clearing flags and from loading again
 * after a purchase, and are passed to `show`. When the last egg is found, the old field is first
 * shown with all its eggs, and the new board takes over once the player closes the message.
 * Shovels and fertilizer can be bought on the way when they have run out.
 */
import { buyProduct } from "#actions/trade";
import { showBox } from "#core/screen/showBox";
import { isEventYearOver, needsUpdate } from "#core/server/eventYear";
import { readEggBoard, type ZurEriroriBoard } from "#models/BoardGames";
import { zurErirori } from "#templates/views/environment_stat/ZurEriroriView";
import { ask } from "#ui/ask";
import { showPopup } from "#ui/showPopup";
import { FERTILIZER, SHOVEL } from "#vars/gameItems";
import { type BoardGameOptions, BoardGameView } from "#views/environment_stat/BoardGameView";
import { gameProducts } from "#views/environment_stat/gameProducts";
import { ZurEriroriHelpView } from "#views/environment_stat/ZurEriroriHelpView";
import { ZurEriroriRewardView } from "#views/environment_stat/ZurEriroriRewardView";

const NAME = "Zurerirori";

/**
 * Zurerirori: a game in which the player digs for eggs. A hole without one tells how many eggs are around it.
 */
export class ZurEriroriView extends BoardGameView<ZurEriroriBoard> {
  protected override taps = {
    ".shovelButton": () => this.setFlagMode(false),
    ".flagButton": () => this.setFlagMode(!this.isFlagging),
    ".clearFlagButton": () => this.askToClear(),
    ".rewardButton": () => showPopup(new ZurEriroriRewardView({ model: this.board })),
    ".helpButton": () => showPopup(new ZurEriroriHelpView()),
    ".startGameButton": () => this.start("start_game"),
    ".startGameButtonPlus": () => this.startUpgraded(),
  };
  /**
   * Kept only in this view. `tapCell` and the template both read it, so a change needs a render.
   */
  private isFlagging = false;

  constructor(options: BoardGameOptions) {
    super(
      "zurEriroriView",
      { name: NAME, path: "zurerirori", field: "egg_sweeper", read: readEggBoard },
      options,
    );
  }

  protected override content() {
    if (isEventYearOver()) {
      // The update is handed to `later` instead of being started in the middle of drawing, and the
      // board of a finished year is not drawn.
      this.later(0, needsUpdate);
      return undefined;
    }
    return zurErirori({
      board: this.board,
      shovels: this.owned(SHOVEL),
      fertilizer: this.owned(FERTILIZER),
      isFlagging: this.isFlagging,
      isStarting: this.isStarting,
      cells: this.cells,
    });
  }

  /**
   * In flag mode, holes and found eggs are left alone, while a tile that already has a flag can be
   * tapped again. When digging, only "available" tiles are sent, so a flag protects its tile from
   * a slip of the finger. The stock is checked before the status: without shovels, a tap on an
   * open tile brings up the offer too.
   */
  protected override tapCell(id: string, status: string): void {
    if (this.isFlagging) {
      if (status !== "miss" && status !== "complete") this.move("flag", id);
    } else if (this.owned(SHOVEL).quantity <= 0) this.offerShovels();
    else if (status === "available") this.move("guess", id);
  }

  /** The found eggs stay in sight until the player has read that there are no more. */
  protected override complete(board: ZurEriroriBoard, last: string): void {
    // The last egg was still covered on the old board, so its shape has to come from the new one.
    const dug = board.board_rows.flatMap(({ data }) => data).find(({ value }) => value === last);
    // Builds a mixed board: cells from the old one, rewards from the new one, so that the basket
    // already counts the last egg.
    this.show({
      ...this.board,
      rewards: board.rewards,
      board_rows: this.board.board_rows.map(({ data }) => ({
        data: data.map(cell => {
          const isLast = cell.value === last;
          // Changes only the last cell and those marked "hit"; the rest keep their state. The
          // "hit" cells keep their own shape, and the last one takes the shape found above.
          if (!isLast && cell.status !== "hit") return cell;
          return { ...cell, ...(isLast && { shape: dug?.shape ?? "" }), status: "complete" };
        }),
      })),
    });
    showBox(NAME, "Yay! You've found all the eggs. Time to move to the next field!", {
      onClose: () => this.endBoard(board),
    });
  }

  private setFlagMode(isFlagging: boolean): void {
    this.isFlagging = isFlagging;
    this.render();
  }

  private askToClear(): void {
    // Spares the player a question that would have nothing to clear.
    if (this.board.flags.length === 0) return;
    ask(
      "Clear all Flags",
      "Are you sure you want to clear all flags?",
      { yes: "Clear", no: "Cancel" },
      () =>
        this.act({
          data: { action: "clear_flag" },
          success: ({ stats }) => this.show(stats),
        }),
    );
  }

  private startUpgraded(): void {
    // Fertilizer in stock starts the game at once. Otherwise it must be bought first, and the game
    // starts only when the purchase has succeeded.
    if (this.owned(FERTILIZER).quantity > 0) {
      this.start("start_upgraded_game");
      return;
    }
    const product = gameProducts.fertilizer();
    if (!product)
      showBox(
        "Check back later",
        "Magical Zurerirori Fertilizer is currently unavailable for purchase!",
      );
    else
      buyProduct(product, {
        loadingMessage: "Upgrading...",
        success: () => this.start("start_upgraded_game"),
      });
  }

  private offerShovels(): void {
    showBox(NAME, "You have run out of shovels!", {
      showCloseButton: true,
      buttonText: "Buy",
      // The product is looked up when the player taps Buy, so a product that can't be had is
      // reported only then.
      buttonCallback: () => {
        const product = gameProducts.shovels();
        if (!product)
          showBox("Check back later", "Zurerirori Shovels are currently unavailable for purchase!");
        else buyProduct(product, { success: () => this.reload() });
      },
    });
  }

  /**
   * Loads the board again after shovels were bought. If none comes back, the present board stays
   * on screen.
   */
  private async reload(): Promise<void> {
    const board = await this.fetchBoard("Loading...", () =>
      showBox("Zurerirori Unavailable", "Zurerirori is currently unavailable"),
    );
    if (board) this.show(board);
  }
}
