/*
 * Lists the player's maps and reports the chosen one through onClick. The view itself neither
 * loads the map nor closes the popup.
 */
import type { TreasureMapSummary } from "#models/TreasureMapSummary";
import { mapChoice } from "#templates/views/TreasureMapSelectPopupView";
import { View } from "#ui/View";

interface Options {
  maps: readonly TreasureMapSummary[];
  /** The id of the map that is open now. */
  current_map_id?: string | number;
  /**
   * The id arrives as a string even if the map's own id is a number, because it has passed through
   * the dataset.
   */
  onClick?: (id: string, name: string) => void;
}

/** The player's maps, to switch to another one. */
export class TreasureMapSelectPopupView extends View {
  protected override taps = { ".mapRow": this.onMapSelectRowClicked };

  constructor(private readonly options: Options) {
    super("treasureMapSelectPopupView");
  }

  protected override content() {
    return mapChoice(this.options.maps, this.options.current_map_id);
  }

  private onMapSelectRowClicked({ classList, dataset }: HTMLElement): void {
    const { id = "", name = "" } = dataset;
    // A tap on the map that is already open is ignored, so onClick means a real switch.
    if (!classList.contains("current")) this.options.onClick?.(id, name);
  }
}
