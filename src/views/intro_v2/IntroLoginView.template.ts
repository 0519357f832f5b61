/*
 * Draws the two faces of the login screen: the instructor's speech, one line at a time, and the
 * way to the Meadow. introLogin picks between them by phase and keeps Rezuv in both. The view in
 * IntroLoginView.ts owns phase and line, and reads LINES too, to know where the speech ends.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import { noTrap } from "#templates/views/intro_v2/IntroWelcomeCampView";
import { rezuv } from "#templates/views/MessageCharacterBoxView";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { diorama, type Standing } from "#ui/diorama";
import windmill from "~icons/bone/windmill";
import wheat from "~icons/gold/wheat";
import tree from "~icons/leaf/fruit-tree";
import pine from "~icons/leaf/pine-tree";
import "./IntroLoginView.css";

/**
 * Runs from dialogue to travelling to arriving; a failed login leads from travelling back to
 * dialogue. The two later values also serve as class names of the travel section.
 */
export type Phase = "dialogue" | "travelling" | "arriving";

/**
 * The index is the line number that the view counts, 0 to 3. The journey starts from the last
 * entry, so the invitation to the Meadow has to stay there.
 */
export const LINES = [
  "A new hunter, thank goodness!",
  "The Kingdom is entirely overrun with mice and we need your help!",
  "I'm Rezuv. I'll be your hunting instructor.",
  "Let's go to the Meadow to begin your training!",
];

const MEADOW: Standing[] = [
  [pine, 12, 34, 4],
  [pine, 90, 36, 3.4],
  [windmill, 66, 32, 7],
  [tree, 28, 18, 7.4],
];

/**
 * The line matters only in dialogue.
 */
export const introLogin = (phase: Phase, line: number): TemplateResult => html`
  <div class="rezuv">${drawing(rezuv)}</div>
  ${phase === "dialogue" ? dialogue(line) : travelTransition(phase)}`;

/** A line of the instructor. Each is a new element, so that its animation runs. */
const dialogue = (line: number): TemplateResult => html`
  <section class="dialogueBox">
    ${keyed(line, html`<p class="line" aria-live="polite">${LINES[line]}</p>`)}
    ${aquaButton({ text: "Back", class_name: "navBtn backBtn quickTaps brown medium" })}
    ${aquaButton({ text: "Next", class_name: "navBtn nextBtn quickTaps gold medium" })}
  </section>`;

/** The way to the Meadow. Behind the sheet that opens there is a picture like the camp that follows. */
const travelTransition = (phase: Phase): TemplateResult => html`
  ${phase === "arriving" ? html`<div class="mockCamp leather" inert><i></i> <b>Camp</b> <div class="introWelcomeCampView screen">${noTrap}</div> <i></i></div>` : nothing}
  <section class="travelTransition ${phase}">
    <div class="areaPicture">
      <span class="ornament">${drawing(wheat)}</span>
      <div class="clearing">${diorama(MEADOW)}</div>
      <span class="ornament">${drawing(wheat)}</span>
    </div>
    <p>Traveling to the</p>
    <h1>Meadow</h1>
    <div class="loadingBar"></div>
  </section>`;
