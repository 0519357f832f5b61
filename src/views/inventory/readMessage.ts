/*
 * Opens a box with the message stored on an item, or a note pointing to the web when there is
 * none. For the parcel type it adds a button that leads to the supply page for that item.
 */
import { html } from "lit-html";
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import type { ItemModel } from "#models/ItemModel";
import { outsideLink } from "#ui/outsideLink";
import { supplyHref } from "#utils/HunterLinks";
import { markup } from "#utils/markup";

const PARCEL = "passing_parcel_message_item";

/** Shows the message of an item. A parcel can be passed along. */
export function readMessage(item: ItemModel): void {
  const { item_id, type, message } = item.attributes;
  const { webLink, webHost } = globals;
  const elsewhere = html`
    This feature is not currently available on the mobile application! Please visit
    ${webLink ? outsideLink(webLink, webHost || webLink) : "Zanderfell on the web"} to use this feature.`;
  // The text "0" counts as no message, just like an empty or absent one. It needs its own test
  // because a non-empty string is truthy.
  showBox(undefined, message && message !== "0" ? markup(message) : elsewhere, {
    ...(type === PARCEL && {
      extraButtons: [
        {
          buttonText: "Pass Along",
          buttonClassName: "green medium fluid",
          buttonHref: supplyHref({ item_id, back: ["#", "friendscategory"] }),
        },
      ],
    }),
  });
}
