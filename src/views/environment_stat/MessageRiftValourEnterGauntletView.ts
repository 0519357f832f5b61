/*
 * Lets the player pick augmentations for a climb and checks whether they can be paid together. The
 * codes in `chosen` are the only state; totals and states are worked out anew at each render. So
 * one tap can change whether the other augmentations are still within reach.
 */
import { type Cost, isMissing, listedCosts } from "#models/cost";
import type { RiftValourLocationStats } from "#models/locationStats/rift_valour";
import type { UserModel } from "#models/UserModel";
import { enterTower } from "#templates/views/environment_stat/MessageRiftValourEnterGauntletView";
import { View } from "#ui/View";

interface Options {
  model: UserModel;
  stats: RiftValourLocationStats;
  /** Gets the codes of the chosen augmentations, in the order of the taps. */
  enter: (augmentations: string[]) => void;
}

/** The choice of augmentations before a climb, with their price. */
export class MessageRiftValourEnterGauntletView extends View {
  protected override taps = {
    ".augmentation": ({ dataset }: HTMLElement) => this.choose(dataset.type ?? ""),
    ".enterTowerButton": () => {
      // The receiver gets an array of its own. A code that was removed and chosen again stands at
      // the end.
      this.options.enter([...this.chosen]);
      this.close();
    },
  };
  private readonly chosen = new Set<string>();

  constructor(private readonly options: Options) {
    super("riftValourEnterGauntletView");
  }

  protected override content() {
    const { highest_floor_reached, augmentation_data } = this.options.stats;
    return enterTower({
      highestFloor: highest_floor_reached,
      augmentations: Object.entries(augmentation_data).map(([code, augmentation]) => {
        const costs = listedCosts(this.options.model, augmentation.cost);
        return {
          code,
          ...augmentation,
          costs,
          state: augmentation.is_locked ? "locked" : this.getState(code, costs),
        };
      }),
      total: this.getTotal(),
    });
  }

  /**
   * Chosen codes are tested first, since `canAdd` would count their price twice: it is already in
   * the total.
   */
  private getState(code: string, costs: Cost[]): "active" | "available" | "required" {
    if (this.chosen.has(code)) return "active";
    return this.canAdd(costs) ? "available" : "required";
  }

  private choose(code: string): void {
    // `delete` returns true if the code was there, so one line serves both directions of the
    // toggle.
    if (!this.chosen.delete(code)) this.chosen.add(code);
    this.render();
  }

  /** The price of all chosen augmentations together. */
  private getTotal(): Cost[] {
    const { model, stats } = this.options;
    const total = new Map<string, Cost>();
    for (const code of this.chosen)
      for (const cost of listedCosts(model, stats.augmentation_data[code]?.cost ?? [])) {
        // Costs of one type are added up: two choices that need 10 and 5 of it give a single entry
        // with 15.
        const needed = (total.get(cost.type)?.needed ?? 0) + cost.needed;
        total.set(cost.type, { ...cost, needed });
      }
    return [...total.values()];
  }

  /**
   * Tests the new price on top of what is chosen. If 15 of a type are already needed and this
   * costs 20, `isMissing` is asked about 35. One missing type is enough to refuse.
   */
  private canAdd(costs: readonly Cost[]): boolean {
    const total = this.getTotal();
    return !costs.some(cost =>
      isMissing({
        ...cost,
        needed: cost.needed + (total.find(({ type }) => type === cost.type)?.needed ?? 0),
      }),
    );
  }
}
