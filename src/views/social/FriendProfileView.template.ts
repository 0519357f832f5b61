import { html, nothing, type TemplateResult } from "lit-html";
import type { CorkboardMessage } from "#models/CorkboardMessage";
import type { WinterTree } from "#models/events/winterTree";
import type { TreasureMapSummary } from "#models/TreasureMapSummary";
import type { Airship } from "#templates/views/environment_stat/FloatingIslandsDirigibleView";
import { achievements, favouriteMice } from "#templates/views/social/profile/fame";
import { type Hunter, type IdCard, idCard } from "#templates/views/social/profile/idCard";
import { type TrapBlock, trapBlock } from "#templates/views/social/profile/trapBlock";
import { aquaButton } from "#ui/aqua_button";
import { drawing, pictureOf } from "#ui/art";
import { markup } from "#utils/markup";
import { pluralize } from "#utils/StringUtil";
import stockade from "~icons/iron/locked-fortress";
import tree from "~icons/leaf/pine-tree";
import present from "~icons/things/gift";
import exile from "~icons/wood/wooden-sign";
import "./FriendProfileView.css";

interface Profile extends IdCard, Pick<TrapBlock, "place" | "trapImage" | "parts" | "stats"> {
  /** The hunter is the player or a friend. */
  isKnown: boolean;
  restrictions: string[] | undefined;
  actions: HTMLElement;
  winterTree: WinterTree | undefined;
  messages: CorkboardMessage[] | undefined;
  /** The name of the open tab. */
  achievements: string;
  map: TreasureMapSummary | undefined;
  airship: Airship;
}

export function profilePage(page: Profile): TemplateResult {
  const { hunter, profile, isOwn, messages, winterTree } = page;
  const isFlying = profile.environment_type === "floating_islands";
  const showsFavourites = isOwn || profile.favorite_mice_types.length > 0;
  return html`
    ${idCard(page)}
    ${page.restrictions ? restrictionsBox(page.restrictions) : nothing}
    ${page.actions}
    ${winterTree ? winterTreeBox(winterTree, isOwn) : nothing}
    ${messages ? corkBoard(page, messages) : nothing}
    ${trapBlock({
      ...page,
      airship: isFlying ? { parts: page.airship, href: hunterPage("airship", hunter) } : undefined,
      numBait: profile.bait_quantity,
      numCharms: profile.trinket_quantity,
    })}
    ${showsFavourites ? favouriteMice(profile, isOwn) : nothing}
    ${achievements(profile, { tab: page.achievements, map: page.map })}`;
}

const hunterPage = (page: string, { sn_user_id }: Hunter): string =>
  `#/profile/${page}/${encodeURIComponent(sn_user_id)}`;

interface Suspended {
  hunter: Hunter;
  is_banned?: boolean;
  restrictions: string[] | undefined;
  isFriend: boolean;
}

export const suspendedPage = (page: Suspended): TemplateResult => html`
  <section class="card suspended ${page.is_banned ? "banned" : ""}">
    ${pictureOf(page.hunter)}
    <h2>${page.hunter.name}</h2>
    ${page.is_banned ? html`<span class="stamp">Banned</span>` : nothing}
  </section>
  <section class="card exile ${page.is_banned ? "stockade" : ""}">
    ${drawing(page.is_banned ? stockade : exile)}
    <h2>${page.is_banned ? "King's Stockade" : "Banishment"}</h2>
  </section>
  ${page.restrictions ? restrictionsBox(page.restrictions) : nothing}
  ${page.isFriend ? html`<button type="button" class="unfriendButton">Unfriend</button>` : nothing}`;

const restrictionsBox = (restrictions: string[]): TemplateResult => html`
  <section class="card restrictions">
    <p>This hunter has the following account restrictions:</p>
    <ul>${restrictions.map(name => html`<li>${markup(name)}</li>`)}</ul>
  </section>`;

function winterTreeBox({ can_open, num_gifts }: WinterTree, isOwn: boolean): TemplateResult {
  const canOpen = isOwn && can_open && num_gifts > 0;
  const content = html`
    <span class="tree">${drawing(tree)} <i>${drawing(present)}</i></span>
    <span class="text">${canOpen ? "It's time to open your presents!" : describeTree(isOwn, can_open, num_gifts)}</span>`;
  if (!isOwn && can_open) return html`<p class="card winterTreeBox disabled">${content}</p>`;
  return html`
    <button type="button" class="card winterTreeBox winterTree leadsOn ${canOpen ? "canOpen" : ""}">${content}</button>`;
}

function describeTree(isOwn: boolean, canOpen: boolean, numGifts: number): string {
  if (canOpen) return "Happy Doded Azoriv Ariving!";
  if (!isOwn) return "Send a Present";
  return `You have ${numGifts} ${pluralize("present", numGifts)} under your tree. Tap for details!`;
}

const NUM_SHOWN = 3;

/**
 * The latest notes on the cork board. A stranger can't open the whole board, unless it is that of the staff.
 */
function corkBoard({ hunter, profile, isKnown }: Profile, messages: CorkboardMessage[]) {
  const href = hunterPage("corkboard", hunter);
  const canOpen = isKnown || profile.is_wx_staff;
  const note = ({ name, create_date_formatted, body }: CorkboardMessage) => {
    const words = html`<span class="caption"><b>${name}</b> ${create_date_formatted}</span> <span class="body">${body}</span>`;
    return canOpen
      ? html`<a class="boardNote" href=${href}>${words}</a>`
      : html`<p class="boardNote">${words}</p>`;
  };
  const numMore = messages.length - NUM_SHOWN;
  const more = `${numMore} more messages...`;
  return html`
    <section class="card corkBoard">
      <h2>Cork Board</h2>
      ${messages.slice(0, NUM_SHOWN).map(note)}
      ${
        messages.length === 0
          ? html`<p class="noNotes">${isKnown ? "Be the first to write on this cork board!" : "No messages on this cork board."}</p>`
          : nothing
      }
      ${numMore > 0 ? (canOpen ? html`<a class="moreNotes" href=${href}>${more}</a>` : html`<p class="moreNotes">${more}</p>`) : nothing}
      ${
        isKnown
          ? aquaButton({
              text: "Post a Message",
              class_name: "medium gold fluid",
              href,
            })
          : nothing
      }
    </section>`;
}
