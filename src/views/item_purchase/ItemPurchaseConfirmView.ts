import { html, nothing } from "lit-html";
import { armItem } from "#controllers/changeTrap";
import type { MessageBoxOptions } from "#core/Dispatcher";
import { runAction } from "#core/runAction";
import { showBox } from "#core/showBox";
import { isMissing } from "#models/cost";
import type { ItemModel } from "#models/ItemModel";
import { GOLD, ownedItem, POINTS } from "#models/ownedItem";
import type { ShopOffer } from "#models/ShopOffer";
import type { UserModel } from "#models/UserModel";
import { checkList, costLine } from "#ui/cost";
import { itemPage } from "#ui/itemPage";
import { type Content, markup } from "#ui/markup";
import { hasCompletedIntro, hasPurchasedTrap, setHasPurchasedTrap } from "#utils/IntroV2Util";
import { praiseBait } from "#views/item_purchase/buyStarter";
import { ownedLine } from "#views/item_purchase/ItemPurchaseDetailedView";
import { ItemPurchaseView } from "#views/item_purchase/ItemPurchaseView";
import { QuantitySelectorBarView } from "#views/QuantitySelectorBarView";

interface Options {
  offer: ShopOffer;
  isSale: boolean;
  /** Of the King's Cart: the place where its goods come from. */
  location: string | undefined;
}

/** Asks how many to buy or to sell, and does it. */
export class ItemPurchaseConfirmView extends ItemPurchaseView<{ transaction_complete: [] }> {
  private quantity = 1;
  private bar: QuantitySelectorBarView;

  constructor(private readonly options: Options) {
    super("confirm", options.offer);
    this.bar = this.makeBar();
  }

  protected override content() {
    const { offer, quantity } = this;
    const { isSale } = this.options;
    const needs = offer.getNeeds();
    const lacksPoints = needs.some(need => need.type === POINTS && isMissing(need));
    return itemPage(
      offer.item.attributes,
      html`
        ${ownedLine(offer)}
        ${isSale ? proceeds(offer, quantity) : checkList("Total", offer.getPrice(quantity))}
        ${!isSale && needs.length > 0 ? checkList("Requires", needs) : nothing}
        ${lacksPoints ? POINTS_WARNING : nothing}
        ${this.bar.render().element}`,
    );
  }

  /** Another purse, another choice. */
  protected override update(): void {
    this.bar.close();
    this.bar = this.makeBar();
    this.quantity = 1;
    super.update();
  }

  private makeBar(): QuantitySelectorBarView {
    const { offer } = this;
    const { isSale } = this.options;
    const max = isSale ? offer.owned : offer.getMaxPurchasable();
    return this.addChild(
      new QuantitySelectorBarView({
        howManyPromptAction: isSale ? "sell" : "buy",
        confirmButtonAction: isSale ? "Sell" : "Buy",
        confirmButtonClassNames: isSale ? "blue" : "gold",
        preSetButtonNumbers: QuantitySelectorBarView.getPresetNumbers(
          offer.item.get("classification"),
        ),
        showOtherButton: true,
        // What costs nothing has no limit.
        maxQuantity: Number.isFinite(max) ? max : undefined,
        meetsRequirements: quantity => quantity <= max,
        onUpdateCallback: quantity => {
          this.quantity = quantity || 1;
          this.render();
        },
        callback: quantity => this.doShopTransaction(quantity),
      }),
    );
  }

  private doShopTransaction(quantity: number): void {
    const { offer, isSale, location } = this.options;
    runAction(`action/${isSale ? "sell" : "purchase"}/${offer.id}/${quantity}`, {
      data: location === undefined ? undefined : { location },
      message: isSale ? "Selling..." : "Purchasing...",
      refused: message => showBox("Oops!", isSale ? NO_SALE : markup(message)),
      is_recoverable: true,
      success: () => {
        this.trigger("transaction_complete");
        if (offer.item.isBait() && !hasCompletedIntro()) {
          praiseBait({ bait_id: offer.id, quantity });
          return;
        }
        if (offer.item.isWeapon() || (offer.item.isBase() && !hasPurchasedTrap()))
          setHasPurchasedTrap(true);
        if (isSale) showSale(offer, quantity);
        else showPurchase(offer, quantity);
      },
    });
  }
}

const NO_SALE =
  "Please make sure that you don't currently have this item armed, and that you own enough to sell.";

const POINTS_WARNING = html`
  <p class="warning">Warning: You won't be able to arm this item because you don't have enough Points.</p>`;

function proceeds({ user, terms }: ShopOffer, quantity: number): Content {
  const gold = terms.refund * quantity;
  return html`
    <section class="checkList panel">
      <h3>Total</h3>
      <div class="checked">${costLine({ ...ownedItem(user, GOLD), quantity: gold, needed: gold })}</div>
    </section>`;
}

const showSale = ({ item }: ShopOffer, quantity: number): void =>
  showBox("Sold!", html`You sold ${quantity} x ${markup(item.get("name"))}.`, {
    buttonText: "Close",
  });

/** One more tap arms it. */
function showPurchase({ user, item, id }: ShopOffer, quantity: number): void {
  const classification = item.get("classification");
  const button = { buttonText: "", buttonClassName: "green medium fluid" };
  const more: MessageBoxOptions = {};
  if (item.get("is_scroll_case"))
    more.extraButtons = [{ ...button, buttonText: "View", buttonHref: `#inventory/item/${id}` }];
  if (classification === "map_piece") more.buttonHref = "#shops/map_piece";
  if (canArm(user, item))
    more.extraButtons = [
      {
        ...button,
        buttonText: "Arm",
        buttonCallback: close => {
          close();
          armItem(item, { refusal: "Oops!" });
        },
      },
    ];
  showBox("Purchased!", html`You bought ${quantity} x ${markup(item.get("name"))}.`, more);
}

/** A skin only with its weapon. */
function canArm(user: UserModel, item: ItemModel): boolean {
  const trap = user.getTrap();
  if (trap.isArmedItem(item.get("item_id"))) return false;
  if (item.isSkin()) return trap.isArmedItemByType(item.get("component_type") ?? "");
  return item.isWeapon() || item.isBase() || item.isTrinket() || item.isBait();
}
