/*
 * Draws the calibrator rewards of one type: a row with the player's credits, then a card for each
 * group of choices. The caller has already worked out the state of each choice, and that state
 * decides whether a button to select, a label or a price stands beside it. Both kinds of button
 * carry the reward's index, by which the view's tap handlers find the reward again.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { CalibratorReward } from "#models/KingsCalibrator";
import type { OwnedItem } from "#models/ownedItem";
import { aquaButton } from "#ui/aqua_button";
import { picture } from "#ui/art";
import { itemRow } from "#ui/item";
import { row } from "#ui/row";
import { numberFormat } from "#utils/MathUtil";
import { markup, plainText } from "#utils/markup";
import "./InventoryKingsCalibratorSelectView.css";

interface CalibratorSelect {
  type: string;
  credits: OwnedItem;
  /**
   * Groups and choices are drawn in the order given, so the caller has to sort them. The rank is
   * shown as a heading only for cheese.
   */
  groups: { rank: { name?: string; icon?: string; isOutOfReach: boolean }; choices: Choice[] }[];
}

export interface Choice extends CalibratorReward {
  /** The reward's index on the page. */
  index: number;
  text: string;
  state: "locked" | "owned" | "selected" | "upgraded";
  /** The reward needs a higher title. */
  isOutOfReach: boolean;
}

/**
 * A type without an entry gives undefined, and the credits row then gets no text.
 */
const DESCRIPTIONS: Record<string, string | undefined> = {
  cheese: "Choose a Daily Reward Chest Cheese!",
  gold: "Get more free gold from Daily Reward Chests!",
  gift: "Be able to send and receive more gifts!",
};

export const calibratorSelect = ({
  type,
  credits,
  groups,
}: CalibratorSelect): TemplateResult => html`
  ${itemRow(credits, { class_name: "card credits", text: DESCRIPTIONS[type], side: html`<b>${numberFormat(credits.quantity)}</b>` })}
  ${groups.map(
    ({ rank, choices }) => html`
      <section class="card">
        ${
          type === "cheese"
            ? html`<h2 class=${rank.isOutOfReach ? "disabled" : ""}>${picture(rank.icon, rank.name)} ${markup(rank.name)}</h2>`
            : nothing
        }
        ${choices.map(choice =>
          row(picture(choice.img, choice.name), markup(choice.text), {
            class_name: choice.isOutOfReach ? "disabled" : "",
            side: button(choice, credits),
          }),
        )}
      </section>`,
  )}`;

/**
 * Owned and locked choices get a button. The two other states are final here and get only a label.
 */
function button(
  { index, state, cost, text, isOutOfReach }: Choice,
  credits: OwnedItem,
): TemplateResult {
  // The reward's text may hold markup, which a label for screen readers can't show.
  const name = plainText(text);
  if (state === "owned")
    return aquaButton({
      text: "Select",
      class_name: "selectButton small fluid green",
      data: { index },
      aria_label: name,
    });
  if (state !== "locked")
    return html`<span class="state good">${state === "selected" ? "Selected" : "Upgraded"}</span>`;
  // Having exactly the cost is enough: with a cost of 50, 50 credits leave the button enabled and
  // 49 make it "disabled tooDear". A title that is too low comes first and gives plain "disabled",
  // whatever the credits.
  const isTooDear = credits.quantity < cost;
  return aquaButton({
    text: html`${numberFormat(cost)} ${picture(credits.thumbnail, "")}`,
    class_name: `unlockButton small fluid gold ${isOutOfReach ? "disabled" : isTooDear ? "disabled tooDear" : ""}`,
    data: { index },
    aria_label: `Unlock for ${cost} King's Credits: ${name}`,
  });
}
