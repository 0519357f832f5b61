/*
 * Shows a camp banner for as long as its event runs or the player still holds one of the event's
 * items. The event record is looked up from the user again on each call, so nothing is cached
 * between drawing and tapping. A tap either claims a voucher, when the record's state is "claim",
 * or opens an information popup. The claim counts the vouchers marked as claimed before and after
 * the request to tell whether it went through.
 */
import { needsUpdate } from "#core/server/eventYear";
import { runAction } from "#core/server/runAction";
import { readZavirChromeBit, zavirChromeBitOf } from "#models/events/zavirChromeBit";
import type { UserModel } from "#models/UserModel";
import { zavirChromeBitBanner } from "#templates/views/camp_banners/zavirChromeBit";
import { openPopup } from "#ui/openPopup";
import { showRewards } from "#ui/rewards";
import type { Banner } from "#views/camp_banners/banner";
import { DateCountdownMiniView } from "#views/DateCountdownMiniView";

const BIT = "chrome_bit_stat_item";
const VOUCHER = "chrome_bucket_zavir_2019_stat_item";

export const zavirChromeBit: Banner = {
  // Without an event record the banner stays off, even for a player who holds the item. With one,
  // a leftover item keeps the banner on after the event has stopped being active.
  isOn(user) {
    const event = zavirChromeBitOf(user);
    return event !== undefined && (event.is_active || user.getInventory().hasItemByType(BIT));
  },
  show(user, place) {
    // A user without a record gets one read from an empty object, so the fields below can be read
    // without checks.
    const event = zavirChromeBitOf(user) ?? readZavirChromeBit({});
    return zavirChromeBitBanner({
      state: event.state,
      isShutdown: event.is_shutdown,
      found: event.num_chrome_bits_found,
      wanted: event.num_chrome_bit_second_voucher,
      claimed: [event.claimed_first_voucher, event.claimed_second_voucher],
      bits: user.getInventory().getNumOfItemByType(BIT),
      countdown: place(
        new DateCountdownMiniView({ ...event, is_shutdown_enabled: event.is_shutdown }),
      ),
    });
  },
  taps: {
    ".zavirChromeBitButton": user => {
      if (needsUpdate()) return;
      if (zavirChromeBitOf(user)?.state === "claim") claim(user);
      else showInfo(user);
    },
  },
};

const showInfo = (model: UserModel): Promise<void> =>
  openPopup(async () => {
    // Imported on demand, so the popup's module is loaded when somebody opens it and not along
    // with the banner.
    const { ZavirInfoPopupView } = await import("#views/environment_stat/zavir/ZavirInfoPopupView");
    return new ZavirInfoPopupView({ model });
  });

function claim(user: UserModel): void {
  // Adds the two flags as numbers: one claimed and one not gives 1 + 0 = 1. Without a record both
  // are undefined and the sum is NaN, which makes the comparison in `proof` false.
  const countClaimed = () => {
    const { claimed_first_voucher, claimed_second_voucher } = zavirChromeBitOf(user) ?? {};
    return Number(claimed_first_voucher) + Number(claimed_second_voucher);
  };
  // Has to be taken before the request starts, since `proof` looks for a rise above it, such as
  // from 1 to 2.
  const before = countClaimed();
  runAction("action/ronzachromebit", {
    data: { action: "claim" },
    proof: () => countClaimed() > before,
    refusal: "Oops!",
    success: () => showRewards("Reward Claimed!", [[VOUCHER, 1]]),
  });
}
