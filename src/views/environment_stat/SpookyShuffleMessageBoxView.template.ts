/*
 * Draws the four screens of the card game from one `SpookyShuffle` object; `screen` decides which.
 * The screens share the title with its ticket counter, and the card backs appear both on the board
 * and beside the two kinds of new game. Buttons carry class names, and some also data attributes,
 * which the view reads to act on a tap. Nothing is kept between two drawings.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { RewardTier } from "#models/BoardGames";
import type { OwnedItem } from "#models/ownedItem";
import cardBack from "#scenes/shuffle_card";
import { aquaButton } from "#ui/aqua_button";
import { drawing, picture, pictureOf } from "#ui/art";
import { popupTitle } from "#ui/popupTitle";
import { formatShortHand } from "#utils/MathUtil";
import { type Content, markup, plainText } from "#utils/markup";
import "./SpookyShuffleMessageBoxView.css";

/** The card's state. "": face up, without being matched or just picked. */
export type CardState = "untouched" | "loading" | "mismatch" | "matched" | "flipped" | "";

/**
 * `name`, `thumbnail` and `quantity` describe the face and are undefined as long as it isn't
 * known. `state` decides separately whether the face is turned up.
 */
interface Card {
  state: CardState;
  name: string | undefined;
  thumbnail: string | undefined;
  quantity: number | undefined;
}

interface SpookyShuffle {
  screen: "new_game" | "reward_tiers" | "upgrade" | "spooky_shuffle";
  tickets: OwnedItem;
  dust: OwnedItem;
  dustText: string | undefined;
  tiers: RewardTier[];
  /**
   * Must be one of the objects in `tiers`, because the list compares by identity. An equal copy
   * would not be marked as selected.
   */
  tier: RewardTier | undefined;
  isStarting: boolean;
  isUpgraded: boolean;
  message: { text: string; isNews: boolean };
  cards: Card[];
  /**
   * Given just for a completed board. Its presence also brings the "Done" button.
   */
  bonus: (Pick<Card, "thumbnail"> & { quantity: number }) | undefined;
}

export const spookyShuffle = (game: SpookyShuffle): TemplateResult => {
  if (game.screen === "reward_tiers") return tierList(game);
  if (game.screen === "upgrade") return upgrade(game);
  // The board is the fallback: a value that none of the three checks catches ends there.
  return game.screen === "new_game" ? newGame(game) : board(game);
};

/**
 * Without `tickets` the counter is left out, as on the screens for a new game and for the tiers.
 */
const title = (words: string, tickets?: OwnedItem): TemplateResult => html`
  ${popupTitle(words)}
  ${tickets ? html`<p class="tickets" aria-label="${plainText(tickets.name)}: ${tickets.quantity}">${pictureOf(tickets, "gold")} <b>${formatShortHand(tickets.quantity)}</b></p>` : nothing}`;

const board = (game: SpookyShuffle): TemplateResult => {
  // The index is taken before the list is cut, so the cards after the bonus keep their right
  // numbers.
  const cards = game.cards.map((each, index) => card(each, index, game.isUpgraded));
  // The same piece is placed twice: after 16 cards and at the end. The 18 cards of the view thus
  // make 20 places. Before completion an empty spot holds each bonus place.
  const bonus = game.bonus
    ? bonusCard(game.bonus, game.isUpgraded)
    : html`<span class="spot"></span>`;
  return html`
    ${title("Zodure Zuzavuv", game.tickets)}
    <p class="spookyWords ${game.message.isNews ? "isNews" : ""}" role="status">${game.message.text}</p>
    <div class="cards ${game.isUpgraded ? "upgraded" : "normal"}">
      ${cards.slice(0, 16)} ${bonus} ${cards.slice(16)} ${bonus}
    </div>
    ${game.bonus ? aquaButton({ text: "Done", class_name: "doneButton gold medium fluid" }) : nothing}`;
};

const back = (isUpgraded: boolean): TemplateResult =>
  html`<span class="back">${drawing(cardBack({ kind: isUpgraded ? "upgraded" : "normal" }))}</span>`;

/**
 * The quantity tells whether the face is known. The test is for undefined, so a quantity of 0
 * would still be drawn.
 */
const face = ({ name, thumbnail, quantity }: Omit<Card, "state">): Content => html`
  <span class="front">
    ${quantity === undefined ? nothing : html`${picture(thumbnail, name)}<b>${formatShortHand(quantity)}</b>`}
  </span>`;

/**
 * `data-index` counts from 0, as the view expects, and the label from 1: index 0 is read out as
 * "Card 1". The label names the item only when the card is face up. The front is filled whenever
 * it is known, so that a card has its picture while it turns back.
 */
const card = (data: Card, index: number, isUpgraded: boolean): TemplateResult => html`
  <button type="button" class="cardButton ${data.state} ${isFaceUp(data) ? "faceUp" : ""}" data-index=${index}
    aria-label="Card ${index + 1}: ${isFaceUp(data) ? `${plainText(data.name)}, ${data.state}` : "face down"}">
    <span class="card">${back(isUpgraded)}${face(data)}</span>
  </button>`;

/**
 * The other four states, "" among them, show the front. A card that waits for the server's answer
 * is still face down.
 */
const isFaceUp = ({ state }: Card): boolean => state !== "untouched" && state !== "loading";

const bonusCard = (
  { thumbnail, quantity }: NonNullable<SpookyShuffle["bonus"]>,
  isUpgraded: boolean,
): TemplateResult => html`
  <span class="spot bonus faceUp">
    <span class="card">${back(isUpgraded)}${face({ name: "", thumbnail, quantity })}</span>
    <span class="state good">Bonus</span>
  </span>`;

/**
 * A player without a tier gets an empty span in the selector, so the button itself remains and can
 * open the list.
 */
const newGame = ({ tier, isStarting }: SpookyShuffle): TemplateResult => html`
  ${title("Welcome to Zodure Zuzavuv!")}
  <p>Match cards and win their prizes! You lose a ticket for every wrong guess, so choose wisely. Upgrade the board to get even more prizes!</p>
  ${choice("normal", "Earn basic rewards and 10 VEZEV|orez+", "New Basic Game", "newGameButton", isStarting)}
  ${choice("upgraded", "Earn AMAZING rewards and 100 VEZEV|orez+!", "New Upgraded Game", "newGamePlusButton", isStarting)}
  <h3>Select Reward Tier</h3>
  <button type="button" class="rewardTiersSelector panel leadsOn">${tier ? tierName(tier) : html`<span></span>`}</button>`;

/**
 * `kind` sets the colours through its class and picks the back of the sample card. While a game is
 * starting the button just gets the "disabled" class; the view's `start` has its own check against
 * a second request.
 */
const choice = (
  kind: string,
  text: string,
  button: string,
  className: string,
  isStarting: boolean,
): TemplateResult => html`
  <div class="choice panel cards ${kind}">
    <span class="card">${back(kind === "upgraded")}</span>
    <p>${text}</p>
    ${aquaButton({ text: button, class_name: `${className} gold small fluid ${isStarting ? "disabled" : ""}` })}
  </div>`;

const tierName = ({ name, first_title_icon, last_title_icon }: RewardTier): TemplateResult => html`
  <span class="titles">${picture(first_title_icon, name)}${picture(last_title_icon, name)}</span>
  <b>${markup(name)}</b>`;

/**
 * A locked tier is disabled here, and the view's selector also passes over the "locked" class.
 */
const tierList = ({ tiers, tier }: SpookyShuffle): TemplateResult => html`
  ${title("Choose a Reward Tier")}
  <div class="tiers">
    ${tiers.map(
      each => html`
        <button type="button" class="rewardTierItem panel ${each.is_locked ? "locked" : ""} ${each === tier ? "selected" : ""}"
          data-type=${each.type} ?disabled=${each.is_locked} aria-pressed=${each === tier}>${tierName(each)}</button>`,
    )}
  </div>
  <p class="caption">If you'd like to get rewards from an earlier title, you can select them here.</p>
  ${aquaButton({ text: "Back", class_name: "backButton blue medium fluid" })}`;

/**
 * One button serves two purposes under the same class. With 0 dust it says "Buy More Dust", with 1
 * or more "Upgrade"; the view's `upgrade` makes the same distinction when it is tapped.
 */
const upgrade = ({ tickets, dust, dustText, isStarting }: SpookyShuffle): TemplateResult => html`
  ${title("Zodure Zuzavuv", tickets)}
  <div class="dust">${pictureOf(dust, "gold")} <b>${formatShortHand(dust.quantity)}</b></div>
  <p>${markup(dustText)}</p>
  <div class="pair">
    ${aquaButton({ text: "Back", class_name: "backButton blue medium fluid" })}
    ${aquaButton({
      text: dust.quantity > 0 ? "Upgrade" : "Buy More Dust",
      class_name: `upgradeButton gold medium fluid ${isStarting ? "disabled" : ""}`,
    })}
  </div>`;
