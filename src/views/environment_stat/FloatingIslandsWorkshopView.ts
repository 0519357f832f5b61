/*
 * Lets the player browse and buy levels of the oculus, buy rocket boosters and dress the airship.
 * The view stores only choices: the tab, the level looked at and the ship parts tried on. Getters
 * derive the rest from these and the stats at each draw, so after a purchase it is enough to drop
 * the choice and render. Buying goes through `postActionQuest`, each time with a proof taken from
 * the stats that the purchase changes.
 */
import { html } from "lit-html";
import { Dispatcher } from "#core/Dispatcher";
import { canPay, costsOf } from "#models/cost";
import {
  type AirshipPartName,
  type FloatingIslandsAirship,
  type FloatingIslandsLocationStats,
  readFloatingIslands,
} from "#models/locationStats/floating_islands";
import { layerOf } from "#templates/views/environment_stat/FloatingIslandsIslandLayersView";
import {
  customizeTab,
  type LevelState,
  shipParts,
  upgradesTab,
  workshop,
} from "#templates/views/environment_stat/FloatingIslandsWorkshopView";
import { type ChosenParts, describeWardrobe } from "#views/environment_stat/describeWardrobe";
import { countMods, ITEMS, QUEST, TOP_LEVEL } from "#views/environment_stat/FloatingIslandsUtil";
import { HeadsUpDisplayView, type PlaceOptions } from "#views/environment_stat/HeadsUpDisplayView";
import { shake } from "#views/environment_stat/shake";
import { closeNames, toggleName } from "#views/environment_stat/toggleName";
import { HiddenEggView } from "#views/HiddenEggView";

interface WorkshopOptions extends PlaceOptions {
  selected_tab?: string | undefined;
  is_highlight_rocket_booster?: boolean;
}

/** The workshop: a better oculus, rocket boosters, and another look for the airship. */
export class FloatingIslandsWorkshopView extends HeadsUpDisplayView<FloatingIslandsLocationStats> {
  protected override readStats = readFloatingIslands;
  protected override taps = {
    ".clickableTab": ({ dataset }: HTMLElement) => {
      this.selectedTab = dataset.tabname ?? "";
      this.render();
    },

    ".levelIcon": ({ dataset }: HTMLElement) => {
      const level = Number(dataset.level);
      // A second tap on the selected level deselects it. This takes 0, because with undefined
      // `selectedLevel` would fall back to the next level.
      this.showLevel(level === this.selectedLevel ? 0 : level);
    },
    ".upgradesUnlockButton": () => this.upgradeOculus(),
    ".rocketBoosterUpgradeButton": () => this.buyBoosters(),
    ".named": (named: HTMLElement, tap: Event) => {
      // Otherwise the tap would also reach the handler of `.workshopView`, which closes the names.
      tap.stopPropagation();
      toggleName(this.element, named);
    },
    ".workshopView": () => closeNames(this.element),

    ".shipCustomizeButton": ({ dataset }: HTMLElement) => {
      this.selectedShipTab = dataset.part as AirshipPartName;
      this.render();
    },
    ".shipUpgradeItem": ({ dataset }: HTMLElement) => {
      // The choice is stored per part, so a balloon stays chosen while the player looks at hulls.
      this.selectedShipParts[this.selectedShipTab] = dataset.type || "default";
      this.render();
    },
    ".dirigibleApplyButton": () => this.dress(),
    ".dirigibleClearButton": () => {
      this.selectedShipParts = {};
      this.render();
    },
  };
  private selectedTab: string;
  private readonly isBoosterHighlighted: boolean;
  /** The level of the oculus that the player looks at; 0: none. Undefined until they have chosen one. */
  private chosenLevel: number | undefined;
  private selectedShipTab: AirshipPartName = "balloon";
  /**
   * Holds only the parts that the player has touched; for a part without an entry, `dress` takes
   * the one the airship wears.
   */
  private selectedShipParts: ChosenParts = {};
  /**
   * Field initialisers run after `super()` has returned, so this one can use what the base class
   * has set up.
   */
  private readonly egg = this.addChild(
    new HiddenEggView({
      model: this.model,
      type: "workshop_egg_convertible",
      story: html`<i>The Workshop Egg is found floating in the clouds!</i>`,
    }),
  );

  /**
   * Takes out the workshop's own two options and hands the rest to the base class.
   */
  constructor({ selected_tab, is_highlight_rocket_booster, ...options }: WorkshopOptions) {
    super({ ...options, className: "workshopView screen" });
    // Any tab but "customize", or none, leads to the upgrades.
    this.selectedTab = selected_tab === "customize" ? selected_tab : "upgrades";
    this.isBoosterHighlighted = is_highlight_rocket_booster === true;
  }

  protected override onDOM(): void {
    // The card of the boosters exists only on the upgrades tab, so on the other one there is
    // nothing to scroll to.
    const target = this.element.querySelector<HTMLElement>(".boosters");
    if (this.isBoosterHighlighted && target)
      Dispatcher.trigger("ui.scrollTo", { target, offsetY: -20 });
  }

  protected override content() {
    return workshop(
      this.selectedTab,
      this.selectedTab === "customize"
        ? customizeTab(describeWardrobe(this.stats, this.selectedShipTab, this.selectedShipParts))
        : this.drawUpgrades(),
      this.egg.render().element,
    );
  }

  private get airship(): FloatingIslandsAirship {
    return this.stats.airship;
  }
  private get level(): number {
    return this.airship.oculus_level;
  }
  /**
   * Keys of an object are strings, hence the conversion and the numeric sort. `upgradeOculus`
   * needs the rising order for its searches. The length of the list also serves as the highest
   * level, which holds as long as the keys run from 1 without gaps.
   */
  private get levels(): number[] {
    return Object.keys(this.stats.oculus_costs)
      .map(Number)
      .sort((a, b) => a - b);
  }
  /**
   * The stat can also be undefined, which counts as no here; `drawUpgrades` tells it apart from
   * false.
   */
  private get canUpgrade(): boolean {
    return this.airship.can_upgrade_oculus === true;
  }
  /** The level that can be bought now, or the highest one. */
  private get nextLevel(): number {
    // With nine levels: at level 3 this is 4 if the upgrade is possible and 3 if not; at level 9
    // it stays 9.
    return this.level + (this.canUpgrade && this.level < this.levels.length ? 1 : 0);
  }
  private get selectedLevel(): number {
    // Needs `??`, since a chosen 0 means that no level is selected and must survive.
    return this.chosenLevel ?? this.nextLevel;
  }

  /** The level whose costs are shown, also when none is chosen. */
  private get shownLevel(): number {
    // Needs `||`, so that a chosen 0 falls back too: the costs never go blank just because a level
    // was deselected.
    return this.selectedLevel || this.nextLevel;
  }

  /**
   * At level 3, levels 1 to 3 are unlocked, 4 is available if the player can pay for it, and 5 and
   * up are locked even if they could.
   */
  private stateOf(level: number): LevelState {
    if (level <= this.level) return "unlocked";
    return level === this.level + 1 && canPay(this.costsOf(level)) ? "available" : "locked";
  }

  private costsOf(level: number) {
    // Calls the imported function of the same name, not this method. A level without an entry
    // passes null.
    return costsOf(this.model, this.stats.oculus_costs[level] ?? null);
  }

  private drawUpgrades() {
    const { oculus_icon_types, oculus_descriptions, sky_gate_data: gate } = this.stats;
    const { level, levels, selectedLevel, shownLevel } = this;
    const modsOf = (each: number) => oculus_icon_types[each] ?? [];
    const price = this.costsOf(shownLevel);
    // The stat must be absent, not merely false, for the oculus to count as finished.
    const isTop = this.airship.can_upgrade_oculus === undefined && level >= TOP_LEVEL;
    // At level 3 with level 6 selected, the picture has the mods of 1, 2, 3 and 6, but not those
    // of 4 and 5.
    return upgradesTab({
      level,
      // For a level that the player only looks at, the picture shows what it would add.
      mods: countMods(
        levels.filter(each => each <= level || each === selectedLevel).flatMap(modsOf),
      ),
      chosen: selectedLevel
        ? new Set(modsOf(selectedLevel).flatMap(mod => layerOf(mod) ?? []))
        : undefined,
      description: selectedLevel ? oculus_descriptions[selectedLevel] : "",
      icons: levels.map(each => ({
        level: each,
        state: this.stateOf(each),
        isSelected: each === selectedLevel,
        mods: modsOf(each),
      })),
      costs: [ITEMS.ore, ITEMS.glass].map(type => ({
        ...this.owned(type),
        needed: price.find(cost => cost.type === type)?.needed ?? 0,
      })),
      isLocked: this.stateOf(shownLevel) === "locked",
      oculusLook: this.canUpgrade ? "active" : isTop ? "upgraded" : "",
      isNextShown: shownLevel === this.nextLevel,
      hasBoosters: this.airship.has_sky_vault_upgrade,
      canBuyBoosters: gate.booster.can_purchase,
      boosterCosts: gate.booster.costs.map(cost => ({
        ...this.owned(cost.type),
        needed: cost.quantity,
        isThere: cost.has_item,
      })),
      isBoosterHighlighted: this.isBoosterHighlighted,
    });
  }

  private showLevel(level: number): void {
    this.chosenLevel = level;
    this.render();
    // Follows the render, which gives the costs of the new level their class "missing". Level 0
    // shakes nothing.
    if (level && this.stateOf(level) === "locked") shake(this.element, ".oculusCost.missing");
  }

  /** Buys the next level. If something is missing for it, the player sees what. */
  private async upgradeOculus(): Promise<void> {
    if (!this.canUpgrade) {
      const { levels, level } = this;
      // The first locked level, or else the first above the owned one. If level 4 follows and
      // can't be paid for, it is shown and its missing costs shake.
      const next =
        levels.find(each => this.stateOf(each) === "locked") ?? levels.find(each => each > level);
      // Used at the top, where no higher level is left to show.
      const last = levels.findLast(each => each <= level);
      this.showLevel((level >= levels.length ? last : next) ?? 0);
      return;
    }
    // Nobody pays a price that they don't see.
    if (this.shownLevel !== this.nextLevel) {
      // At level 3 while looking at 6, the first tap only shows level 4 with its costs; the second
      // tap buys it.
      this.showLevel(this.nextLevel);
      return;
    }
    const proof = this.proofBy(({ airship }) => airship.oculus_level);
    if (await this.postActionQuest("upgrade_oculus_level", QUEST, { proof })) {
      // Cleared only after success, so that the view moves on to the new next level. After a
      // failure the player's choice stays.
      this.chosenLevel = undefined;
      this.render();
    }
  }

  private buyBoosters(): void {
    if (this.stats.sky_gate_data.booster.can_purchase) {
      this.postActionQuest("purchase_sky_vault_upgrade", QUEST, {
        proof: () => this.airship.has_sky_vault_upgrade,
      });
    } else shake(this.element, ".notHasItem .count");
  }

  /** Gives the airship the parts that the player has chosen. */
  private async dress(): Promise<void> {
    // Sends a type for each part, not just for the changed ones; untouched parts keep the type
    // that they have now.
    const ship_types = Object.fromEntries(
      shipParts.map(({ part }) => [part, this.selectedShipParts[part] ?? this.airship[part].type]),
    );
    const isDone = await this.postActionQuest("equip_airship_cosmetic_item", QUEST, {
      data: { ship_types },
      proof: this.proofBy(({ airship }) => shipParts.map(({ part }) => airship[part].type)),
    });
    // A failed request leaves the choices in place, so the player can apply them again.
    if (!isDone) return;
    this.selectedShipParts = {};
    this.render();
  }
}
