/*
 * Draws a train's page from its tournament record: the head with button and facts, then the
 * members who joined. The buttons for inviting appear only for a player who is aboard.
 */
import { html, type TemplateResult } from "lit-html";
import type { TournamentRecord } from "#models/TournamentRecord";
import { aquaButton } from "#ui/aqua_button";
import { joinButton, joinedMembers, statusText, tournamentHead } from "#ui/tournament";
import { toShortCountDown } from "#utils/DateUtil";

/**
 * The head gets a copy whose type is set to "train", so the record itself stays unchanged. A train
 * without a maximum shows a dash: 12 passengers read "12/-".
 */
export const trainPage = (train: TournamentRecord, isAboard: boolean): TemplateResult => html`
  ${tournamentHead(
    { ...train, tournament_type: "train" },
    {
      ...joinButton(train, isAboard, { text: "Board", class_name: "boardButton" }),
      facts: [
        [
          train.status === "active" ? "Ends in" : "Departs in",
          toShortCountDown(train.seconds_remaining),
        ],
        ["Length", `${train.duration}h`],
        ["Team members", train.team_members_in_tournament],
        ["Passengers", `${train.num_participants}/${train.max_participants ?? "-"}`],
        ["Status", statusText(train)],
      ],
      more: isAboard
        ? html`<div class="invites">
            ${aquaButton({ text: "Invite Friends", class_name: "inviteFriend gold small fluid" })}
            ${aquaButton({ text: "Invite Team", class_name: "inviteTeam gold small fluid" })}
          </div>`
        : undefined,
    },
  )}
  ${joinedMembers(train)}`;
