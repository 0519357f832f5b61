/*
 * Draws the camp's panel for an adventure, with a link to the adventure book. The status decides
 * what stands in it: a goal under way, a reward to claim, or word that all is done.
 */
import { html, nothing } from "lit-html";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture } from "#ui/art";
import { cornerMark } from "#ui/mark";
import { type Content, markup, plainText } from "#utils/markup";
import book from "~icons/game-icons/spell-book";
import "./CampAdventureView.css";

interface Adventure {
  name?: string;
  /** The adventure's state. "claimed" and "completed" have texts of their own. */
  status?: string;
  /**
   * Shown only while the status is neither "claimed" nor "completed".
   */
  text: Content;
  picture?: string;
  /**
   * With an address the picture becomes a link to the goal, without one it is a plain header.
   */
  pictureHref?: string;
}

export const adventurePanel = ({
  name,
  status,
  text,
  picture: address,
  pictureHref,
}: Adventure) => {
  const isDone = status === "completed";
  // Other statuses, or none, find no heading here, and the adventure's name takes its place. The
  // link's label needs that name as plain text, because an attribute can't hold elements.
  const heading = { claimed: "Well done!", completed: "Adventure Completed!" }[status ?? ""];
  const image = html`${picture(address, name)} ${isDone ? cornerMark("done") : nothing}`;
  return html`
    <section class="adventureBookSnippet card ${isDone ? "important" : ""}">
      ${
        pictureHref
          ? html`<a class="goal" href=${pictureHref} aria-label="Goal"
              aria-describedby="adventureGoal">${image}</a>`
          : html`<span class="header">${image}</span>`
      }
      <div class="text">
        <h2>
          <a class="wide" href="#/adventurebook" aria-label="Adventure book: ${heading ?? plainText(name)}">${heading ?? markup(name)}</a>
        </h2>
        ${
          isDone
            ? aquaButton({
                text: "Claim Reward",
                class_name: "adventureClaimButton gold small fluid",
                href: "#/adventurebook",
              })
            : html`<p class="caption" id="adventureGoal">${status === "claimed" ? "All Adventures Completed" : text}</p>`
        }
      </div>
      <span class="bookMark">${drawing(book)}</span>
    </section>`;
};
