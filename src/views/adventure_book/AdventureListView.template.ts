/*
 * Draws the adventures grouped by title, each group with a head that shows how many are complete.
 * Only the groups whose type is in the open set list their adventures. The head carries the type
 * and the expanded state, and the set itself is kept by the caller.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { AdventureEntry, AdventureTitleGroup } from "#models/AdventureRecord";
import { picture } from "#ui/art";
import { cornerMark } from "#ui/mark";
import { row } from "#ui/row";
import { markup } from "#utils/markup";
import "./AdventureListView.css";

/** `open`: types of the titles whose adventures show. */
export const adventureList = (
  groups: readonly AdventureTitleGroup[],
  open: ReadonlySet<string>,
  rank: number,
): TemplateResult => html`
  <p class="card">Complete adventures to unlock new areas and earn valuable rewards!</p>
  ${groups.map(group => titleGroup(group, open.has(group.type), group.display_order > rank))}`;

/**
 * A title is ahead when its display_order is above the player's rank: with rank 5, order 6 is
 * ahead and order 5 isn't.
 */
function titleGroup(
  { type, name, icon, adventures: all }: AdventureTitleGroup,
  isOpen: boolean,
  isAhead: boolean,
): TemplateResult {
  // Only claimed adventures count as complete: the states claimed, claimed and locked give "2/3".
  const numClaimed = all.filter(({ state }) => state === "claimed").length;
  return html`
    <section class="card titleGroup ${isAhead ? "ahead" : ""}">
      <button type="button" class="titleHead leadsOn" data-type=${type} aria-expanded=${isOpen}>
        ${picture(icon, name)}
        <span><b>${markup(name)}</b><br>${numClaimed}/${all.length} adventures complete.</span>
      </button>
      ${isOpen ? all.map(adventure) : nothing}
    </section>`;
}

/**
 * Claimed and locked adventures get a mark in the corner, other states none. The state is also the
 * row's class name, so renaming one affects the styles.
 */
const adventure = ({ type, name, header_image, state }: AdventureEntry) =>
  row(
    html`<span class="adventurePicture">${picture(header_image, name)}
      ${state === "claimed" ? cornerMark("done") : state === "locked" ? cornerMark("locked") : nothing}</span>`,
    markup(name),
    { href: `#/adventurebook/adventure/${type}`, class_name: state },
  );
