/*
 * Builds the friends menu from a table of rows, each of which becomes a link with a tinted
 * picture. Only the row for requests depends on the data passed in; the others are fixed.
 */
import { html, type TemplateResult } from "lit-html";
import { drawnTile, type Packed, type Tint } from "#ui/art";
import { linkRow } from "#ui/linkRow";
import letter from "~icons/bone/envelope";
import handshake from "~icons/fur/shaking-hands";
import spyglass from "~icons/gold/spyglass";
import present from "~icons/things/gift";
import sack from "~icons/wood/swap-bag";

/**
 * The order counts, as the rows are taken apart by position. The first three are all strings, so
 * the compiler wouldn't notice if two were swapped.
 */
type Row = readonly [href: string, text: string, caption: string, drawing: Packed, tint: Tint];

export const friendsHub = ({ numInvites }: { numInvites: number }): TemplateResult => {
  // With 3 invites the row reads "Friend Requests (3)"; with 0 it has no number.
  const requests = numInvites > 0 ? `Friend Requests (${numInvites})` : "Friend Requests";
  const rows: Row[] = [
    ["#/friends", "Friends", "View your friend list!", handshake, "moss"],
    ["#/findfriends", "Find Friends", "Find your friends!", spyglass, "sky"],
    ["#/friendinvites", requests, "Add new friends!", letter, "berry"],
    ["#/gifts/list", "Gifts", "Claim your gifts and send to your friends.", present, "gold"],
    ["#/supply", "Supplies", "Send and receive supplies from friends.", sack, "parchment"],
  ];
  return html`<nav class="card" aria-label="Friends">
    ${rows.map(([href, text, caption, drawing, tint]) =>
      linkRow({ href, text, caption, image: drawnTile(drawing, tint) }),
    )}
  </nav>`;
};
