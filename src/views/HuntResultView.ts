import { globals } from "#globals";
import {
  getLastActivity,
  getOutcome,
  getOutcomeType,
  type HuntActivity,
  type HuntOutcomeType,
} from "#models/HuntOutcome";
import type { UserModel } from "#models/UserModel";
import { type Bonus, huntResult, noHunt } from "#templates/views/HuntResultView";
import { View } from "#ui/View";
import { DAY, HOUR, MINUTE, time } from "#utils/DateUtil";
import { getArticle, pluralize } from "#utils/StringUtil";

interface Options {
  model: UserModel;
  /** False: the card is no link. Before the first hunt it always leads to the journal. */
  showLink?: boolean;
}

const WEEK = 7 * DAY;

/** The player's latest hunt in a sentence. */
export class HuntResultView extends View {
  constructor(private readonly options: Options) {
    super("huntResultView");
    this.listenTo(options.model.getTrap(), "change:last_activity", this.redraw);
  }

  protected override content() {
    const activity = getLastActivity(this.options.model.getTrap());
    if (!activity.class_name && !activity.timestamp) return noHunt();

    const mouse = globals.objectFactory.getMouse(activity.mouse_id);
    const name = mouse?.get("name") ?? activity.mouse ?? "";
    const outcome = getOutcome(activity);
    const outcomeType = outcome && getOutcomeType(outcome);
    return huntResult({
      outcome: getShownOutcome(activity, outcomeType, name),
      name,
      article: mouse ? getArticle(name) : activity.article,
      thumbnail: {
        caught: activity.thumbnail,
        missed: mouse?.get("thumbnail_grey"),
        unattracted: undefined,
      }[outcomeType ?? "caught"],
      bonus: getBonus(activity, outcomeType === "missed"),
      ago: getTimestampString(activity.timestamp),
      hasLink: this.options.showLink ?? true,
    });
  }
}

/**
 * The outcome that the card tells. Some mice bring no gold, and some words for an outcome are newer than this
 * client.
 */
function getShownOutcome(
  { gold, mouse }: HuntActivity,
  outcomeType: HuntOutcomeType | undefined,
  name: string,
): HuntOutcomeType {
  if (gold > 0 || outcomeType === "caught") return "caught";
  // The server may leave out the name of a mouse that the catalogue has.
  const hasCome = mouse !== undefined || outcomeType !== "unattracted";
  return hasCome && name ? "missed" : "unattracted";
}

function getBonus(activity: HuntActivity, isMiss: boolean): Bonus | undefined {
  const { is_bonus_hunt, is_bonus_hunt_success: isCaught, bonus_mouse_name: name } = activity;
  if (!is_bonus_hunt || !name) return undefined;
  const missed = isMiss ? "and missed" : "but missed";
  const caught = isMiss ? "but caught" : "and";
  return { phrase: isCaught ? caught : missed, article: getArticle(name), name };
}

function getTimestampString(timestamp: number): string {
  const seconds = time() - timestamp;
  if (seconds < 10) return "Just now";
  if (seconds < MINUTE) return `${seconds} secs ago`;
  if (seconds < HOUR) return ago(seconds / MINUTE, "min");
  if (seconds < DAY) return ago(seconds / HOUR, "hr");
  if (seconds < WEEK) return ago(seconds / DAY, "day");
  return "Over a week ago";
}

const ago = (count: number, unit: string): string =>
  `${Math.floor(count)} ${pluralize(unit, Math.floor(count))} ago`;
