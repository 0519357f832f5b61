/*
 * Draws the garden's scene with its tank of drops, the card below that counts them, and the texts
 * of the tips. The scene and the card take the same stats and drops and share levelOf and
 * colourOf, so the liquid and the progress bars agree in height and colour. While the tank pours,
 * the height follows the hunts that remain; otherwise it follows the drops collected. Elements
 * that explain something carry a data-tiptype, whose values for the drops match keys of the tips.
 */
import { html, nothing, svg, type TemplateResult } from "lit-html";
import { type LivingGardenLocationStats, look } from "#models/locationStats/desert_oasis";
import type { OwnedItem } from "#models/ownedItem";
import garden from "#scenes/desert_oasis";
import { sceneHelp } from "#templates/views/environment_stat/LivingGardenBaseView";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture } from "#ui/art";
import { progressBar } from "#ui/progressBar";
import { sceneFrame, sceneSign } from "#ui/scene";
import { clamp } from "#utils/MathUtil";
import { plainText } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";
import "./LivingGardenView.css";

/** A kind of drops in the tank. */
export interface Drops extends OwnedItem {
  /**
   * Divides the quantity to give the height of the liquid: 15 drops of 20 fill 0.75 of it. It has
   * to be above zero, since 0 / 0 is NaN.
   */
  capacity: number;
  /** The charm that soaks up these drops is armed. */
  isCollected: boolean;
}

/** The number of hunts for which the full tank pours. */
const LONGEST_POUR = 35;

/**
 * Keyed by the effect in the stats. Orange stands for red and yellow poured together, hence both
 * bonuses.
 */
const EFFECTS = {
  orange: "Power and Luck bonus in effect!",
  red: "Power bonus in effect!",
  yellow: "Luck bonus in effect!",
};

/**
 * The drops share the tank's width of 100 equally, from left to right in the order given: two
 * kinds are 50 wide each and start at x 192 and 242. With an empty list no liquid is drawn and the
 * help button gets an empty tip type.
 */
export function gardenScene(
  stats: LivingGardenLocationStats,
  drops: readonly Drops[],
): TemplateResult {
  const { is_corrupted, is_pouring, effect } = stats;
  // A sign needs all three: a corrupted garden, a running pour and an effect. If one is missing
  // the value is falsy and no sign is drawn.
  const bonus = is_corrupted && is_pouring && effect && EFFECTS[effect];
  // The liquid comes after the drawing so that it lies over the drawn tank. The property free is
  // set after the spread and so wins over one from look(). The help button opens the tip of the
  // first kind of drops.
  return sceneFrame([
    drawing(garden({ ...look(stats), free: true })),
    liquid(drops, stats),
    bonus ? sceneSign(bonus) : nothing,
    sceneHelp(drops[0]?.type ?? ""),
  ]);
}

/** The inside of the drawn tank: its shape, and its size. */
const TANK = { shape: "M198 71h88q5 32-8 59h-72q-13-27-8-59z", left: 192, top: 71, width: 100 };

/** The drops in the tank of the scene, each colour on its side. A tap tells the same as one on its flag. */
const liquid = (drops: readonly Drops[], stats: LivingGardenLocationStats): TemplateResult => html`
  <svg class="liquid" viewBox="0 0 350 220" preserveAspectRatio="xMidYMid slice" aria-hidden="true">
    <clipPath id="gardenTank"><path d=${TANK.shape}></path></clipPath>
    <g clip-path="url(#gardenTank)">${drops.map((each, index) => {
      const width = TANK.width / drops.length;
      return svg`<g class="tipButton ${colourOf(each)}" data-tiptype=${each.type} style="--level: ${levelOf(each, stats)}">
        <rect x=${TANK.left + index * width} y=${TANK.top} width=${width} height="60"></rect>
        <rect class="surface" x=${TANK.left + index * width} y=${TANK.top} width=${width} height="2.5"></rect>
      </g>`;
    })}</g>
  </svg>`;

export function tank(stats: LivingGardenLocationStats, drops: readonly Drops[]): TemplateResult {
  const { is_pouring, turns_remaining: hunts } = stats;
  // The button keeps the class pourButton in both states; its text and colour change. With 14
  // hunts left it is blue and counts them, and before a pour it is gold and reads "Pour".
  return html`
    <section class="card tank">
      ${drops.map(each => flag(each, stats))}
      ${aquaButton({
        text: is_pouring ? `${hunts} ${pluralize("hunt", hunts)} left` : "Pour",
        class_name: `pourButton medium fluid ${is_pouring ? "blue" : "gold"}`,
      })}
    </section>`;
}

/**
 * Reads the colour from the start of the item type: "red_drop_stat_item" gives "red", while
 * "dewdrop_stat_item" matches neither and falls back to "blue". The result is used as a class name
 * for the liquid and for the bar.
 */
const colourOf = ({ type }: Drops): string => /^(red|yellow)/.exec(type)?.[0] ?? "blue";

/** The height of the drops in the tank, from 0 to 1. */
const levelOf = (
  { quantity, capacity }: Drops,
  { is_pouring, turns_remaining }: LivingGardenLocationStats,
): number => clamp(is_pouring ? turns_remaining / LONGEST_POUR : quantity / capacity, 0, 1);

/** The number of one kind of drops. A tap tells what they are good for. */
function flag(drops: Drops, stats: LivingGardenLocationStats): TemplateResult {
  const { type, name = "", thumbnail, quantity, capacity, isCollected } = drops;
  // The bar runs from 0 to 1, as levelOf does. During a pour of 14 remaining hunts it stands at 14
  // / 35 = 0.4 for every kind of drops, so a downward triangle replaces the count, which would not
  // fit that height.
  return html`
    <button type="button" class="tipButton flag ${isCollected ? "active" : ""}" data-tiptype=${type}
      aria-label=${plainText(name)}>
      ${picture(thumbnail, name, "sky")}
      ${progressBar(levelOf(drops, stats), 1, {
        class_name: colourOf(drops),
        text: stats.is_pouring ? "\u25BC" : `${quantity}/${capacity}`,
      })}
    </button>`;
}

/**
 * The keys are looked up by name. The base view asks for help_collect or help_collect_corrupted
 * when a collect step is tapped, and the other keys are item types that the flags and the liquid
 * carry as data-tiptype. A renamed key leaves its tap without a text.
 */
export const tips = {
  help_collect: {
    title: "Dewthief Petals",
    message: html`Hunt here to collect <b>Dewthief Petals</b>. Once you've collected enough, haul them down to the Cheese Shoppe to buy some <b>Dewthief Camembert</b>!<br><br>It's your choice which to visit first after that - the <b>Lost City</b> or the <b>Sand Dunes</b>. Which will you pick?`,
  },
  help_collect_corrupted: {
    title: "Graveblossom Petals",
    message: html`Hunt here to collect <b>Graveblossom Petals</b>. Once you've collected enough, haul them down to the Cheese Shoppe to buy some <b>Graveblossom Camembert</b>!<br><br>It's your choice which to visit first after that - the <b>Cursed City</b> or the <b>Sand Crypts</b>. Which will you pick?`,
  },
  dewdrop_stat_item: {
    title: "Blue Dewdrops",
    message: html`Arm <b>Sponge Charms</b> to wick moisture off of mice you catch! Collect the moisture into <b>Dewdrops</b> in your tank, then pour it all out to attract <b>Thirsty Mice</b>, who carry strange essences!<br><br>You can tip the tank over whenever you like, but the <b>more moisture</b> you have stored, the <b>longer</b> the effect will last.<br><br>Remember that you can't collect Dewdrops while pouring, so there's no need to have Sponge Charms armed while pouring.`,
  },
  red_drop_stat_item: {
    title: "Red Dewdrops",
    message: html`Arm <b>Red Sponge Charms</b> to collect <b>Red Dewdrops</b> in your tank, then pour it all out to attract mice carrying <b>Garden Essences</b>!<br><br>The poured red liquid will give you a <b>power boost</b> once spilled onto the ground, while the yellow liquid will give you a <b>luck bonus</b>. What happens when you pour both at the same time? Who knows!`,
  },
  yellow_drop_stat_item: {
    title: "Yellow Dewdrops",
    message: html`Arm <b>Yellow Sponge Charms</b> to collect <b>Yellow Dewdrops</b> in your tank, then pour it all out to attract mice carrying <b>Garden Essences</b>!<br><br>The poured yellow liquid will give you a <b>luck boost</b> once spilled onto the ground, while the red liquid will give you a <b>power bonus</b>. What happens when you pour both at the same time? Who knows!`,
  },
};
