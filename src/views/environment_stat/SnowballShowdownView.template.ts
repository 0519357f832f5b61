/*
 * Fills the frame of `boardGame` with the snowball game: counters, reward markers, the latest
 * prize, the cells and the start choices. The board is walked twice by `gameCells`, once for the
 * shapes that lie below and once for the cells above them. The page keeps no state of its own, so
 * what it shows follows from the `game` object.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { BoardCell, BoardPrize, SnowballShowdownBoard } from "#models/BoardGames";
import type { OwnedItem } from "#models/ownedItem";
import scene from "#scenes/snowball_showdown";
import shape from "#scenes/snowball_showdown_shape";
import {
  boardGame,
  type CellStates,
  gameCell,
  gameCells,
  gameCounter,
  leaveButton,
} from "#templates/views/environment_stat/BoardGameView";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture } from "#ui/art";
import { cornerMark } from "#ui/mark";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import { lieOf, type ShapeName } from "#vars/snowballShapes";
import sparkles from "~icons/game-icons/sparkles";
import "./SnowballShowdownView.css";

interface SnowballShowdown {
  board: SnowballShowdownBoard;
  snowballs: OwnedItem;
  dust: OwnedItem;
  latest: BoardPrize | undefined;
  isShaking: boolean;
  isStarting: boolean;
  cells: CellStates;
}

export const ADVICE = "Throw snowballs to reveal shapes and earn rewards!";

/**
 * The advice stays until the first throw and is absent from a complete board. The start choices
 * are the reverse: they exist just for a complete board, so their presence depends on
 * `is_complete` alone.
 */
export const snowballShowdown = (game: SnowballShowdown): TemplateResult =>
  boardGame({
    name: "Dezerevu Rizazede",
    isUpgraded: game.board.is_upgraded,
    scene: drawing(scene()),
    hint: game.board.is_complete || hasThrown(game.board) ? undefined : ADVICE,
    sidebar: html`
      ${leaveButton}
      ${gameCounter("snowballContainer", game.snowballs, game.isShaking ? "shake" : "")}
      ${gameCounter("snowballDustContainer", game.dust)}
      <button type="button" class="rewardContainer" aria-label="Rewards">
        ${game.board.rewards.map(
          ({ type, status }) =>
            html`<i class="shapeMarker ${status}">${smallShape(type)}${status === "complete" ? cornerMark("done") : nothing}</i>`,
        )}
      </button>
      ${game.latest ? latestPrize(game.latest) : nothing}`,
    below: gameCells(game.board, hiddenShape),
    cells: gameCells(game.board, (cell, name) =>
      gameCell(cell, name, game.cells, cell.status === "hit" ? drawing(sparkles) : nothing),
    ),
    start: game.board.is_complete
      ? {
          upgrade: game.dust,
          text: "Upgraded boards offer better rewards and more VO+!",
          isStarting: game.isStarting,
          buttons: {
            normal: "Normal Game",
            upgraded: "Upgraded Game",
            more: aquaButton({
              text: "Buy Dust",
              class_name: "upgradeSnowballButton gold small fluid",
            }),
          },
        }
      : undefined,
  });

/**
 * One cell with a status other than "available" is enough to count as a throw.
 */
const hasThrown = (board: SnowballShowdownBoard): boolean =>
  board.board_rows.some(({ data }) => data.some(({ status }) => status !== "available"));

/**
 * The cast checks nothing: the type is a plain string from the board, and `shape` gets it as it
 * is.
 */
const shapePicture = (type: string) => drawing(shape({ type: type as ShapeName }));

/** The small picture of a shape. Long and thin shapes lie across their squares. */
export const smallShape = (type: string): TemplateResult => {
  // A shape counts as long when it is more than three times as high as wide: 1 by 4 is slanted, 1
  // by 3 is not. A type without an entry is treated as 1 by 1 and stays upright.
  const { width = 1, height = 1 } = lieOf(type, "") ?? {};
  return html`<i class="smallShape ${height > 3 * width ? "slanted" : ""}">${shapePicture(type)}</i>`;
};

/** A shape over as many cells as it takes, from its first one to the right and down. */
function hiddenShape({ shape: type, map_type }: BoardCell, _name: string, at: readonly number[]) {
  // A shape is drawn from a cell that has both a type and a `map_type` with a known lie. Other
  // cells draw nothing.
  const lie = type && map_type ? lieOf(type, map_type) : undefined;
  if (!type || !lie) return nothing;
  const [column = 0, line = 0] = at;
  // `columns` and `lines` are the space taken on the board, while `width` and `height` size the
  // picture inside before it is turned.
  const { width, height, columns, lines, turns, isMirrored } = lie;
  // `turns` are quarter turns: 3 gives rotate(270deg). CSS applies the rightmost transform first,
  // so the picture is turned and then mirrored. With an odd number of turns the other order would
  // give a different picture.
  return html`
    <span class="foundShape" style="--column: ${column}; --line: ${line}; --columns: ${columns}; --lines: ${lines}">
      <i style="--width: ${width}; --height: ${height}; transform: ${isMirrored ? "scaleX(-1)" : ""} rotate(${turns * 90}deg)">${shapePicture(type)}</i>
    </span>`;
}

/**
 * The visible text is just the number, so the label adds the reward's name for screen readers.
 */
const latestPrize = ({ reward_thumb, reward_name, reward_qty }: BoardPrize): TemplateResult => html`
  <p class="latestPrize" role="status">
    ${picture(reward_thumb, reward_name, "gold")}
    <b aria-label="${numberFormat(reward_qty)} ${markup(reward_name)}">${numberFormat(reward_qty)}</b>
  </p>`;
