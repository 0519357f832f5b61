/*
 * Turns a donation reward into the data for the template and draws it again when the price, the
 * inventory or the promotions change. A tap on a tile stores a bubble and renders at once; a
 * scroll inside the box removes it. The end of a promotion is remembered between renders, so that
 * one that has run out can be told from one that never was.
 */
import { buyReward } from "#actions/buyReward";
import { Dispatcher } from "#core/Dispatcher";
import { getPlayer } from "#core/player/getPlayer";
import type { DonationRewardModel } from "#models/DonationRewardModel";
import { premiumItem } from "#templates/views/MessagePremiumItemView";
import { CountdownView } from "#ui/CountdownView";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import { time, toShortCountDown } from "#utils/DateUtil";
import { getPromotionFor } from "#utils/IAPPromotionsUtil";
import { describeReward } from "#views/premium_shop/describeReward";

/**
 * A product for real money: what it contains, and the button that pays. `showPremiumItem` shows it in a box.
 */
export class MessagePremiumItemView extends View {
  protected override taps = {
    ".contents .pictureTile": (tile: HTMLElement) => this.nameItem(tile),
    ".buyButton": () => buyReward(this.options.model),
  };
  private readonly user = getPlayer();
  /**
   * Made once and reused by each render; when it ends, the redraw lets `getOffer` decide again.
   */
  private readonly countdown = this.addChild(
    new CountdownView({
      format: toShortCountDown,
      ended: this.redraw,
    }),
  );
  /** The end of the player's coupon, in seconds since 1970. */
  private end = Number.POSITIVE_INFINITY;
  /** The words over the tile that was tapped last. */
  private bubble: { text: string; left: number } | undefined;

  constructor(private readonly options: { model: DonationRewardModel }) {
    super("premiumItemView twoColumnBox");
    this.listenTo(options.model, "change:price", this.redraw);
    this.listenTo(this.user.getInventory(), "update", this.redraw);
    this.listenTo(Dispatcher, "promotions.updated", this.redraw);
    // The listener captures, because the event "scroll" doesn't bubble.
    this.element.addEventListener("scroll", () => this.showBubble(undefined), true);
  }

  protected override content() {
    const { model } = this.options;
    return premiumItem({
      name: model.get("name"),
      price: model.get("price"),
      facts: describeReward(model, this.user),
      bubble: this.bubble,
      offer: this.getOffer(),
    });
  }

  /**
   * Without a promotion, the remembered end decides. It starts at infinity, so a product that
   * never had one gets undefined. If the end was 1000 and the promotion is gone at 1001, the
   * answer is "over"; at 999 it is undefined.
   */
  private getOffer(): HTMLElement | "over" | undefined {
    const promotion = getPromotionFor(this.options.model.get("type"));
    if (!promotion) return this.end <= time() ? "over" : undefined;
    this.end = promotion.expire_time_secs;
    return this.countdown.to(this.end);
  }

  /**
   * `offsetLeft` ignores scrolling, so the strip's scroll is taken off: a tile at 200, 60 wide, in
   * a strip scrolled by 150 has its middle at 200 + 30 - 150 = 80.
   */
  private nameItem(tile: HTMLElement): void {
    const { scrollLeft = 0 } = tile.parentElement ?? {};
    const left = tile.offsetLeft + tile.offsetWidth / 2 - scrollLeft;
    this.showBubble({ text: tile.dataset.name ?? "", left });
  }

  private showBubble(bubble: typeof this.bubble): void {
    // Scrolling fires many events; without a bubble to remove they must not cause a render.
    if (!bubble && !this.bubble) return;
    this.bubble = bubble;
    this.render();
  }
}

/** Shows a product that was tapped. */
export const showPremiumItem = (model: DonationRewardModel): void =>
  showPopup(new MessagePremiumItemView({ model }));
