/*
 * Translates the pond's stats into the flags and items that the `pond` template draws, in place of
 * the forest's own area.
 */
import {
  type ProloguePondLocationStats,
  readProloguePond,
} from "#models/locationStats/prologue_pond";
import { pond } from "#templates/views/environment_stat/ProloguePondView";
import { FolkloreForestView } from "#views/environment_stat/FolkloreForestView";

/** A pond of ideas: the stranger the cheese, the farther out goes the boat. */
export class ProloguePondView extends FolkloreForestView<ProloguePondLocationStats> {
  protected override readStats = readProloguePond;

  /**
   * The stormy cheese brings clouds and lightning, the plain one clouds only. A loot range without
   * a type becomes undefined, so no sign is drawn for it.
   */
  protected override area() {
    const { pond_state, bait, current_loot_range: loot, is_chum_enabled } = this.stats;
    return pond({
      state: pond_state,
      hasClouds: ["clamembert_cheese", "stormy_clamembert_cheese"].includes(bait),
      hasLightning: bait === "stormy_clamembert_cheese",
      hasChum: is_chum_enabled,
      gear: this.getBuilt(),
      loot: loot.type ? { ...loot, item: this.owned(loot.type) } : undefined,
    });
  }
}
