import { html, type TemplateResult } from "lit-html";
import type { FriendAnswer } from "#actions/friends";
import type { HunterDescription } from "#models/describeHunter";
import { answers } from "#ui/answers";
import { aquaButton } from "#ui/aqua_button";
import { emptyPage } from "#ui/emptyPage";
import { describedHunter } from "#ui/hunter";
import "./FriendInvitesView.css";

/** A friend request. `answer`: the answer that the player has just given. */
type Invite = HunterDescription & { answer?: FriendAnswer | undefined };

const GIVEN: Record<FriendAnswer, string> = { accept: "Accepted", ignore: "Ignored" };

export const friendInvites = (invites: readonly Invite[]): TemplateResult => html`
  <div class="hunterSheet">${invites.map(({ answer, ...hunter }) => {
    const data = { id: hunter.sn_user_id };
    return describedHunter(hunter, {
      class_name: answer ? "answered" : "",
      below: answers({
        given: answer && GIVEN[answer],
        isNo: answer === "ignore",
        buttons: answer
          ? []
          : [
              { text: "Ignore", class_name: "ignoreButton red", data },
              { text: "Accept", class_name: "acceptButton gold", data },
            ],
      }),
    });
  })}</div>
  <div class="scrollBottomDetector"></div>`;

export const noInvites = (): TemplateResult =>
  emptyPage("You have no pending friend requests.", {
    button: aquaButton({
      text: "Find Friends",
      class_name: "blue medium fluid",
      href: "#/findfriends",
    }),
  });
