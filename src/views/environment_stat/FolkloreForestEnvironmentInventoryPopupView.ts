import {
  forestInventory,
  type ResourceGroup,
} from "#templates/views/environment_stat/FolkloreForestEnvironmentInventoryPopupView";
import { nameTaps } from "#ui/namedTile";
import { View } from "#ui/View";

/** Everything that the player has gathered in the farm, at the pond and for their books. */
export class FolkloreForestEnvironmentInventoryPopupView extends View {
  protected override taps = { ...nameTaps, ".continueButton": () => this.close() };

  constructor(private readonly groups: readonly ResourceGroup[]) {
    super("folkloreForestEnvironmentInventoryPopupView namesTiles");
  }

  protected override content() {
    return forestInventory(this.groups);
  }
}
