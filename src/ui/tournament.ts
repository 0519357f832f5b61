import { html, nothing, type TemplateResult } from "lit-html";
import type { TournamentRecord } from "#models/TournamentRecord";
import { aquaButton, type ButtonData } from "#ui/aqua_button";
import { drawnTile } from "#ui/art";
import { hunterTile } from "#ui/hunter";
import { type Content, markup, sentence } from "#utils/markup";
import { ucfirst } from "#utils/StringUtil";
import "./tournament.css";

const train = () => import("~icons/iron/steam-locomotive");
const cup = () => import("~icons/things/trophy");

/** The picture of a tournament or a train, by its type. */
export const tournamentTile = (type: string | undefined): TemplateResult =>
  type === "train" ? drawnTile(train, "steel") : drawnTile(cup, "gold");

type Fact = readonly [name: string, value: Content];

interface Head {
  button: ButtonData | undefined;
  facts: readonly Fact[];
  /** The reason why the player can't join. */
  reason?: string | undefined;
  /** Further content below all that. */
  more?: Content;
}

/** A tournament or a train with its facts, and the button to join or leave it. */
export const tournamentHead = (
  { name, tournament_type }: TournamentRecord,
  { button, facts, reason, more }: Head,
): TemplateResult => html`
  <section class="card tournamentHead">
    <div class="sign">${tournamentTile(tournament_type)} ${button ? aquaButton(button) : nothing}</div>
    <div class="about">
      <h2>${markup(name)}</h2>
      <dl>${facts.map(([label, value]) => html`<dt>${label}</dt> <dd>${value}</dd>`)}</dl>
    </div>
    ${reason ? html`<p class="reason red">${sentence(reason)}</p>` : nothing}
    ${more}
    <button type="button" class="helpButton" aria-label="Help"></button>
  </section>`;

/** The button to join or to leave, and the first of the server's reasons against joining. */
export function joinButton(
  { can_join, reason }: TournamentRecord,
  hasJoined: boolean,
  join: ButtonData,
): { button: ButtonData; reason?: string | undefined } {
  if (hasJoined) return { button: { text: "Leave", class_name: "leaveButton blue small" } };
  const look = can_join ? "gold" : "disabled";
  return {
    button: { ...join, class_name: `${join.class_name} small ${look}` },
    reason: can_join ? undefined : reason[0],
  };
}

/** Members of the player's team who have joined. */
export const joinedMembers = ({ members }: TournamentRecord): Content => {
  const tiles = Object.entries(members).map(([sn_user_id, { name, title }]) =>
    hunterTile({ sn_user_id, name, titleIcon: title.thumbnail }),
  );
  return tiles.length > 0
    ? html`<section class="card joinedMembers"><h3>Joined Team Members</h3> <div class="tiles">${tiles}</div></section>`
    : nothing;
};

/** "active" → "Active". */
export const statusText = ({ status }: TournamentRecord): string => ucfirst(status);
