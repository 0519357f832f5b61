/*
 * Draws the page of the Royal Challenges: a header with the bonus luck, an optional promotion, and
 * a card for each week that unfolds into its challenges. The status of a challenge decides nearly
 * everything about its row: the text, the side, the progress bar and whether it can be picked.
 * Week and index travel together in the data of rows and claim buttons, so that a tap can be
 * traced back to its challenge. Two smaller pieces stand apart: the page for when the event is
 * over, and the list of places for a mouse.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { DonationRewardRecord } from "#models/DonationRewardModel";
import type { EnvironmentRecord } from "#models/EnvironmentModel";
import type { SuperSeptemberChallenge } from "#models/events/superSeptember";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture, pictureOf } from "#ui/art";
import { emptyPage } from "#ui/emptyPage";
import { placeLinks } from "#ui/placeLinks";
import { progressBar } from "#ui/progressBar";
import { row } from "#ui/row";
import { type Content, markup } from "#utils/markup";
import challenge from "~icons/things/challenge";
import done from "~icons/things/challenge-done";
import locked from "~icons/things/challenge-locked";
import "./SuperSeptemberView.css";

export interface Challenge extends SuperSeptemberChallenge {
  /**
   * Names the challenge within its week; alone it is not unique across weeks.
   */
  index: number;
  /** The status from the record, or "titleLocked". */
  status: string;
  /** The mouse's picture. */
  picture: string | undefined;
  /** The title that the challenge requires. */
  title: string | undefined;
}

export interface Week {
  week: number;
  /** False for later weeks, whose rewards nobody knows yet. */
  isKnown: boolean;
  isOpen: boolean;
  /**
   * Passed in rather than counted here; weekCard compares it with the number of challenges.
   */
  completed: number;
  challenges: Challenge[];
}

interface ChallengesPage {
  luck: number;
  promotion: Partial<DonationRewardRecord> | undefined;
  weeks: Week[];
}

export const challengesPage = ({ luck, promotion, weeks }: ChallengesPage): TemplateResult => html`
  <header class="card kings">
    <span class="banner">${drawing(challenge)}</span>
    <div>
      <h2>Royal Challenges</h2>
      <p>Complete challenges to earn bonus luck!</p>
      <p class="luck">Current Bonus Luck: <b>${luck}</b></p>
    </div>
    <button type="button" class="helpButton" aria-label="Help"></button>
  </header>
  ${
    promotion
      ? row(pictureOf(promotion), markup(promotion.name), {
          class_name: "card promotion",
          href: `#/shops/premium/${promotion.donation_reward_type_id}`,
          text: "This week's promotion!",
        })
      : nothing
  }
  ${weeks.map(weekCard)}`;

const weekCard = ({ week, isKnown, isOpen, completed, challenges }: Week): TemplateResult => {
  // The length check keeps an empty week from counting as done, since 0 completed would equal 0
  // challenges. With 5 challenges, 4 completed keeps the normal sign and 5 brings the done one.
  const isDone = isKnown && challenges.length > 0 && completed === challenges.length;
  return html`
    <section class="card week ${isKnown ? "" : "locked"} ${isOpen ? "expanded" : ""}">
      <button type="button" class="weekButton" data-week=${week} aria-expanded=${isOpen}>
        <span class="sign">${drawing(isDone ? done : isKnown ? challenge : locked)}</span>
        <span class="name">Week ${week}</span>
        ${isKnown ? html`<span class="caption">${completed} Completed</span>` : nothing}
      </button>
      ${isOpen ? html`<div class="challenges">${challenges.map(each => challengeRow(each, week))}</div>` : nothing}
    </section>`;
};

function challengeRow(each: Challenge, week: number): TemplateResult {
  const { index, status, name, title, catches, mouse_quantity } = each;
  // Returns early with just the date, so neither the name nor the picture of the mouse is given
  // away. "titleLocked" is a different case: it goes on to a full row that names the title the
  // player lacks.
  if (status === "locked")
    return html`<p class="later"><span class="sign">${drawing(locked)}</span> Unlocks on ${each.date}</p>`;
  // A titleLocked row gets no week and index, so a tap on it has no challenge to refer to. The bar
  // of an active challenge has one step for each mouse: 3 catches of 10 fill 3 of 10 steps.
  return row(picture(each.picture, name, "wood"), markup(name), {
    class_name: `challengeRow ${status} ${status === "titleLocked" ? "disabled" : ""}`,
    data: status === "titleLocked" ? undefined : { week, index },
    text:
      status === "titleLocked"
        ? html`<span class="red">Required Title: <b>${markup(title)}</b></span>`
        : status === "claimed"
          ? html`<span class="state good">Completed!</span>`
          : undefined,
    side: challengeSide(each, week),
    below:
      status === "active"
        ? progressBar(catches, mouse_quantity, { steps: mouse_quantity, class_name: "green" })
        : undefined,
  });
}

/** The button for the reward, or how far the player is. */
function challengeSide(
  { index, status, catches, mouse_quantity }: Challenge,
  week: number,
): Content {
  // Carries the same week and index as the row around it, so the button's own data is enough to
  // tell which reward is claimed.
  if (status === "complete")
    return aquaButton({
      text: "Claim",
      class_name: "claimButton green small",
      data: { week, index },
    });
  if (status === "active") return html`<b class="catches">${catches}/${mouse_quantity}</b>`;
  // Any other status, such as "titleLocked", leaves the side empty.
  return status === "claimed" ? html`<span class="sign">${drawing(done)}</span>` : undefined;
}

/**
 * Holds no data of the player, so one template built at load serves every drawing.
 */
export const endedChallenges = emptyPage("Closed", {
  text: "The Royal Challenges are over. Thanks for taking part!",
});

/**
 * An empty list means that the places aren't known, and gets a sentence of its own instead of a
 * heading with nothing below.
 */
export const foundIn = (places: readonly Partial<EnvironmentRecord>[]): TemplateResult =>
  places.length > 0
    ? html`<p>This mouse can be found in these locations:</p> ${placeLinks(places)}`
    : html`<p>Nobody has told yet where this mouse can be found.</p>`;
