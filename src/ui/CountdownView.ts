import { View } from "#ui/View";
import { time, toCountDownString } from "#utils/DateUtil";

interface Countdown {
  /** Writes the seconds that are left. Default: "1d 2h 3m 4s" without the zeros. */
  format?: (seconds: number) => string;
  /** Runs when the time has come: once for each time, also if it was over before it was shown. */
  ended?: () => void;
}

const SECOND = 1000;

/** The time that is left, as a text that counts down for as long as its screen is there. */
export class CountdownView extends View {
  private until = Number.NaN;
  private endTimer = () => {};

  constructor(private readonly options: Countdown = {}) {
    super("countdown", document.createElement("span"));
  }

  /** Counts down to a time. The screen's template calls it at each redraw. `until`: seconds since 1970. */
  to(until: number): HTMLElement {
    if (until !== this.until) {
      this.until = until;
      this.endTimer();
      this.endTimer = this.every(SECOND, () => this.tick());
      this.render();
      // The end is told a moment later: it may redraw the screen that is being drawn.
      if (this.getSecondsLeft() <= 0) this.later(0, () => this.tick());
    }
    return this.element;
  }

  protected override content() {
    return (this.options.format ?? toCountDownString)(this.getSecondsLeft());
  }

  private getSecondsLeft(): number {
    return Math.max(0, this.until - time());
  }

  private tick(): void {
    this.render();
    if (this.getSecondsLeft() > 0) return;
    this.endTimer();
    this.options.ended?.();
  }
}
