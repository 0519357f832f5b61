/*
 * Renders one tournament invitation for a player with or without a team, taps its accept button,
 * and compares the message of the newest box with the number of requests that went out.
 */
import { expect, test } from "vitest";
import { readInvitations } from "#models/Invitations";
import { UserModel } from "#models/UserModel";
import { TournamentInviteView } from "#views/TournamentInviteView";
import { boxes, settled } from "../screen";
import { answer, requests } from "../server";

const { tournamentNotification: invites } = readInvitations({
  tournamentNotification: [{ messageId: "5", messageData: { data: { tournamentId: 7 } } }],
});

test.each([
  [true, undefined, 1],
  [false, "You need to be in a team to join a tournament", 0],
])(
  "with a team (%s) an invitation can be accepted, else its grey button tells why",
  async (has_hunting_team, message, sent) => {
    answer("action/tournament", {});
    const model = new UserModel({ has_hunting_team });
    const view = new TournamentInviteView({ model, invites });
    // The button can be tapped in both rows: without a team the tap raises a box with the reason
    // and sends nothing, with a team it sends one request and shows no message.
    view.render().element.querySelector<HTMLElement>(".acceptButton")?.click();
    await settled();
    expect([boxes.at(-1)?.message, requests.length]).toEqual([message, sent]);
  },
);
