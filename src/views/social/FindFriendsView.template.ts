import { html, nothing, type TemplateResult } from "lit-html";
import { globals } from "#globals";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { form } from "#ui/form";
import spyglass from "~icons/gold/spyglass";
import "./FindFriendsView.css";

export const findFriends = (userId: number | string | undefined): TemplateResult => html`
  <section class="card">
    <p class="ownNumber"><span class="sign">${drawing(spyglass)}</span> Your Hunter ID <b>${userId}</b></p>
    ${form(
      html`
        <div class="field">
          <label>Search for a friend using their hunter ID.
            <input name="hunterId" type="text" inputmode="numeric" pattern="[0-9]*" maxlength="12" autocomplete="off">
          </label>
        </div>`,
      { text: "Search", class_name: "searchButton gold medium fluid" },
    )}
  </section>
  ${
    globals.communityChatLink
      ? html`
        <section class="card">
          <h2>Find More Friends</h2>
          <p>Share your hunter ID above with other hunters on the Discord server.</p>
          ${aquaButton({
            text: "Join Discord Server",
            class_name: "gold medium fluid",
            href: globals.communityChatLink,
            target: "_blank",
          })}
        </section>`
      : nothing
  }
  ${aquaButton({ text: "Find Friends with Facebook", class_name: "facebookButton blue medium fluid" })}`;
