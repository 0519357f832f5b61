/*
 * Draws the schedule as a list of linked cards, or an empty page when there are no rows. Each card
 * shows the time left, the length, the number of teams and, where it applies, a button to join or
 * leave. The caller supplies the clock and the player's standing, so nothing here reads the time
 * or the model.
 */
import { html, type TemplateResult } from "lit-html";
import type { TournamentRecord } from "#models/TournamentRecord";
import { aquaButton } from "#ui/aqua_button";
import { emptyPage } from "#ui/emptyPage";
import { row } from "#ui/row";
import { tournamentTile } from "#ui/tournament";
import { toShortCountDown } from "#utils/DateUtil";
import { markup } from "#utils/markup";
import "./TournamentView.css";

interface Row {
  tournament: TournamentRecord;
  hasJoined: boolean;
  canJoin: boolean;
}

/** `now`: seconds since 1970. */
export const tournamentSchedule = (rows: readonly Row[], now: number): TemplateResult =>
  rows.length > 0
    ? html`${rows.map(each => tournamentRow(each, now))}`
    : emptyPage("No Tournaments available");

const tournamentRow = ({ tournament, ...standing }: Row, now: number): TemplateResult => {
  const { tournament_id, tournament_type, name, status, duration, num_teams } = tournament;
  return row(tournamentTile(tournament_type), markup(name), {
    class_name: `card ${status}`,
    href: `#/tournament/detail/${tournament_id}`,
    text: html`<b>${timeLine(tournament, now)}</b><br>Length: ${duration}h &nbsp;Teams: ${num_teams}`,
    side: joinOrLeave({ tournament, ...standing }),
  });
};

/**
 * With now at 1000, a pending start at 1090 counts down from 90, while one at 990 reads
 * "Starting..." because the countdown would be negative.
 */
function timeLine({ status, start_time, end_time }: TournamentRecord, now: number): string {
  if (status === "active") return `Ends in: ${toShortCountDown(end_time - now)}`;
  // Any status besides active and pending has no time to tell.
  if (status !== "pending") return "";
  return `Begins in: ${start_time < now ? "Starting..." : toShortCountDown(start_time - now)}`;
}

function joinOrLeave({ tournament, hasJoined, canJoin }: Row): TemplateResult | undefined {
  const data = { id: tournament.tournament_id };
  const aria_label = tournament.name;
  // Checked before the status, so a player who has joined can also leave an active tournament.
  if (hasJoined)
    return aquaButton({
      text: "Leave",
      class_name: "leaveTournamentButton blue small",
      data,
      aria_label,
    });
  if (tournament.status === "active") return undefined;
  // canJoin decides between the classes "gold" and "disabled"; the text is "Join" either way.
  const class_name = `joinTournamentButton small ${canJoin ? "gold" : "disabled"}`;
  return aquaButton({ text: "Join", class_name, data, aria_label });
}
