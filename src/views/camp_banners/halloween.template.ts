/*
 * Renders the Halloween banner: a title with a play button beside it, and a row of two counters
 * for tickets and dust.
 */
import { html } from "lit-html";
import { type CountedItem, counter, eventBanner } from "#templates/views/camp_banners/banner";
import { aquaButton } from "#ui/aqua_button";
import { formatShortHand } from "#utils/MathUtil";
import ghost from "~icons/bone/ghost";
import pumpkin from "~icons/ember/pumpkin-lantern";
import bat from "~icons/night/bat";

/**
 * The short-hand texts replace the default of `counter`, which is the full
 * `numberFormat(quantity)`. The three class names here are what the taps are found by, so rename
 * them together with the selectors.
 */
export const halloweenBanner = ({ ticket, dust }: { ticket: CountedItem; dust: CountedItem }) =>
  eventBanner({
    className: "halloween",
    title: html`Zodure Zuzavuv ${aquaButton({ text: "Play", class_name: "spookyShufflePlayButton gold small" })}`,
    scenery: [pumpkin, bat, ghost],
    content: html`
      <div class="row">
        ${counter("spookyShuffleTicketContainer", ticket, formatShortHand(ticket.quantity))}
        ${counter("spookyShuffleDustContainer", dust, formatShortHand(dust.quantity))}
      </div>`,
  });
