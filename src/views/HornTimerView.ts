import { isHornSounding, soundHorn } from "#actions/soundHorn";
import { Dispatcher } from "#core/Dispatcher";
import { configureFrame, isPartShown } from "#core/screen/frameParts";
import type { UserModel } from "#models/UserModel";
import { type HornState, hornTimer } from "#templates/views/HornTimerView";
import { View } from "#ui/View";
import { nextFrame } from "#utils/nextFrame";
import { warmUp } from "#utils/SoundUtil";
import { HORN } from "#vars/AudioIdentifiers";
import { loadHunt } from "#views/hunt/openHunt";

const REDRAW_PAUSE = 1005;
/** Milliseconds after which the first screen has everything it needs. */
const PRELOAD_DELAY = 3000;

/** The horn in the header: it counts down to the next hunt, then waits for the tap that sounds it. */
export class HornTimerView extends View {
  protected override taps = {
    ".hornTimerView": () => {
      if (isPartShown("showHorn")) soundHorn();
    },
  };
  private state: HornState = "countdown";
  private endRedraw = () => {};

  constructor(private readonly options: { model: UserModel }) {
    super("hornTimerView");
    this.listenTo(Dispatcher, "ui.config", () => this.onUIConfig());
    this.listenTo(Dispatcher, "ui.pointToHorn", () => this.onPointToHorn());
    this.listenTo(Dispatcher, "user.hornChanged", () => this.start());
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
    this.element.classList.toggle("tournament", isTournament);
    return hornTimer(this.state, model.getNextActiveTurnSeconds());
  }

  protected override onDOM(): void {
    this.later(PRELOAD_DELAY, () => {
      loadHunt().catch(() => {});
      warmUp(HORN);
    });
  }

  /** Shows the present state, and goes on until the horn is ready. */
  start(): void {
    this.endRedraw();
    if (!isPartShown("showHorn")) this.show("blank");
    else if (isHornSounding()) this.showSound();
    else if (this.options.model.isActiveTurnAllowed()) this.show("readyToHunt");
    else {
      this.show("countdown");
      this.endRedraw = this.later(REDRAW_PAUSE, () => this.start());
    }
  }

  /**
   * The animation starts later: the first picture after the tap, which only shows the horn pressed, is there
   * sooner.
   */
  private async showSound(): Promise<void> {
    const isSounding = () => this.state === "loading";
    if (isSounding()) return;
    this.show("loading");
    await nextFrame();
    if (isSounding()) this.element.classList.add("sounding");
  }

  private show(state: HornState): void {
    // Whoever plays by ear hears when the wait is over, but neither each second of it nor a horn that was ready.
    const isOver = this.state === "countdown" && state === "readyToHunt";
    this.element.setAttribute("aria-live", isOver ? "polite" : "off");
    this.state = state;
    this.element.className = `hornTimerView ${state}`;
    this.render();
  }

  private onUIConfig(): void {
    if (isPartShown("showHorn") === (this.state === "blank")) this.start();
  }

  /** Points an arrow at the horn, for a lesson. */
  private onPointToHorn(): void {
    configureFrame({ showHorn: true });
    if (!this.options.model.hasBait() || this.state === "loading") return;
    Dispatcher.trigger("ui.removeGuideArrows");
    if (document.querySelector(".hornArea"))
      Dispatcher.trigger("ui.showGuideArrow", { angle: "45deg", at: ".hornArea" });
  }
}
