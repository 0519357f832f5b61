import { html, nothing, type TemplateResult } from "lit-html";
import { drawnTile } from "#ui/art";
import { linkRow } from "#ui/linkRow";
import letter from "~icons/bone/envelope?raw";
import shield from "~icons/gold/checked-shield?raw";
import horn from "~icons/gold/hunting-horn?raw";
import trophy from "~icons/things/trophy?raw";

interface Hub {
  hasTeam: boolean;
  hasTeamInvites: boolean;
  hasTournamentInvites: boolean;
}

export const teamsHub = (hub: Hub): TemplateResult => html`
  <nav class="card" aria-label="Teams">
    ${
      hub.hasTeam
        ? linkRow({
            href: "#team",
            text: "Team",
            caption: "View your team!",
            image: drawnTile(shield, "moss"),
          })
        : linkRow({
            href: "#teamedit/create",
            text: "Create Team",
            caption: "Make a team to join Tournaments!",
            image: drawnTile(shield, "moss"),
          })
    }
    ${linkRow({
      href: "#tournament",
      text: "Tournaments",
      caption: "Check and join all available Tournaments",
      image: drawnTile(trophy, "gold"),
    })}
    ${
      hub.hasTeamInvites
        ? linkRow({
            href: "#teaminvite",
            text: "Team Invites",
            caption: "View your team invites!",
            image: drawnTile(letter, "berry"),
          })
        : nothing
    }
    ${
      hub.hasTournamentInvites
        ? linkRow({
            href: "#tournamentinvite",
            text: "Tournaments Invites",
            caption: "View your tournament invites!",
            image: drawnTile(horn, "sky"),
          })
        : nothing
    }
  </nav>`;
