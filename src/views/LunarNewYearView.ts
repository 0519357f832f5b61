/*
 * Draws the lantern event's page from the user model and turns taps into server actions, item
 * boxes or popups. Changes of the event data, the inventory or the trap redraw the page, so the
 * action handlers here don't touch the markup themselves. The drawing depends on two facts:
 * whether the player has the lantern and, if not, whether the event reports the stockpile as
 * found. Both claims use the same server path, told apart by their `action` field, and both bring
 * a proof that looks in the model for the change the claim makes.
 */
import { html } from "lit-html";
import { armOrDisarm } from "#actions/arm";
import {
  getFlame,
  hasLantern,
  isPremium,
  LANTERN,
  lightOrExtinguish,
  listCandles,
  listCheeses,
  toShop,
} from "#actions/lunarLantern";
import { showBox } from "#core/screen/showBox";
import { runAction } from "#core/server/runAction";
import { lunarNewYearOf, readLanternReward } from "#models/events/lunarNewYear";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { claimLantern, eventNews, lanternPage, tips } from "#templates/views/LunarNewYearView";
import { showItem } from "#ui/itemBox";
import { showGains, showRewards } from "#ui/rewards";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import { LanternTrackView } from "#views/LanternTrackView";
import { MessageLunarNewYearView } from "#views/MessageLunarNewYearView";

/** A paper lantern that climbs through the night, one catch at a time, past luck and gifts. */
export class LunarNewYearView extends View {
  protected override taps = {
    ".track": () => this.showTrack(),
    ".stockpileButton": () => this.showStockpiles(),
    ".tipsButton": () =>
      showBox(undefined, tips, {
        buttonText: "Got it.",
        showCloseButton: true,
      }),
    ".claimReward": () => this.claimReward(),
    ".claimLantern": () => this.claimLantern(),
    ".armButton": armOrDisarm,
    ".lightButton": ({ dataset }: HTMLElement) => this.light(dataset.itemid),
    ".lanternItem": ({ dataset }: HTMLElement) => {
      const { type = "" } = dataset;
      showItem(
        ownedItem(this.options.model, type),
        isPremium(type) ? toShop : { buttonText: "Ok" },
      );
    },
  };
  private readonly track: LanternTrackView;

  constructor(private readonly options: { model: UserModel }) {
    super("lunarNewYearView screen");
    const { model } = options;
    // Made and rendered once, then handed as an element into each drawing of the page, so a redraw
    // puts the same track back instead of building a new one.
    this.track = this.addChild(new LanternTrackView({ model })).render();
    this.listenTo(model, "change:event_data", this.redraw);
    this.listenTo(model.getInventory(), "update", this.redraw);
    this.listenTo(model.getTrap(), "change", this.redraw);
  }

  protected override content() {
    const { model } = this.options;
    const event = lunarNewYearOf(model);
    // Without event data there is nothing to draw; the listener on `change:event_data` draws the
    // page once the data arrives.
    if (!event) return undefined;
    const isAtStockpile = event.has_stockpile === "found";
    return [
      eventNews(event.event_status),
      hasLantern(model)
        ? lanternPage({
            event,
            track: this.track.element,
            flame: getFlame(model),
            cheeses: listCheeses(model),
            candles: listCandles(model),
          })
        : claimLantern(isAtStockpile, ownedItem(model, LANTERN).name),
    ];
  }

  private claimLantern(): void {
    // A missing event counts as "not found" here, so the tap then opens the stockpiles popup
    // instead of sending a claim.
    if (lunarNewYearOf(this.options.model)?.has_stockpile === "found")
      runAction("action/lunarnewyearlantern/", {
        data: { action: "claimLantern" },
        message: "Claiming...",
        refusal: "Oops!",
        proof: () => hasLantern(this.options.model),
      });
    else this.showStockpiles();
  }

  private claimReward(): void {
    // A function, because the height is needed twice: now, before the request, and again whenever
    // the proof runs. If it is 40 now, the proof holds as soon as the model says anything but 40.
    const readHeight = () => lunarNewYearOf(this.options.model)?.last_claimed_height;
    const height = readHeight();
    runAction("action/lunarnewyearlantern/", {
      read: readLanternReward,
      data: { action: "claimReward" },
      proof: () => readHeight() !== height,
      message: "Claiming...",
      refusal: "Oops!",
      success: ({ reward }) => {
        // The reward boxes take pairs of item and quantity, so the objects are turned into tuples.
        // An empty reward shows no box.
        const found = reward.map(({ item, qty }) => [item, qty] as const);
        if (found.length > 0) showRewards(html`Claimed Lantern Reward!<br>You found:`, found);
      },
      withoutReply: showGains,
    });
  }

  private light(candleId: string | undefined): void {
    const { model } = this.options;
    if (hasLantern(model)) lightOrExtinguish(model, candleId, "Oops!");
    else
      showBox(
        "Lunar Lantern Missing",
        html`You need to claim the <b>Rabbit Lunar Lantern</b> first!`,
      );
  }

  private showTrack(): void {
    const { model } = this.options;
    showPopup(new LanternTrackView({ model, isWhole: true }), {
      title: "Lunar New Year Track",
    });
  }

  private showStockpiles(): void {
    showPopup(new MessageLunarNewYearView({ model: this.options.model }));
  }
}
