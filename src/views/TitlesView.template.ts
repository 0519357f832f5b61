/*
 * Draws the titles page: a card with the current title and the way to the next, then a list of all
 * titles in the order received. Both parts use titleRow for a title. Nothing is sorted or chosen
 * here; the caller leaves current or next undefined to drop that part of the card.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { picture } from "#ui/art";
import { progressBar } from "#ui/progressBar";
import { markup } from "#utils/markup";
import "./TitlesView.css";

export interface TitleRow {
  icon: string | undefined;
  name: string | undefined;
  /** Tells what the title allows. Holds markup. */
  description: string | undefined;
  /**
   * Sets the class "active" on the list entry; the card doesn't read it.
   */
  isActive: boolean;
}

interface Titles {
  current: TitleRow | undefined;
  /** The next title. Undefined after the highest. */
  next: TitleRow | undefined;
  /**
   * On a scale of 100, not a fraction: 40 is written as "40%" and fills 40 of the bar's 100.
   */
  percentage: number;
  titles: TitleRow[];
}

export const titlesPage = ({ current, next, percentage, titles }: Titles): TemplateResult => html`
  <section class="card currentTitle">
    ${current ? titleRow(current) : nothing}
    ${
      next
        ? html`<p>You are <b>${percentage}%</b> to the next title.</p>
            <div class="progress">${progressBar(percentage, 100)} ${picture(next.icon, next.name, "medal")}</div>`
        : nothing
    }
    <p class="caption">Sounding your horn, catching mice and completing adventures progresses your title. As you rank up, you'll unlock new areas and abilities.</p>
  </section>
  <ol class="allTitles" tabindex="0" aria-label="All titles">
    ${titles.map(title => html`<li class=${title.isActive ? "active" : ""}>${titleRow(title)}</li>`)}
  </ol>`;

/**
 * Texts go through markup(), because lit-html escapes plain strings and would show their tags as
 * text.
 */
const titleRow = ({ icon, name, description }: TitleRow): TemplateResult => html`
  <div class="titleRow">
    ${picture(icon, name, "medal")}
    <div><h2>${markup(name)}</h2> <p>${markup(description)}</p></div>
  </div>`;
