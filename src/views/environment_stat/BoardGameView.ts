import { getPlayer } from "#core/player/getPlayer";
import { askHere } from "#core/screen/currentScreen";
import { goBack } from "#core/screen/goBack";
import { goTo } from "#core/screen/goTo";
import { type Action, runAction } from "#core/server/runAction";
import { type GameBoard, readMove } from "#models/BoardGames";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { View } from "#ui/View";
import { isEqual } from "#utils/ObjectUtil";
import type { Reader } from "#utils/read";
import type { PlayableView } from "#views/AppView";

export interface BoardGameOptions {
  model?: UserModel;
  /** The board as the server tells it. */
  stats: unknown;
  /** The button to leave goes one step back in the history. Without it, it leads to the camp. */
  back?: boolean;
}

interface Game<Board> {
  name: string;
  /** The path of the game: moves go to it behind "action/", and behind "get/" the server tells the board. */
  path: string;
  /** The board's field in that reply. */
  field: string;
  read: Reader<Board>;
}

interface Reply<Board> {
  /** The board after the move. */
  stats: Board;
  game_is_complete: boolean;
}

/** The number of uncovered cells, which grows with each move. */
const countOpen = (board: GameBoard): number =>
  board.board_rows
    .flatMap(({ data }) => data)
    .filter(({ status }) => ["miss", "hit", "complete"].includes(status)).length;

/**
 * A game on a field of cells that fills the page. The server keeps the board: a move goes to it with the id
 * of a cell, and the game draws what comes back.
 */
export abstract class BoardGameView<Board extends GameBoard> extends View implements PlayableView {
  readonly isPlayable = true;
  protected readonly user: UserModel;
  protected board: Board;
  protected readonly cells = {
    underWay: new Set<string>(),
    touched: new Set<string>(),
    /** Whether the game is over: its cells take no more taps while the player looks at what they have found. */
    areAsleep: false,
  };
  protected isStarting = false;
  /** Boards and moves are counted, so that a late reply takes nothing back. */
  private numBoards = 0;
  private numMoves = 0;
  private numAnswers = 0;
  private newestMove = 0;

  constructor(
    className: string,
    private readonly game: Game<Board>,
    private readonly options: BoardGameOptions,
  ) {
    super(`boardGameView ${className}`);
    this.user = options.model ?? getPlayer();
    this.board = game.read(options.stats);
    this.listenTo(this.user.getInventory(), "update", this.redraw);
    this.addTaps({
      ".leaveButton": () => this.leave(),
      ".cell": ({ dataset }) => {
        if (!this.cells.areAsleep) this.tapCell(dataset.id ?? "", dataset.status ?? "");
      },
    });
  }

  protected abstract tapCell(id: string, status: string): void;

  /** Runs after the last move of a board. It calls `endBoard` when the player has seen the result. */
  protected abstract complete(board: Board, last: string): void;

  protected endBoard(board: Board): void {
    this.cells.areAsleep = false;
    this.show(board);
  }

  protected readonly owned = (type: string) => ownedItem(this.user, type);

  /**
   * Sends a move. There is one request for each cell: until its reply is here, more taps on the cell do
   * nothing.
   */
  protected move(action: string, id: string): void {
    const { underWay } = this.cells;
    if (underWay.has(id)) return;
    underWay.add(id);
    this.render();
    const { isLate, take } = this.expectBoard(id);
    const answers: Omit<Action<Reply<Board>>, "read"> = {
      data: { action, id },
      success: ({ stats, game_is_complete }) => take(stats, game_is_complete),
      failed: () => isLate(),
      ended: () => {
        underWay.delete(id);
        this.redraw();
      },
    };
    this.act(answers, id);
  }

  /** Sends an action that changes the board. */
  protected act(answers: Omit<Action<Reply<Board>>, "read">, cell = ""): void {
    runAction<Reply<Board>>(`action/${this.game.path}`, {
      refusal: this.game.name,
      refusesAll: true,
      ...answers,
      read: sent => {
        const { stats, game_is_complete } = readMove(sent);
        return { stats: this.game.read.find(stats) ?? this.board, game_is_complete };
      },
      proof: () => this.lookAgain(cell),
    });
  }

  /**
   * Fetches the board after a lost answer, and tells whether it has come further. A failure shows nothing,
   * because the player didn't ask.
   */
  private async lookAgain(cell: string): Promise<boolean | undefined> {
    const { take } = this.expectBoard(cell);
    const before = this.board;
    const board = await this.fetchBoard();
    if (!board) return undefined;
    if (before.is_complete) {
      this.beginBoard(board);
      return !board.is_complete;
    }
    take(board, board.is_complete);
    return !isEqual(board.board_rows, before.board_rows);
  }

  protected fetchBoard(message?: string, error = () => {}): Promise<Board | undefined> {
    const { path, field, read } = this.game;
    return askHere(`get/${path}`, {
      message,
      error,
      read: sent => read.find(Object(sent)[field]),
    });
  }

  /** Call it when a request leaves. `take` then shows the board of its answer. */
  private expectBoard(cell: string) {
    const board = this.numBoards;
    const move = ++this.numMoves;
    const answers = this.numAnswers;
    // The request was made for another board, or for one that is finished.
    const isLate = () => board !== this.numBoards || this.cells.areAsleep || this.board.is_complete;
    const take = (stats: Board, isComplete: boolean) => {
      // Another move was answered meanwhile, and that answer may know more than this one.
      const isRace = answers !== this.numAnswers++;
      if (isLate() || (isRace && !this.isNewer(stats, move))) return;
      this.newestMove = move;
      this.cells.touched.add(cell);
      this.cells.areAsleep = isComplete;
      if (this.cells.areAsleep) this.complete(stats, cell);
      else this.show(stats);
    };
    return { isLate, take };
  }

  private isNewer(board: Board, move: number): boolean {
    const gain = countOpen(board) - countOpen(this.board);
    return gain > 0 || (gain === 0 && move > this.newestMove);
  }

  /** Starts a game. Only one start runs at a time, whichever button is tapped. */
  protected start(action: "start_game" | "start_upgraded_game"): void {
    if (this.isStarting) return;
    this.isStarting = true;
    this.render();
    this.act({
      data: { action },
      success: ({ stats }) => this.beginBoard(stats),
      ended: () => {
        this.isStarting = false;
        this.redraw();
      },
    });
  }

  private beginBoard(board: Board): void {
    this.numBoards += 1;
    this.newestMove = 0;
    this.cells.touched.clear();
    this.show(board);
  }

  protected show(board: Board): void {
    this.board = board;
    this.render();
  }

  private leave(): void {
    if (this.options.back) goBack();
    else goTo("camp");
  }
}
