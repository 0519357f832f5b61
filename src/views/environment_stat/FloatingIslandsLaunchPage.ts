/*
 * Gives launch pages their shared parts: reading the stats, a child view for the cheeses, the tap
 * on bottled wind and the launch itself. A subclass calls `launch` with its action and data, and
 * the page moves on to "tasks" only if the action succeeds.
 */
import { redirectTo } from "#core/screen/goTo";
import type { Fields } from "#core/server/form";
import {
  type FloatingIslandsLocationStats,
  readFloatingIslands,
} from "#models/locationStats/floating_islands";
import { FloatingIslandsCheeseFrameView } from "#views/environment_stat/FloatingIslandsCheeseFrameView";
import { ITEMS, isOnPad, QUEST } from "#views/environment_stat/FloatingIslandsUtil";
import { HeadsUpDisplayView, type PlaceOptions } from "#views/environment_stat/HeadsUpDisplayView";
import { showBottledWind } from "#views/environment_stat/showBottledWind";

/** A page from which the airship takes off. */
export abstract class FloatingIslandsLaunchPage extends HeadsUpDisplayView<FloatingIslandsLocationStats> {
  protected override readStats = readFloatingIslands;
  protected readonly cheeses: FloatingIslandsCheeseFrameView;

  constructor(options: PlaceOptions) {
    super(options);
    this.cheeses = this.addChild(new FloatingIslandsCheeseFrameView(this.samePlace));
    this.addTaps({ ".windButton": () => showBottledWind(this.owned(ITEMS.wind)) });
  }

  protected async launch(action: string, data: Fields): Promise<void> {
    // A function, not a value, so that each call reads `this.stats` afresh. A boolean taken here
    // would keep the answer from before the launch.
    const isUnderWay = () => !isOnPad(this.stats);
    const isDone = await this.postActionQuest(action, QUEST, { data, proof: isUnderWay });
    // Back must not lead to this page, which is of no use out among the islands.
    if (isDone && !this.isClosed) redirectTo("tasks");
  }
}
