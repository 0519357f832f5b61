/*
 * Shows the puzzle box event of the current player and claims its reward. A render reads the event
 * anew from the user and derives one of four states from it, with `isOpening` laid over what the
 * record says. A claim sets that flag, waits for the server action and clears the flag, after
 * which the record decides again what is shown.
 */
import { getPlayer } from "#core/player/getPlayer";
import { runAction } from "#core/server/runAction";
import { storeProduct } from "#core/store/storeProduct";
import { globals } from "#globals";
import { labyrinthLostChestOf } from "#models/events/labyrinthLostChest";
import { labyrinthLostChest } from "#templates/views/MessageLabyrinthLostChestView";
import { View } from "#ui/View";
import { DAY, HOUR, MINUTE, time } from "#utils/DateUtil";

/** The time that is left of the aura, rounded down to minutes. The words are the game's own. */
export function describeAuraTime(seconds: number): string {
  // Zero isn't below zero, so exactly 0 seconds gets the next text and not this one.
  if (seconds < 0) return "Ending shortly";
  if (seconds < HOUR) return "Less then an hour";
  // 93600 seconds give "1d 2h", and 9000 give "0d 2h 30m". Minutes are left out as soon as there
  // is a full day.
  const [days, hours] = [Math.floor(seconds / DAY), Math.floor((seconds % DAY) / HOUR)];
  return days > 0 ? `${days}d ${hours}h` : `0d ${hours}h ${Math.floor((seconds % HOUR) / MINUTE)}m`;
}

/** The labyrinth's puzzle box: its pieces, how it opens, and what it gave. */
export class MessageLabyrinthLostChestView extends View {
  protected override taps = { ".claimButton": () => this.claim() };
  private readonly user = getPlayer();
  private isOpening = false;

  constructor() {
    super("lostChestPopup twoColumnBox");
  }

  protected override content() {
    const event = labyrinthLostChestOf(this.user);
    if (!event) return undefined;
    // `time_remaining` counts from the moment the record came, so the time since then is taken
    // off: 7200 seconds on a record that is 1800 seconds old show as "0d 1h 30m".
    const { all_pieces_found, has_all_pieces, claimed, end_date, time_remaining } = event;
    // The record may have come long ago.
    const elapsed = time() - this.user.localEventsTimestamp;
    const isWhole = Boolean(all_pieces_found || has_all_pieces);
    const product = storeProduct("lost_chest_recovery_kit", "ios");
    // The order of the tests matters. Opening hides the other states while the request runs, and
    // claimed goes before whole, because a claimed box may still count as whole.
    return labyrinthLostChest({
      state: this.isOpening ? "opening" : claimed ? "claimed" : isWhole ? "ready" : "collecting",
      pieces: all_pieces_found === undefined ? undefined : event.collected,
      end: end_date,
      aura: `${globals.callbackurl}images/ui/auras/trap_labyrinth_aura_mobile.png`,
      time:
        claimed && time_remaining !== undefined ? describeAuraTime(time_remaining - elapsed) : "",
      skin: globals.objectFactory.getItem("puzzlebox_infinite_labyrinth_skin")?.get("name"),
      offer: product?.attributes,
    });
  }

  private async claim(): Promise<void> {
    // Drawn before the request starts, so that the opening box replaces the claim button at once.
    this.isOpening = true;
    this.render();
    await runAction("action/labyrinthlostchest", {
      data: { action: "claim" },
      refusal: "Cannot claim Puzzle Box",
      refusalText: "Check if you have enough keys",
      // Looks the event up again through the user, since a value read before the request couldn't
      // show the claim.
      proof: () => Boolean(labyrinthLostChestOf(this.user)?.claimed),
      isOnTop: true,
    });
    // If the record still isn't claimed by now, the whole box comes back with its button, and the
    // player can try again.
    this.isOpening = false;
    this.render();
  }
}
