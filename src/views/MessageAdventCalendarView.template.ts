/*
 * Draws the advent calendar as a grid of windows over one picture, or a short notice in its place
 * when the tapped day hasn't come. The markup holds no state: the view passes everything in, and
 * finds the tapped window again through the day in `data-day`. The class names on the buttons
 * matter beyond their looks, because the view binds its taps to them.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { aquaButton } from "#ui/aqua_button";
import { pictureOf } from "#ui/art";
import { type ItemReward, itemRewards } from "#ui/itemRewards";
import { popupTitle } from "#ui/popupTitle";
import type { Content } from "#utils/markup";
import "./MessageAdventCalendarView.css";

/** `gifts`: what the window gave, if it was opened just now. */
export interface Window {
  day: number;
  state: "closed" | "openable" | "loading" | "opened";
  isToday: boolean;
  gifts?: ItemReward[];
}

/**
 * A day in `early` replaces the whole calendar with the notice; the other fields are then ignored.
 */
interface AdventCalendar {
  early: number | undefined;
  /** The address of the window's picture. */
  picture: string;
  hasClaimedAll: boolean;
  windows: Window[];
  /** The list of gifts that lies over the windows. */
  gifts: ItemReward[];
}

/**
 * Four columns by six lines make 24 places, one for each day up to December 24.
 */
const COLUMNS = 4;
const LINES = 6;

export function adventCalendar(calendar: AdventCalendar): TemplateResult {
  if (calendar.early !== undefined)
    return html`
      ${popupTitle("Just a few more days!")}
      <p>You'll be able to open this window on December ${calendar.early}.</p>
      ${aquaButton({ text: "Ok", class_name: "earlyOkButton gold medium fluid" })}`;
  return html`
    ${popupTitle("Advent Calendar")}
    <div class="windows ${calendar.hasClaimedAll ? "allOpen" : ""}" style="--picture: url('${calendar.picture}')">
      ${calendar.windows.map(drawWindow)}
      ${calendar.gifts.length > 0 ? giftList(calendar.gifts) : nothing}
    </div>
    <p class="calendarWords ${calendar.hasClaimedAll ? "wiggles" : ""}">${calendar.hasClaimedAll ? congratulations : advice}</p>`;
}

const advice: Content = html`Open windows every day between <b>Dec 1</b> and <b>Dec 24</b> to collect Advent Chocolates. Open each window on the day to get a <b>bonus gift</b>!`;
const congratulations: Content = html`<b>Congratulations!</b> You have claimed all the goodies for this year's Advent Calendar.<br><b>The Glazy Mouse and friends wish you a happy holiday season!</b>`;

function drawWindow({ day, state, isToday, gifts = [] }: Window, index: number): TemplateResult {
  const x = ((index % COLUMNS) / (COLUMNS - 1)) * 100;
  const y = (Math.floor(index / COLUMNS) / (LINES - 1)) * 100;
  return html`
    <div class="windowFrame" style="--at: ${x}% ${y}%">
      ${
        gifts.length > 0
          ? html`
            <button type="button" class="giftPictures" style="--gifts: ${gifts.length}" data-day=${day} aria-label="Gifts of December ${day}">
              ${gifts.map(gift => pictureOf(gift))}
            </button>`
          : nothing
      }
      <button type="button" class="window ${state} ${isToday ? "today" : ""} ${isToday && state === "openable" ? "inviting" : ""}" data-day=${day} ?disabled=${state !== "openable"}
        aria-busy=${state === "loading"} aria-label="December ${day}: ${state}">${state === "opened" ? nothing : html`<b>${day}</b>`}</button>
    </div>`;
}

const giftList = (gifts: ItemReward[]): TemplateResult => html`
  <div class="giftList card">
    ${itemRewards(gifts)} ${aquaButton({ text: "Ok", class_name: "rewardOkButton gold medium fluid" })}
  </div>`;
