/*
 * Draws the three tabs of a team page: the team itself, its members and its tournaments. Each tab
 * is a function of the team's record or activities, and the player's standing decides which
 * buttons appear. The buttons bear class names for the view's handlers, while tournament rows and
 * the edit button are links. The tournaments tab also serves TeamActivityView, which passes in as
 * many rows as it wants drawn.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import type { TeamActivity, TeamRecord } from "#models/TeamRecord";
import { teamSigil } from "#templates/views/social/TeamSigilView";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture } from "#ui/art";
import { emptyPage } from "#ui/emptyPage";
import { hunterRow } from "#ui/hunter";
import { row } from "#ui/row";
import { tabRow } from "#ui/tabRow";
import { tournamentTile } from "#ui/tournament";
import { toShortCountDown } from "#utils/DateUtil";
import { markup } from "#utils/markup";
import cup from "~icons/game-icons/trophy-cup";
import "./TeamView.css";

/** The player's relation to the team. */
interface Standing {
  /**
   * An owner gets the buttons to edit and to invite, and no button to leave.
   */
  isOwner: boolean;
  /**
   * Members do not see the button to join, and those who are not the owner can leave.
   */
  isMember: boolean;
}

/**
 * The order here is the order in the trophy case. Each entry is both an item type and a key into
 * the team's trophies.
 */
const TROPHIES = [
  "tournament_trophy_gold_collectible",
  "tournament_trophy_silver_collectible",
  "tournament_trophy_bronze_collectible",
  "tournament_badge_challenger_collectible",
  "tournament_badge_competitor_collectible",
  "tournament_badge_participant_collectible",
];

export const teamTabs = (active: string): TemplateResult =>
  tabRow(
    [
      { name: "team", title: "Team" },
      { name: "members", title: "Members" },
      { name: "activity", title: "Activity" },
    ],
    active,
  );

/**
 * The members are an object keyed by snuid, not an array, so its keys are counted.
 */
const countMembers = ({ members }: TeamRecord): number => Object.keys(members).length;

/**
 * Empty parts such as a motto or description vanish with their frames, but the trophy section
 * keeps its heading even if the team has no trophies.
 */
export const teamTab = (team: TeamRecord, { isOwner, isMember }: Standing): TemplateResult => html`
  <section class="card teamHead">
    ${teamSigil(team.emblem)}
    <div class="about">
      <h2>${team.name}</h2>
      ${team.motto ? html`<p class="motto">"${team.motto}"</p>` : nothing}
      <p class="size"><b>${countMembers(team)}/${team.member_limit}</b> members</p>
      ${isOwner ? aquaButton({ text: "Edit", class_name: "editButton gold small", href: "#/teamedit" }) : nothing}
    </div>
  </section>
  ${team.opened ? openTeam(isMember) : nothing}
  <section class="card trophyCase">
    <h2>Trophies</h2>
    <div class="trophies">${team.trophies ? TROPHIES.map(type => trophy(type, team)) : nothing}</div>
  </section>
  ${
    team.description
      ? html`<section class="card aboutUs"><h2>About us</h2> <p>${team.description}</p></section>`
      : nothing
  }
  ${
    team.corkboard
      ? aquaButton({ text: "View Cork Board", class_name: "corkboardButton gold medium fluid" })
      : nothing
  }
  ${
    isMember && !isOwner
      ? aquaButton({ text: "Leave Team", class_name: "leaveButton blue medium fluid centered" })
      : nothing
  }`;

/**
 * The notice is for everyone who sees an open team; the button is for those not yet in it.
 */
const openTeam = (isMember: boolean) => html`
  <section class="card openTeam">
    <h2>This is an Open Team!</h2>
    <p>Any hunter who wants to can join this team!</p>
    ${isMember ? nothing : aquaButton({ text: "Join Us", class_name: "joinButton green small" })}
  </section>`;

/**
 * A type that the factory does not know is skipped. A trophy never won counts as 0 and still
 * appears, marked with the class none, so the case shows what can be won.
 */
function trophy(type: string, { trophies }: TeamRecord) {
  const item = globals.objectFactory.getItem(type);
  if (!item) return nothing;
  const { name, thumbnail } = item.attributes;
  const count = trophies?.[type] ?? 0;
  return html`
    <figure class=${count > 0 ? "" : "none"}>
      ${picture(thumbnail, name)}
      <figcaption>${markup(name?.replace("Tournament", ""))}<br>(${count})</figcaption>
    </figure>`;
}

/**
 * The snuid goes into each row's data so that a tap can be traced to its member. Inviting is
 * offered while there is room: with a limit of 5, an owner sees the button at 4 members but not at
 * 5.
 */
export const membersTab = (team: TeamRecord, { isOwner }: Standing): TemplateResult => html`
  <section class="card">
    ${Object.entries(team.members).map(([snuid, member]) =>
      hunterRow(
        {
          sn_user_id: snuid,
          name: member.name,
          titleIcon: member.title.thumbnail,
          isOnline: member.is_online,
        },
        {
          class_name: "member",
          data: { snuid },
          text: markup(member.environment),
          side: html`<span class="caption" aria-label="Tournament: ${member.tournament || "none"}">${drawing(cup)} ${markup(member.tournament || "-")}</span>`,
        },
      ),
    )}
    ${
      isOwner && countMembers(team) < team.member_limit
        ? aquaButton({
            text: "Invite Friends",
            class_name: "inviteButton gold medium fluid",
          })
        : nothing
    }
  </section>`;

/**
 * The element at the end stays even when the list is empty. Rows must keep the class activity,
 * since TeamActivityView hands that selector to its long list.
 */
export const activityTab = (activities: readonly TeamActivity[]): TemplateResult =>
  html`
    ${
      activities.length > 0
        ? activities.map(activity)
        : emptyPage("This team has yet to participate in any activies")
    }
    <div class="scrollBottomDetector"></div>`;

/**
 * The status doubles as a class name for styling. The claim button carries the tournament's id,
 * and without a prize the side of the row stays undefined.
 */
const activity = (activity: TeamActivity): TemplateResult => {
  const { tournament_id, name, status, duration, num_starting_teams, has_prize } = activity;
  return row(tournamentTile(activity.tournament_type), markup(name), {
    class_name: `card activity ${status}`,
    href: `#/tournament/detail/${tournament_id}`,
    text: html`<b>${stateOf(activity)}</b><br>Length: ${duration}h &nbsp;Teams: ${num_starting_teams}`,
    side: has_prize
      ? aquaButton({
          text: "Claim",
          class_name: "claimButton green small",
          data: { id: tournament_id },
        })
      : undefined,
  });
};

/**
 * A finished tournament shows a place, where a rank of 0 or none reads "Unranked". Otherwise the
 * same seconds count down to the start if it is pending, or to the end for any other status.
 */
function stateOf({ status, rank, seconds_remaining }: TeamActivity): string {
  if (status === "complete") return `Place: ${rank || "Unranked"}`;
  return `${status === "pending" ? "Begins" : "Ends"} in: ${toShortCountDown(seconds_remaining)}`;
}
