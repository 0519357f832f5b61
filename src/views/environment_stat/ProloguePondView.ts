import type { ProloguePondLocationStats } from "#models/locationStats/prologue_pond";
import { isYes } from "#models/Model";
import { pond } from "#templates/views/environment_stat/ProloguePondView";
import { isFilled } from "#utils/ObjectUtil";
import { FolkloreForestView } from "#views/environment_stat/FolkloreForestView";

/** A pond of ideas: the stranger the cheese, the farther out goes the boat. */
export class ProloguePondView extends FolkloreForestView<ProloguePondLocationStats> {
  protected override area() {
    const { pond_state, bait = "", current_loot_range: loot, is_chum_enabled } = this.stats;
    return pond({
      state: pond_state,
      hasClouds: ["clamembert_cheese", "stormy_clamembert_cheese"].includes(bait),
      hasLightning: bait === "stormy_clamembert_cheese",
      hasChum: isYes(is_chum_enabled),
      gear: this.getBuilt(),
      loot: isFilled(loot) ? { ...loot, item: this.owned(loot.type) } : undefined,
    });
  }
}
