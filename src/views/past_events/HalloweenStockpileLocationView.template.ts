/*
 * Draws the ghostship's page: an introduction, a row for the tickets if there are any, and two
 * tabs. The open tab chooses between the track of rewards and the list of haunted places, and each
 * takes its part from the same object. Buttons only carry class names here; the view ties its
 * actions to them.
 */
import { html, nothing, type TemplateResult } from "lit-html";
import type { EnvironmentRecord } from "#models/EnvironmentModel";
import type { StockpileReward } from "#models/events/ghostship";
import type { OwnedItem } from "#models/ownedItem";
import { aquaButton } from "#ui/aqua_button";
import { drawnTile, picture, pictureOf } from "#ui/art";
import { itemRow } from "#ui/item";
import { linkRow } from "#ui/linkRow";
import { tabRow } from "#ui/tabRow";
import { numberFormat } from "#utils/MathUtil";
import { markup } from "#utils/markup";
import aura from "~icons/petal/aura";
import "./HalloweenStockpileLocationView.css";

interface Stockpile {
  /** "reward-track" or "stockpile-locations". */
  tab: string;
  supplies: number;
  /** The number that fills the bar. */
  needed: number;
  /**
   * Holds for the event as a whole. A row shows its claim button only if its own status is
   * "active" too.
   */
  canClaim: boolean;
  rewards: Reward[];
  places: (Partial<EnvironmentRecord> & { warning: string | undefined })[];
  /** The player's tickets. Absent while Zodure Zuzavuv isn't on. */
  tickets: OwnedItem | undefined;
}

/**
 * The thumbnail is undefined if the reward's type has no known item.
 */
type Reward = StockpileReward & { thumbnail: string | undefined };

/**
 * The names are compared as plain strings: "reward-track" opens the rewards, and anything else
 * opens the places.
 */
const TABS = [
  { name: "reward-track", title: "Rewards" },
  { name: "stockpile-locations", title: "Stockpiles" },
];

export const stockpile = (event: Stockpile): TemplateResult => html`
  <section class="card about">
    <p>A terrifying Grand Ghostship is haunting Duvidaz! If you hunt in a Haunted Location with standard baits, mice will drop Ghastly Galleon Gouda. Use this new cheese in those areas to attract spooky mice that drop Ethereal Cannonballs.</p>
    ${aquaButton({ text: "More Info", class_name: "small moreInfoButton blue fluid" })}
  </section>
  ${
    event.tickets
      ? itemRow(event.tickets, {
          class_name: "card",
          side: aquaButton({ text: "Play!", class_name: "small spookyShuffleButton gold" }),
        })
      : nothing
  }
  ${tabRow(TABS, event.tab)}
  ${event.tab === "reward-track" ? rewardTrack(event) : places(event)}`;

const rewardTrack = ({ supplies, needed, canClaim, rewards }: Stockpile): TemplateResult => {
  // The bar's height in percent: 150 supplies of 200 needed give 75, and 300 of 200 are held at
  // 100. If nothing is needed the bar stays empty, which also avoids a division by zero.
  const height = needed > 0 ? Math.min(100, (supplies / needed) * 100) : 0;
  // The place of the first row, in percent from the top. Ten rewards give 100 / 10 - 4.5 = 5.5,
  // and the rows then follow at 15.5, 25.5 and so on to 95.5. The step is 10 whatever the number
  // of rewards, so the spacing suits a track of ten.
  const first = 100 / rewards.length - 4.5;
  return html`
    <section class="card rewardTrack">
      <h2>Spooky Rewards</h2>
      <p>Collect Spooky Ship Parts to earn awesome rewards!</p>
      <div class="trackLine">
        <div class="supplies">
          <p><b>${numberFormat(supplies)}</b><br>Supplies</p>
          <div class="supplyBar"><i style="height: ${height}%"></i></div>
        </div>
        <div class="trackRewards">
          ${rewards.map((reward, index) => rewardRow(reward, first + index * 10, canClaim))}
        </div>
      </div>
    </section>`;
};

/**
 * A reward without a type isn't an item but the Spooky Aura, so it gets a fixed drawing and name.
 */
const rewardRow = (reward: Reward, top: number, canClaim: boolean): TemplateResult => html`
  <div class="trackReward panel ${reward.status}" style="top: ${top}%">
    <b class="level">${numberFormat(reward.cost)}</b>
    ${reward.type ? pictureOf(reward) : drawnTile(aura, "night")}
    <span>${reward.type ? markup(reward.name) : "Spooky Aura"}</span>
    ${
      canClaim && reward.status === "active"
        ? aquaButton({
            text: "Claim Reward",
            class_name: "halloweenClaimButton track gold small",
          })
        : nothing
    }
  </div>`;

/**
 * Each place links to its page on the map, with its warning, if it has one, as the caption.
 */
const places = ({ places }: Stockpile): TemplateResult => html`
  <section class="card">
    <h2>Stockpile Locations</h2>
    <p>Gather Ghastly Galleon and Ethereal Cannonballs from these Haunted Locations:</p>
    <nav>
      ${places.map(({ environment_id, name, thumbnail, warning }) =>
        linkRow({
          href: `#/map/${environment_id}`,
          text: markup(name),
          caption: warning,
          image: picture(thumbnail, name, "night"),
        }),
      )}
    </nav>
  </section>`;
