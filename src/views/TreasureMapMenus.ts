import { communityMenu, scrollMenu, startMenu } from "#templates/views/TreasureMapMenus";
import { View } from "#ui/View";

/** The menu for the maps of others. */
export class TreasureMapCommunityCategoryView extends View {
  protected override content = communityMenu;
}

/** The menu of places where maps come from. */
export class TreasureMapScrollCategoryView extends View {
  protected override content = scrollMenu;
}

/** Shown in place of a map to a player who is on none. */
export class TreasureMapStartView extends View {
  constructor() {
    super("treasureMapStartView");
  }

  protected override content = startMenu;
}
