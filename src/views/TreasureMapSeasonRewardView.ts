/*
 * Shows the season's rewards and opens a box with the description of a reward when its tile is
 * tapped. The season is fixed when the view is created.
 */
import { showBox } from "#core/screen/showBox";
import { globals } from "#globals";
import type { Season } from "#models/TreasureMapInfo";
import { seasonReward } from "#templates/views/TreasureMapSeasonRewardView";
import { View } from "#ui/View";
import { markup } from "#utils/markup";

/** The rewards of this season's chests, and those that the player has. */
export class TreasureMapSeasonRewardView extends View {
  protected override taps = { ".reward": this.onRewardThumbnailClicked };

  constructor(private readonly season: Season) {
    super("treasureMapSeasonRewardView screen");
  }

  protected override content() {
    return seasonReward(this.season);
  }

  private onRewardThumbnailClicked({ dataset }: HTMLElement): void {
    // The type comes from the tile's data, set by the template. An unknown type opens no box.
    const item = globals.objectFactory.getItem(dataset.type);
    if (item) showBox(markup(item.get("name")), markup(item.get("description")));
  }
}
