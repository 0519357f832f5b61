/*
 * Holds the markup of the friend list: friendsList() sets the search bar above the rows and an
 * empty element below them, and noFriends() is the page for a list without anybody, which the gift
 * page shows as well.
 */
import { html, type TemplateResult } from "lit-html";
import type { HunterDescription } from "#models/describeHunter";
import { aquaButton } from "#ui/aqua_button";
import { emptyPage } from "#ui/emptyPage";
import { describedHunter } from "#ui/hunter";
import { searchInputDummy } from "#ui/searchBar";

export const friendsList = (friends: readonly HunterDescription[]): TemplateResult => html`
  <div class="searchBar">${searchInputDummy("wide", "#/search/friends")}</div>
  <div class="hunterSheet">${friends.map(friend => describedHunter(friend))}</div>
  <div class="scrollBottomDetector"></div>`;

export const noFriends = (): TemplateResult =>
  emptyPage("No Friends", {
    text: html`Your friend list is currently empty.<br>Go find some friends!`,
    button: aquaButton({
      text: "Find Friends",
      class_name: "blue medium fluid",
      href: "#/findfriends",
    }),
  });
