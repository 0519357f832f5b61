/*
 * Builds the markup of a mouse's page from one object that holds all its figures, and keeps no
 * state of its own. `mousePage` draws what stays the same whichever tab is open: the heading, the
 * picture, the catches, the reward and the shelf. For the part below the tabs it looks up a
 * function in `CONTENTS` by the current tab and passes it the whole object. The view finds the
 * picture's button by its class `portrait`, so that name must stay the same in both places.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { EnvironmentRecord } from "#models/EnvironmentModel";
import type { MouseRecord } from "#models/MouseModel";
import type { PowerTypeRecord } from "#models/PowerTypeModel";
import type { Badge } from "#models/UserMouseModel";
import { drawing, picture } from "#ui/art";
import { CROWNS } from "#ui/crown";
import { placeLinks } from "#ui/placeLinks";
import { tabRow } from "#ui/tabRow";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import { ucfirst } from "#utils/StringUtil";
import lens from "~icons/game-icons/magnifying-glass";
import star from "~icons/gold/round-star";
import coins from "~icons/things/coins";
import "./MouseView.css";

/**
 * Derived from `TABS`, so a tab added there makes `CONTENTS` fail to compile until it has a
 * function for it.
 */
export type TabName = (typeof TABS)[number]["name"];

/**
 * The mouse's own fields are optional here, so a name or a description may be undefined when it
 * reaches the helpers.
 */
interface Page extends Partial<MouseRecord> {
  groupName: string | null | undefined;
  portrait: string | undefined;
  tab: TabName;
  numCatches: number;
  numMisses: number;
  badge: Badge | "none";
  /**
   * Each crown with the least number of catches that earns it.
   */
  crowns: readonly (readonly [name: Badge, catches: number])[];
  effects: Effect[];
  /** The places where the mouse lives. */
  places: Partial<EnvironmentRecord>[];
  /**
   * A live element and not a template: lit-html puts the node itself into the page, so the same
   * slider stays in use from one render to the next.
   */
  slider: HTMLElement;
}

/** A power type with its effect on the mouse: 3 is best. */
type Effect = Partial<PowerTypeRecord> & { level: number };

/**
 * The index is the effect's level, so the order matters: level 3 reads "Very Effective". A level
 * outside 0 to 3 gets an empty label.
 */
const EFFECTS = ["No effect", "Least Effective", "Effective", "Very Effective"];

const TABS = [
  { name: "description", title: "Description" },
  { name: "statistics", title: "Statistics" },
  { name: "guide", title: "Hunting Guide" },
] as const;

/**
 * A badge of "none" borrows the bronze drawing but keeps "none" as its class, so the styles can
 * tell it from a real bronze crown.
 */
export const mousePage = (page: Page): TemplateResult => html`
  <article>
    <header>
      <h2>${markup(page.name)}</h2>
      ${page.groupName ? html`<p class="caption">of ${markup(page.groupName)}</p>` : nothing}
    </header>
    <div class="exhibit">
      <button type="button" class="portrait ${page.is_landscape ? "landscape" : ""}" aria-label="Enlarge the picture">
        ${picture(page.portrait, page.name)} <span class="lens">${drawing(lens)}</span>
      </button>
      <div class="catches ${page.badge}">
        ${drawing(CROWNS[page.badge === "none" ? "bronze" : page.badge])}
        <b>${numberFormat(page.numCatches)}</b> ${page.numCatches === 1 ? "catch" : "catches"}
      </div>
      <dl class="reward panel">
        <dt class="caption">Reward for <br>Capture</dt>
        <dd>${drawing(coins)} ${numberFormat(page.gold)} <small>gold</small></dd>
        <dd>${drawing(star)} ${numberFormat(page.points)} <small>points</small></dd>
      </dl>
    </div>
    ${tabRow(TABS, page.tab)}
    <div class="tabContent">${CONTENTS[page.tab](page)}</div>
  </article>
  <div class="shelf">${page.slider}</div>`;

const CONTENTS: Record<TabName, (page: Page) => Content> = {
  description: ({ description, places }) => html`
    <p class="story">${markup(description)}</p>
    ${places.length > 0 ? html`<h3>Found in:</h3> ${placeLinks(places)}` : nothing}`,

  // A crown is completed from its threshold on: if it asks for 10 catches, 10 complete it and 9
  // don't.
  statistics: ({ numCatches, numMisses, crowns }) => html`
    <dl class="totals">
      <div class="panel"><dt>Total Catches:</dt> <dd>${numberFormat(numCatches)}</dd></div>
      <div class="panel"><dt>Total Misses:</dt> <dd>${numberFormat(numMisses)}</dd></div>
    </dl>
    <ul class="crowns">
      ${crowns.map(
        ([name, catches]) => html`
          <li class="${name} ${numCatches >= catches ? "completed" : ""}">
            ${drawing(CROWNS[name])}
            <b>${ucfirst(name)} Crown</b> <span class="caption">${catches}+ Catches</span>
          </li>`,
      )}
    </ul>`,

  guide: ({ name, effects }) => html`
    <details class="panel">
      <summary class="leadsOn">Help</summary>
      <p>Shown below is the effectiveness of each power type against the ${markup(name)}.</p>
    </details>
    <ul class="effects">
      ${effects.map(
        effect => html`
          <li>
            ${picture(effect.icon, effect.name, "medal")} <span>${effect.name}</span>
            <span class="effect level${effect.level}" role="img" aria-label=${EFFECTS[effect.level] ?? ""}></span>
          </li>`,
      )}
    </ul>`,
};
