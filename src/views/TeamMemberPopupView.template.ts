/*
 * Draws a member's card with a portrait that links to the profile, the online state and a few
 * facts. The two buttons for the owner appear when the caller says so; the template does not work
 * out that right itself.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { TeamMember } from "#models/TeamRecord";
import { aquaButton } from "#ui/aqua_button";
import { picture } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { profileHref } from "#utils/HunterLinks";
import { markup } from "#utils/markup";
import { getProfilePicture } from "#utils/ProfilePictureUtil";
import "./TeamMemberPopupView.css";

interface Card {
  member: TeamMember;
  /** The player owns the team, and this is another member. */
  canDecide: boolean;
}

/**
 * Optional details are handled one by one: a title without a thumbnail shows no picture, and a
 * member without a tournament gets a dash. Title, environment and tournament pass through markup,
 * while the name goes in as plain text.
 */
export const memberCard = ({ member, canDecide }: Card): TemplateResult => html`
  ${popupTitle(html`${member.title.thumbnail ? html`<img src=${member.title.thumbnail} alt="">` : nothing} ${member.name}`)}
  <a class="portrait" href=${profileHref(member.snuid)} aria-label="View Profile">${picture(getProfilePicture(member.snuid), member.name)}</a>
  <p>${member.is_online ? html`<span class="state good">Online</span>` : html`<span class="state">Offline</span>`}</p>
  <dl>
    <dt>Title</dt> <dd>${markup(member.title.name)}</dd>
    <dt>Environment</dt> <dd>${markup(member.environment)}</dd>
    <dt>Team Activity</dt> <dd>${markup(member.tournament || "-")}</dd>
  </dl>
  ${
    canDecide
      ? html`<div class="buttons">
          ${aquaButton({ text: "Transfer Ownership", class_name: "transferButton red small" })}
          ${aquaButton({ text: "Kick", class_name: "kickButton red small" })}
        </div>`
      : nothing
  }`;
