import { communityMenu, scrollMenu, startMenu } from "#templates/views/TreasureMapMenus";
import { View } from "#ui/View";

/** What the player can do with the maps of others. */
export class TreasureMapCommunityCategoryView extends View {
  protected override content = communityMenu;
}

/** Where maps come from. */
export class TreasureMapScrollCategoryView extends View {
  protected override content = scrollMenu;
}

/** In place of a map, for a player who is on none. */
export class TreasureMapStartView extends View {
  constructor() {
    super("treasureMapStartView");
  }

  protected override content = startMenu;
}
