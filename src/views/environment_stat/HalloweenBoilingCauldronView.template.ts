/*
 * Draws the whole hut from one data object: the scene with its cauldrons, their queues, the
 * supplies, the brewable items and the reward track. Nothing here keeps state or sends requests;
 * buttons carry classes and data attributes by which the view recognises a tap. The final shutdown
 * is passed down as `isFading` and takes the counts of hunts off the pictures. Some pieces are
 * exported because other pages draw the same cauldrons and counts, and the texts of the view's
 * boxes are kept here as well.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type {
  BoilingCauldronLocationStats,
  look,
} from "#models/locationStats/halloween_event_location";
import type { OwnedItem } from "#models/ownedItem";
import { type Brew, type Cauldron, NUMERALS } from "#models/places/boilingCauldrons";
import hut from "#scenes/halloween_event_location";
import kettle from "#scenes/halloween_event_location_cauldron";
import { rezuv } from "#templates/views/MessageCharacterBoxView";
import { aquaButton } from "#ui/aqua_button";
import { armButton } from "#ui/armButton";
import { drawing, drawnTile, pictureOf } from "#ui/art";
import { itemTile } from "#ui/item";
import { itemInfo } from "#ui/placePieces";
import { progressBar } from "#ui/progressBar";
import { sceneFrame, sceneSign } from "#ui/scene";
import { tappable } from "#ui/tile";
import { itemWithName } from "#ui/withName";
import { formatShortHand, numberFormat } from "#utils/MathUtil";
import { type Content, markup, plainText, spaced } from "#utils/markup";
import { pluralize, removeLastWord } from "#utils/StringUtil";
import skull from "~icons/bone/death-skull";
import pot from "~icons/game-icons/cauldron";
import cobweb from "~icons/game-icons/cobweb";
import horn from "~icons/game-icons/hunting-horn";
import arrow from "~icons/game-icons/plain-arrow";
import chest from "~icons/things/chest-open";
import "./HalloweenBoilingCauldronView.css";

/** An item that can be brewed, with what it costs the player. */
export interface Brewing {
  /**
   * The key of the recipe. It goes into data-recipe, comes back with a tap, and is compared with
   * the open tip; it also ends the link to the recipe's own page.
   */
  recipe: string;
  made: OwnedItem;
  ingredient: OwnedItem;
  /**
   * How much of the ingredient the price names. The price is marked as missing if the player has
   * less, so 5 owned of 6 needed is marked and 6 of 6 is not.
   */
  needed: number;
  /** Whether each cauldron has room for it now. */
  fits: [boolean, boolean];
  /** The tip about it is shown. */
  isOpen: boolean;
}

/**
 * All that one drawing needs. The view gathers it anew each time, so nothing in here has to be
 * kept up to date.
 */
interface Hut {
  stats: BoilingCauldronLocationStats;
  look: ReturnType<typeof look>;
  /**
   * `canFinish` is decided by the view, as it depends on the player's reagent and on the shutdown,
   * not on the cauldron alone.
   */
  cauldrons: (Cauldron & { canFinish: boolean })[];
  reagent: OwnedItem;
  incense: OwnedItem;
  /**
   * The order counts: the index of a tier gives its number of skulls.
   */
  tiers: Brewing[];
  finalBrew: Brewing | undefined;
  /**
   * A request to brew is under way, and the brew buttons are disabled meanwhile. This is not the
   * `isBrewing` of a cauldron, which tells whether something boils in that one.
   */
  isBrewing: boolean;
  /**
   * The item is left out because the next reward comes separately, in the form that the tiles can
   * draw.
   */
  track: Omit<BoilingCauldronLocationStats["reward_track"], "item">;
  nextReward: OwnedItem | undefined;
}

/**
 * The number of skulls in the sign of the scene, and the default total for a row of skulls.
 */
const MOST_SPOOKY = 4;

/**
 * The scene comes first, then queues and supplies, then the things to brew, and the rewards last.
 * `stats.is_final_shutdown` is read here once and handed to the cauldrons and queues, so that both
 * drop their counts together. The final brew has a card of its own and is left out if there is
 * none.
 */
export function boilingCauldrons(data: Hut): TemplateResult {
  const { stats, look, cauldrons, finalBrew } = data;
  const isFading = stats.is_final_shutdown;
  return html`
    ${sceneFrame([
      drawing(hut({ ...look, free: true })),
      ...cauldrons.map(cauldron => cauldronLink(cauldron, isFading)),
      html`
        <button type="button" class="helpButton aboutButton" aria-label="About the event"></button>
        <button type="button" class="tipsButton" aria-label="Rezuv's hunting tips">${drawing(rezuv)}</button>`,
      sceneSign(skulls(look.spook, `Spook level: ${look.spook} of ${MOST_SPOOKY}`)),
    ])}
    ${queues(cauldrons, isFading)} ${supplies(data)}
    ${finalBrew ? finalCard(finalBrew, data.isBrewing) : nothing}
    <section class="card tiers">${data.tiers.map((tier, index) => tierColumn(tier, index, data.isBrewing))}</section>
    ${rewardCard(data)}`;
}

/** Skulls for the spookiness. `label` is for a screen reader; without it they are hidden from it. */
const skulls = (lit: number, label?: string, all = MOST_SPOOKY): TemplateResult => html`
  <span class="skulls" role=${label ? "img" : "presentation"} aria-label=${label ?? nothing}>
    ${Array.from({ length: all }, (_, index) => html`<i class=${index < lit ? "lit" : ""}>${drawing(skull)}</i>`)}
  </span>`;

const huntsLeft = (hunts: number): string => `${hunts} ${pluralize("hunt", hunts)} left`;

export const hunts = (count: number): TemplateResult =>
  html`<b class="hunts">${count} ${drawing(horn)}</b>`;

/**
 * The arrow function passes on the item alone. Given directly to map(), pictureOf would get the
 * index as its second argument, where other callers put a class.
 */
const pictures = (items: readonly OwnedItem[]): TemplateResult[] =>
  items.map(item => pictureOf(item));

/** A cauldron, with what it makes above it. */
export const cauldronPicture = (
  { look, yields, isBrewing, hunts: left }: Cauldron,
  isFading = false,
): TemplateResult => html`
  ${drawing(kettle({ brew: look }))}
  <span class="yields">${pictures(yields)}</span>
  ${isBrewing && !isFading ? hunts(left) : nothing}`;

/**
 * The slot counts from 0 and is the index in NUMERALS.
 */
export const nameOf = ({ slot }: Cauldron): string => `Cauldron ${NUMERALS[slot]}`;

/**
 * The text that a screen reader gets for a cauldron. An empty one ends with "empty"; one that
 * boils gives the name of its brew and the hunts left. While the event fades the name stands
 * alone, just as the picture loses its count.
 */
export const describe = (cauldron: Cauldron, isFading = false): string =>
  !cauldron.isBrewing
    ? `${nameOf(cauldron)}: empty`
    : `${nameOf(cauldron)}: ${plainText(cauldron.name)}${isFading ? "" : `, ${huntsLeft(cauldron.hunts)}`}`;

/**
 * The label replaces the pictures inside the link for a screen reader. The link opens the page of
 * this cauldron at its cheese tab.
 */
const cauldronLink = (cauldron: Cauldron, isFading: boolean): TemplateResult => html`
  <a class="cauldron ${cauldron.look}" href="#/tasks/boilingcauldron/brew/${cauldron.slot}/cheese"
    aria-label=${describe(cauldron, isFading)}>${cauldronPicture(cauldron, isFading)}</a>`;

/**
 * As an image with a label, the entry is read out as one piece instead of picture by picture.
 */
export const queuedBrew = (
  { name, yields, hunts: left }: Brew,
  isFading = false,
): TemplateResult => html`
  <span class="queued" role="img" aria-label="${plainText(name)}, ${left} ${pluralize("hunt", left)}">
    ${pictures(yields)} ${isFading ? nothing : hunts(left)}
  </span>`;

/** The queues below the cauldrons, the next brew of each nearest to the middle. */
function queues(cauldrons: Hut["cauldrons"], isFading: boolean): Content {
  // A queue can hold empty places, so its length says nothing; some(Boolean) looks for a real
  // brew. The block is left out only if neither a button nor a queued brew exists for any
  // cauldron. Otherwise every cauldron gets its column, even an empty one, which keeps the columns
  // in step with the cauldrons above.
  if (!cauldrons.some(({ canFinish, queue }) => canFinish || queue.some(Boolean))) return nothing;
  return html`
    <div class="brews">
      ${cauldrons.map(
        cauldron => html`
          <div>
            ${
              cauldron.canFinish
                ? aquaButton({
                    text: "Finish",
                    class_name: "finishButton small fluid green",
                    data: { slot: cauldron.slot },
                    aria_label: plainText(cauldron.name),
                  })
                : nothing
            }
            <ol class="queue" aria-label="Next in ${nameOf(cauldron)}">
              ${cauldron.queue.map(brew =>
                brew ? html`<li>${queuedBrew(brew, isFading)}</li>` : nothing,
              )}
            </ol>
          </div>`,
      )}
    </div>`;
}

/**
 * Two buttons, for the reagent and the incense; the view opens a box for either. From the first
 * shutdown on, the incense counts as spent.
 */
function supplies({ stats, reagent, incense }: Hut): TemplateResult {
  const isOut = stats.is_shutdown || stats.is_final_shutdown;
  // Builds either button. `more` is what stands at its end, and an empty `state` adds no small
  // line below the name.
  const box = (item: OwnedItem, class_name: string, more: Content, state = "") => html`
    <button type="button" class="card supply ${class_name}">
      ${pictureOf(item)}
      <span><b>${spaced(formatShortHand(item.quantity))}</b>${markup(item.name)} ${state ? html`<small>${state}</small>` : nothing}</span>
      ${more}
    </button>`;
  // The shutdown is asked before the fuel, so incense that is still switched on reads "disabled"
  // and not "burning" once it is out.
  return html`
    <div class="supplies">
      ${box(reagent, "reagent", html`<i class="plus" aria-hidden="true">+</i>`)}
      ${box(
        incense,
        `incense ${stats.is_fuel_enabled ? "active" : ""} ${isOut ? "spent" : ""}`,
        isOut ? drawing(cobweb) : nothing,
        isOut ? "disabled" : stats.is_fuel_enabled ? "burning" : "",
      )}
    </div>`;
}

/**
 * The class of a brewable item, tested in this order. With none of the cheese and none of the
 * ingredient it is "locked", whatever fits. With 0 cheese, 12 of the ingredient and fits [false,
 * true] it is "canBrew". With 3 cheese, no ingredient and no room it gets no class.
 */
const standing = ({ made, ingredient, fits }: Brewing): string =>
  made.quantity === 0 && ingredient.quantity === 0 ? "locked" : fits.some(Boolean) ? "canBrew" : "";

/**
 * The tip stands beside the button and not inside it, since it has a link and buttons of its own,
 * which HTML does not allow within a button. `aria-expanded` tells a screen reader whether it is
 * open.
 */
const finalCard = (brewing: Brewing, isBrewing: boolean): TemplateResult => {
  const { recipe, made, ingredient, isOpen } = brewing;
  return html`
    <section class="card finalBrew">
      <button type="button" class="brewable ${standing(brewing)}" data-recipe=${recipe} aria-expanded=${isOpen}
        aria-label="Brew ${plainText(made.name)}: you have ${numberFormat(made.quantity)}">
        ${itemTile(ingredient, { class_name: "ingredient", format: formatShortHand })}
        <i class="becomes">${drawing(arrow)}</i>
        ${itemTile(made)}
        <span class="name">${markup(made.name)}</span>
      </button>
      ${isOpen ? brewTip(brewing, isBrewing) : nothing}
    </section>`;
};

/**
 * The first tier shows one skull, the third shows three, all of them lit, because the total equals
 * the lit number. They have no label and so stay hidden from a screen reader. The visible name
 * loses its last word, while the label of the button keeps the full name. `made.isArmed`
 * highlights the column of the cheese in use.
 */
const tierColumn = (brewing: Brewing, index: number, isBrewing: boolean): TemplateResult => {
  const { recipe, made, ingredient, isOpen } = brewing;
  return html`
    <div class="tier ${made.isArmed ? "active" : ""}">
      ${skulls(index + 1, undefined, index + 1)}
      <button type="button" class="brewable ${standing(brewing)}" data-recipe=${recipe} aria-expanded=${isOpen}
        aria-label="Brew ${plainText(made.name)}: you have ${numberFormat(made.quantity)}">
        ${itemTile(made)}
        <span class="madeName">${markup(removeLastWord(made.name ?? ""))}</span>
        ${itemWithName(ingredient, { class_name: "ingredient" })}
      </button>
      ${armButton(made)}
      ${isOpen ? brewTip(brewing, isBrewing) : nothing}
    </div>`;
};

/** The tip above the tapped item: the price, and a button for each cauldron. */
const brewTip = (
  { recipe, made, ingredient, needed, fits }: Brewing,
  isBrewing: boolean,
): TemplateResult => html`
  <div class="brewTip">
    <h3>${markup(made.name)}
      <a class="info" href="#/tasks/boilingcauldron/recipe/cheese/${recipe}"
        aria-label="About ${plainText(made.name)}">i</a></h3>
    <div class="choice">
      ${NUMERALS.map((numeral, slot) =>
        aquaButton({
          text: html`${drawing(pot)} ${numeral}`,
          class_name: `brewButton small ${fits[slot] && !isBrewing ? "gold" : "disabled"}`,
          data: { slot },
          aria_label: `Brew in Cauldron ${numeral}`,
        }),
      )}
      <p class="price">Cost
        ${itemWithName(
          { ...ingredient, quantity: needed },
          { class_name: ingredient.quantity < needed ? "missing" : "" },
        )}
      </p>
    </div>
  </div>`;

/**
 * The tile has three cases. A next reward is shown without a quantity, because that number is what
 * the player owns and not the size of the reward. A complete track without one shows a chest, and
 * an incomplete one shows no tile. The bar of a complete track is drawn as 1 of 1, so it is full
 * whatever the numbers say; otherwise 30 of 50 gives "30/50".
 */
function rewardCard({ track, nextReward }: Hut): TemplateResult {
  const { can_claim, is_complete, progress, goal } = track;
  return html`
    <section class="card rewardTrack">
      ${
        nextReward
          ? itemTile(
              { ...nextReward, quantity: undefined },
              is_complete ? { mark: "done" } : itemInfo(nextReward),
            )
          : is_complete
            ? tappable(drawnTile(chest, "gold"), "Completed!", { mark: "done" })
            : nothing
      }
      ${progressBar(is_complete ? 1 : progress, is_complete ? 1 : goal, {
        text: is_complete ? "Completed!" : `${progress}/${goal}`,
      })}
      ${aquaButton({ text: "Rewards", class_name: "rewardsButton small blue" })}
      ${
        can_claim
          ? aquaButton({
              text: "Claim Reward",
              class_name: "claimButton medium fluid gold inviting",
            })
          : nothing
      }
    </section>`;
}

/** Texts of the boxes. */
export const texts = {
  // One reagent stands for one hunt, so the count is the number of hunts left. The names may hold
  // markup and pass through markup() for that reason.
  finish: (count: number, reagent: string | undefined, brew: string): Content =>
    html`Use <b>${count} ${markup(reagent)}</b> to instantly finish brewing <b>${markup(brew)}</b>?`,
  tooFew: (count: number) => `You need ${count} Reactive Reagent to instantly finish this brew.`,
  // Shown in place of the switch for the incense, in either phase of the shutdown.
  disabled: (name: string | undefined): Content => html`
    <b>${markup(name)} has been disabled. The spooky mice of the Dodazi Rozavavud are no longer dropping any ingredients.</b>`,
  event: html`
    <p><b>Brew as much Evil Extract as you can before the event ends!</b></p>
    <p><b>Shutdown Phase One: </b>Wednesday, November 2, 2022<br>
      From then on the mice drop no more ingredients. Those that you have can still be brewed, or cashed out in the shops.</p>
    <p><b>Shutdown Phase Two: </b>Wednesday, November 9, 2022<br>
      The cauldrons no longer brew without Reactive Reagent.</p>
    <p><b>The Dodazi Rozavavud Closes: </b>Wednesday, November 16, 2022<br>
      The event ends, and the hut wanders off until next year.</p>
    <p>Whatever is left of your ingredients and your Evil Extract goes with it!</p>`,
  lastDays: html`
    <p><b>Spend your Evil Extract before the Dodazi Rozavavud disappears!</b></p>
    <p>The cauldrons no longer brew while you hunt. Your last ingredients can only be brewed with Reactive Reagent, or cashed out in the shops.</p>
    <p>The last day is <b>Wednesday, November 16</b>.</p>
    <p>Whatever is left of your ingredients and your Evil Extract is gone afterwards!</p>`,
};
