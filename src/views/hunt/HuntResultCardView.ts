/*
 * Shows what a hunt brought and runs what follows from it. The constructor fixes the kind of
 * result, the mouse and the number of catches, and `content()` turns them into one of three cards.
 * `reveal()` plays the sound and starts the extras: an offer, a crown toaster or the fireworks for
 * a first catch. Later changes, such as sharing in progress, are stored in fields and drawn by
 * rendering again.
 */
import { Dispatcher } from "#core/Dispatcher";
import { Session } from "#core/Session";
import { goTo } from "#core/screen/goTo";
import { globals } from "#globals";
import {
  getOutcomeType,
  type HuntActivity,
  type HuntOutcome,
  type HuntOutcomeType,
} from "#models/HuntOutcome";
import type { MouseModel } from "#models/MouseModel";
import type { UserModel } from "#models/UserModel";
import { UserMouseModel } from "#models/UserMouseModel";
import {
  caughtCard,
  crownToaster,
  missedCard,
  unattractedBox,
} from "#templates/views/hunt/HuntResultCardView";
import type { ButtonData } from "#ui/aqua_button";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import { hasCompletedIntro } from "#utils/IntroV2Util";
import { play } from "#utils/SoundUtil";
import { RESULT_FAILURE, RESULT_FAILURE_TO_ATTRACT, RESULT_SUCCESS } from "#vars/AudioIdentifiers";
import { NewMouseView } from "#views/hunt/NewMouseView";
import {
  showCatchSuccessGoldenShieldAd,
  showSuperBrieCatchSuccessAd,
  showSuperBrieFTAAd,
} from "#views/hunt/offers";
import { shareHunt } from "#views/hunt/shareHunt";
import { MessagePassiveHuntsView } from "#views/MessagePassiveHuntsView";

export interface Hunt {
  user: UserModel;
  activity: Partial<HuntActivity>;
  outcome: HuntOutcome;
  /**
   * The number of passive hunts, made by the idle trap, since `lastPassiveTurnTimestamp`; undefined when the
   * server did not say.
   */
  numPassiveEntries: number | undefined;
  lastPassiveTurnTimestamp: number;
}

const EXCLAMATIONS = [
  "Ah, crud!",
  "Ah, nuts!",
  "Ah, shoot!",
  "Ah, shucks!",
  "Con-sarn-it!",
  "Dag-nabbit!",
  "Dang-blast-it!",
  "Dang-it!",
  "Darn-diggity-dang!",
  "Dog-gone-it!",
  "Nuts!",
  "Shoot!",
  "Shucks!",
];

const SOUNDS: Record<HuntOutcomeType, string> = {
  caught: RESULT_SUCCESS,
  missed: RESULT_FAILURE,
  unattracted: RESULT_FAILURE_TO_ATTRACT,
};

const OK: ButtonData = { text: "OK", class_name: "gold medium okButton quickTaps" };
/** The buttons for a trap without bait. */
const WAYS_TO_BAIT: Partial<Record<HuntOutcome, ButtonData>> = {
  attractionFailureOutOfBaitShoppe: {
    text: "Go to Cheese Shoppe",
    class_name: "gold medium fluid cheeseShoppeButton",
  },
  attractionFailureOutOfBaitInventory: {
    text: "Go to Inventory",
    class_name: "gold medium fluid inventoryButton",
  },
};

/** The card with a hunt's result, and the buttons that lead on. */
export class HuntResultCardView extends View {
  /** The player goes on to the list of passive hunts: no reward may come in between. */
  hasChosenPassiveHunts = false;
  protected override taps = {
    ".okButton": () => this.close(),
    ".passiveButton": this.onPassiveButtonClicked,
    ".shareButton": this.onShareButtonClicked,
    ".cheeseShoppeButton": () => this.leaveFor("shops/bait"),
    ".inventoryButton": () => this.leaveFor("inventory/hint/bait"),
  };
  private readonly type: HuntOutcomeType;
  private readonly mouse: MouseModel | undefined;
  /** The number of catches, with this one. */
  private readonly numCatches: number;
  /**
   * Drawn once per card, so that the title stays the same when the card renders again. A random
   * 0.5 gives 0.5 × 13 = 6.5, so index 6, "Dang-blast-it!".
   */
  private readonly exclamation = EXCLAMATIONS[Math.floor(Math.random() * EXCLAMATIONS.length)];
  private newMouseView: NewMouseView | undefined;
  private isSharing = false;

  constructor(private readonly hunt: Hunt) {
    super("huntResultCardView");
    const { user, activity, outcome } = hunt;
    this.type = getOutcomeType(outcome);
    this.mouse = globals.objectFactory.getMouse(activity.mouse_id);
    this.numCatches = user.getUserMouseCollection().getNumCatches(activity.mouse_id);
  }

  protected override content() {
    const { activity, outcome } = this.hunt;
    const { mouse, exclamation: title } = this;
    // With `||`, an empty name in the activity falls back to the catalogue's name too.
    const name = activity.mouse || mouse?.get("name");
    if (this.type === "unattracted")
      return unattractedBox({ outcome, title, buttons: this.getButtons() });
    if (this.type === "missed")
      return missedCard({
        title,
        article: activity.article?.toLowerCase(),
        name,
        silhouette: mouse?.get("silhouette_large") || mouse?.get("silhouette"),
        isLandscape: mouse?.get("is_landscape") ?? false,
        damage: outcome === "catchfailuredamage" ? activity : undefined,
        buttons: this.getButtons(),
      });
    const isPrize = outcome === "catchsuccessprize";
    const isFirst = this.numCatches === 1;
    // A prize without text becomes an empty string, not undefined, because `caughtCard` tells a
    // prize mouse by that difference. For a plain `catchsuccess` the loot stays empty, whatever
    // the activity lists.
    return caughtCard({
      title: `${isPrize ? "Yippee" : "Congrats"}! You caught ${isFirst ? "your first" : "a"}`,
      name,
      image: activity.image || mouse?.get("image"),
      href: this.getMouseHref(),
      gold: activity.gold,
      points: activity.points,
      loot: outcome === "catchsuccess" ? [] : getLoot(activity),
      prize: isPrize ? (activity.prize ?? "") : undefined,
      newMouse: this.newMouseView?.element,
      buttons: this.getButtons(),
    });
  }

  /** Runs when the card comes into sight. */
  reveal(): void {
    const { user } = this.hunt;
    play(SOUNDS[this.type]);
    if (this.type === "unattracted") showSuperBrieFTAAd(user);
    // A missed mouse gets its sound here and nothing more.
    if (this.type !== "caught") return;
    // `NewMouseView` plays its horns and starts its timer on construction, so it is made here and
    // not along with the card. The card's own `render()` afterwards puts the new element in place.
    // Otherwise the `||` chain stops at the first thing shown, so a crown keeps both offers away.
    if (this.numCatches === 1) {
      this.newMouseView = this.addChild(new NewMouseView({ user, group: this.mouse?.getGroup() }));
      this.newMouseView.render();
      this.render();
    } else
      this.showCrown() || showSuperBrieCatchSuccessAd(user) || showCatchSuccessGoldenShieldAd(user);
  }

  /** If there were passive hunts, the button to their list replaces the main button. */
  private getButtons(): ButtonData[] {
    const { outcome, numPassiveEntries } = this.hunt;
    const wayToBait = WAYS_TO_BAIT[outcome];
    const passive: ButtonData = {
      text: `+${numPassiveEntries} more${wayToBait ? "" : "!"}`,
      class_name: "gold medium fluid passiveButton",
    };
    const share: ButtonData = this.isSharing
      ? { text: "Sharing", class_name: "medium disabled fluid shareButton" }
      : { text: "Share", class_name: "gold medium shareButton" };
    // Hunts without bait can't be shared; `POSTS` in `shareHunt` has no text for them.
    const canShare = !wayToBait && Session.isFacebookConnected() && hasCompletedIntro();
    // Both 0 and undefined leave the usual main button. With 3 passive hunts it reads "+3 more!",
    // or "+3 more" for a trap without bait, where it takes the place of the way to the shop or the
    // inventory.
    const main = numPassiveEntries ? passive : (wayToBait ?? OK);
    return canShare ? [share, main] : [main];
  }

  /** The address of the mouse's page. Undefined when the catalogue lacks the mouse. */
  private getMouseHref(): string | undefined {
    return this.mouse && `#/mice/${this.mouse.get("group")}/${this.mouse.get("type")}`;
  }

  /** Announces a crown. Returns whether this catch earned one. */
  private showCrown(): boolean {
    // The count must equal a threshold exactly, so a crown is announced on the catch that reaches
    // it and not again on the next.
    const earned = UserMouseModel.BADGE_TYPES.find(([, catches]) => catches === this.numCatches);
    if (!earned) return false;
    const toaster = crownToaster(earned[0], this.numCatches, this.mouse?.get("name"));
    Dispatcher.trigger("ui.showToaster", { config: { ...toaster, href: this.getMouseHref() } });
    return true;
  }

  private onPassiveButtonClicked(): void {
    // Set before `close()`, so that code reacting to the closing already finds it.
    this.hasChosenPassiveHunts = true;
    const last_passiveturn_timestamp = this.hunt.lastPassiveTurnTimestamp;
    showPopup(new MessagePassiveHuntsView({ last_passiveturn_timestamp }), {
      showCloseButton: false,
      replace: false,
      outlivesScreen: true,
    });
    this.close();
  }

  private onShareButtonClicked(): void {
    // The disabled button keeps its `shareButton` class, which the tap handler goes by, so this
    // guard is what prevents a second dialog.
    if (this.isSharing) return;
    this.setSharing(true);
    const { user, activity } = this.hunt;
    // If the answer is that nothing was posted, the card stays open and offers the button again.
    shareHunt(user, activity, isPosted => {
      this.setSharing(false);
      if (isPosted) this.close();
    });
  }

  /**
   * Renders after the change, because `getButtons()` reads the field.
   */
  private setSharing(isSharing: boolean): void {
    this.isSharing = isSharing;
    this.render();
  }

  private leaveFor(address: string): void {
    this.close();
    goTo(address);
  }
}

/**
 * Turns the record of item ids and quantities into a list. An item that the catalogue lacks keeps
 * its quantity but has no name, and `caughtCard` then writes "something unknown".
 */
const getLoot = ({ loot_items }: Partial<HuntActivity>) =>
  Object.entries(loot_items ?? {}).map(([id, quantity]) => {
    const item = globals.objectFactory.getItem(id);
    return { thumbnail: item?.get("thumbnail"), name: item?.get("name"), quantity };
  });
