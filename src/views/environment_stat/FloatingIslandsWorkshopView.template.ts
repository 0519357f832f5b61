/*
 * Draws the two tabs of the workshop: upgrades of the oculus and the rocket boosters, and the look
 * of the airship. The functions keep no state: the view hands them an `Upgrades` or a `Customize`
 * object, and they turn it into markup. Taps find their way back through class names and data
 * attributes, which the view looks up by the same names, so a change to one here needs the same
 * change there. `workshop` sets the row of tabs above whichever content the view has chosen.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { type Cost, isMissing } from "#models/cost";
import type { AirshipPartName } from "#models/locationStats/floating_islands";
import {
  type Airship,
  dirigible,
} from "#templates/views/environment_stat/FloatingIslandsDirigibleView";
import { islandPicture } from "#templates/views/environment_stat/FloatingIslandsIslandLayersView";
import {
  modPicture,
  nameTip,
  oculusLens,
} from "#templates/views/environment_stat/FloatingIslandsSigns";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture } from "#ui/art";
import { costLine } from "#ui/cost";
import { cornerMark } from "#ui/mark";
import { tabRow } from "#ui/tabRow";
import { cornerCount, tappable } from "#ui/tile";
import { withName } from "#ui/withName";
import { type Content, markup, plainText } from "#utils/markup";
import { TOP_LEVEL } from "#views/environment_stat/FloatingIslandsUtil";
import padlock from "~icons/game-icons/padlock";
import storm from "~icons/gold/lightning-storm";
import rocket from "./airship/rocket.svg";
import "./FloatingIslandsWorkshopView.css";

/**
 * The view compares the name of the tapped tab with "customize" and shows the upgrades for any
 * other.
 */
const TABS = [
  { name: "upgrades", title: "Upgrades" },
  { name: "customize", title: "Customize" },
];

/**
 * The content comes ready from one of the two tab functions; the egg is a live element that
 * belongs to a view of its own.
 */
export const workshop = (tab: string, content: Content, egg: HTMLElement): TemplateResult =>
  html`${tabRow(TABS, tab)} ${content} ${egg}`;

/**
 * The word serves as a CSS class and is read out in the label of the level's icon. The view's
 * `stateOf` decides which one applies.
 */
export type LevelState = "unlocked" | "available" | "locked";

/**
 * Two levels are mixed in here: `level` is the one that the player owns, while `chosen`,
 * `description` and `costs` follow the one that they look at.
 */
interface Upgrades {
  level: number;
  /** The mods that the oculus finds, with their numbers. */
  mods: Record<string, number>;
  /** Layers of the island that the chosen level adds. */
  chosen: ReadonlySet<string> | undefined;
  /**
   * Empty when no level is selected.
   */
  description: string | undefined;
  /**
   * Drawn in the given order; the view passes them by rising level.
   */
  icons: { level: number; state: LevelState; isSelected: boolean; mods: string[] }[];
  /**
   * Ore and glass, each with the quantity that the player owns. One that the level doesn't ask for
   * has a `needed` of 0.
   */
  costs: Cost[];
  /** The player can't reach the shown level yet. */
  isLocked: boolean;
  /**
   * "active": the next level can be bought; "upgraded": the oculus is at its top; empty: neither.
   * It becomes a class of the button and selects its spoken word.
   */
  oculusLook: "active" | "upgraded" | "";
  /** The costs are those of the level that the button buys. */
  isNextShown: boolean;
  hasBoosters: boolean;
  canBuyBoosters: boolean;
  /**
   * `isThere` comes from the stats and isn't worked out from the quantities.
   */
  boosterCosts: (Cost & { isThere: boolean })[];
  isBoosterHighlighted: boolean;
}

/**
 * The empty key belongs to the look of a button that can't buy anything at present.
 */
const OCULUS_WORDS = { active: "upgrade available", upgraded: "max level reached", "": "disabled" };

/**
 * The bar has as many marks as there are levels up to `TOP_LEVEL`: at level 3 the marks with index
 * 0, 1 and 2 are lit and the other six stay dark.
 */
export const upgradesTab = (data: Upgrades): TemplateResult => html`
  <section class="card oculusCard">
    <div class="levelBar" role="img" aria-label="level: ${data.level}">
      <b>Oculus Lvl.:</b>
      ${Array.from({ length: TOP_LEVEL }, (_, index) => html`<i class=${index < data.level ? "lit" : ""}></i>`)}
    </div>
    ${oculusLens(
      data.level,
      islandPicture({ mods: data.mods, power: "phscl", width: 150, chosen: data.chosen }),
      "Oculus",
    )}
    <p class="sightText" aria-live="polite">${markup(data.description)}</p>
    <div class="levelIcons">${data.icons.map(levelIcon)}</div>
    <div class="price">
      <div>
        <h3>Costs</h3>
        ${data.costs.map(cost => oculusCost(cost, data.isLocked))}
      </div>
      ${oculusButton(data)}
    </div>
  </section>
  ${boosterCard(data)}`;

/**
 * The text counts from the owned level, not from the one looked at: at level 3 it reads "Upgrade
 * to 4" even while level 6 is shown. The button is gold only if it can buy and the costs beside it
 * are those of that purchase. Otherwise it is grey, and a tap makes the view show a fitting level
 * instead of buying.
 */
const oculusButton = ({ oculusLook: look, level, isNextShown }: Upgrades): TemplateResult =>
  aquaButton({
    text: html`${look !== "active" && level >= TOP_LEVEL ? "Upgraded" : `Upgrade to ${level + 1}`}`,
    class_name: `upgradesUnlockButton ${look} ${look === "active" && isNextShown ? "gold inviting" : "grey"}`,
    aria_label: `Upgrade oculus: ${OCULUS_WORDS[look]}`,
  });

/**
 * A locked level hides its mods behind a padlock until the player selects it. The view reads
 * `data-level` back as a number.
 */
const levelIcon = ({ level, state, isSelected, mods }: Upgrades["icons"][number]) => html`
  <button type="button" class="levelIcon ${state} ${isSelected ? "selected" : ""}" data-level=${level}
    aria-label="Upgrade level: ${level} ${state}" aria-pressed=${isSelected}>
    ${
      state === "locked" && !isSelected
        ? drawing(padlock)
        : html`<span class="sights">${mods.map(modPicture)}</span>`
    }
    <b>${level}</b>
  </button>`;

/**
 * The name depends on "ore" occurring in the type. That holds for the two items the view passes,
 * `ITEMS.ore` and `ITEMS.glass`; a third kind would be called Sky Glass. The class "missing"
 * appears only on a locked level, and it is what the view shakes when such a level is shown.
 */
const oculusCost = (cost: Cost, isLocked: boolean) => html`
  <button type="button" class="itemInfo oculusCost ${isLocked && isMissing(cost) ? "missing" : ""}" data-type=${cost.type}>
    ${costLine({ ...cost, name: cost.type.includes("ore") ? "Sky Ores" : "Sky Glass" }, { isPaid: !isLocked })}
  </button>`;

const boosterCard = (data: Upgrades): TemplateResult => {
  const { hasBoosters, canBuyBoosters, boosterCosts, isBoosterHighlighted } = data;
  // Installed boosters are checked first, so whether they can be purchased no longer matters then.
  // `look` gives the classes, `word` is only read out, and `text` stands on the button.
  const [look, word, text] = hasBoosters
    ? ["upgraded disabled", "upgrade installed", "Installed"]
    : canBuyBoosters
      ? ["canUpgrade gold inviting", "upgrade available", "Install"]
      : ["grey", "cannot upgrade", "Install"];
  // Once the boosters are installed, each cost counts as there, whatever the player still owns.
  // Before that, "notHasItem" marks the costs whose counts shake when the player taps the button
  // too early.
  return html`
    <section class="card boosters ${hasBoosters ? "upgraded" : ""}">
      <button type="button" class="named rocketPicture ${isBoosterHighlighted ? "highlight" : ""}" aria-label="Rocket Boosters">
        <img src=${rocket} alt=""><img src=${rocket} alt="">
        ${nameTip("Rocket Boosters: Adds vertical thrust to fly even higher!")}
      </button>
      <p><b>Rocket Boosters</b><br>${
        hasBoosters
          ? "You may now safely collect Storm Cells and visit the Sky Palace!"
          : "Reach the Empyrean Sky Palace and discover more treasures!"
      }</p>
      <button type="button" class="named stormCells" aria-label="Storm Cells">
        ${drawing(storm)}${nameTip("Storm Cells: Used to fuel the Rocket Boosters")}
      </button>
      <div class="boosterCosts tileRow">
        ${boosterCosts.map(({ name = "", thumbnail, needed, isThere }) =>
          withName(
            tappable(
              html`${picture(thumbnail, name)}${cornerCount(needed)}`,
              `Upgrade cost: ${needed} ${plainText(name)}`,
              { class_name: isThere || hasBoosters ? "hasItem" : "notHasItem missing" },
            ),
            name,
          ),
        )}
      </div>
      ${aquaButton({
        text: html`${text}`,
        class_name: `rocketBoosterUpgradeButton fluid ${look}`,
        aria_label: `Unlock Empyrean Sky Palace: ${word}`,
      })}
    </section>`;
};

/**
 * Sets the order of the tabs, and the view goes through the same list to send and compare the
 * parts. `basic` names a tile that has no name of its own.
 */
export const shipParts: { part: AirshipPartName; title: string; basic: string }[] = [
  { part: "balloon", title: "Balloon", basic: "Beginner’s Barge Airship Balloon" },
  { part: "hull", title: "Hull", basic: "Beginner’s Barge Airship Hull" },
  { part: "sail", title: "Sails", basic: "Beginner’s Barge Airship Sail" },
];

export interface ShipTile {
  /**
   * Sent back through `data-type`; the view takes an empty one as "default".
   */
  type: string;
  name: string;
  /** An airship on which only this part is coloured. */
  airship: Airship;
  /**
   * What the player wears or owns, independent of `isSelected`. Locked and equipped tiles get a
   * mark in the corner, the others none.
   */
  state: "equipped" | "canEquip" | "locked";
  isSelected: boolean;
}

interface Customize {
  /** The airship with the parts that the player has chosen. */
  airship: Airship;
  /**
   * Whether Apply and Clear look enabled.
   */
  isChanged: boolean;
  part: AirshipPartName;
  /**
   * Shown with `total` as a fraction, such as 3/12.
   */
  owned: number;
  total: number;
  tiles: ShipTile[];
}

/**
 * The large airship shows the chosen parts together, while each tile draws an airship of its own
 * that brings out a single part.
 */
export const customizeTab = (data: Customize): TemplateResult => {
  const { airship, isChanged, part, owned, total, tiles } = data;
  const disabled = isChanged ? "" : "disabled";
  return html`
    <section class="hall">
      ${dirigible({ airship, width: 230, animate: true })}
      <div class="shipButtons">
        ${aquaButton({ text: "Apply", class_name: `dirigibleApplyButton green small fluid ${disabled}` })}
        ${aquaButton({ text: "Clear", class_name: `dirigibleClearButton blue small fluid ${disabled}` })}
      </div>
    </section>
    <section class="card wardrobe">
      <div class="shipTabs">
        ${shipParts.map(
          each => html`
            <button type="button" class="panel shipCustomizeButton ${each.part === part ? "active" : ""}" data-part=${each.part}
              aria-pressed=${each.part === part}>${each.title}</button>`,
        )}
        <span class="own">Own<br><b>${owned}/${total}</b></span>
      </div>
      <div class="shipItems">
        ${tiles.map(
          tile => html`
            <button type="button" class="shipUpgradeItem part-${part} ${tile.state} ${tile.isSelected ? "selected" : ""}"
              data-type=${tile.type} aria-pressed=${tile.isSelected}>
              <span class="shadowShip">${dirigible({ airship: tile.airship, width: 72 })}</span>
              ${tile.state === "locked" ? cornerMark("locked") : tile.state === "equipped" ? cornerMark("done") : nothing}
              <small>${tile.name ? markup(tile.name) : shipParts.find(each => each.part === part)?.basic}</small>
            </button>`,
        )}
      </div>
    </section>`;
};
