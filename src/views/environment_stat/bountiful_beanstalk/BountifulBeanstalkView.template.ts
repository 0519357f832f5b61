/*
 * Draws the beanstalk and castle screen as lit-html templates and words its explanations and loot
 * texts. The main template takes one flat object that describes either the castle or the stalk, so
 * the smaller templates pick wording and classes from two flags and never read the location stats
 * themselves. The scene comes ready-made from the caller and is placed before the card with the
 * current and the next area. The class names of the buttons are the keys of the view's tap
 * handlers, so both have to change together.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type {
  BeanstalkCastle,
  BeanstalkStep,
  BeanstalkZone,
} from "#models/locationStats/bountiful_beanstalk";
import type { BaitSetting } from "#models/locationStats/folklore_forest";
import type { OwnedItem } from "#models/ownedItem";
import {
  type Area,
  playerPin,
  quality,
  roomPicture,
} from "#templates/views/environment_stat/bountiful_beanstalk/castleParts";
import { baitSettingButton } from "#templates/views/environment_stat/MessageBaitSettingView";
import { aquaButton } from "#ui/aqua_button";
import { drawing, pictureOf } from "#ui/art";
import { type Content, markup } from "#utils/markup";
import { arrayToListString } from "#utils/StringUtil";
import foot from "~icons/iron/barefoot";
import "./BountifulBeanstalkView.css";

interface Beanstalk {
  scene: Content;
  isInCastle: boolean;
  isChase: boolean;
  here: Area;
  next: Area;
  /** The rooms on the way through the castle. */
  path: BeanstalkStep[];
  /** The phase of the giant's stride. */
  stride: string;
  /** The address of the hunter's picture. */
  portrait: string | undefined;
  /** The number of hunts until the next area. */
  hunts: string;
  /** The item that opens the way to the castle, or keeps it quiet. */
  means: OwnedItem;
  baitSetting: BaitSetting;
}

/**
 * An empty path leaves out the castle path altogether, which is how the stalk is drawn. During a
 * chase the next area gets a "disabled" class but no disabled attribute.
 */
export const beanstalk = (data: Beanstalk): TemplateResult => html`
  <section class="stalk scales">
    ${data.scene}
    <div class="card way">
      ${data.path.length > 0 ? castlePath(data) : nothing}
      <button type="button" class="panel plinthButton" aria-label="This ${data.isInCastle ? "room" : "zone"}">
        ${roomPicture(data.here)} ${quality(data.here.level)}
        <span>Here</span>
      </button>
      <button type="button" class="panel nextAreaButton ${data.isChase ? "disabled" : ""}">
        ${roomPicture(data.next)} ${quality(data.next.level)}
        <b>${data.hunts}</b>
      </button>
    </div>
  </section>
  <nav class="stalkButtons">
    ${areaButton(data)}
    ${baitSettingButton(data.baitSetting)}
  </nav>`;

/**
 * The class picks the tap handler as well as the look: harpButton plays, plantVineButton opens the
 * vines. The grey button of a chase keeps its class, because the view answers a tap on the harp
 * with the reason why it can't be played.
 */
const areaButton = ({ isInCastle, isChase, means }: Beanstalk): TemplateResult =>
  aquaButton({
    text: html`${pictureOf(means)} ${isInCastle ? "Play" : "Plant"}`,
    aria_label: isInCastle ? "Play the harp" : "Plant a vine",
    class_name: `${isInCastle ? "harpButton" : "plantVineButton"} medium fluid ${isChase ? "grey" : "gold"}`,
  });

/** The path through the castle. Every second step lies a little lower. The giant's foot marks his room. */
const castlePath = ({ path, isChase, stride, portrait }: Beanstalk): TemplateResult => html`
  <ol class="castlePath ${isChase ? "retreat" : ""}" aria-hidden="true">
    ${path.map(
      ({ state, marker_state, boss_state }) => html`
        <li class=${state}>
          ${boss_state ? html`<i class="giantFoot ${stride}">${drawing(foot)}</i>` : nothing}
          ${marker_state ? playerPin(portrait) : nothing}
        </li>`,
    )}
  </ol>`;

export const roomTitle = ({ name, loot_multiplier }: BeanstalkZone): Content =>
  html`${markup(name)}<br>(x${loot_multiplier} Loot Multiplier)`;

/**
 * Expects singular names, since an "s" is added to each: "Magic Bean" becomes "Magic Beans". The
 * sentence is put together as a string first and goes through markup as a whole, because it
 * contains bold tags.
 */
export const lootText = (names: readonly string[], isNext: boolean, isRoom: boolean): Content =>
  markup(
    `${isNext ? "You will be able to loot" : "You can loot"} ${arrayToListString(names.map(name => `<b>${name}s</b>`))} in ${isNext ? "the next" : "this"} ${isRoom ? "room" : "zone"}!`,
  );

/**
 * A chase replaces the noise figures altogether. Otherwise actual_max is the noise of a catch and
 * actual_min that of a miss.
 */
export const noiseText = ({ is_boss_chase, projected_noise }: BeanstalkCastle): Content =>
  is_boss_chase
    ? html`The Giant is awake and chasing you out of the castle! The loud, heavy stomps are shaking loose <b>twice as much loot</b>!`
    : html`The amount of loot you earn determines how much noise you make per hunt. When the noise hits max, you'll awaken the giant!<br>
        <b>You will make ${projected_noise.actual_max} noise per catch and ${projected_noise.actual_min} noise per miss.</b>`;
