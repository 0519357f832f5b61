import { Client } from "#core/Client";
import { Dispatcher, type HornReply, type HuntRequest } from "#core/Dispatcher";
import { RESTClient } from "#core/RESTClient";
import { showBox } from "#core/screen/showBox";
import { getScenery } from "#models/getScenery";
import { getLastActivity, getOutcome, getOutcomeType, hasNoBait } from "#models/HuntOutcome";
import { TrapModel } from "#models/TrapModel";
import type { UserModel } from "#models/UserModel";
import { huntScene, type Notice } from "#templates/views/HuntResultOverlayView";
import { showPopup } from "#ui/showPopup";
import { type Moments, View } from "#ui/View";
import { play, preloadFX, unload } from "#utils/SoundUtil";
import * as Audio from "#vars/AudioIdentifiers";
import { FootprintView } from "#views/FootprintView";
import { HuntResultView } from "#views/HuntResultView";
import { explainRefusal } from "#views/hunt/explainRefusal";
import { followUpHunt } from "#views/hunt/followUpHunt";
import { type Hunt, HuntResultCardView } from "#views/hunt/HuntResultCardView";
import { showFTCGoldenShieldAd } from "#views/hunt/offers";
import { TrapImageView } from "#views/TrapImageView";

interface Options {
  user: UserModel;
  /** Quick mode: footprints that hurry past instead of the scene. */
  blastThrough?: boolean;
}

const SOUNDS = {
  [Audio.RESULT_SUCCESS]: "result_success",
  [Audio.RESULT_FAILURE_TO_ATTRACT]: "result_failure_to_attract",
  [Audio.RESULT_FAILURE]: "result_failure",
  [Audio.VICTORY_HORNS]: "victory_horns",
  [Audio.SNAP]: "snap",
  [Audio.SNEAK_1]: "sneak_1",
  [Audio.SNEAK_2]: "sneak_2",
  [Audio.SNEAK_3]: "sneak_3",
  [Audio.SNEAK_4]: "sneak_4",
  [Audio.SNEAK_5]: "sneak_5",
  [Audio.SNEAK_6]: "sneak_6",
  [Audio.SNEAK_7]: "sneak_7",
  [Audio.SNEAK_8]: "sneak_8",
  [Audio.FOOTPRINTS_AWAY]: "footprints_away",
};

const TRAP_WIDTH = 215;

/**
 * The hunt, from the sound of the horn to its result. The mouse comes near while the server is
 * asked; what it does then is shown when both are there.
 */
export class HuntResultOverlayView extends View {
  protected override taps = { ".closeHuntOverlayButton": () => this.close() };
  /** The stages that the hunt has reached, as css classes. */
  private readonly phases = new Set<string>();
  private footer = "Sounding the horn...";
  private trapImageView: TrapImageView | undefined;
  /** Set only in quick mode. */
  private readonly footprintView: FootprintView | undefined;
  private card: HuntResultCardView | undefined;

  private isMouseNear = false;
  private isAnswered = false;
  /** The answer is lost, and the game looks for the hunt. Whoever closes the scene meanwhile reads what became of it. */
  private isLost = false;
  /** The result that the server told. Undefined when this client does not know the word for it. */
  private hunt: Hunt | undefined;
  /** Tells whose hunt it was, when the horn was refused. */
  private notice: Notice | undefined;
  private endCloseButton = () => {};

  constructor(private readonly options: Options) {
    super("huntResultOverlayView");
    for (const [sound, file] of Object.entries(SOUNDS)) preloadFX(sound, `audio/${file}.mp3`);
    if (options.blastThrough) this.footprintView = this.addChild(new FootprintView());
    else this.placeTrap();
    if (Client.isNative()) this.listenToPage(document, "pause", () => this.close());
  }

  protected override content() {
    return huntScene({
      phases: [...this.phases].join(" "),
      scenery: getScenery(this.options.user),
      isWide: matchMedia("(min-width: 560px)").matches,
      footer: this.footer,
      notice: this.notice,
      trap: this.trapImageView?.element,
      footprints: this.footprintView?.element,
      card: this.card?.element,
    });
  }

  /** Begins the hunt, also while the overlay still waits behind another one. */
  async processActiveTurn({ ask }: Pick<HuntRequest, "ask">): Promise<void> {
    const lastPassiveTurnTimestamp = this.options.user.get("last_passiveturn_timestamp");
    this.approach();
    const reply = await ask(() => {
      this.isLost = true;
      this.enter("showCloseButton");
    });
    if (typeof reply === "object") {
      this.onReply(reply, lastPassiveTurnTimestamp);
      return;
    }
    // Shown before `close`, whose boxes wait for this one.
    if (reply) showBox("Hmm.", reply, { replace: false });
    this.close();
  }

  /** Lets the mouse come near. */
  private approach(): void {
    this.endCloseButton = this.later(20_000, () => this.enter("showCloseButton"));
    this.later(8000, () => this.onLongWait());
    if (this.footprintView) this.onMouseNear();
    else
      this.laterAll([
        [2500, () => this.enter("start")],
        [2600, () => play(Audio.SNEAK_1)],
        [2850, () => play(Audio.SNEAK_2)],
        [3100, () => play(Audio.SNEAK_3)],
        [3350, () => play(Audio.SNEAK_4)],
        [3700, () => play(Audio.SNEAK_5)],
        [3700, () => this.onMouseNear()],
      ]);
  }

  protected override onClose(): void {
    Dispatcher.trigger("ui.hornResultOverlayClosed");
    Dispatcher.trigger("ui.hideToaster");
    for (const sound of Object.keys(SOUNDS)) unload(sound);
    followUpHunt(this.options.user, { canReward: !this.card?.hasChosenPassiveHunts });
  }

  private onLongWait(): void {
    if (this.isAnswered) return;
    this.footer = "Still hunting...";
    this.render();
  }

  private onMouseNear(): void {
    this.isMouseNear = true;
    this.goOn();
  }

  private onReply(reply: HornReply, lastPassiveTurnTimestamp: number): void {
    if (this.isClosed) {
      if (this.isLost)
        showPopup(new HuntResultView({ model: reply.hunter, showLink: false }), {
          title: "Your latest hunt",
          replace: false,
        });
      // The places have redrawn when the overlay closed. Now they get what the hunt has brought.
      Dispatcher.trigger("ui.hornResultOverlayClosed");
      return;
    }
    const { isHunted, hunter: user, numPassiveEntries } = reply;
    const refusal = isHunted ? {} : explainRefusal(user);
    if (!refusal) {
      this.close();
      RESTClient.onError();
      return;
    }
    if (refusal.box) {
      // Shown before `close`, whose boxes wait for this one.
      Dispatcher.trigger("ui.showMessageBox", { ...refusal.box, replace: false });
      this.close();
      return;
    }
    const activity = getLastActivity(user.getTrap());
    const outcome = refusal.outcome ?? getOutcome(activity);
    if (outcome) {
      this.hunt = { user, activity, outcome, numPassiveEntries, lastPassiveTurnTimestamp };
      // Now there is something to wait for.
      this.leave("showCloseButton");
    }
    this.isAnswered = true;
    this.notice = refusal.notice;
    this.goOn();
  }

  /**
   * Goes on once the mouse is near and the server has answered: first with whose hunt it was, then with its
   * result.
   */
  private goOn(): void {
    if (!this.isMouseNear || !this.isAnswered) return;
    if (!this.notice) {
      this.showOutcome();
      return;
    }
    this.enter("showNotice");
    this.later(this.footprintView ? 2000 : 3500, () => {
      this.leave("showNotice");
      this.showOutcome();
    });
  }

  /** Shows the result. Without one, the scene stays until the close button comes. */
  private showOutcome(): void {
    const { hunt } = this;
    if (!hunt) return;
    if (getOutcomeType(hunt.outcome) === "unattracted") this.turnAway(hunt);
    else this.takeBait(hunt);
  }

  private takeBait(hunt: Hunt): void {
    const isCaught = getOutcomeType(hunt.outcome) === "caught";
    if (this.footprintView) {
      this.footprintView.finishLeft(() => {
        if (!isCaught) showFTCGoldenShieldAd(hunt.user);
        this.placeCard(hunt);
        this.showResult(hunt);
      });
      return;
    }
    // After the notice of a friend's horn the player has waited long enough.
    const isLinked = this.notice?.kind === "linked";
    const snap: Moments = [
      [isLinked ? 600 : 1600, () => this.enter("shake", "mouseCaught")],
      [isLinked ? 1300 : 2300, () => play(Audio.SNAP)],
    ];
    const theft: Moments = [
      [2100, () => this.enter("stolenCheese")],
      [2100, () => showFTCGoldenShieldAd(hunt.user)],
    ];
    this.laterAll([
      [500, () => this.enter("attracted")],
      [600, () => play(Audio.SNEAK_6)],
      [850, () => play(Audio.SNEAK_7)],
      [850, () => this.placeCard(hunt)],
      [1100, () => play(Audio.SNEAK_8)],
      ...(isCaught ? snap : theft),
      [isLinked ? 2350 : 3100, () => this.showResult(hunt)],
    ]);
  }

  private turnAway(hunt: Hunt): void {
    const offerClosing = (isOffered: boolean) => isOffered && this.enter("showCloseButton");
    const mayHavePassiveHunts = hunt.numPassiveEntries !== 0;
    if (this.footprintView)
      this.footprintView.finishRight(() => {
        this.placeTrap();
        this.placeCard(hunt);
        this.enter("showUnattractedBox", "fast");
        this.card?.reveal();
        this.laterAll([
          [100, () => offerClosing(mayHavePassiveHunts)],
          [500, () => offerClosing(hasNoBait(hunt.outcome))],
        ]);
      });
    else
      this.laterAll([
        [1000, () => this.enter("unattracted")],
        [2100, () => this.placeCard(hunt)],
        [2100, () => this.enter("showUnattractedBox")],
        [3100, () => offerClosing(hasNoBait(hunt.outcome))],
        [3600, () => this.card?.reveal()],
        [3700, () => offerClosing(mayHavePassiveHunts)],
      ]);
  }

  /** The card's own buttons lead on, so the close button goes. */
  private placeCard(hunt: Hunt): void {
    this.endCloseButton();
    this.leave("showCloseButton");
    this.card = this.addChild(new HuntResultCardView(hunt)).render();
    this.card.on("close", () => this.close());
    this.render();
  }

  private showResult({ numPassiveEntries }: Hunt): void {
    this.enter("showHuntingResult");
    this.card?.reveal();
    if (numPassiveEntries !== 0) this.later(100, () => this.enter("showCloseButton"));
  }

  /** Shows a copy of the trap: a reply may empty the real one before the mouse takes the cheese. */
  private placeTrap(): void {
    const model = new TrapModel(this.options.user.getTrap().attributes);
    this.trapImageView = this.addChild(new TrapImageView({ model, trapImageWidth: TRAP_WIDTH }));
    this.trapImageView.render();
  }

  private enter(...phases: string[]): void {
    for (const phase of phases) this.phases.add(phase);
    this.render();
  }

  private leave(phase: string): void {
    this.phases.delete(phase);
    this.render();
  }
}
