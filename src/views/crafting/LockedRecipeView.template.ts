/*
 * Draws the page of a recipe that the player hasn't unlocked: the tasks that earn it and, where
 * allowed, a row for buying it. LockedRecipeView supplies the data and handles taps on that row
 * through its class name. With an empty task list the page points to the crafting table instead.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { RecipeRecord } from "#models/RecipeModel";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture } from "#ui/art";
import { description, itemPage } from "#ui/itemPage";
import { row } from "#ui/row";
import { markup } from "#utils/markup";
import type { TaskRow } from "#views/crafting/taskRow";
import done from "~icons/game-icons/check-mark";
import padlock from "~icons/iron/padlock";
import "./LockedRecipeView.css";

interface LockedRecipe {
  recipe: Partial<RecipeRecord>;
  description: string | undefined;
  canBuy: boolean;
  hasPaid: boolean;
  tasks: readonly TaskRow[];
  /**
   * How many of the tasks are enough; it only affects the caption, which a single task goes
   * without.
   */
  minimum: number;
}

/**
 * Fixed text: the amount isn't taken from the product that is sold, so a change of price has to be
 * made here too.
 */
const PRICE = "Unlock recipe instantly for only $0.99!";
const PAID = "You have already paid to unlock a recipe.";

export const lockedRecipe = (page: LockedRecipe): TemplateResult => html`
  ${itemPage(page.recipe, html`<span class="recipeLock">${drawing(padlock)}</span>`)}
  <section class="card">
    ${page.tasks.length > 0 ? instructions(page.tasks, page.minimum) : nothing}
    <p class="note">${note(page)}</p>
    ${
      page.canBuy
        ? row(undefined, page.hasPaid ? PAID : PRICE, {
            class_name: "unlockButtonRow",
            side: aquaButton({ text: "Unlock", class_name: "gold small" }),
          })
        : nothing
    }
  </section>
  ${page.description ? description(page.description) : nothing}`;

/**
 * Progress is put in brackets only where a task has one, so a task that is done once shows no
 * count.
 */
const instructions = (tasks: readonly TaskRow[], minimum: number): TemplateResult => html`
  <h3>To unlock this recipe, you'll need to:</h3>
  ${tasks.length > 1 ? html`<p class="caption">${heading(tasks.length, minimum)}</p>` : nothing}
  ${tasks.map(task =>
    row(picture(task.thumbnail, task.text), markup(task.text), {
      class_name: task.isCompleted ? "completed" : "incomplete",
      text: task.progress && `(${task.progress})`,
      side: task.isCompleted
        ? html`<span role="img" aria-label="Done">${drawing(done)}</span>`
        : undefined,
    }),
  )}`;

/**
 * Equality is tested first, so 3 tasks with a minimum of 3 ask for ALL. With 3 tasks, a minimum of
 * 1 asks for ONE and a minimum of 2 for "at least 2".
 */
function heading(count: number, minimum: number): string {
  if (count === minimum) return "Complete ALL of the following tasks:";
  return minimum === 1
    ? "Complete ONE of the following tasks:"
    : `Complete at least ${minimum} of the following tasks:`;
}

/**
 * With tasks, buying is offered as the alternative, and the note is empty if that isn't allowed.
 * Without tasks, the crafting table is the way to the recipe, and the sentence ends in a colon
 * only when the unlock row follows.
 */
function note({ tasks, canBuy }: LockedRecipe): string {
  if (tasks.length > 0) return canBuy ? "Or, unlock instantly" : "";
  return `Discover the recipe on your own using the crafting table${canBuy ? ", or unlock instantly:" : "!"}`;
}
