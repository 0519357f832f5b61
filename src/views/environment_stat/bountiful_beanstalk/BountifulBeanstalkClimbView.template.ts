/*
 * Draws the climb up the beanstalk: the steps of the path as a list laid over the drawn stalk,
 * with the player's pin and a sign naming the current zone. `climbScene` spreads the steps evenly
 * over the way up, and `pointAt` turns each share of the way into a position on the curves. Those
 * curves must match the drawing, or the steps would leave the stalk.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { BeanstalkClimb, look } from "#models/locationStats/bountiful_beanstalk";
import place from "#scenes/bountiful_beanstalk";
import { playerPin } from "#templates/views/environment_stat/bountiful_beanstalk/castleParts";
import { forestScene } from "#templates/views/environment_stat/FolkloreForestView";
import { drawing } from "#ui/art";
import { sceneSign } from "#ui/scene";
import boss from "~icons/game-icons/death-skull";
import "./BountifulBeanstalkClimbView.css";

interface Climb {
  look: ReturnType<typeof look>;
  stalk: BeanstalkClimb;
  portrait: string | undefined;
}

/**
 * The drawn stalk, from the ground to the clouds: two curves with three points each, in a picture of 350 ×
 * 220.
 */
const STALK = [
  [
    [136, 230],
    [86, 180],
    [132, 134],
  ],
  [
    [132, 134],
    [178, 88],
    [166, 48],
  ],
] as const;

/** A point of the stalk, in percent of the picture. `part`: of the way up, from 0 to 1. */
function pointAt(part: number): string {
  // Each curve covers half of the way. They share the point 132, 134, so the path has no gap at
  // 0.5.
  const [[x0, y0], [x1, y1], [x2, y2]] = STALK[part < 0.5 ? 0 : 1];
  // Stretches the half to a range of its own from 0 to 1: a part of 0.1 gives 0.2 on the first
  // curve, and 0.75 gives 0.5 on the second.
  const t = part < 0.5 ? part * 2 : part * 2 - 1;
  // The formula of a quadratic Bézier curve: it starts at `a`, ends at `c` and is only pulled
  // towards `b`.
  const mix = (a: number, b: number, c: number) =>
    (1 - t) * (1 - t) * a + 2 * t * (1 - t) * b + t * t * c;
  // Divides by a hundredth of the picture's width and height. A part of 0.1 lies at about 119.8,
  // 210.2, which gives 34.2% and 95.5%.
  return `left: ${mix(x0, x1, x2) / 3.5}%; top: ${mix(y0, y1, y2) / 2.2}%`;
}

export function climbScene({ look, stalk, portrait }: Climb): TemplateResult {
  // Five steps lie at 0.1, 0.325, 0.55, 0.775 and 1. A single step stays at 0.1, as the divisor is
  // never below 1. The last step shows the skull until it becomes the current one.
  const { path: steps, current_zone } = stalk;
  return forestScene(
    drawing(place(look)),
    html`
      <ol class="climbPath" aria-label="The way up">
        ${steps.map(({ state, marker_state }, index) => {
          const isTop = index === steps.length - 1 && state !== "current";
          // The first step lies above the grass.
          const part = 0.1 + (0.9 * index) / Math.max(1, steps.length - 1);
          return html`
            <li class="${state} ${isTop ? "boss" : ""}" style=${pointAt(part)}>
              ${isTop ? drawing(boss) : nothing} ${marker_state ? playerPin(portrait) : nothing}
            </li>`;
        })}
      </ol>`,
    sceneSign(current_zone.name),
  );
}
