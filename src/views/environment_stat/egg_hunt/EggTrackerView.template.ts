/*
 * Builds the markup of the egg list: the player's current place on top, then the sections by kind,
 * a card with helpful items, and the sections of other places. Each section is drawn either
 * closed, as a single button, or open, with its eggs and a button for the map or for information.
 * The templates handle no taps themselves; they leave keys, types and hints in data attributes for
 * the view to read. The texts at the end are looked up by the same tip names that the sections
 * carry.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { OwnedItem } from "#models/ownedItem";
import { aquaButton } from "#ui/aqua_button";
import { armButton } from "#ui/armButton";
import { drawing, picture, pictureOf } from "#ui/art";
import { itemTile } from "#ui/item";
import type { Content } from "#utils/markup";
import type { Egg, EggSection, EggSections } from "#views/environment_stat/egg_hunt/eggSections";
import check from "~icons/game-icons/check-mark";
import star from "~icons/gold/round-star";
import spyglass from "~icons/iron/spyglass";
import egg from "~icons/leaf/easter-egg";
import footprint from "~icons/petal/paw-print";
import "./EggTrackerView.css";

/**
 * What the template needs besides the sections. The value of expanded is compared with the keys of
 * the sections, so it has to be one of them, or undefined when all are closed.
 */
interface EggTracker extends EggSections {
  /** Key of the section that is open besides the current one. */
  expanded: string | undefined;
  charms: OwnedItem[];
  shovel: OwnedItem;
}

/**
 * Pictures for sections without a place, which have no thumbnail or header image of their own. The
 * Record type makes the compiler ask for an entry here whenever a new tip is added to EggSection.
 */
const SIGNS: Record<EggSection["tip"], string> = {
  findable: egg,
  recalibration: footprint,
  uniqueEggs: star,
  interfaceEggs: spyglass,
};

export const eggTracker = ({
  current,
  kinds,
  others,
  expanded,
  charms,
  shovel,
}: EggTracker): TemplateResult => {
  // Applies to the kinds and the other places alike. The current section doesn't pass through
  // here: it is drawn open whatever expanded says.
  const section = (each: EggSection) =>
    each.key === expanded ? openSection(each) : closedSection(each);
  return html`
    ${current ? openSection(current, true) : nothing}
    <div class="sections card">${kinds.map(section)}</div>
    ${help(charms, shovel)}
    <h2 class="areas">Eggs in Other Areas</h2>
    <div class="sections card">${others.map(section)}</div>`;
};

/**
 * The check mark appears when both numbers agree: 3/3 has it and 2/3 has not. A section without
 * eggs shows it too, since 0 equals 0.
 */
const amounts = ({ found, total }: EggSection): TemplateResult => html`
  <b class="amounts">${found === total ? drawing(check) : nothing} ${found}/${total}</b>`;

/**
 * The whole closed section is one button. Its data-key is what the view's toggle receives, and
 * also the attribute by which toggle finds the section again after drawing.
 */
const closedSection = (section: EggSection): TemplateResult => html`
  <button type="button" class="sectionTitle ${section.found === section.total ? "completed" : ""}"
    data-key=${section.key} aria-expanded="false">
    ${section.place ? picture(section.place.thumbnail, section.title) : html`<span class="tile">${drawing(SIGNS[section.tip])}</span>`}
    <span class="name">${section.title}</span> ${amounts(section)}
  </button>`;

/**
 * Draws a section with its eggs. The current one differs in three ways: it has a fixed title, its
 * heading is no button and has no data-key, so it can't be folded, and it offers information
 * instead of the map.
 */
function openSection(section: EggSection, isCurrent = false): TemplateResult {
  const { key, title, place, tip, eggs, found, total } = section;
  // Built once because the heading and the button below wrap the same content. The image has an
  // empty alt text since the name stands right beside it.
  const header = html`
    ${place ? html`<img src=${place.mobile_header_large} alt="">` : html`<span class="tile">${drawing(SIGNS[tip])}</span>`}
    <span class="name">${isCurrent ? "Eggs in your current location" : title}</span> ${amounts(section)}`;
  // The list of eggs can be empty although total isn't 0, because total also counts eggs that the
  // catalogue doesn't know. The sentence about no eggs goes by the list. The button at the end
  // leads to the map only for a place where the player is not; otherwise it carries the tip name,
  // which is the key into eggTips.
  return html`
    <section class="eggSection ${isCurrent ? "card current" : ""} ${place ? "ofPlace" : ""} ${found === total ? "completed" : ""}">
      ${
        isCurrent
          ? html`<h2 class="heading">${header}</h2>`
          : html`<button type="button" class="sectionTitle heading" data-key=${key} aria-expanded="true">${header}</button>`
      }
      ${
        eggs.length > 0
          ? html`<div class="eggs">${eggs.map(eggTile)}</div>`
          : html`<p class="none">No Eggs can be found here</p>`
      }
      ${
        place && !isCurrent
          ? aquaButton({
              text: "MAP",
              class_name: "blue small mapButton",
              href: `#/map/${place.environment_id}`,
              aria_label: title,
            })
          : aquaButton({
              text: "INFO",
              class_name: "brown small tipButton",
              data: { tiptype: tip },
              aria_label: title,
            })
      }
    </section>`;
}

/** An egg. Only a player who hasn't found it yet gets a hint. */
const eggTile = ({ type, name, thumbnail, isFound, quantity, hint }: Egg): TemplateResult =>
  itemTile(
    { name, thumbnail, quantity: isFound && quantity > 0 ? quantity : undefined },
    {
      class_name: `egg ${isFound ? "collected" : ""}`,
      data: { type, hint: isFound ? "" : hint || "Nobody knows where it is." },
      mark: isFound && quantity === 0 ? "done" : undefined,
    },
  );

/**
 * Each charm comes with its own arm button, and its type goes along as data so that the view can
 * show the right item. The shovel's quantity is shown even when it is 0.
 */
const help = (charms: readonly OwnedItem[], shovel: OwnedItem): TemplateResult => html`
  <section class="card help">
    <h3>Eggstra Charms</h3>
    <h3>Zurerirori</h3>
    ${charms.map(
      charm => html`
        <div class="charmCell">
          ${itemTile(charm, { class_name: "charm", data: { type: charm.type } })} ${armButton(charm)}
        </div>`,
    )}
    <a class="zurEriroriButton" href="#/tasks/zurerirori">
      ${pictureOf(shovel)} <b>${shovel.quantity}</b>
      <span class="aquaButton gold small"><span class="buttonText">Dig</span></span>
    </a>
  </section>`;

/** Texts for the buttons of the sections. */
export const eggTips: Record<string, [title: string, message: Content] | undefined> = {
  findable: [
    "Location Eggs",
    html`
      <p>Catch mice in your current location to search for its eggs!</p>
      <p>Each egg has its mouse, and each mouse its favourite cheese: the best bait depends on the egg that you want.</p>
      <p>Break the eggs open once you have found them. There is something in every one.</p>`,
  ],
  recalibration: [
    "Event Mouse Eggs",
    html`
      <p>The mice of the spring event roam the whole kingdom, and they carry these eggs with them.</p>
      <p>They need no cheese at all: sooner or later they wander into any trap.</p>`,
  ],
  uniqueEggs: ["Unique Eggs", "These eggs can be found when certain unique criteria is met!"],
  interfaceEggs: [
    "Interface Eggs",
    "A curious hunter can find these eggs without sounding the horn! They can only be found once.",
  ],
};
