/*
 * Shows what the eggs can hold, and leads from there to the egg in the inventory. The board's
 * model supplies both the loot and the type of the egg.
 */
import { getPlayer } from "#core/player/getPlayer";
import { goTo } from "#core/screen/goTo";
import type { ZurEriroriBoard } from "#models/BoardGames";
import { ownedItem } from "#models/ownedItem";
import { eggLoot } from "#templates/views/environment_stat/ZurEriroriRewardView";
import { View } from "#ui/View";

/** The rewards that the eggs of Zurerirori can hold. */
export class ZurEriroriRewardView extends View {
  protected override taps = {
    ".crackButton": () => {
      // Without an id there is no item page to open, so the tap does nothing.
      const { id } = this.findEgg();
      if (id !== undefined) goTo(`inventory/item/${id}`);
    },
  };

  constructor(private readonly options: { model: ZurEriroriBoard }) {
    super("zurEriroriRewards");
  }

  protected override content() {
    const { convertible_reward: loot, jackpot_items } = this.options.model;
    // Splits the loot by type: each entry lands in exactly one of the two categories.
    const best = new Set(jackpot_items);
    return eggLoot({
      egg: this.findEgg(),
      categories: [
        { name: "Potential Jackpot Loot", items: loot.filter(({ type }) => best.has(type)) },
        { name: "Potential Loot", items: loot.filter(({ type }) => !best.has(type)) },
      ],
    });
  }

  /**
   * Looked up at each render and tap, so neither relies on an older copy.
   */
  private findEgg() {
    return ownedItem(getPlayer(), this.options.model.convertible.type);
  }
}
