/*
 * Draws an event's duration in two sizes from values that are worked out beforehand: a panel with
 * bar, icon and both dates, and a one-line badge. Neither template reads a clock, so the text
 * stays as it is until a view draws again.
 */
import { html, type TemplateResult } from "lit-html";
import { drawing } from "#ui/art";
import { progressBar } from "#ui/progressBar";
import hourglass from "~icons/game-icons/sands-of-time";
import "./DateCountdownView.css";

interface Countdown {
  isShutdown: boolean;
  /** The part of the event that is left, from 0 to 1. */
  part: number;
  icon: string;
  start: string;
  end: string;
  remaining: string;
}

/**
 * `part` goes to the track as the `--part` property and to the bar as a number, so both work from
 * one value.
 */
export const dateCountdown = (countdown: Countdown): TemplateResult => html`
  <section class="dateCountdown panel ${countdown.isShutdown ? "shutdown" : ""}">
    <h3>${drawing(hourglass)} Event Duration</h3>
    <div class="track" style="--part: ${countdown.part}">
      ${progressBar(countdown.part)}
      <span class="icon">${countdown.icon}</span>
    </div>
    <p class="dates"><span>${countdown.start}</span> <b>${countdown.remaining}</b> <span>${countdown.end}</span></p>
  </section>`;

export const dateCountdownMini = (badge: {
  color: string;
  remaining: string;
}): TemplateResult => html`
  <span class="dateCountdownMini" style="background-color: ${badge.color}">
    ${drawing(hourglass)} ${badge.remaining}
  </span>`;
