/*
 * Draws a hunter's identity card: picture, name, title, last activity, team, catch counts,
 * seniority and riches. `idCard` puts it together from three sources: `hunter` for the general
 * attributes, `profile` for the figures of the profile reply, and the title, activity and breed
 * totals that the caller has worked out. The small helpers return pieces of markup or text and
 * keep no state, so a change shows only after a new call.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { ProfileReply } from "#models/HunterProfile";
import type { UserAttributes } from "#models/UserModel";
import { loyaltyBadge } from "#templates/views/social/LoyaltyBadgeView";
import { teamSigil } from "#templates/views/social/TeamSigilView";
import { drawing, pictureOf } from "#ui/art";
import { titleFrame } from "#ui/hunter";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import { toMonthAndDay } from "#utils/toMonthAndDay";
import tick from "~icons/game-icons/check-mark";
import shield from "~icons/game-icons/checked-shield";
import horn from "~icons/gold/hunting-horn";
import medal from "~icons/gold/rank-3";
import coins from "~icons/gold/two-coins";
import "./idCard.css";

/**
 * Only `sn_user_id` and the name are certain; the other attributes may be undefined, which is why
 * `toMediumDate` accepts a missing date.
 */
export type Hunter = Partial<UserAttributes> & { sn_user_id: string; name: string };

export interface IdCard {
  hunter: Hunter;
  profile: ProfileReply;
  isOwn: boolean;
  title: { type: string | undefined; name: string | undefined; icon: string | undefined };
  isOnline: boolean;
  /** The time since the hunter's last visit. */
  lastActive: string;
  numBreeds: number;
  numEventBreeds: number;
}

/**
 * Whether there is a shield comes from `hunter`, but its expiry date from `profile`, so both have
 * to belong to the same hunter. The loyalty badge appears only above level 0.
 */
export const idCard = (card: IdCard): TemplateResult => {
  const { hunter, profile, title } = card;
  const { has_golden_shield, gold, points, signup_date } = hunter;
  const { loyalty_badge_level, years_played } = profile;
  return html`
    <section class="card idCard ${has_golden_shield ? "goldenShield" : ""}">
      <p class="hunterId">
        <a href="#/findfriends">Hunter ID: ${hunter.user_id}</a> ${profile.is_wx_staff ? verified : nothing}
      </p>
      <div class="person">
        ${portrait(card)}
        <div class="about">
          <h2>${hunter.name}</h2>
          <p class="title">
            ${title.icon ? html`<img src=${title.icon} alt="">` : nothing}
            ${markup(title.name)} (${profile.title_percentage}%)
          </p>
          <p class="activity ${card.isOnline ? "online" : ""}">${card.lastActive}</p>
        </div>
      </div>
      ${team(profile, card.isOwn)}
      <dl class="counters">
        ${counter(`${profile.num_breeds_caught}/${card.numBreeds}`, "BREEDS CAUGHT")}
        ${counter(`${profile.num_event_breeds_caught}/${card.numEventBreeds}`, "EVENT BREEDS CAUGHT")}
        ${counter(numberFormat(profile.total_mice_caught), "TOTAL MICE CAUGHT")}
      </dl>
      <div class="years">
        <p>Hunting since<br><b>${toMediumDate(signup_date)}</b></p>
        ${loyalty_badge_level > 0 ? loyaltyBadge({ level: loyalty_badge_level, years: years_played }) : nothing}
        ${figure(horn, numberFormat(profile.num_horn_calls), "horn calls")}
      </div>
      <footer>
        ${figure(coins, numberFormat(gold), "gold")} ${figure(medal, numberFormat(points), "points")}
      </footer>
      ${
        has_golden_shield
          ? html`<p class="shield" aria-label="Golden shield: ${profile.shield_expiry_date}">
              ${drawing(shield)} ${profile.shield_expiry_date}
            </p>`
          : nothing
      }
    </section>`;
};

const verified = html`<span class="verified" role="img" aria-label="Staff">${drawing(tick)}</span>`;

/**
 * On the player's own card the picture leads to the account settings. On others it is a plain span
 * with the same class, so that styles by class fit both.
 */
function portrait({ hunter, isOwn, title }: IdCard): TemplateResult {
  const image = html`${pictureOf(hunter)} ${titleFrame(title.type)}`;
  return isOwn
    ? html`<a class="hunterPicture" href="#/settings/personalinfo" aria-label="Account Information">${image}</a>`
    : html`<span class="hunterPicture">${image}</span>`;
}

/**
 * A hunter without a team still gets a link, to the general team page. The player's own team is
 * addressed as "me" instead of by its id.
 */
function team({ has_team, team_id, team_name, team }: ProfileReply, isOwn: boolean) {
  if (!has_team)
    return html`<a class="team leadsOn" href="#/teamandtournament"><span class="teamSigil"></span> No Team</a>`;
  return html`
    <a class="team leadsOn" href="#/team/${isOwn ? "me" : team_id}">
      ${teamSigil(team.emblem)} <b>${team_name}</b>
    </a>`;
}

const counter = (value: string, caption: string): TemplateResult =>
  html`<div><dd>${value}</dd> <dt>${caption}</dt></div>`;

/**
 * The label adds the unit, which isn't written on the card: the value "1,200" with "gold" is read
 * out as "1,200 gold".
 */
const figure = (sign: string, value: string, unit: string): Content =>
  html`<span class="figure" role="img" aria-label="${value} ${unit}">${drawing(sign)} ${value}</span>`;

/** "Mar 5, 2014". */
function toMediumDate(date: string | undefined): string {
  // The first ten characters are the day and the first four the year: "2014-03-05 10:00:00" gives
  // "2014-03-05", then "Mar 5" and "2014".
  const day = date?.slice(0, 10);
  const words = toMonthAndDay(day);
  // An empty result is passed on as it is, so that it doesn't end up in front of a lone comma.
  return words && `${words}, ${day?.slice(0, 4)}`;
}
