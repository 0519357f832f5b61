/*
 * Draws a floor of the castle: the scene with its giant, the meter of the noise and the
 * embellishments in use. The noise drives the look: a full meter cracks the floor, and the chase
 * by the boss opens a hole in it. `castleScene` works out these two states and hands them to the
 * meter as one, so that scene and meter agree.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { BeanstalkCastle, look } from "#models/locationStats/bountiful_beanstalk";
import type { OwnedItem } from "#models/ownedItem";
import place from "#scenes/bountiful_beanstalk";
import { forestScene } from "#templates/views/environment_stat/FolkloreForestView";
import { drawing, pictureOf } from "#ui/art";
import { clamp } from "#utils/MathUtil";
import { type Content, plainText } from "#utils/markup";
import "./BountifulBeanstalkCastleView.css";

interface CastleFloor {
  /**
   * The whole look goes to the drawing of the place, and its `giant` is also a class of the floor.
   */
  look: ReturnType<typeof look>;
  castle: BeanstalkCastle;
  /** The explanation of the noise, if the player has asked for it. */
  noise: Content;
  /**
   * `type` ends up in `data-type`, by which a tap can tell the buttons apart. An empty list leaves
   * out the whole row.
   */
  embellishments: { type: string; name: string; item: OwnedItem }[];
}

export function castleScene(data: CastleFloor): TemplateResult {
  const { castle, look, embellishments } = data;
  // The chase takes precedence over the noise: during it the floor has the class `hole` even at
  // 100 percent. Both cases get the drawn cracks and the full meter.
  const { is_boss_chase: isChase, noise_level_percent } = castle;
  const isFull = noise_level_percent >= 100;
  return forestScene(
    html`
      <div class="castleFloor ${isChase ? "hole" : isFull ? "crack" : ""} ${look.giant}">
        ${drawing(place(look))}
        ${isChase || isFull ? cracks : nothing}
      </div>`,
    noiseMeter(data, isChase || isFull),
    embellishments.length > 0
      ? html`
        <div class="embellishments">
          ${embellishments.map(
            ({ type, name, item }) => html`
              <button type="button" class="embellishment" data-type=${type} aria-label=${plainText(name)}>
                ${pictureOf(item, "gold")}
              </button>`,
          )}
        </div>`
      : nothing,
  );
}

/**
 * Fixed lines that don't depend on the data, so one template serves every render. `slice` makes
 * them cover the whole floor and cuts off what sticks out.
 */
const cracks = html`
  <svg class="cracks" viewBox="0 0 350 220" preserveAspectRatio="xMidYMid slice" aria-hidden="true">
    <path d="M350 214l-34-14-18 8-30-18-22 12M316 200l-10-26 8-20M268 190l-4-20M0 150l26 12 10 22 24 4M26 162l6-24M60 188l22 20M120 0l8 22-12 14 10 18M246 0l-8 18 12 12"/>
  </svg>`;

/** The meter of the noise: the present one, and what a miss and a catch would add. */
function noiseMeter({ castle, noise }: CastleFloor, isFull: boolean): TemplateResult {
  // Two units are in use here: the text shows the plain noise, such as 45 / 50, while the bars
  // need percent, here 90.
  const { noise_level, max_noise_level, noise_level_percent, projected_noise } = castle;
  // The clamp keeps a bar inside the meter: a forecast of 120 percent is drawn as 100.
  const bar = (class_name: string, percent: number) =>
    html`<i class=${class_name} style="width: ${clamp(percent, 0, 100)}%"></i>`;
  // The words belong to the state of the button: without them it counts as collapsed, and no
  // paragraph is drawn.
  return html`
    <button type="button" class="noiseMeter ${isFull ? "full" : ""}" aria-expanded=${noise !== undefined}>
      <span class="levels">
        ${bar("afterCatch", projected_noise.max)} ${bar("afterMiss", projected_noise.min)} ${bar("now", noise_level_percent)}
      </span>
      Noise: ${noise_level} / ${max_noise_level}
    </button>
    ${noise ? html`<p class="noiseWords" role="status">${noise}</p>` : nothing}`;
}
