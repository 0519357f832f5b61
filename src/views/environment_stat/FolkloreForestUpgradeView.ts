/*
 * Turns the forest's upgrade data into a tabbed page and sends the request to unlock an upgrade.
 * `tab` is the state that taps change: a tap on a tab sets it and renders again, and `content`
 * then filters the upgrades by it. Each remaining upgrade passes through `read`, which shapes it
 * for the template. An unlock goes through a question first, and the request is sent when the
 * player agrees.
 */
import {
  type FolkloreForestLocationStats,
  type FolkloreForestUpgrade,
  forest,
} from "#models/locationStats/folklore_forest";
import { BOOK_PLACES, FOREST, type ForestPlace } from "#models/places/folkloreForest";
import {
  type ForestUpgrade,
  forestUpgrades,
} from "#templates/views/environment_stat/FolkloreForestUpgradeView";
import { ask } from "#ui/ask";
import { markup } from "#utils/markup";
import { record } from "#utils/read";
import { HeadsUpDisplayView, type PlaceOptions } from "#views/environment_stat/HeadsUpDisplayView";

const readForest = record(forest);

/** Upgrades of the forest's places, with a tab for each place. */
export class FolkloreForestUpgradeView extends HeadsUpDisplayView<FolkloreForestLocationStats> {
  protected override readStats = readForest;
  protected override taps = {
    ".clickableTab": ({ dataset }: HTMLElement) => {
      this.tab = dataset.tabname as ForestPlace;
      this.render();
    },
    ".unlockButton": ({ dataset }: HTMLElement) => this.unlock(dataset.type),
  };

  /** `wanted`: the type of the upgrade to which the player is led. */
  constructor(
    options: PlaceOptions,
    private tab: ForestPlace,
    private readonly wanted?: string,
  ) {
    // `tab` and `wanted` are assigned after this call returns, so nothing that runs inside the
    // base constructor can read them.
    super({ ...options, className: "folkloreForestUpgradeView" });
  }

  protected override content() {
    const { upgrades } = this.stats;
    // The copy matters: `sort` works in place and would otherwise reorder the shared
    // `BOOK_PLACES`. The order is that of the type strings, not of the displayed names.
    const places = [...BOOK_PLACES].sort();
    return forestUpgrades(
      places.map(type => ({
        type,
        name: FOREST[type].name,
        numReady: upgrades.filter(each => each.environment === type && each.can_unlock).length,
      })),
      this.tab,
      upgrades.filter(({ environment }) => environment === this.tab).map(each => this.read(each)),
    );
  }

  /**
   * Finds a row only if the wanted upgrade belongs to the open tab; otherwise the page stays where
   * it is.
   */
  protected override onDOM(): void {
    this.element
      .querySelector(".upgradeRow.highlight")
      ?.scrollIntoView({ block: "center", behavior: "smooth" });
  }

  /**
   * Shapes an upgrade for the template. `can_unlock` is tested before `is_unlocked`, so it wins if
   * both are set. In the costs the meaning of `quantity` changes: the server's `quantity` is the
   * price, the template's is what the player has. A cost with quantity 5 and owned 3 becomes
   * quantity 3, needed 5. Both are written after the spread, so that they replace the values from
   * `owned`.
   */
  private read(upgrade: FolkloreForestUpgrade): ForestUpgrade {
    const { type, can_unlock, is_unlocked, has_requirements, requirements, costs } = upgrade;
    return {
      ...upgrade,
      state: can_unlock ? "canUnlock" : is_unlocked ? "unlocked" : "locked",
      isWanted: type === this.wanted,
      requirements: has_requirements ? requirements : [],
      costs: costs.map(({ type, quantity, owned }) => ({
        ...this.owned(type),
        quantity: owned,
        needed: quantity,
      })),
    };
  }

  private unlock(type: string | undefined): void {
    const upgrade = this.stats.upgrades.find(each => each.type === type);
    if (!upgrade) return;
    const { name, description } = upgrade;
    ask(markup(name), markup(description), { yes: "Unlock", no: "Cancel" }, () =>
      this.postActionQuest("unlock_upgrade", "folklore_forest", {
        data: { upgrade_type: type },
        // Looks the upgrade up again in the current stats, because the `upgrade` found above may
        // be an object from before the request.
        proof: () => this.stats.upgrades.some(each => each.type === type && each.is_unlocked),
      }),
    );
  }
}
