import { html, type TemplateResult } from "lit-html";
import type { HunterDescription } from "#models/describeHunter";
import { aquaButton } from "#ui/aqua_button";
import { emptyPage } from "#ui/emptyPage";
import { describedHunter } from "#ui/hunter";
import { searchInputDummy } from "#ui/searchBar";

/** A friend of the other network. Without a `state` the player can ask for their friendship. */
type Known = HunterDescription & { state?: "Added" | "Sent" | undefined };

export const fbFriends = (friends: readonly Known[]): TemplateResult => html`
  <div class="searchBar">${searchInputDummy("wide", "#/search/fbfriends")}</div>
  <div class="hunterSheet">${friends.map(({ state, ...hunter }) =>
    describedHunter(hunter, {
      side: state
        ? html`<span class="state good">${state}</span>`
        : aquaButton({
            text: "Add",
            class_name: "addButton gold small",
            data: { id: hunter.sn_user_id },
            aria_label: hunter.name,
          }),
    }),
  )}</div>
  <div class="scrollBottomDetector"></div>`;

export const noFBFriends = (): TemplateResult =>
  emptyPage("No Facebook Friends", {
    text: "You have no Facebook Friends that play Zanderfell. Invite them to hunt with you!",
    button: aquaButton({
      text: "Invite Facebook Friends",
      class_name: "inviteButton blue medium fluid",
    }),
  });
