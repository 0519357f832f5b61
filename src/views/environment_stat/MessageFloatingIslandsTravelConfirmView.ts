/*
 * Asks for confirmation before a launch and reports through a callback whether the saved trap
 * should be used. `LaunchView` holds the decision and the taps; the subclass adds the island's
 * picture, name and mods. A tap on the switch changes `choice` and renders again, and the launch
 * button passes on the resulting value.
 */
import {
  type FloatingIslandsBoardCell,
  type FloatingIslandsLocationStats,
  readFloatingIslands,
} from "#models/locationStats/floating_islands";
import { islandTravel } from "#templates/views/environment_stat/MessageFloatingIslandsTravelConfirmView";
import { HeadsUpDisplayView, type PlaceOptions } from "#views/environment_stat/HeadsUpDisplayView";

export interface LaunchOptions extends PlaceOptions {
  /** The code of the island's power type. */
  selected_power_type: string;
  /** `useSavedTrapSetup`: whether the trap that is saved for the island is armed on arrival. */
  callback: (useSavedTrapSetup: boolean) => void;
}

/**
 * Used when the stats have no entry for the chosen power type, so the switch is then off and
 * disabled.
 */
const NO_SETUP = { has_setup: false, can_arm_setup: false, is_active: false };

/** Asks whether to take off, and whether to arm the trap that is saved for the island. */
export class LaunchView extends HeadsUpDisplayView<FloatingIslandsLocationStats> {
  protected override readStats = readFloatingIslands;
  protected override taps = {
    ".useSetup": () => {
      // Without a saved setup the tap leaves `choice` unset.
      if (!this.setup.has_setup) return;
      // Flips the value in effect, not `choice` itself: with `can_arm_setup` true and no choice
      // yet, the first tap stores false.
      this.choice = !this.useSavedTrapSetup;
      this.render();
    },
    ".launchButton": () => this.launch(),
  };
  /** The player's own choice. */
  private choice: boolean | undefined;

  constructor(protected readonly launchOptions: LaunchOptions) {
    super(launchOptions);
  }

  protected get setup() {
    return this.stats.saved_trap_setups[this.launchOptions.selected_power_type] ?? NO_SETUP;
  }

  /**
   * Until the player taps, this follows the stats. A stored false still counts as a choice,
   * because `??` falls through only on null or undefined.
   */
  protected get useSavedTrapSetup(): boolean {
    return this.choice ?? this.setup.can_arm_setup;
  }

  protected launch(): void {
    this.launchOptions.callback(this.useSavedTrapSetup);
  }
}

interface TravelOptions extends LaunchOptions {
  selected_island_mods: readonly FloatingIslandsBoardCell[];
  selected_island_name: string;
}

export class MessageFloatingIslandsTravelConfirmView extends LaunchView {
  /**
   * Kept beside `launchOptions`, whose type lacks the island's name and mods.
   */
  constructor(private readonly options: TravelOptions) {
    super({ ...options, className: "islandTravel" });
  }

  protected override content() {
    const { selected_island_mods, selected_island_name, selected_power_type } = this.options;
    const { airship, hunting_site_atts: site } = this.stats;
    return islandTravel({
      name: selected_island_name,
      power: selected_power_type,
      mods: selected_island_mods,
      oculusLevel: airship.oculus_level,
      isHigh: site.is_high_altitude,
      hasSetup: this.setup.has_setup,
      usesSetup: this.useSavedTrapSetup,
    });
  }
}
