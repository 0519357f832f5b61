/*
 * Shows the fort's upgrades one building at a time and buys them. The open tab is the state kept
 * here; `content` joins the record's upgrades of that building with their status and the player's
 * items for the template. A tap on an upgrade checks the status again before anything is posted.
 */
import { showBox } from "#core/screen/showBox";
import {
  type FortPart,
  type FortRoxLocationStats,
  readFortRox,
} from "#models/locationStats/fort_rox";
import { fortTabs, fortUpgrades } from "#templates/views/environment_stat/FortRoxUpgradeView";
import { hasWord } from "#utils/StringUtil";
import { HeadsUpDisplayView } from "#views/environment_stat/HeadsUpDisplayView";

/** Upgrades of the fort, with a tab for each building. */
export class FortRoxUpgradeView extends HeadsUpDisplayView<FortRoxLocationStats> {
  protected override readStats = readFortRox;
  protected override taps = {
    ".clickableTab": ({ dataset }: HTMLElement) => {
      // The tab isn't part of the stats, so the page must be rendered by hand after the change.
      this.currentTab = dataset.tabname;
      this.render();
    },
    ".upgradeButton": ({ dataset }: HTMLElement) =>
      this.upgrade(dataset.category as FortPart, dataset.level),
  };
  private currentTab: string | undefined = "wall";

  protected override content() {
    // An undefined or unknown tab falls back to the wall's upgrades.
    const part = fortTabs.find(({ name }) => name === this.currentTab)?.part ?? "w";
    const { upgrade_data, items } = this.stats;
    // In the costs, the quantity from the fort's record replaces the one of the owned item, and is
    // 0 if the record lacks the type.
    return fortUpgrades(
      this.currentTab,
      Object.entries(upgrade_data[part]).map(([level, upgrade]) => ({
        ...upgrade,
        part,
        level,
        status: this.getStatus(part, level),
        // Items that the catalogue doesn't know are left out.
        costs: Object.entries(upgrade.cost)
          .map(([type, needed]) => ({
            ...this.owned(type),
            quantity: items[type]?.quantity ?? 0,
            needed,
          }))
          .filter(({ id }) => id !== undefined),
      })),
    );
  }

  private getStatus(part: FortPart, level = ""): string {
    // Level "2" is looked up as `level_2`. An unknown level gives an empty string, in which
    // `upgrade` is meant to find none of its words.
    return this.stats.upgrades[part][`level_${level}`] ?? "";
  }

  private upgrade(category: FortPart, level: string | undefined): void {
    // Night is tested first, so its message wins over the one about cost. A status with none of
    // the three words, such as a finished level's, does nothing.
    const status = this.getStatus(category, level);
    if (hasWord(status, "nightTime"))
      showBox("Can't Upgrade", "It's too dangerous to upgrade at night!");
    else if (hasWord(status, "cannotUpgrade"))
      showBox("Can't Upgrade", "You can't afford this upgrade!");
    else if (hasWord(status, "canUpgrade"))
      this.postActionQuest("upgrade", "fort_rox", {
        data: { category, level },
        message: "Upgrading...",
        proof: this.proofBy(({ fort }) => fort[category].level),
      });
  }
}
