/*
 * Renders the levels of a golem as a list, with the extras that bring more loot, the requirement
 * of the next upgrade and the button for it. The view works out the levels and their flags; here
 * they become just classes and text. The upgradeButton class connects the button with the view's
 * tap handler.
 */
import { html, type TemplateResult } from "lit-html";
import { aquaButton } from "#ui/aqua_button";
import { drawnTile, picture } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import shield from "~icons/gold/checked-shield";
import "./WinterHuntUpgradePopupView.css";

/**
 * One row of the list. The quality is both the visible word and a class, so its spelling, capitals
 * included, matters to the styles.
 */
export interface GolemLevel {
  level: number;
  quality: string;
  /** Pictures of the additional loot. */
  bonus: (string | undefined)[];
  /**
   * The two flags are independent of each other and change nothing but the classes of the row.
   */
  isCompleted: boolean;
  isLast: boolean;
}

interface GolemLevels {
  levels: GolemLevel[];
  /**
   * Chooses between the gold and the disabled look. The button keeps its upgradeButton class
   * either way.
   */
  canUpgrade: boolean;
  required: number;
  requiredName: string | undefined;
  /** The address of the Magical Hat's picture. */
  hat: string | undefined;
}

export const golemLevels = (golem: GolemLevels): TemplateResult => html`
  ${popupTitle("Upgrade Golem")}
  <p>Upgrading your golem will increase the amount of loot it can carry!</p>
  <ol class="golemLevels boxList" tabindex="0">${golem.levels.map(row)}</ol>
  <div class="extras panel">
    <p>Get more loot with the Magical Winter Hunt Holiday Hat and Lucky Golden Shield.</p>
    <span>${picture(golem.hat, "Hat", "sky")} More Loot</span>
    <span>${drawnTile(shield, "gold")} Gilded Charms</span>
  </div>
  <p>Next upgrade requires <b>${numberFormat(golem.required)}</b> ${markup(golem.requiredName)}!</p>
  ${aquaButton({
    text: "Upgrade",
    class_name: `upgradeButton fluid medium ${golem.canUpgrade ? "gold" : "disabled"}`,
  })}`;

/**
 * The bonus pictures are drawn without a name, and a level without bonus gets an empty element.
 */
const row = ({ level, quality, bonus, isCompleted, isLast }: GolemLevel): TemplateResult => html`
  <li class="panel ${quality} ${isCompleted ? "completed" : "incomplete"} ${isLast ? "last" : ""}">
    <b>Level ${level}</b> <span>${quality}</span> <i>${bonus.map(thumbnail => picture(thumbnail))}</i>
  </li>`;
