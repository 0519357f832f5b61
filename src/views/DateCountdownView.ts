/*
 * Turns an event's dates into the texts and the fraction that the panel needs. `readCountdown`
 * does the reckoning, and the helpers below only word its result. Each drawing reads the countdown
 * anew.
 */
import { dateCountdown } from "#templates/views/DateCountdownView";
import { View } from "#ui/View";
import { getStringMonth } from "#utils/DateUtil";
import { type Countdown, type CountdownOptions, readCountdown } from "#utils/EventCountdown";
import { pluralize } from "#utils/StringUtil";

/** The time that an event has left when the view is drawn. It shows nothing without both dates. */
export class DateCountdownView extends View {
  /** `icon_text`: an emoji that moves with the bar. */
  constructor(private readonly options: CountdownOptions & { icon_text?: string }) {
    super("dateCountdownView");
  }

  protected override content() {
    // Without a countdown the falsy value itself is returned, and the template is never called.
    // Otherwise the elapsed share is turned round: 0.75 elapsed leaves a `part` of 0.25.
    const countdown = readCountdown(this.options);
    return (
      countdown &&
      dateCountdown({
        isShutdown: countdown.phase === "ended",
        part: 1 - countdown.elapsed,
        icon: this.options.icon_text?.trim() ?? "",
        start: dayOf(countdown.start),
        end: dayOf(countdown.end),
        remaining: remainingText(countdown),
      })
    );
  }
}

const dayOf = (date: Date): string => `${getStringMonth(date.getMonth())} ${date.getDate()}`;

/**
 * The phases come first, so the numbers count only while the event runs. Then the two largest
 * units are named: 2 days, 5 hours and 40 minutes drop the minutes.
 */
function remainingText({ phase, days, hours, minutes }: Countdown): string {
  if (phase === "ended") return "Event ended.";
  if (phase === "before") return "Event not started.";
  if (phase === "after") return "Event ending soon.";
  const count = (number: number, unit: string) => `${number} ${pluralize(unit, number)}`;
  if (days > 0) return `${count(days, "day")} ${count(hours, "hour")}`;
  if (hours > 0) return `${count(hours, "hour")} ${count(minutes, "minute")}`;
  return count(minutes, "minute");
}
