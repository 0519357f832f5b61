/*
 * Keeps two numbers of its own, the chosen slot and the level under the pointer, and reads the
 * rest from the stats. Scrolling the strip sets the level, which redraws the panel; opening the
 * page, choosing a golem or upgrading it scrolls the strip to the active tile. That scrolling
 * raises the same event as the player's own, so the level is in the end set in one place.
 * Rendering has to come before scrolling, because the active tile is looked up in the page.
 */
import { showBox } from "#core/screen/showBox";
import {
  type Golem,
  readWinterHunt,
  type WinterHuntLocationStats,
} from "#models/locationStats/winter_hunt";
import { golemUpgrades } from "#templates/views/environment_stat/winter_hunt/WinterHuntGolemUpgradeView";
import { clamp, numberFormat } from "#utils/MathUtil";
import { HeadsUpDisplayView, type PlaceOptions } from "#views/environment_stat/HeadsUpDisplayView";
import { showWinterItem, winterItem } from "#views/environment_stat/winter_hunt/showWinterItem";
import {
  findLevels,
  golemsOf,
  QUEST,
  SHARD,
} from "#views/environment_stat/winter_hunt/WinterHuntUtil";

/** The page where golems are upgraded: a strip of levels, and what the one under its pointer brings. */
export class WinterHuntGolemUpgradeView extends HeadsUpDisplayView<WinterHuntLocationStats> {
  protected override readStats = readWinterHunt;
  protected override taps = {
    ".golemTile": ({ dataset }: HTMLElement) => {
      // A tap on the golem already shown would otherwise throw the strip back from where the
      // player had scrolled it.
      if (Number(dataset.slot) === this.slot) return;
      this.slot = Number(dataset.slot);
      this.render();
      this.showNextLevel();
    },
    ".winterItem": ({ dataset }: HTMLElement) => showWinterItem(this.model, dataset.type ?? ""),
    ".upgradeButton": () => this.upgrade(),
  };
  /** The level under the pointer. */
  private level = 1;

  /**
   * The slot is matched against each golem's own slot here, and doesn't serve as an index.
   */
  constructor(
    options: PlaceOptions,
    private slot: number,
  ) {
    super({ ...options, className: "golemUpgrades" });
    // The listener captures, because the event "scroll" doesn't bubble.
    this.element.addEventListener("scroll", () => this.onScrolled(), {
      capture: true,
      passive: true,
    });
  }

  protected override onDOM(): void {
    this.showNextLevel();
  }

  protected override content() {
    const { golem } = this;
    if (!golem) return undefined;
    const levels = findLevels(this.stats.upgrades, golem.level);
    // Keeps the level within the list, for the next line of use takes it as an index: level 1 is
    // entry 0.
    this.level = clamp(this.level, 1, levels.length);
    return golemUpgrades({
      golems: golemsOf(this.stats),
      golem,
      levels,
      shown: levels[this.level - 1],
      nextCost: this.getNextCost(golem),
      shards: winterItem(this.model, SHARD),
    });
  }

  /**
   * Looked up at each access, so after a reply it yields the golem from the new stats.
   */
  private get golem(): Golem | undefined {
    return golemsOf(this.stats).find(({ slot }) => slot === this.slot);
  }

  /** The price of the next level. Undefined if the server names none. */
  private getNextCost({ level }: Golem): number | undefined {
    // Prices are stored under the level they lead to: a golem of level 4 pays the entry for 5.
    return this.stats.upgrades.cost_per_level[level + 1];
  }

  /**
   * Centres the active tile. A tile at 300 that is 60 wide, in a strip showing 200, gives 300 + 30
   * - 100 = 230. At either end the browser limits the value itself. Without an active tile nothing
   * moves.
   */
  private showNextLevel(): void {
    const active = this.element.querySelector<HTMLElement>(".levelTile.active");
    const strip = active?.parentElement;
    if (strip)
      strip.scrollLeft = active.offsetLeft + active.offsetWidth / 2 - strip.clientWidth / 2;
  }

  private onScrolled(): void {
    const tiles = [...this.element.querySelectorAll<HTMLElement>(".levelTile")];
    const [first, last] = [tiles[0], tiles.at(-1)];
    const strip = first?.parentElement;
    if (!strip || !last) return;
    // Offsets are whole pixels, so that the distance of two neighbours would be wrong by up to one.
    const distance = (last.offsetLeft - first.offsetLeft) / (tiles.length - 1);
    // At scroll position 0 the pointer is on level 1. With 11 tiles from offset 70 to 670 the
    // distance is 600 / 10 = 60, so a position of 130 is 2.17 tiles along, rounds to 2 and means
    // level 3.
    const level = Math.round(strip.scrollLeft / distance) + 1;
    // Scroll events come in quick succession; rendering waits until another tile is nearest to the
    // pointer.
    if (level === this.level) return;
    this.level = level;
    this.render();
  }

  /**
   * A golem that can't be upgraded gets an explanation and no request is sent.
   */
  private async upgrade(): Promise<void> {
    const { golem } = this;
    if (!golem) return;
    if (!golem.can_upgrade) {
      this.explain(golem);
      return;
    }
    const isDone = await this.postActionQuest("upgrade_golem", QUEST, {
      data: { slot: this.slot },
      message: "Upgrading...",
      proof: this.proofBy(() => this.golem?.level),
    });
    // The upgrade changes which tile is active, so the strip moves on once the new state is drawn.
    // After a failure it stays where it is.
    if (isDone) {
      this.render();
      this.showNextLevel();
    }
  }

  /**
   * No price means the highest level is reached; otherwise too few shards are taken as the cause.
   * A player whose stats list no shards is told "0".
   */
  private explain(golem: Golem): void {
    const cost = this.getNextCost(golem);
    const quantity = this.stats.items[SHARD]?.quantity_formatted || "0";
    const [title, message] =
      cost === undefined
        ? ["Upgrade", "This golem has reached its highest level."]
        : [
            "Not Enough Ice Shards",
            `You have ${quantity} Ice Shards, but you need ${numberFormat(cost)} to upgrade this golem.`,
          ];
    showBox(title, message, { showCloseButton: true });
  }
}
