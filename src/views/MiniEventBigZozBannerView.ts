/*
 * Shows the kegs of a running event and lets the player switch the tonic. `content` reads the
 * event from the player's model at each render, while bubble, timers and countdown live in the
 * view. A tap on the tonic opens a box with the switch where the tonic works, and a bubble where
 * it doesn't.
 */
import { postQuest } from "#actions/quest";
import { globals } from "#globals";
import { spiceRackOf } from "#models/events/spiceRack";
import { ownedItem } from "#models/ownedItem";
import { isInZeverOzivez, readTonic, TONIC_PLACES } from "#models/places/tonicPlaces";
import type { UserModel } from "#models/UserModel";
import { bigZozSpiceRack } from "#templates/views/MiniEventBigZozBannerView";
import { showItemSwitch } from "#ui/itemBox";
import { openPopup } from "#ui/openPopup";
import { View } from "#ui/View";
import { markup } from "#utils/markup";
import { DateCountdownMiniView } from "#views/DateCountdownMiniView";

const TONIC = "wild_tonic_stat_item";
const BUBBLE_MSECS = 6000;
/** Milliseconds in which a second tap belongs to the first. */
const REST_MSECS = 250;

/** Big Zoz's Spice Shack: the kegs that the player has found, and the tonic that doubles them. */
export class MiniEventBigZozBannerView extends View {
  protected override taps = {
    ".portrait": () => this.toggleBubble("zoz"),
    ".tonicToggle": this.onWildTonicClicked,
    ".infoButton": () =>
      openPopup(async () => {
        // Imported at the tap, as drawing the banner doesn't need it.
        const { MiniEventBigZozPopupView } = await import("#views/MiniEventBigZozPopupView");
        return new MiniEventBigZozPopupView(this.options);
      }),
  };
  private readonly countdown: HTMLElement;
  private bubble: "zoz" | "tonic" | undefined;
  private endBubbleTimer = () => {};
  private isResting = false;

  constructor(private readonly options: { model: UserModel }) {
    super("miniEventBigZozBannerView");
    // The countdown is made here once, even without an event; `content` then returns undefined.
    const event = spiceRackOf(options.model) ?? {};
    this.countdown = this.addChild(new DateCountdownMiniView(event)).render().element;
  }

  protected override content() {
    const event = spiceRackOf(this.options.model);
    if (!event) return undefined;
    const { objectFactory } = globals;
    // The size completes the item type: "small" gives `queso_keg_small_convertible`. An unknown
    // item leaves name and thumbnail undefined, and the count still comes from the event.
    const keg = (size: string, quantity: number) => {
      const type = `queso_keg_${size}_convertible`;
      const item = objectFactory.getItem(type);
      return { type, name: item?.get("name"), thumbnail: item?.get("thumbnail"), quantity };
    };
    return bigZozSpiceRack({
      kegs: [
        keg("small", event.num_small_kegs),
        keg("medium", event.num_medium_kegs),
        keg("large", event.num_large_kegs),
      ],
      isTonicActive: event.is_wild_tonic_active,
      countdown: this.countdown,
      bubble: this.bubble,
      isInArea: isInZeverOzivez(this.options.model),
      riverId: objectFactory.getEnvironment("queso_river")?.get("environment_id"),
    });
  }

  /** Shows a bubble, or hides it. Only one shows at a time, and it disappears by itself. */
  private toggleBubble(bubble: "zoz" | "tonic"): void {
    // Without this rest, a double tap would open the bubble and close it at once.
    if (this.isResting) return;
    this.isResting = true;
    this.later(REST_MSECS, () => {
      this.isResting = false;
    });
    // The old timer has to go first. With "zoz" opened at 0 and "tonic" at 5000 ms, it would hide
    // the new bubble at 6000, after one second.
    this.endBubbleTimer();
    // A tap for the bubble that is showing hides it; a tap for the other one replaces it.
    this.showBubble(this.bubble === bubble ? undefined : bubble);
    if (this.bubble) this.endBubbleTimer = this.later(BUBBLE_MSECS, () => this.showBubble());
  }

  private showBubble(bubble?: "zoz" | "tonic"): void {
    this.bubble = bubble;
    this.render();
    // Needs the render before it, which puts the bubble into the element; after hiding there is
    // none and nothing scrolls.
    this.element.querySelector(".bubble")?.scrollIntoView({ block: "nearest", behavior: "smooth" });
  }

  private onWildTonicClicked(): void {
    const { model } = this.options;
    const place = this.options.model.getPlaceType();
    const tonic = TONIC_PLACES[place];
    if (!tonic) {
      this.toggleBubble("tonic");
      return;
    }
    // A function, because the state is read twice: now, and again for the proof.
    const readState = () => model.read("location_stats", readTonic)[tonic.state];
    const isOn = readState();
    const item = ownedItem(model, TONIC);
    showItemSwitch(item, {
      isOn,
      text: "Activating Wild Tonic will DOUBLE your keg drops!",
      toggle: () =>
        postQuest(tonic.action, place, {
          message: "Toggling Tonic...",
          refusal: markup(item.name),
          refusalText: "Could not toggle tonic.",
          // Compares with the state from before the switch: if the tonic was off, the proof holds
          // once it reads as on.
          proof: () => readState() !== isOn,
        }),
      buy: { buttonHref: "#/shops/premium/search/Wild%20Tonic" },
    });
  }
}
