/*
 * Sorts a golem's rewards into groups by quality and looks up the name and picture of each item
 * for the template. The hat and shield groups are added when they are missing, so that the popup
 * shows them as empty. The button closes the view, and closing runs the callback.
 */
import { globals } from "#globals";
import { golemLoot, type LootRow } from "#templates/views/past_events/WinterHuntRewardPopupView";
import { View } from "#ui/View";
import { groupBy } from "#utils/ObjectUtil";

interface Options {
  /** `slot` begins with the loot's quality: "quality_level_hat_slot_1". */
  rewards: { slot: string; type: string; qty: number }[];
  /** Runs when the player has closed the popup. */
  callback?: () => void;
}

/**
 * A quality that isn't listed here gets an empty heading, but its loot is still shown.
 */
const QUALITIES: Record<string, string | undefined> = {
  quality_level_common: "Common",
  quality_level_valuable: "Valuable",
  quality_level_exceptional: "Exceptional",
  quality_level_bonus: "Bonus",
  quality_level_crust: "Explosives",
  quality_level_shield: "Lucky Golden Shield",
  quality_level_hat: "Magical Hat",
};

/** The loot that a snow golem has brought home. */
export class WinterHuntRewardPopupView extends View {
  protected override taps = { ".okButton": () => this.close() };

  constructor(private readonly options: Options) {
    super("winterHuntRewardPopup");
  }

  protected override content() {
    // The part before "_slot_" is the quality: "quality_level_hat_slot_1" falls into
    // "quality_level_hat". A slot without that separator forms a group under its whole text.
    const groups = groupBy(this.options.rewards, ({ slot }) => slot.split("_slot_")[0] ?? "").map(
      ([quality, rewards]) => ({
        quality,
        name: quality === "quality_level_crust" ? "" : (QUALITIES[quality] ?? ""),
        rows: rewards.map(({ type, qty }): LootRow => {
          const item = globals.objectFactory.getItem(type);
          return { name: item?.get("name"), thumbnail: item?.get("thumbnail"), quantity: qty };
        }),
      }),
    );
    const has = (quality: string) => groups.some(group => group.quality === quality);
    // Missing groups go to the end, the hat before the shield.
    for (const quality of ["quality_level_hat", "quality_level_shield"])
      if (!has(quality)) groups.push({ quality, name: QUALITIES[quality] ?? "", rows: [] });
    // The hat is looked for in the rewards, not in the groups, because by now a hat group exists
    // even when no hat loot came.
    return golemLoot(
      groups,
      this.options.rewards.some(({ slot }) => slot.startsWith("quality_level_hat_slot_")),
    );
  }

  protected override onClose(): void {
    this.options.callback?.();
  }
}
