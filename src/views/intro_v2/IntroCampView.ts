import { Dispatcher } from "#core/Dispatcher";
import { ifStillHere } from "#core/screen/currentScreen";
import { openAnew } from "#core/screen/goTo";
import type { UserModel } from "#models/UserModel";
import { introCamp } from "#templates/views/intro_v2/IntroCampView";
import { View } from "#ui/View";
import {
  hasCompletedIntro,
  hasHeardOfHorn,
  hasLearnedMice,
  hasLearnedStrongMouse,
  hasLearnedTrapsmith,
  hasPurchasedBait,
  hasPurchasedTrap,
  hasSoundedHorn,
} from "#utils/IntroV2Util";
import { play, preloadFX, unload } from "#utils/SoundUtil";
import { CHEESE_DING } from "#vars/AudioIdentifiers";
import { HuntResultView } from "#views/HuntResultView";
import { AT_BAIT, lessons } from "#views/intro_v2/lessons";
import { playLesson } from "#views/intro_v2/playLesson";
import { TrapImageView } from "#views/TrapImageView";

/** Stages of the first visit. "aside": the trap has made room for the cheese. */
export type Stage = "empty" | "trap" | "aside" | "cheese" | "whole";

/** The camp during the tutorial: the trap, the cheese and the last hunt. */
export class IntroCampView extends View {
  private readonly trapImage: HTMLElement;
  private readonly lastHunt: HTMLElement;
  private stage: Stage = hasHeardOfHorn() ? "whole" : "empty";
  /** The number of cheeses that are shown while the instructor counts out the first ones. */
  private counted: number | undefined;
  private hasShownCatch = false;

  constructor(private readonly options: { model: UserModel }) {
    super("screen introCampView");
    const { model } = options;
    const trap = model.getTrap();
    this.trapImage = this.addChild(
      new TrapImageView({ model: trap, trapImageWidth: 169, showLimitedEdition: true }),
    ).render().element;
    this.lastHunt = this.addChild(
      new HuntResultView({
        model,
        // Whether the last hunt leads to the journal, as it does after the lesson about mice.
        get showLink() {
          return hasLearnedMice();
        },
      }),
    ).render().element;
    this.listenTo(model.getInventory(), "update", this.redraw);
    this.listenTo(trap, "change", this.redraw);
    this.listenTo(Dispatcher, "user.hornSuccess", () => this.show("whole"));
    const openWholeCamp = ifStillHere(() => openAnew("camp"));
    this.listenTo(model, "change", () => {
      this.redraw();
      if (hasCompletedIntro()) Dispatcher.trigger("ui.whenUncovered", openWholeCamp);
    });
    // Each lesson gives the player more to tap.
    this.listenTo(Dispatcher, "ui.config", this.redraw);
    this.listenTo(Dispatcher, "ui.shownFirstCatch", () => {
      this.hasShownCatch = true;
      this.render();
    });
  }

  protected override content() {
    const { model } = this.options;
    const bait = model.hasBait() ? model.getTrap().getBait() : undefined;
    return introCamp({
      stage: this.stage,
      trapImage: this.trapImage,
      lastHunt: hasSoundedHorn() ? this.lastHunt : undefined,
      hasShownCatch: this.hasShownCatch,
      canEditTrap: hasLearnedTrapsmith(),
      canChooseBait: hasPurchasedBait(),
      bait: { thumbnail: bait?.get("thumbnail"), name: bait?.get("name") },
      numBait: this.counted ?? model.getInventory().getNumOfItem(bait?.get("item_id")),
      gold: hasLearnedStrongMouse() && !hasPurchasedTrap() ? model.get("gold") : undefined,
    });
  }

  protected override onClose(): void {
    unload(CHEESE_DING);
  }

  /** Plays the first visit: the trap comes into view, then the cheese, then the horn. */
  startIntro(): void {
    preloadFX(CHEESE_DING, "audio/cheese_ding.mp3");
    this.laterAll([
      [0, () => this.show("trap")],
      [1500, () => playLesson({ ...lessons.trapIsSet, follows: () => this.countOutCheese() })],
    ]);
  }

  private countOutCheese(): void {
    this.counted = 0;
    this.show("aside");
    this.laterAll([
      [2000, () => this.showCheese()],
      [3666, () => this.count(1)],
      [4332, () => this.count(2)],
      [5098, () => this.count(3)],
      [6098, () => this.endCounting()],
    ]);
  }

  private showCheese(): void {
    this.show("cheese");
    Dispatcher.trigger("ui.showGuideArrow", { ...AT_BAIT, isAnimated: false });
  }

  private endCounting(): void {
    // The arrow disappears, because the instructor comes to stand in its place.
    Dispatcher.trigger("ui.removeGuideArrows");
    playLesson(lessons.firstCheese);
  }

  private count(numBait: number): void {
    this.counted = numBait;
    this.render();
    play(CHEESE_DING);
  }

  private show(stage: Stage): void {
    this.stage = stage;
    if (stage === "whole") this.counted = undefined;
    this.render();
  }
}
