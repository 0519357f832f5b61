/*
 * Builds the card that tells of one hunt, or says that there was none. Both exported builders hand
 * their content to the same frame, which is a link to the journal or a plain box. The outcome
 * picks the picture, the wording of the title and a css class, so the three agree.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { drawing, drawnTile, picture } from "#ui/art";
import { type Content, markup, spaced } from "#utils/markup";
import book from "~icons/game-icons/open-book";
import "./HuntResultView.css";

/**
 * The icons are loaded by a function, so each is fetched only once a tile asks for it.
 */
const cheese = () => import("~icons/cheese/cheese-wedge");
const footprints = () => import("~icons/fur/paw-print");
const quill = () => import("~icons/bone/quill-ink");

export const NO_HUNT = "I ruffled through my journal but found no hunting results.";

interface Hunt {
  outcome: "caught" | "missed" | "unattracted";
  /** The mouse's name. */
  name: string;
  article?: string;
  /** The address of the mouse's picture. */
  thumbnail?: string;
  /**
   * Ignored when the outcome is "unattracted", even if set.
   */
  bonus?: Bonus;
  ago: string;
  hasLink: boolean;
}

/** The second mouse of the hunt, and how the sentence goes on to it. */
export interface Bonus {
  phrase: string;
  article: string;
  name: string;
}

export const huntResult = (hunt: Hunt): TemplateResult =>
  card(
    `${hunt.outcome} ${hunt.hasLink ? "" : "noLink"}`,
    html`${thumbnail(hunt)}
      <div class="story">
        <h2>${title(hunt)}</h2>
        ${hunt.bonus && hunt.outcome !== "unattracted" ? bonusLine(hunt.bonus) : nothing}
        <p class="caption js-timestamp">${hunt.ago}</p>
      </div>`,
    hunt.hasLink,
  );

export const noHunt = (): TemplateResult =>
  card(
    "none",
    html`${drawnTile(quill)}
      <div class="story">
        <h2>${NO_HUNT}</h2>
      </div>`,
    true,
  );

const card = (className: string, content: Content, hasLink: boolean): TemplateResult =>
  hasLink
    ? html`<a class="card ${className}" href="#/journal">
        ${content} <span class="journalMark" role="img" aria-label="Journal">${drawing(book)}</span>
      </a>`
    : html`<div class="card ${className}">${content}</div>`;

/**
 * A catch goes to `picture` even without an address. A miss without one gets the footprints, and
 * an unattracted mouse the cheese.
 */
const thumbnail = ({ outcome, thumbnail: address, name }: Hunt): TemplateResult => {
  if (outcome === "caught") return picture(address, name, "wood");
  if (address) return picture(address, name, "steel");
  return drawnTile(outcome === "missed" ? footprints : cheese, "steel");
};

/**
 * The article is lowercased only for a miss, where "The" becomes "the"; a catch shows it as it was
 * given.
 */
const title = ({ outcome, article = "", name }: Hunt): Content => {
  const mouse = html`<span class="name">${markup(name)}</span>`;
  if (outcome === "caught") return html`You caught ${spaced(article)}${mouse}`;
  if (outcome === "missed")
    return html`You failed to catch ${spaced(article.toLowerCase())}${mouse}.`;
  return "You failed to attract a mouse.";
};

/**
 * Continues the title's sentence: phrase "but caught" and article "a" lead up to the name, and the
 * exclamation mark ends it.
 */
const bonusLine = ({ phrase, article, name }: Bonus): TemplateResult => html`
  <p class="bonus">${spaced(`${phrase} ${article}`)}<span class="name">${markup(name)}</span>!</p>`;
