import { html, nothing, type TemplateResult } from "lit-html";
import { keyed } from "lit-html/directives/keyed.js";
import type { JournalTheme } from "#models/JournalRecords";
import {
  type Covers,
  emptyThumbnail,
  journalBook,
  journalEntry,
} from "#templates/views/JournalView";
import { aquaButton } from "#ui/aqua_button";
import { picture } from "#ui/art";
import { cornerMark } from "#ui/mark";
import { type TabLabel, tabRow } from "#ui/tabRow";
import { type Content, markup } from "#utils/markup";
import "./JournalThemeSelectorView.css";

interface Selector {
  /** The theme that the player looks at, and its pictures. */
  theme?: JournalTheme;
  covers: Covers;
  /** The type of the theme that the journal has now. */
  active?: string;
  /** The chosen theme is on its way to the server. */
  isSetting: boolean;
  /** The type of the tab that is open. */
  category?: string;
  tabs: Tab[];
  groups: TagGroup[];
}

interface Tab {
  type: string;
  name: string;
  /** The number of its themes that the player has. */
  count: number;
}

export interface TagGroup {
  name: string;
  themes: JournalTheme[];
}

/** The themes of a category with a preview. A new text, and new strips of themes, begin at their start. */
export const themeSelector = (selector: Selector): TemplateResult => html`
  <div class="journalThemeSelectorView-top">
    ${tabRow(selector.tabs.map(label), selector.category)}
    ${journalBook(selector.covers, keyed(selector.theme, preview(selector)))}
  </div>
  ${keyed(
    selector.category,
    html`<div class="journalThemeSelectorView-category-content">
      ${selector.groups.map(group => tagGroup(group, selector))}
    </div>`,
  )}`;

const label = ({ type, name, count }: Tab): TabLabel => ({
  name: type,
  title: html`${markup(name)}${count > 0 ? ` (${count})` : nothing}`,
});

const preview = ({ theme, active, isSetting }: Selector): Content =>
  theme &&
  journalEntry({
    thumbnail: emptyThumbnail(),
    header: markup(theme.name),
    text: theme.can_equip
      ? html`${equipButton(theme.type === active, isSetting)} ${markup(theme.description)}`
      : html`${aquaButton({ text: "Locked", class_name: "brown disabled small fluid" })}
          <span class="journalThemeSelectorView-unlockHint">${markup(theme.unlock_hint)}</span>`,
  });

const equipButton = (isActive: boolean, isSetting: boolean): TemplateResult =>
  isActive
    ? html`<p class="state good">Active</p>`
    : aquaButton({
        text: isSetting ? "Setting..." : "Select",
        class_name: "gold small fluid clickToSetTheme",
      });

const tagGroup = ({ name, themes }: TagGroup, selector: Selector): TemplateResult => html`
  <section class="journalThemeSelectorView-tagGroup">
    <h3>${markup(name)} <span class="caption">${themes.filter(theme => theme.can_equip).length} / ${themes.length}</span></h3>
    <div class="journalThemeSelectorView-themes">${themes.map(theme => themeBlock(theme, selector))}</div>
  </section>`;

const themeBlock = (theme: JournalTheme, { active, theme: selected }: Selector): TemplateResult => {
  const isActive = theme.type === active;
  const state = theme.can_equip ? (isActive ? "active" : "") : "disabled";
  const mark = ({ active: "done", disabled: "locked", "": undefined } as const)[state];
  return html`
    <button type="button" data-type=${theme.type} aria-pressed=${theme === selected}
      class="journalThemeSelectorView-theme ${state} ${theme === selected ? "selected" : ""}">
      ${picture(theme.thumb, theme.name)} <span>${markup(theme.name)}</span>
      ${mark ? cornerMark(mark) : nothing}
    </button>`;
};
