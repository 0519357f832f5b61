/*
 * Celebrates a catch with horns, fireworks and a toaster for the mouse's group. Constructing the
 * view already plays the horns and sets the timer that leads to `start()`, which then keeps
 * lighting fireworks; each one replaces the last in `firework` and is drawn by a new render.
 */
import { Dispatcher } from "#core/Dispatcher";
import type { MouseGroupModel } from "#models/MouseGroupModel";
import type { UserModel } from "#models/UserModel";
import { type Firework, newMouse } from "#templates/views/hunt/NewMouseView";
import { View } from "#ui/View";
import { hasLearnedMice } from "#utils/IntroV2Util";
import { play } from "#utils/SoundUtil";
import { BING, VICTORY_HORNS } from "#vars/AudioIdentifiers";
import { MouseGroupListView } from "#views/mouse/MouseGroupListView";

interface Options {
  user: UserModel;
  group: MouseGroupModel | undefined;
}

// Milliseconds
const FIREWORKS_DELAY = 900;
const FIREWORKS_PAUSE = 900;
/** Milliseconds until the toaster counts the mouse. */
const BING_DELAY = 2000;

const random = (count: number): number => Math.floor(Math.random() * count);

/** Fireworks for the first catch of a mouse. */
export class NewMouseView extends View {
  private firework: Firework | undefined;

  constructor(private readonly options: Options) {
    super("newMouseView");
    play(VICTORY_HORNS);
    this.later(FIREWORKS_DELAY, () => this.start());
  }

  protected override content() {
    return newMouse(this.firework);
  }

  private start(): void {
    const { user, group } = this.options;
    if (group && hasLearnedMice())
      Dispatcher.trigger("ui.showToaster", {
        view: new MouseGroupListView({ user, model: group, increment: true }),
      });
    // Counted from here, so the sound comes 900 + 2000 = 2900 ms after construction, with or
    // without the toaster.
    this.later(BING_DELAY, () => play(BING));
    this.light();
    this.every(FIREWORKS_PAUSE, () => this.light());
  }

  /** Starts the fireworks one after another, in two colours by turns. */
  private light(): void {
    const colour = this.firework?.colour === "orange" ? "blue" : "orange";
    // A fresh object each time, since the template keys the element by it. `top` runs from 1 to
    // 240, `left` from -40 to 199.
    this.firework = { colour, top: 1 + random(240), left: random(240) - 40 };
    this.render();
  }
}
