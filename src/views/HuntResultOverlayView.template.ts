import { html, nothing, type TemplateResult } from "lit-html";
import { drawing, picture } from "#ui/art";
import { growth, landmark } from "#ui/silhouettes";
import campfire from "~icons/ember/campfire";
import paw from "~icons/game-icons/flat-paw-print";
import grass from "~icons/game-icons/high-grass";
import jaw from "~icons/own/jaw";
import mouse from "~icons/own/mouse";
import "./HuntResultOverlayView.css";

/** Tells whose hunt this was, when the horn was refused. */
export type Notice = { elapsed: string } & (
  | { kind: "alreadyHunted" }
  | { kind: "linked"; friend: string | undefined; friendPicture: string }
);

interface Scene {
  /** The stages that the hunt has reached, as css classes. */
  phases: string;
  /** The scenery of the place, as `getScenery` names it. */
  scenery: string;
  /** The land goes on at both sides. */
  isWide: boolean;
  footer: string;
  notice: Notice | undefined;
  trap: HTMLElement | undefined;
  /** The footprints of quick mode, which has no scene. */
  footprints: HTMLElement | undefined;
  card: HTMLElement | undefined;
}

export const huntScene = (scene: Scene): TemplateResult => html`
  <div class="resultBox ${scene.footprints ? "quick" : ""} ${scene.phases}" role="dialog">
    <div class="huntingScene">
      ${scene.footprints ? quickScene(scene) : fullScene(scene)}
      <p class="footerText" role="status">${scene.footer}</p>
    </div>
    ${scene.notice ? noticeOf(scene.notice) : nothing}
    <div class="huntingResult">${scene.card}</div>
    <button type="button" class="closeButton closeHuntOverlayButton quickTaps" aria-label="Close"></button>
  </div>`;

/** The scene at dusk. The trap stands on the left, so that the track is in full view. */
const fullScene = ({ scenery, isWide, trap }: Scene): TemplateResult => html`
  <div class="forestClearing" aria-hidden="true">
    ${backdrop(scenery, isWide)}
    ${tufts(FAR_GRASS)}
    <i class="campfire">${drawing(campfire)}</i>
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
    </div>
    <i class="starburst"></i>
    <i class="prowler">${drawing(mouse)}</i>
    <div class="caughtReaction">
      <i class="jaw">${drawing(jaw)}</i><i class="jaw">${drawing(jaw)}</i> <b>Snap!</b>
    </div>
    <p class="stolenCheeseReaction"><b>*nom</b> <b>nom</b> <b>nom</b></p>
    ${tufts(isWide ? [...GRASS, ...GRASS_BESIDE] : GRASS)}
  </div>
  <i class="snapFlash"></i>`;

const quickScene = ({ scenery, isWide, trap, footprints }: Scene): TemplateResult => html`
  <div class="forestClearing" aria-hidden="true">
    ${backdrop(scenery, isWide)}
    <div class="trapBox">${trap}</div>
    ${footprints}
    ${tufts(GRASS)}
  </div>`;

const tufts = (places: readonly Place[]): TemplateResult[] =>
  places.map(
    ([x, y, size]) => html`<i class="grassPatch" style=${at(x, y, size)}>${drawing(grass)}</i>`,
  );

const backdrop = (scenery: string, isWide: boolean): TemplateResult => html`
  <div class="forestEdge">
    <div class="farHills"></div>
    <div class="silhouettes">
      <i style=${at(...LANDMARK)}>${landmark(scenery)}</i>
      ${[...GROWTH, ...(isWide ? GROWTH_BESIDE : [])].map(place => html`<i style=${at(...place)}>${growth(scenery)}</i>`)}
    </div>
    <div class="forestFloor">
      <svg class="troddenPath" viewBox="0 0 32 37"><path d=${TRACK} /></svg>
    </div>
  </div>`;

const noticeOf = (notice: Notice): TemplateResult => html`
  <div class="huntNotice card" role="alert">
    ${
      notice.kind === "linked"
        ? html`<p>You were taken on a hunt <b>${notice.elapsed}</b> ago by:</p>
            <p class="quickerFriend">${picture(notice.friendPicture, notice.friend)} ${notice.friend}</p>`
        : html`<p>You already sounded the horn <b>${notice.elapsed}</b> ago!<br>This was your result...</p>`
    }
  </div>`;

// The place of a thing in rem: from the left and from the bottom of the page to the middle of its foot, and
// its size.
type Place = readonly [x: number, y: number, size: number];

const at = (x: number, y: number, size: number): string =>
  `left: ${x - size / 2}rem; bottom: ${y}rem; width: ${size}rem; height: ${size}rem`;

const LANDMARK: Place = [13.6, 36, 8.5];

const GROWTH: readonly Place[] = [
  [5.5, 36, 7],
  [27, 36, 6],
  [1, 34.6, 11],
  [31, 34.8, 10],
];

const GROWTH_BESIDE: readonly Place[] = [
  [-6, 35.4, 7],
  [-14, 34.2, 10],
  [-18.5, 35, 7],
  [-27, 33.4, 12],
  [38, 35.4, 8],
  [45, 34.6, 7],
  [51, 33.8, 11],
  [59, 33.4, 9],
];

const GRASS: readonly Place[] = [
  [1.5, -1.5, 14],
  [32.5, -2.5, 15],
];

/** Grass behind the trap and the mouse. */
const FAR_GRASS: readonly Place[] = [
  [12.5, 31, 5],
  [31.5, 25, 8],
];

/** The track: trodden earth from the horizon to the trap, in a box 32 wide and 37 high. */
const TRACK =
  "M18.4-1C21 1.4 20.6 4 21.6 6.2C22.6 8.4 22 11 20 15C17 21 12 25 8 37H34C33 27 29 21 27.6 16C26.4 12 27.6 9.6 25.6 6.4C24.2 4 22 2.2 19.8-1Z";

/**
 * Footprints on the track: to the trap, or off to the side. Each print comes after its delay in milliseconds.
 */
const FOOTPRINTS: readonly (readonly [
  x: number,
  y: number,
  size: number,
  degrees: number,
  delay: number,
])[] = [
  [20.3, 34.6, 0.8, 150, 0],
  [21.6, 33, 0.9, 155, 250],
  [22, 30.6, 1, 165, 500],
  [23.6, 28.8, 1.2, 170, 750],
  [23.4, 26.2, 1.3, 185, 1100],
  [25.4, 21.6, 1.5, 185, 0],
  [24.2, 18.8, 1.6, 190, 250],
  [25.6, 15.8, 1.7, 190, 500],
  [26.8, 22.8, 1.5, 80, 0],
  [27.8, 21.4, 1.5, 80, 100],
  [29.2, 23, 1.5, 85, 200],
  [30.3, 21.6, 1.5, 85, 300],
  [31.6, 23.2, 1.5, 88, 400],
  [33, 21.8, 1.5, 90, 500],
];

const GRASS_BESIDE: readonly Place[] = [
  [-13, 14, 11],
  [-22, 27, 7],
  [-27, 3, 14],
  [43, 27, 7],
  [50, 12, 12],
  [60, 1, 14],
];
