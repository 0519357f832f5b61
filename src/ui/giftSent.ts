import { html, type TemplateResult } from "lit-html";
import { picture } from "#ui/art";
import { getProfilePicture } from "#utils/ProfilePictureUtil";
import "./giftSent.css";

/** A gift on its way to a hunter. */
export const giftSent = (thumbnail: string | undefined, snUserId: string): TemplateResult => html`
  <div class="giftSent">${picture(thumbnail)} <i class="way"></i> ${picture(getProfilePicture(snUserId))}</div>`;
