/*
 * Draws the celebration of a promotion: a feast with the hunter and the changing badge above, and
 * a card with newly opened places and the framed hunter below. The former title is optional, and
 * everything that shows a change from old to new depends on it. The feast is an SVG text placed in
 * the image's address, so it is encoded: a raw "#" would cut the address short.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { feast } from "#drawings/feast";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture } from "#ui/art";
import { type Hunter, hunterPicture } from "#ui/hunter";
import { placeScene } from "#ui/placeScene";
import { sceneFrame } from "#ui/scene";
import { markup } from "#utils/markup";
import mouse from "~icons/own/mouse";
import "./LevelUpView.css";

interface Badge {
  type: string;
  name: string | undefined;
  icon: string | undefined;
}

interface Land {
  type: string;
  name: string;
}

interface Promotion {
  hunter: Hunter;
  title?: Badge | undefined;
  /**
   * Left out when there is no lower title. Then the old badge, the first frame and the turning
   * sign between the frames are all missing, and only the new title is seen.
   */
  former?: Badge | undefined;
  /** Places that the title opens. */
  lands: Land[];
}

/**
 * The hunter's friends celebrate. The badge in the hunter's hands turns from the old title's into the new
 * one.
 */
export const levelUp = ({ hunter, title, former, lands }: Promotion): TemplateResult => html`
  <div class="levelUp" role="dialog">
    <div class="feast">
      <img class="feastPicture" src="data:image/svg+xml,${encodeURIComponent(feast(hunter.sn_user_id))}" alt="">
      <span class="hero">${hunterPicture(hunter)}</span>
      <div class="crest ${title?.type ?? ""}">
        ${former ? html`<span class="former">${picture(former.icon, former.name, "medal")}</span>` : nothing}
        <span class="gained">${picture(title?.icon, title?.name, "medal")}</span>
      </div>
      <div class="cloth">
        <h1>Congrats!</h1>
        <p>You've been promoted to:</p>
        <h2 class="newTitle">${markup(title?.name)}</h2>
      </div>
      <span class="guest">${drawing(mouse)}</span>
    </div>
    <section class="card">
      ${lands.length > 0 ? html`<div class="lands">${lands.map(land)}</div>` : nothing}
      <div class="frames">
        ${former ? html`${framed(hunter, former)}<i class="turn"></i>` : nothing} ${framed(hunter, title)}
      </div>
      ${aquaButton({ text: "Great!", class_name: "gold medium fluid button quickTaps" })}
    </section>
  </div>`;

const land = ({ type, name }: Land): TemplateResult =>
  sceneFrame(html`${placeScene(type)}<b>${markup(name)}</b>`);

/**
 * The title's type and icon are spread last, so they replace any that the hunter carries. That way
 * one hunter can be framed twice, once with each title.
 */
const framed = (hunter: Hunter, title?: Badge): TemplateResult =>
  hunterPicture({ ...hunter, titleType: title?.type, titleIcon: title?.icon });
