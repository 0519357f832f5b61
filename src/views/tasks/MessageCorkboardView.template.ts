/*
 * Draws a cork board: the notes, the button that starts and ends editing, and the field for a new
 * note. `corkboard` gets the whole state as one `Board` and hands it on to its helpers. Notes in
 * `takenOff` are still drawn, so that they can fall, but they count as gone for the "Edit" button
 * and for the line about an empty board. The view finds taps by class names such as
 * `deleteButton`, so these have to agree on both sides.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { repeat } from "lit-html/directives/repeat.js";
import type { CorkboardMessage } from "#models/CorkboardMessage";
import { aquaButton } from "#ui/aqua_button";
import { picture } from "#ui/art";
import { form, textField } from "#ui/form";
import { profileHref } from "#utils/HunterLinks";
import type { Content } from "#utils/markup";
import { getProfilePicture } from "#utils/ProfilePictureUtil";
import "./MessageCorkboardView.css";

interface Board {
  /** The notes, the oldest first. */
  messages: readonly CorkboardMessage[];
  /** Ids of notes that were taken off, and fall down. */
  takenOff: ReadonlySet<string>;
  isEditing: boolean;
  isFieldEmpty: boolean;
  /** Tells what the player is waiting for. */
  busy: string | undefined;
  isRestricted: boolean;
  /** The player's `sn_user_id`. */
  me: string;
  isPage: boolean;
}

/**
 * Keying the notes by `message_id` lets `repeat` keep a note's element when others come or go, so
 * that a falling note isn't redrawn as its neighbour. `every` is true of an empty list, so a board
 * without notes and one whose notes are all taken off show the same line.
 */
export const corkboard = (board: Board): TemplateResult => html`
  <div class=${board.isPage ? "card board" : "board"}>
    <header>
      <h2 class="title">Cork Board</h2>
      ${
        board.messages.some(
          message => message.can_delete && !board.takenOff.has(message.message_id),
        )
          ? aquaButton({
              text: board.isEditing ? "Done" : "Edit",
              class_name: "editButton blue small",
            })
          : nothing
      }
    </header>
    <ol class="messages ${board.isEditing ? "editing" : ""}" tabindex="0" aria-label="Messages">
      ${repeat(
        board.messages,
        message => message.message_id,
        message => note(message, board),
      )}
      ${
        board.messages.every(({ message_id }) => board.takenOff.has(message_id))
          ? html`<li class="none">${board.isRestricted ? "No messages on this cork board." : "Be the first to write on this cork board!"}</li>`
          : nothing
      }
    </ol>
    ${board.isRestricted ? restriction : writing(board)}
    ${board.busy ? html`<p class="busy" role="status">${board.busy}</p>` : nothing}
  </div>`;

/**
 * `inert` keeps a falling note out of reach of taps and the keyboard. The player's own picture is
 * no link.
 */
function note(message: CorkboardMessage, { me, takenOff }: Board): TemplateResult {
  const { message_id, sn_user_id, name, create_date_formatted, body, can_delete } = message;
  const isMine = sn_user_id === me;
  const isGone = takenOff.has(message_id);
  const portrait = picture(getProfilePicture(sn_user_id), name);
  return html`
    <li class="${isMine ? "mine" : ""} ${isGone ? "gone" : ""}" ?inert=${isGone}>
      ${isMine ? portrait : html`<a href=${profileHref(sn_user_id)} aria-label=${name}>${portrait}</a>`}
      <div class="note">
        <p class="caption"><b>${name}</b> <span>${create_date_formatted}</span></p>
        <p class="body">${body}</p>
        ${can_delete ? deleteButton(message_id, body) : nothing}
      </div>
    </li>`;
}

/**
 * The view reads the id back from `dataset.id`, so it must stay the note's `message_id`.
 */
const deleteButton = (id: string, body: Content) => html`
  <button type="button" class="deleteButton" data-id=${id} aria-label="Delete: ${body}"></button>`;

/**
 * The comparison is with the exact text that the view sets while it sends, so the two have to
 * change together. "Deleting..." doesn't match and gives false.
 */
const writing = ({ isFieldEmpty, busy }: Board) => html`
  <div class="bodyField">
    ${form(
      textField({
        label: "Message",
        name: "body",
        mistake: isFieldEmpty ? "Write something first." : undefined,
      }),
      { text: "Send", class_name: "sendButton gold medium" },
      busy === "Sending...",
    )}
  </div>`;

const restriction = html`
  <p class="restriction">You are currently restricted from posting to cork boards.</p>`;
