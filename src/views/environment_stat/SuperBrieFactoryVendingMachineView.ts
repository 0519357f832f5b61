/*
 * Shows the packs given to it and opens a popup for the one tapped. The packs stay the same for
 * the life of the view, while the tokens are read again at each drawing, so an inventory update
 * refreshes the count and the marks on packs that cost too much.
 */
import { TOKEN } from "#actions/superBrieFactory";
import type { SnackPack } from "#models/locationStats/super_brie_factory";
import { ownedItem } from "#models/ownedItem";
import type { UserModel } from "#models/UserModel";
import { vendingMachine } from "#templates/views/environment_stat/SuperBrieFactoryVendingMachineView";
import { showPopup } from "#ui/showPopup";
import { View } from "#ui/View";
import { MessageSuperBrieFactoryVendingMachineSnackPackView } from "#views/environment_stat/MessageSuperBrieFactoryVendingMachineSnackPackView";

/** A vending machine with packs of snacks, which are paid with tokens. */
export class SuperBrieFactoryVendingMachineView extends View {
  protected override taps = {
    ".snackPack": ({ dataset }: HTMLElement) => {
      // The button holds only the type, so types must be unique among the packs; an unknown type
      // opens nothing.
      const pack = this.packs.find(({ type }) => type === dataset.type);
      if (pack)
        showPopup(
          new MessageSuperBrieFactoryVendingMachineSnackPackView({ user: this.user, pack }),
        );
    },
  };

  constructor(
    private readonly user: UserModel,
    private readonly packs: readonly SnackPack[],
  ) {
    super("vendingMachine screen");
    this.listenTo(user.getInventory(), "update", this.redraw);
  }

  protected override content() {
    return vendingMachine(this.packs, ownedItem(this.user, TOKEN));
  }
}
