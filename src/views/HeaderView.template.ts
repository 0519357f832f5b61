import { html, nothing, type TemplateResult } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import { drawing, picture } from "#ui/art";
import { progressBar } from "#ui/progressBar";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import shieldIcon from "~icons/game-icons/checked-shield";
import "./HeaderView.css";

interface Header {
  locationName?: string;
  locationThumbnail?: string;
  /** The place's banner as a css background. */
  banner?: string;
  /** The game has a picture of the place: on a wide page it stands behind the header, instead of the banner. */
  isKnownPlace: boolean;
  title?: string;
  titleIcon?: string;
  isMaxTitle: boolean;
  /** The progress to the next title, in whole percents. */
  titlePercentage: number;
  thumbnail?: string;
  playerName?: string;
  gold?: number;
  points?: number;
  /** The player's picture invites them to fill in their profile. */
  hasProfileHint: boolean;
  back?: boolean;
  backHref?: string;
  horn: HTMLElement;
  forceHunts?: HTMLElement;
}

export const header = (data: Header): TemplateResult => html`
  <div class="headerBody">
    <section class="location ${data.isKnownPlace ? "known" : ""}" style="background-image: var(--own-banner, ${data.banner ?? "none"}), var(--scenery)">
      <button type="button" class="mapButton" aria-label="Map"></button>
      <span class="locationThumbnail">${picture(data.locationThumbnail, data.locationName)}</span>
      <h2 class="locationName">${markup(data.locationName ?? "Location Name")}</h2>
      ${data.forceHunts}
      <div class="hornArea">${data.horn}</div>
    </section>
    <section class="statsBar">
      <button type="button" class="profilePicture ${data.hasProfileHint ? "inviting" : ""}"
        aria-label="Profile">
        ${picture(data.thumbnail, data.playerName)}
        <span class="goldenShield">${drawing(shieldIcon)}</span>
      </button>
      <button type="button" class="titleDetails">
        <span class="titleIcon">${picture(data.titleIcon, data.title, "medal")}</span>
        <span class="titleName">${markup(data.title)}</span>
        ${data.isMaxTitle ? html`<span class="maxTitle">max title</span>` : progress(data.titlePercentage)}
      </button>
      <div class="mainStats">
        <p class="gold">Gold: ${figure(data.gold)}</p>
        <p class="points">Points: ${figure(data.points)}</p>
      </div>
    </section>
  </div>
  ${data.back ? backButton(data.backHref) : nothing}`;

const progress = (percentage: number): TemplateResult => html`
  <span class="titlePercentage">${percentage}%</span>
  ${progressBar(percentage, 100)}`;

/** A number in the header. A new value is a new element, so that it lights up. */
const figure = (value: number | undefined): Content =>
  keyed(value, html`<b class="figure">${numberFormat(value)}</b>`);

const backButton = (href: string | undefined): TemplateResult =>
  href
    ? html`<a class="backButton quickTaps fauxLink" href=${href} aria-label="back"></a>`
    : html`<button type="button" class="backButton quickTaps" aria-label="back"></button>`;
