/*
 * Draws the player's library: the best book, the all-time figures and a shelf with a tile per
 * book. `library` takes all of it from one data object, and `line` gives the figures a common
 * form.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { TableOfContentsLibrary } from "#models/locationStats/table_of_contents";
import { bookCover } from "#templates/views/environment_stat/bookCover";
import { aquaButton } from "#ui/aqua_button";
import { namedTile } from "#ui/namedTile";
import { popupTitle } from "#ui/popupTitle";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import "./MessageTableOfContentsStatsView.css";

/**
 * Without a best book its whole section is left out. On the shelf, a book with a quantity of 0
 * keeps its tile, reads "x0" and gets the class `inactive`.
 */
export const library = (data: TableOfContentsLibrary): TemplateResult => html`
  ${popupTitle("My Library")}
  ${
    data.best_book
      ? html`
        <section class="panel best">
          ${bookCover(data.best_book.type)}
          <div><h3>Best Book</h3><b>${markup(data.best_book.name)}</b><br>${numberFormat(data.best_book.word_count)} Words</div>
        </section>`
      : nothing
  }
  <section>
    <h3>All-Time Stats</h3>
    <dl>
      ${line("Total Words Written:", data.total_words_written)}
      ${line("Total Books Written:", data.total_books_written)}
      ${line("Total Encyclopedia Volumes:", data.total_volumes)}
      ${line("Most Mythweaver Catches:", data.mythweaver_catches)}
      ${line("Longest Writing Session:", data.longest_writing_session, " Hunts")}
    </dl>
  </section>
  <div class="shelf">
    ${data.books.map(({ type, name, quantity }) =>
      namedTile({
        name,
        image: bookCover(type),
        count: `x${quantity}`,
        class_name: quantity > 0 ? "" : "inactive",
      }),
    )}
  </div>
  ${aquaButton({ text: "Continue", class_name: "continueButton gold medium centered" })}`;

/**
 * The unit is appended directly to the number, so it must bring its own leading space, as " Hunts"
 * does; most figures leave it empty.
 */
const line = (label: string, value: number, unit = ""): TemplateResult =>
  html`<div><dt>${label}</dt> <dd>${numberFormat(value)}${unit}</dd></div>`;
