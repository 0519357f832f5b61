/*
 * Lays out the journal: a book with a picture at each end, rows of entries on the paper between
 * them, and links to the neighbouring pages. The page template puts the finished rows, the closing
 * words and the pager into the book, which can also be used alone with other content. Nothing here
 * keeps state; moving between pages happens through addresses that hold the page's number.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { NO_HUNT } from "#templates/views/HuntResultView";
import { aquaButton } from "#ui/aqua_button";
import { drawnTile, picture } from "#ui/art";
import type { Content } from "#utils/markup";
import quill from "~icons/bone/quill-ink";
import "../ui/journal.css";
import "./JournalView.css";

interface Entry {
  /** The server's words for what happened. They are classes that style the row. */
  classes?: string;
  thumbnail: Content;
  header: Content;
  text: Content;
}

interface Page {
  covers: Covers;
  entries: TemplateResult[];
  /** The page's number, from 0. */
  page: number;
  isLast: boolean;
}

/** Addresses of the pictures above and below the entries. The paper is of the theme's kind, too. */
export interface Covers {
  theme: string;
  top: string;
  bottom: string;
}

const THEMES = "#/journaltheme";

/**
 * The words for an empty journal appear only on page 0; an empty later page shows just the line
 * that ends the journal. A first page that is also the last needs no pager.
 */
export const journalPage = ({ covers, entries, page, isLast }: Page): TemplateResult => html`
  ${journalBook(
    covers,
    html`${entries.length > 0 || page > 0 ? entries : html`<p class="endOfJournal">${NO_HUNT}</p>`}
      ${isLast && page > 0 ? html`<p class="endOfJournal">End of Hunter's Journal.</p>` : nothing}
      ${isLast && page === 0 ? nothing : pager(page, isLast)}`,
    THEMES,
  )}
  ${aquaButton({ text: "Change Theme", class_name: "gold small centered", href: THEMES })}`;

/**
 * Numbers count from 0 in addresses but from 1 for the reader: page 2 is shown as "Page 3" and
 * links to 1 and 3.
 */
const pager = (page: number, isLast: boolean): TemplateResult => html`
  <nav class="pager" aria-label="Pages">
    ${pageButton("Previous", page > 0 ? page - 1 : undefined)}
    <span>Page ${page + 1}</span>
    ${pageButton("Next", isLast ? undefined : page + 1)}
  </nav>`;

/**
 * The test is for undefined because 0 is a real target: a test for truth would disable "Previous"
 * on the second page.
 */
const pageButton = (text: string, page: number | undefined): TemplateResult =>
  page === undefined
    ? aquaButton({ text, class_name: "small disabled" })
    : aquaButton({ text, class_name: "quickTaps small green", href: `#/journal/${page}` });

/** Paper between the two pictures of a theme. */
export const journalBook = (
  { theme, top, bottom }: Covers,
  content: Content,
  href?: string,
): TemplateResult => html`
  <div class="journalBook ${theme}">
    ${cover("top", top, href)}
    <div class="journalPaper">${content}</div>
    ${cover("bottom", bottom, href)}
  </div>`;

/**
 * Only a book that was given an address gets covers that can be tapped; otherwise the same picture
 * stands in a plain block.
 */
const cover = (side: "top" | "bottom", address: string, href?: string): TemplateResult =>
  href
    ? html`<a class="journalCover ${side}" href=${href} aria-label="Change Theme">${picture(address)}</a>`
    : html`<div class="journalCover ${side}">${picture(address)}</div>`;

/**
 * The thumbnail may be undefined: lit-html then renders nothing in its place, and the row begins
 * with the header.
 */
export const journalEntry = ({ classes, thumbnail, header, text }: Entry): TemplateResult => html`
  <article class="journalEntryView ${classes ?? ""}">
    ${thumbnail}
    <h3 class="journalHeader">${header}</h3>
    <div class="journalText">${text}</div>
  </article>`;

export const emptyThumbnail = (): TemplateResult => drawnTile(quill);

export const mouseThumbnail = (href: string, address?: string, name?: string): TemplateResult =>
  html`<a class="clickableMouse" href=${href} aria-label="Mouse">${picture(address, name, "wood")}</a>`;
