import { html, nothing, type TemplateResult } from "lit-html";
import { picture } from "#ui/art";
import { type Row, row } from "#ui/row";
import { type Tile, tappable } from "#ui/tile";
import { getProfilePicture } from "#utils/ProfilePictureUtil";
import "./hunter.css";

/** Each screen has its own record of a hunter; this much of it shows. */
export interface Hunter {
  sn_user_id: string;
  name: string;
  /** The picture of his title. */
  titleIcon?: string;
  isOnline?: boolean;
}

const portrait = ({ sn_user_id, name, titleIcon, isOnline }: Hunter): TemplateResult => html`
  <span class="hunterPicture ${isOnline ? "online" : ""}">
    ${picture(getProfilePicture(sn_user_id), name)}
    ${titleIcon ? html`<img class="titleIcon" src=${titleIcon} alt="">` : nothing}
  </span>`;

const pageOf = ({ sn_user_id }: Hunter): string => `#/profile/${encodeURIComponent(sn_user_id)}`;

/** A tap opens the hunter's page or, with `data`, does what the screen says. */
export const hunterRow = (hunter: Hunter, more: Row = {}): TemplateResult =>
  row(portrait(hunter), hunter.name, {
    href: more.data ? undefined : pageOf(hunter),
    ...more,
  });

/** The same, for members who stand beside one another. */
export const hunterTile = (hunter: Hunter, more: Tile = {}): TemplateResult =>
  tappable(html`${portrait(hunter)}<span class="name">${hunter.name}</span>`, hunter.name, {
    href: more.data ? undefined : pageOf(hunter),
    ...more,
    class_name: `hunterTile ${more.class_name ?? ""}`,
  });
