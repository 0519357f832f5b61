/*
 * Draws a chamber of the Bristle Woods Rift and holds the texts of its boxes. bristleWoods() puts
 * the screen together from top to bottom: the scene with its loot progress, advice on bait, the
 * loot boost, the danger of the chamber, the portals, special items, status effects and the
 * cheeses. Pieces return `nothing` when the chamber has no use for them, so one layout serves
 * different chambers. The boost and brew rows are exported for the acolyte's chamber, where the
 * boost follows a stricter rule.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import {
  type BristleWoodsPortal,
  type ChamberType,
  look,
  type RiftBristleWoodsLocationStats,
  STATUS_KEYS,
  type StatusKey,
} from "#models/locationStats/rift_bristle_woods";
import type { OwnedItem } from "#models/ownedItem";
import chamber from "#scenes/rift_bristle_woods";
import door from "#scenes/rift_bristle_woods_portal";
import { advice } from "#ui/advice";
import { aquaButton } from "#ui/aqua_button";
import { armButton } from "#ui/armButton";
import { drawing, drawnTile, type Packed } from "#ui/art";
import { itemRow, itemTile } from "#ui/item";
import { itemInfo } from "#ui/placePieces";
import { progressBar } from "#ui/progressBar";
import { row } from "#ui/row";
import { sceneFrame, sceneSign } from "#ui/scene";
import { slotRow } from "#ui/slotRow";
import { itemWithName } from "#ui/withName";
import { itemHref } from "#utils/link";
import { type Content, markup, plainText } from "#utils/markup";
import bag from "~icons/gold/swap-bag";
import snowflake from "~icons/ice/snowflake-1";
import cleaver from "~icons/iron/battle-axe";
import guard from "~icons/iron/static-guard";
import clover from "~icons/leaf/clover-spiked";
import footsteps from "~icons/night/footsteps";
import eye from "~icons/petal/warlock-eye";
import "./RiftBristleWoodsView.css";

/** A cheese, and the potion that makes it. */
export interface Brew {
  cheese: OwnedItem;
  potion: OwnedItem;
}

interface Chamber {
  stats: RiftBristleWoodsLocationStats;
  quartz: OwnedItem;
  /**
   * Decides whether the hourglass slot shows the sand or the hourglass that is still to be found.
   */
  hasHourglass: boolean;
  hourglass: OwnedItem;
  sand: OwnedItem;
  scrambler: OwnedItem;
  key: OwnedItem;
  /** The armed bait. Undefined if there is none, or if nobody here likes it. */
  bait: OwnedItem | undefined;
  /**
   * Tells a basic string cheese from the brewed ones. It counts only while `bait` is defined,
   * except for the Select button, which is left out whenever this is true.
   */
  isBasicBait: boolean;
  brews: Brew[];
}

/**
 * A Record over StatusKey, so a new key doesn't compile until it has a picture here.
 */
const STATUS_SIGNS: Record<StatusKey, Packed> = {
  ng: guard,
  un: clover,
  ac: eye,
  fr: snowflake,
  ex: bag,
  st: footsteps,
};

/**
 * Tied to the pattern in hazard(), which accepts the levels 1 to 6; it is both the full length of
 * the bar and the number of its steps.
 */
const MOST_ALERT = 6;

/**
 * The scene is keyed by chamber_type: when that changes, lit-html throws the old elements away and
 * builds new ones instead of patching them. Within one chamber the elements stay and are only
 * updated.
 */
export const bristleWoods = (data: Chamber): TemplateResult => {
  const { stats, quartz, bait } = data;
  const basicInfo = bait && data.isBasicBait ? itemInfo(bait) : undefined;
  // Three cases: no usable bait marks the slot as invalidCheese, a basic cheese brings its item
  // info, and a liked cheese that isn't basic leaves the place undefined, as it has its own row
  // among the brews.
  const baitInfo = bait ? basicInfo : { class_name: "invalidCheese", data: {} };
  return html`
    ${keyed(stats.chamber_type, chamberScene(stats))}
    ${advice(
      !bait && {
        text: texts.noCheese,
        href: "#/inventory/hint/bait",
      },
    )}
    <section class="card">${boostRow(quartz, stats.loot_boost)}</section>
    ${hazard(stats)} ${portalCard(stats)} ${specialItems(data)}
    ${statusStrip(stats)}
    <section class="card">
      ${slotRow(bait, {
        slot: "bait",
        kind: "string cheese",
        canArm: data.isBasicBait,
        place: baitInfo,
        buttons: [
          data.isBasicBait
            ? nothing
            : aquaButton({
                text: "Select",
                class_name: "small fluid blue",
                href: "#/inventory/hint/bait",
              }),
          aquaButton({ text: "Shoppe", class_name: "small fluid gold", href: "#/shops/bait" }),
        ],
      })}
      ${data.brews.map(brewRow)}
    </section>`;
};

function chamberScene(stats: RiftBristleWoodsLocationStats): TemplateResult {
  // The cleaver's button is left out while its status is hidden. Other statuses become its class,
  // and only `available` adds the inviting look.
  const { chamber_name, cleaver_status, progress_percent } = stats;
  // The sign's two numbers and the bar come from separate stats: the text tells how much loot
  // remains of the goal, the bar how far the player has got.
  const { progress_remaining, progress_goal } = stats;
  return sceneFrame([
    drawing(chamber(look(stats))),
    html`<button type="button" class="chamberTitle">${markup(chamber_name)}</button>`,
    sceneSign(
      `Loot ${progress_remaining}/${progress_goal}`,
      progressBar(progress_percent, 100, { class_name: "loot" }),
    ),
    cleaver_status === "hidden"
      ? nothing
      : html`<button type="button" class="cleaver ${cleaver_status} ${cleaver_status === "available" ? "inviting" : ""}" aria-label="Chamber Cleaver Mouse">${drawing(cleaver)}</button>`,
  ]);
}

/** The danger of some chambers, which grows with each hunt there. */
function hazard({
  chamber_type,
  minigame,
  progress_remaining,
}: RiftBristleWoodsLocationStats): Content {
  // With no loot remaining the panel stays but is marked as finished.
  const isOver = progress_remaining === 0;
  const panel = (gauge: Content, text: string) => html`
    <section class="card hazard ${isOver ? "finished" : ""}">${gauge}<p>${text}</p></section>`;
  // The chamber's type and its minigame data must both be there. If either is absent, no branch
  // applies and no panel is drawn.
  if (chamber_type === "ingress_chamber" && minigame.ingress_chamber) {
    // The position in the list plus one is the number of strikes: two_strikes is at index 1 and
    // gives 2. A status outside the list has index -1 and gives 0, so no mark is lit.
    const strikes =
      ["one_strike", "two_strikes", "three_strikes"].indexOf(minigame.ingress_chamber.status) + 1;
    return panel(
      html`<span class="strikes" role="img" aria-label="${strikes} of 3">
        ${[1, 2, 3].map(strike => html`<i class=${strike <= strikes ? "lit" : ""}></i>`)}</span>`,
      "If you fail to catch 3 Portal Pursuer mice, they will be released and begin their pursuit!",
    );
  }
  if (chamber_type === "guard_chamber" && minigame.guard_chamber) {
    // The level is cut out of the status: level_4 gives "4", which Number() turns into 4 for the
    // bar. A status that doesn't match gives null, the empty array stands in for it, and the level
    // falls back to 0.
    const [, level = 0] = /^level_([1-6])$/.exec(minigame.guard_chamber.status) ?? [];
    return panel(
      progressBar(Number(level), MOST_ALERT, { class_name: "alert", steps: MOST_ALERT }),
      "Every hunt raises the alert. Catch a Portal Paladin Mouse to reset it!",
    );
  }
  if (chamber_type === "icy_chamber" && minigame.icy_chamber) {
    // The percentage goes into the style with its % sign, unlike the acolyte's glasses, whose
    // --part is a fraction from 0 to 1.
    const { percent, temperature } = minigame.icy_chamber;
    return panel(
      html`<span class="thermometer"><i style="--part: ${percent}%"></i> <b>${temperature}°C</b></span>`,
      "It's unbearably cold in here. Better hunt quickly before the portals ice over entirely!",
    );
  }
  // Other chambers have no danger to show.
  return nothing;
}

/**
 * Only the status `open` invites to travel; under other statuses the heading asks for loot, though
 * the doors are drawn all the same.
 */
const portalCard = ({
  chamber_status,
  portals,
}: RiftBristleWoodsLocationStats): TemplateResult => html`
  <section class="card portals ${chamber_status === "open" ? "open" : ""}">
    <h2>${chamber_status === "open" ? "Select a portal to travel!" : "Collect loot to open these portals!"}</h2>
    <div class="doors">${portals.map(portalButton)}</div>
  </section>`;

/**
 * data-index is the portal's position in stats.portals, so it holds only for the list that was
 * drawn. A disabled portal shows a closed door whatever its type. A frozen one gets two drawings,
 * the door to its chamber and then the ice, so the player still sees where it leads.
 */
const portalButton = (
  { type, status, name }: BristleWoodsPortal,
  index: number,
): TemplateResult => html`
  <button type="button" class="portal ${status}" data-index=${index}>
    <span class="door">
      ${drawing(door({ leads: status === "disabled" ? "closed" : (type as ChamberType) }))}
      ${status === "frozen" ? drawing(door({ leads: "frozen" })) : nothing}
    </span>
    <b>${markup(name)}</b>
  </button>`;

/** The row of the loot boost. `isStubborn`: without quartz it can't be switched off, either. */
export function boostRow(quartz: OwnedItem, isOn: boolean, isStubborn = false): TemplateResult {
  // Having quartz keeps the button alive. Without it the button is dead if the boost is off; if
  // the boost is on, it can still be switched off, unless isStubborn is set. So 0 quartz with the
  // boost on gives a blue Deactivate here, but a disabled Activate in the acolyte's chamber.
  const isDead = quartz.quantity <= 0 && (isStubborn || !isOn);
  return itemRow(quartz, {
    class_name: `lootBoost ${isOn ? "active" : ""}`,
    format: String,
    data: {},
    side: aquaButton({
      text: isOn && !isDead ? "Deactivate" : "Activate",
      class_name: `lootBoostButton small fluid ${isDead ? "disabled explains" : isOn ? "blue" : "gold"}`,
    }),
  });
}

/**
 * Until the player has the hourglass, its slot shows the hourglass itself with a blank quantity
 * instead of a zero; afterwards it shows the count of sand. The class tells the two apart.
 */
const specialItems = ({
  hasHourglass,
  hourglass,
  sand,
  scrambler,
  key,
}: Chamber): TemplateResult => html`
  <section class="card specials">
    ${itemWithName(hasHourglass ? sand : { ...hourglass, quantity: "" }, {
      class_name: `hourglass ${hasHourglass ? "owned" : "none"}`,
      format: String,
      data: {},
    })}
    <div class="scrambler">
      ${itemWithName(scrambler, { ...itemInfo(scrambler), format: String })}
      ${aquaButton({ text: "Scramble", class_name: "scrambleButton small fluid blue" })}
    </div>
    ${itemWithName(key, { class_name: "portalWarmer", format: String, data: {} })}
  </section>`;

/**
 * The effect's present value becomes a class, which the styles can use to tell its states apart.
 * Both the strip and the list use this sign, so they agree.
 */
const signOf = (key: StatusKey, { status_effects }: RiftBristleWoodsLocationStats) =>
  html`<span class="effect ${status_effects[key]}">${drawnTile(STATUS_SIGNS[key])}</span>`;

/**
 * The whole strip is one button, and the signs follow the order of STATUS_KEYS, as the rows of the
 * full list do.
 */
const statusStrip = (stats: RiftBristleWoodsLocationStats): TemplateResult => html`
  <button type="button" class="card statusStrip">
    <b>Buffs/Curses</b>
    <span class="effects">${STATUS_KEYS.map(key => signOf(key, stats))}</span>
  </button>`;

/**
 * Needs an entry in status_data for each key of STATUS_KEYS, since the name and the tooltip are
 * taken from it without a check.
 */
export const statusList = (stats: RiftBristleWoodsLocationStats): TemplateResult => html`
  <div class="bristleStatus">
    ${STATUS_KEYS.map(key => {
      const { name, tooltip } = stats.status_data[key];
      return row(signOf(key, stats), markup(name), { text: markup(tooltip) });
    })}
  </div>`;

/**
 * The Brew button is a link to the potion's page, which is built from the potion's id; without an
 * id the button is left out and the tiles remain. The link's label is the potion's name as plain
 * text, since an attribute can't hold markup.
 */
export const brewRow = ({ cheese, potion }: Brew): TemplateResult => html`
  <div class="brew">
    <h3>${markup(cheese.name)}</h3>
    ${itemTile(cheese, itemInfo(cheese))} ${armButton(cheese)}
    ${itemTile(potion, itemInfo(potion))}
    ${
      potion.id === undefined
        ? nothing
        : aquaButton({
            text: "Brew",
            class_name: "brewButton small fluid gold",
            href: itemHref(potion.id),
            aria_label: plainText(potion.name),
          })
    }
  </div>`;

/** Texts of the boxes. */
export const texts = {
  noCheese: "Only Ancient, Runic, and basic String baits attract mice in this strange place.",
  cleaver: "Catching the Chamber Cleaver Mouse allows the portals to be opened.",
  quartz:
    "Use Quantum Quartz to add +1 loot drops for certain Rift items and clear chambers faster!",
  noQuartz: "You don't own any Quantum Quartz.",
  noLoot:
    "You cannot activate your Quantum Pocketwatch while there is no loot remaining in the chamber.",
  sealed: "These portals are currently sealed. Collect loot to open the portals!",
  frozen: "This portal is frozen! You can unlock this portal with a Portal Rekindling Key.",
  // A function, because the text depends on the chosen portal. An empty description also drops the
  // line breaks before it.
  travel: (name: string, description: string): TemplateResult => html`
    You are about to travel to <b>${markup(name)}</b>.${
      description ? html`<br><br>${markup(description)}` : nothing
    }`,
  sand: "Collect sand to defeat the Absolute Acolyte Mouse.",
  hourglass: "Get an Ancient Hourglass from the Chronomaster Mouse in the Timewarp Chamber.",
  noScrambler: "You don't own any Portal Scramblers.",
  playerSand:
    "Each hunt in the Acolyte Chamber will deplete your sand and feed the Absolute Acolyte Mouse's hourglass until the Timesplit Obelisk is fully charged!",
  obelisk:
    "The Timesplit Obelisk gains +1 charge for every piece of loot dropped in the chamber. When it reaches 100 charges, it will summon the Absolute Acolyte Mouse!",
  acolyteSand:
    "The Absolute Acolyte Mouse will absorb your lost Time Sand on every hunt while the Timesplit Obelisk is not charged. The Absolute Acolyte Mouse is invulnerable until the Timesplit Obelisk is fully charged and all of the Acolyte Sand has been depleted.",
  retreat:
    "You are about to retreat from the Acolyte Chamber. You will keep your sand and Timesplit Obelisk charge but will have to find another Acolyte Chamber to return. Are you sure?",
};
