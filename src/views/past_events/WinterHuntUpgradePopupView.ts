import { postQuest } from "#actions/quest";
import { globals } from "#globals";
import {
  type GolemLevel,
  golemLevels,
} from "#templates/views/past_events/WinterHuntUpgradePopupView";
import { View } from "#ui/View";
import { ucfirst } from "#utils/StringUtil";

interface Options {
  golem: {
    slot: number | string;
    level: number;
    can_upgrade: boolean;
    next_slot_requirement: number;
  };
  /** Level → the quality of its loot. */
  reward_levels: Record<string, string>;
  /** Level → the additional loot, each a list that begins with an item's type. */
  bonus_rewards: Record<string, [type: string, ...unknown[]][] | undefined>;
  callback?: () => void;
}

/** The last level of which the quality is known. All beyond it are of the best quality. */
const KNOWN = 10;
const BEST = "exceptional";

/** The loot of a golem at each level, and the button to the next level. */
export class WinterHuntUpgradePopupView extends View {
  protected override taps = { ".upgradeButton": () => this.upgrade() };

  constructor(private readonly options: Options) {
    super("winterHuntUpgradePopup");
  }

  protected override content() {
    const { golem } = this.options;
    const { objectFactory } = globals;
    return golemLevels({
      levels: this.describeLevels(),
      canUpgrade: golem.can_upgrade,
      required: golem.next_slot_requirement,
      requiredName: objectFactory.getItem("golem_upgrade_stat_item")?.get("name"),
      hat: objectFactory.getItem("golem_magical_hat_stat_item")?.get("thumbnail"),
    });
  }

  private describeLevels(): GolemLevel[] {
    const { golem, reward_levels, bonus_rewards } = this.options;
    const own = Number(golem.level);
    const qualities = Object.entries(reward_levels);
    const known = qualities.length;
    const further = Math.max(0, own - known, KNOWN - known);
    for (let level = known + 1; level <= known + further; level += 1)
      qualities.push([String(level), BEST]);
    if (own >= KNOWN) qualities.push([String(own + 1), BEST]);
    const last = Math.max(own + 1, KNOWN);
    return qualities.map(([level, quality]) => ({
      level: Number(level),
      quality: ucfirst(quality),
      bonus: (bonus_rewards[level] ?? []).map(([type]) =>
        globals.objectFactory.getItem(type)?.get("thumbnail"),
      ),
      isCompleted: own >= Number(level),
      isLast: Number(level) === last,
    }));
  }

  private async upgrade(): Promise<void> {
    const { golem, callback } = this.options;
    const isDone = await postQuest("upgrade_golem", "winter_hunt_profile_tree", {
      message: "Upgrading Golem...",
      refusal: "Oops!",
      data: { slot: golem.slot },
      isFromPopup: true,
    });
    if (!isDone) return;
    callback?.();
    this.render();
  }
}
