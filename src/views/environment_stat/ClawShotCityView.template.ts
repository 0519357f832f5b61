/*
 * Draws the town's page from one object of ready values, so nothing here looks up the player or
 * handles a tap. The scene comes first, then the box that the present phase picks from a table,
 * then a card with two counts. Buttons and count rows carry class names and data attributes, and
 * the view that renders the page finds its taps by them. The explanations of the counts are
 * exported too, under the same keys that the count rows carry.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import { type ClawShotCityLocationStats, look } from "#models/locationStats/claw_shot_city";
import type { MouseModel } from "#models/MouseModel";
import type { OwnedItem } from "#models/ownedItem";
import street from "#scenes/claw_shot_city";
import { aquaButton } from "#ui/aqua_button";
import { drawing, drawnTile, picture, pictureOf } from "#ui/art";
import { itemTile } from "#ui/item";
import { row } from "#ui/row";
import { sceneFrame } from "#ui/scene";
import { numberFormat } from "#utils/MathUtil";
import { type Content, markup } from "#utils/markup";
import torn from "~icons/bone/scroll-unfurled";
import handcuffs from "~icons/iron/handcuffs";
import tumbleweed from "~icons/wood/tumbleweed";
import "./ClawShotCityView.css";

/**
 * `mouse` is undefined when the lookup by type finds none. The entry is still drawn, so the number
 * of places on the poster and their stamps stay right.
 */
interface Wanted {
  mouse: MouseModel | undefined;
  isCaught: boolean;
}

/**
 * `boss` is undefined when the stats name no ringleader, and `reward` when they name no reward
 * type. The other items come with a quantity that may be 0.
 */
interface City {
  stats: ClawShotCityLocationStats;
  bountyHunter: MouseModel | undefined;
  gang: readonly Wanted[];
  boss: Wanted | undefined;
  dust: OwnedItem;
  reward: OwnedItem | undefined;
  foolsGold: OwnedItem;
}

/**
 * A phase that is missing or has no entry in `boxes` yields undefined through the two optional
 * steps, and lit-html then draws nothing between the scene and the counts.
 */
export const clawShotCity = (city: City): TemplateResult => html`
  ${sceneFrame([
    drawing(street(look(city.stats))),
    html`<i class="tumbleweed">${drawing(tumbleweed)}</i>`,
  ])}
  ${boxes[city.stats.phase ?? ""]?.(city)}
  <section class="card">
    ${hintRow("fools_gold", "Fool’s Gold Collected", picture(city.foolsGold.thumbnail, "Fool's Gold"), city.foolsGold.quantity)}
    ${hintRow("gangs_caught", "Gangs Caught", drawnTile(handcuffs, "steel"), city.stats.gangs_caught)}
  </section>`;

/**
 * `type` comes back to the tap handler as `dataset.hinttype` and is looked up in `hints`. A new
 * row therefore needs an entry there, or a tap on it shows nothing.
 */
const hintRow = (type: string, name: string, image: Content, count: number): TemplateResult =>
  row(image, name, {
    class_name: "showHintOnClick",
    data: { hinttype: type },
    side: html`<b class="total">${numberFormat(count)}</b>`,
  });

/** Tells what to do now. */
const notice = (
  title: string,
  image: Content,
  text: Content,
  button?: Content,
): TemplateResult => html`
  <section class="card notice">
    <h2>${title}</h2>
    ${image} ${text} ${button ?? nothing}
  </section>`;

/**
 * Leave out `href` for a button that a tap handler serves; only the way to the inventory is a
 * link.
 */
const bigButton = (text: string, class_name: string, href?: string): TemplateResult =>
  aquaButton({ text, class_name: `${class_name} gold medium fluid`, href });

/**
 * The keys are the phases of the stats. The value type admits undefined, which makes the caller
 * check for a phase that isn't listed.
 */
const boxes: Record<string, ((city: City) => TemplateResult) | undefined> = {
  lawless: () =>
    notice(
      "Arm a Law Trap!",
      nothing,
      html`<p>You'll need to arm a law trap to hunt down the gang mice of Claw Shot City!</p>`,
      bigButton("Go to Inventory", "goToInventoryButton", "#/inventory/hint/weapon"),
    ),
  need_poster: ({ bountyHunter }) =>
    notice(
      "Catch a Bounty Hunter!",
      html`<img class="portrait" src=${bountyHunter?.get("image_large") ?? ""} alt="">`,
      html`
        <p>The Marshall is offering rewards for the capture of the lawless gangs running Claw Shot City!</p>
        <p>Catch a Bounty Hunter to find a Wanted Poster and get started!</p>`,
    ),
  has_poster: () =>
    notice(
      "You have a Wanted Poster!",
      nothing,
      html`<p>Open your sealed wanted poster and start catching mice!</p>`,
      bigButton("Open Poster", "openPosterButton inviting"),
    ),
  // This phase has two cards of its own instead of a notice: the poster and what can be done with
  // it.
  active_poster: city => html`${poster(city)} ${options(city)}`,
  // The reward arrives as the player's own item, with the number already owned. Its quantity is
  // replaced by 1, so a player who has 7 isn't told of 7 rewards. Without a reward the text and
  // the button remain.
  has_reward: ({ reward }) =>
    notice(
      "Got 'em, pardner!",
      reward ? itemTile({ ...reward, quantity: 1 }) : nothing,
      html`
        <p>You march the whole gang down Main Street and hand them over to the Marshall. He counts the tails twice.</p>
        <p>“A deal's a deal,” he says, and opens his strongbox. Every hunter who rode with you takes home a Bounty Reward.</p>
        <p>Until next time, cowpoke!</p>`,
      bigButton("Claim Reward", "claimRewardButton inviting"),
    ),
};

/**
 * The arrow around `face` matters: `map` would otherwise hand the index over as `class_name`, and
 * the second accomplice, with index 1, would be labelled as the ringleader.
 */
const poster = ({ stats, gang, boss }: City): TemplateResult => html`
  <section class="card poster">
    <h2>Wanted</h2>
    <h3>${markup(stats.name)}</h3>
    <ul>
      ${gang.map(wanted => face(wanted))}
      ${boss ? face(boss, "boss") : nothing}
    </ul>
    <p>Unlock the Ringleader by capturing the accomplices!</p>
  </section>`;

/**
 * `class_name` does two jobs: it styles the entry, and when it isn't empty it also adds the word
 * “Ringleader”.
 */
const face = ({ mouse, isCaught }: Wanted, class_name = ""): TemplateResult => html`
  <li class="${class_name} ${isCaught ? "caught" : ""}">
    ${pictureOf(mouse?.attributes)}
    <span>${class_name ? html`<em>Ringleader</em>` : nothing} ${markup(mouse?.get("name"))}</span>
    ${isCaught ? html`<b class="stamp">Caught</b>` : nothing}
  </li>`;

/**
 * The first row has three forms, tested in this order. An upgraded poster says so even if dust is
 * left; otherwise a quantity of 3 offers the upgrade, and 0 offers to buy dust. The row to discard
 * the poster is there in each case.
 */
const options = ({ stats, dust }: City): TemplateResult => {
  const image = pictureOf(dust);
  return html`
    <section class="card">
      ${
        stats.upgraded
          ? row(image, "Wanted Poster Upgraded!", { text: "Your wanted poster is upgraded!" })
          : dust.quantity > 0
            ? row(image, "Upgrade this Wanted Poster!", {
                text: "Upgrade to get DOUBLE the rewards!",
                side: smallButton("Upgrade", "upgradePosterButton gold"),
              })
            : row(image, "Earn DOUBLE the rewards!", {
                text: "Get some Rare Map Dust now!",
                side: smallButton("Buy", "buyRareMapDustButton gold"),
              })
      }
      ${row(drawnTile(torn), "Can’t find these mice?", {
        text: "Throw the Wanted Poster away and find a new one!",
        side: smallButton("Discard", "discardPosterButton red"),
      })}
    </section>`;
};

/**
 * The colour comes in with the class: "discardPosterButton red" becomes "discardPosterButton red
 * small".
 */
const smallButton = (text: string, class_name: string): TemplateResult =>
  aquaButton({ text, class_name: `${class_name} small` });

export const hints: Record<string, { title: string; message: string } | undefined> = {
  fools_gold: {
    title: "Fools Gold",
    message: "Bounties earn you Fools Gold that can be spent at the shops here.",
  },
  gangs_caught: {
    title: "Gangs Caught",
    message: "See how many gangs of mice you've brought to justice.",
  },
};
