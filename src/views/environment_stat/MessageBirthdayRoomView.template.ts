/*
 * Renders a factory room: its material, a list of levels with their costs, the mice that work
 * there, and buttons to upgrade or enter. It works only from prepared data, and the player's
 * current level decides how each row and the upgrade button look.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { type Cost, isMissing } from "#models/cost";
import type { FactoryRoom } from "#models/locationStats/super_brie_factory";
import type { MouseModel } from "#models/MouseModel";
import type { OwnedItem } from "#models/ownedItem";
import { aquaButton } from "#ui/aqua_button";
import { itemTile } from "#ui/item";
import { mouseTile } from "#ui/mouse";
import { popupTitle } from "#ui/popupTitle";
import { markup } from "#utils/markup";
import "./MessageBirthdayRoomView.css";

interface Level {
  /**
   * May hold a comma, at which the row breaks the text into two lines.
   */
  effect: string;
  costs: Cost[];
}

interface Room {
  room: FactoryRoom;
  /**
   * Compared with level numbers that start at 1, so 0 leaves every row locked.
   */
  current: number;
  material: OwnedItem;
  levels: Level[];
  mice: (MouseModel | undefined)[];
  isComplete: boolean;
  canUpgrade: boolean;
  isHere: boolean;
}

/**
 * A finished room is tested first, so it shows "Upgraded" in blue whatever canUpgrade says. The
 * index is raised by one because levels count from 1.
 */
export const factoryRoom = (data: Room): TemplateResult => html`
  <header>
    ${itemTile(data.material)}
    <div>
      ${popupTitle(markup(data.room.name))}
      <p>${markup(data.room.description)}</p>
    </div>
  </header>
  <ol class="levels">${data.levels.map((level, index) => levelRow(level, index + 1, data.current))}</ol>
  <div class="workers">${data.mice.map(mouse => mouseTile(mouse))}</div>
  <div class="answer">
    ${aquaButton({
      text: data.isComplete ? "Upgraded" : "Upgrade",
      class_name: `upgradeButton medium fluid ${data.isComplete ? "blue disabled" : data.canUpgrade ? "green" : "disabled"}`,
    })}
    ${aquaButton({
      text: "Enter",
      class_name: `enterButton medium fluid ${data.isHere ? "disabled" : "gold"}`,
    })}
  </div>`;

/**
 * With a current level of 2, rows 1 and 2 are unlocked, row 2 is also expanded, and row 3 is
 * locked. Only the first comma of the effect becomes a line break. The tile shows the amount
 * needed in place of the amount owned, while isMissing still gets the unchanged cost; levels
 * already reached are not marked as missing anything.
 */
const levelRow = ({ effect, costs }: Level, level: number, current: number): TemplateResult => html`
  <li class="panel ${level > current ? "locked" : "unlocked"} ${level === current ? "expanded" : ""}">
    <b>Level ${level}</b>
    <span>${markup(effect.replace(",", "<br>"))}</span>
    ${
      costs.length > 0
        ? html`
          <span class="costs">${costs.map(cost =>
            itemTile(
              { ...cost, quantity: cost.needed },
              { class_name: level > current && isMissing(cost) ? "missing" : "" },
            ),
          )}</span>`
        : nothing
    }
  </li>`;
