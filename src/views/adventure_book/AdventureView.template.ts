/*
 * Builds the markup of one adventure's page from plain data and keeps no state. adventurePage is
 * the entry: it takes a page record that its caller has already worked out, and lays out the
 * heading card, the offer to switch, the note on the next adventure, the goal groups, the rewards
 * and the description. A part without data is left out. The buttons carry no handlers here, so
 * their class names are the contract with the view that reacts to taps.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { CurrentAdventure } from "#models/Adventure";
import type { AdventureGoalGroup, AdventureRecord } from "#models/AdventureRecord";
import type { EnvironmentRecord } from "#models/EnvironmentModel";
import type { PowerTypeRecord } from "#models/PowerTypeModel";
import { aquaButton } from "#ui/aqua_button";
import { picture } from "#ui/art";
import { itemRow } from "#ui/item";
import { makeGoalData } from "#ui/makeGoalData";
import { cornerMark, type Mark } from "#ui/mark";
import { placeLinks } from "#ui/placeLinks";
import { rewardsOf } from "#ui/rewards";
import { row } from "#ui/row";
import { formatShortHand } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import "./AdventureView.css";

interface AdventurePage {
  adventure: AdventureRecord;
  gender: string | undefined;
  /**
   * For a locked adventure the caller puts a single group of requirements here in place of the
   * goals.
   */
  groups: AdventureGoalGroup[];
  places: Partial<EnvironmentRecord>[];
  powerTypes: Partial<PowerTypeRecord>[];
  /** The player is on another adventure, and can switch to this one. */
  canSwitch: boolean;
  /**
   * Set when this adventure is claimed and the player's current one is still unclaimed; it turns
   * on the link to that one.
   */
  next: CurrentAdventure | undefined;
  /** The reward takes so long that the player may leave. */
  isClaimLate: boolean;
}

/**
 * A status that isn't listed here, such as "available" or "completed", gets no corner mark.
 */
const MARKS: Partial<Record<string, Mark>> = { claimed: "done", locked: "locked" };

export const adventurePage = (page: AdventurePage): TemplateResult => {
  const { status, name, header_image, description, rewards } = page.adventure;
  const mark = MARKS[status];
  // Rewards go in as pairs of type and quantity. If nothing comes back, the whole rewards card is
  // dropped.
  const found = rewardsOf(rewards.map(({ type, qty }) => [type, qty]));
  return html`
    <section class="card adventure ${status}">
      <h2>${markup(name)}</h2>
      <div class="banner">
        ${picture(header_image, "")}
        ${mark ? cornerMark(mark) : nothing}
        ${status === "completed" ? aquaButton({ text: "Claim Reward", class_name: "claimButton gold medium" }) : nothing}
      </div>
      <div class="facts">
        <button type="button" class="panel powerTypes" aria-label="Power types">${powerTypes(page.powerTypes)}</button>
        ${
          page.places.length > 1
            ? html`<button type="button" class="panel environmentSummary"><b>${page.places.length}</b> environments.</button>`
            : page.places.length === 1
              ? html`<div class="panel">${placeLinks(page.places)}</div>`
              : nothing
        }
      </div>
      ${page.isClaimLate ? html`<button type="button" class="closeButton" aria-label="Close"></button>` : nothing}
    </section>
    ${
      page.canSwitch
        ? html`<button type="button" class="card switchAdventure"><span class="aquaButton gold medium fluid">Want to switch to this adventure?</span>
            You will not lose progress in your previous adventure, and can switch back at any time.</button>`
        : nothing
    }
    ${page.next ? completed(page.next) : nothing}
    ${page.groups.map(group => goalGroup(group, page))}
    ${
      found.length > 0
        ? html`<section class="card"><h2>Rewards</h2>
            ${found.map(item => itemRow({ ...item, name: rewardName(item), quantity: undefined }, { text: undefined }))}</section>`
        : nothing
    }
    ${description ? html`<section class="card description">${markup(description)}</section>` : nothing}`;
};

/**
 * The quantity becomes part of the name, and the caller blanks the row's own quantity so that it
 * isn't shown twice. A quantity of 1 gives the bare name, and a missing name counts as empty text.
 */
const rewardName = ({ name = "", quantity }: { name?: string; quantity: number }) =>
  quantity > 1 ? `${formatShortHand(quantity)} ${name}` : name;

/**
 * The type goes into the link's hash route, so a tap leads to the next adventure's page.
 */
const completed = ({ type, name }: CurrentAdventure) => html`
  <a class="card completedAdventure leadsOn" href="#/adventurebook/adventure/${type}">
    <span><b>You've completed this adventure!</b> Your new adventure is <b>${markup(name)}</b>.</span></a>`;

/**
 * Draws one group as a card with a row for each goal. The group's status serves just as a class
 * name, so the empty status of the requirements group does no harm.
 */
function goalGroup(
  { name, goals, status }: AdventureGoalGroup,
  { adventure, gender }: AdventurePage,
) {
  // A claimed adventure ticks off all its goals, whatever status the single goals carry. Otherwise
  // a goal needs the status "complete" to get its mark and the "(done)" text.
  const isClaimed = adventure.status === "claimed";
  return html`
    <section class="card goals ${status}">
      <h2>${markup(name)}</h2>
      ${goals.map(goal => {
        const { text, thumbnail, href } = makeGoalData(goal, gender);
        const isDone = isClaimed || goal.status === "complete";
        const image = html`<span class="goalPicture">${picture(thumbnail, "")}${isDone ? cornerMark("done") : nothing}</span>`;
        const words: Content = html`${text}${isDone ? html`<span class="doneWord"> (done)</span>` : nothing}`;
        return row(image, words, {
          href,
          class_name: `${isDone ? "complete" : ""} ${goal.cssClass}`,
        });
      })}
    </section>`;
}

/** The power types that help. Their names show if there is only one, or in a box of their own. */
export const powerTypes = (
  types: Partial<PowerTypeRecord>[],
  areNamed = types.length === 1,
): TemplateResult =>
  types.length > 0
    ? html`<span class="powerTypeList">${types.map(
        ({ icon, name }) =>
          html`<span><img src=${icon ?? ""} alt=${areNamed ? "" : (name ?? "")}> ${areNamed ? markup(name) : nothing}</span>`,
      )}</span>`
    : html`Your strongest trap!`;

/**
 * The name goes through markup, as in the page's heading, because it may hold markup that plain
 * text would show literally.
 */
export const adventureSelected = (name: string): TemplateResult =>
  html`You have switched your current adventure to "${markup(name)}".`;
