/*
 * Draws a list of invitations as cards with two answers, or an empty page with the caller's text
 * if there are none.
 */
import { html, type TemplateResult } from "lit-html";
import { answers } from "#ui/answers";
import { emptyPage } from "#ui/emptyPage";
import { pageHead } from "#ui/pageHead";
import type { Data } from "#ui/setData";
import tent from "~icons/bone/camping-tent";
import letter from "~icons/bone/envelope";
import flag from "~icons/cloth/flying-flag";
import pine from "~icons/leaf/pine-tree";
import "./TeamInviteView.css";

interface Invitation {
  title: string;
  text: string;
  /**
   * Both buttons carry the same data, so either handler can tell which invitation was answered.
   */
  data: Data;
  /**
   * Counts as true when left out. When false, the button looks disabled but keeps its acceptButton
   * class and its data, so a tap can still be handled.
   */
  canAccept?: boolean;
}

/** Invitations to teams or to tournaments. */
export const invitations = (rows: readonly Invitation[], none: string): TemplateResult =>
  rows.length > 0 ? html`${head} ${rows.map(invitation)}` : emptyPage(none);

/**
 * Built once when the module loads and shared by each draw, as it depends on no invitation.
 */
const head = pageHead("clearing", [
  [pine, 5, 34, 6.4],
  [pine, 17, 38, 4.8],
  [tent, 84, 22, 8],
  [flag, 68, 30, 5],
  [letter, 40, 10, 7.6],
]);

const invitation = ({ title, text, data, canAccept = true }: Invitation): TemplateResult => html`
  <section class="card">
    <h2>${title}</h2>
    <p>${text}</p>
    ${answers({
      buttons: [
        { text: "Decline", class_name: "declineButton red", data },
        {
          text: "Accept",
          class_name: `acceptButton ${canAccept ? "gold" : "disabled explains"}`,
          data,
        },
      ],
    })}
  </section>`;
