import { html, nothing, type TemplateResult } from "lit-html";
import { picture, pictureOf } from "#ui/art";
import { row } from "#ui/row";
import type { Content } from "#utils/markup";
import { getProfilePicture } from "#utils/ProfilePictureUtil";
import "./mapRow.css";

interface MapOfOthers {
  id: number;
  name: string;
  thumbnail: string;
  owner: { sn_user_id: string; name: string | undefined };
  /** The number of mice that are caught, and of all. */
  mice?: readonly [number, number];
  hunters?: readonly [number, number];
  text?: Content;
}

/** A map of somebody else in a list. A tap beside the buttons opens it. */
export const mapRow = (
  map: MapOfOthers,
  answer: { side: Content } | { below: Content },
): TemplateResult =>
  row(pictureOf(map, "gold"), map.name, {
    class_name: "card mapOfOthers",
    href: `#/treasuremap/id/${map.id}`,
    text: html`
      <span class="owner">${picture(getProfilePicture(map.owner.sn_user_id), map.owner.name)} ${map.owner.name}</span>
      ${map.mice ? html`<span>Mice Caught: <b>${map.mice[0]} / ${map.mice[1]}</b></span>` : nothing}
      ${map.hunters ? html`<span>Hunters: <b>${map.hunters[0]} / ${map.hunters[1]}</b></span>` : nothing}
      ${map.text ? html`<span>${map.text}</span>` : nothing}`,
    ...answer,
  });
