/*
 * Draws the news page: the first post large, the others as smaller cards, then the patch notes as
 * plain links and a button to the archive. The helpers for a post's address, frame colour and
 * poster are exported, because the archive and the page of a single post use them too.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { NewsPostRecord } from "#models/NewsPostRecord";
import { aquaButton } from "#ui/aqua_button";
import { drawnTile, picture } from "#ui/art";
import { emptyPage } from "#ui/emptyPage";
import { hunterPicture } from "#ui/hunter";
import { linkRow } from "#ui/linkRow";
import { markup } from "#utils/markup";
import patch from "~icons/iron/monkey-wrench";
import "./NewsPostListView.css";

type Posts = readonly NewsPostRecord[];

/**
 * The posts have to come latest first, as the first is taken for the current one: of three posts,
 * one is current and two are recent. The notice of an empty page needs both lists to be empty, so
 * patch notes alone suppress it. The two headings stay in any case.
 */
export const newsPage = ([current, ...recent]: Posts, notes: Posts): TemplateResult => html`
  ${current ? currentPost(current) : nothing}
  ${current || notes.length > 0 ? nothing : emptyPage("There are no recent news posts to show.")}
  <h2>RECENT</h2>
  ${recent.length > 0 ? html`<div class="recentPosts">${recent.map(recentPost)}</div>` : nothing}
  <h2>PATCH NOTES</h2>
  ${
    notes.length > 0
      ? html`<nav class="card">
          ${notes.map(({ id, date }) =>
            linkRow({ href: addressOf(id), text: date, image: drawnTile(patch, "steel") }),
          )}
        </nav>`
      : nothing
  }
  ${aquaButton({ text: "Archives", class_name: "gold small centered", href: "#/newsarchives" })}`;

/**
 * The one place that builds the address of a post. The archive relies on it as well.
 */
export const addressOf = (id: NewsPostRecord["id"]): string => `#/newspost/${id}`;

/** The colour of the frame round a post's banner. */
export const colourOf = ({ banner_color }: NewsPostRecord) =>
  banner_color && CSS.supports("color", banner_color) ? `--banner: ${banner_color}` : nothing;

const currentPost = (post: NewsPostRecord) => html`
  <a class="card currentPost" href=${addressOf(post.id)} style=${colourOf(post)}>
    <span class="ribbon">CURRENT</span>
    ${about(post)}
  </a>`;

/**
 * The whole card is the link, so "READ MORE" is mere text. A link inside a link isn't allowed in
 * HTML.
 */
const recentPost = (post: NewsPostRecord) => html`
  <a class="card" href=${addressOf(post.id)} style=${colourOf(post)}>
    ${about(post)}
    <b class="readMore">READ MORE</b>
  </a>`;

/**
 * The part that current and recent posts have in common. It goes inside their links and so must
 * not contain any link or button.
 */
const about = (post: NewsPostRecord) => html`
  ${post.banner_image_url ? html`<span class="banner">${picture(post.banner_image_url, "")}</span>` : nothing}
  <h3>${markup(post.title)}</h3>
  <p>${markup(post.subtitle)}</p>
  <p class="poster">${hunterPicture(posterOf(post))}
    <span><b>${post.poster_name}</b><br>${post.date}</span></p>`;

/**
 * Renames the poster's fields to those that hunterPicture is given.
 */
export const posterOf = ({ poster_snuid, poster_name }: NewsPostRecord) => ({
  sn_user_id: poster_snuid,
  name: poster_name,
});
