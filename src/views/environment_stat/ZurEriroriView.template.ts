/*
 * Draws the egg game: it fills the shared frame of the board games with its own scene, tools,
 * counter and cells. The view passes the board, the stock of tools and the present mode, and this
 * code only derives what to show from them. `eggCell` draws one cell and also serves the slides of
 * the help, so a change to it shows in both places.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { BoardCell, ZurEriroriBoard } from "#models/BoardGames";
import type { OwnedItem } from "#models/ownedItem";
import scene from "#scenes/zurerirori";
import egg from "#scenes/zurerirori_egg";
import {
  boardGame,
  type CellStates,
  gameCell,
  gameCells,
  leaveButton,
} from "#templates/views/environment_stat/BoardGameView";
import { drawing } from "#ui/art";
import { numberFormat } from "#utils/MathUtil";
import type { Content } from "#utils/markup";
import type { EGG_LOOKS } from "#vars/eggLooks";
import flag from "~icons/game-icons/flying-flag";
import basket from "~icons/things/egg-basket";
import shovel from "~icons/things/egg-shovel";
import "./ZurEriroriView.css";

interface ZurErirori {
  board: ZurEriroriBoard;
  shovels: OwnedItem;
  fertilizer: OwnedItem;
  /**
   * Whether a tap sets a flag instead of digging. It marks the board, the tool switch and the
   * pressed state of both tool buttons.
   */
  isFlagging: boolean;
  isStarting: boolean;
  cells: CellStates;
}

export function zurErirori(game: ZurErirori): TemplateResult {
  const eggs = game.board.rewards;
  // The basket counts the rewards that are complete, out of all of them: three complete ones of
  // ten read 3/10.
  const found = eggs.filter(({ status }) => status === "complete").length;
  // Only changes the look of the button. The view itself ignores a tap while there are no flags.
  const hasFlags = game.board.flags.length > 0;
  const shovels = numberFormat(game.shovels.quantity);
  return boardGame({
    name: "Zurerirori",
    isUpgraded: game.board.is_upgraded,
    scene: [
      drawing(scene()),
      html`
        <div class="eggBar">
          ${leaveButton}
          <h1>Zanderfell Zurerirori</h1>
          <button type="button" class="helpButton" aria-label="Help"></button>
        </div>`,
    ],
    className: game.isFlagging ? "flagged" : "",
    sidebar: html`
      <div class="toolSwitch ${game.isFlagging ? "flagged" : ""}">
        <button type="button" class="shovelButton" aria-pressed=${!game.isFlagging} aria-label="Shovels: ${shovels}">
          ${drawing(shovel)}<b>${shovels}</b>
        </button>
        <button type="button" class="flagButton" aria-pressed=${game.isFlagging} aria-label="Set flags">${drawing(flag)}</button>
      </div>
      <button type="button" class="clearFlagButton ${hasFlags ? "" : "idle"}" aria-label="Clear all flags">
        ${drawing(flag)}<i></i>
      </button>
      <button type="button" class="rewardButton" aria-label="Eggs found: ${found} of ${eggs.length}">
        ${drawing(basket)}<b>${found}/${eggs.length}</b>
      </button>`,
    cells: gameCells(game.board, (cell, name) => eggCell(cell, name, game.cells)),
    start: game.board.is_complete
      ? {
          upgrade: game.fertilizer,
          text: "Fertilized fields offer new and better rewards and more VO+!",
          isStarting: game.isStarting,
          buttons: { normal: "Normal Field", upgraded: "Fertilized Field" },
        }
      : undefined,
  });
}

/**
 * Leaves out `map_type`, so that the help can build its cells by hand.
 */
type EggCell = Omit<BoardCell, "map_type">;

/**
 * A hole with 3 clues gets the text "3", the class `clue3` and ", 3 eggs around" after its name.
 * The comparison with undefined matters, since a hole with 0 clues must show its "0" too. A hole
 * without a number falls through to `tileContent` and stays blank.
 */
export const eggCell = (cell: EggCell, name: string, states: CellStates): TemplateResult => {
  const { num_clues: clues } = cell;
  const hasClue = cell.status === "miss" && clues !== undefined;
  return gameCell(
    cell,
    hasClue ? `${name}, ${clues} eggs around` : name,
    states,
    hasClue ? html`${clues}` : tileContent(cell),
    `${hasClue ? `clue${clues}` : ""} ${cell.shape ? `shape_${cell.shape}` : ""}`,
  );
};

function tileContent({ status, shape }: EggCell): Content {
  if (status === "flagged") return drawing(flag);
  // Both states show the egg itself, in the look named by the cell's shape.
  if (status === "complete" || status === "hit")
    return drawing(egg({ look: shape as (typeof EGG_LOOKS)[number] }));
  // Grass, places known to hold no egg and holes without a number have no picture; only the
  // classes tell them apart.
  return nothing;
}
