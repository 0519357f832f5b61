import { html } from "lit-html";
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { globals } from "#globals";
import { UserModel } from "#models/UserModel";
import { aquaButton } from "#templates/snippets/aqua_button";
import { drawnTile, picture } from "#ui/art";
import { cornerMark } from "#ui/mark";
import type { Content } from "#ui/markup";
import { View } from "#ui/View";
import shield from "~icons/gold/checked-shield?raw";
import "./MarketplaceFullListingPopupView.css";

const STOOL = "marketplace_buy_regal_stool_collectible";
const DISPLAY_CASE = "marketplace_sell_regal_display_case_collectible";

/** What adds room for orders, and whether the player has it. */
const sourcesOf = (user: UserModel) => [
  { slots: 2, isDone: user.get("has_golden_shield") === true },
  { slots: 1, isDone: user.getInventory().hasItemByType(STOOL), type: STOOL },
  { slots: 1, isDone: user.getInventory().hasItemByType(DISPLAY_CASE), type: DISPLAY_CASE },
];

/** So many slots the player can still unlock. */
export const countUnlockableSlots = (user: UserModel): number =>
  sourcesOf(user).reduce((sum, { slots, isDone }) => sum + (isDone ? 0 : slots), 0);

const WORDS = [
  "When you have the Golden Shield",
  "When you buy the Regal Stool",
  "When you buy the Display Case",
];

/** Says how to get more room for orders. */
export class MarketplaceFullListingPopupView extends View {
  protected override taps = {
    ".myListButton": () => {
      this.close();
      Dispatcher.trigger("route.navigate", "marketplace/mylist", { trigger: true });
    },
  };

  constructor() {
    super("marketplaceFullListingPopupView");
  }

  protected override content() {
    const user = Session.getUser() ?? new UserModel();
    return html`
      <h2 class="title" id="messageBoxTitle">Need some extra slots?</h2>
      ${sourcesOf(user).map(({ slots, isDone, type }, index) =>
        source(slots, isDone, WORDS[index] ?? "", type),
      )}
      ${
        user.get("num_marketplace_slots") === UserModel.MAX_MARKETPLACE_SLOTS
          ? html`<p>or<br>Free up some space to place new orders</p>`
          : undefined
      }
      ${aquaButton({ text: "Go to My List", class_name: "myListButton gold medium fluid" })}`;
  }
}

function source(slots: number, isDone: boolean, words: string, type?: string): Content {
  const item = type ? globals.objectFactory.getItem(type) : undefined;
  const href = item ? `#/kingscart/collectible/${item.get("item_id")}` : "#/shops/premium";
  return html`<a class="panel ${isDone ? "done" : ""}" href=${href}>
    ${item ? picture(item.get("thumbnail"), item.get("name")) : drawnTile(shield, "gold")}
    <span><b>Get ${slots} extra slot${slots === 1 ? "" : "s"}</b><br>${words}
      ${isDone ? undefined : html`<br><i>Go to ${item ? "King's Cart" : "Premium Shoppe"}</i>`}</span>
    ${isDone ? cornerMark("done") : undefined}
  </a>`;
}
