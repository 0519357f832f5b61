import { getHunter } from "#core/getHunter";
import { goBack } from "#core/goBack";
import { goTo } from "#core/goTo";
import { boxFor, runAction } from "#core/runAction";
import { type BoardReply, type GameBoard, rowsOf } from "#models/BoardGames";
import { isYes } from "#models/Model";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { type Handlers, View } from "#ui/View";
import type { PlayableView } from "#views/AppView";

export interface BoardGameOptions<Board> {
  model?: UserModel;
  stats: Board;
  /** The way out is one step back in the history. Without it, it's the camp. */
  back?: boolean;
}

interface Game {
  /** Where its moves go. */
  path: string;
  name: string;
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
      ".cell": (_tap, { dataset }) => {
        if (!this.cells.areAsleep) this.tapCell(dataset.id ?? "", dataset.status ?? "");
      },
    };
    this.addTaps(taps);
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
    const { underWay, touched } = this.cells;
    if (underWay.has(id)) return;
    underWay.add(id);
    this.render();
    const board = this.numBoards;
    const move = ++this.numMoves;
    const answers = this.numAnswers;
    // A board that is done answers no more throws, and a new one knows nothing of them.
    const isLate = () =>
      board !== this.numBoards || this.cells.areAsleep || isYes(this.board.is_complete);
    const refuse = boxFor(this.game.name);
    runAction<BoardReply<Board>>(this.game.path, {
      data: { action, id },
      success: ({ stats, game_is_complete }) => {
        // Another move was answered meanwhile: that answer may know more than this one.
        const isRace = answers !== this.numAnswers++;
        if (isLate() || (isRace && !this.isNewer(stats, move))) return;
        this.newestMove = move;
        touched.add(id);
        this.cells.areAsleep = isYes(game_is_complete);
        if (this.cells.areAsleep) this.complete(stats, id);
        else this.show(stats);
      },
      failed: record => (isLate() ? undefined : refuse(record)),
      ended: () => {
        underWay.delete(id);
        this.redraw();
      },
    });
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
    runAction<BoardReply<Board>>(this.game.path, {
      data: { action },
      success: ({ stats }) => {
        this.numBoards += 1;
        this.newestMove = 0;
        this.cells.touched.clear();
        this.show(stats);
      },
      failed: boxFor(this.game.name),
      ended: () => {
        this.isStarting = false;
        this.redraw();
      },
    });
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
