/*
 * Draws the trap page: the trap's picture with a box for each part, and beside it the readings of
 * its strength. Most values come in pairs, now and before, so that a change of parts can be shown
 * as a transition: old and new picture, outgoing and incoming part, rolling numbers. The caller
 * works out what changed; the template only turns it into classes and elements. One helper draws
 * the part boxes and another the stats.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { ItemModel } from "#models/ItemModel";
import type { TrapSlot } from "#models/TrapModel";
import type { TrapRecord } from "#models/UserRecord";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { progressBar } from "#ui/progressBar";
import { rollingNumber } from "#ui/rollingNumber";
import { shieldStatus } from "#ui/shieldStatus";
import { partNames, trapPart } from "#ui/trapPart";
import { toPercent } from "#utils/MathUtil";
import { type Content, plainText } from "#utils/markup";
import cheese from "~icons/game-icons/cheese-wedge";
import clover from "~icons/game-icons/clover";
import fist from "~icons/game-icons/fist";
import magnet from "~icons/game-icons/magnet";
import star from "~icons/game-icons/round-star";
import "./TrapControlView.css";

/**
 * Partial, because a reading may be missing, above all on the old side; the code below has to cope
 * with undefined.
 */
type Stats = Partial<TrapRecord>;

interface TrapControl {
  parts: Part[];
  trapImage: HTMLElement;
  /**
   * Must be another element than trapImage: both are put on the page together, and a DOM node can
   * stand in only one place.
   */
  oldTrapImage: HTMLElement;
  /**
   * Each name becomes a class on the plan: "base" gives "new-base".
   */
  changedLayers: readonly string[];
  shieldSeconds: number;
  /** The name of the saved setup that is armed. */
  favourite: string | undefined;
  /** From 1 to 5. */
  level: number;
  /**
   * The wording for the reader; the bar and the card's colour class come from level.
   */
  effectiveness: string;
  isLucky: boolean;
  auras: number;
  stats: Stats;
  oldStats: Stats;
}

export interface Part {
  slot: TrapSlot;
  item: ItemModel | undefined;
  /** The part does nothing here. */
  hasWarning: boolean;
  /** The trap has no slot for this part. */
  isDisabled: boolean;
  /**
   * Draws the outgoing part beside the new one and marks the new one as incoming.
   */
  hasChanged: boolean;
  /** The part that has just left; undefined if the slot was empty. */
  outgoing: ItemModel | undefined;
}

/**
 * Spoken in place of the item's name when a slot is empty; partBox() reads it for the label.
 */
const NONE: Record<TrapSlot, string> = {
  weapon: "No weapon armed",
  base: "No base armed",
  bait: "No bait armed",
  trinket: "No charm armed",
  skin: "No skin armed",
};

/**
 * The favourite is compared with undefined, so even an empty name counts as a saved setup. If the
 * old rating is missing, --before starts at 1, the lowest level.
 */
export const trapControl = (trap: TrapControl): TemplateResult => html`
  <section class="workbench">
    <a class="board" href="#/shield">
      ${shieldStatus(trap.shieldSeconds)}
      <span class="plan ${trap.changedLayers.map(layer => `new-${layer}`).join(" ")}">
        ${trap.trapImage} <span class="old">${trap.oldTrapImage}</span>
      </span>
      ${trap.favourite === undefined ? nothing : html`<span class="setupName">${trap.favourite}</span>`}
    </a>
    ${trap.parts.map(partBox)} ${saveButton(trap.favourite !== undefined)}
  </section>

  <div class="readings">
    <section class="stats card">${stats(trap.stats, trap.oldStats)}</section>
    <section class="effectiveness card level${trap.level}" style="--before: ${trap.oldStats.overall_rating ?? 1}">
      <a class="wide" href="#/trap/effectiveness"><span class="caption">Trap Effectiveness:</span> <b>${trap.effectiveness}</b></a>
      ${trap.isLucky ? html`<button type="button" class="lucky" data-tip="lucky">${drawing(clover)} Lucky!</button>` : nothing}
      ${progressBar(trap.level, 5, { steps: 5 })}
    </section>
    ${aquaButton({ text: "Favourite Setups", class_name: "gold medium fluid", href: "#/trap/favourites" })}
    ${trap.auras > 0 ? html`<a class="auras card" href="#/aura">You have <b>${trap.auras}</b> active aura</a>` : nothing}
  </div>`;

function partBox({ slot, item, outgoing, ...part }: Part): TemplateResult {
  const state = `${part.hasWarning ? "warning" : ""} ${part.isDisabled ? "disabled" : ""}`;
  // plainText() strips the name for use in an attribute, where markup would be read out as
  // characters.
  const armed = item ? `Currently armed: ${plainText(item.get("name"))}` : NONE[slot];
  // Entries that are undefined or false are filtered out before joining. A warning on an armed
  // part adds "No effect here", while an empty slot never says so.
  const label = [partNames[slot], armed, part.hasWarning && item && "No effect here"];
  return html`
    <div class="slot ${slot}">
      <a class=${state} href="#/inventory/hint/${slot}" aria-label=${label.filter(Boolean).join(". ")}>
        <span class=${part.hasChanged ? "incoming" : ""}>${trapPart(slot, item)}</span>
        <span class="name">${partNames[slot]}</span>
      </a>
      ${part.hasChanged ? html`<span class="outgoing">${trapPart(slot, outgoing)}</span>` : nothing}
    </div>`;
}

/**
 * Stays a button in both states; only the class, the label and the caption tell that the setup is
 * saved.
 */
const saveButton = (isSaved: boolean): TemplateResult => html`
  <button type="button" class="slot saveButton ${isSaved ? "lit" : ""}"
    aria-label=${isSaved ? "Saved. Favourite setup selected" : "Save as favourite setup"}>
    <span class="tile">${drawing(star)}</span>
    <span class="name">${isSaved ? "Saved" : "Save"}</span>
  </button>`;

const stats = (now: Stats, old: Stats): TemplateResult[] => {
  // The percentage is for display only. The comparison below gets the raw bonuses, so a change too
  // small for the shown number can still mark the stat.
  const percent = toPercent(now.attraction_bonus);
  // The cheese effect is passed without numbers to compare, so both default to 0 and it is marked
  // neither better nor worse.
  return [
    stat("power", "Power", fist, rollingNumber(now.power, old.power), now.power, old.power),
    stat("luck", "Luck", clover, rollingNumber(now.luck, old.luck), now.luck, old.luck),
    stat(
      "attraction",
      "Attraction",
      magnet,
      html`${rollingNumber(percent, toPercent(old.attraction_bonus))}%`,
      now.attraction_bonus,
      old.attraction_bonus,
    ),
    stat("cheese", "Cheese Effect", cheese, now.cheese_effect),
  ];
};

/**
 * Power of 120 after 100 gets the class "better", 100 after 120 "worse", and equal values none. A
 * missing number counts as 0, so a first reading of 100 with no old one is "better".
 */
const stat = (
  tip: string,
  label: string,
  sign: string,
  value: Content,
  now = 0,
  old = 0,
): TemplateResult => html`
  <button type="button" class="stat ${now > old ? "better" : now < old ? "worse" : ""}" data-tip=${tip}>
    ${drawing(sign)} <span class="value">${value}</span> <span class="caption">${label}</span>
  </button>`;
