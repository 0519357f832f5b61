/*
 * Builds the tournament card in two forms: one before the start, with the team's size and invite
 * buttons, and one while it runs, with a progress bar and three linked boxes. Both receive the
 * time as finished text and share heading(). Addresses start from linkOf(), which picks the route
 * for a train or a tournament.
 */
import { html, type TemplateResult } from "lit-html";
import type { CurrentTournament } from "#models/UserRecord";
import { aquaButton } from "#ui/aqua_button";
import { progressBar } from "#ui/progressBar";
import { tournamentTile } from "#ui/tournament";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import "./CampTournamentView.css";

export const pendingTournament = (
  tournament: CurrentTournament,
  time: string,
): TemplateResult => html`
  <section class="card tournamentHud pending">
    ${heading(tournament)}
    <p class="time">${time}</p>
    <p class="members caption">
      Team Members <b>${tournament.team_members_in_tournament}/${tournament.max_team_members}</b>
    </p>
    <div class="invites">
      ${aquaButton({ text: "Invite Team", class_name: "inviteTeam green small fluid" })}
      ${aquaButton({ text: "Invite Friends", class_name: "inviteFriend green small fluid" })}
    </div>
  </section>`;

interface Progress {
  time: string;
  /** The part of the tournament that is over, from 0 to 1. */
  elapsed: number;
}

export const activeTournament = (
  tournament: CurrentTournament,
  { time, elapsed }: Progress,
): TemplateResult => {
  // The online count is set against the members in the tournament, not against max_team_members as
  // in the pending form.
  const { rank, score, team_members_online: online, team_members_in_tournament: all } = tournament;
  // For id 7, a tournament gives "#/tournament/detail/7" with "/leaders" and "/mice" below it,
  // while a train gives "#/train/7" for both boxes.
  const link = linkOf(tournament);
  // A train has one page for both.
  const [leaders, mice] = isTrain(tournament) ? [link, link] : [`${link}/leaders`, `${link}/mice`];
  // A rank that is 0 or missing is drawn as "-".
  return html`
    <section class="card tournamentHud active">
      ${heading(tournament)}
      ${progressBar(elapsed, 1, { class_name: "time", text: time })}
      <div class="standing">
        ${box("Rank", rank || "-", leaders)}
        ${box("Points", numberFormat(score), mice)}
        ${box("Online", `${online}/${all}`, link, getOnlineClass(online, all))}
      </div>
    </section>`;
};

const isTrain = ({ tournament_type }: CurrentTournament): boolean => tournament_type === "train";

const linkOf = (tournament: CurrentTournament): string =>
  `#/${isTrain(tournament) ? "train" : "tournament/detail"}/${tournament.tournament_id}`;

/**
 * A list rather than one element, so the tile and the title become direct children of the card.
 */
const heading = (tournament: CurrentTournament): Content => [
  tournamentTile(tournament.tournament_type),
  html`<h2><a class="wide" href=${linkOf(tournament)}>${markup(tournament.name)}</a></h2>`,
];

const box = (label: string, value: Content, href: string, className = ""): TemplateResult =>
  html`<a class="panel ${className}" href=${href}><span class="caption">${label}</span><b class="value">${value}</b></a>`;

/**
 * Full attendance is tested first, so 1 of 1 is green. After that 2 of 5 is yellow, and 1 of 5
 * gets no class.
 */
function getOnlineClass(online: number, all: number): string {
  if (online === all) return "green";
  return online > 1 ? "yellow" : "";
}
