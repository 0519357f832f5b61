/*
 * Draws a single post in full, from the banner to a footer that links to the poster's profile.
 * Title, subtitle and lead go through markup, the body through newsMarkup. The view then works on
 * the finished elements: it looks for tables, environment images and donation buttons.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { NewsPostRecord } from "#models/NewsPostRecord";
import { colourOf, posterOf } from "#templates/views/NewsPostListView";
import { picture } from "#ui/art";
import { hunterPicture } from "#ui/hunter";
import { profileHref } from "#utils/HunterLinks";
import { markup, newsMarkup } from "#utils/markup";
import "../ui/table.css";
import "./NewsPostView.css";

/**
 * A post without a title is headed by its date. The class newsBody has to stay, as the view finds
 * the images and the buttons of the body by it. The banner depends on banner_visible here, not on
 * whether there is an address for it.
 */
export const newsPost = (post: NewsPostRecord): TemplateResult => html`
  <article class="card" style=${colourOf(post)}>
    <h1>${markup(post.title || post.date)}</h1>
    ${post.banner_visible ? html`<div class="banner">${picture(post.banner_image_url, "")}</div>` : nothing}
    ${post.subtitle ? html`<h2>${markup(post.subtitle)}</h2>` : nothing}
    ${post.description ? html`<p class="lead">${markup(post.description)}</p>` : nothing}
    <hr>
    <div class="newsBody">${newsMarkup(post.body)}</div>
    <footer>
      <a class="poster" href=${profileHref(post.poster_snuid)}>
        ${hunterPicture(posterOf(post))}
        <span>Posted ${post.date} by <b>${post.poster_name}</b></span>
      </a>
    </footer>
  </article>`;
