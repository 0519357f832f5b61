import { Dispatcher, type UIConfig } from "#core/Dispatcher";
import { RESTClient } from "#core/RESTClient";
import { Session } from "#core/Session";
import { UserSettings } from "#core/UserSettings";
import { WexholtEventTracker } from "#core/WexholtEventTracker";
import type { UserModel } from "#models/UserModel";
import { type HornState, hornTimer } from "#templates/views/HornTimerView";
import { View } from "#ui/View";
import {
  hasCaughtStrongMouse,
  hasPurchasedTrap,
  setHasCaughtStrongMouse,
} from "#utils/IntroV2Util";
import { nextFrame } from "#utils/nextFrame";
import { play, warmUp } from "#utils/SoundUtil";
import { HORN } from "#vars/AudioIdentifiers";

interface Options {
  model: UserModel;
  /** Tells the server what has sounded the horn, if it isn't the one in the header. */
  client_id?: string;
}

const REDRAW_PAUSE = 1005;
/** Milliseconds after which the first screen has everything it needs. */
const PRELOAD_DELAY = 3000;
/**
 * Milliseconds until the horn is ready again without an answer: two seconds more than a turn request waits.
 */
const HORN_BACK_DELAY = 20_000;
const FIRST_HORN_EVENTS = [
  "click_first_horn",
  "click_second_horn",
  "click_third_horn",
  "click_fourth_horn",
  "click_fifth_horn",
];

let huntResult: typeof import("#views/HuntResultOverlayView") | undefined;
/**
 * Loads the hunting scene. It is large, and nobody sees it before the horn sounds; then it has to be there at
 * once.
 */
const loadHuntResult = async () => (huntResult ??= await import("#views/HuntResultOverlayView"));

/** The horn in the header: it counts down to the next hunt, then waits for the tap that sounds it. */
export class HornTimerView extends View {
  protected override taps = { ".hornTimerView": this.onClick };
  private state: HornState = "countdown";
  private showHorn = true;
  private endRedraw = () => {};
  private endHornBack = () => {};

  constructor(private readonly options: Options) {
    super("hornTimerView");
    this.listenTo(Dispatcher, "ui.config", config => this.onUIConfig(config));
    this.listenTo(Dispatcher, "ui.pointToHorn", () => this.onPointToHorn());
    this.listenTo(options.model, "change:last_activeturn_timestamp", () => this.start());
    // A friend's horn makes this one rest, too.
    this.listenTo(options.model, "change:next_activeturn_seconds", () => {
      if (this.state === "readyToHunt") this.start();
    });
    this.listenTo(options.model, "change:current_tournament", () => this.render());
    this.listenToPage(document, "resume", () => this.start());
  }

  protected override content() {
    const { model } = this.options;
    const isTournament = model.isInActiveTournament() && !model.isInTrain();
    this.element.className = `hornTimerView ${this.state} ${isTournament ? "tournament" : ""}`;
    return hornTimer(this.state, model.getNextActiveTurnSeconds());
  }

  protected override onDOM(): void {
    this.later(PRELOAD_DELAY, () => {
      loadHuntResult().catch(() => {});
      warmUp(HORN);
    });
  }

  /** Shows the present state, and goes on until the horn is ready. */
  start(): void {
    this.endRedraw();
    if (!this.showHorn) this.show("blank");
    else if (this.options.model.isActiveTurnAllowed()) this.show("readyToHunt");
    else {
      this.show("countdown");
      this.endRedraw = this.later(REDRAW_PAUSE, () => this.start());
    }
  }

  onClick(): void {
    const { model } = this.options;
    if (this.state === "loading") return;
    if (!this.showHorn || !model.isActiveTurnAllowed()) {
      this.closeIfUnplaced();
      return;
    }
    const firstHorn = FIRST_HORN_EVENTS[Session.getUser()?.get("num_active_turns") ?? -1];
    if (firstHorn) WexholtEventTracker.logEvent(firstHorn);
    Dispatcher.trigger("ui.removeGuideArrows");
    Dispatcher.trigger("ui.removeMessageBox");
    this.endRedraw();
    this.show("loading");
    this.endHornBack = this.later(HORN_BACK_DELAY, () => this.onHuntEnded());
    play(HORN);
    this.hunt();
  }

  private async hunt(): Promise<void> {
    const { model, client_id } = this.options;
    const [module] = await Promise.all([loadHuntResult().catch(() => undefined), nextFrame()]);
    if (this.isClosed) return;
    // The animation starts now and not earlier: the first picture after the tap, which only shows the horn
    // pressed, is there sooner.
    this.element.classList.add("sounding");
    if (!module) {
      this.onHuntEnded();
      RESTClient.trigger("api.networkError");
      return;
    }
    const overlay = new module.HuntResultOverlayView({
      user: model,
      blastThrough: !UserSettings.isEnabled("isHuntingAnimationEnabled"),
    });
    Dispatcher.trigger("ui.showOverlayView", { view: overlay, overlay: true });
    this.later(0, () => {
      Dispatcher.trigger("ui.hornResultOverlayOpened");
      overlay.processActiveTurn({
        success: () => this.onHornSuccess(),
        error: () => this.onHornError(),
        client_id,
      });
    });
  }

  private onHornSuccess(): void {
    if (this.isClosed) return;
    if (hasPurchasedTrap() && !hasCaughtStrongMouse()) setHasCaughtStrongMouse(true);
    Dispatcher.trigger("user.hornSuccess", this.options.model);
    this.onHuntEnded();
  }

  /** Lets the horn rest. Returns false, which hands the failure itself to the global handling. */
  private onHornError(): false {
    this.onHuntEnded();
    return false;
  }

  private onHuntEnded(): void {
    this.endHornBack();
    this.start();
    this.closeIfUnplaced();
  }

  /** Closes a horn that is in no page, because a link into the app has sounded it, after its one hunt. */
  private closeIfUnplaced(): void {
    if (!this.element.parentElement) this.close();
  }

  private show(state: HornState): void {
    this.state = state;
    this.render();
  }

  private onUIConfig({ showHorn = this.showHorn }: UIConfig = {}): void {
    if (showHorn === this.showHorn) return;
    this.showHorn = showHorn;
    this.start();
  }

  /** Points an arrow at the horn, for a lesson. */
  private onPointToHorn(): void {
    Dispatcher.trigger("ui.config", { showHorn: true });
    if (!this.options.model.hasBait() || this.state === "loading") return;
    Dispatcher.trigger("ui.removeGuideArrows");
    if (document.querySelector(".hornArea"))
      Dispatcher.trigger("ui.showGuideArrow", { angle: "45deg", at: ".hornArea" });
  }
}
