/*
 * Draws the summary of a published book: cover, word count, rewards and the figures of the hunt.
 * It works from the claimed book alone and keeps no state; the caller handles the taps.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { TableOfContentsClaimedBook } from "#models/locationStats/table_of_contents";
import { bookCover } from "#templates/views/environment_stat/bookCover";
import { aquaButton } from "#ui/aqua_button";
import { lootTile } from "#ui/namedTile";
import { popupTitle } from "#ui/popupTitle";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import "./MessageTableOfContentsClaimSummaryView.css";

/**
 * The ribbon appears only for a new longest book, and the panel for mouse loot only if there is
 * some. The tiles for `items` have no such check, so their container stays even when empty.
 */
export const claimedBook = (book: TableOfContentsClaimedBook): TemplateResult => html`
  <div class="published">
    ${bookCover(book.type)}
    ${book.is_longest_book ? html`<span class="ribbon">New longest book!</span>` : nothing}
  </div>
  ${popupTitle(markup(book.name_formatted))}
  <p><b>${numberFormat(book.word_count)} Words</b></p>
  <div class="things">${book.items.map(lootTile)}</div>
  ${
    book.mice_loot.length > 0
      ? html`<div class="panel things miceLoot">${book.mice_loot.map(lootTile)}</div>`
      : nothing
  }
  <p class="caption">
    Mice Caught: ${book.num_catches}/${book.num_hunts}<br>
    Mythweaver Catches: ${book.num_mythweaver_catches}<br>
    Longest Book: ${numberFormat(book.lifetime_best_book_num_words)} Words, ${markup(book.lifetime_best_book_name)}
  </p>
  ${aquaButton({ text: "Continue", class_name: "continueButton gold medium centered" })}`;
