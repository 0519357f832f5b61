import { isLost, LOOK, lookUntilDone } from "#actions/findOut";
import { Client } from "#core/Client";
import { Dispatcher } from "#core/Dispatcher";
import { RESTClient } from "#core/RESTClient";
import { showReason } from "#core/screen/showBox";
import { fetchPlayer } from "#core/server/fetchPlayer";
import type { ServerRequest } from "#core/server/ServerRequest";
import { getScenery } from "#models/getScenery";
import { getLastActivity, getOutcome, getOutcomeType, hasNoBait } from "#models/HuntOutcome";
import { TrapModel } from "#models/TrapModel";
import type { UserModel } from "#models/UserModel";
import { huntScene, type Notice } from "#templates/views/HuntResultOverlayView";
import { type Moments, View } from "#ui/View";
import { anything, number, optional, type Read, record } from "#utils/read";
import { play, preloadFX, unload } from "#utils/SoundUtil";
import * as Audio from "#vars/AudioIdentifiers";
import { FootprintView } from "#views/FootprintView";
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

/** Changes the horn when the hunt has begun, and when it has not. */
interface TurnHandlers {
  success: () => void;
  error: () => unknown;
  client_id?: string;
}

const readTurn = record({
  /** Exactly true when the horn was sounded. The hunt's result stands in the record of the player's trap. */
  success: anything,
  /** Hunts since the last visit. Absent: there may be some. */
  num_passive_entries: optional(number),
});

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
  /** Seconds after which a turn request gives up. */
  static readonly HORN_TIMEOUT = 18;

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
      footer: this.footer,
      notice: this.notice,
      trap: this.trapImageView?.element,
      footprints: this.footprintView?.element,
      card: this.card?.element,
    });
  }

  /** Sounds the horn, also while the overlay still waits behind another one. */
  processActiveTurn(horn: TurnHandlers): void {
    const { client_id } = horn;
    const last_passiveturn_timestamp = this.options.user.get("last_passiveturn_timestamp");
    RESTClient.post("action/turn/me", {
      read: readTurn,
      timeout: HuntResultOverlayView.HORN_TIMEOUT * 1000,
      data: { last_passiveturn_timestamp, ...(client_id && { client_id }) },
      success: reply => this.onReply(reply, horn, last_passiveturn_timestamp),
      error: (record, request) => {
        if (isLost(record)) this.findHunt(request, horn, last_passiveturn_timestamp);
        else {
          this.close();
          return horn.error();
        }
      },
    });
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

  /** The answer was lost, and perhaps not the hunt: the player's record tells. */
  private async findHunt(
    request: ServerRequest,
    horn: TurnHandlers,
    lastPassiveTurnTimestamp: number,
  ): Promise<void> {
    const { user } = this.options;
    const readTime = () => user.get("last_activeturn_timestamp");
    const before = readTime();
    const look = async () => ((await fetchPlayer(LOOK)) ? readTime() !== before : undefined);
    if (await lookUntilDone(look, request)) {
      this.onReply(readTurn({ success: true }), horn, lastPassiveTurnTimestamp);
      return;
    }
    this.close();
    horn.error();
    if (RESTClient.isWithoutAnswer(request)) RESTClient.onError(request);
    else showReason("Hmm.", undefined);
  }

  private onReply(
    reply: Read<typeof readTurn>,
    horn: TurnHandlers,
    lastPassiveTurnTimestamp: number,
  ): void {
    const { user } = this.options;
    const isHunted = reply.success === true;
    if (isHunted) horn.success();
    else horn.error();
    if (this.isClosed) return;
    const refusal = isHunted ? {} : explainRefusal(user);
    if (!refusal) {
      this.close();
      RESTClient.onError();
      return;
    }
    if (refusal.box) {
      // The box of the refusal comes before whatever else follows a hunt.
      Dispatcher.trigger("ui.showMessageBox", { ...refusal.box, replace: false });
      this.close();
      return;
    }
    const activity = getLastActivity(user.getTrap());
    const outcome = refusal.outcome ?? getOutcome(activity);
    const numPassiveEntries = reply.num_passive_entries;
    if (outcome)
      this.hunt = { user, activity, outcome, numPassiveEntries, lastPassiveTurnTimestamp };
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
