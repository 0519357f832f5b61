import { ClosedRegionController } from "#controllers/ClosedRegionController";
import { openScreen } from "#controllers/openScreen";
import { Session } from "#core/Session";
import { listOwned } from "#models/inventoryCategories";
import { UserModel } from "#models/UserModel";

const TITLES: Record<string, string | undefined> = {
  bait: "Cheese",
  trinket: "Charms",
  traps: "Traps",
  weapon: "Weapons",
  potion: "Potions",
  base: "Bases",
  convertible: "Baskets & Kits",
  adventuring: "Adventuring",
  special: "Special",
  collectible: "Collectibles",
  crafting_item: "Crafting Items",
  currency: "Currency",
  stat: "Miscellaneous",
  skin: "Skins",
};

const getTitle = (category = ""): string => TITLES[category] ?? "Inventory";
const getHunter = (): UserModel => Session.getUser() ?? new UserModel();

export const InventoryController = {
  showInventory(category: string): Promise<void> | void {
    if (!["weapon", "base", "trinket"].includes(category))
      return ClosedRegionController.showClosedRegion();
    return openScreen({
      title: getTitle(category),
      back: true,
      view: async () => {
        const { InventoryComponentView } = await import("#views/inventory/InventoryComponentView");
        const user = getHunter();
        const collection = listOwned(user, category);
        return new InventoryComponentView({ user, category, collection });
      },
      options: { showHeader: false, scrollerClassNames: ["blueprint"] },
    });
  },
};
