/*
 * Accepts an invitation that the server refuses, and checks that the list is brought up to date
 * all the same.
 */
import { expect, test } from "vitest";
import { readInvitations } from "#models/Invitations";
import { TeamInviteView } from "#views/TeamInviteView";
import { boxes, settled, texts } from "../screen";
import { answer } from "../server";

test("an invitation whose team is no more goes with the refusal", async () => {
  const invitation = (messageId: number, teamname: string) => ({
    messageId,
    messageData: { from: { name: "Al" }, data: { teamid: messageId, teamname } },
  });
  const invites = [invitation(1, "Gone"), invitation(2, "Brie")];
  const { teamNotification } = readInvitations({ teamNotification: invites });
  const { element } = new TeamInviteView({ invites: teamNotification }).render();
  answer("action/team", { error: { code: 400, message: "Gone." } }, { status: 400 });
  // Fetched after the refusal, this list has just the second invitation. That is why "Gone"
  // disappears from the page, while the box still tells the player that accepting failed.
  answer("get/teamtournamentnotification/me", { teamNotification: invites.slice(1) });
  element.querySelector<HTMLElement>(".acceptButton")?.click();
  await settled();
  expect([texts("h2", element), boxes.at(-1)?.title]).toEqual([["Brie"], "Hmm."]);
});
