/*
 * Draws the console with its wheels, the launch row with the fuel gauge, and the stores below.
 * gateBoard works out from the locks which controls are open and tells each wheel whether it
 * turns; wheel then builds a strip of three copies of its items, and wheelItem draws a single
 * entry. All state, including the locks and the position of the name tip, comes from the view,
 * which is also where the classes and data attributes are read on a tap.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import { globals } from "#globals";
import type { FloatingIslandsBoardCell } from "#models/locationStats/floating_islands";
import type { OwnedItem } from "#models/ownedItem";
import {
  launchRow,
  readyButton,
  skyStores,
} from "#templates/views/environment_stat/FloatingIslandsLaunchRow";
import { modPicture } from "#templates/views/environment_stat/FloatingIslandsSigns";
import { drawing, picture, pictureOf } from "#ui/art";
import { itemInfo } from "#ui/placePieces";
import { tappable } from "#ui/tile";
import { clamp, numberFormat } from "#utils/MathUtil";
import { markup, plainText } from "#utils/markup";
import { ITEMS, powerOf } from "#views/environment_stat/FloatingIslandsUtil";
import padlock from "~icons/game-icons/padlock";
import "./FloatingIslandsGateBoardView.css";

export interface Wheel {
  /** The wheel's index. 0 is the wheel of the power types. */
  index: number;
  /**
   * Compared with the type of each item to find the selected one.
   */
  value: string | undefined;
  items: FloatingIslandsBoardCell[];
  /**
   * May run ahead of the server: while a change of the lock is being sent, the view already gives
   * the new state.
   */
  isLocked: boolean;
  /** The strip's start while it spins, 0 to 3; undefined before that, and if the wheel was locked. */
  variant: number | undefined;
}

interface GateBoard {
  wheels: Wheel[];
  isSpinning: boolean;
  canLaunch: boolean;
  /** There are too few Storm Cells. */
  isAlert: boolean;
  /**
   * Measured in pixels from the console's corner. The object itself is the key of the drawn tip,
   * so a new object builds a new element even if the name is the same.
   */
  tip: { name: string; left: number; top: number } | undefined;
  owned: (type: string) => OwnedItem;
  neededFuel: number;
  hasFuel: boolean;
  cheeses: HTMLElement | undefined;
}

export const gateBoard = (data: GateBoard): TemplateResult => {
  const { wheels, isSpinning, canLaunch, tip } = data;
  // With each wheel locked there is nothing left to turn, so the cycle button is closed.
  const isAllLocked = wheels.every(({ isLocked }) => isLocked);
  const isNoneLocked = !wheels.some(({ isLocked }) => isLocked);
  return html`
    <section class="console">
      <h2>Lock in your coordinates</h2>
      <div class="wheels ${isNoneLocked && !isSpinning ? "highlightButtonAnimation" : ""}">
        ${wheels.map(each => wheel(each, isSpinning && !each.isLocked))}
      </div>
      ${tip ? keyed(tip, html`<span class="nameTip shown wheelTip" role="status" style="left: ${tip.left}px; top: ${tip.top}px">${markup(tip.name)}</span>`) : nothing}
      ${launchRow({
        owned: data.owned,
        cycleLabel: "Cycle",
        canCycle: !isAllLocked && !isSpinning,
        start: html`
          ${readyButton(
            canLaunch ? "gold active inviting" : "grey",
            `Ready button ${canLaunch ? "active" : "disabled"}${data.hasFuel ? "" : " not enough Storm Cells"}`,
          )}
          ${fuelGauge(data)}`,
      })}
    </section>
    ${data.cheeses}
    ${skyStores(data.owned)}`;
};

const fuelGauge = ({ owned, neededFuel, isAlert }: GateBoard): TemplateResult => {
  const fuel = owned(ITEMS.fuel);
  // A need of 0 counts as full, which also avoids dividing by zero. With 15 of 20 cells the gauge
  // stands at 75%; with 30 of 20 it stops at 100%, while the text still reads 30/20.
  const part = neededFuel > 0 ? clamp(fuel.quantity / neededFuel, 0, 1) : 1;
  return html`
    <span class="stormCells ${isAlert ? "redAlert" : ""}">
      ${tappable(pictureOf(fuel, "night"), plainText(fuel.name), itemInfo(fuel))}
      <span class="fuelGauge"><i style="height: ${100 * part}%"></i></span>
      <b>${numberFormat(fuel.quantity)}/${neededFuel}</b>
    </span>`;
};

/**
 * isSpinning is meant for this wheel alone: the caller passes false for a locked wheel even while
 * the others turn.
 */
function wheel(data: Wheel, isSpinning: boolean): TemplateResult {
  const { index, value, items, isLocked, variant } = data;
  // If the value is missing from the items, findIndex gives -1, and the strip rests on the first
  // item instead.
  const at = Math.max(
    0,
    items.findIndex(({ type }) => type === value),
  );
  // Drawn twice, above and below the window. Both buttons carry the same wheel index, so either
  // one switches the lock.
  const lock = (side: string) => html`
    <button type="button" class="lockButton ${side}" data-wheel=${index}
      aria-label="Lock button: ${isLocked ? "locked" : "not locked"}">${drawing(padlock)}</button>`;
  // The strip's position points into the middle copy. With 8 items and the fourth selected, at is
  // 3 and --at is 8 + 3 = 11, which leaves a full copy before and after it. The class "landed" is
  // set only on a wheel that has a variant and no longer spins, so one that was locked or has
  // never turned goes without it.
  return html`
    <div class="wheel ${index === 0 ? "powerType" : ""} ${isLocked ? "locked" : "notLocked"}" style="--wheel: ${index}">
      ${lock("above")}
      <div class="window">
        <div class="strip ${isSpinning ? `shuffleAnimation variant${variant}` : variant === undefined ? "" : "landed"}"
          style="--at: ${items.length + at}; --count: ${items.length}">
          ${["decorative", "real", "decorative"].map(copy =>
            items.map(item =>
              wheelItem(item, copy, !isSpinning && item.type === value, index === 0),
            ),
          )}
        </div>
      </div>
      ${lock("below")}
    </div>`;
}

/**
 * Only the middle copy consists of buttons and shows which item is active. The other copies keep
 * the class and the name, so a tap on one of them can still bring up its name.
 */
function wheelItem(
  { type, name = "" }: FloatingIslandsBoardCell,
  copy: string,
  isActive: boolean,
  isPower: boolean,
): TemplateResult {
  // On the first wheel the type has to pass through powerOf before it can be looked up as a power
  // type; the other wheels use the type of the mod as it is.
  const look = isPower
    ? picture(globals.objectFactory.getPowerType(powerOf(type))?.get("icon"), name, "medal")
    : modPicture(type);
  const label = `${plainText(name)}${isActive ? " selected" : ""}`;
  // Copies that only make the strip look endless are hidden from screen readers.
  return copy === "real"
    ? html`<button type="button" class="wheelItem real ${isActive ? "active" : ""}" data-name=${name} aria-label=${label}>${look}</button>`
    : html`<span class="wheelItem ${copy}" data-name=${name} aria-hidden="true">${look}</span>`;
}
