/*
 * Lists a golem's levels with their quality and bonus loot, and sends the request for an upgrade.
 * The server's records are read anew from the options for each render and each upgrade, so the
 * view keeps no copy of the level. The list covers at least the known levels and reaches one
 * beyond the golem's own.
 */
import { postQuest } from "#actions/quest";
import { globals } from "#globals";
import { readGolemLevels } from "#models/golemLevels";
import {
  type GolemLevel,
  golemLevels,
} from "#templates/views/past_events/WinterHuntUpgradePopupView";
import { View } from "#ui/View";
import { ucfirst } from "#utils/StringUtil";

/** The records are those of the server. */
interface Options {
  golem: object;
  reward_levels: object;
  bonus_rewards: object;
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
    const { golem } = readGolemLevels(this.options);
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
    const { golem, reward_levels, bonus_rewards } = readGolemLevels(this.options);
    const own = golem.level;
    // Whole-number keys come out in ascending order. The number of entries is taken as the highest
    // level, so the record has to hold the levels from 1 upwards without a gap.
    const qualities = Object.entries(reward_levels);
    const known = qualities.length;
    // Fills the list up to the golem's level or to KNOWN, whichever is higher. With 5 entries and
    // level 3 it adds max(0, -2, 5) = 5 levels, 6 to 10. With 10 entries and level 12 it adds 11
    // and 12.
    const further = Math.max(0, own - known, KNOWN - known);
    for (let level = known + 1; level <= known + further; level += 1)
      qualities.push([String(level), BEST]);
    // From KNOWN on, the next level lies outside the list and is added here: level 12 gets a row
    // for 13. Below KNOWN the next level is there already.
    if (own >= KNOWN) qualities.push([String(own + 1), BEST]);
    // Matches the end of the list: 10 for a golem of level 3, 13 for one of level 12.
    const last = Math.max(own + 1, KNOWN);
    // The key stays a string for finding the bonus and becomes a number for the comparisons. A
    // level without bonus gets an empty list.
    return qualities.map(([key, quality]) => {
      const level = Number(key);
      return {
        level,
        quality: ucfirst(quality),
        bonus: (bonus_rewards[key] ?? []).map(([type]) =>
          globals.objectFactory.getItem(type)?.get("thumbnail"),
        ),
        isCompleted: own >= level,
        isLast: level === last,
      };
    });
  }

  private async upgrade(): Promise<void> {
    const { callback } = this.options;
    const { golem } = readGolemLevels(this.options);
    const isDone = await postQuest("upgrade_golem", "winter_hunt_profile_tree", {
      message: "Upgrading Golem...",
      refusal: "Oops!",
      data: { slot: golem.slot },
      isOnTop: true,
    });
    // After a refusal neither the callback nor the render runs. After a success the callback comes
    // first, so that the render can take in what it changes in the records.
    if (!isDone) return;
    callback?.();
    this.render();
  }
}
