/*
 * Shows where a player can get more slots for marketplace orders, with one linked tile for each
 * source and a mark on those already in hand. One table of sources feeds both the popup's tiles
 * and the exported count of slots still to be unlocked, so a change to the table reaches both.
 * Both also use the same check of ownership, and the popup reads the player anew at each drawing.
 */
import { html } from "lit-html";
import { getPlayer } from "#core/player/getPlayer";
import { goTo } from "#core/screen/goTo";
import { globals } from "#globals";
import { UserModel } from "#models/UserModel";
import { aquaButton } from "#ui/aqua_button";
import { drawnTile, pictureOf } from "#ui/art";
import { cornerMark } from "#ui/mark";
import { popupTitle } from "#ui/popupTitle";
import { View } from "#ui/View";
import type { Content } from "#utils/markup";
import shield from "~icons/gold/checked-shield";
import "./MarketplaceFullListingPopupView.css";

/** Something that adds slots for orders: the golden shield, or an item to own. */
interface Source {
  slots: number;
  words: string;
  /** The item's type. */
  type?: string;
}

/**
 * The table adds up to 2 + 1 + 1 = 4 slots. A player with the shield and neither item can still
 * unlock 0 + 1 + 1 = 2.
 */
const SOURCES: Source[] = [
  { slots: 2, words: "When you have the Golden Shield" },
  {
    slots: 1,
    words: "When you buy the Regal Stool",
    type: "marketplace_buy_regal_stool_collectible",
  },
  {
    slots: 1,
    words: "When you buy the Display Case",
    type: "marketplace_sell_regal_display_case_collectible",
  },
];

/**
 * The missing type is what marks the shield: it is a flag in the user's record, while the other
 * sources are looked up in the inventory.
 */
const hasSource = (user: UserModel, { type }: Source): boolean =>
  type ? user.getInventory().hasItemByType(type) : user.get("has_golden_shield");

/** The number of slots that the player can still unlock. */
export const countUnlockableSlots = (user: UserModel): number =>
  SOURCES.reduce((sum, source) => sum + (hasSource(user, source) ? 0 : source.slots), 0);

/** Tells how to get more slots for orders. */
export class MarketplaceFullListingPopupView extends View {
  protected override taps = {
    ".myListButton": () => {
      this.close();
      goTo("marketplace/mylist");
    },
  };

  constructor() {
    super("marketplaceFullListingPopupView");
  }

  protected override content() {
    const user = getPlayer();
    return html`
      ${popupTitle("Need some extra slots?")}
      ${SOURCES.map(source => sourceTile(source, hasSource(user, source)))}
      ${
        user.get("num_marketplace_slots") === UserModel.MAX_MARKETPLACE_SLOTS
          ? html`<p>or<br>Free up some space to place new orders</p>`
          : undefined
      }
      ${aquaButton({ text: "Go to My List", class_name: "myListButton gold medium fluid" })}`;
  }
}

function sourceTile({ slots, words, type }: Source, isDone: boolean): Content {
  // The picture, the link and the shop's name depend on the item found, not on the type. Without
  // an item the tile is drawn with the shield and leads to the premium shop.
  const item = type ? globals.objectFactory.getItem(type) : undefined;
  const href = item ? `#/kingscart/collectible/${item.get("item_id")}` : "#/shops/premium";
  return html`<a class="panel ${isDone ? "done" : ""}" href=${href}>
    ${item ? pictureOf(item.attributes) : drawnTile(shield, "gold")}
    <span><b>Get ${slots} extra slot${slots === 1 ? "" : "s"}</b><br>${words}
      ${isDone ? undefined : html`<br><i>Go to ${item ? "King's Cart" : "Premium Shoppe"}</i>`}</span>
    ${isDone ? cornerMark("done") : undefined}
  </a>`;
}
