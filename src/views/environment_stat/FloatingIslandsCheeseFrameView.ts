/*
 * Supplies the cheese shelf with the player's stock and handles crafting and the name tips. Arming
 * has no handler in this class: canArm only makes the template draw the arm buttons.
 */
import {
  type FloatingIslandsLocationStats,
  readFloatingIslands,
} from "#models/locationStats/floating_islands";
import { cheeseFrames } from "#templates/views/environment_stat/FloatingIslandsCheeseFrameView";
import { craftSkyCheese } from "#views/environment_stat/craftSkyCheese";
import { ITEMS } from "#views/environment_stat/FloatingIslandsUtil";
import { HeadsUpDisplayView, type PlaceOptions } from "#views/environment_stat/HeadsUpDisplayView";
import { toggleName } from "#views/environment_stat/toggleName";

/** The cheeses of the sky with their ingredients. They can be crafted here and, on an island, armed. */
export class FloatingIslandsCheeseFrameView extends HeadsUpDisplayView<FloatingIslandsLocationStats> {
  protected override readStats = readFloatingIslands;
  protected override taps = {
    ".craftButton": ({ dataset }: HTMLElement, tap: Event) => {
      // Keeps the tap from reaching handlers on elements further out.
      tap.stopPropagation();
      craftSkyCheese(dataset.type ?? "", this.stats, this.redraw);
    },
    ".named": (named: HTMLElement, tap: Event) => {
      tap.stopPropagation();
      toggleName(this.element, named);
    },
  };
  private readonly canArm: boolean;

  /**
   * canArm is taken out of the options here, so the parent class doesn't receive it.
   */
  constructor({ canArm = false, ...options }: PlaceOptions & { canArm?: boolean }) {
    super({ ...options, className: "cheeseFrames" });
    this.canArm = canArm;
  }

  protected override content() {
    const { skyCheese, curd, richCheese, pirateCheese, pirateCurd } = ITEMS;
    // The method is passed without its object, so owned must work unbound. Besides the type, map
    // also passes an index, which a second parameter of owned would pick up.
    const frame = (...types: string[]) => types.map(this.owned);
    return cheeseFrames(
      [frame(skyCheese, curd, richCheese), frame(pirateCheese, pirateCurd)],
      this.canArm,
    );
  }
}
