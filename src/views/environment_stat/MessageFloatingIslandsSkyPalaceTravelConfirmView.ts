import { palaceTravel } from "#templates/views/environment_stat/MessageFloatingIslandsSkyPalaceTravelConfirmView";
import { cellOf } from "#views/environment_stat/FloatingIslandsUtil";
import {
  type LaunchOptions,
  LaunchView,
} from "#views/environment_stat/MessageFloatingIslandsTravelConfirmView";

/** Milliseconds that the take-off lasts, and its still picture where little motion is wanted. */
const TAKE_OFF = 2500;
const STILL = 800;

/**
 * Asks whether to fly to the Sky Palace, and shows the airship take off. A player who closes the popup
 * meanwhile arrives at once.
 */
export class MessageFloatingIslandsSkyPalaceTravelConfirmView extends LaunchView {
  private isTakingOff = false;

  constructor(options: LaunchOptions) {
    super({ ...options, className: "palaceTravel" });
  }

  protected override content() {
    const { airship, sky_gate_data: gate } = this.stats;
    const { power_type, island_mod_wheels: wheels } = gate;
    return palaceTravel({
      airship,
      vault: power_type.value,
      mods: Object.values(wheels.values).map(type => cellOf(type, wheels.possible_values)),
      hasSetup: this.setup.has_setup,
      usesSetup: this.useSavedTrapSetup,
      isTakingOff: this.isTakingOff,
    });
  }

  protected override launch(): void {
    if (this.isTakingOff) return;
    this.isTakingOff = true;
    this.render();
    const isStill = matchMedia("(prefers-reduced-motion: reduce)").matches;
    this.later(isStill ? STILL : TAKE_OFF, () => this.arrive());
  }

  protected override onClose(): void {
    this.arrive();
  }

  private arrive(): void {
    if (!this.isTakingOff) return;
    this.isTakingOff = false;
    super.launch();
  }
}
