/*
 * Draws the reward track of the brewing event as an ordered list of cards. `brewRewards` maps the
 * steps to `stepCard`, which turns the flags of a step into classes, a sign and a spoken word. The
 * caller must have turned the items into `rewards` beforehand.
 */
import { html, type TemplateResult } from "lit-html";
import type { BrewRewardStep } from "#models/locationStats/halloween_event_location";
import type { OwnedItem } from "#models/ownedItem";
import { drawing } from "#ui/art";
import { itemTile } from "#ui/item";
import { itemInfo } from "#ui/placePieces";
import { popupTitle } from "#ui/popupTitle";
import { markup } from "#utils/markup";
import done from "~icons/game-icons/check-mark";
import locked from "~icons/game-icons/padlock";
import open from "~icons/game-icons/padlock-open";
import "./MessageHalloweenBoilingCauldronRewardsView.css";

interface Step extends BrewRewardStep {
  rewards: OwnedItem[];
}

export const brewRewards = (steps: readonly Step[]): TemplateResult => html`
  ${popupTitle("Halloween Rewards")}
  <ol class="steps boxList">${steps.map(stepCard)}</ol>`;

/**
 * The index counts from 0, so the first card shows 1.
 */
function stepCard(step: Step, index: number): TemplateResult {
  const { num_required, batches, rewards, is_active: isActive, is_complete: isComplete } = step;
  // Flags that are off leave false here, which the filter drops before the join; several classes
  // may stay together.
  const states = [isActive && "active", isComplete && "completed", step.is_locked && "locked"];
  // Completion is tested first, so a step that is both active and complete reads "done". A step
  // that is neither gets the padlock, whatever `is_locked` says.
  const [sign, words] = isComplete
    ? [done, "done"]
    : isActive
      ? [open, "in progress"]
      : [locked, "locked"];
  return html`
    <li class="step panel ${states.filter(Boolean).join(" ")}">
      <b class="number">${index + 1}</b>
      <p>Brew <b>${num_required} ${markup(batches)}</b> of Evil Extract</p>
      <i class="sign" role="img" aria-label=${words}>${drawing(sign)}</i>
      <div class="rewards">${rewards.map(item => itemTile(item, itemInfo(item)))}</div>
    </li>`;
}
