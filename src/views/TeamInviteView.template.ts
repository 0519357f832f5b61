import { html, type TemplateResult } from "lit-html";
import { answers } from "#ui/answers";
import { emptyPage } from "#ui/emptyPage";
import type { Data } from "#ui/setData";
import "./TeamInviteView.css";

interface Invitation {
  title: string;
  text: string;
  data: Data;
  canAccept?: boolean;
}

/** Invitations to teams or to tournaments. */
export const invitations = (rows: readonly Invitation[], none: string): TemplateResult =>
  rows.length > 0 ? html`${rows.map(invitation)}` : emptyPage(none);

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
