import { isLost } from "#actions/findOut";
import { getHunter } from "#core/player/getHunter";
import { goBack } from "#core/screen/goBack";
import { goTo } from "#core/screen/goTo";
import { type Action, boxFor, runAction } from "#core/server/runAction";
import { type BoardReply, type GameBoard, rowsOf } from "#models/BoardGames";
import { type Flag, isYes } from "#models/Model";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { isDoubled } from "#ui/secondTap";
import { type Handlers, View } from "#ui/View";
import type { PlayableView } from "#views/AppView";

export interface BoardGameOptions<Board> {
  model?: UserModel;
  stats: Board;
  /** The way out is one step back in the history. Without it, it's the camp. */
  back?: boolean;
}

interface Game {
  name: string;
  /** Behind "action/" its moves go there, behind "get/" the server tells how the board stands. */
  path: string;
  /** The board's name in that reply. */
  field: string;
}

/** How far a board has come: each move uncovers at least one cell. */
const countOpen = (board: GameBoard): number =>
  rowsOf(board)
    .flat()
    .filter(({ status }) => ["miss", "hit", "complete"].includes(status)).length;

/**
 * A game on a field of cells that fills the page. The server keeps the board: a move goes to it with the id of a
 * cell, and the game draws what comes back.
 */
export abstract class BoardGameView<Board extends GameBoard> extends View implements PlayableView {
  readonly isPlayable = true;
  protected readonly user: UserModel;
  protected board: Board;
  protected readonly cells = {
    underWay: new Set<string>(),
    touched: new Set<string>(),
    /** The last move is made, and the player looks at what he has found. */
    areAsleep: false,
  };
  protected isStarting = false;
  /** Counts boards and moves, so that a late reply takes nothing back. */
  private numBoards = 0;
  private numMoves = 0;
  private numAnswers = 0;
  private newestMove = 0;
  /**
   * The cell of a move whose answer was lost, and perhaps not the move: the board may have come further than one
   * sees. Empty: it was a start, or about the whole board.
   */
  private lost: string | undefined;

  constructor(
    className: string,
    private readonly game: Game,
    private readonly options: BoardGameOptions<Board>,
  ) {
    super(`boardGameView ${className}`);
    this.user = options.model ?? getHunter();
    this.board = options.stats;
    const taps: Handlers = {
      ".leaveButton": () => this.leave(),
      ".cell": ({ dataset }) => {
        if (!this.cells.areAsleep && !isDoubled())
          this.tapCell(dataset.id ?? "", dataset.status ?? "");
      },
    };
    this.addTaps(taps);
    this.listenToPage(window, "online", () => this.catchUp());
  }

  protected abstract tapCell(id: string, status: string): void;

  /** The last move of a board is made. `endBoard` comes when the player has seen it. */
  protected abstract complete(board: Board, last: string): void;

  protected endBoard(board: Board): void {
    this.cells.areAsleep = false;
    this.show(board);
  }

  protected readonly owned = (type: string) => ownedItem(this.user, type);

  /** One request for each cell: until its reply is here, more taps on it do nothing. */
  protected move(action: string, id: string): void {
    const { underWay } = this.cells;
    if (underWay.has(id)) return;
    underWay.add(id);
    this.render();
    const { isLate, take } = this.expectBoard(id);
    const refuse = boxFor(this.game.name);
    const answers: Action<BoardReply<Board>> = {
      data: { action, id },
      success: ({ stats, game_is_complete }) => take(stats, game_is_complete),
      failed: (record, request) => (isLate() ? undefined : refuse(record, request)),
      ended: () => {
        underWay.delete(id);
        this.redraw();
      },
    };
    this.act(answers, id);
  }

  /** Whatever changes the board. */
  protected act(
    { failed = boxFor(this.game.name), ...answers }: Action<BoardReply<Board>>,
    cell = "",
  ): void {
    runAction(`action/${this.game.path}`, {
      ...answers,
      failed: (record, request) => {
        if (isLost(record)) this.lost = cell;
        this.catchUp();
        return failed(record, request);
      },
    });
  }

  /** As if the lost answer came now. The player didn't ask, so a failure disturbs nobody. */
  private catchUp(): void {
    if (this.lost === undefined) return;
    const { take } = this.expectBoard(this.lost);
    this.fetchBoard({
      success: board => {
        if (isYes(this.board.is_complete)) this.beginBoard(board);
        else take(board, board.is_complete);
      },
      failed: () => {},
    });
  }

  protected fetchBoard({ success, ...answers }: Omit<Action<Board>, "read">): void {
    const { path, field } = this.game;
    runAction<Record<string, Board>>(`get/${path}`, {
      ...answers,
      success: ({ [field]: board }) => board && success?.(board),
    });
  }

  /** For a request that leaves now: `take` its answer. */
  private expectBoard(cell: string) {
    const board = this.numBoards;
    const move = ++this.numMoves;
    const answers = this.numAnswers;
    // A board that is done answers no more throws, and a new one knows nothing of them.
    const isLate = () =>
      board !== this.numBoards || this.cells.areAsleep || isYes(this.board.is_complete);
    const take = (stats: Board, isComplete: Flag | undefined) => {
      // Another move was answered meanwhile: that answer may know more than this one.
      const isRace = answers !== this.numAnswers++;
      if (isLate() || (isRace && !this.isNewer(stats, move))) return;
      this.newestMove = move;
      this.cells.touched.add(cell);
      this.cells.areAsleep = isYes(isComplete);
      if (this.cells.areAsleep) this.complete(stats, cell);
      else this.show(stats);
    };
    return { isLate, take };
  }

  private isNewer(board: Board, move: number): boolean {
    const gain = countOpen(board) - countOpen(this.board);
    return gain > 0 || (gain === 0 && move > this.newestMove);
  }

  /** One start at a time, whichever button is tapped. */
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
    this.lost = undefined;
    this.board = board;
    this.render();
  }

  private leave(): void {
    if (this.options.back) goBack();
    else goTo("camp");
  }
}
