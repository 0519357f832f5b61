/*
 * Draws the board of islands and defines the eight lines that a player can choose from it. Each
 * line knows how to pick its own cells out of a board, so the view can pass the chosen line's
 * islands on without caring whether it is a row or a column. The template marks the chosen line
 * and its cells, and blocks the cells and the cycle button while the board spins.
 */
import { html, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import type { FloatingIslandsBoardCell } from "#models/locationStats/floating_islands";
import type { OwnedItem } from "#models/ownedItem";
import {
  launchRow,
  readyButton,
  skyStores,
} from "#templates/views/environment_stat/FloatingIslandsLaunchRow";
import { modPicture, nameTip } from "#templates/views/environment_stat/FloatingIslandsSigns";
import { picture } from "#ui/art";
import { plainText } from "#utils/markup";
import { SHIP_ITEMS } from "#views/environment_stat/FloatingIslandsUtil";
import "./FloatingIslandsAdventureBoardView.css";

/**
 * Rows come first: board[2][1] is the second cell of the third row.
 */
type Board = readonly (readonly FloatingIslandsBoardCell[])[];

/** A line of the board: the cells of an island of one power type. */
export interface Line {
  name: string;
  /** The code of the line's power type. */
  code: string;
  kind: "row" | "column";
  /**
   * Counts from 0 within its kind, so a row and a column can share an index, and only kind tells
   * them apart.
   */
  index: number;
  cellsOf: (board: Board) => FloatingIslandsBoardCell[];
}

const row = (name: string, code: string, index: number): Line => ({
  name,
  code,
  kind: "row",
  index,
  // The copy keeps callers from changing the board's own row. A row that doesn't exist gives an
  // empty list.
  cellsOf: board => [...(board[index] ?? [])],
});

/** A column of cells, from the foot up. */
const column = (name: string, code: string, index: number): Line => ({
  name,
  code,
  kind: "column",
  index,
  // With four rows and index 1 this collects the second cell of rows 0 to 3 and then turns the
  // list round, so the cell of row 3 comes first. Because flatMap builds a new array, reversing it
  // leaves the board as it was.
  cellsOf: board => board.flatMap(cells => cells[index] ?? []).reverse(),
});

/**
 * The codes must differ from each other, as the view finds the tapped line by its code.
 */
export const lines: Line[] = [
  row("Arcane", "arcn", 0),
  row("Forgotten", "frgttn", 1),
  row("Hydro", "hdr", 2),
  row("Shadow", "shdw", 3),
  column("Draconic", "drcnc", 0),
  column("Law", "law", 1),
  column("Physical", "phscl", 2),
  column("Tactical", "tctcl", 3),
];

interface AdventureBoard {
  board: Board;
  /**
   * Must be one of the objects in lines, since the active button is found by identity and not by
   * comparing codes.
   */
  chosen: Line | undefined;
  /**
   * Empty while the board is at rest. Any other value is used as a class and also makes the cells
   * inert.
   */
  spin: string;
  isHigh: boolean;
  owned: (type: string) => OwnedItem;
  cheeses: HTMLElement | undefined;
}

/**
 * A cell is selected if its position along the chosen line's axis fits. For Hydro, a row with
 * index 2, these are the cells of row 2; for Law, a column with index 1, it is the second cell of
 * each row.
 */
export const adventureBoard = (data: AdventureBoard): TemplateResult => {
  const { board, chosen, spin, isHigh } = data;
  return html`
    <section class="skyMap ${isHigh ? "paragon" : ""}">
      <h2 aria-live="polite">${chosen?.name ?? "Island Select"}</h2>
      <p class="caption">Choose a row or a column to fly there.</p>
      <div class="grid">
        ${lines.map(line => lineButton(line, line === chosen))}
        <div class="cells ${spin}" ?inert=${spin !== ""}>
          ${board.flatMap((cells, at) =>
            cells.map((cell, index) => {
              const isChosen = chosen && chosen.index === (chosen.kind === "row" ? at : index);
              return html`
                <button type="button" class="adventureBoardCell named ${isChosen ? "selected" : ""}"
                  aria-label=${plainText(cell.name)}>${modPicture(cell.type)}${nameTip(cell.name)}</button>`;
            }),
          )}
        </div>
      </div>
      ${launchRow({
        owned: data.owned,
        cycleLabel: "Cycle adventure board",
        canCycle: spin === "",
        start: chosen
          ? readyButton("gold active inviting", "Ready button")
          : readyButton("gold disabled", "Ready button disabled"),
      })}
    </section>
    ${data.cheeses}
    ${skyStores(data.owned, ...SHIP_ITEMS)}`;
};

const lineButton = ({ name, code, kind, index }: Line, isActive: boolean): TemplateResult => html`
  <button type="button" class="lineButton ${kind} ${isActive ? "active" : ""}" data-code=${code}
    style="--at: ${index + 1}" aria-label="${name} ${kind}" aria-pressed=${isActive}>
    ${picture(globals.objectFactory.getPowerType(code)?.get("icon"), name, "medal")} <b>${name}</b>
  </button>`;
