/*
 * Lists older posts as rows that link to their pages, or shows a notice when there are none. The
 * addresses and the posters' pictures come from the helpers of the news list, so both lists lead
 * to the same pages.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { NewsPostRecord } from "#models/NewsPostRecord";
import { addressOf, posterOf } from "#templates/views/NewsPostListView";
import { emptyPage } from "#ui/emptyPage";
import { hunterPicture } from "#ui/hunter";
import { row } from "#ui/row";
import { markup } from "#utils/markup";

export const archive = (posts: readonly NewsPostRecord[]): TemplateResult =>
  posts.length > 0
    ? html`<section class="card">${posts.map(entry)}</section>`
    : emptyPage("There are no archive posts to show.");

/**
 * A post without a title is headed by its date. The date then isn't repeated below the poster's
 * name.
 */
function entry(post: NewsPostRecord): TemplateResult {
  // Any category but "ptc" counts as news.
  const isPatch = post.category === "ptc";
  return row(hunterPicture(posterOf(post)), markup(post.title || post.date), {
    href: addressOf(post.id),
    text: html`Posted by ${post.poster_name} ${post.title ? html`<br>${post.date}` : nothing}`,
    side: html`<span class="state ${isPatch ? "" : "good"}">${isPatch ? "PATCH" : "NEWS"}</span>`,
  });
}
