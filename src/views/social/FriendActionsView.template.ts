import { html, nothing, type TemplateResult } from "lit-html";
import type { FriendAction } from "#actions/friends";
import type { FriendState } from "#models/HunterProfile";
import { aquaButton } from "#ui/aqua_button";
import { drawing, type Packed } from "#ui/art";
import { pluralize } from "#utils/StringUtil";
import envelope from "~icons/bone/envelope";
import friends from "~icons/fur/shaking-hands";
import tick from "~icons/game-icons/check-mark";
import cross from "~icons/game-icons/cross-mark";
import sent from "~icons/gold/hourglass";
import ignored from "~icons/iron/cancel";
import map from "~icons/things/map";
import sack from "~icons/wood/swap-bag";
import "./FriendActionsView.css";

/** The button's state. "complete": done already. "banned": one of the two hunters may not. */
export type ButtonState = "default" | "complete" | "disabled" | "banned";

interface Actions {
  state: FriendState | undefined;
  isDrawerOpen: boolean;
  supplies?: { state: ButtonState; href: string };
  map?: ButtonState;
}

interface FriendButton {
  text: string;
  drawing: Packed;
  /** The change that a tap asks for. */
  action?: FriendAction;
  /** The text and the button in the drawer that a tap opens. */
  drawer?: readonly [text: string, action: FriendAction];
}

const FRIEND_BUTTONS: Record<FriendState, FriendButton> = {
  canSend: { text: "Add Friend", drawing: envelope, action: "send" },
  requestSent: { text: "Request Sent", drawing: sent },
  canAccept: { text: "Accept Request", drawing: envelope, action: "accept" },
  accepted: { text: "Friends", drawing: friends, drawer: ["Unfriend", "delete"] },
  ignored: { text: "Ignored", drawing: ignored, drawer: ["Undo", "undoIgnore"] },
};

export const friendActions = ({
  state,
  isDrawerOpen,
  supplies,
  map: mapState,
}: Actions): TemplateResult => {
  const button = state && FRIEND_BUTTONS[state];
  return html`
    <div class="actions ${state}">
      ${button ? friendButton(button, isDrawerOpen) : nothing}
      ${supplies ? supplyButton(supplies) : nothing}
      ${mapState ? mapButton(mapState) : nothing}
    </div>
    ${button?.drawer ? drawer(button.drawer, isDrawerOpen) : nothing}`;
};

const face = (text: string, sign: Packed, state: ButtonState = "default"): TemplateResult => html`
  <span class="sign">
    ${drawing(sign)}
    ${state === "complete" ? html`<i class="done">${drawing(tick)}</i>` : nothing}
    ${state === "banned" ? html`<i class="not">${drawing(cross)}</i>` : nothing}
  </span>
  <span class="text">${text}</span>`;

function friendButton(
  { text, drawing: sign, action, drawer }: FriendButton,
  isOpen: boolean,
): TemplateResult {
  if (action)
    return html`<button type="button" class="action" data-action=${action}>${face(text, sign)}</button>`;
  return drawer
    ? html`<button type="button" class="action drawerButton" aria-expanded=${isOpen}>${face(text, sign)}</button>`
    : html`<span class="action">${face(text, sign)}</span>`;
}

const takesTaps = (state: ButtonState): boolean => state === "default" || state === "complete";

const supplyButton = ({ state, href }: NonNullable<Actions["supplies"]>): TemplateResult =>
  takesTaps(state)
    ? html`<a class="action ${state}" href=${href}>${face("Send Supplies", sack, state)}</a>`
    : html`<span class="action ${state}" role="link" aria-disabled="true">${face("Send Supplies", sack, state)}</span>`;

const mapButton = (state: ButtonState): TemplateResult => html`
  <button type="button" class="action inviteButton ${state}" ?disabled=${!takesTaps(state)}>
    ${face("Invite to Map", map, state)}
  </button>`;

const drawer = (
  [text, action]: NonNullable<FriendButton["drawer"]>,
  isOpen: boolean,
): TemplateResult => html`
  <div class="drawer ${isOpen ? "open" : ""}" ?inert=${!isOpen}>
    <div>${aquaButton({ text, class_name: "red small fluid", data: { action } })}</div>
  </div>`;

interface OwnFriends {
  numFriends: number;
  numRequests: number;
}

export const ownFriends = ({ numFriends, numRequests }: OwnFriends): TemplateResult => html`
  <div class="own">
    <a class="sign" href="#/friends" aria-label="Friends list">${drawing(friends)}</a>
    <p>
      You have ${numFriends} ${pluralize("friend", numFriends)}.<br>
      You have <a href="#/friendinvites">${`${numRequests} ${pluralize("request", numRequests)}`}</a>.
    </p>
  </div>`;
