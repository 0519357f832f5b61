/*
 * Draws the two pages of the account's status: restrictions in force and those that are over. Each
 * page has a sentence of its own for an empty list. Texts of a ban pass through `markup` before
 * they are shown.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { ActiveBan, PastBan } from "#models/AccountRecords";
import { drawing } from "#ui/art";
import { markup } from "#utils/markup";
import laurels from "~icons/leaf/laurels";
import gavel from "~icons/wood/gavel";
import "./AccountStatusView.css";

/**
 * The help card follows in both cases, so the player can reach the FAQ and the staff with or
 * without a restriction.
 */
export const activeBans = (bans: readonly ActiveBan[]): TemplateResult =>
  bans.length > 0
    ? html`
        <div class="card">
          <div class="sentence">${drawing(gavel)}<h2>You have the following account restrictions:</h2></div>
          ${bans.map(activeBan)}
        </div>
        ${help}`
    : html`
        <div class="card">
          <div class="sentence">${drawing(laurels)}<h2>Your account is in <b class="good">good standing</b>.</h2></div>
        </div>
        ${help}`;

/**
 * Only an undefined reason drops its paragraph. For a permanent ban the end date isn't shown, even
 * if the record has one.
 */
const activeBan = (ban: ActiveBan): TemplateResult => html`
  <section class="panel ban">
    <h3>${markup(ban.name)}</h3>
    <p>${markup(ban.description)}</p>
    ${ban.ban_reason === undefined ? nothing : html`<p><span class="caption">Reason:</span><br>${markup(ban.ban_reason)}</p>`}
    <p class="end">${ban.is_permanent ? "This restriction is permanent" : html`This restriction ends on <b>${markup(ban.end_date)}</b>`}</p>
  </section>`;

/**
 * Unlike a ban in force, a past one shows its duration and both of its dates.
 */
export const pastBans = (bans: readonly PastBan[]): TemplateResult => html`
  <div class="card">
    ${
      bans.length > 0
        ? bans.map(
            ban => html`<section class="panel ban">
              <h3>${markup(ban.name)}</h3>
              ${ban.ban_reason === undefined ? nothing : html`<p>Reason: ${markup(ban.ban_reason)}</p>`}
              <p>Duration: ${markup(ban.duration)}</p>
              <p class="caption">${markup(ban.start_date)} to ${markup(ban.end_date)}</p>
            </section>`,
          )
        : html`<p class="sentence">You have no previous account restrictions.</p>`
    }
  </div>`;

/**
 * The two class names are what `AccountStatusView` listens for, so they must change together with
 * its `taps`.
 */
const help = html`
  <div class="card">
    <button type="button" class="faq">All gameplay rules are found in the <b>FAQ</b></button>
    <button type="button" class="contactUs">Do you have any questions or concerns? Feel free to <b>contact us</b></button>
  </div>`;
