import { dateCountdownMini } from "#templates/views/DateCountdownView";
import { View } from "#ui/View";
import { type Countdown, type CountdownOptions, readCountdown } from "#utils/EventCountdown";
import { pluralize } from "#utils/StringUtil";

/** A small badge with the time that an event has left. It shows nothing without both dates. */
export class DateCountdownMiniView extends View {
  constructor(private readonly options: CountdownOptions) {
    super("dateCountdownView");
  }

  protected override content() {
    const countdown = readCountdown(this.options);
    return (
      countdown &&
      dateCountdownMini({
        color: getProgressBarColor(countdown.elapsed),
        remaining: remainingText(countdown),
      })
    );
  }
}

/** From green at the event's start to red at its end. */
const getProgressBarColor = (elapsed: number): string => `hsl(${120 * (1 - elapsed) + 15},80%,60%)`;

function remainingText({ phase, days, hours, minutes }: Countdown): string {
  if (phase === "ended") return "Ended!";
  if (phase === "before") return "--";
  if (phase === "after") return "Soon!";
  if (days > 0) return `${days} ${pluralize("day", days)}`;
  if (hours > 0) return `${hours} ${pluralize("hour", hours)}`;
  return `${minutes} ${pluralize("min", minutes)}`;
}
