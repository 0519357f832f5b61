/*
 * Lets the player choose a plot and then plant in it, clear its queue or uproot its plant. `slot`
 * is the shared state: `select` changes it and renders, `content` works out the recipes for that
 * plot, and the requests are sent for it. After a successful planting, `plant` moves `slot` on by
 * itself.
 */
import {
  type ForewordFarmLocationStats,
  type ForewordFarmPlot,
  readForewordFarm,
} from "#models/locationStats/foreword_farm";
import { countPlants } from "#models/places/forewordFarm";
import {
  plotsManager,
  uprootQuestion,
} from "#templates/views/environment_stat/ForewordFarmPlotsManagerView";
import { ask } from "#ui/ask";
import { HeadsUpDisplayView, type PlaceOptions } from "#views/environment_stat/HeadsUpDisplayView";

const QUEST = "foreword_farm";

/** The page where the player plants, one plot after the other. */
export class ForewordFarmPlotsManagerView extends HeadsUpDisplayView<ForewordFarmLocationStats> {
  protected override readStats = readForewordFarm;
  protected override taps = {
    ".plantButton": ({ dataset }: HTMLElement) => this.plant(dataset.type),
    // The buttons work on the chosen plot only. On another one a tap chooses that plot.
    ".plotColumn.active .uprootButton": () => this.askToUproot(),
    ".plotColumn.active .removeButton": ({ dataset }: HTMLElement) =>
      this.postActionQuest("remove_from_queue", QUEST, {
        data: { slot_num: this.slot, queue_slot_num: dataset.index },
        message: "Removing plant from queue...",
        proof: this.proofBy(countPlants),
      }),
    ".plotColumn": ({ dataset }: HTMLElement) => this.select(Number(dataset.slot)),
  };

  constructor(
    options: PlaceOptions,
    private slot: number,
  ) {
    super(options);
  }

  protected override content() {
    const { plots, recipes } = this.stats;
    // Undefined if the slot is out of range. `canPlant` is then false, and `wordsFor` falls back
    // to "Plant".
    const plot = plots[this.slot];
    return plotsManager({
      plots,
      slot: this.slot,
      recipes: recipes.map(recipe => {
        // `quantity` from `owned` is what the player has, and the recipe's own quantity becomes
        // `needed`. For the harvest below it is the other way round: the yield replaces the owned
        // amount.
        const costs = recipe.cost.map(({ type, quantity, name }) => ({
          ...this.owned(type),
          name,
          needed: quantity,
        }));
        // Each ingredient must suffice: with 9 of 10 needed, the recipe can't be planted. A recipe
        // without costs counts as payable.
        const canPay = costs.every(({ quantity, needed }) => quantity >= needed);
        return {
          ...recipe,
          costs,
          canPlant: plot?.can_plant_anything === true && canPay,
          button: wordsFor(plot),
          harvest: Object.entries(recipe.yield).map(([type, { quantity, name }]) => ({
            ...this.owned(type),
            quantity,
            name,
          })),
        };
      }),
    });
  }

  /**
   * Changes what is shown without a request; costs and button texts are worked out again in the
   * render.
   */
  private select(slot: number): void {
    this.slot = slot;
    this.render();
  }

  private async plant(plant_type: string | undefined): Promise<void> {
    const isDone = await this.postActionQuest("start_growing", QUEST, {
      data: { slot_num: this.slot, plant_type },
      message: "Planting...",
      proof: this.proofBy(countPlants),
    });
    // If the planting failed, the same plot stays chosen, and the player can try again.
    if (!isDone) return;
    // After planting, the page turns to the next plot with room: a free one, else one whose queue isn't full.
    const open = this.stats.plots.map((plot, slot) => ({ ...plot, slot }));
    // Locked plots are removed first, since one of them may have neither a plant nor a full queue
    // and would match below.
    const unlocked = open.filter(({ is_locked }) => !is_locked);
    // The search starts at the first plot, not after the current one. If plot 0 grows with a full
    // queue, plot 1 grows with room and plot 2 is locked, it turns to plot 1. If all are full, the
    // choice stays.
    const next =
      unlocked.find(({ is_growing }) => !is_growing) ??
      unlocked.find(({ is_queue_full }) => !is_queue_full);
    if (next) this.select(next.slot);
  }

  private askToUproot(): void {
    // Kept in a constant so that the question and the request concern the same plot, even if
    // `this.slot` changes before the answer.
    const { slot } = this;
    const name = this.stats.plots[slot]?.plant.name ?? "";
    ask(
      "Uproot Plant",
      uprootQuestion(name, slot),
      { yes: "Uproot", yesClassName: "red medium fluid", no: "Cancel" },
      () =>
        this.postActionQuest("cancel_current_plant", QUEST, {
          data: { slot_num: slot },
          message: "Uprooting plant...",
          proof: this.proofBy(countPlants),
        }),
    );
  }
}

/**
 * The text for a recipe's button depends on the plot alone, not on whether the player can pay.
 * Locked comes first; a plot that takes plants says "Add to Queue" if something already grows
 * there.
 */
function wordsFor(plot: Partial<ForewordFarmPlot> = {}): string {
  if (plot.is_locked) return "Locked";
  if (plot.can_plant_anything) return plot.is_growing ? "Add to Queue" : "Plant";
  // Nothing can be planted at this point. "Full" needs both a plant that can be cancelled and a
  // full queue; other cases keep the word "Plant" on a disabled button.
  return plot.can_cancel && plot.is_queue_full ? "Full" : "Plant";
}
