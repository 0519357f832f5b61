import { footprints, type Walk } from "#templates/views/FootprintView";
import { View } from "#ui/View";
import { play } from "#utils/SoundUtil";
import { FOOTPRINTS_AWAY, SNEAK } from "#vars/AudioIdentifiers";

interface Step {
  walk: Walk;
  /** The number of this walk's prints that are shown already. */
  frame: number;
}

/** Milliseconds from one print to the next. */
const PAUSES: Record<Walk, number> = { goLeft: 400, goRight: 250 };
const FAST_PAUSE = 150;

const steps = (walk: Walk, first: number, end: number): Step[] =>
  Array.from({ length: end - first }, (_, index) => ({ walk, frame: first + index }));

/** The footprints of a mouse that walks past: they appear one by one, to the trap or away from it. */
export class FootprintView extends View {
  private readonly shown: Record<Walk, number> = { goLeft: 0, goRight: 0 };
  /** Steps that are still to be shown; the first one is being shown. */
  private readonly queue: Step[] = [];
  private isFast = false;
  private onFinished = () => {};

  constructor() {
    super("footprintView");
    this.walk(steps("goLeft", 0, 5));
  }

  protected override content() {
    return footprints(this.shown);
  }

  /** Lets the mouse go on to the trap. */
  finishLeft(callback: () => void): void {
    this.finish(steps("goLeft", 4, 8), callback);
  }

  /** Lets the mouse turn away. */
  finishRight(callback: () => void): void {
    this.finish(steps("goRight", 0, 6), callback);
  }

  private finish(last: Step[], callback: () => void): void {
    this.onFinished = callback;
    this.walk(last);
    this.isFast = true;
  }

  private walk(more: Step[]): void {
    const isIdle = this.queue.length === 0;
    this.queue.push(...more);
    if (isIdle) this.takeStep();
  }

  private takeStep(): void {
    const step = this.queue[0];
    if (!step) {
      if (this.isFast) this.end();
      return;
    }
    const { walk, frame } = step;
    this.shown[walk] = frame + 1;
    this.render();
    if (walk === "goLeft") play(`${SNEAK}_${frame + 1}`);
    else if (frame === 0) play(FOOTPRINTS_AWAY);
    this.later(this.isFast ? FAST_PAUSE : PAUSES[walk], () => {
      this.queue.shift();
      this.takeStep();
    });
  }

  private end(): void {
    this.element.classList.add("hide");
    this.onFinished();
  }
}
