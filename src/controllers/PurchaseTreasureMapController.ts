import { openScreen } from "#controllers/openScreen";
import type { TreasureMapInfo } from "#models/TreasureMapInfo";

export const PurchaseTreasureMapController = {
  showPurchaseTreasureMap: (): Promise<void> =>
    openScreen<TreasureMapInfo>({
      title: "Purchase Scroll Cases",
      back: true,
      request: { path: "get/treasuremapinfo" },
      view: async ({ shops }) => {
        const { PurchaseTreasureMapView } = await import("#views/PurchaseTreasureMapView");
        return new PurchaseTreasureMapView({ shops });
      },
    }),
};
