/*
 * Draws a tournament's page: the row of tabs, and below it the content of the chosen one.
 * tournamentDetail() decides which tabs are offered, and contentOf() hands the record to the
 * function for the tab. The mice and reward tabs share one layout of titled cards with pictures.
 * All of it is built from the record and the flags passed in, with place details looked up in the
 * global object factory.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import type { Standing, TournamentRecord } from "#models/TournamentRecord";
import { teamSigil } from "#templates/views/social/TeamSigilView";
import { picture } from "#ui/art";
import { emptyPage } from "#ui/emptyPage";
import { placeLinks } from "#ui/placeLinks";
import { row } from "#ui/row";
import { tabRow } from "#ui/tabRow";
import { joinButton, joinedMembers, statusText, tournamentHead } from "#ui/tournament";
import { toShortCountDown } from "#utils/DateUtil";
import { type Content, markup } from "#utils/markup";
import "./TournamentDetailView.css";

interface Page {
  tournament: TournamentRecord;
  tab: string;
  hasJoined: boolean;
}

const TABS = [
  { name: "detail", title: "Details" },
  { name: "mice", title: "Mice" },
  { name: "reward", title: "Rewards" },
];
/**
 * Kept apart from TABS because it is added only for a tournament that is active or complete.
 */
const LEADERS = { name: "leaders", title: "Leaders" };

export const tournamentDetail = (page: Page): TemplateResult => {
  const { tournament, tab } = page;
  const hasBegun = ["active", "complete"].includes(tournament.status);
  return html`${tabRow(hasBegun ? [...TABS, LEADERS] : TABS, tab)} ${contentOf(page)}`;
};

function contentOf({ tournament, tab, hasJoined }: Page): Content {
  if (tab === "mice") return miceTab(tournament);
  if (tab === "reward") return rewardTab(tournament);
  // The details also serve for a tab name that is not known here.
  return tab === "leaders" ? leadersTab(tournament) : detailTab(tournament, hasJoined);
}

function detailTab(tournament: TournamentRecord, hasJoined: boolean): TemplateResult {
  const { status, seconds_remaining, duration, num_teams, environment_id } = tournament;
  const join = joinButton(tournament, hasJoined, { text: "Join", class_name: "joinButton" });
  // "as const" keeps this a pair of label and value; without it the type would widen to an array
  // of strings.
  const time = [
    status === "active" ? "Ends in" : "Starts In",
    toShortCountDown(seconds_remaining),
  ] as const;
  // The keys are the place ids. A missing environment_id gives no places, and an id that the
  // factory doesn't find adds an empty array, which flatMap drops.
  const places = Object.keys(environment_id ?? {}).flatMap(
    id => globals.objectFactory.getEnvironment(id)?.attributes ?? [],
  );
  // A complete tournament gets neither a button nor a countdown; its other facts stay. The card of
  // locations is left out when no place was found.
  return html`
    ${tournamentHead(tournament, {
      ...(status === "complete" ? { button: undefined } : join),
      facts: [
        ...(status === "complete" ? [] : [time]),
        ["Duration", `${duration}h`],
        ["Teams Involved", num_teams],
        ["Status", statusText(tournament)],
      ],
    })}
    ${
      places.length > 0
        ? html`<section class="card places">
            <h3>Tournament Locations</h3>
            ${placeLinks(places)}
            <p class="caption">You must be in these locations to score points</p>
          </section>`
        : nothing
    }
    ${joinedMembers(tournament)}`;
}

/** The mice of a tournament, those that bring most points first. "1 Points" is "1 Point". */
const miceTab = ({ mice }: TournamentRecord): Content =>
  [...mice]
    .reverse()
    .map(group =>
      pictures(
        group.name.replace(/\D/g, "") === "1" ? group.name.slice(0, -1) : group.name,
        group.mice,
      ),
    );

/**
 * Rewards keep the order of the record, unlike the mice, which are reversed.
 */
const rewardTab = ({ reward }: TournamentRecord): Content =>
  reward.map(({ title, items }) => pictures(title, items));

const pictures = (title: string, rows: { name: string; thumb: string }[]): TemplateResult => html`
  <section class="card">
    <h2>${markup(title)}</h2>
    ${rows.map(({ name, thumb }) => row(picture(thumb, name), markup(name)))}
  </section>`;

/**
 * The position in this list is also the index of the reward: "2nd" is at 1 and takes the second
 * reward's trophy.
 */
const PLACES = ["1st", "2nd", "3rd"];

function leadersTab({ scoreboard, reward }: TournamentRecord): TemplateResult {
  const { rows } = scoreboard;
  if (rows.length === 0) return emptyPage("No Teams involved");
  // The first item of each reward lends its picture. A reward without items leaves undefined but
  // keeps its index, so the later places don't shift.
  const trophies = reward.map(({ items }) => items[0]?.thumb);
  // A rank outside PLACES, such as "4th", gives index -1, and trophies[-1] is undefined, so that
  // team has no trophy.
  return html`
    <section class="card leaders">
      <h2>Teams involved <span>Score</span></h2>
      ${rows.map(row => leader(row, trophies[PLACES.indexOf(row.rank)]))}
    </section>`;
}

/**
 * Points of 0 show as "--", just like missing points. The trophy's alt text is empty because the
 * rank stands beside it.
 */
const leader = (
  { team_id, name, rank, points, emblem }: Standing,
  trophy: string | undefined,
): TemplateResult =>
  row(
    html`<b class="rank">${trophy ? html`<img src=${trophy} alt="">` : nothing} ${rank}</b> ${teamSigil(emblem)}`,
    name,
    { href: `#/team/${team_id}`, side: html`<b class="value">${points || "--"}</b>` },
  );
