/*
 * Runs the farm's page: reads the stats, has the template draw them, and turns taps on plots and
 * the harvest bin into pages, boxes or a quest action. A tap on a plot's button goes through
 * `tend`, which may explain what is lacking, while a tap on its picture goes straight to
 * `openPlot`.
 */
import { showBox } from "#core/screen/showBox";
import {
  type ForewordFarmLocationStats,
  readForewordFarm,
  readHarvestGroup,
} from "#models/locationStats/foreword_farm";
import { countPlants } from "#models/places/forewordFarm";
import { farm, lackOfSeeds } from "#templates/views/environment_stat/ForewordFarmView";
import { showPopup } from "#ui/showPopup";
import { list, record } from "#utils/read";
import { FolkloreForestView } from "#views/environment_stat/FolkloreForestView";
import { MessageForewordFarmHarvestSummaryView } from "#views/environment_stat/MessageForewordFarmHarvestSummaryView";

const QUEST = "foreword_farm";

/**
 * The shape of the reply to a claim; `success` below relies on this nesting to reach the list of
 * harvested groups.
 */
const readHarvest = record({ result: { foreword_farm_harvest_bin: list(readHarvestGroup) } });

/** A farm of paper plants. They grow with each catch, and attract mice that eat them. */
export class ForewordFarmView extends FolkloreForestView<ForewordFarmLocationStats> {
  protected override readStats = readForewordFarm;
  /**
   * Keys are CSS selectors that must match the classes in the templates. A dataset holds strings,
   * hence Number.
   */
  protected override taps = {
    ".plotButton": ({ dataset }: HTMLElement) => this.tend(Number(dataset.slot)),
    ".plotPicture": ({ dataset }: HTMLElement) => this.openPlot(Number(dataset.slot)),
    ".harvestBin": () => this.claim(),
  };

  protected override area() {
    return farm(this.stats, this.getBuilt());
  }

  /** Does what the plot's button offers. */
  private tend(slot: number): void {
    const plot = this.stats.plots[slot];
    // A missing or unknown slot finds no plot, and the tap does nothing.
    if (!plot) return;
    const { can_unlock, can_plant_anything, is_growing } = plot;
    // A growing plot opens too, though nothing can be planted in it now.
    if (can_unlock || can_plant_anything || is_growing) this.openPlot(slot);
    else
      showBox(
        "Not enough resources",
        lackOfSeeds(this.owned("papyrus_seed_stat_item"), this.owned("mythical_mulch_stat_item")),
      );
  }

  private openPlot(slot: number): void {
    // The upgrades' names count from 1, so slot 1 leads to `farm_plot_2`. The first plot, slot 0,
    // goes to the manager even if it can be unlocked.
    if (this.stats.plots[slot]?.can_unlock && slot > 0)
      this.openUpgrades("foreword_farm", `farm_plot_${slot + 1}`);
    else
      this.openPage({
        title: "Manage Plots",
        address: "tasks/forewordfarm/plotsmanager",
        navButton: "folklore_forest",
        scrollerClassNames: ["wood"],
        // The manager's module is loaded when the page asks for its view, and gets the tapped slot
        // to start from.
        view: async () => {
          const { ForewordFarmPlotsManagerView } = await import(
            "#views/environment_stat/ForewordFarmPlotsManagerView"
          );
          return new ForewordFarmPlotsManagerView(this.samePlace, slot);
        },
      });
  }

  private claim(): void {
    this.postActionQuest("claim_harvest", QUEST, {
      message: "Claiming...",
      proof: this.proofBy(countPlants),
      read: readHarvest,
      success: ({ result }) =>
        showPopup(new MessageForewordFarmHarvestSummaryView(result.foreword_farm_harvest_bin), {
          outlivesScreen: true,
        }),
    });
  }
}
