/*
 * Renders the Chrome Bit banner: a title with countdown, a progress bar towards the second
 * voucher, a button and the two vouchers. The event's state picks the banner's class and the
 * button's look and label together, while the shutdown changes the title and adds a class.
 */
import { html, type TemplateResult } from "lit-html";
import { eventBanner } from "#templates/views/camp_banners/banner";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { progressBar } from "#ui/progressBar";
import { numberFormat } from "#utils/MathUtil";
import ticket from "~icons/bone/ticket";
import balloon from "~icons/cloth/air-balloon";
import check from "~icons/game-icons/check-mark";
import coins from "~icons/gold/coins";
import "./zavirChromeBit.css";

interface ZavirChromeBit {
  /** "claim", "complete" or another word: bits are still wanted. */
  state: string;
  isShutdown: boolean;
  found: number;
  /** The number of bits for the second voucher. */
  wanted: number;
  /** Whether each of the two vouchers has been claimed. */
  claimed: boolean[];
  bits: number;
  countdown: HTMLElement;
}

/**
 * The first word styles the banner, the second holds the button's classes, the third is its label.
 */
const FACES: Record<string, [className: string, button: string, text: string] | undefined> = {
  claim: ["claim", "claim gold", "Claim"],
  complete: ["completed", "shoppe green", "Shoppe"],
};

export function zavirChromeBitBanner(event: ZavirChromeBit): TemplateResult {
  // A state without an entry in `FACES` gets the blue "Info" button, so new words from the event
  // need no change here.
  const [className, button, text] = FACES[event.state] ?? ["recover", "info blue", "Info"];
  const { found, wanted } = event;
  // The bar's text is capped: 25 found of 20 wanted reads "20/20". Vouchers are numbered by their
  // place in `claimed`, from 1. The number of bits is shown for the class "completed", which
  // belongs to the state "complete"; the two words differ.
  return eventBanner({
    className: `zavirChromeBit ${className} ${event.isShutdown ? "shutdown" : ""}`,
    title: html`${event.isShutdown ? "Exchange your Chrome Bits!" : "It's Raining Chrome!"} ${event.countdown}`,
    scenery: [balloon, coins],
    content: html`
      <div class="row">
        ${progressBar(found, wanted, { text: `${Math.min(found, wanted)}/${wanted}` })}
        ${aquaButton({ text, class_name: `zavirChromeBitButton ${button} small` })}
      </div>
      <p class="vouchers">
        ${event.claimed.map(
          (isClaimed, index) => html`
            <span class="voucher ${isClaimed ? "claimed" : ""}">
              ${drawing(isClaimed ? check : ticket)} Voucher ${index + 1}
            </span>`,
        )}
        ${className === "completed" ? html`<span>Chrome Bits: <b>${numberFormat(event.bits)}</b></span>` : ""}
      </p>`,
  });
}
