/*
 * Draws the cover of a book as a span with a sign chosen by the book's type.
 */
import { html, type TemplateResult } from "lit-html";
import { drawing } from "#ui/art";
import rhyme from "~icons/game-icons/duck";
import story from "~icons/game-icons/fairy";
import encyclopedia from "~icons/game-icons/greek-temple";
import novella from "~icons/game-icons/lantern-flame";
import couplet from "~icons/game-icons/linked-rings";
import novel from "~icons/game-icons/sailboat";
import epic from "~icons/game-icons/spiked-dragon-head";
import "./bookCover.css";

/** Type of a book → the sign on its cover. */
const SIGNS: Record<string, string> = {
  rhyming_couplet: couplet,
  nursery_rhyme: rhyme,
  short_story: story,
  novella,
  novel,
  epic,
  encyclopedia,
};

/**
 * The type is also the class, so a type without a sign still gives a cover that can be styled,
 * only with nothing on it.
 */
export const bookCover = (type: string): TemplateResult => html`
  <span class="bookCover ${type}">${SIGNS[type] ? drawing(SIGNS[type]) : ""}</span>`;
