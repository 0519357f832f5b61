/*
 * Draws the poster of wanted mice from one plain data object, without any state of its own. The
 * top-level template picks between two bodies: the bounty in progress, and a gallery once the
 * whole list is done. During a reveal, the picture, the name and the reward appear at different
 * moments, because the portrait depends on the wanted mouse and the texts also depend on the
 * poster being told. The class names on the buttons are what the view's tap handlers look for, so
 * they have to change together. A separate helper words the rewards as a sentence for the box
 * after a claim.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { MouseRecord } from "#models/MouseModel";
import type { OwnedItem } from "#models/ownedItem";
import { aquaButton } from "#ui/aqua_button";
import { armButton } from "#ui/armButton";
import { drawing, picture, pictureOf } from "#ui/art";
import { countText, itemTile } from "#ui/item";
import type { ItemReward } from "#ui/itemRewards";
import { itemHref, link } from "#utils/link";
import { markup, plainText } from "#utils/markup";
import { arrayToListString } from "#utils/StringUtil";
import unknown from "~icons/game-icons/rat";
import "./TownOfDuvidazBountyQuestView.css";

/**
 * The value also becomes a class on the poster's section, so renaming a step affects the
 * stylesheet as well as the view's timing table.
 */
export type Reveal = "shuffling" | "found" | "settling" | "told";
type Mouse = Partial<MouseRecord>;

/**
 * The fields isTold and wanted are separate on purpose: a mouse may already be set, and its
 * picture shown, while the name and reward are still question marks.
 */
interface Poster {
  /** The player has caught all wanted mice. */
  isDone: boolean;
  /**
   * Two values are singled out when drawing: "no_bounty" offers the reveal and "claimable" offers
   * the reward and the stamp.
   */
  status?: string;
  /**
   * Undefined when no reveal is playing, which lets the hidden portrait show its question drawing.
   */
  step: Reveal | undefined;
  /** Pictures of mice that live here. The wanted mouse will be one of them. */
  suspects: string[];
  /** The wanted mouse. Undefined while it is hidden. */
  wanted: Mouse | undefined;
  /** The poster names the mouse and the reward. */
  isTold: boolean;
  rewards: ItemReward[];
  /** All wanted mice; undefined for those that the player hasn't caught. */
  faces: (Mouse | undefined)[];
  /**
   * The first entry is the heading and the second the cheese; the sections appear in the order of
   * this list.
   */
  cheeses: [fondness: string, cheese: OwnedItem][];
  windmillId?: number;
}

export const wantedPoster = (poster: Poster): TemplateResult => html`
  <section class="card poster ${poster.step ?? ""}">
    <button type="button" class="helpButton tipsButton" aria-label="Rezuv's Tips"></button>
    <header>
      <h2>Most Wanted</h2>
      <p class="caption">Town of Duvidaz</p>
    </header>
    ${poster.isDone ? completeView(poster) : bountiesView(poster)}
  </section>`;

/**
 * Works out first what may be disclosed and whether hunting makes sense now, then passes these two
 * answers down to the name, the reward, the cheeses and the faces.
 */
function bountiesView(poster: Poster): TemplateResult {
  const { status, isTold, rewards, faces, cheeses } = poster;
  // Guards the name against a mouse that is set too early. In the step "found", wanted holds the
  // mouse but isTold is false, so the portrait shows it while the heading, reward and description
  // stay hidden.
  const known = isTold ? poster.wanted : undefined;
  // When this is false the cheeses get the class "idle", their arm buttons are disabled and the
  // row of faces is inert, so its links can't be used or focused.
  const isHunt = isTold && status !== "claimable" && status !== "no_bounty";
  return html`
    ${portrait(poster)}
    <h2 class="wantedName">${known ? markup(known.name) : "???"}</h2>
    ${status === "no_bounty" ? button("Reveal Mouse", "revealButton red") : nothing}
    ${status === "claimable" ? button("Claim Reward", "claimButton gold") : nothing}
    <div class="reward">
      <p class="caption">Bounty Reward</p>
      ${known ? rewards.map(rewardLine) : html`<b>???</b>`}
    </div>
    <p class="description">
      ${known ? html`Capture a ${markup(known.name)} to earn the bounty reward!` : "Catch wanted mice for the bounty reward!"}
    </p>
    <div class="cheeses ${isHunt ? "" : "idle"}">${cheeses.map(cheese => cheeseSection(cheese, isHunt))}</div>
    <div class="faces" ?inert=${!isHunt}>${faces.map(face)}</div>`;
}

const button = (text: string, className: string): TemplateResult =>
  aquaButton({ text, class_name: `${className} medium fluid inviting` });

/**
 * Both group and type must be present in the record, since Partial allows them to be missing and
 * the template would then write "undefined" into the address.
 */
const mousePage = ({ group, type }: Mouse): string => `#/mice/${group}/${type}`;

/**
 * An uncaught mouse keeps its place as an empty slot with a label, so the row has one entry for
 * each wanted mouse. The label uses plainText because an attribute can't hold markup.
 */
const face = (mouse: Mouse | undefined): TemplateResult =>
  mouse
    ? html`<a href=${mousePage(mouse)} aria-label="${plainText(mouse.name)} caught">${pictureOf(mouse)}</a>`
    : html`<span class="empty" role="img" aria-label="Mouse hidden">${drawing(unknown)}</span>`;

/** A caught mouse in the gallery of all wanted ones. */
const caught = (mouse: Mouse | undefined) =>
  mouse &&
  html`<a href=${mousePage(mouse)} aria-label=${plainText(mouse.name)}>${picture(mouse.image_square, mouse.name)}</a>`;

/**
 * Without a wanted mouse the suspects are stacked in one box, each with its index as --turn, so
 * that the stylesheet can tell them apart. The question drawing is left out during a step, where
 * the suspects are the show.
 */
function portrait({ status, step, suspects, wanted }: Poster): TemplateResult {
  if (!wanted)
    return html`
      <div class="portrait hidden">
        ${suspects.map((address, index) => html`<img src=${address} alt="" style="--turn: ${index}">`)}
        ${step ? nothing : drawing(unknown)}
      </div>`;
  return html`
    <a class="portrait" href=${mousePage(wanted)} aria-label="Current bounty: ${plainText(wanted.name)}">
      <img src=${wanted.image_square ?? ""} alt="">
      ${stamp(status)}
    </a>`;
}

const stamp = (status: string | undefined) =>
  status === "claimable" ? html`<b class="stamp">Captured</b>` : nothing;

const rewardLine = ({ thumbnail, name = "", quantity }: ItemReward): TemplateResult => html`
  <span class="rewardLine">${picture(thumbnail, name)} ${countText(quantity)} ${markup(name)}</span>`;

/**
 * An amount of zero marks the tile as missing and adds a button to buy the cheese, provided that
 * its id is known, because the shop link is built from it. Outside a hunt the tile has no link,
 * but the buy button remains.
 */
const cheeseSection = (
  [fondness, cheese]: [string, OwnedItem],
  isHunt: boolean,
): TemplateResult => html`
  <section class="panel">
    <h4>${fondness}</h4>
    ${itemTile(cheese, {
      href: isHunt ? itemHref(cheese.id) : undefined,
      class_name: cheese.quantity > 0 ? "" : "missing",
    })}
    <p>${markup(cheese.name)}</p>
    <div class="buttons">${armButton(cheese, { isDisabled: !isHunt })} ${cheese.quantity > 0 || !cheese.id ? nothing : buyButton(cheese)}</div>
  </section>`;

/**
 * The shop depends on the type: super_brie_cheese leads to a search in the premium shop, all
 * others to the bait shop by id.
 */
const buyButton = ({ id, type }: OwnedItem): TemplateResult =>
  aquaButton({
    text: "Buy",
    class_name: "gold small fluid",
    href:
      type === "super_brie_cheese"
        ? "#/shops/premium/search/VEZEV|orez+"
        : link`#/shops/bait/${id}`,
  });

/**
 * Unlike the row of an unfinished poster, this gallery leaves out a face that is undefined, since
 * the helper then returns undefined and lit draws nothing.
 */
const completeView = ({ status, faces, windmillId }: Poster): TemplateResult => html`
  <div class="gallery"><div class="faces complete">${faces.map(caught)}</div> ${stamp(status)}</div>
  <p class="description">All wanted mice have been successfully captured!</p>
  ${aquaButton({ text: "Discover the Windmill", class_name: "gold medium fluid", href: link`#/map/${windmillId}` })}`;

/** "The King rewarded you with 500 Gold and 3 Power Charm!" */
export const rewardsText = (rewards: readonly ItemReward[]): string =>
  `The King rewarded you with ${arrayToListString(
    rewards.map(({ name = "", quantity }) => `${countText(quantity)} ${plainText(name)}`),
  )}!`;
