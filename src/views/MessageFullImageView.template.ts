import { html, nothing, type TemplateResult } from "lit-html";
import { aquaButton } from "#ui/aqua_button";
import { picture } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { markup } from "#utils/markup";
import "./MessageFullImageView.css";

interface FullImage {
  name: string | undefined;
  /** The side of a torn page that is shown. The page has a button to the other side. */
  page: string | undefined;
  image: string | undefined;
  isTall: boolean;
  isLandscape: boolean;
  /** The page is turning, and its title changes behind the scenes. */
  isTurning: boolean;
  /** The animation that has brought this side to the front. */
  flip: "flipPageLeft" | "flipPageRight" | undefined;
}

export const fullImage = (full: FullImage): TemplateResult => html`
  <div class="titleRow ${full.isTurning ? "turning" : ""}">
    ${full.page && full.page !== "Front Page" ? turnButton("Front") : nothing}
    ${popupTitle(full.page ?? markup(full.name))}
    ${full.page === "Front Page" ? turnButton("Back") : nothing}
  </div>
  <div class="sheet ${full.page ? "tornPage" : ""} ${full.isTall ? "tall" : ""} ${full.isLandscape ? "landscape" : ""} ${full.flip ?? ""}">
    ${picture(full.image, full.name)}
  </div>`;

const turnButton = (side: "Front" | "Back"): TemplateResult =>
  aquaButton({
    text: "➜",
    class_name: `tornPage${side}ButtonSmall small gold`,
    aria_label: `${side} Page`,
  });
