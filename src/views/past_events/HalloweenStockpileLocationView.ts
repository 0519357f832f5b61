/*
 * Joins the ghostship event with the game's items and places and hands the result to the template.
 * The only state kept here is the open tab; everything else is read from the user model at each
 * render. Closing the overlay with a horn's result redraws the page. A claim goes to the server,
 * and its reply leads to the reward's popup and a new render.
 */
import { postQuest } from "#actions/quest";
import { Dispatcher } from "#core/Dispatcher";
import { globals } from "#globals";
import { ghostshipOf } from "#models/events/ghostship";
import { isShuffleOn } from "#models/events/spookyShuffle";
import { readSpookyClaim } from "#models/locationStats/halloween_event_location";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { stockpile } from "#templates/views/past_events/HalloweenStockpileLocationView";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import { SHUFFLE_TICKET } from "#vars/gameItems";
import { playShuffle } from "#views/environment_stat/playGame";
import { showSpookyReward } from "#views/environment_stat/showSpookyReward";
import { MessageHalloween2017View } from "#views/past_events/MessageHalloween2017View";

/** Warnings for places where only a part is haunted, by their types. */
const WARNINGS: Record<string, string | undefined> = {
  rift_valour: "Only the Tower Entrance is a Haunted Location",
  floating_islands: "Only the Launch Pad is a Haunted Location",
};

/** The supplies of the ghostship: their rewards, and the places where they are found. */
export class HalloweenStockpileLocationView extends View {
  protected override taps = {
    ".moreInfoButton": () => showPopup(new MessageHalloween2017View(this.options)),
    ".clickableTab": ({ dataset }: HTMLElement) => {
      // Keeps the open tab if the tapped element names none.
      this.tab = dataset.tabname ?? this.tab;
      this.render();
    },
    ".halloweenClaimButton": () => this.claim(),
    ".spookyShuffleButton": () => playShuffle(),
  };
  private tab = "reward-track";

  constructor(private readonly options: { model: UserModel }) {
    super("halloweenStockpileLocation");
    this.listenTo(Dispatcher, "ui.hornResultOverlayClosed", this.redraw);
  }

  protected override content() {
    const { model } = this.options;
    const event = ghostshipOf(model);
    // Without the event there is nothing to draw, and the template needs its figures.
    if (!event) return undefined;
    const { objectFactory } = globals;
    return stockpile({
      tab: this.tab,
      supplies: event.total_user_supplies,
      needed: event.total_supply_costs,
      canClaim: event.has_reward,
      rewards: event.reward_data.map(reward => ({
        ...reward,
        thumbnail: objectFactory.getItem(reward.type)?.get("thumbnail"),
      })),
      places: Object.keys(event.stockpile_locations).flatMap(id => {
        // The event lists its places by id only, so the name and picture come from the game's own
        // records.
        const place = objectFactory.getEnvironment(id)?.attributes;
        // An id without a record is dropped from the list. The warning is found by the place's
        // type and is undefined for places that aren't in `WARNINGS`.
        return place ? [{ ...place, warning: WARNINGS[place.type ?? ""] }] : [];
      }),
      tickets: isShuffleOn(model) ? ownedItem(model, SHUFFLE_TICKET) : undefined,
    });
  }

  private claim(): void {
    // Asks the model again at the moment of the tap, since the button may have been drawn before
    // the reward was gone.
    if (!ghostshipOf(this.options.model)?.has_reward) return;
    postQuest("claim_reward", "halloween2017", {
      read: readSpookyClaim,
      message: "Claiming...",
      refusal: "Oops!",
      // Runs once the claim has succeeded. The render reads the event anew, so the page shows what
      // the model holds by then.
      success: reply => {
        showSpookyReward(reply);
        this.render();
      },
    });
  }
}
