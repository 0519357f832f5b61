/*
 * Draws the library's hall with the player's points, and below it a card for each assignment on
 * offer. The type of an assignment goes into its start button, from which the view reads it back
 * on a tap.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { CrystalLibraryAssignment } from "#models/locationStats/zugzwang_library";
import hall from "#scenes/zugzwang_library";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture } from "#ui/art";
import { sceneFrame } from "#ui/scene";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";
import "./CrystalLibraryView.css";

export const crystalLibrary = (
  assignments: readonly CrystalLibraryAssignment[],
  points: number,
): TemplateResult => html`
  ${sceneFrame([
    drawing(hall()),
    html`<p class="points"><b>${numberFormat(points)}</b> ${pluralize("Library Point", points)}</p>`,
  ])}
  <h2 class="news acrossColumns">Crystal Library Assignments</h2>
  ${assignments.map(assignmentCard)}`;

/**
 * `can_purchase` decides only whether the button looks green or disabled; the card and its button
 * are drawn either way. An `error` appears as a line above the requirements. The required items
 * are keyed by name in an object, and just their values are listed.
 */
const assignmentCard = (assignment: CrystalLibraryAssignment): TemplateResult => html`
  <section class="assignment card">
    ${picture(assignment.thumb, assignment.name)}
    <div>
      <h3>${markup(assignment.name)}</h3>
      <p>${markup(assignment.description)}</p>
      ${assignment.error ? html`<p class="error">${markup(assignment.error)}</p>` : nothing}
      ${requirements(Object.values(assignment.required_items))}
    </div>
    ${aquaButton({
      text: "Start",
      class_name: `startButton small ${assignment.can_purchase ? "green" : "disabled"}`,
      data: { type: assignment.convertible_item_type },
    })}
  </section>`;

/**
 * An empty list returns `nothing`, so that the sentence “you must have” never stands without items
 * below it.
 */
const requirements = (
  items: CrystalLibraryAssignment["required_items"][string][],
): TemplateResult | typeof nothing =>
  items.length === 0
    ? nothing
    : html`<p class="caption">To start this assignment you must have:</p>
        ${items.map(
          ({ name, quantity, thumb }) =>
            html`<p class="needed"><b>${numberFormat(quantity)}</b> ${picture(thumb, name)} ${markup(name)}</p>`,
        )}`;
