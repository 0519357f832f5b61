/*
 * Draws the two tabs with the invites a player has received and the requests they have sent. Both
 * lists use the same map row and differ in the buttons: an invite can be accepted or declined, a
 * request only cancelled. Each button carries the map's id, which the view reads back when it is
 * tapped.
 */
import { html, type TemplateResult } from "lit-html";
import type { MapInvite, SentJoinRequest } from "#models/TreasureMapRecord";
import { answers } from "#ui/answers";
import { aquaButton } from "#ui/aqua_button";
import { emptyPage } from "#ui/emptyPage";
import { tabRow } from "#ui/tabRow";
import { mapRow } from "#views/treasure_map/mapRow";

interface Page {
  tab: string;
  invites: readonly MapInvite[];
  requests: readonly SentJoinRequest[];
}

/**
 * Only "requests" selects the second list. Every other value of tab, even an empty one, falls back
 * to the invites.
 */
export const invitations = ({ tab, invites, requests }: Page): TemplateResult => html`
  ${tabRow(
    [
      { name: "invites", title: "Invites" },
      { name: "requests", title: "Sent Requests" },
    ],
    tab,
  )}
  ${tab === "requests" ? sentRequests(requests) : waitingInvites(invites)}`;

/**
 * An empty list gives a page with a link to the map tab instead of rows.
 */
const waitingInvites = (invites: readonly MapInvite[]) =>
  invites.length > 0
    ? invites.map(invite)
    : emptyPage("No Invites", {
        text: "You have no invites. Start your own map instead!",
        button: aquaButton({
          text: "Start a Map",
          class_name: "gold medium",
          href: "#/treasuremap/activeMap",
        }),
      });

/**
 * An invite names its owner only by id, so the name is looked up among the map's hunters. If the
 * owner isn't among them, the name is undefined and the row is still built.
 */
const invite = (map: MapInvite) => {
  const data = { id: map.treasure_map_id };
  return mapRow(
    {
      id: map.treasure_map_id,
      name: map.name,
      thumbnail: map.thumbnail,
      owner: { sn_user_id: map.owner_snuid, name: map.hunters[map.owner_snuid]?.name },
      text: html`<b>${map.total_remaining} remaining</b>`,
    },
    {
      below: answers({
        buttons: [
          { text: "Decline", class_name: "declineButton red", data },
          { text: "Accept", class_name: "acceptButton gold", data },
        ],
      }),
    },
  );
};

/**
 * The spread comes first so that the fields after it win. Counts go in as pairs of the present
 * number and the limit: 12 mice caught of 40 gives [12, 40], and 3 hunters on 5 seats gives [3,
 * 5].
 */
const sentRequests = (requests: readonly SentJoinRequest[]) =>
  requests.length > 0
    ? requests.map(map =>
        mapRow(
          {
            ...map,
            id: map.treasure_map_id,
            owner: { sn_user_id: map.owner_snuid, name: map.owner_name },
            mice: [map.mice_caught, map.total_mice],
            hunters: [map.active_hunters, map.max_hunters],
          },
          {
            side: answers({
              buttons: [
                {
                  text: "Cancel",
                  class_name: "cancelButton red",
                  data: { id: map.treasure_map_id },
                },
              ],
            }),
          },
        ),
      )
    : emptyPage("No Requests");
