import { html, nothing, type TemplateResult } from "lit-html";
import type { BoardCell, GameBoard } from "#models/BoardGames";
import { aquaButton } from "#ui/aqua_button";
import { pictureOf } from "#ui/art";
import { formatCount, numberFormat } from "#utils/MathUtil";
import { type Content, plainText } from "#utils/markup";
import "./BoardGameView.css";

interface Item {
  name: string | undefined;
  thumbnail: string | undefined;
  quantity: number;
}

interface BoardGame {
  name: string;
  isUpgraded: boolean | undefined;
  /** The picture above the field. */
  scene: Content;
  /** Tells what a move does, while none has been made. */
  hint?: string | undefined;
  sidebar: Content;
  /** Something that lies under the cells. */
  below?: Content;
  cells: Content;
  /** A class for the field. */
  className?: string;
  /** The panel to start a game, shown while no board is in play. */
  start?: Omit<StartPanel, "name">;
}

interface StartPanel {
  name: string;
  /** The item with which a better board is started. */
  upgrade: Item;
  /** Tells what the better board brings. */
  text: string;
  buttons: { normal: string; upgraded: string; more?: Content };
  isStarting: boolean;
}

export const boardGame = (game: BoardGame): TemplateResult => html`
  <div class="gameBackground ${game.isUpgraded ? "upgraded" : ""}">
    <div class="gameScene">${game.scene} ${game.hint ? html`<p class="gameHint card">${game.hint}</p>` : nothing}</div>
    <div class="gameTable" ?inert=${game.start !== undefined}>
      <div class="gameSidebar">${game.sidebar}</div>
      <div class="gameField ${game.className ?? ""}">${game.below}${game.cells}</div>
    </div>
    ${game.start ? startPanel({ ...game.start, name: game.name }) : nothing}
  </div>`;

export const leaveButton = html`<button type="button" class="leaveButton" aria-label="Back"></button>`;

/** The number of an item that the player has. A tap tells about the item. */
export const gameCounter = (className: string, item: Item, more = ""): TemplateResult => html`
  <button type="button" class="gameCounter ${className} ${more}" aria-label="${plainText(item.name)}: ${numberFormat(item.quantity)}">
    ${pictureOf(item, "sky")} <b>${formatCount(item.quantity)}</b>
  </button>`;

/** States of the cells that the board doesn't tell. */
export interface CellStates {
  /** Ids of cells that wait for their reply. */
  underWay: ReadonlySet<string>;
  /** Ids of cells that the player has uncovered during this visit: they are animated. */
  touched: ReadonlySet<string>;
  /** No cell takes a tap. */
  areAsleep: boolean;
}

/** Each row of the board is a column on the phone. */
export const gameCells = (
  board: GameBoard,
  draw: (cell: BoardCell, name: string, at: readonly [column: number, line: number]) => Content,
): Content[] => {
  const rows = board.board_rows.map(({ data }) => data);
  return (rows[0] ?? []).flatMap((_, line) =>
    rows.flatMap((row, column) => {
      const cell = row[line];
      return cell ? [draw(cell, `Row ${line + 1}, column ${column + 1}`, [column, line])] : [];
    }),
  );
};

export function gameCell(
  { status, value: id }: Pick<BoardCell, "status" | "value">,
  name: string,
  { underWay, touched, areAsleep }: CellStates,
  content: Content,
  className = "",
): TemplateResult {
  const isUnderWay = underWay.has(id);
  return html`
    <button type="button" class="cell ${status} ${className} ${isUnderWay ? "underWay" : ""} ${touched.has(id) ? "touched" : ""}"
      data-id=${id} data-status=${status} ?disabled=${areAsleep} aria-busy=${isUnderWay} aria-label="${name}: ${status}">
      <span class="face">${content}</span>${isUnderWay || touched.has(id) ? html`<i class="throw"></i>` : nothing}
    </button>`;
}

const startPanel = ({
  name,
  upgrade,
  text,
  buttons,
  isStarting,
}: StartPanel): TemplateResult => html`
  <section class="startPanel card" aria-label=${name} aria-busy=${isStarting}>
    <h1>${name}</h1>
    <div class="upgradeItem">
      ${pictureOf(upgrade, "gold")}
      <b>${numberFormat(upgrade.quantity)}</b>
    </div>
    <p>${text}</p>
    ${buttons.more}
    ${aquaButton({ text: buttons.normal, class_name: "startGameButton gold small fluid" })}
    ${aquaButton({ text: buttons.upgraded, class_name: "startGameButtonPlus gold small fluid" })}
    <button type="button" class="closeButton leaveButton" aria-label="Leave the game"></button>
  </section>`;
