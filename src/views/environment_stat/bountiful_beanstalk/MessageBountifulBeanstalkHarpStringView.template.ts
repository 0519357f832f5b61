/*
 * Draws the popup for choosing how many harp strings to play, and how loudly. A single signed
 * number feeds both number fields, the two volume buttons and the meter, so they can't disagree.
 * The template keeps no state: the view works out the limits and the projected noise and draws
 * again after each change. The fields and volume buttons carry a data-type of "minus" or "plus",
 * from which the view takes the direction.
 */
import { html, type TemplateResult } from "lit-html";
import { live } from "lit-html/directives/live.js";
import type { CastleRoom } from "#models/locationStats/bountiful_beanstalk";
import type { OwnedItem } from "#models/ownedItem";
import {
  quality,
  roomPicture,
} from "#templates/views/environment_stat/bountiful_beanstalk/castleParts";
import { aquaButton } from "#ui/aqua_button";
import { pictureOf } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { cornerCount } from "#ui/tile";
import { clamp } from "#utils/MathUtil";
import "./MessageBountifulBeanstalkHarpStringView.css";

interface Harp {
  strings: OwnedItem;
  /** The number of strings: above 0 they are played loudly, below 0 softly. */
  difference: number;
  /**
   * The most strings that can be played softly, as a positive count. It is compared with a
   * negative difference: with 20 here, the minus button is disabled at -20.
   */
  softest: number;
  loudest: number;
  noise: number;
  /**
   * The noise after playing: the present noise plus the difference.
   */
  projected: number;
  /**
   * The maximum of the noise. The present noise may lie above it.
   */
  most: number;
  total: number;
  /** The way to the next room. */
  away: string;
  here: CastleRoom;
  next: CastleRoom;
  canPlay: boolean;
  error: string;
}

/**
 * Splits the difference over the two fields: -15 shows 15 under "Play Softly" and 0 under "Play
 * Loudly".
 */
export const harp = (data: Harp): TemplateResult => {
  const { strings, difference, softest, loudest, projected, most, canPlay } = data;
  return html`
    ${popupTitle("Play a Tune!")}
    <div class="strings">
      <span class="pictureTile">${pictureOf(strings)} ${cornerCount(strings.quantity)}</span>
      <p><b>Golden Harp String</b><br>Play these to awaken the Giant or put it back to sleep! Play loudly to increase the noise or play softly to decrease it.</p>
    </div>
    <div class="playStyles">
      ${playStyle("Play Softly", "minus", Math.max(0, -difference), softest)}
      ${playStyle("Play Loudly", "plus", Math.max(0, difference), loudest)}
    </div>
    <div class="noiseRow">
      ${volumeButton("minus", "−", "Softer", difference <= -softest)}
      ${meter(data)}
      ${volumeButton("plus", "+", "Louder", difference >= loudest)}
    </div>
    <p><b>Noise: ${projected} / ${most}</b></p>
    <div class="rooms">
      <span>${roomPicture(data.here)} <span>Current Room ${quality(data.here.level)}</span></span>
      <span>${roomPicture(data.next)} <span>Next Room ${quality(data.next.level)}<br>${data.away} away</span></span>
    </div>
    <p>Loot Multiplier: <b>x${data.total}</b></p>
    <p class="error" role="status">${data.error}</p>
    <div class="harpButtons">
      ${aquaButton({ text: "Cancel", class_name: "continueButton medium fluid blue" })}
      ${aquaButton({ text: "Play", class_name: `playHarpButton medium fluid ${canPlay ? "gold" : "disabled explains"}` })}
    </div>`;
};

/**
 * A count of 0 leaves the field empty, so the placeholder shows instead. The live directive
 * compares with what the field really holds: a typed number that was cut down to the limit is
 * replaced even if the rendered value is the same as before.
 */
const playStyle = (
  label: string,
  type: string,
  count: number,
  bound: number,
): TemplateResult => html`
  <label class="panel playStyle ${count > 0 ? "active" : ""}">
    ${label}
    <span><input class="playStyleInput" inputmode="numeric" autocomplete="off" maxlength="6" placeholder="0"
      data-type=${type} .value=${live(count > 0 ? String(count) : "")}> / ${bound}</span>
  </label>`;

const volumeButton = (
  type: string,
  sign: string,
  label: string,
  isDisabled: boolean,
): TemplateResult => html`
  <button type="button" class="volumeButton quickTaps ${isDisabled ? "disabled" : ""}" data-type=${type} aria-label=${label}
    aria-disabled=${isDisabled}>${sign}</button>`;

/** The meter of the noise: the present one, and the change. A finger, a mouse or the keys move its end. */
const meter = ({ noise, projected, most }: Harp): TemplateResult => {
  // Turns a noise level into a percentage of the meter's width. A maximum of 0 is replaced by 1 to
  // avoid dividing by zero, and a level above the maximum stops at 100.
  const part = (level: number): number => clamp((100 * level) / (most || 1), 0, 100);
  // The changed stretch runs from the lower to the higher level, whichever way the noise moves.
  // With noise 40, projected 70 and a maximum of 200 it starts at 20% and is 15% wide.
  const [from, to] = [part(Math.min(noise, projected)), part(Math.max(noise, projected))];
  return html`
    <span class="harpMeter">
      <i class="now" style="width: ${part(noise)}%"></i>
      <i class=${projected > noise ? "more" : "less"} style="left: ${from}%; width: ${to - from}%"></i>
      <input type="range" class="noiseSlider" aria-label="Noise" min="0" max=${most} .value=${live(String(projected))}>
    </span>`;
};
