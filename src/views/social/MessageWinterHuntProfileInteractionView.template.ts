/*
 * Builds the popup of a hunter's winter tree in three forms: the wrapped presents, the opened
 * ones, and the page for sending a present to someone else. The view picks the form and passes in
 * the tree, while the functions here hold no state. The first two share the heading and the
 * buttons. Whether the ceremony has begun is read from the tree's can_open, which changes the
 * texts and the look of the buttons.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import type { OpenedPresent, WinterTree, WrappedPresent } from "#models/events/winterTree";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture, pictureOf } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { row } from "#ui/row";
import { markup } from "#utils/markup";
import ember from "~icons/ember/present";
import gold from "~icons/gold/present";
import ice from "~icons/ice/present";
import leaf from "~icons/leaf/present";
import petal from "~icons/petal/present";
import "./MessageWinterHuntProfileInteractionView.css";

/**
 * Papers repeat by place: the present with index 7 gets the paper at 7 % 5 = 2, which is gold.
 */
const PAPERS = [petal, leaf, gold, ice, ember];
const CEREMONY = "King's Grand Gift Opening Ceremony";

interface Wrapped {
  tree: WinterTree;
  presents: WrappedPresent[];
  /** The present that the player shakes, with the sounds in it. */
  shaken: { index: number; lines: string[]; left: number; top: number } | undefined;
  isOpening: boolean;
}

/**
 * Holds no changing values, so one template serves both forms.
 */
const heading = html`
  <header>
    ${popupTitle("Winter Hunt Presents Received")}
    <p class="caption"><i>From Friends and Teammates</i></p>
  </header>`;

/**
 * The bubble is keyed by the shaken object. The view makes a new object for each tap, so lit
 * builds a new bubble element instead of changing the texts in the old one, even if the same
 * present is tapped twice.
 */
export const wrappedPresents = ({
  tree,
  presents,
  shaken,
  isOpening,
}: Wrapped): TemplateResult => html`
  ${heading} ${tree.can_open ? itIsTime(tree) : beforeCeremony(tree)}
  ${
    presents.length === 0
      ? html`<p>You don't have any presents yet. You can visit other profiles and place a present under their tree!</p>`
      : html`
        <div class="receivedPresents">
          ${presents.map((present, index) => wrapped(present, index, shaken?.index === index))}
          ${shaken ? keyed(shaken, bubble(shaken)) : nothing}
        </div>`
  }
  ${buttons(tree.can_open && presents.length > 0, isOpening)}`;

/**
 * Looks at received_gifts alone, so the line is absent when presents come only from the kingdom's
 * people.
 */
const itIsTime = ({ received_gifts }: WinterTree) =>
  received_gifts.length > 0 ? html`<p><b>It's time to open your presents!</b></p>` : nothing;

const beforeCeremony = ({ gift_opening_ceremony_date }: WinterTree): TemplateResult => html`
  <p>Presents can be received up until the <b>${CEREMONY}</b> begins.</p>
  <p>Come back on <b>${gift_opening_ceremony_date}</b> to open presents left under your tree!</p>`;

/**
 * The index is the place in the whole list, and the view finds the present by it after a tap. The
 * list must therefore have the same order here and there. Presents with an empty sender_thumb show
 * just the paper.
 */
const wrapped = (
  { from, sender_thumb }: WrappedPresent,
  index: number,
  isShaken: boolean,
): TemplateResult => html`
  <button type="button" class="present ${isShaken ? "shaken" : ""}" data-index=${index} aria-label="Present from ${from}">
    ${drawing(PAPERS[index % PAPERS.length] ?? petal)}
    ${sender_thumb ? picture(sender_thumb, from) : nothing}
  </button>`;

/**
 * The last line, which names the giver, is bold and has no break after it. An empty line before it
 * becomes a gap. The position is given in pixels to the style sheet through two custom properties.
 */
const bubble = ({ lines, left, top }: NonNullable<Wrapped["shaken"]>): TemplateResult => html`
  <p class="bubble" role="status" style="--left: ${left}px; --top: ${top}px">
    ${lines.map((line, index) => (index === lines.length - 1 ? html`<b>${line}</b>` : html`${line}<br> `))}
  </p>`;

/**
 * When opening isn't possible, the button stays in place and only its classes differ. The view's
 * tap handler finds it by openAllButton, so that class must be there in either case.
 */
const buttons = (canOpen: boolean, isOpening = false): TemplateResult => html`
  <div class="buttons">
    ${aquaButton({
      text: "Open All",
      class_name: `openAllButton gold medium ${canOpen ? "" : "disabled explains"} ${isOpening ? "busy" : ""}`,
    })}
    ${aquaButton({ text: "Done", class_name: "doneButton blue medium" })}
  </div>`;

/**
 * Special gifts come before the others. The list is a new array, so the tree's own lists stay as
 * they are. Open All remains visible but disabled, as nothing is left to open.
 */
export const openedPresents = (tree: WinterTree): TemplateResult => html`
  ${heading} ${itIsTime(tree)}
  <div class="openedPresents">
    ${[...tree.special_gifts, ...tree.claimed_gifts].map(opened)}
  </div>
  ${buttons(false)}`;

/**
 * Names each sender on a line of their own below the amount and the item.
 */
const opened = ({ thumb, item, total, senders }: OpenedPresent): TemplateResult =>
  row(picture(thumb, item), html`${total} ${markup(item)}`, {
    text: senders.map(({ name }) => html`From: ${name}<br> `),
  });

interface Send {
  tree: WinterTree;
  hunter: { name: string; thumbnail: string };
  href: string;
}

const possessive = (name: string): string => (name.endsWith("s") ? `${name}es'` : `${name}'s`);

/**
 * Only the date of the ceremony comes from the tree; the hour is part of the text. Once can_open
 * is set, the button gets the disabled class, since presents can't be left after the ceremony
 * begins.
 */
export const sendPresent = ({ tree, hunter, href }: Send): TemplateResult => {
  const sent = tree.sent_gifts;
  return html`
    <header class="receiver">
      ${pictureOf(hunter)}
      ${popupTitle(html`Place a Present Under ${possessive(hunter.name)} Winter Tree`)}
    </header>
    <p>The ${CEREMONY} begins on<br><b>${tree.gift_opening_ceremony_date} @ 4:00 PM (UTC)</b></p>
    <p>Presents can no longer be left under trees once the ceremony begins.</p>
    <p><b>Don't delay, gift today!</b></p>
    <div class="panel">
      <h3>Presents you've sent to this hunter:</h3>
      ${
        sent.length > 0
          ? html`<div class="sentPresents">${sent.map(({ thumb, num_sent }) => html`<span>${picture(thumb)} <b>${num_sent}</b></span>`)}</div>`
          : html`<p>You have not sent any presents to this hunter yet.</p>`
      }
    </div>
    <p class="caption"><i>It costs <b>${tree.wrapping_gold_cost} gold</b> to wrap and send a present<br>Presents come from your inventory</i></p>
    ${aquaButton({ text: "Send a Present", class_name: `gold medium fluid ${tree.can_open ? "disabled" : ""}`, href })}`;
};
