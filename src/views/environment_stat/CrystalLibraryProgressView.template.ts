/*
 * Draws the assignment in progress as a card of steps with a button to give it up. Without an
 * assignment it draws a notice that sends the player to the library instead.
 */
import { html, type TemplateResult } from "lit-html";
import type { CrystalLibraryQuest } from "#models/locationStats/zugzwang_library";
import { aquaButton } from "#ui/aqua_button";
import { picture } from "#ui/art";
import { progressBar } from "#ui/progressBar";
import { row } from "#ui/row";
import { markup } from "#utils/markup";

type Step = CrystalLibraryQuest["progress"][number];

/**
 * Compared with a step's text as a whole, so it must match that text exactly.
 */
const HIDDEN = "Hidden step";

export const crystalLibraryProgress = (quest: CrystalLibraryQuest | undefined): TemplateResult =>
  quest
    ? html`
        <section class="card">
          <h2>${markup(quest.name)}</h2>
          ${quest.progress.map(step)}
        </section>
        ${aquaButton({ text: "Abandon Assignment", class_name: "abandonButton red medium fluid" })}
        <p class="card caption">A new assignment will not be available for one hour if you abandon this one</p>`
    : html`<section class="card notice">
        <h2>Completed Quest!</h2>
        <p>Go to the Crystal Library and pick up another quest!</p>
      </section>`;

/**
 * A hidden step gets a dimmed row without numbers. Any other gets a bar with one step for each
 * repetition: progress 3 of 5 gives a bar of 5 steps and the text “3/5”.
 */
const step = ({ string, thumb, progress, repetitions }: Step): TemplateResult =>
  string === HIDDEN
    ? row(picture(thumb), "Finish the previous task to start this one", { class_name: "disabled" })
    : row(picture(thumb, string), markup(string), {
        text: html`${progressBar(progress, repetitions, { steps: repetitions })}
          ${progress}/${repetitions}`,
      });
