/*
 * Fills the shared event banner with Halloween scenery, two counters and a play button, all from
 * the two items that the caller passes in.
 */
import { html } from "lit-html";
import { aquaButton } from "#templates/snippets/aqua_button";
import { type CountedItem, counter, eventBanner } from "#templates/views/campBanners/banner";
import { formatShortHand } from "#utils/MathUtil";
import bats from "~icons/game-icons/bat?raw";
import ghost from "~icons/game-icons/ghost?raw";
import pumpkin from "~icons/game-icons/pumpkin-lantern?raw";

/**
 * Each counter gets the whole item and, separately, its quantity as short text, so a changed
 * quantity shows only when the banner is drawn again.
 */
export const halloweenBanner = ({ ticket, dust }: { ticket: CountedItem; dust: CountedItem }) =>
  eventBanner({
    className: "halloween",
    title: "Zodure Zuzavuv",
    scenery: [pumpkin, bats, ghost],
    content: html`
      <div class="row">
        ${counter("spookyShuffleTicketContainer", ticket, formatShortHand(ticket.quantity))}
        ${counter("spookyShuffleDustContainer", dust, formatShortHand(dust.quantity))}
        ${aquaButton({ text: "Play", class_name: "spookyShufflePlayButton gold small" })}
      </div>`,
  });
