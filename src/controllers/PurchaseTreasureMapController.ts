/*
 * Opens the page that sells scroll cases: it requests the treasure map info and hands the shops
 * from the reply to a view that is imported on demand.
 */
import { openScreen } from "#controllers/openScreen";
import { readTreasureMapInfo } from "#models/TreasureMapInfo";

export const PurchaseTreasureMapController = {
  showPurchaseTreasureMap(): Promise<void> {
    return openScreen({
      title: "Purchase Scroll Cases",
      back: true,
      request: { path: "get/treasuremapinfo", read: readTreasureMapInfo },
      view: async ({ shops }) => {
        const { PurchaseTreasureMapView } = await import("#views/PurchaseTreasureMapView");
        return new PurchaseTreasureMapView({ shops });
      },
    });
  },
};
