import { html, nothing, type TemplateResult } from "lit-html";
import { drawing, picture } from "#ui/art";
import paw from "~icons/game-icons/flat-paw-print?raw";
import grass from "~icons/game-icons/high-grass?raw";
import lantern from "~icons/game-icons/old-lantern?raw";
import pine from "~icons/game-icons/pine-tree?raw";
import rat from "~icons/game-icons/rat?raw";
import "./HuntResultOverlayView.css";

/** Whose hunt this was, when the horn was refused. */
export type Notice = { elapsed: string } & (
  | { kind: "alreadyHunted" }
  | { kind: "linked"; friend: string | undefined; friendPicture: string }
);

interface Scene {
  /** How far the hunt has come, as css classes. */
  phases: string;
  footer: string;
  notice: Notice | undefined;
  trap: HTMLElement | undefined;
  /** Of quick mode, which has no scene. */
  footprints: HTMLElement | undefined;
  card: HTMLElement | undefined;
}

export const huntScene = (scene: Scene): TemplateResult => html`
  <div class="resultBox ${scene.footprints ? "quick" : ""} ${scene.phases}">
    <div class="huntingScene">
      ${scene.footprints ? quickScene(scene) : fullScene(scene)}
      <p class="footerText" role="status">${scene.footer}</p>
    </div>
    ${scene.notice ? noticeOf(scene.notice) : nothing}
    <div class="huntingResult">${scene.card}</div>
    <button type="button" class="closeButton closeHuntOverlayButton" aria-label="Close"></button>
  </div>`;

/** A clearing at dusk. The trap stands on the left, so that the track is in full view. */
const fullScene = ({ trap }: Scene): TemplateResult => html`
  <div class="forestClearing" aria-hidden="true">
    ${backdrop()}
    <div class="mouseBox">
      ${FOOTPRINTS.map(
        ([x, y, size, turn, delay], index) => html`
          <i class="footprint ${index < 5 ? "coming" : index < 8 ? "arriving" : "leaving"}"
            style="${at(x, y, size)}; --turn: ${turn}deg; --delay: ${delay}ms">${drawing(paw)}</i>`,
      )}
    </div>
    <div class="trapBox">
      <i class="hornEcho"></i><i class="hornEcho"></i><i class="hornEcho"></i>
      <div class="trembling">${trap}</div>
      <div class="caughtReaction"><i class="starburst"></i><b>Snap!</b></div>
    </div>
    <i class="prowler">${drawing(rat)}</i>
    <i class="forestLantern">${drawing(lantern)}</i>
    <p class="stolenCheeseReaction"><b>*nom</b> <b>nom</b> <b>nom</b></p>
    ${GRASS.map(([x, y, size]) => html`<i class="grassPatch" style=${at(x, y, size)}>${drawing(grass)}</i>`)}
  </div>
  <i class="snapFlash"></i>`;

const quickScene = ({ trap, footprints }: Scene): TemplateResult => html`
  <div class="forestClearing" aria-hidden="true">
    ${backdrop()}
    <div class="trapBox">${trap}</div>
    ${footprints}
    ${GRASS.slice(0, 2).map(
      ([x, y, size]) => html`<i class="grassPatch" style=${at(x, y, size)}>${drawing(grass)}</i>`,
    )}
  </div>`;

const backdrop = (): TemplateResult => html`
  <div class="forestEdge">
    ${PINES.map(([x, y, size]) => html`<i class="pineTree" style=${at(x, y, size)}>${drawing(pine)}</i>`)}
    <div class="forestFloor">
      <svg class="troddenPath" viewBox="0 0 32 37"><path d=${TRACK} /></svg>
    </div>
  </div>`;

const noticeOf = (notice: Notice): TemplateResult => html`
  <div class="huntNotice card">
    ${
      notice.kind === "linked"
        ? html`<p>You were taken on a hunt <b>${notice.elapsed}</b> ago by:</p>
            <p class="quickerFriend">${picture(notice.friendPicture, notice.friend)} ${notice.friend}</p>`
        : html`<p>You already sounded the horn <b>${notice.elapsed}</b> ago!<br>This was your result...</p>`
    }
  </div>`;

// Places in rem: from the left and from the bottom of the page to the middle of the foot, and the size.
type Place = readonly [x: number, y: number, size: number];

const at = (x: number, y: number, size: number): string =>
  `left: ${x - size / 2}rem; bottom: ${y}rem; width: ${size}rem; height: ${size}rem`;

const PINES: readonly Place[] = [
  [1.5, 35.2, 14],
  [7, 35.6, 9],
  [11.5, 35.8, 11],
  [16, 36, 6],
  [19.5, 35.9, 8],
  [30, 35.2, 13],
];

const GRASS: readonly Place[] = [
  [1.5, -1.5, 14],
  [32.5, -2.5, 15],
  [-0.5, 25, 8],
  [31.5, 22, 9],
];

/** Trodden earth from the horizon to the trap, in a box 32 wide and 37 high. */
const TRACK =
  "M19.2 .6C21 2 20.6 4 21.6 6.2C22.6 8.4 22 11 20 15C17 21 12 25 8 37H34C33 27 29 21 27.6 16C26.4 12 27.6 9.6 25.6 6.4C24.2 4 22 2.6 20.2 .6Z";

/** The track: to the trap, or off to the side. Each print comes after its delay in milliseconds. */
const FOOTPRINTS: readonly (readonly [
  x: number,
  y: number,
  size: number,
  degrees: number,
  delay: number,
])[] = [
  [20.5, 33.6, 1.3, 140, 0],
  [22.8, 32.6, 1.5, 130, 250],
  [22.6, 30.7, 1.7, 160, 500],
  [25, 29.3, 2, 165, 750],
  [24, 26.8, 2.3, 185, 1100],
  [26.4, 24.2, 2.6, 195, 0],
  [24, 21.3, 2.9, 215, 250],
  [23.8, 17.6, 3.2, 235, 500],
  [26.4, 27.6, 2.2, 70, 0],
  [27.6, 25.9, 2.2, 80, 100],
  [29, 27.9, 2.2, 80, 200],
  [30.3, 26.2, 2.2, 85, 300],
  [31.6, 28.2, 2.2, 85, 400],
  [33, 26.5, 2.2, 90, 500],
];
