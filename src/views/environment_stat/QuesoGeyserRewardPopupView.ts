/*
 * Shows the rewards of a claimed nest in a popup, turning the ids and types of the answer into
 * mouse models and items for the template. The Ok button closes it.
 */
import { globals } from "#globals";
import type { GeyserClaimRewards } from "#models/locationStats/queso_geyser";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { geyserRewards } from "#templates/views/environment_stat/QuesoGeyserRewardPopupView";
import { View } from "#ui/View";

/**
 * Taken from the dusted list, but find() uses it for the plain and the tonic items of each mouse
 * as well.
 */
type Loot = GeyserClaimRewards["dusted"];

/** The loot of the dragons' nest, mouse by mouse. */
export class QuesoGeyserRewardPopupView extends View {
  protected override taps = { ".okButton": () => this.close() };

  constructor(private readonly options: { model: UserModel; rewards: GeyserClaimRewards }) {
    super("quesoGeyserRewardPopupView");
  }

  protected override content() {
    const { mice, dusted } = this.options.rewards;
    return geyserRewards(
      mice.map(({ mouse_id, caught, items, wild_tonic_items }) => ({
        mouse: globals.objectFactory.getMouse(mouse_id),
        caught,
        items: this.find(items),
        tonicItems: this.find(wild_tonic_items),
      })),
      this.find(dusted),
    );
  }

  /** An item with the number that was in the nest, whatever the player has. */
  private find(loot: Loot) {
    // The quantity must come after the spread, to replace the player's own count: with 12 owned
    // and 3 in the nest, the tile shows 3.
    return loot.map(({ type, quantity }) => ({
      ...ownedItem(this.options.model, type),
      quantity,
    }));
  }
}
