/*
 * Draws the menu of links that leads to the player's team, the tournaments and any waiting
 * invitations. The caller hands over three flags, and the markup depends on nothing else. The
 * links are plain hash addresses, so no tap handler is needed here.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { drawnTile } from "#ui/art";
import { linkRow } from "#ui/linkRow";
import { pageHead } from "#ui/pageHead";
import tent from "~icons/bone/camping-tent";
import letter from "~icons/bone/envelope";
import flag from "~icons/cloth/flying-flag";
import campfire from "~icons/ember/campfire";
import shield from "~icons/gold/checked-shield";
import horn from "~icons/gold/hunting-horn";
import pine from "~icons/leaf/pine-tree";
import trophy from "~icons/things/trophy";

interface Hub {
  /**
   * Decides between two links in the same place: to the existing team, or to the form that founds
   * one.
   */
  hasTeam: boolean;
  /**
   * Without invitations the row is left out altogether, not shown as disabled; the same goes for
   * tournament invitations.
   */
  hasTeamInvites: boolean;
  hasTournamentInvites: boolean;
}

/**
 * The tournaments link is the one row that does not depend on a flag, so a player without a team
 * or invitations still sees two rows.
 */
export const teamsHub = (hub: Hub): TemplateResult => html`
  <nav class="card" aria-label="Teams">
    ${pageHead("clearing", [
      [pine, 6, 34, 6.4],
      [pine, 95, 30, 7.4],
      [flag, 48, 30, 6],
      [tent, 24, 20, 7],
      [tent, 76, 20, 7],
      [campfire, 37, 7, 4],
      [trophy, 59, 6, 6],
    ])}
    ${
      hub.hasTeam
        ? linkRow({
            href: "#/team",
            text: "Team",
            caption: "View your team!",
            image: drawnTile(shield, "moss"),
          })
        : linkRow({
            href: "#/teamedit/create",
            text: "Create Team",
            caption: "Make a team to join Tournaments!",
            image: drawnTile(shield, "moss"),
          })
    }
    ${linkRow({
      href: "#/tournament",
      text: "Tournaments",
      caption: "Check and join all available Tournaments",
      image: drawnTile(trophy, "gold"),
    })}
    ${
      hub.hasTeamInvites
        ? linkRow({
            href: "#/teaminvite",
            text: "Team Invites",
            caption: "View your team invites!",
            image: drawnTile(letter, "berry"),
          })
        : nothing
    }
    ${
      hub.hasTournamentInvites
        ? linkRow({
            href: "#/tournamentinvite",
            text: "Tournaments Invites",
            caption: "View your tournament invites!",
            image: drawnTile(horn, "sky"),
          })
        : nothing
    }
  </nav>`;
