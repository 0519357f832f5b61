/*
 * Runs the last step of a deal in a shop, for buying and selling alike, with isSale choosing the
 * texts, the limit and the action. The quantity bar reports each change, the view stores the
 * number and redraws, and the totals follow. Confirming sends the deal to the server. On success
 * the choice is reset first, and then a lesson or a box tells the player about the result.
 */
import { html, nothing } from "lit-html";
import { buy, sell } from "#actions/trade";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import { isMissing } from "#models/cost";
import { GOLD, ownedItem, POINTS } from "#models/ownedItem";
import type { ShopOffer } from "#models/ShopOffer";
import { onCounter } from "#templates/views/shopfronts/shopfront";
import { checkList, costLine } from "#ui/cost";
import { itemPage } from "#ui/itemPage";
import {
  hasCompletedIntro,
  hasPurchasedBait,
  hasPurchasedTrap,
  setHasPurchasedTrap,
} from "#utils/IntroV2Util";
import type { Content } from "#utils/markup";
import { praiseBait } from "#views/item_purchase/buyStarter";
import { ownedLine, priceLists } from "#views/item_purchase/ItemPurchaseDetailedView";
import { ItemPurchaseView } from "#views/item_purchase/ItemPurchaseView";
import { showPurchase, showSale } from "#views/item_purchase/showDeal";
import { QuantitySelectorBarView } from "#views/QuantitySelectorBarView";

/**
 * An undefined location means an ordinary shop. Its presence is also what tells showPurchase that
 * the goods came from the King's Cart.
 */
interface Options {
  offer: ShopOffer;
  isSale: boolean;
  /** The place from which the goods of the King's Cart come. */
  location: string | undefined;
}

/** Asks how many to buy or to sell, and does so. */
export class ItemPurchaseConfirmView extends ItemPurchaseView<{ transaction_complete: [] }> {
  /**
   * The number behind the totals on the page. It starts at 1 and goes back to 1 after a deal, so a
   * price is shown before anything is chosen.
   */
  private quantity = 1;
  private bar: QuantitySelectorBarView;

  constructor(private readonly options: Options) {
    super("confirm", options.offer);
    // The bar has to wait for super, because makeBar reads the offer that the base class stores,
    // and it has to exist before content draws it.
    this.bar = this.makeBar();
  }

  protected override content() {
    const { offer, quantity } = this;
    const { isSale } = this.options;
    const needs = offer.getNeeds();
    // Too few points bring a warning about arming, and don't by themselves stop the deal here.
    const lacksPoints = needs.some(need => need.type === POINTS && isMissing(need));
    return itemPage(
      offer.item.attributes,
      html`
        ${ownedLine(offer)}
        ${isSale ? proceeds(offer, quantity) : priceLists("Total", offer, quantity)}
        ${!isSale && needs.length > 0 ? checkList("Requires", needs) : nothing}
        ${lacksPoints ? POINTS_WARNING : nothing}
        ${this.bar.render().element}`,
      onCounter(offer.item.attributes, offer.item.get("classification")),
    );
  }

  protected override onDOM(): void {
    if (isFirstBait(this.offer)) WexholtEventTracker.logEvent("click_cheese_type");
  }

  /** Clears the choice after a deal, so that another one takes more than a second tap. */
  private chooseAnew(): void {
    // The old bar is closed before its field is overwritten, as no other reference to it is kept
    // here. Drawing comes last, so that it sees the new bar and the quantity of 1.
    this.bar.close();
    this.bar = this.makeBar();
    this.quantity = 1;
    this.render();
  }

  private makeBar(): QuantitySelectorBarView {
    const { offer } = this;
    const { isSale } = this.options;
    // A function rather than a number, because gold and stock change while the page is open. Both
    // the maximum and the check below ask it again at every use.
    const getMax = () => (isSale ? offer.owned : offer.getMaxPurchasable());
    return this.addChild(
      new QuantitySelectorBarView({
        howManyPromptAction: isSale ? "sell" : "buy",
        confirmButtonAction: isSale ? "Sell" : "Buy",
        confirmButtonClassNames: isSale ? "blue" : "gold",
        preSetButtonNumbers: QuantitySelectorBarView.getPresetNumbers(
          offer.item.get("classification"),
        ),
        showOtherButton: true,
        // The most that the player can pay now. Goods that cost nothing have no limit.
        get maxQuantity() {
          // An infinite maximum is passed on as undefined, while meetsRequirements can compare
          // with infinity directly and accepts any finite quantity.
          const max = getMax();
          return Number.isFinite(max) ? max : undefined;
        },
        meetsRequirements: quantity => quantity <= getMax(),
        onUpdateCallback: quantity => {
          if (isFirstBait(offer)) WexholtEventTracker.logEvent("click_cheese_quantity");
          // An empty choice or 0 falls back to 1, so the totals show the price of one piece
          // instead of nothing.
          this.quantity = quantity || 1;
          this.render();
        },
        callback: quantity => this.doShopTransaction(quantity),
      }),
    );
  }

  private doShopTransaction(quantity: number): void {
    const { offer, isSale, location } = this.options;
    (isSale ? sell : buy)(offer.id, quantity, {
      data: location === undefined ? undefined : { location },
      refusesAll: true,
      refusalText: isSale ? NO_SALE : undefined,
      is_recoverable: true,
      success: () => {
        this.trigger("transaction_complete");
        this.chooseAnew();
        // For bait during the introduction, praiseBait leads on to a lesson, so the return skips
        // the usual box.
        if (offer.item.isBait() && !hasCompletedIntro()) {
          praiseBait({ bait_id: offer.id, quantity });
          return;
        }
        // A weapon sets the flag to true whenever it gets here. A base passes false, and just as
        // long as no trap purchase is recorded, so it can't undo what a weapon has set.
        if (offer.item.isWeapon() || (offer.item.isBase() && !hasPurchasedTrap()))
          // A base is logged alike, but the lessons wait for a weapon.
          setHasPurchasedTrap(offer.item.isWeapon());
        if (offer.item.get("type") === "grilled_cheese")
          WexholtEventTracker.logEvent("purchase_grilled_cheese", true);
        if (isSale) showSale(offer, quantity);
        else showPurchase(offer, quantity, location !== undefined);
      },
    });
  }
}

const isFirstBait = ({ item }: ShopOffer): boolean => item.isBait() && !hasPurchasedBait();

const NO_SALE =
  "Please make sure that you don't currently have this item armed, and that you own enough to sell.";

const POINTS_WARNING = html`
  <p class="warning">Warning: You won't be able to arm this item because you don't have enough Points.</p>`;

/**
 * The proceeds are given as both the quantity and the amount needed, so the line has nothing
 * missing. A refund of 50 for 3 pieces gives 150 in both.
 */
function proceeds({ user, terms }: ShopOffer, quantity: number): Content {
  const gold = terms.refund * quantity;
  return html`
    <section class="checkList panel">
      <h3>Total</h3>
      <div class="checked">${costLine({ ...ownedItem(user, GOLD), quantity: gold, needed: gold })}</div>
    </section>`;
}
