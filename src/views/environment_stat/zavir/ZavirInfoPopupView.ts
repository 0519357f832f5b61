/*
 * Fills a popup about an event from the player's model. Rendering looks up the event, hands its
 * dates to a countdown child view, and passes that child's element, with the player's item counts
 * and whereabouts, to the template. Without an event the popup has no content.
 */
import { globals } from "#globals";
import { zavirChromeBitOf } from "#models/events/zavirChromeBit";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { zavirInfo } from "#templates/views/environment_stat/zavir/ZavirInfoPopupView";
import { View } from "#ui/View";
import { DateCountdownView } from "#views/DateCountdownView";

const SHOP = "ronzas_traveling_shoppe";

/**
 * Tells about the chrome that falls from the sky: where to hunt for it, and where and until when it can be
 * traded.
 */
export class ZavirInfoPopupView extends View {
  protected override taps = { ".okButton": () => this.close() };

  constructor(private readonly options: { model: UserModel }) {
    super("zavirInfoPopup");
  }

  protected override content() {
    const { model } = this.options;
    const event = zavirChromeBitOf(model);
    if (!event) return undefined;
    const { timer_bar_start_date, timer_bar_end_date, is_shutdown } = event;
    // The countdown is a view of its own, so it is rendered here by hand and its element is placed
    // in the template's output.
    const countdown = this.addChild(
      new DateCountdownView({
        timer_bar_start_date,
        timer_bar_end_date,
        is_shutdown_enabled: is_shutdown,
      }),
    );
    return zavirInfo({
      event,
      vouchers: ownedItem(model, "chrome_bucket_zavir_2019_stat_item").quantity,
      bits: ownedItem(model, "chrome_bit_stat_item").quantity,
      isAtShop: model.getPlaceType() === SHOP,
      shopId: globals.objectFactory.getEnvironment(SHOP)?.get("environment_id"),
      countdown: countdown.render().element,
    });
  }
}
