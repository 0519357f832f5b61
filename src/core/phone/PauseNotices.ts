import { Client } from "#core/Client";
import { type SettingKey, UserSettings } from "#core/UserSettings";
import { globals } from "#globals";
import type { UserModel } from "#models/UserModel";
import type { LocalNotice } from "#plugins/LocalNotification";
import { time } from "#utils/DateUtil";
import { plainText } from "#utils/markup";
import { getNextAdTime } from "#utils/RewardedVideoAdUtil";

interface PauseNotice {
  /** The notice's number. The phone replaces a notice that still waits under the same one. */
  id: number;
  setting: SettingKey;
  /** Seconds since 1970. A time that has passed, or none, raises no notice. */
  dueAt: (user: UserModel) => number | null | undefined;
  /** Seconds by which the notice comes before that time. */
  early?: () => number;
  text: (user: UserModel) => string;
  more?: () => Partial<LocalNotice>;
  /** Where a tap on the notice leads. Without it the tap only opens the app. */
  opens?: string;
}

const EARLY_SECONDS = 10;
const isHornEarly = () => UserSettings.isEnabled("isEarlyNotificationEnabled");

/** What the phone reminds the player of while the app is in the background. */
export const PAUSE_NOTICES: readonly PauseNotice[] = [
  {
    id: 1,
    setting: "isHornNotificationEnabled",
    dueAt: user => time() + user.getNextActiveTurnSeconds(),
    early: () => (isHornEarly() ? EARLY_SECONDS : 0),
    text: () => (isHornEarly() ? "Your horn will be ready in 10 seconds!" : "Your horn is ready!"),
    more: answerableHorn,
  },
  {
    id: 2,
    setting: "isInactiveNotificationEnabled",
    dueAt: user => user.get("passiveturn_timeout_timestamp"),
    text: () => "Your trap has gone inactive!",
  },
  {
    id: 5,
    setting: "isDailyRewardNotificationEnabled",
    dueAt: user => user.get("daily_reward_next_timestamp"),
    text: () => "Your Daily Reward is available!",
    opens: "tasks/page/daily",
  },
  {
    id: 4,
    setting: "isTournamentNotificationEnabled",
    dueAt: user => {
      const tournament = user.get("current_tournament");
      if (tournament?.status === "active") return tournament.end_time;
      return tournament?.status === "pending" ? tournament.start_time : null;
    },
    text: user => {
      const tournament = user.get("current_tournament");
      const kind = tournament?.tournament_type === "train" ? "Train" : "Tournament";
      const change = tournament?.status === "active" ? "ended" : "started";
      return `${kind} ${plainText(tournament?.name)} has ${change}!`;
    },
  },
  {
    id: 3,
    setting: "isVideoRewardsEnabled",
    dueAt: getNextAdTime,
    text: () => "You can watch more videos now!",
  },
  {
    id: 6,
    setting: "isGoldenShieldNotificationEnabled",
    dueAt: user => user.get("shield_expiry"),
    text: () => "Your Lucky Golden Shield Expired!",
  },
];

/** The notices that this player has to expect from now on. */
export function comingNotices(user: UserModel): LocalNotice[] {
  const notices: LocalNotice[] = [];
  for (const { id, setting, dueAt, early, text, more } of PAUSE_NOTICES) {
    const due = dueAt(user) ?? 0;
    if (due <= time() || !UserSettings.isEnabled(setting)) continue;
    const at = (due - (early?.() ?? 0)) * 1000;
    notices.push({ id, text: text(user), at, wakeup: !Client.isAndroid(), ...more?.() });
  }
  return notices;
}

/** The phone can offer to sound the horn from the notice: it then posts `post_param`. */
function answerableHorn(): Partial<LocalNotice> {
  const category = "HornNotification";
  return { category, data: { category, post_param: `login_token=${globals.loginToken}` } };
}
