/*
 * Draws either the search form or a ranking with its filters, depending on isSearching. The
 * filters and page buttons hold no state: each is a link whose address addressOf() builds from the
 * current choice plus one change. The player's own line and the lines of the page share
 * rankingRow(), so both look alike.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { ScoreboardChoice, ScoreboardLine } from "#models/Scoreboard";
import { aquaButton } from "#ui/aqua_button";
import { drawing } from "#ui/art";
import { emptyPage } from "#ui/emptyPage";
import { type Hunter, hunterPicture } from "#ui/hunter";
import { row } from "#ui/row";
import { tabRow } from "#ui/tabRow";
import { profileHref } from "#utils/HunterLinks";
import { numberFormat } from "#utils/MathUtil";
import { markup, plainText } from "#utils/markup";
import { appendOrdinalNumber } from "#utils/StringUtil";
import lens from "~icons/game-icons/magnifying-glass";
import "../../ui/form.css";
import "../../ui/searchBar.css";
import "./ScoreboardView.css";

export interface Ranking extends Hunter {
  rank: number;
  value: number;
}

interface Scoreboard {
  keys: readonly ScoreboardLine[];
  choice: ScoreboardChoice;
  isSearching: boolean;
  hasWeekly: boolean;
  /**
   * Decides on the "Next" button, and together with the page number on whether the page links show
   * at all.
   */
  hasNextPage: boolean;
  /** The name of what is counted. */
  label: string;
  /**
   * Undefined leaves out the card above the list.
   */
  me: Ranking | undefined;
  rankings: Ranking[];
}

/** The address of the same ranking with some changes, from its first page on. */
export function addressOf(choice: ScoreboardChoice, change: Partial<ScoreboardChoice>): string {
  // The order of the spreads matters: page 1 overrides the current page, and the change may
  // override that. From page 4, a change of scope leads to page 1, while a change of { page: 5 }
  // leads to page 5.
  const { scope, type, time_frame, page } = { ...choice, page: 1, ...change };
  // Any scope but "friends" becomes "all", and any time but "weekly" becomes "alltime". The type
  // is encoded so that a slash in it can't split the path.
  return `#/scoreboard/${scope === "friends" ? "friends" : "all"}/${encodeURIComponent(type)}/${time_frame === "weekly" ? "weekly" : "alltime"}/${page}`;
}

export const scoreboard = (board: Scoreboard): TemplateResult =>
  board.isSearching ? searchBar() : html`${filters(board)} ${ranking(board)}`;

/**
 * Submitting is prevented because the browser would otherwise send the form and load the page
 * anew.
 */
const searchBar = () => html`
  <form class="searchBar" @submit=${(event: Event) => event.preventDefault()}>
    <label class="searchField">${drawing(lens)}
      <input class="searchTermInput" type="search" placeholder="Enter a name" aria-label="Enter a name" autocomplete="off" enterkeyhint="search"></label>
    ${aquaButton({ text: "Search", class_name: "doSearchButton gold small", isSubmit: true })}
  </form>
  ${emptyPage("Which hunter are you looking for?")}`;

function filters({ keys, choice, hasWeekly }: Scoreboard): TemplateResult {
  // A choice of "weekly" doesn't count for a scoreboard without weekly numbers. "All time" is then
  // marked as active, and "Weekly" is plain text instead of a link.
  const isWeekly = hasWeekly && choice.time_frame === "weekly";
  const isFriends = choice.scope === "friends";
  const link = (text: string, change: Partial<ScoreboardChoice>, isActive: boolean) =>
    html`<a class="clickableTab ${isActive ? "active" : ""}" href=${addressOf(choice, change)}
      aria-current=${isActive ? "true" : nothing}>${text}</a>`;
  return html`
    <section class="filters">
      ${tabRow([{ name: "main", title: "Main" }], "main")}
      <div class="card boardChoice">
        <span class="field"><select aria-label="Scoreboard">${options(keys, choice.type)}</select></span>
        <button type="button" class="searchToggle" aria-label="Search">${drawing(lens)}</button>
      </div>
      <nav aria-label="Time">
        ${link("All time", { time_frame: "alltime" }, !isWeekly)}
        ${
          hasWeekly
            ? link("Weekly", { time_frame: "weekly" }, isWeekly)
            : html`<span class="clickableTab disabled">Weekly</span>`
        }
      </nav>
      <nav aria-label="Players">
        ${link("All", { scope: "all" }, !isFriends)} ${link("Friends", { scope: "friends" }, isFriends)}
      </nav>
    </section>`;
}

/** The options of the menu. A heading can't be chosen, and what stands below it is indented. */
const options = (keys: readonly ScoreboardLine[], chosen: string): TemplateResult[] =>
  keys.map(({ type, label, depth }) => {
    // The no-break spaces keep the indent, as a browser would collapse ordinary blanks at the
    // start of an option. Depth 0 gives no indent, depth 2 gives the pair twice.
    const indent = "\u00a0 ".repeat(depth);
    // A line without a type is a heading and therefore disabled. The label of a real choice is
    // reduced to plain text, since an option can't show markup.
    return type === undefined
      ? html`<option disabled>${indent}${label}</option>`
      : html`<option value=${type} ?selected=${type === chosen}>${indent}${plainText(label)}</option>`;
  });

function ranking(board: Scoreboard): TemplateResult {
  const { choice, me, rankings, hasNextPage, label } = board;
  const { page } = choice;
  // Only an empty first page with nothing after it means that there are no results. An empty page
  // 3 shows no such message but keeps "Previous", which leads back to page 2.
  const isNothing = rankings.length === 0 && page === 1 && !hasNextPage;
  return html`
    ${me ? html`<section class="card me">${rankingRow(me, label)}</section>` : nothing}
    <hr>
    ${isNothing ? emptyPage("No results found.") : nothing}
    ${rankings.length > 0 ? html`<section class="card">${rankings.map(each => rankingRow(each, label))}</section>` : nothing}
    <nav class="pages" aria-label="Pages" ?hidden=${page === 1 && !hasNextPage}>
      ${page > 1 ? pageButton("Previous", choice, page - 1) : html`<span></span>`}
      ${hasNextPage ? pageButton("Next", choice, page + 1) : nothing}
    </nav>`;
}

/**
 * The page is part of the change, so it prevails over the return to page 1 in addressOf().
 */
const pageButton = (text: string, choice: ScoreboardChoice, page: number) =>
  aquaButton({ text, class_name: "quickTaps green small", href: addressOf(choice, { page }) });

/**
 * The rank's digits come from numberFormat(), so the leading digits of the ordinal are cut off and
 * only its ending follows, such as "st" for 1. What remains of the ranking without rank and value
 * is the hunter for the picture, the name and the profile link.
 */
const rankingRow = ({ rank, value, ...hunter }: Ranking, label: string) =>
  row(
    html`<span class="rank">${numberFormat(rank)}${appendOrdinalNumber(rank).replace(/^\d+/, "")}</span>
      ${hunterPicture(hunter)}`,
    hunter.name,
    { href: profileHref(hunter.sn_user_id), text: html`${numberFormat(value)} ${markup(label)}` },
  );
