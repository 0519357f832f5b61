import { html, nothing, type TemplateResult } from "lit-html";
import type { HunterDescription } from "#models/describeHunter";
import { drawing, drawnTile, picture, pictureOf } from "#ui/art";
import { type Row, row } from "#ui/row";
import { type Tile, tappable } from "#ui/tile";
import { FRAMES } from "#ui/titleFrames";
import { profileHref } from "#utils/HunterLinks";
import { markup } from "#utils/markup";
import { getProfilePicture } from "#utils/ProfilePictureUtil";
import "./hunter.css";

/** The fields of a hunter's record that these pieces show. Each screen has its own record of a hunter. */
export interface Hunter {
  sn_user_id: string;
  name: string;
  /** The hunter's picture, where a record tells it; empty: they have none. */
  thumbnail?: string | undefined;
  /** The picture of the hunter's title. */
  titleIcon?: string | undefined;
  /** The type of the hunter's title, whose frame stands round the picture. */
  titleType?: string | undefined;
  isOnline?: boolean;
}

/** The frame round a hunter's picture, which shows their title. */
export const titleFrame = (type = ""): TemplateResult | typeof nothing => {
  const frame = FRAMES[type];
  return frame ? html`<span class="titleFrame">${drawing(frame)}</span>` : nothing;
};

/** Stands for a hunter who doesn't say who they are. */
const cowl = () => import("~icons/cloth/cowled");

export const hunterPicture = ({
  sn_user_id,
  name,
  thumbnail = getProfilePicture(sn_user_id),
  titleIcon,
  titleType,
  isOnline,
}: Hunter): TemplateResult => html`
  <span class="hunterPicture ${isOnline ? "online" : ""}">
    ${thumbnail ? picture(thumbnail, name) : drawnTile(cowl, "night")}
    ${titleFrame(titleType)}
    ${titleIcon ? html`<img class="titleIcon" src=${titleIcon} alt="">` : nothing}
  </span>`;

/** A hunter in a list. A tap opens the hunter's page or, with `data`, does what the screen says. */
export const hunterRow = (hunter: Hunter, more: Row = {}): TemplateResult =>
  row(hunterPicture(hunter), hunter.name, {
    href: more.data ? undefined : profileHref(hunter.sn_user_id),
    ...more,
  });

/** A hunter in a row of several, such as the members of a map. */
export const hunterTile = (hunter: Hunter, more: Tile = {}): TemplateResult =>
  tappable(html`${hunterPicture(hunter)}<span class="name">${hunter.name}</span>`, hunter.name, {
    href: more.data ? undefined : profileHref(hunter.sn_user_id),
    ...more,
    class_name: `hunterTile ${more.class_name ?? ""}`,
  });

/** A hunter in a list, with the place where they are and the time when they were last seen. */
export const describedHunter = (
  { place, lastActive, ...hunter }: HunterDescription,
  more: Row = {},
): TemplateResult =>
  hunterRow(hunter, {
    ...more,
    class_name: `hunterRow ${more.class_name ?? ""}`,
    text: html`
      ${place ? html`<span class="whereabouts">${pictureOf(place)} ${markup(place.name)}</span>` : nothing}
      <span class="lastActive">${lastActive}</span>`,
  });
